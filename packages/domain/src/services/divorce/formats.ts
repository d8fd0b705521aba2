/*
 * Pairs zod schemas with the ids of the answers they check, and returns the pairs as a fresh list
 * that index.ts hands to `serviceForm`. One schema can serve many ids, so tightening it changes
 * the check for its whole group. An id with a dot names a field inside an entry of a list, such as
 * a child in `couplechildrenDetails`. The first part of the list covers answers of the form, the
 * second part answers that only turn up in stored data. Formats speak of the shape of a value;
 * whether an answer must be given at all is the business of the rules that index.ts gathers in
 * `asks`.
 */
import { z } from 'zod';
import { digits, lettersAndDigits, photo, startsWithoutSpace, tick } from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { file, option } from '../../records/values.ts';

/**
 * Plain text, with no shortest length and no trimming, so it takes a text with a leading space
 * that `startsWithoutSpace` is there to refuse. The age and birth date of an adopted child stand
 * in this group too: `coupleChildAdoptBeforeChildAge` has to be a text, whereas `wifeAge` has to
 * be a number. Moving an id from one group to another therefore changes which stored applications
 * pass.
 */
const text = z.string();
/**
 * A literal admits exactly one value, so `.or(EMPTY)` widens a number or an option by that value
 * alone and still refuses other texts: for `wifeAge` the number 34 passes, but the text '34' does
 * not. Only the ages and the two `divorce…Gender` answers get this leave. Without it an unanswered
 * e-KYC would fail here on its format, before the rules could give their own message.
 */
const EMPTY = z.literal('');

/** What the answers may hold beyond their field's type; what a registered marriage tells is checked alike. */
export const formats = (): Formats => [
  [tick('Checkbox is required'), ids`wifeAadhaarConsentSingly husbandAadhaarConsentSingly`],
  [photo, ids`wifePhoto husbandPhoto`],
  // An e-KYC without an answer leaves empty texts, as does a portal that begins with them: rules speak of those.
  [z.number().or(EMPTY), ids`wifeAge husbandAge divorceWifeAge divorceHusbandAge`],
  [option.or(EMPTY), ids`divorceWifeGender divorceHusbandGender`],
  [z.iso.datetime(), ids`wifeBirthDate husbandBirthDate divorceWifeBirthDate divorceHusbandBirthDate`],
  [z.email(), ids`wifeParentsEmail wifeGuardiansEmail husbandParentsEmail husbandGuardiansEmail`],
  [
    startsWithoutSpace,
    ids`
      cnrNumberApi marriagePlaceVDAddress marriagePlaceVDLandmark
      wifeResidencyTenantVerificationNumber husbandResidencyTenantVerificationNumber
      wifeResidencyBeneficiaryRegistrationNo husbandResidencyBeneficiaryRegistrationNo
      wifeResidencyBeneficiaryElectricityConnectionNo husbandResidencyBeneficiaryElectricityConnectionNo
      divorceWifeResidencyTenantVerificationNumber divorceHusbandResidencyTenantVerificationNumber
      divorceWifeResidencyBeneficiaryRegistrationNo divorceHusbandResidencyBeneficiaryRegistrationNo
      divorceWifeResidencyBeneficiaryElectricityConnectionNo
      divorceHusbandResidencyBeneficiaryElectricityConnectionNo`,
  ],
  [
    lettersAndDigits,
    ids`
      wifeResidencyBeneficiaryOtherSchemeName husbandResidencyBeneficiaryOtherSchemeName
      divorceWifeResidencyBeneficiaryOtherSchemeName divorceHusbandResidencyBeneficiaryOtherSchemeName`,
  ],
  [
    startsWithoutSpace.length(16, 'CNR Number should be of 16 characters'),
    ids`
      cnrNumber cnrAppealNumberDivorcee appealFiledCnrNumber cnrPetetionCourtNumberDivorcee highCourtCnrNumber`,
  ],
  [digits.length(6, 'PIN Code must be of 6 digits'), ids`marriagePlaceVDPincode marriagePlaceOtherStatePinCode`],
  [text, ids`detailsOfNullityOfMarriage nullifiedThroughCustomaryLaws`],
  [
    z.any(),
    ids`
      marriageResidentWifeCategory divorceMarriageResidentWifeCategory
      divorceCoupleChildrenDetails.divorceCoupleChildName`,
  ],

  // Answers that stored applications or registered marriages may hold although no field asks for them.
  [tick('Checkbox is required'), ids`divorceMarriageResidentCheckBoxHusband`],
  [tick('Checkbox in required'), ids`divorceCoupleChildrenDetails.divorceCoupleChildrenDetails`],
  [
    file,
    ids`
      marriageUploadPermanentEmployeeStateWifeProof marriageUploadPermanentEmployeeCentralWifeProof
      marriageUploadPermanentResidencyWifeProofOfScheme husbandResidencyBeneficiaryCard
      divorceMarriageUploadPermanentEmployeeStateWifeProof divorceMarriageUploadPermanentEmployeeCentralWifeProof
      divorceMarriageUploadPermanentResidencyWifeProofOfScheme divorceHusbandResidencyBeneficiaryCard
      highCourtUploadFinalOrder`,
  ],
  [
    z.any(),
    ids`
      wifeResidencyTenantActionButton husbandResidencyTenantActionButton
      decreePassedVDStateHeading decreePassedOutsideStateHeading
      divorcePetetionDistrictCourtNumberActionButton marriagePlaceOtherStateHeading`,
  ],
  [
    option,
    ids`
      marriageSelectPermanentResidencyHusbandProofOfScheme divorceMarriageSelectPermanentResidencyHusbandProofOfScheme
      locationOfDecreePassed decreePassedVDState decreePassedVDDistrict
      decreePassedOutsideState decreePassedOutsideDistrict
      marriagePlaceOtherState marriagePlaceOtherStateDistrict marriagePlaceOtherStateTehsil
      couplechildrenDetails.coupleChildBeforeSelectModeAdoptedDetails
      couplechildrenDetails.coupleChildBetweenSelectModeAdoptedDetails
      divorceCoupleChildrenDetails.coupleChildBetweenSelectModeAdoptedDetails`,
  ],
  [z.number(), ids`husbandResidencyBeneficiaryNumber divorceHusbandResidencyBeneficiaryNumber`],
  [startsWithoutSpace, ids`marriagePlaceOtherStateAddress marriagePlaceOtherStateLandmark`],
  [
    text,
    ids`
      diaryNumberApi diaryAppealNumberDivorcee diaryPetetionCourtNumberDivorcee
      decreePassedVDFullAddress decreePassedOutsideFullAddress
      couplechildrenDetails.coupleChildAdoptBeforeChildName couplechildrenDetails.coupleChildAdoptBeforeMotherName
      couplechildrenDetails.coupleChildAdoptBeforeFatherName couplechildrenDetails.coupleChildAdoptBeforeChildGender
      couplechildrenDetails.coupleChildAdoptBeforeChildBirthDate
      couplechildrenDetails.coupleChildAdoptBeforeChildAge
      couplechildrenDetails.coupleChildBornBetweenBirthRegistrationNo
      divorceCoupleChildrenDetails.coupleChildBetweenChildName`,
  ],
];
