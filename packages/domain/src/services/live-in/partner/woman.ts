import type { Address } from '../../../form-kit/address.ts';
import { ageProofIds } from '../../../form-kit/blocks/age-proof.ts';
import { deathIds } from '../../../form-kit/blocks/death-record.ts';
import { residencyIds } from '../../../form-kit/blocks/residency-terms.ts';
import { is } from '../../../form-kit/conditions.ts';
import { identityIds } from '../../../form-kit/ekyc.ts';
import type { Differences } from '../../../form-kit/revise.ts';
import { placeIds } from '../address.ts';
import { decreeIds, decreeIdsByCnr, guardianIds, nationalityIds, parentIds } from './ids.ts';

const isOfSupremeCourt = is('womanSpecifyCourtWhereDecreePassed', 'supreme-court');

export const woman = {
  /** In texts, and as an answer. */
  name: 'Woman',
  value: 'woman',
  spouse: 'Husband',
  widow: 'Widow',
  formerPartner: 'Male Live-in Partner',
  caseByNumber: 'By providing CNR Number',
  /** The answers about the end of an earlier relationship that differ between the partners. */
  statuses: { widowed: 'widow', bereaved: 'woman-live-in-partner-deceased' },
  residency: residencyIds`
    -
    liveInResidentWoman liveInSelectPermanentResidencyWomanProof womanUploadDomicileCertificate
    womanUploadStatePermanentCertificate liveInSelectPermanentEmployeeStateWomanProof womanUploadEmployerCertificate
    womanUploadOtherEmployementProof liveInSelectPermanentEmployeeCentralWomanProof
    womanUploadCentralEmployerCertificate womanUploadCentralOtherEmployementProof
    liveInSelectPermanentResidencyWomanProofNotLessOneYear womanResidencyOldElectricityBill
    womanResidencyPassportExtracts womanResidencyTenantProofSelection womanResidencyTenantVerificationNumber
    womanResidencyTenantActionButton womanResidencyTenantOwnerName womanResidencyTenantOwnerMobileNo
    womanResidencyTenantFullAddress womanResidencyTenantName womanResidencyTenantRelativeName
    womanResidencyTenantRelativeRelation womanResidencyTenantTenancyPurpose womanResidencyTenantStatus
    womanOneYearOldTenantVerificationCertificate womanResidencyRentAgreement womanResidencyBeneficiarySchemeSelection
    womanResidencyBeneficiaryOtherSchemeName liveInSelectPermanentResidencyWomanProofOfScheme
    womanResidencyBeneficiaryRegistrationNo womanResidencyBeneficiaryElectricityConnectionNo
    womanResidencyBeneficiaryStateCentreCard womanResidencyOtherValidDocument`,
  consent: 'womanAadhaarConsent',
  identity: identityIds`womanAadhaarNumber womanName womanBirthDate womanAge womanGender womanAddress`,
  ageProof: ageProofIds`
    womanAgeProofDocumentSelection womanBirthAgeProofSelection womanBirthCertificateRegistrationNumber
    womanBirthCertificateRegistrationNumberActionButton womanBirthCertificateRegistrationName
    womanBirthCertificateRegistrationDateOfBirth womanAgeProofDocument`,
  guardians: guardianIds`
    womanGuardianTypeAbove21 womanGuardianTypeBelow21 womanMotherName womanFatherName guardianDetailsWomanAbove21
    womanGuardianName womanMotherAadhaarName womanFatherAadhaarName guardianDetailsWomanBelow21 womanGuardianAadhaarName`,
  nationality: nationalityIds`
    womanNationality womanFullAddressOfCountryOrigin womanUploadExtractOfPassport womanReligion womanSpecifyReligion
    womanCategory`,
  previousStatus: 'womanPreviousRelationshipStatus',
  divorce: decreeIds`
    womanDateOfDivorce womanMarriageDissolvedThrough womanDivorceSelection womanSpecifyCourtWhereDecreePassed
    womanDivorceeModeSelection womanCnrApiNumberDivorcee womanDivorceCnrHighCourtActionButton
    womanDivorceCnrDistrictCourtActionButton womanCnrDivorceCourtAddress womanCnrDivorceFilingDate
    womanCnrDivorceCaseType womanCnrDivorceCaseStatus womanCnrDivorceObjection womanCnrDivorceFinalOrderFile
    womanDivorceeStateSelection womanDivorceeDistrictSelection womanDivorceeComplexSelection
    womanDivorceeEstablishmentSelection womanDivorceeDistrictCourtNameSelection womanDivorceeHighCourtNameSelection
    womanDivorceeSupremeCourtNameSelection womanDivorceCaseNumber womanDivorceCaseYear womanDiaryNumber
    womanDivorceCNRNumber womanDivorceeDocument womanDivorceAcknowledgementNumber womanDivorceOrganizationName
    womanDivorceOrganizationAddress womanDivorceDissolutionProof`,
  nullity: decreeIdsByCnr`
    womanDateOfNullityOfMarriage womanMarriageNullifiedThrough womanAnnulledSelection
    womanSpecifyCourtWhereNullityPassed womanNullityModeSelection womanCnrApiNumberNullity
    womanNullityCnrHighCourtActionButton womanNullityCnrDistrictCourtActionButton womanCnrNullityCourtAddress
    womanCnrNullityFilingDate womanCnrNullityCaseType womanCnrNullityCaseStatus womanCnrNullityObjection
    womanCnrNullityFinalOrderFile womanNullityStateSelection womanNullityDistrictSelection womanNullityComplexSelection
    womanNullityEstablishmentSelection womanNullityDistrictCourtNameSelection womanNullityHighCourtNameSelection
    womanNullitySupremeCourtNameSelection womanAnnulledCaseNumber womanAnnulledCaseYear womanAnnulledCNRNumber
    womanAnnulledDiaryNumber womanAnnulledDocument womanAnnulledAcknowledgementNumber womanAnnulledOrganizationName
    womanAnnulledOrganizationAddress womanAnnulledDissolutionProof`,
  widowed: {
    mode: 'womanWidowModeSelection',
    record: deathIds`
      womanWidowDeceasedRegistrationNo womanWidowDeceasedRegistrationNoActionButton womanWidowDeceasedName
      womanWidowDeceasedSpouseName womanWidowDeceasedDateOfDeath womanWidowDeceasedAge womanWidowDeceasedGender
      womanWidowDeceasedRegistrationDeath womanWidowDocument`,
  },
  terminationNumber: 'womanTerminationNumber',
  bereaved: {
    mode: 'womanLiveInDeceasedSelectMode',
    record: deathIds`
      womanLiveInDecressedRegistrationNo womanLiveInDecreasedRegistrationNoActionButton womanLiveInDecreasedName
      womanLiveInDecreasedSpouseName womanLiveInDecreasedDateOfDeath womanLiveInDecreasedAge womanLiveInDecreasedGender
      womanLiveInDecreasedRegistrationDate womanLiveInPartnerDeceasedCertificate`,
    registrationNumber: 'womanLiveInPartnerDeceasedRegistrationNumber',
  },
  contacts: { mobileNumber: 'womanMobileNumber', otherNumber: 'womanOtherNumber', email: 'womanMailId' },
  address: placeIds`
    womanPermanentState womanPermanentVDDistrict womanPermanentTehsil womanPermanentArea womanPermanentBlock
    womanPermanentGramPanchayat womanPermanentVillage womanPermanentMunicipalArea womanPermanentVdNagarPalika
    womanPermanentVdNagarPanchayat womanPermanentVdNagarNigam womanPermanentVdWardNumber
    womanPermanentVdMunicipalWardNumber womanPermanentVdWard womanPermanentVdCantonmentBoard womanPermanentVDPinCode
    womanPermanentVDFullAddress womanVDPermanentLandmark womanVdPermanentPoliceStationType womanVdPermanentPoliceStation
    womanVdPermanentPatwariChowki womanOtherPermanentPatwariChowki`,
  parents: parentIds`
    womanParentsDetails womanParentAadhaarName womanParentAadhaarMobile womanParentAadhaarAddress womanParentAadhaarMail
    womanGuardianDetailsHeading womanGuardianDetails womanGuardianAadhaarName womanGuardianAadhaarMobile
    womanGuardianAadhaarAddress womanGuardianAadhaarMail`,
  addressLevels: {} as Address['levels'],
  /** What does not fit the man. */
  differences: {
    womanUploadDomicileCertificate: { needed: 'Please upload domicile certificate' },
    womanUploadStatePermanentCertificate: { needed: 'Please upload the state permanent certificate' },
    womanUploadEmployerCertificate: { needed: 'Certificate from Employer is required' },
    womanUploadOtherEmployementProof: { needed: 'Other Dcoumentary Proof of Employement is required' },
    liveInSelectPermanentEmployeeCentralWomanProof: {
      needed: 'Proof of permanent employment central government is required',
    },
    womanUploadCentralEmployerCertificate: { needed: 'Certificate from Employer is required' },
    womanUploadCentralOtherEmployementProof: { needed: 'Other Dcoumentary Proof of Employement is required' },
    liveInSelectPermanentResidencyWomanProofNotLessOneYear: { optional: true },
    womanResidencyOldElectricityBill: { needed: 'Electricity/water bill is required' },
    womanResidencyPassportExtracts: { name: 'Upload Relevant extracts of Passport ' },
    womanOneYearOldTenantVerificationCertificate: {
      needed: 'Please upload One Year Old Tenant Verification Certificate',
    },
    womanResidencyBeneficiarySchemeSelection: { needed: 'Beneficiary scheme is required' },
    womanResidencyBeneficiaryOtherSchemeName: { needed: 'Scheme name is required' },
    liveInSelectPermanentResidencyWomanProofOfScheme: { needed: 'Beneficiary status is required' },
    womanResidencyBeneficiaryRegistrationNo: { needed: 'Beneficiary number is required' },
    womanResidencyBeneficiaryElectricityConnectionNo: {
      needed: 'Domestic Electricity Connection Number is required',
    },
    womanResidencyOtherValidDocument: { needed: 'Other valid document is required' },
    womanAadhaarConsent: { name: 'Consent of Woman for Using Aadhaar' },
    womanBirthCertificateRegistrationDateOfBirth: { placeholder: 'Date of birth of woman' },
    womanPermanentVDDistrict: ({ load }) => ({ load: { ...load!, failure: 'Error fetching District' } }),
    womanMotherAadhaarName: { placeholder: "Mother's name" },
    womanFatherAadhaarName: { placeholder: "Father's name" },
    womanGuardianName: { placeholder: "Guardian's Name" },
    womanGuardianAadhaarName: {
      name: "Legal Guardian's name as per her / his Aadhaar",
      placeholder: "Legal guardian's name",
    },
    womanFullAddressOfCountryOrigin: { placeholder: 'Full Address' },
    womanSpecifyReligion: { placeholder: undefined },
    womanReligion: { neededWhen: is('womanNationality', '97') },
    womanDivorceeDocument: {
      needed: (scope) =>
        isOfSupremeCourt(scope) ? 'Divorce document is required' : 'Upload divorce document is required',
    },
    womanDivorceDissolutionProof: { needed: 'Woman dissolution proof is required' },
    womanDivorceeEstablishmentSelection: { needed: 'Establishment number is required' },
    womanCnrApiNumberNullity: { needed: 'CNR Number is required' },
    womanCnrNullityFilingDate: { placeholder: undefined },
    womanAnnulledDiaryNumber: { maxLength: 16 },
    womanAnnulledDocument: { needed: 'Please upload the document' },
    womanAnnulledAcknowledgementNumber: { placeholder: 'Acknowledgement Number' },
    womanAnnulledDissolutionProof: {
      name: 'Proof of nullification of marriage',
      needed: 'Woman dissolution proof is required',
    },
    womanWidowDocument: { needed: 'Widow Document is required' },
  } satisfies Differences as Differences,
};
