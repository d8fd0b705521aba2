/*
 * Builds the questions about a partner's parents or legal guardians. There are two parallel sets
 * of ids, above and below, and the partner's age decides which of the two type questions is shown.
 * The chosen type then reveals either the parents' names or a list of guardians from the same set.
 */
import { any, type Condition, has, is } from '../../../form-kit/conditions.ts';
import { entries, type Field, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { idsIn, neededWhen, onlyWhen } from '../../../form-kit/revise.ts';
import { isOfAge, isYoung, type Partner } from './partner.ts';

/** Who stands for the partner's family, whatever the age. */
export const hasGuardians = ({ guardians }: Partner, kind: 'parents' | 'legal-guardian'): Condition =>
  any(is(guardians.typeAbove, kind), is(guardians.typeBelow, kind));

/** The names of a partner's parents or legal guardians. */
export function guardians(partner: Partner): Field[] {
  const { guardians: ids, identity, name } = partner;
  // The last argument only words the message: Mother gives "Mother Name is required".
  const parent = (id: string, label: string, whose: string) =>
    text(id, label, { colSpan: 6, needed: `${whose} Name is required` });
  // Built before the type questions because their change handler needs the ids of all these
  // fields.
  const names = [
    ...onlyWhen(is(ids.typeAbove, 'parents'), [
      parent(ids.motherAbove, "Mother's Name", 'Mother'),
      parent(ids.fatherAbove, "Father's Name", 'Father'),
    ]),
    entries(
      ids.listAbove,
      `Guardian Details for ${name}`,
      [text(ids.nameAbove, "Legal Guardian's Name", { optional: true, needed: 'Legal Guardian Name is required' })],
      { when: is(ids.typeAbove, 'legal-guardian'), needed: 'Please add atleast one legal guardian detail' },
    ),
    ...onlyWhen(is(ids.typeBelow, 'parents'), [
      parent(ids.motherBelow, "Mother's name as per her Aadhaar", 'Mother'),
      parent(ids.fatherBelow, "Father's name as per his Aadhaar", 'Father'),
    ]),
    entries(
      ids.listBelow,
      `Gaurdians Details for ${name}`,
      [
        text(ids.nameBelow, "Legal Guardian's name as per her/his Aadhaar", {
          optional: true,
          needed: 'Guardian Name is required',
        }),
      ],
      { when: is(ids.typeBelow, 'legal-guardian'), needed: 'Please add atleast one guardian detail' },
    ),
  ];
  // A change of either type clears the names of both sets, so no name remains from a kind that was
  // chosen before. The plural goes into both labels, with a plain s for the legal guardians when
  // it is empty.
  const kind = (id: string, when: Condition, plural: string) =>
    select(
      id,
      'Select Guardian Type',
      { parents: `Parents${plural}`, 'legal-guardian': `Legal Guardian${plural || 's'}` },
      { when, colSpan: 6, needed: 'Select the Guardian type', onChange: clears(...idsIn(names)) },
    );
  // Nothing here is demanded until the age is known, since the age decides which set applies.
  return neededWhen(has(identity.age), [
    kind(ids.typeAbove, isOfAge(partner), '(s)'),
    kind(ids.typeBelow, isYoung(partner), ''),
    ...names,
  ]);
}
