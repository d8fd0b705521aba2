import { choice, type Scope } from '../../form-kit/scope.ts';
import { hasSeveralWives } from './conditions.ts';

/** Whatever a request says. */
const MOST_WIVES = 4;

/** Each of several wives and the husband, as value and name; nobody while the number of wives isn't chosen. */
export function severalParties({ form }: Scope): [value: string, name: string][] {
  const count = hasSeveralWives({ form, here: form })
    ? Math.min(MOST_WIVES, Number(choice(form.specifyMultipleSpouseNumber) ?? 0))
    : 0;
  const wives = Array.from({ length: count }, (_, at): [string, string] => [`wife${at + 1}`, `Wife ${at + 1}`]);
  return count > 0 ? [...wives, ['husband', 'Husband']] : [];
}

/** The same in every marriage: wife and husband unless there are several wives. */
export function parties(scope: Scope): [value: string, name: string][] {
  const several = severalParties(scope);
  return several.length > 0 ? several : Object.entries({ wife: 'Wife', husband: 'Husband' });
}
