import { has, is } from '../../../form-kit/conditions.ts';
import { type Field, file, type More, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { askedWhen } from '../../../form-kit/revise.ts';

/** A field's id, with what is said when it is missing. */
export type Question = [id: string, needed: string];

export const PARTNERS = { woman: 'Woman', man: 'Man' };

const OWNERSHIP = { owned: 'Owned', rented: 'Rented' };

/** Whether the household in which a couple lives is rented or owned, and what proves that. */
export const ownership = ([id, needed]: Question, name: string, rented: Field[], owned: Field[]): Field[] => [
  select(id, name, OWNERSHIP, { colSpan: 6, needed }),
  ...askedWhen(is(id, 'rented'), rented),
  ...askedWhen(is(id, 'owned'), owned),
];

/** The same of a household that a couple looks for. */
export const intendedOwnership = (id: string, more: More): Field =>
  select(id, 'Intended shared household ownership status', { ...OWNERSHIP, 'no-place': 'No Place' }, more);

export const OWNERS = {
  jointly: 'Owned by both the Partners Jointly',
  woman: 'By Woman',
  man: 'By Man',
  parents: 'Parents(s)',
  siblings: 'Siblings(s)',
  others: 'Others',
};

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

/** Who owns the household, and how they are related to the partners. */
export function owners({ kinds = OWNERS, hint = 'Specify the relationship', ...asked }: Owners): Field[] {
  const [owner, needed] = asked.owner;
  const ofPartner = ([id, needed]: Question, name: string, ...values: string[]) =>
    select(id, name, PARTNERS, { when: is(owner, ...values), colSpan: 6, needed });
  const [relation, unrelated] = asked.relation;
  return [
    select(owner, 'Property Owned Status', kinds, { colSpan: 6, needed }),
    ofPartner(asked.parents, 'Parents of which Partner', 'parents'),
    ofPartner(asked.siblings, 'Sibling of which Partner', 'siblings', 'sibling'),
    text(relation, 'Specify the relationship', {
      when: is(owner, 'others'),
      colSpan: 6,
      placeholder: hint,
      needed: unrelated,
    }),
    ofPartner(asked.relatives, 'Owners of Shared Household related to which partner?', 'others'),
  ];
}

/** A bill that proves the household. The value of a utility company's bill is written in several ways. */
export const bill = (kind: Question, upload: Question, ofUtility = 'utility-company-bill'): Field[] => [
  select(
    kind[0],
    'Select the Document Proof',
    {
      [ofUtility]: 'Last Electricity Bill or Water Bill of Utility Company',
      'rwa-bill': 'Last Electricity Bill or Water Bill of RWA',
    },
    { colSpan: 6, needed: kind[1], onChange: clears(upload[0]) },
  ),
  file(upload[0], 'Upload the Document Proof', { when: has(kind[0]), needed: upload[1] }),
];
