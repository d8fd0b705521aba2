/*
 * Describes how acknowledging a marriage differs from the marriage form that it is built on. The
 * `fields` entries are keyed by field id and hold either a plain patch or a function that receives
 * the shared field and returns one. A function is used where the new value extends the old one,
 * such as a condition narrowed with `all` or a `load` copied with one flag changed; a plain patch
 * would lose what was there. Besides the fields, the variant brings its own statements, consents
 * and earlier registration parts. Ids must match those of the marriage form.
 */
import type { AddressIds } from '../../form-kit/address.ts';
import { all, always, is, not } from '../../form-kit/conditions.ts';
import { choices, type Field } from '../../form-kit/fields.ts';
import { lettersAndDigits } from '../../form-kit/formats.ts';
import { clears, inTurn } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { numberHint } from '../../form-kit/registries.ts';
import { alike, type Difference, relabelled } from '../../form-kit/revise.ts';
import { hasOneWife, hasSeveralWives } from '../marriage/conditions.ts';
import { partyIn } from '../marriage/jurisdiction.ts';
import { originIds, presetsOrigin } from '../marriage/presets.ts';
import { clearsStored } from '../marriage/registration/residency.ts';
import type { Variant } from '../marriage/variant.ts';
import { ceremonies } from '../marriage/wedding/ceremony.ts';
import { wivesIds } from '../marriage/wives/ids.ts';
import { wivesPlaceIds } from '../marriage/wives/wedding-ids.ts';
import { earlierRegistration, earlierRegistrationPerWife } from './earlier-registration.ts';
import { statements } from './statements.ts';

/**
 * Replaces the label of the third residency category for the wife, the husband and several wives
 * alike, so the three lists stay worded the same.
 */
const EMPLOYEE_OF_CENTRE =
  'Permanent employee of the Central Government or its undertakings/entities, employed within the territory of Veldoria';
/**
 * Goes with the fourth residency category of the wife and of the husband. The list for several
 * wives has only its third category relabelled here.
 */
const RESIDENT_FOR_A_YEAR = 'Residing in the State for for than one year.';

/** An electricity connection is proof enough without a beneficiary card. */
const unlessConnected =
  (proof: string) =>
  ({ when = always }: Field) => ({ when: all(when, not(is(proof, 'domestic-electricity-connection-number'))) });

/**
 * One object patches the consent boxes of the wife, the husband and several wives, so it must not
 * be mutated. The ids of those three fields are repeated under `consents` below; renaming one
 * means changing both places.
 */
const consent = {
  label:
    'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for the acknowledgement of marriage registration.',
};
/**
 * Shared by the three passport uploads. It changes the displayed name only.
 */
const passport = { name: 'Upload Extracts of Passport' };

/** The cantonment boards are those of the whole State as long as no district is chosen. */
const ofWholeState = ({ load }: Field) => ({ load: { ...load!, whole: false } });

/** Witnesses of several wives are never asked for it. */
const ofOneWife = ({ neededWhen }: Field): Difference => ({ neededWhen: all(neededWhen!, not(hasSeveralWives)) });

/** A municipal corporation calls the wards of several wives otherwise. */
const municipalWard =
  ({ municipalArea }: AddressIds, message = 'Municipal ward number is required') =>
  ({ needed }: Field): Difference => ({
    // The message is chosen when the scope is known, because it depends on the area answered in
    // the same address. With 'UID03' as the area of the present address it is 'Municipal ward
    // number is required'; with another area, or none, it is the text the shared field already
    // had. That text has to be a plain string: `String` would turn a function into its source and
    // a missing value into the word "undefined".
    needed: (scope) => (is(municipalArea, 'UID03')(scope) ? message : String(needed)),
  });

/**
 * `parents` and `guardians` keep their address ids under `address`, whereas `present` and
 * `permanent` are address ids themselves. Taking the ward key and the area it depends on from the
 * same set, as the computed keys below do, keeps a ward from reading another address's area.
 */
const { parents, guardians, present, permanent } = wivesIds;

/** The acknowledgement of a marriage that was registered under another Act. */
export const acknowledgement = (): Variant => ({
  names: { 'children-details': 'Detials of Children' },
  fields: {
    // `clearsStored` returns a patch of its own, so it is spread first and the name added after
    // it. `residentOfVeldoria` needs nothing more and passes the function as it is. Where a
    // party's permanent address is chosen further down, the origin fields are cleared before they
    // are preset for that party; the other order would wipe the preset.
    marriageHasMultipleSpouse: (field) => ({
      ...clearsStored(field),
      name: 'Whether there are Multiple Spouses in the Marriage to be Acknowledged',
    }),
    polyandryForRegistrationMarriageNullityDate: { optional: true },
    polyandryForMarriageNullityHVNRegistrationNumber: { optional: true },
    residentOfVeldoria: clearsStored,
    marriageSpecifyWhichPartyHasPermanentAddress: {
      onChange: inTurn(clears(...originIds), ({ here, operations }) =>
        presetsOrigin(operations, partyIn(here.marriageSpecifyWhichPartyHasPermanentAddress)),
      ),
    },
    polyandryMarriageApplyingSinglyReason: {
      onChange: clears(
        ...ids`
          polyandryForMarriageRegistrationDivorceDate polyandryForMarriageRegistrationDivorceSelection
          polyandryForMarriageRegistrationUploadDeathCertificate polyandryForRegistrationMarriageNullityDate`,
      ),
    },
    marriageResidentWifeCategory: relabelled({
      'marriage-resident-wife-category-three': EMPLOYEE_OF_CENTRE,
      'marriage-resident-wife-category-four': RESIDENT_FOR_A_YEAR,
    }),
    marriageResidentHusbandCategory: relabelled({
      'marriage-resident-husband-category-three': EMPLOYEE_OF_CENTRE,
      'marriage-resident-husband-category-four': RESIDENT_FOR_A_YEAR,
    }),
    polyandryMarriageResidentCategory: relabelled({ 'marriage-resident-category-three': EMPLOYEE_OF_CENTRE }),
    wifeResidencyTenantVerificationCertificate: { needed: undefined },
    husbandResidencyTenantVerificationCertificate: { needed: undefined },
    wifeResidencyBeneficiaryStateCentreCard: unlessConnected('wifeResidencyBeneficiarySelectionProof'),
    husbandResidencyBeneficiaryStateCentreCard: unlessConnected('husbandResidencyBeneficiarySelectionProof'),
    polyandryResidencyBeneficiaryStateCentreCard: unlessConnected('polyandryResidencyBeneficiarySelectionProof'),

    wifeAadhaarConsentRegisterMarriage: consent,
    wifeNameOnMarriageCertificateSelection: {
      needed: 'Select option whether to provide the name or not is required',
    },
    wifeUploadExtractOfPassport: passport,
    wifeLiveInDeceasedDeathCertificate: { name: 'Upload Death Certificate of deceased Male Live-in Partner' },
    wifeLiveInDeceasedLiveInRegistrationNumber: { needed: 'Registration number of Live-in is required' },
    ...alike(
      ids`
        wifeGuardiansVDDistrict wifeGuardiansTehsil wifeGuardiansBlock wifeGuardiansGramPanchayat wifeGuardiansVillage
        wifeGuardiansMunicipalArea wifeGuardiansVdNagarPalika wifeGuardiansVdNagarPanchayat wifeGuardiansVdNagarNigam
        husbandGuardiansVdNagarPanchayat husbandGuardiansVdNagarNigam husbandGuardiansCantonmentBoard`,
      ({ load }) => ({ load: { ...load!, whole: true } }),
    ),
    wifeGuardiansVdWardNumber: { needed: 'Ward number is required' },
    husbandAadhaarConsentRegisterMarriage: consent,
    husbandUploadExtractOfPassport: passport,
    husbandLiveInDeceasedRegistrationNo: {
      name: 'Death Registration Certificate Number of deceased Female Live-in Partner',
      placeholder: numberHint('Death'),
    },
    husbandLiveInDeceasedName: { placeholder: undefined },
    husbandLiveInDeceasedLiveInRegistrationNumber: { needed: 'Registraion number of Live-in is required' },
    husbandParentsVdWardNumber: { needed: 'Ward number is required' },

    // This consent is narrowed twice: it shows only with one wife, and it is never needed with
    // several, whatever its former condition says, because `all` fails as soon as one part does.
    // The three fields after it are narrowed in `neededWhen` alone. All four must already have a
    // `neededWhen`, and this one a `when`, since the assertions check nothing at run time.
    afterCodeWitnessOneAadhaarConsent: (field) => ({ ...ofOneWife(field), when: all(field.when!, hasOneWife) }),
    ...alike(
      ids`
        witnessOneKycDeclarationAfterCode afterCodeWitnessTwoAadhaarConsent witnessTwoKycDeclarationAfterCode`,
      ofOneWife,
    ),

    actName: { needed: 'Name of the Act/Rules is required' },
    typeOfMarriageCeremony: { options: choices(ceremonies) },
    marriagePlaceVdWardNumber: { needed: 'Ward Number is required' },
    customsGoverningCheckbox: {
      name: 'The Customs or usage governing the party(ies) permits marriage between such a relationship',
      label: 'The Customs or usage governing the party(s) permits marriage between such a relationship',
    },
    customReligiousLeaderNumber: { placeholder: 'Contact No of the Religious Leader/Community Head' },

    polyandryWifeAadhaarConsentRegisterMarriage: consent,
    polyandryWifeUploadExtractOfPassport: passport,
    polyandryWifeNullityStateSelection: { onChange: undefined },
    polyandryWifeAnnulledCNRNumber: { maxLength: 16 },
    polyandryWifeParentsCantonmentBoard: ofWholeState,
    polyandryWifeParentsHvnMarriageCertificateNo: { maxLength: 21 },
    multipleSpouseWifeLegalGuardianDetails: { optional: true },
    // `municipalWard` gives back a function, so it is called with the field here to let its patch
    // be merged with the new name. The other wards need no more than the message and pass the
    // function itself.
    polyandryWifeGuardiansVdWardNumber: (field) => ({ ...municipalWard(guardians.address)(field), name: 'Ward' }),
    polyandryWifeGuardiansHvnMarriageCertificateNo: { maxLength: undefined },
    polyandryWifeCantonmentBoard: ofWholeState,
    polyandryWifePermanentCantonmentBoard: ofWholeState,
    polyandryMarriagePlaceVDAddress: { name: 'Full Address' },
    [parents.address.ward]: municipalWard(parents.address),
    [present.ward]: municipalWard(present),
    [permanent.ward]: municipalWard(permanent),
    [wivesPlaceIds.address.ward]: municipalWard(wivesPlaceIds.address, 'Municipal Ward Number is required'),
    polyandryCustomsGoverningCheckbox: {
      name: 'The Customs or usage governing the party(ies) permits marriage between such relationship',
      label: 'The Customs or usage governing the party(s) permits marriage between such relationship',
    },
  },
  maleWife: 'Wife gender cannot be male',
  formats: [[lettersAndDigits, ['actName', 'polyandryActName']]],

  consents: {
    wife: 'wifeAadhaarConsentRegisterMarriage',
    husband: 'husbandAadhaarConsentRegisterMarriage',
    wives: 'polyandryWifeAadhaarConsentRegisterMarriage',
  },
  earlier: earlierRegistration(),
  earlierPerWife: earlierRegistrationPerWife(),
  statements,

  clearsResidency: false,
  unguarded: ['block', 'municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
});
