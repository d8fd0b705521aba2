import { is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { select, text } from '../../../form-kit/fields.ts';
import { cascade } from '../../../form-kit/revise.ts';
import { PARTNERS, type Question } from './questions.ts';

interface Owners {
  owner: Question;
  parents: Question;
  siblings: Question;
  relation: Question;
  relatives: Question;
  /** Who can own a household; "parents", "siblings" (or "sibling") and "others" are asked about further. */
  kinds?: Record<string, string>;
  /** In the empty input for the relation. */
  hint?: string;
}

export const OWNERS = {
  jointly: 'Owned by both the Partners Jointly',
  woman: 'By Woman',
  man: 'By Man',
  parents: 'Parents(s)',
  siblings: 'Siblings(s)',
  others: 'Others',
};

/** Who owns the household, and how they are related to the partners. */
export function owners({ kinds = OWNERS, hint = 'Specify the relationship', ...asked }: Owners): Field[] {
  const [owner, needed] = asked.owner;
  const ofPartner = ([id, needed]: Question, name: string, ...values: string[]) =>
    select(id, name, PARTNERS, { when: is(owner, ...values), colSpan: 6, needed });
  return cascade(
    [owner],
    [
      select(owner, 'Property Owned Status', kinds, { colSpan: 6, needed }),
      ofPartner(asked.parents, 'Parents of which Partner', 'parents'),
      ofPartner(asked.siblings, 'Sibling of which Partner', 'siblings', 'sibling'),
      text(asked.relation[0], 'Specify the relationship', {
        when: is(owner, 'others'),
        colSpan: 6,
        placeholder: hint,
        needed: asked.relation[1],
      }),
      ofPartner(asked.relatives, 'Owners of Shared Household related to which partner?', 'others'),
    ],
  );
}
