/*
 * Asks whether anything is owed on a property and, only after a yes, for the lender, details and
 * statement. Immovable and movable property share these questions and differ in the ids passed in.
 */
import { is } from '../../../form-kit/conditions.ts';
import { type Field, file, select, text, YES_NO } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';

/** The heading above a property's liabilities, and what is asked under it. */
export type LiabilityIds = Record<'heading' | 'question' | 'loan' | 'details' | 'statement', string>;

/**
 * Also spread into the partnership firm's options, which reword one label.
 */
export const lenders = {
  'bank-loan': 'Bank loan',
  'institution-other-than-bank': 'Institution other than Bank',
  'private-person': 'Private person',
};

/** What is owed on a property. */
export function liability(ids: Omit<LiabilityIds, 'heading'>): Field[] {
  // One condition for the three follow-up questions, the same three that a changed answer clears.
  const isOwing = is(ids.question, 'yes');
  // The heading's id is not accepted here, because callers place the heading themselves.
  return [
    select(ids.question, 'Is there any outstanding liabilities or debts associated with this Property?', YES_NO, {
      needed: 'Please select liabilities or debts associated with this Property',
      onChange: clears(ids.loan, ids.details, ids.statement),
    }),
    select(ids.loan, 'Type of loan ', lenders, { when: isOwing, needed: 'Please select type of loan' }),
    text(ids.details, 'Specify Details (if any)', { when: isOwing, optional: true }),
    file(ids.statement, 'Uplod Loan Account Statement', {
      when: isOwing,
      needed: 'Please provide loan statement',
    }),
  ];
}
