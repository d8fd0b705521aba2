import { is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { file, select, text, YES_NO } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { idsFor } from '../../../form-kit/ids.ts';

/** The heading above a property's liabilities, and what is asked under it. */
export const liabilityIds = idsFor(['heading', 'question', 'loan', 'details', 'statement']);
export type LiabilityIds = ReturnType<typeof liabilityIds>;

export const lenders = {
  'bank-loan': 'Bank loan',
  'institution-other-than-bank': 'Institution other than Bank',
  'private-person': 'Private person',
};

/** What is owed on a property. The fields stand in the order of their ids. */
export function liability(ids: Omit<LiabilityIds, 'heading'>): Field[] {
  const isOwing = is(ids.question, 'yes');
  const fields: Record<string, Field> = {
    question: select(
      ids.question,
      'Is there any outstanding liabilities or debts associated with this Property?',
      YES_NO,
      {
        needed: 'Please select liabilities or debts associated with this Property',
        onChange: clears(ids.loan, ids.details, ids.statement),
      },
    ),
    loan: select(ids.loan, 'Type of loan ', lenders, { when: isOwing, needed: 'Please select type of loan' }),
    details: text(ids.details, 'Specify Details (if any)', { when: isOwing, optional: true }),
    statement: file(ids.statement, 'Uplod Loan Account Statement', {
      when: isOwing,
      needed: 'Please provide loan statement',
    }),
  };
  return Object.keys(ids).flatMap((part) => fields[part] ?? []);
}
