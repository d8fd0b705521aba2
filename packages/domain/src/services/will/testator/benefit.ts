/*
 * Builds the questions about a beneficiary scheme: which scheme, which proof of it, then the
 * number or upload that suits the proof. The scheme steers everything after it, since it decides
 * whether the proof is asked, which proofs are offered and, together with the proof, which later
 * fields appear. Both selects are handed to cascade as the answers that others hang on. Domestic
 * electricity is the special case and has its own list of proofs and its own conditions for what
 * is demanded.
 */
import { all, has, is, not } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { choices, select, text } from '../../../form-kit/fields.ts';
import { cascade } from '../../../form-kit/revise.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { paper } from './certificates.ts';

/**
 * The id of the scheme's select, which the conditions below read back; the residency ids list the
 * same string under scheme.
 */
const SCHEME = 'testatorResidencyBeneficiarySchemeSelection';
/**
 * The longer of two similar ids: without its ending OfScheme it would name the select for proof of
 * permanent residency, a different question.
 */
const PROOF = 'willSelectPermanentResidencyTestatorProofOfScheme';
/**
 * Serves both as a condition on fields and as a direct test of a scope inside proofs. With the
 * scheme vpcl and the proof domestic-electricity-connection-number, the connection number and the
 * card upload are shown. With widow-pension and beneficiary-card, the registration number takes
 * the connection number's place beside the same upload.
 */
const hasElectricity = is(SCHEME, 'vpcl');

/** Consumers of electricity have a connection instead of a card's number. */
const proofs = (scope: Scope) =>
  choices(
    hasElectricity(scope)
      ? {
          'domestic-electricity-connection-number': 'Domestic Electricity Connection Number',
          'beneficiary-card-issued-by-state': 'Beneficiary Card issued by State / Central Government',
          'any-other-valid-document': 'Any Other Valid Document (supporting the Claim)',
        }
      : {
          'beneficiary-card': 'Beneficiary Card/Registration Number',
          'beneficiary-card-issued-by-state': 'Beneficiary Card issued by State/Central Government',
          'any-other-valid-document': 'Any Other Valid Document (supporting the Claim)',
        },
  );

/** A scheme of the State or the Centre from which the testator benefits. */
export const benefit = (): Field[] =>
  cascade(
    [SCHEME, PROOF],
    [
      select(
        SCHEME,
        'Select the Beneficiary Scheme',
        {
          'food-security': 'Food Security (Ration Card)',
          'old-age-pension': 'Old Age Pension',
          'widow-pension': 'Widow Pension',
          'disability-pension': 'Disability Pension',
          'rural-employment': 'Rural Employment',
          'health-insurance': 'Health Insurance',
          'housing-assistance': 'Housing Assistance',
          'farmers-income-support': 'Income Support for Farmers',
          vpcl: 'Consumer of Domestic Electricity by VPCL',
          other: 'Any other Beneficiary Scheme',
        },
        { optional: true, needed: 'Please provide Testator residency beneficiary scheme' },
      ),
      text('testatorResidencyBeneficiaryOtherSchemeName', 'Specify Scheme Name', {
        placeholder: undefined,
        when: is(SCHEME, 'other'),
        needed: 'Please provide Testator residency beneficiary other scheme name',
      }),
      select(PROOF, 'Select Proof of Beneficiary Status', proofs, {
        when: has(SCHEME),
        optional: true,
        needed: 'Please provide Testator residency proof of scheme',
        neededWhen: hasElectricity,
      }),
      text('testatorResidencyBeneficiaryRegistrationNo', 'Beneficiary Card/Registration Number', {
        when: all(not(hasElectricity), is(PROOF, 'beneficiary-card')),
        colSpan: 6,
      }),
      text('testatorResidencyBeneficiaryElectricityConnectionNo', 'Domestic Electricity Connection Number', {
        when: all(hasElectricity, is(PROOF, 'domestic-electricity-connection-number')),
        needed: 'Please provide Testator residency beneficiary electricity connection number',
      }),
      {
        ...paper(
          'testatorResidencyBeneficiaryCard',
          'Upload Beneficiary Card Issued by State/Central Government',
          is(PROOF, 'beneficiary-card', 'domestic-electricity-connection-number', 'beneficiary-card-issued-by-state'),
          'Please upload Testator residency beneficiary card',
        ),
        neededWhen: all(hasElectricity, is(PROOF, 'beneficiary-card-issued-by-state')),
      },
      {
        ...paper(
          'testatorResidencyOtherValidDocument',
          'Upload other Valid document',
          is(PROOF, 'any-other-valid-document'),
          'Please upload Testator residency other valid document',
        ),
        neededWhen: hasElectricity,
      },
    ],
  );
