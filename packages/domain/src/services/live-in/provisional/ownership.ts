/*
 * Adapts the shared ownership, owner and bill questions to the wording of the provisional form and
 * joins them into one list. Both household subforms use it with their own ids, messages and rented
 * fields.
 */
import { always, has } from '../../../form-kit/conditions.ts';
import { choices, type Field } from '../../../form-kit/fields.ts';
import { amend, clearsDownTo, shownWhen } from '../../../form-kit/revise.ts';
import { bill, owners, ownership, type Question } from '../household/ownership.ts';

const KINDS = {
  'owned-by-both-partners': 'Whether owned by both the Partners',
  'by-woman': 'By Woman',
  'by-man': 'By Man',
  parents: 'Parent(s)',
  siblings: 'Sibling(s)',
  others: 'Others',
};

interface Household {
  status: Question;
  rented: Field[];
  /**
   * Borrowed from the parameter of `owners`, so it follows that function's type. A `kinds` given
   * here has no effect, because KINDS is spread in after it.
   */
  owned: Parameters<typeof owners>[0];
  /** A bill is asked for, whoever owns the household. */
  bill: [kind: Question, upload: Question];
  uploadName: string;
}

/** Whether the household is owned or rented, in the words of this form. */
export function householdOwnership({ status, rented, owned, bill: [kind, upload], uploadName }: Household): Field[] {
  const owner = amend(owners({ ...owned, kinds: KINDS }), {
    [owned.owner[0]]: { name: 'Property owned status' },
    [owned.parents[0]]: { name: 'Parents of which partner?' },
    [owned.siblings[0]]: { name: 'Siblings of which partner?' },
  });
  // Overrides the shared bill question with two kinds of bill, and makes the upload needed at all
  // times it is shown.
  const proof = amend(bill(kind, upload), {
    [kind[0]]: {
      colSpan: undefined,
      options: choices({
        'bill-of-utility-company': 'Last Electricity Bill or Water Bill of Utility Company',
        'bill-of-rwa': 'Last Electricity Bill or Water Bill of RWA',
      }),
    },
    [upload[0]]: { name: uploadName, neededWhen: always },
  });
  const fields = amend(ownership(status, 'Shared household ownership status', rented, owner), {
    [status[0]]: { colSpan: undefined },
  });
  // The proof is joined on before the clearing is set, because a new status empties the answers
  // down to the upload, the last field of the list. A new owner clears only down to the question
  // about relatives, so the bill stays. The proof itself waits until a status is chosen.
  return clearsDownTo([...fields, ...shownWhen(has(status[0]), proof)], {
    [status[0]]: upload[0],
    [owned.owner[0]]: owned.relatives[0],
  });
}
