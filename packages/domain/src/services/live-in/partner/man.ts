import type { Address } from '../../../form-kit/address.ts';
import { ageProofIds } from '../../../form-kit/blocks/age-proof.ts';
import { deathIds } from '../../../form-kit/blocks/death-record.ts';
import { residencyIds } from '../../../form-kit/blocks/residency-terms.ts';
import { is } from '../../../form-kit/conditions.ts';
import { identityIds } from '../../../form-kit/ekyc.ts';
import { choices } from '../../../form-kit/fields.ts';
import type { Differences } from '../../../form-kit/revise.ts';
import { placeIds } from '../address.ts';
import { decreeIds, guardianIds, nationalityIds, parentIds } from './ids.ts';

const isOfSupremeCourt = is('manSpecifyCourtWhereNullityPassed', 'supreme-court');

export const man = {
  /** In texts, and as an answer. */
  name: 'Man',
  value: 'man',
  spouse: 'Wife',
  widow: 'Widower',
  formerPartner: 'Female Live-in Partner',
  caseByNumber: 'By providing CNR',
  /** The answers about the end of an earlier relationship that differ between the partners. */
  statuses: { widowed: 'widower', bereaved: 'man-live-in-partner-deceased' },
  residency: residencyIds`
    -
    liveInResidentMan liveInSelectPermanentResidencyManProof manUploadDomicileCertificate
    manUploadStatePermanentCertificate liveInSelectPermanentEmployeeStateManProof manUploadEmployerCertificate
    manUploadOtherEmployementProof liveInSelectPermanentEmployeeCentralManProof manUploadCentralEmployerCertificate
    manUploadCentralOtherEmployementProof liveInSelectPermanentResidencyManProofNotLessOneYear
    manResidencyOldElectricityBill manResidencyPassportExtracts manResidencyTenantProofSelection
    manResidencyTenantVerificationNumber manResidencyTenantActionButton manResidencyTenantOwnerName
    manResidencyTenantOwnerMobileNo manResidencyTenantFullAddress manResidencyTenantName manResidencyTenantRelativeName
    manResidencyTenantRelativeRelation manResidencyTenantTenancyPurpose manResidencyTenantStatus
    manResidencyTenantVerificationCertificate manResidencyRentAgreement manResidencyBeneficiarySchemeSelection
    manResidencyBeneficiaryOtherSchemeName liveInSelectPermanentResidencyManProofOfScheme
    manResidencyBeneficiaryRegistrationNo manResidencyBeneficiaryElectricityConnectionNo
    manResidencyBeneficiaryStateCentreCard manResidencyOtherValidDocument`,
  consent: 'manAadhaarConsent',
  identity: identityIds`manAadhaarNumber manName manBirthDate manAge manGender manAddress`,
  ageProof: ageProofIds`
    manAgeProofDocumentSelection manBirthAgeProofSelection manBirthCertificateRegistrationNumber
    manBirthCertificateRegistrationNumberActionButton manBirthCertificateRegistrationName
    manBirthCertificateRegistrationDateOfBirth manAgeProofDocument`,
  guardians: guardianIds`
    manGuardianTypeAbove21 manGuardianTypeBelow21 manMotherName manFatherName guardianDetailsManAbove21 manGuardianName
    manMotherAadhaarName manFatherAadhaarName guardianDetailsManBelow21 manGuardianAadhaarName`,
  nationality: nationalityIds`
    manNationality manFullAddressOfCountryOrigin manUploadExtractOfPassport manReligion manSpecifyReligion manCategory`,
  previousStatus: 'manPreviousRelationshipStatus',
  divorce: decreeIds`
    manDateOfDivorce manMarriageDissolvedThrough manDivorceSelection manSpecifyCourtWhereDecreePassed
    manDivorceeModeSelection manCnrApiNumberDivorcee manDivorceCnrHighCourtActionButton
    manDivorceCnrDistrictCourtActionButton manCnrDivorceCourtAddress manCnrDivorceFilingDate manCnrDivorceCaseType
    manCnrDivorceCaseStatus manCnrDivorceObjection manCnrDivorceFinalOrderFile manDivorceeStateSelection
    manDivorceeDistrictSelection manDivorceeComplexSelection manDivorceeEstablishmentSelection
    manDivorceeDistrictCourtNameSelection manDivorceeHighCourtNameSelection manDivorceeSupremeCourtNameSelection
    manDivorceCaseNumber manDivorceCaseYear manDiaryNumber manDivorceCNRNumber manDivorceeDocument
    manDivorceAcknowledgementNumber manDivorceOrganizationName manDivorceOrganizationAddress manDivorceDissolutionProof`,
  nullity: decreeIds`
    manDateOfNullityOfMarriage manMarriageNullifiedThrough manAnnulledSelection manSpecifyCourtWhereNullityPassed
    manNullityModeSelection manCnrApiNumberNullity manNullityCnrHighCourtActionButton
    manNullityCnrDistrictCourtActionButton manCnrNullityCourtAddress manCnrNullityFilingDate manCnrNullityCaseType
    manCnrNullityCaseStatus manCnrNullityObjection manCnrNullityFinalOrderFile manNullityStateSelection
    manNullityDistrictSelection manNullityComplexSelection manNullityEstablishmentSelection
    manNullityDistrictCourtNameSelection manNullityHighCourtNameSelection manNullitySupremeCourtNameSelection
    manAnnulledCaseNumber manAnnulledCaseYear manAnulledDiaryNumber manAnnulledCNRNumber manAnnulledDocument
    manAnnulledAcknowledgementNumber manAnnulledOrganizationName manAnnulledOrganizationAddress
    manAnnulledDissolutionProof`,
  widowed: {
    mode: 'manWidowerModeSelection',
    record: deathIds`
      manWidowerDeceasedRegistrationNo manWidowerDeceasedRegistrationNoActionButton manWidowerDeceasedName
      manWidowerDeceasedSpouseName manWidowerDeceasedDateOfDeath manWidowerDeceasedAge manWidowerDeceasedGender
      manWidowerDeceasedRegistrationDeath manWidowerDocument`,
  },
  terminationNumber: 'manTerminationNumber',
  bereaved: {
    mode: 'manLiveInDeceasedSelectMode',
    record: deathIds`
      manLiveInDecressedRegistrationNo manLiveInDecreasedRegistrationNoActionButton manLiveInDecreasedName
      manLiveInDecreasedSpouseName manLiveInDecreasedDateOfDeath manLiveInDecreasedAge manLiveInDecreasedGender
      manLiveInDecreasedRegistrationDate manLiveInPartnerDeceasedCertificate`,
    registrationNumber: 'manLiveInPartnerDeceasedRegistrationNumber',
  },
  contacts: { mobileNumber: 'manMobileNumber', otherNumber: 'manOtherNumber', email: 'manMailId' },
  address: placeIds`
    manPermanentState manPermanentVDDistrict manPermanentTehsil manPermanentArea manPermanentBlock
    manPermanentGramPanchayat manPermanentVillage manPermanentMunicipalArea manPermanentVdNagarPalika
    manPermanentVdNagarPanchayat manPermanentVdNagarNigam manPermanentVdWardNumber manPermanentVdMunicipalWardNumber
    manPermanentVdWard manPermanentVdCantonmentBoard manPermanentVDPinCode manPermanentVDFullAddress
    manVDPermanentLandmark manVdPermanentPoliceStationType manVdPermanentPoliceStation manVdPermanentPatwariChowki
    manOtherPermanentPatwariChowki`,
  parents: parentIds`
    manParentsDetails manParentAadhaarName manParentAadhaarMobile manParentAadhaarAddress manParentAadhaarMail
    manGuardianDetailsHeading manGuardianDetails manGuardianAadhaarName manGuardianAadhaarMobile
    manGuardianAadhaarAddress manGuardianAadhaarMail`,
  addressLevels: { district: { clearsTo: 'cantonmentBoard' }, tehsil: { list: 'Teshsil' } } as Address['levels'],
  /** What does not fit the woman. */
  differences: {
    liveInSelectPermanentEmployeeCentralManProof: {
      options: choices({ certificate: 'Certificate from Employer ', other: 'Other Documentary Proof of Employment' }),
    },
    manParentAadhaarMail: { name: 'E-mail ID of Mother/Father' },
    manAgeProofDocumentSelection: { name: 'Select document for Age proof' },
    manBirthCertificateRegistrationDateOfBirth: { placeholder: 'Date of birth' },
    manMotherName: { placeholder: 'Mother name' },
    manFatherName: { placeholder: 'Father name' },
    manGuardianName: { placeholder: 'Guardian name' },
    manMotherAadhaarName: { placeholder: 'Mother name' },
    manFatherAadhaarName: { placeholder: 'Father name' },
    manGuardianAadhaarName: { placeholder: 'Guardian name' },
    manFullAddressOfCountryOrigin: { placeholder: 'Full address' },
    manSpecifyReligion: { placeholder: 'Religion' },
    manDateOfDivorce: { needed: 'Date is required' },
    manDivorceeDistrictSelection: { name: 'District where the Decree passed divorce' },
    manDivorceeSupremeCourtNameSelection: { needed: 'Supreme court is required' },
    manDivorceCNRNumber: { name: 'CNR Number on the decree of divorce' },
    manDivorceAcknowledgementNumber: {
      name: 'Acknowledgement Certificate Number of the Decree of Divorce registered under HVN',
      needed: 'Divorce Acknowledgement Certificate number is required',
    },
    manAnnulledDocument: {
      needed: (scope) => (isOfSupremeCourt(scope) ? 'Annulled document is required' : 'Annulled ocument is required'),
    },
    manNullityDistrictSelection: { name: 'District where the Decree passed nullity' },
  } satisfies Differences as Differences,
};
