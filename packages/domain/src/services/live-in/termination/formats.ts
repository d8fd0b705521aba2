/*
 * Supplies the value checks for the termination's answers, as pairs of a schema and the ids it
 * applies to, together with the list of required ids. The form's configuration takes both and
 * hands them on beside the layout. Some rows hold an answer to another type than its field shows:
 * womanTerminationAge is a string field on the form but is checked as a number. The two lists of
 * children are left unchecked here.
 */
import { z } from 'zod';
import { unchecked } from '../../../form-kit/formats.ts';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { dateTimeText, file, option } from '../../../records/values.ts';
import { caseNumbers, email, tenDigits } from '../statement/formats.ts';

/**
 * Sets no limit of its own, so an empty string passes. text.max(6) below makes a new schema and
 * leaves this one unlimited for caseNumbers and the later row.
 */
const text = z.string();

/**
 * Ids in the template are parted by spaces or line breaks. The e-KYC answers and the declarations
 * aren't among them; those are demanded through the rules that asks builds in index.ts.
 */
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
  ...caseNumbers(text),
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
