import { type Address, type AddressIds, address } from '../address.ts';
import { type Condition, has } from '../conditions.ts';
import { declaration, disabledWhen, type Field } from '../fields.ts';
import type { Handler } from '../handlers.ts';
import { choice } from '../scope.ts';

export interface PermanentAddress extends Address {
  ids: AddressIds;
  /** The box that copies the present address and closes the permanent one. */
  sameAsPresent: string;
  present: AddressIds;
  /** While this holds, another answer of the form decides the State: it stays as it is and can't be changed here. */
  isStateFixed?: Condition;
}

export function permanentAddress({ sameAsPresent, present, isStateFixed, ...permanent }: PermanentAddress): Field[] {
  const { ids, when, levels } = permanent;
  const isSame = has(sameAsPresent);

  const copyPresent: Handler = (editor) => {
    const { here } = editor;
    const isFixed = isStateFixed?.(editor) ?? false;
    const isPossible = !isFixed || choice(here[present.state]) === choice(here[ids.state]);
    const open = (Object.keys(ids) as (keyof AddressIds)[]).filter((level) => level !== 'state' || !isFixed);
    if (isSame(editor) && isPossible) for (const level of open) editor.set(ids[level], here[present[level]]);
    else editor.clear(...open.map((level) => ids[level]));
  };

  return [
    declaration(sameAsPresent, 'Is Permanent Address same as Present Address?', {
      optional: true,
      when,
      onChange: copyPresent,
    }),
    ...disabledWhen(
      isSame,
      address({ ...permanent, levels: { ...levels, state: { ...levels?.state, disabled: isStateFixed } } }),
    ),
  ];
}
