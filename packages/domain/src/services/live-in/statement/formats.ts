/*
 * Says what the answers of a live-in statement must look like, on top of what its fields say
 * themselves. `kinds` gives the check for a type of field, `formats` pairs a check with the ids it
 * is for, and `required` lists what can't be missing. An id with a dot reaches into the entries of
 * a list. `caseNumbers` takes the text check from its caller and adds a limit, so 16 characters
 * pass and 17 don't. The last groups in `formats` are for ids that stored statements may hold
 * without a field.
 */
import { z } from 'zod';
import { digits, lettersAndDigits, photo, startsWithoutSpace, unchecked } from '../../../form-kit/formats.ts';
import { ids } from '../../../form-kit/ids.ts';
import type { Answers, Formats } from '../../../form-kit/schema.ts';
import { dateTimeText, file, option } from '../../../records/values.ts';

/**
 * Looks at the length alone: nine or eleven characters are refused with the message. It starts
 * from a plain string, where `mobileNumber` starts from `digits`, and in `formats` it serves only
 * two owners' numbers, `manResidencyTenantOwnerMobileNo` and
 * `intendedOutsideRentedOwnerMobileNumber`. Moving an id from one check to the other changes which
 * stored statements pass.
 */
export const tenDigits = z.string().length(10, 'Mobile number must be 10 digits');
/**
 * Adds the length to whatever `digits` demands already, with the same message as `tenDigits`.
 * Other numbers, such as pin codes and `womanOtherNumber`, use `digits` without a length, so a
 * rule added here doesn't reach them.
 */
export const mobileNumber = digits.length(10, 'Mobile number must be 10 digits');
/**
 * Taken by itself, this refuses an empty text as well as a malformed address. None of the mail ids
 * that use it stands in `required`.
 */
export const email = z.email('Invalid email address');
const text = z.string();
const only = (value: string, message: string) => text.refine((told) => told === value, message);

/** The numbers of the courts' cases that ended a marriage. */
export const caseNumbers = (typed: z.ZodString): Formats => [
  [typed.max(16, 'CNR number must be under 16 digit'), ids`womanCnrApiNumberDivorcee womanCnrApiNumberNullity`],
  [
    typed.max(16, 'CNR number must be under 16 digits'),
    ids`womanDivorceCNRNumber womanAnnulledCNRNumber manCnrApiNumberDivorcee manDivorceCNRNumber manAnnulledCNRNumber`,
  ],
  [typed.max(16, 'Case Number must be under 16 digit'), ids`womanDivorceCaseNumber`],
  [typed.max(16, 'Case number must be under 16 digits'), ids`womanAnnulledCaseNumber`],
  [typed.max(16, 'Case number must be under 16 digit'), ids`manDivorceCaseNumber manAnnulledCaseNumber`],
];

/**
 * These go by the type of a field, while `formats` goes by id. That is why plain text such as
 * `womanName` is listed there with `text`: it is held to less than `startsWithoutSpace`. A
 * stricter rule for strings here would touch the fields that `formats` doesn't name.
 */
export const kinds: Answers['kinds'] = { string: startsWithoutSpace, date: dateTimeText };

/** Lists that may hold empty places. */
export const sparse = ids`womanGuardianDetails manGuardianDetails`;

/**
 * Only answers that belong to every statement can stand here, since the list carries no
 * conditions. Declarations 1 to 4 and 13 are shown to each couple and are listed; 6 to 12 depend
 * on the household and on the partners' ages and are left to their own fields. One of those added
 * here would be demanded even of a couple who never see it. The same holds for the children: the
 * question whether there are any is listed, the list of them isn't.
 */
export const required = ids`
  liveInStatus registrationType
  womanAadhaarConsent womanAadhaarNumber womanAgeProofDocumentSelection womanNationality womanPreviousRelationshipStatus
  womanMobileNumber
  manAadhaarConsent manAadhaarNumber manAgeProofDocumentSelection manNationality manReligion manPreviousRelationshipStatus
  manMobileNumber
  isAnyChildrenOfPartner womanPhoto manPhoto declaration1 declaration2 declaration3 declaration4 declaration13`;

/** What the answers may hold beyond their field's type. */
export const formats = (): Formats => [
  [
    text,
    ids`
      intendedPlaceVDWardNumber intendedPlaceVDMunicipalWardNumber
      womanName womanBirthDate womanBirthCertificateRegistrationName womanBirthCertificateRegistrationDateOfBirth
      womanCnrDivorceCourtAddress womanCnrDivorceFilingDate womanCnrDivorceCaseStatus womanCnrDivorceObjection
      womanCnrNullityCourtAddress womanCnrNullityFilingDate womanCnrNullityCaseStatus womanCnrNullityObjection
      womanDivorceAcknowledgementNumber womanAnnulledAcknowledgementNumber
      womanWidowDeceasedDateOfDeath womanWidowDeceasedAge womanWidowDeceasedGender womanWidowDeceasedRegistrationDeath
      womanLiveInDecreasedName womanLiveInDecreasedSpouseName womanLiveInDecreasedDateOfDeath womanLiveInDecreasedAge
      womanLiveInDecreasedGender womanLiveInDecreasedRegistrationDate
      manBirthDate manBirthCertificateRegistrationName manBirthCertificateRegistrationDateOfBirth
      manCnrDivorceCourtAddress manCnrDivorceFilingDate manCnrDivorceCaseStatus manCnrDivorceObjection
      manCnrNullityCourtAddress manCnrNullityFilingDate manCnrNullityCaseStatus manCnrNullityObjection
      manWidowerDeceasedDateOfDeath manWidowerDeceasedAge manWidowerDeceasedGender manWidowerDeceasedRegistrationDeath
      manLiveInDecreasedName manLiveInDecreasedSpouseName manLiveInDecreasedDateOfDeath manLiveInDecreasedAge
      manLiveInDecreasedGender manLiveInDecreasedRegistrationDate
      guardianDetailsWomanAbove21.womanGuardianName guardianDetailsManBelow21.manGuardianAadhaarName
      sharedHouseVDSpecifyRelation sharedHouseOtherCity sharedHouseOtherSpecifyRelation`,
  ],
  [unchecked, ids`childrenDetailsOfPartners`],
  [only('Female', 'Woman gender must be female!'), ids`womanGender`],
  [only('Male', 'Man gender must be male!'), ids`manGender`],
  [z.number().min(18, 'Age must be atleast 18'), ids`womanAge manAge`],
  [
    lettersAndDigits,
    ids`
      womanResidencyBeneficiaryOtherSchemeName womanResidencyTenantOwnerName manResidencyBeneficiaryOtherSchemeName
      womanMotherName womanFatherName womanMotherAadhaarName womanFatherAadhaarName womanSpecifyReligion
      guardianDetailsWomanBelow21.womanGuardianAadhaarName womanSpecifyCategory`,
  ],
  [
    mobileNumber,
    ids`
      womanMobileNumber manMobileNumber womanResidencyTenantOwnerMobileNo womanParentAadhaarMobile manParentAadhaarMobile
      womanGuardianAadhaarMobile manGuardianAadhaarMobile
      sharedHouseVDRentMobile sharedHouseOtherRentMobile intendedRentedOwnerMobileNumber`,
  ],
  [tenDigits, ids`manResidencyTenantOwnerMobileNo intendedOutsideRentedOwnerMobileNumber`],
  [
    digits,
    ids`
      womanOtherNumber manOtherNumber womanPermanentVDPinCode manPermanentVDPinCode
      sharedHouseVDPinCode sharedHouseOtherPinCode intendedSharedHouseVDPinCode intendedOutsideSharedHouseVDPinCode
      womanPermanentOtherPinCode manPermanentOtherPinCode`,
  ],
  [
    email,
    ids`
      womanMailId manMailId womanParentAadhaarMail manParentAadhaarMail
      womanGuardianAadhaarMail manGuardianAadhaarMail`,
  ],
  ...caseNumbers(startsWithoutSpace),
  [
    startsWithoutSpace.max(6, 'Municipal ward number must be under 6 digit'),
    ids`manPermanentVdMunicipalWardNumber intendedSharedHouseVdMunicipalWardNumber`,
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
      manOtherPermanentPoliceStation manPermanentVdMunicipalWard manNullitySelection
      partnerAnyChildC3 partnerBeforeChildBelong partnerChildBeforeAdoptOrBorn selectModeBornChildDetails
      partnerChildBeforeSourceOfAdoption partnerBornAllDetailsGender partnerCaraAdoptionGender
      partnerAdoptionAllDetailsGender`,
  ],
  [
    file,
    ids`
      womanResidencyUploadRentAgreement liveInUploadPermanentResidencyWomanProofOfScheme
      liveInUploadPermanentResidencyManProofOfScheme womanUploadExtractOfVisa manUploadExtractOfVisa
      sharedHouseUploadRentAgreement sharedHouseNOC partnerBeforeChildUploadBornCertificate
      partnerBeforeChildUploadAdoptCertificate partnerBeforeChildUploadBornCertificateAdopted`,
  ],
  [
    startsWithoutSpace,
    ids`
      womanDiaryApiNumberNullity womanPermanentOtherFullAddress womanOtherPermanentLandmark
      manPermanentOtherFullAddress manOtherPermanentLandmark sharedHouseOtherRentOwnerName
      partnerChildBeforeAdoptCertificateNoByCara partnerChildBeforeAdoptCertificateNoByOther
      partnerChildBornBeforeBirthRegistrationNo partnerBeforeChildName partnersChilderMotherName
      partnersChildrenFatherName partnerBirthCertificatePlaceOfBirth partnerBornAllDetailsChildName
      partnerBornAllDetailsPlaceOfBirth partnersChilderMotherNameAdopted partnersChildrenFatherNameAdopted
      partnerCaraAdoptionChildName partnerAdoptionAllDetailsChildName`,
  ],
  [
    text,
    ids`
      womanDiaryApiNumberDivorcee manDiaryApiNumberDivorcee manDiaryApiNumberNullity
      partnerBeforeChildAge partnerBeforeChildGender partnerBeforeChildBirthDate partnerBornAllDetailsChildAge
      partnerCaraAdoptionChildAge partnerAdoptionAllDetailsAge`,
  ],
  [
    dateTimeText,
    ids`
      partnerChildBirthDate partnerBornAllDetailsDateOfBirth partnerCaraAdoptionDateOfBirth
      partnerAdoptionAllDetailsDateOfBirth`,
  ],
  [z.any(), ids`childrenDetailsHeading partnerChildBirthActionButton partnerAnyChildHeading1 partnerAnyChildHeading2`],
];
