import { type Address, address } from '../address.ts';
import type { Level } from '../address-levels.ts';
import { type Condition, has } from '../conditions.ts';
import { declaration, type Field } from '../fields.ts';
import { clears, type Handler } from '../handlers.ts';
import { disabledWhen } from '../revise.ts';
import { choice, type Scope } from '../scope.ts';

interface PermanentAddress extends Address {
  /** The box that copies the present address and closes the permanent one. */
  sameAsPresent: string;
  present: Address['ids'];
  /** While this holds, another answer of the form decides the State: it stays as it is and can't be changed here. */
  isStateFixed?: Condition;
}

export function permanentAddress({ sameAsPresent, present, isStateFixed, ...permanent }: PermanentAddress): Field[] {
  const { ids, when, levels } = permanent;
  const isSame = has(sameAsPresent);
  const openLevels = (scope: Scope) =>
    (Object.keys(ids) as Level[]).filter((level) => level !== 'state' || !isStateFixed?.(scope));
  const clearOpen: Handler = (editor) => editor.clear(...openLevels(editor).map((level) => ids[level]!));

  const isImpossible: Condition = (scope) =>
    isSame(scope) &&
    (isStateFixed?.(scope) ?? false) &&
    choice(scope.here[present.state!]) !== choice(scope.here[ids.state!]);
  const followPresent: Handler = (editor) => {
    const { here } = editor;
    if (isImpossible(editor)) editor.clear(sameAsPresent);
    else if (isSame(editor)) for (const level of openLevels(editor)) editor.set(ids[level]!, here[present[level]!]);
  };

  const fields = address({ ...permanent, levels: { ...levels, state: { ...levels?.state, disabled: isStateFixed } } });
  return [
    declaration(sameAsPresent, 'Is Permanent Address same as Present Address?', {
      optional: true,
      when,
      onChange: (editor) => (isImpossible(editor) ? undefined : clearOpen(editor)),
      onAnyChange: followPresent,
    }),
    // Where a registered address is corrected the levels are open all the same: who changes one has another address.
    ...disabledWhen(isSame, fields).map((level) => ({
      ...level,
      onChange: [clears(sameAsPresent), level.onChange ?? []].flat(),
    })),
  ];
}
