/*
 * Puts together three subforms of a marriage application: the registration details, the officiant
 * and the documents. Imported builders make the fields, while this code hands them the answer ids
 * and then changes single fields through `amend`, which finds a field here by its id. The
 * registration details start with whatever the variant brings from an earlier registration,
 * followed by ceremony, place and prior relation. Conditions look answers up by the same id
 * strings, so an id renamed in one spot has to be renamed wherever it is read.
 */
import type { Level } from '../../../form-kit/address-levels.ts';
import { any, is } from '../../../form-kit/conditions.ts';
import { file, image, type Subform } from '../../../form-kit/fields.ts';
import { ids } from '../../../form-kit/ids.ts';
import { amend } from '../../../form-kit/revise.ts';
import { isBeforeCode, isUnderCode, isUnderCodeOrUndated } from '../conditions.ts';
import type { Variant } from '../variant.ts';
import { ceremony } from './ceremony.ts';
import { officiant } from './officiant.ts';
import { couplePhotos } from './photos.ts';
import { placeOfMarriage } from './place.ts';
import { priorRelation } from './relation.ts';

/**
 * Under `declarations` the key is the option value of the ceremony, and the order of its three ids
 * matters: first for a couple applying jointly, second for a widow, third for a divorcee or an
 * annulled marriage. So `patkon`, applied for singly as a widow, asks for
 * `patkonSelfDeclareWidow`. The spelling of the ids is irregular and is part of the stored
 * answers; the tests expect it letter for letter.
 */
const ceremonyIds = {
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
};

/** The place decides which office is in charge, so it can't be changed here any more. */
const decidesJurisdiction = is('marriageSubRegistrarSelection', 'place-of-marriage-with-in-veldoria');

/**
 * `place` must stay equal to the literal 'placeOfMarriage', which the State's lock below and the
 * amendment in `marriageRegistrationDetails` both use. The keys under `address` are the level
 * names by which `place()` overrides single levels, such as `state` or `cantonmentBoard`.
 */
export const placeIds = {
  place: 'placeOfMarriage',
  heading: 'marriagePlaceVDHeading',
  address: {
    state: 'marriagePlaceVD',
    district: 'marriagePlaceVDDistrict',
    tehsil: 'marriagePlaceVDTehsil',
    area: 'marriagePlaceVDArea',
    block: 'marriagePlaceVDBlock',
    gramPanchayat: 'marriagePlaceVDGramPanchayat',
    village: 'marriagePlaceVDVillage',
    municipalArea: 'marriagePlaceVDMunicipalArea',
    nagarPalika: 'marriagePlaceVdNagarPalika',
    nagarPanchayat: 'marriagePlaceVdNagarPanchayat',
    nagarNigam: 'marriagePlaceVdNagarNigam',
    ward: 'marriagePlaceVdWardNumber',
    cantonmentBoard: 'marriagePlaceVDCantonment',
    pinCode: 'marriagePlaceVDPincode',
    fullAddress: 'marriagePlaceVDAddress',
    landmark: 'marriagePlaceVDLandmark',
  },
};

/**
 * 'ward' is unguarded in each variant, and the variant's own levels are added to it. The State is
 * locked for either of two reasons: the place lies within the state, or it has already decided the
 * jurisdiction. With 'other' as the place and no such jurisdiction chosen, the State stays open.
 */
const place = (unguarded: Level[]) =>
  placeOfMarriage({
    ids: placeIds,
    values: { within: 'veldoria', outside: 'other' },
    unguarded: ['ward', ...unguarded],
    levels: {
      state: { disabled: any(decidesJurisdiction, is('placeOfMarriage', 'veldoria')) },
      district: { list: 'districts' },
      municipalArea: { type: 'async-select' },
      cantonmentBoard: { list: 'Cantonment Boards.' },
    },
  });

/**
 * The leader asked about here vouches for a custom and is a different set of answers from the
 * officiant in `religiousLeaderDetails`. Sharing ids between the two would make one answer
 * overwrite the other.
 */
const relationIds = {
  isRelated: 'anyPriorRelationBeforeMarriage',
  relationship: 'specifyTheRelationship',
  isProhibited: 'associatedWithAnyProvidedRelation',
  custom: 'customsGoverningCheckbox',
  customProof: 'customProof',
  leaderName: 'customReligiousLeaderName',
  leaderNumber: 'customReligiousLeaderNumber',
  leaderEmail: 'customReligiousLeaderEmail',
  leaderAddress: 'customReligiousLeaderAddress',
};

/**
 * The condition also covers couples who gave no date. For a wedding on 2025-01-26 nothing is
 * missing here, while from 2025-01-27 the name, number and address are demanded; the email is not.
 */
export const religiousLeaderDetails = (): Subform => ({
  id: 'religious-leader-details',
  name: 'Details of Officiant who Performed Marriage Ceremony',
  fields: officiant(
    {
      name: 'customOfficiantName',
      number: 'customOfficiantNumber',
      email: 'customOfficiantEmail',
      address: 'customOfficiantAddress',
    },
    isUnderCodeOrUndated,
  ),
});

/** The earlier registration, if there is one, the ceremony, its place and how the spouses were related. */
export const marriageRegistrationDetails = ({ earlier, unguarded }: Variant): Subform => ({
  id: 'marriage-registration-details',
  name: 'Marriage Registration Details',
  fields: amend([...earlier.details, ...ceremony(ceremonyIds), ...place(unguarded), ...priorRelation(relationIds)], {
    otherNameSinglyWidowSelfDeclaration: { needed: 'Self-Declaration for Marriage Ceremony is required' },
    placeOfMarriage: { disabled: decidesJurisdiction },
  }),
});

/**
 * The photos of the two spouses are demanded whatever the date, whereas those of the couple depend
 * on it. The amendment's key has to match the id given as `weddingUnderCode`; it makes that photo
 * needed for undated marriages too, so an application without a date still asks for one photo of
 * the couple.
 */
export const documents = (): Subform => ({
  id: 'documents',
  name: 'Documents',
  fields: [
    image('wifePhoto', "Wife's Passport Size Photo", { needed: 'Wife photo is required' }),
    image('husbandPhoto', "Husband's Passport Size Photo", { needed: 'Husband photo is required' }),
    ...amend(
      couplePhotos({
        ids: { couple: 'couplePhoto', wedding: 'weddingPhoto', weddingUnderCode: 'weddingCouplePhoto' },
        isBeforeCode,
        isUnderCode,
      }),
      { weddingCouplePhoto: { neededWhen: isUnderCodeOrUndated } },
    ),
    file('marriageCardPhoto', 'Marriage Invitation Card', { optional: true }),
  ],
});
