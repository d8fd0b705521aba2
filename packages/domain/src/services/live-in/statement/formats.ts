import { z } from 'zod';
import type { Field, Subform } from '../../../form-kit/fields.ts';
import { digits, lettersAndDigits, photo, startsWithoutSpace } from '../../../form-kit/formats.ts';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { dateTimeText, file, option } from '../../../records/values.ts';
import { childOfPartners } from './children.ts';

export const mobileNumber = digits.length(10, 'Mobile number must be 10 digits');
export const email = z.email('Invalid email address');
const text = z.string();
const only = (value: string, message: string) => text.refine((told) => told === value, message);
const atMost16 = (message: string) => startsWithoutSpace.max(16, message);

/** Lists that may hold empty places. */
export const sparse = ids`womanGuardianDetails manGuardianDetails childrenDetailsOfPartners`;

/** What a register fills in is taken as it comes: nobody could mend it. */
const typedIn = (fields: Field[]): string[] =>
  fields.flatMap(({ id, type, disabled, fields = [] }) =>
    type === 'string' && disabled !== true ? id : typedIn(fields),
  );

/** What the answers may hold beyond their field's type. */
export const formats = (subforms: Subform[]): Formats => [
  [startsWithoutSpace, typedIn(subforms.flatMap(({ fields }) => fields))],
  [
    text,
    ids`
      womanDivorceAcknowledgementNumber womanAnnulledAcknowledgementNumber
      guardianDetailsWomanAbove21.womanGuardianName guardianDetailsManBelow21.manGuardianAadhaarName
      sharedHouseVDSpecifyRelation sharedHouseOtherCity sharedHouseOtherSpecifyRelation`,
  ],
  [z.any(), childOfPartners().map(({ id }) => id)],
  [only('Female', 'Woman gender must be female!'), ids`womanGender`],
  [only('Male', 'Man gender must be male!'), ids`manGender`],
  [z.number().min(18, 'Age must be atleast 18'), ids`womanAge manAge`],
  [
    lettersAndDigits,
    ids`
      womanResidencyBeneficiaryOtherSchemeName manResidencyBeneficiaryOtherSchemeName
      womanMotherName womanFatherName womanMotherAadhaarName womanFatherAadhaarName womanSpecifyReligion
      guardianDetailsWomanBelow21.womanGuardianAadhaarName`,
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
  [atMost16('CNR number must be under 16 digit'), ids`womanCnrApiNumberDivorcee womanCnrApiNumberNullity`],
  [
    atMost16('CNR number must be under 16 digits'),
    ids`womanDivorceCNRNumber womanAnnulledCNRNumber manCnrApiNumberDivorcee manDivorceCNRNumber manAnnulledCNRNumber`,
  ],
  [atMost16('Case Number must be under 16 digit'), ids`womanDivorceCaseNumber`],
  [atMost16('Case number must be under 16 digits'), ids`womanAnnulledCaseNumber`],
  [atMost16('Case number must be under 16 digit'), ids`manDivorceCaseNumber manAnnulledCaseNumber`],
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
