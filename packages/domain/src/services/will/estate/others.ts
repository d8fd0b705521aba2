/*
 * Builds the subform for remaining property and the rule that checks it. One condition on the
 * yes/no answer governs both, so the entries and their checks apply in the same case. The rule
 * takes its demands from the subform's own fields, which means a field added to the form is
 * covered without listing it twice.
 */
import { has, is, not } from '../../../form-kit/conditions.ts';
import { entries, type Field, file, heading, type Subform, select, text, YES_NO } from '../../../form-kit/fields.ts';
import { amend } from '../../../form-kit/revise.ts';
import { demands, given, type Rule, wrong } from '../../../form-kit/rules.ts';
import { liability } from './liability.ts';
import { shares } from './shares.ts';

/**
 * Shared by the form and the rule; a separate copy in either could let the rule ask for entries
 * the form doesn't offer.
 */
const hasOthersEstate = is('doesTheTestatorHasAnyOthersEstate', 'yes');

/**
 * Lays out one entry: its own questions, then the legatee shares, then the liability questions,
 * then closing details. The ids handed to shares and liability come back as keys in the amend call
 * of othersEstate, where wording and optionality are adjusted, so an id changed here must change
 * there as well.
 */
const property = (): Field[] => [
  text('otherEstateSpecifyDetails', 'Specify the details', {
    placeholder: undefined,
    needed: 'Please Specify Details.',
  }),
  file('otherEstateDocuments', 'Document (if any)', { optional: true }),
  text('otherEstateOtherDetails', 'Other details ', { placeholder: undefined, optional: true }),
  ...shares(
    {
      heading: 'otherEstateHeadingLegatee',
      legatees: 'otherEstateLegateeSelection',
      shares: 'otherEstateDistributionForLegatee',
      name: 'otherEstateLegateeName',
      share: 'otherEstateDistribution',
      split: 'otherEstatedistributionEqually',
    },
    'Selection of Legatee for Other Property',
  ),
  ...liability({
    question: 'otherEstateAnyLiability',
    loan: 'otherEstateLoanType',
    details: 'otherEstateLiabilitySpecifyDetails',
    statement: 'otherEstateLiabilityUploadLoanStatement',
  }),
  text('otherEstateDetailsOtherDetails', 'Other details (if any)', { placeholder: undefined, optional: true }),
];

/** A missing list is told, an empty one isn't. */
export const asksOfOthersEstate = (): Rule =>
  given(
    hasOthersEstate,
    wrong('othersEstate', 'Please provide Other Property Details.', not(has('othersEstate'))),
    demands(othersEstate().fields),
  );

/** What is neither immovable nor movable property. */
export const othersEstate = (): Subform => ({
  id: 'details-of-others-estate',
  name: 'Details Of Other Property',
  fields: [
    heading('othersEstateHeading', 'Assests of Testator'),
    select(
      'doesTheTestatorHasAnyOthersEstate',
      'Does the Testator possess any properties other than immovable or movable assets?',
      YES_NO,
      { optional: true },
    ),
    entries(
      'othersEstate',
      'Other Property Details',
      amend(property(), {
        otherEstateLegateeSelection: { needed: 'Please select Legatee.' },
        otherEstateAnyLiability: { optional: true, needed: 'Please select Any Liability.' },
        otherEstateLoanType: { name: 'Type of loan', needed: 'Type of loan is required.' },
        otherEstateLiabilitySpecifyDetails: { placeholder: undefined, needed: 'Please Specify Details.' },
        otherEstateLiabilityUploadLoanStatement: {
          name: 'Upload Loan Statement',
          needed: 'Please Upload Loan Statement.',
        },
      }),
      { when: hasOthersEstate },
    ),
  ],
});
