import { z } from 'zod';
import { unchecked } from '../../../form-kit/formats.ts';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { dateTimeText, file, option } from '../../../records/values.ts';
import { email, tenDigits } from '../statement/formats.ts';

const text = z.string();
const atMost16 = (message: string) => text.max(16, message);

export const required = ids`
  terminationStatement liveinRegistrationNo liveInStatus registrationType
  womanNationality womanReligion womanPreviousRelationshipStatus womanMobileNumber
  manNationality manReligion manMobileNumber
  terminationDate timeOfTermination placeOfTermination notRegisteredChildDetails womanPhoto manPhoto`;

/** What the answers may hold beyond their field's type. */
export const formats = (): Formats => [
  [z.boolean(), ids`womanTerminatioAadhaarConsent manTerminationAadhaarConsent manStConsent`],
  [
    z.number(),
    ids`
      womanAadhaarTerminationAge womanTerminationAge womanAge manAadhaarTerminationAge manTerminationAge manAge`,
  ],
  [
    dateTimeText,
    ids`
      manAadhaarBirthDate womanDateOfDivorce womanDateOfNullityOfMarriage manDateOfDivorce manDateOfNullityOfMarriage
      liveInEntryDate liveInEntryDateOutsideVd partnerChildBirthDate`,
  ],
  [atMost16('CNR number must be under 16 digit'), ids`womanCnrApiNumberDivorcee womanCnrApiNumberNullity`],
  [
    atMost16('CNR number must be under 16 digits'),
    ids`womanDivorceCNRNumber womanAnnulledCNRNumber manCnrApiNumberDivorcee manDivorceCNRNumber manAnnulledCNRNumber`,
  ],
  [atMost16('Case Number must be under 16 digit'), ids`womanDivorceCaseNumber`],
  [atMost16('Case number must be under 16 digits'), ids`womanAnnulledCaseNumber`],
  [atMost16('Case number must be under 16 digit'), ids`manDivorceCaseNumber manAnnulledCaseNumber`],
  [text.max(6, 'Municipal ward number must be under 6 digit'), ids`intendedSharedHouseVdMunicipalWardNumber`],
  [
    tenDigits,
    ids`
      womanMobileNumber manMobileNumber womanParentAadhaarMobile manParentAadhaarMobile
      womanGuardianAadhaarMobile manGuardianAadhaarMobile sharedHouseVDRentMobile sharedHouseOtherRentMobile
      intendedRentedOwnerMobileNumber intendedOutsideRentedOwnerMobileNumber`,
  ],
  [
    email,
    ids`
      womanMailId manMailId womanParentAadhaarMail manParentAadhaarMail
      womanGuardianAadhaarMail manGuardianAadhaarMail`,
  ],
  [unchecked, ids`childrenDetailsOfPartners notRegisteredChild`],

  // What the registration may have told although no field shows it.
  [
    option,
    ids`
      womanPermanentOtherDistrict womanOtherPermanentTehsil womanOtherPermanentPoliceStationType
      womanOtherPermanentPoliceStation manNullitySelection manPermanentOtherDistrict manOtherPermanentTehsil
      manOtherPermanentPoliceStationType manOtherPermanentPoliceStation intendSharedHouseOwnershipStatus
      sharedHouseRentAgreement intendSharedHouseVDOwnershipStatusOutsideVd selectTerminationModeOfBornChildDetails`,
  ],
  [
    text,
    ids`
      womanDiaryApiNumberDivorcee womanDiaryApiNumberNullity womanPermanentOtherPinCode womanPermanentOtherFullAddress
      womanOtherPermanentLandmark manDiaryApiNumberDivorcee manDiaryApiNumberNullity manPermanentOtherPinCode
      manPermanentOtherFullAddress manOtherPermanentLandmark partnerChildBornBeforeBirthRegistrationNo
      partnersChilderMotherNameAdopted partnersChildrenFatherNameAdopted sharedHouseOtherRentOwnerName
      childrenTermiationAdoptionCertificateNo`,
  ],
  [
    file,
    ids`
      womanUploadExtractOfVisa manUploadExtractOfVisa partnerBeforeChildUploadBornCertificateAdopted
      sharedHouseUploadRentAgreement sharedHouseNOC`,
  ],
];
