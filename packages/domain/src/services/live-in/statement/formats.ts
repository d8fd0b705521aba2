import { z } from 'zod';
import { digits, lettersAndDigits, photo, startsWithoutSpace } from '../../../form-kit/formats.ts';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { dateTimeText, file, option } from '../../../records/values.ts';
import { email, mobileNumber } from '../formats.ts';

const text = z.string();
const only = (value: string, message: string) => text.refine((told) => told === value, message);
const atMost16 = (message: string) => startsWithoutSpace.max(16, message);

/** What the answers may hold beyond their field's type. */
export const formats = (): Formats => [
  [only('Female', 'Woman gender must be female!'), ids`womanGender`],
  [only('Male', 'Man gender must be male!'), ids`manGender`],
  [z.number().min(18, 'Age must be atleast 18'), ids`womanAge manAge`],
  [
    lettersAndDigits,
    ids`
      womanResidencyBeneficiaryOtherSchemeName manResidencyBeneficiaryOtherSchemeName
      womanMotherName womanFatherName womanMotherAadhaarName womanFatherAadhaarName womanSpecifyReligion`,
  ],
  [
    mobileNumber,
    ids`
      womanMobileNumber manMobileNumber womanParentAadhaarMobile manParentAadhaarMobile
      womanGuardianAadhaarMobile manGuardianAadhaarMobile
      sharedHouseOtherRentMobile intendedOutsideRentedOwnerMobileNumber`,
  ],
  [
    digits,
    ids`
      womanOtherNumber manOtherNumber womanPermanentVDPinCode manPermanentVDPinCode
      sharedHouseVDPinCode sharedHouseOtherPinCode intendedSharedHouseVDPinCode intendedOutsideSharedHouseVDPinCode`,
  ],
  [
    email,
    ids`
      womanMailId manMailId womanParentAadhaarMail manParentAadhaarMail
      womanGuardianAadhaarMail manGuardianAadhaarMail`,
  ],
  [
    atMost16('CNR number must be under 16 digits'),
    ids`
      womanCnrApiNumberDivorcee womanCnrApiNumberNullity womanDivorceCNRNumber womanAnnulledCNRNumber
      manCnrApiNumberDivorcee manDivorceCNRNumber manAnnulledCNRNumber`,
  ],
  [
    atMost16('Case number must be under 16 digits'),
    ids`womanDivorceCaseNumber womanAnnulledCaseNumber manDivorceCaseNumber manAnnulledCaseNumber`,
  ],
  [z.boolean(), ids`prohibitedRelationshipCheckBox womanStConsent manStConsent`],
  [photo, ids`womanPhoto manPhoto`],

  // Answers that stored statements may still hold although no field asks for them.
  [
    option,
    ids`
      intendSharedHouseVDOwnershipStatus intendSharedHouseVDOwnershipStatusOutsideVd sharedHouseRentAgreement
      womanPermanentOtherDistrict womanOtherPermanentTehsil womanOtherPermanentPoliceStationType
      womanOtherPermanentPoliceStation
      manPermanentOtherDistrict manOtherPermanentTehsil manOtherPermanentPoliceStationType
      manOtherPermanentPoliceStation manPermanentVdMunicipalWard manNullitySelection`,
  ],
  [
    file,
    ids`
      womanResidencyUploadRentAgreement liveInUploadPermanentResidencyWomanProofOfScheme
      liveInUploadPermanentResidencyManProofOfScheme womanUploadExtractOfVisa manUploadExtractOfVisa
      sharedHouseUploadRentAgreement sharedHouseNOC partnerBeforeChildUploadBornCertificateAdopted`,
  ],
  [
    text,
    ids`
      womanDiaryApiNumberDivorcee womanDiaryApiNumberNullity womanSpecifyCategory
      manDiaryApiNumberDivorcee manDiaryApiNumberNullity
      womanPermanentOtherPinCode womanPermanentOtherFullAddress womanOtherPermanentLandmark
      manPermanentOtherPinCode manPermanentOtherFullAddress manOtherPermanentLandmark sharedHouseOtherRentOwnerName
      partnerChildBornBeforeBirthRegistrationNo partnersChilderMotherNameAdopted partnersChildrenFatherNameAdopted`,
  ],
  [dateTimeText, ids`partnerChildBirthDate`],
  [z.any(), ids`childrenDetailsHeading partnerChildBirthActionButton`],
];
