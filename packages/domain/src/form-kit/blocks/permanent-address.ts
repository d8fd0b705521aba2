import { HOME_STATE_OPTION } from '../../records/values.ts';
import { type Address, address } from '../address.ts';
import { LEVEL_ORDER, type Level } from '../address-levels.ts';
import { type Condition, has } from '../conditions.ts';
import { declaration, type Field } from '../fields.ts';
import { disabledWhen } from '../revise.ts';

interface PermanentAddress extends Address {
  /** The box that copies the present address and closes the permanent one. */
  sameAsPresent: string;
  present: Address['ids'];
  /** While this holds, another answer of the form decides that the address lies in the home state: it can't be changed. */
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
          editor.clear(...levelsBut(notCleared).map((level) => ids[level]!));
          // The box may have copied another one, and nobody could change it.
          if (isStateFixed?.(editor)) editor.set(ids.state!, HOME_STATE_OPTION);
        }
      },
    }),
    ...fields.flatMap((field) =>
      open.some((level) => ids[level] === field.id) ? field : disabledWhen(isSame, [field]),
    ),
  ];
}
