/*
 * Keeps the ids of the fields about each spouse in two objects of one shape, so that code written
 * against `SpouseIds` serves wife and husband alike. Answers are stored and messages are given
 * under these strings, as in `husbandState`, so changing one cuts it off from answers stored
 * before. The groups go to different builders: `parents` to `family`, `guardians` to the list of
 * legal guardians, and the addresses to the helpers that put demands in order. Some ids are also
 * written out elsewhere, for instance in the husband's own changes, and have to be renamed there
 * as well.
 */
import { addressIds } from '../../../form-kit/address.ts';

/**
 * The order of keys matters in `ageProof`: `askedOf` takes out `button` and spreads the remaining
 * values as they stand, so people are told of `document` first, then `birthProof`, `number`,
 * `name`, `birthDate`, `upload` and `otherUpload`. Moving a key moves its message. Each
 * `addressIds` template lists sixteen ids in one fixed order, from the State to the landmark, with
 * the four municipal ones as Nagar Palika, Nagar Panchayat, Nagar Nigam and ward. Keep that order
 * and number when editing; line breaks fall where there is room.
 */
export const wifeIds = {
  subforms: {
    details: { id: 'wife-details', name: 'Details of Wife' },
    parents: { id: 'wife-parents-details', name: "Wife's Parents Details" },
    guardians: { id: 'wife-guardians-details', name: "Wife's  Legal Guardians Details" },
    present: { id: 'wife-present-address', name: "Wife's Present Address" },
    permanent: { id: 'wife-permanent-address', name: "Wife's Permanent Address" },
  },
  identity: {
    aadhaarNumber: 'wifeAadhaarNumber',
    name: 'wifeName',
    birthDate: 'wifeBirthDate',
    age: 'wifeAge',
    gender: 'wifeGender',
    address: 'wifeAadhaarAddress',
  },
  nationality: {
    nationality: 'wifeNationality',
    countryOfOrigin: 'wifeCountryOfOrigin',
    passport: 'wifeUploadExtractOfPassport',
    religion: 'wifeReligion',
    otherReligion: 'wifeSpecifyReligion',
    category: 'wifeCategory',
  },
  ageProof: {
    document: 'wifeAgeProofDocumentSelection',
    birthProof: 'wifeBirthAgeProofSelection',
    number: 'wifeBirthCertificateRegistrationNumber',
    button: 'wifeBirthActionButton',
    name: 'wifeBirthCertificateRegistrationName',
    birthDate: 'wifeBirthCertificateRegistrationDateOfBirth',
    upload: 'wifeAgeProofDocument',
    otherUpload: 'wifeAgeProofOtherDocument',
  },
  guardianType: 'wifeGuardianType',
  mobileNumber: 'wifeMobileNumber',
  otherNumber: 'wifeOtherNumber',
  email: 'wifeMailId',

  parents: {
    mother: 'wifeMotherName',
    father: 'wifeFatherName',
    mobileNumber: 'wifeParentsMobileNumber',
    email: 'wifeParentsEmail',
    heading: 'wifeParentAddressHeading',
    address: addressIds`
      wifeParentsState wifeParentsVDDistrict wifeParentsTehsil wifeParentsArea
      wifeParentsBlock wifeParentsGramPanchayat wifeParentsVillage wifeParentsMunicipalArea
      wifeParentsVdNagarPalika wifeParentsVdNagarPanchayat wifeParentsVdNagarNigam wifeParentsVdWardNumber
      wifeParentsCantonmentBoard wifeParentsVDPinCode wifeParentsVDFullAddress wifeParentsVDLandmark`,
    isResident: 'wifeParentsEitherResidentOfVd',
    certificate: 'wifeParentsHvnMarriageCertificateNo',
  },
  guardians: {
    list: 'wifeLegalGuardianDetails',
    name: 'wifeGuardianName',
    mobileNumber: 'wifeGuardiansMobileNumber',
    email: 'wifeGuardiansEmail',
    heading: 'wifeGuardianAddressHeading',
    address: addressIds`
      wifeGuardiansState wifeGuardiansVDDistrict wifeGuardiansTehsil wifeGuardiansArea
      wifeGuardiansBlock wifeGuardiansGramPanchayat wifeGuardiansVillage wifeGuardiansMunicipalArea
      wifeGuardiansVdNagarPalika wifeGuardiansVdNagarPanchayat wifeGuardiansVdNagarNigam wifeGuardiansVdWardNumber
      wifeGuardiansCantonmentBoard wifeGuardiansVDPinCode wifeGuardiansVDFullAddress wifeGuardiansVDLandmark`,
    isResident: 'wifeGuardiansEitherResidentOfVd',
    certificate: 'wifeGuardiansHvnMarriageCertificateNo',
  },
  present: addressIds`
    wifeState wifeVDDistrict wifeTehsil wifeArea
    wifeBlock wifeGramPanchayat wifeVillage wifeMunicipalArea
    wifePresentVdNagarPalika wifePresentVdNagarPanchayat wifePresentVdNagarNigam wifePresentVdWardNumber
    wifeCantonmentBoard wifeVDPinCode wifeVDFullAddress wifeVDLandmark`,
  sameAsPresent: 'wifePermanentAddressSameAsPresent',
  permanent: addressIds`
    wifePermanentState wifePermanentVDDistrict wifePermanentTehsil wifePermanentArea
    wifePermanentBlock wifePermanentGramPanchayat wifePermanentVillage wifePermanentMunicipalArea
    wifePermanentVdNagarPalika wifePermanentVdNagarPanchayat wifePermanentVdNagarNigam wifePermanentVdWardNumber
    wifePermanentCantonmentBoard wifePermanentVDPinCode wifePermanentVDFullAddress wifeVDPermanentLandmark`,
};

/**
 * Taken from the wife's object, which thereby sets the shape for both. Without `as const` the
 * strings widen to `string`, so the husband can have other ids under the same keys. A key added to
 * `wifeIds` makes the compiler demand it in `husbandIds`, and one that exists only there is
 * refused. The type checks neither the order of keys nor whether an id is spelled as stored, so
 * those two need care by hand.
 */
export type SpouseIds = typeof wifeIds;

/**
 * These ids can't be had from the wife's by swapping the prefix. The guardians' Nagar Palika is
 * `husbandGuardianVdNagarPalika`, where its neighbours begin with `husbandGuardians`, and the
 * landmark of the permanent address is `husbandPermanentVDLandmark` against
 * `wifeVDPermanentLandmark`. Copy them letter by letter: the tests expect that very Nagar Palika
 * id in a message. The ids of guardians name answers inside an entry of
 * `husbandLegalGuardianDetails`, so a message about the second guardian starts with
 * `husbandLegalGuardianDetails.1.` followed by the id. Keep the keys of `ageProof` in the same
 * order as the wife's.
 */
export const husbandIds: SpouseIds = {
  subforms: {
    details: { id: 'husband-details', name: 'Details of Husband' },
    parents: { id: 'husband-parents-details', name: "Husband's Parents Details" },
    guardians: { id: 'husband-guardians-details', name: "Husband's Legal Guardians Details" },
    present: { id: 'husband-present-address', name: "Husband's Present Address" },
    permanent: { id: 'husband-permanent-address', name: "Husband's Permanent Address" },
  },
  identity: {
    aadhaarNumber: 'husbandAadhaarNumber',
    name: 'husbandName',
    birthDate: 'husbandBirthDate',
    age: 'husbandAge',
    gender: 'husbandGender',
    address: 'husbandAadhaarAddress',
  },
  nationality: {
    nationality: 'husbandNationality',
    countryOfOrigin: 'husbandCountryOfOrigin',
    passport: 'husbandUploadExtractOfPassport',
    religion: 'husbandReligion',
    otherReligion: 'husbandSpecifyReligion',
    category: 'husbandCategory',
  },
  ageProof: {
    document: 'husbandAgeProofDocumentSelection',
    birthProof: 'husbandBirthAgeProofSelection',
    number: 'husbandBirthCertificateRegistrationNumber',
    button: 'husbandBirthActionButton',
    name: 'husbandBirthCertificateRegistrationName',
    birthDate: 'husbandBirthCertificateRegistrationDateOfBirth',
    upload: 'husbandAgeProofDocument',
    otherUpload: 'husbandAgeProofOtherDocument',
  },
  guardianType: 'husbandGuardianType',
  mobileNumber: 'husbandMobileNumber',
  otherNumber: 'husbandOtherNumber',
  email: 'husbandMailId',

  parents: {
    mother: 'husbandMotherName',
    father: 'husbandFatherName',
    mobileNumber: 'husbandParentsMobileNumber',
    email: 'husbandParentsEmail',
    heading: 'husbandParentAddressHeading',
    address: addressIds`
      husbandParentsState husbandParentsVDDistrict husbandParentsTehsil husbandParentsArea
      husbandParentsBlock husbandParentsGramPanchayat husbandParentsVillage husbandParentsMunicipalArea
      husbandParentsVdNagarPalika husbandParentsVdNagarPanchayat husbandParentsVdNagarNigam husbandParentsVdWardNumber
      husbandParentsCantonmentBoard husbandParentsVDPinCode husbandParentsVDFullAddress husbandParentsVDLandmark`,
    isResident: 'husbandParentsEitherResidentOfVd',
    certificate: 'husbandParentsHvnMarriageCertificateNo',
  },
  guardians: {
    list: 'husbandLegalGuardianDetails',
    name: 'husbandGuardianName',
    mobileNumber: 'husbandGuardiansMobileNumber',
    email: 'husbandGuardiansEmail',
    heading: 'husbandGuardianAddressHeading',
    address: addressIds`
      husbandGuardiansState husbandGuardiansVDDistrict husbandGuardiansTehsil husbandGuardiansArea
      husbandGuardiansBlock husbandGuardiansGramPanchayat husbandGuardiansVillage husbandGuardiansMunicipalArea
      husbandGuardianVdNagarPalika husbandGuardiansVdNagarPanchayat husbandGuardiansVdNagarNigam
      husbandGuardiansVdWardNumber
      husbandGuardiansCantonmentBoard husbandGuardiansVDPinCode
      husbandGuardiansVDFullAddress husbandGuardiansVDLandmark`,
    isResident: 'husbandGuardiansEitherResidentOfVd',
    certificate: 'husbandGuardiansHvnMarriageCertificateNo',
  },
  present: addressIds`
    husbandState husbandVDDistrict husbandTehsil husbandArea
    husbandBlock husbandGramPanchayat husbandVillage husbandMunicipalArea
    husbandPresentVdNagarPalika husbandPresentVdNagarPanchayat husbandPresentVdNagarNigam husbandPresentVdWardNumber
    husbandCantonmentBoard husbandVDPinCode husbandVDFullAddress husbandVDLandmark`,
  sameAsPresent: 'husbandPermanentAddressSameAsPresent',
  permanent: addressIds`
    husbandPermanentState husbandPermanentVDDistrict husbandPermanentTehsil husbandPermanentArea
    husbandPermanentBlock husbandPermanentGramPanchayat husbandPermanentVillage husbandPermanentMunicipalArea
    husbandPermanentVdNagarPalika husbandPermanentVdNagarPanchayat husbandPermanentVdNagarNigam
    husbandPermanentVdWardNumber
    husbandPermanentCantonmentBoard husbandPermanentVDPinCode husbandPermanentVDFullAddress husbandPermanentVDLandmark`,
};
