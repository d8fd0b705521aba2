import { is } from '../../../form-kit/conditions.ts';
import type { Field, More } from '../../../form-kit/field.ts';
import { select } from '../../../form-kit/fields.ts';
import { cascade, onlyWhen } from '../../../form-kit/revise.ts';
import type { Question } from './questions.ts';

const OWNERSHIP = { owned: 'Owned', rented: 'Rented' };

/** Whether the household in which a couple lives is rented or owned, and what proves that. */
export const ownership = ([id, needed]: Question, name: string, rented: Field[], owned: Field[]): Field[] =>
  cascade(
    [id],
    [
      select(id, name, OWNERSHIP, { colSpan: 6, needed }),
      ...onlyWhen(is(id, 'rented'), rented),
      ...onlyWhen(is(id, 'owned'), owned),
    ],
  );

/** The same of a household that a couple looks for. */
export const intendedOwnership = (id: string, more: More): Field =>
  select(id, 'Intended shared household ownership status', { ...OWNERSHIP, 'no-place': 'No Place' }, more);
