import { z } from 'zod';
import { lettersAndDigits, photo, startsWithoutSpace, tick } from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { file, option } from '../../records/values.ts';

const text = z.string();

/** What the answers may hold beyond their field's type. What a registered marriage tells is taken as it comes. */
export const formats = (): Formats => [
  [tick('Checkbox is required'), ids`wifeAadhaarConsentSingly husbandAadhaarConsentSingly`],
  [photo, ids`wifePhoto husbandPhoto`],
  [z.number(), ids`wifeAge husbandAge`],
  [z.email(), ids`wifeParentsEmail wifeGuardiansEmail husbandParentsEmail husbandGuardiansEmail`],
  [
    startsWithoutSpace,
    ids`
      cnrNumberApi
      divorceWifeResidencyTenantVerificationNumber divorceHusbandResidencyTenantVerificationNumber
      divorceWifeResidencyBeneficiaryRegistrationNo divorceHusbandResidencyBeneficiaryRegistrationNo
      divorceWifeResidencyBeneficiaryElectricityConnectionNo
      divorceHusbandResidencyBeneficiaryElectricityConnectionNo`,
  ],
  [
    lettersAndDigits,
    ids`divorceWifeResidencyBeneficiaryOtherSchemeName divorceHusbandResidencyBeneficiaryOtherSchemeName`,
  ],
  [
    startsWithoutSpace.length(16, 'CNR Number should be of 16 characters'),
    ids`
      cnrNumber cnrAppealNumberDivorcee appealFiledCnrNumber cnrPetetionCourtNumberDivorcee highCourtCnrNumber`,
  ],
  [text, ids`detailsOfNullityOfMarriage nullifiedThroughCustomaryLaws`],
  [z.any(), ids`marriageResidentWifeCategory divorceMarriageResidentWifeCategory`],

  // Answers that stored applications or registered marriages may hold although no field asks for them.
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
      marriagePlaceOtherState marriagePlaceOtherStateDistrict marriagePlaceOtherStateTehsil`,
  ],
  [z.number(), ids`husbandResidencyBeneficiaryNumber divorceHusbandResidencyBeneficiaryNumber`],
  [tick('Checkbox is required'), ids`divorceMarriageResidentCheckBoxHusband`],
  [
    text,
    ids`
      diaryNumberApi diaryAppealNumberDivorcee diaryPetetionCourtNumberDivorcee
      decreePassedVDFullAddress decreePassedOutsideFullAddress
      marriagePlaceOtherStatePinCode marriagePlaceOtherStateAddress marriagePlaceOtherStateLandmark`,
  ],
];
