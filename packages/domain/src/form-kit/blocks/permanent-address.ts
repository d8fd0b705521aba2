import { type Address, address } from '../address.ts';
import { LEVEL_ORDER, type Level } from '../address-levels.ts';
import { type Condition, has } from '../conditions.ts';
import { declaration, type Field } from '../fields.ts';
import { disabledWhen } from '../revise.ts';

interface PermanentAddress extends Address {
  /** The box that copies the present address and closes the permanent one. */
  sameAsPresent: string;
  present: Address['ids'];
  /** While this holds, another answer of the form decides the State: it can't be changed here, and unticking leaves it. */
  isStateFixed?: Condition;
  /** Levels that stay open while the box is ticked. */
  open?: Level[];
  /** Levels that are not copied, and those that unticking leaves. */
  notCopied?: Level[];
  notCleared?: Level[];
}

export function permanentAddress(own: PermanentAddress): Field[] {
  const { sameAsPresent, present, isStateFixed, open = [], notCopied = [], notCleared = [], ...permanent } = own;
  const { ids, when, levels } = permanent;
  const isSame = has(sameAsPresent);
  const levelsBut = (some: Level[]) => LEVEL_ORDER.filter((level) => ids[level] && !some.includes(level));

  const fields = address({ ...permanent, levels: { ...levels, state: { disabled: isStateFixed, ...levels?.state } } });
  return [
    declaration(sameAsPresent, 'Is Permanent Address same as Present Address?', {
      optional: true,
      when,
      onChange(editor) {
        const { here } = editor;
        if (isSame(editor)) {
          // Some portals keep an emptied answer as null or "", which nobody could take away from a locked copy.
          for (const level of levelsBut(notCopied)) editor.set(ids[level]!, here[present[level]!] || undefined);
        } else {
          const kept: Level[] = isStateFixed?.(editor) ? ['state', ...notCleared] : notCleared;
          editor.clear(...levelsBut(kept).map((level) => ids[level]!));
        }
      },
    }),
    ...fields.flatMap((field) =>
      open.some((level) => ids[level] === field.id) ? field : disabledWhen(isSame, [field]),
    ),
  ];
}
