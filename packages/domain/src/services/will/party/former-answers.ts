/*
 * Lists formats for answers without a field, grouped by what they hold: a choice, a text, a file,
 * a number or something of no fixed shape. Taking an id out of these rows removes the one format
 * that is given for it here.
 */
import { z } from 'zod';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { file, option } from '../../../records/values.ts';

/**
 * An emptied text passes as '', but null does not.
 */
const text = z.string();
/**
 * Used alone it accepts every value. Inside z.array the answer must still be a list, so [] and
 * [null] pass and a bare null is refused.
 */
const anything = z.any();

/** Answers that stored wills and codicils may still hold although no field asks for them. */
export const formerAnswers = (): Formats => [
  [
    option,
    ids`
      testatorSelectPermanentResidencyTestatorProofOfScheme
      executorPresentAddressOtherDistrict executorPresentAddressOtherTehsil executorPermanentAddressOtherDistrict
      executorPermanentAddressOtherTehsil`,
  ],
  [
    text,
    ids`
      testatorResidencyTenantVerificationNumber anyOtherInstructionForExecution
      executorPresentAddressOtherPinCode executorPresentAddressOtherFullAddress executorPresentAddressOtherLandmark
      executorPermanentAddressOtherPinCode executorPermanentAddressOtherFullAddress
      executorPermanentAddressOtherLandmark authorisedPersonSpecifyCategory legateeAsAPartyNgoAadhaarConsent`,
  ],
  [
    file,
    ids`
      testatorUploadValidVisa testatorUploadResidencyBeneficiaryCard willResidencyOtherValidDocument
      legateeAsAPartyIndividualOtherNationVisa`,
  ],
  [z.number(), ids`testatorResidencyBeneficiaryNumber`],
  [anything, ids`willResidentTestatorCategory5 immovableProperty`],
  [z.array(anything), ids`individual trust ngo nonProfitMakingCompany institutionBody others`],
];
