/*
 * Holds the answer ids for one wife's entry in the list of wives: her own details first, then
 * those on how an earlier marriage of hers ended. The tagged templates carry no keys, so the
 * position of an id tells its role. The first two ids under `divorced`, for example, are what
 * previous-status.ts reads as `ids.date` and `ids.way`. Leaving one out or swapping two would
 * attach the later questions to the wrong answers. `divorced` and `annulled` list their ids in the
 * same order of roles, which lets one function build both kinds of decree.
 */
import { addressIds } from '../../../form-kit/address.ts';
import { deathIds } from '../../../form-kit/blocks/death-record.ts';
import { decreeIds } from '../../../form-kit/blocks/decree.ts';
import type { Spouse } from '../spouse/spouse.ts';

/**
 * The `Spouse['ids']` type makes the compiler demand the same keys as for any other spouse. Each
 * of the four addresses lists sixteen ids, from the state down to the landmark, in the order in
 * which `placeIds` in subforms.ts spells out its levels. The names follow no single pattern, as
 * `polyandryWifePresentVdNagarPalika` beside `polyandryWifeState` shows, so they can't be derived
 * from a prefix. `polyandryWifeName` is also read as a literal in numbers.ts, to count the named
 * wives, and in witnesses.ts, for the spoken statement; a new name has to be entered there too.
 */
export const wivesIds: Spouse['ids'] = {
  identity: {
    aadhaarNumber: 'polyandryWifeAadhaarNumber',
    name: 'polyandryWifeName',
    birthDate: 'polyandryWifeBirthDate',
    age: 'polyandryWifeAge',
    gender: 'polyandryWifeGender',
    address: 'polyandryWifeAadhaarAddress',
  },
  nationality: {
    nationality: 'polyandryWifeNationality',
    countryOfOrigin: 'polyandryWifeCountryOfOrigin',
    passport: 'polyandryWifeUploadExtractOfPassport',
    religion: 'polyandryWifeReligion',
    otherReligion: 'polyandryWifeSpecifyReligion',
    category: 'polyandryWifeCategory',
  },
  ageProof: {
    document: 'polyandryWifeAgeProofDocumentSelection',
    birthProof: 'polyandryWifeBirthAgeProofSelection',
    number: 'polyandryWifeBirthCertificateRegistrationNumber',
    button: 'polyandryWifeBirthActionButton',
    name: 'polyandryWifeBirthCertificateRegistrationName',
    birthDate: 'polyandryWifeBirthCertificateRegistrationDateOfBirth',
    upload: 'polyandryWifeAgeProofDocument',
    otherUpload: 'polyandryWifeAgeProofOtherDocument',
  },
  guardianType: 'polyandryWifeGuardianType',
  mobileNumber: 'polyandryWifeMobileNumber',
  otherNumber: 'polyandryWifeOtherNumber',
  email: 'polyandryWifeMailId',

  parents: {
    mother: 'polyandryWifeMotherName',
    father: 'polyandryWifeFatherName',
    mobileNumber: 'polyandryWifeParentsMobileNumber',
    email: 'polyandryWifeParentsEmail',
    heading: 'polyandryWifeParentAddressHeading',
    address: addressIds`
      polyandryWifeParentsState polyandryWifeParentsVDDistrict polyandryWifeParentsTehsil polyandryWifeParentsArea
      polyandryWifeParentsBlock polyandryWifeParentsGramPanchayat polyandryWifeParentsVillage
      polyandryWifeParentsMunicipalArea polyandryWifeParentsVdNagarPalika polyandryWifeParentsVdNagarPanchayat
      polyandryWifeParentsVdNagarNigam polyandryWifeParentsVdWardNumber polyandryWifeParentsCantonmentBoard
      polyandryWifeParentsVDPinCode polyandryWifeParentsVDFullAddress polyandryWifeParentsVDLandmark`,
    isResident: 'polyandryWifeParentsEitherResidentOfVd',
    certificate: 'polyandryWifeParentsHvnMarriageCertificateNo',
  },
  guardians: {
    list: 'multipleSpouseWifeLegalGuardianDetails',
    name: 'polyandryWifeGuardianName',
    mobileNumber: 'polyandryWifeGuardiansMobileNumber',
    email: 'polyandryWifeGuardiansEmail',
    heading: 'polyandryWifeGuardianAddressHeading',
    address: addressIds`
      polyandryWifeGuardiansState polyandryWifeGuardiansVDDistrict polyandryWifeGuardiansTehsil
      polyandryWifeGuardiansArea polyandryWifeGuardiansBlock polyandryWifeGuardiansGramPanchayat
      polyandryWifeGuardiansVillage polyandryWifeGuardiansMunicipalArea polyandryWifeGuardiansVdNagarPalika
      polyandryWifeGuardiansVdNagarPanchayat polyandryWifeGuardiansVdNagarNigam polyandryWifeGuardiansVdWardNumber
      polyandryWifeGuardiansCantonmentBoard polyandryWifeGuardiansVDPinCode polyandryWifeGuardiansVDFullAddress
      polyandryWifeGuardiansVDLandmark`,
    isResident: 'polyandryWifeGuardiansEitherResidentOfVd',
    certificate: 'polyandryWifeGuardiansHvnMarriageCertificateNo',
  },
  present: addressIds`
    polyandryWifeState polyandryWifeVDDistrict polyandryWifeTehsil polyandryWifeArea polyandryWifeBlock
    polyandryWifeGramPanchayat polyandryWifeVillage polyandryWifeMunicipalArea polyandryWifePresentVdNagarPalika
    polyandryWifePresentVdNagarPanchayat polyandryWifePresentVdNagarNigam polyandryWifePresentVdWardNumber
    polyandryWifeCantonmentBoard polyandryWifeVDPinCode polyandryWifeVDFullAddress polyandryWifeVDLandmark`,
  sameAsPresent: 'polyandryWifePermanentAddressSameAsPresent',
  permanent: addressIds`
    polyandryWifePermanentState polyandryWifePermanentVDDistrict polyandryWifePermanentTehsil
    polyandryWifePermanentArea polyandryWifePermanentBlock polyandryWifePermanentGramPanchayat
    polyandryWifePermanentVillage polyandryWifePermanentMunicipalArea polyandryWifePermanentNagarPalika
    polyandryWifePermanentNagarPanchayat polyandryWifePermanentNagarNigam polyandryWifePermanentWardNumber
    polyandryWifePermanentCantonmentBoard polyandryWifePermanentVDPinCode polyandryWifePermanentVDFullAddress
    polyandryWifeVDPermanentLandmark`,
};

/** How an earlier marriage of a wife ended. */
export const statusIds = {
  divorced: decreeIds`
    polyandryWifeDivorceDate polyandryWifeMarriageDissolvedThrough polyandryWifeDivorceSelection
    polyandryWifeSpecifyCourtWhereDecreePassed polyandryWifeDivorceeModeSelection polyandryWifeCnrApiNumberDivorcee
    polyandryWifeCnrDivorceActionButton polyandryWifeCnrDivorceCourtAddress polyandryWifeCnrDivorceFilingDate
    polyandryWifeCnrDivorceCaseType polyandryWifeCnrDivorceCaseStatus polyandryWifeCnrDivorceObjection
    polyandryWifeCnrDivorceFinalOrderFile polyandryWifeDivorceeStateSelection polyandryWifeDivorceeDistrictSelection
    polyandryWifeDivorceeComplexName polyandryWifeDivorceeEstablishmentName
    polyandryWifeDivorceeDistrictCourtNameSelection polyandryWifeDivorceeHighCourtNameSelection
    polyandryWifeDivorceeSupremeCourtName polyandryWifeDivorceCaseNumber polyandryWifeDivorceCaseYear
    polyandryWifeDiaryNumber polyandryWifeDivorceCNRNumber polyandryWifeDivorceeDocument
    polyandryWifeDivorceAcknowledgementNumber polyandryWifeCustomaryLawDissolvedOrganizationName
    polyandryWifeCustomaryLawDissolvedOrganizationAddress polyandryWifeCustomaryLawProofOfDissolution`,
  annulled: decreeIds`
    polyandryWifeMarriageNullityDate polyandryWifeMarriageNullified polyandryWifeAnnulledSelection
    polyandryWifeSpecifyCourtWhereNullityPassed polyandryWifeNullityModeSelection polyandryWifeCnrNumberNullity
    polyandryWifeCnrNullityActionButton polyandryWifeCnrNullityCourtAddress polyandryWifeCnrNullityFilingDate
    polyandryWifeCnrNullityCaseType polyandryWifeCnrNullityCaseStatus polyandryWifeCnrNullityObjection
    polyandryWifeCnrNullityFinalOrderFile polyandryWifeNullityStateSelection polyandryWifeNullityDistrictSelection
    polyandryWifeNullityComplexName polyandryWifeNullityEstablishmentName
    polyandryWifeNullityDistrictCourtNameSelection polyandryWifeNullityHighCourtNameSelection
    polyandryWifeNullitySupremeCourtName polyandryWifeAnnulledCaseNumber polyandryWifeAnnulledCaseYear
    polyandryWifeNullityDiaryNumber polyandryWifeAnnulledCNRNumber polyandryWifeAnnulledDocument
    polyandryWifeAnnulledAcknowledgementNumber polyandryWifeCustomaryLawNullifiedOrganizationName
    polyandryWifeCustomaryLawNullifiedOrganizationAddress polyandryWifeCustomaryLawProofOfNullity`,
  deathProof: 'polyandryWifeWidowModeSelection',
  widowed: deathIds`
    polyandryWifeWidowDeathRegNumber
    polyandryWifeWidowDeceasedRegistrationNoActionButton polyandryWifeWidowDeceasedName polyandryWifeWidowSpouseName
    polyandryWifeWidowDateOfDeath polyandryWifeWidowDeceasedAge polyandryWifeWidowDeeasedGender
    polyandryWifeWidowDeceasedRegistrationDate polyandryWifeWidowDocument`,
};
