/*
 * Holds the answers for five whole marriage applications and tells what is wrong with an
 * application once such answers are given. The applications are spread together from shared
 * pieces, and the order of their keys matters: `fillIn` gives the answers one after the other in
 * that order, so an answer that presets or reveals another has to stand before it. A key that is
 * spread twice keeps its first place and takes its last value. `issuesOfMarriage` then has
 * `affirm` tick and record what is left, and asks the session for its issues.
 */
import type { ApiClient } from '../contract/index.ts';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import type { FormSession } from '../form-session/form-session.ts';
import { fieldsOf } from '../form-session/shown-form.ts';
import { applicationFor, placesApi } from './fill-in.ts';

/**
 * Has a type and nothing else, and the same object stands under many ids, so nothing may write to
 * it.
 */
const paper = { mimeType: 'application/pdf' };
const picture = { mimeType: 'image/png' };

/**
 * `elsewhere('wife')` answers `wifeState`, `wifeVDDistrict`, `wifeTehsil` and `wifeVDFullAddress`.
 * ST05 is not the home state, which is ST34 in `placesApi`, so there is no area or cantonment
 * board as in `atHome`. The "1" is the one code of every list that `placesApi` gives no codes of
 * its own.
 */
const elsewhere = (prefix: string): FormValues => ({
  [`${prefix}State`]: 'ST05',
  [`${prefix}VDDistrict`]: '1',
  [`${prefix}Tehsil`]: '1',
  [`${prefix}VDFullAddress`]: '5 Mall Road',
});

/** Below the home state, which another answer has preset. */
const atHome = (prefix: string): FormValues => ({
  [`${prefix}VDDistrict`]: '1',
  [`${prefix}Tehsil`]: '1',
  [`${prefix}Area`]: 'AR03',
  [`${prefix}CantonmentBoard`]: '1',
  [`${prefix}VDFullAddress`]: '7 Mall Road',
});

/** She lives in the state, and the office over her permanent address is in charge. */
const registration = {
  residentOfVeldoria: 'wife',
  marriageResidentWifeCategory: 'marriage-resident-wife-category-one',
  marriageSubRegistrarSelection: 'place-of-permanent-address-with-in-veldoria',
  marriageSpecifyWhichPartyHasPermanentAddress: 'place-of-permanent-address-of-wife',
};

/**
 * Has to be spread after `registration`. `atHome('wifePermanent')` names no state and relies on
 * the one preset by an earlier answer; without it the district would be chosen with no state above
 * it. `oneOfTheWives` answers `polyandryWifePermanentState` itself instead.
 */
const wife = {
  wifeCategory: 'general',
  wifeReligion: 'hindu',
  wifeGuardianType: 'parents',
  wifeMotherName: 'Lata',
  wifeFatherName: 'Mohan',
  wifeParentsMobileNumber: '9876543210',
  ...elsewhere('wifeParents'),
  ...elsewhere('wife'),
  ...atHome('wifePermanent'),
};

/** What a wife shows who applies. */
const wifeAsApplicant = {
  marriageSelectPermanentResidencyWifeProof: 'domicile',
  wifeResidencyDomicileCertificate: paper,
  wifeAadhaarNumber: {},
  wifeNameOnMarriageCertificateSelection: 'no',
  wifeAgeProofDocumentSelection: 'passport',
  wifeAgeProofOtherDocument: paper,
};

/**
 * The e-KYC answer is laid over Asha's identity in `fillIn`: name and gender become Ravi's, while
 * the date of birth stays 05-01-1990. The wife's `{}` changes nothing, so she is Asha. Nationality
 * "5" is not the Indian one, "97", which is why a country of origin and an extract of the passport
 * follow.
 */
const husbandAsApplicant = {
  husbandAadhaarNumber: { name: 'Ravi', gender: 'M' },
  husbandNationality: '5',
  husbandCountryOfOrigin: '1 Main Street',
  husbandUploadExtractOfPassport: paper,
  husbandAgeProofDocumentSelection: 'passport',
  husbandAgeProofOtherDocument: paper,
};

/**
 * For a single marriage from before the Code. The couple that married under it answers
 * `wifeMaritalRelationStatusAtMarriage` and its counterpart for the husband, and the husband with
 * two wives is `married`.
 */
const neverMarriedBefore = { wifeMaritalStatusAtMarriage: 'unmarried', husbandMaritalStatusAtMarriage: 'unmarried' };

/**
 * Fits weddings before and under the Code alike, so it leaves out the proof and the photograph of
 * the couple, whose ids differ between the two. The place is "other", hence a state and no area;
 * `oneOfTheWives` has the case within the home state, with area and cantonment.
 */
const wedding = {
  typeOfMarriageCeremony: 'saptapadi',
  placeOfMarriage: 'other',
  marriagePlaceVD: 'ST05',
  marriagePlaceVDDistrict: '1',
  marriagePlaceVDTehsil: '1',
  marriagePlaceVDAddress: '9 Mall Road',
  anyPriorRelationBeforeMarriage: 'no',
  coupleHaveAnyChild: 'no',
  wifePhoto: picture,
  husbandPhoto: picture,
};
/**
 * The self-declaration is not included, because its id depends on who applies:
 * `beforeCodeSelfDeclarationSaptapadi` for a couple, with `Widow` or `DivorceeAnnulled` at its end
 * for the others. Each application adds its own.
 */
const weddingBeforeCode = { ...wedding, beforeCodeMarriageProofSelection: 'self-declare', couplePhoto: picture };

/** One of several wives, who applies too. */
const oneOfTheWives = (name: string): FormValues => ({
  polyandryDateOfMarriage: '2012-05-01',
  polyandryWifeAadhaarNumber: { name },
  polyandryWifeNameOnMarriageCertificateSelection: 'no',
  polyandryWifeNationality: '97',
  polyandryWifeCategory: 'general',
  polyandryWifeReligion: 'islam',
  polyandryWifeAgeProofDocumentSelection: 'passport',
  polyandryWifeAgeProofOtherDocument: paper,
  polyandryWifeGuardianType: 'legal-guardian',
  multipleSpouseWifeLegalGuardianDetails: [
    {
      polyandryWifeGuardianName: 'Salma',
      polyandryWifeGuardiansMobileNumber: '9876543210',
      ...elsewhere('polyandryWifeGuardians'),
    },
  ],
  polyandryWifeMaritalStatusAtMarriage: 'unmarried',
  ...elsewhere('polyandryWife'),
  polyandryWifePermanentState: 'ST34',
  ...atHome('polyandryWifePermanent'),
  polyandryTypeOfMarriageCeremony: 'nikah',
  polyandryBeforeCodeMarriageProofSelection: 'self-declare',
  polyandryNikahSelfDeclare: true,
  polyandryPlaceOfMarriage: 'within-veldoria',
  polyandryMarriagePlaceVDDistrict: '1',
  polyandryMarriagePlaceVDTehsil: '1',
  polyandryMarriagePlaceVDArea: 'AR03',
  polyandryMarriagePlaceVDCantonment: '1',
  polyandryMarriagePlaceVDAddress: '9 Mall Road',
  polyandryAnyPriorRelationBeforeMarriage: 'no',
  polyandryCoupleHaveAnyChild: 'no',
  polyandryWifePhoto: picture,
  polyandryCouplePhoto: picture,
});

/** Whole applications about marriages; `ofWife` is answered about each of several wives besides. */
export const marriages = (ofWife: FormValues = {}): Record<string, FormValues> => ({
  'a couple that married in 2015': {
    marriageHasMultipleSpouse: 'no',
    marriageApplicationSubmitted: 'jointly',
    dateOfMarriage: '2015-05-01',
    ...registration,
    ...wifeAsApplicant,
    ...wife,
    ...husbandAsApplicant,
    ...neverMarriedBefore,
    ...weddingBeforeCode,
    beforeCodeSelfDeclarationSaptapadi: true,
  },
  'a couple that married under the Code': {
    marriageHasMultipleSpouse: 'no',
    marriageApplicationSubmitted: 'jointly',
    dateOfMarriage: '2025-03-01',
    ...registration,
    ...wifeAsApplicant,
    ...wife,
    ...husbandAsApplicant,
    wifeMaritalRelationStatusAtMarriage: 'unmarried',
    husbandMaritalRelationStatusAtMarriage: 'terminatedLiveIn',
    husbandTerminationNumber: 'T'.repeat(22),
    ...wedding,
    afterCodeMariageDocumentUpload: paper,
    customOfficiantName: 'Hari',
    customOfficiantNumber: '9876543210',
    customOfficiantAddress: 'Temple Road',
    weddingCouplePhoto: picture,
  },
  'a widow, of a marriage of 2005': {
    marriageHasMultipleSpouse: 'no',
    marriageApplicationSubmitted: 'singly',
    whoIsApplyingForMarriageService: 'wife',
    marriageApplyingSinglyReason: 'widow',
    singlyWidowWidowerModeSelection: 'upload',
    forMarriageRegistrationUploadDeathCertificate: paper,
    dateOfMarriage: '2005-05-01',
    ...registration,
    ...wifeAsApplicant,
    ...wife,
    husbandName: 'Ravi',
    ...neverMarriedBefore,
    ...weddingBeforeCode,
    beforeCodeSelfDeclarationSaptapadiWidow: true,
  },
  'a husband who was divorced by a high court': {
    marriageHasMultipleSpouse: 'no',
    marriageApplicationSubmitted: 'singly',
    whoIsApplyingForMarriageService: 'husband',
    marriageApplyingSinglyReason: 'divorcee',
    forMarriageRegistrationDivorceDate: '2020-05-01',
    marriageDissolvedThrough: 'decree-of-divorce',
    forMarriageRegistrationDivorceSelection: 'judgement-number-divorce',
    specifyCourtWhereDecreePassed: 'high-court',
    divorceeModeSelection: 'cnr-number',
    cnrNumberDivorcee: 'VDHC010012342020',
    divorceCnrActionButton: 'press',
    dateOfMarriage: '2015-05-01',
    ...registration,
    wifeName: 'Asha',
    wifeBirthDate: '1990-01-05',
    ...wife,
    ...husbandAsApplicant,
    ...neverMarriedBefore,
    ...weddingBeforeCode,
    beforeCodeSelfDeclarationSaptapadiDivorceeAnnulled: true,
  },
  'a husband with his two wives': {
    marriageHasMultipleSpouse: 'yes',
    specifyMultipleSpouseNumber: '2',
    uploadStatutoryProvision: paper,
    marriageApplicationSubmitted: 'jointly',
    multipleSpouseResidentOfVeldoria: [
      {
        polyandryResidentOfVeldoria: 'wife2',
        polyandryMarriageResidentCategory: 'marriage-resident-category-two',
      },
    ],
    multipleSpouseJurisdictionSelection: 'permanent-address-within-veldoria',
    multipleSpouseJurisdictionPermanentAddress: '2',
    polyandryWivesDetails: ['Amina', 'Zara'].map((name) => ({ ...oneOfTheWives(name), ...ofWife })),
    ...husbandAsApplicant,
    husbandMaritalStatusAtMarriage: 'married',
  },
});

/**
 * Adds the court look-up that the divorced husband sets off by pressing `divorceCnrActionButton`;
 * `placesApi` alone has nothing but choices.
 */
const api = {
  ...placesApi,
  eCourt: {
    // Answers with the same case whatever number is asked for.
    getHighCourtCNRDetails: async () => ({
      status: 200,
      body: {
        cnrDivorceCourtAddress: '1 Court Road',
        cnrDivorceFilingDate: '2019-01-01',
        cnrDivorceCaseType: 7,
        cnrDivorceCaseStatus: 'Disposed',
        cnrDivorceObjection: 'None',
        cnrDivorceFinalOrderFile: paper,
      },
    }),
  },
} as unknown as ApiClient;

/** Everybody consents, the witnesses speak, and everything is declared. */
function affirm(session: FormSession) {
  // The paths come from the session once the answers are in, so consents inside the entries of a
  // list, such as those of each wife, are met under their own index.
  for (const { path, config } of fieldsOf(session.steps)) {
    // `AadhaarConsent` may stand anywhere in an id, but `declaration` only at its start and in
    // lower case. `beforeCodeSelfDeclarationSaptapadi` is therefore not ticked here and has to be
    // among the answers. The type keeps out other fields whose ids happen to match.
    if (/AadhaarConsent|^declaration/.test(config.id) && config.type === 'checkbox') session.change(path, true);
    if (config.type === 'video-kyc') session.change(path, 'recorded');
  }
}

/** What is wrong with an application after these answers. */
export async function issuesOfMarriage(service: ServiceConfig, answers: FormValues) {
  // Passes the `api` from above, since `applicationFor` would otherwise fall back on `placesApi`,
  // which knows no court.
  const session = await applicationFor(service, answers, api);
  affirm(session);
  // Read last, because consents and recordings still missing before `affirm` could be among the
  // issues and hide what the answers themselves get wrong.
  return session.issues();
}
