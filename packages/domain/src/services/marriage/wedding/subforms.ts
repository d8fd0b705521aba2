import { addressIds } from '../../../form-kit/address.ts';
import type { Level } from '../../../form-kit/address-levels.ts';
import type { Subform } from '../../../form-kit/compile.ts';
import { any, inBand, is, not } from '../../../form-kit/conditions.ts';
import { amend, choices, file, image } from '../../../form-kit/fields.ts';
import { ids } from '../../../form-kit/ids.ts';
import { given, needs, reworded } from '../../../form-kit/rules.ts';
import { hasOneWife } from '../applicant.ts';
import { isBeforeCode, isUnderCode } from '../marriage-date.ts';
import type { Variant } from '../variant.ts';
import { ceremonies, ceremony } from './ceremony.ts';
import { officiant } from './officiant.ts';
import { couplePhotos } from './photos.ts';
import { placeOfMarriage } from './place.ts';
import { priorRelation } from './relation.ts';

const COMMUNITIES: Partial<Record<string, string>> = {
  saptapadi: 'Hindu',
  ashirvad: 'Parsi',
  nikah: 'Muslim',
  'holy-union': 'Christian',
  'anand-karaj': 'Sikh',
  nissuin: 'Jewish',
  'mangal-pheras': 'Jain',
  patkon: 'Buddhist',
};

/** The ceremonies with an explanation; this list alone writes "Pakton". */
const explainedCeremonies = choices({ ...ceremonies, patkon: 'Pakton' }).map((option) => ({
  ...option,
  ...(COMMUNITIES[option.value] && {
    description: {
      en: `${option.label.en} means the ceremony through which a marriage is solemnized/contracted according to customs and practices followed by the ${COMMUNITIES[option.value]} community`,
    },
  }),
}));

const solemnisation = ceremony({
  date: 'dateOfMarriage',
  type: 'typeOfMarriageCeremony',
  otherName: 'otherNameCeremonyDetail',
  proof: 'beforeCodeMarriageProofSelection',
  declarations: {
    others: ids`otherNameSelfDeclarationDocument otherNameSinglyWidowSelfDeclaration otherNameSinglyDivorceeAnnulledSelfDeclaration`,
    saptapadi: ids`beforeCodeSelfDeclarationSaptapadi beforeCodeSelfDeclarationSaptapadiWidow beforeCodeSelfDeclarationSaptapadiDivorceeAnnulled`,
    ashirvad: ids`ashirvadCeremonySelfDeclare ashirvadCeremonySelfDeclareWidow ashirvadCeremonySelfDeclareDivorceeAnnulled`,
    nikah: ids`nikahSelfDeclare nikahSelfDeclareWidow nikahSelfDeclareDivorceeAnnulled`,
    'holy-union': ids`holyUnionSelfDeclare holyUnionSelfDeclareWidow holyUnionSelfDeclareDivorceeAnnulled`,
    'anand-karaj': ids`anandKarajSelfDeclare anandKarajSelfDeclareWidow anandKarajSelfDeclareDivorceeAnnulled`,
    'arya-samaji': ids`aryaSamajSelfDeclare aryaSamajSelfDeclareWidow aryaSamajSelfDeclareDivorceeAnnulled`,
    nissuin: ids`nissuinSelfDeclare nissuinSelfDeclareWidow nissuinSelfDeclareDivorceeAnnulled`,
    'mangal-pheras': ids`mangalPherasSelfDeclare mangalPherasSelfDeclareWidow mangalPherasSelfDeclareDivorceeAnnulled`,
    patkon: ids`patkonSelfDeclare patkonSelfDeclareWidow patkonSelfDeclareDivorceeAnnulled`,
  },
  certificate: 'beforeCodeMarriageDocumentUpload',
  declarationUnderCode: 'afterCodeMariageDocumentUpload',
});

/** The place decides which office is in charge, so it can't be changed here any more. */
const decidesJurisdiction = is('marriageSubRegistrarSelection', 'place-of-marriage-with-in-veldoria');

export const placeIds = {
  place: 'placeOfMarriage',
  heading: 'marriagePlaceVDHeading',
  address: addressIds`
    marriagePlaceVD marriagePlaceVDDistrict marriagePlaceVDTehsil marriagePlaceVDArea marriagePlaceVDBlock
    marriagePlaceVDGramPanchayat marriagePlaceVDVillage marriagePlaceVDMunicipalArea marriagePlaceVdNagarPalika
    marriagePlaceVdNagarPanchayat marriagePlaceVdNagarNigam marriagePlaceVdWardNumber marriagePlaceVDCantonment
    marriagePlaceVDPincode marriagePlaceVDAddress marriagePlaceVDLandmark`,
};

const place = (unguarded: Level[]) =>
  placeOfMarriage({
    ...placeIds,
    values: { within: 'veldoria', outside: 'other' },
    unguarded: ['ward', ...unguarded],
    levels: {
      state: { disabled: any(decidesJurisdiction, is('placeOfMarriage', 'veldoria')) },
      district: { list: 'districts' },
      municipalArea: { type: 'async-select' },
      cantonmentBoard: { list: 'Cantonment Boards.' },
    },
  });

const relation = priorRelation({
  isRelated: 'anyPriorRelationBeforeMarriage',
  relationship: 'specifyTheRelationship',
  isProhibited: 'associatedWithAnyProvidedRelation',
  custom: 'customsGoverningCheckbox',
  customProof: 'customProof',
  leaderName: 'customReligiousLeaderName',
  leaderNumber: 'customReligiousLeaderNumber',
  leaderEmail: 'customReligiousLeaderEmail',
  leaderAddress: 'customReligiousLeaderAddress',
});

const needsOfficiant = inBand('dateOfMarriage', 'AFTER_2024');

export const religiousLeaderDetails: Subform = {
  id: 'religious-leader-details',
  name: 'Details of Officiant who Performed Marriage Ceremony',
  fields: officiant(
    {
      name: 'customOfficiantName',
      number: 'customOfficiantNumber',
      email: 'customOfficiantEmail',
      address: 'customOfficiantAddress',
    },
    not(needsOfficiant),
  ),
};

/** The earlier registration, if there is one, the ceremony, its place and how the spouses were related. */
export function marriageRegistrationDetails({ earlier: { details }, unguarded }: Variant) {
  const { fields, rules } = place(unguarded);
  const subform: Subform = {
    id: 'marriage-registration-details',
    name: 'Marriage Registration Details',
    fields: amend([...details.fields, ...solemnisation.fields, ...fields, ...relation.fields], {
      typeOfMarriageCeremony: { options: explainedCeremonies },
      placeOfMarriage: { disabled: decidesJurisdiction },
    }),
  };
  const refineMarriageRegistrationDetailsSubform = given(
    hasOneWife,
    ...details.rules,
    reworded(
      { otherNameSinglyWidowSelfDeclaration: 'Self-Declaration for Marriage Ceremony is required' },
      ...solemnisation.rules,
    ),
    ...rules,
    ...relation.rules,
    given(
      needsOfficiant,
      needs({
        customOfficiantName: 'Officiant name is required',
        customOfficiantNumber: 'Contact No. of the Officiant is required',
        customOfficiantAddress: 'Address of the Officiant is required',
      }),
    ),
  );
  return { subform, refineMarriageRegistrationDetailsSubform };
}

const photos = couplePhotos({
  ids: { couple: 'couplePhoto', wedding: 'weddingPhoto', weddingUnderCode: 'weddingCouplePhoto' },
  isBeforeCode,
  isUnderCode,
});

export const documents: Subform = {
  id: 'documents',
  name: 'Documents',
  fields: [
    image('wifePhoto', "Wife's Passport Size Photo"),
    image('husbandPhoto', "Husband's Passport Size Photo"),
    ...photos.fields,
    file('marriageCardPhoto', 'Marriage Invitation Card', { optional: true }),
  ],
};

export const refineDocumentsSubform = given(
  hasOneWife,
  needs({ wifePhoto: 'Wife photo is required', husbandPhoto: 'Husband photo is required' }),
  ...photos.rules,
);
