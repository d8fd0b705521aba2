/*
 * Builds the fields for a declarant who claims to benefit from a scheme. The scheme decides which
 * proofs are on offer, and the proof decides which number or upload is asked for. Both answers are
 * named in the cascade in that order, because the later fields hang on them.
 */
import { SCHEMES } from '../../form-kit/blocks/residency-terms.ts';
import { has, is } from '../../form-kit/conditions.ts';
import { choices, file, select, text } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { cascade } from '../../form-kit/revise.ts';
import type { Scope } from '../../form-kit/scope.ts';

/**
 * Joins fixed option values to the shared labels by position, so the order of SCHEMES matters: its
 * ninth label, at index 8, gets 'scheme-nine', the value that switches the proof to an electricity
 * connection. Reordering the labels would attach that rule to another scheme.
 */
const schemes = () => {
  const values = ids`
    scheme-one scheme-two scheme-three scheme-four scheme-five scheme-six scheme-seven scheme-eight
    scheme-nine scheme-ten`;
  // Ten values are at hand; an eleventh label would land under the key "undefined".
  return Object.fromEntries(Object.values(SCHEMES).map((label, at) => [values[at], label]));
};

/** Consumers of electricity have a connection instead of a card's number. */
const proofs = (scope: Scope) =>
  choices({
    ...(is('selectBeneficiaryScheme', 'scheme-nine')(scope)
      ? { 'electricity-connection-number': 'Domestic Electricity Connection Number' }
      : { 'card-reg-number': 'Beneficiary Card/Registration Number' }),
    'beneficiary-card': 'Beneficiary Card issued by State/Central Government',
    'other-valid-doc': 'Any Other Valid Document (supporting the Claim)',
  });

/**
 * Takes one or several proofs, any of which meets the condition. The card upload uses both forms:
 * it shows for 'card-reg-number', 'beneficiary-card' and 'electricity-connection-number', but is
 * needed for 'beneficiary-card' alone, as the other two are backed by a number typed in its own
 * field.
 */
const isProof = (...values: string[]) => is('declarantSelectPermanentResidencyProofOfScheme', ...values);

/** The scheme that benefits the declarant, and the proof of it. */
export const beneficiary = () =>
  cascade(
    ['selectBeneficiaryScheme', 'declarantSelectPermanentResidencyProofOfScheme'],
    [
      select('selectBeneficiaryScheme', 'Select the Beneficiary Scheme', schemes(), {
        needed: 'Please select the beneficiary scheme.',
      }),
      text('declarantSpecifySchemeName', 'Specify Scheme Name', {
        when: is('selectBeneficiaryScheme', 'scheme-ten'),
        colSpan: 6,
        needed: 'Please specify the scheme name.',
      }),
      select('declarantSelectPermanentResidencyProofOfScheme', 'Select Proof of Beneficiary Status', proofs, {
        when: has('selectBeneficiaryScheme'),
        colSpan: 6,
        needed: 'Please select the proof of permanent residency.',
      }),
      text('declarantResidencyBeneficiaryNumber', 'Beneficiary Card/Registration Number', {
        when: isProof('card-reg-number'),
        colSpan: 6,
        needed: 'Please enter the beneficiary number.',
      }),
      text('domesticElectricityConnectionNumber', 'Domestic Electricity Connection Number ', {
        when: isProof('electricity-connection-number'),
        placeholder: 'Domestic Electricity Connection Number',
        needed: 'Please enter the electricity connection number.',
      }),
      file('declarantUploadResidencyBeneficiaryCard', 'Upload Beneficiary Card Issued by State/Central Government', {
        when: isProof('card-reg-number', 'beneficiary-card', 'electricity-connection-number'),
        needed: 'Please upload the beneficiary card.',
        neededWhen: isProof('beneficiary-card'),
      }),
      file('declarantResidencyOtherValidDocument', 'Upload other Valid document', {
        when: isProof('other-valid-doc'),
        needed: 'Please upload the other valid document.',
      }),
    ],
  );
