import { all, any, type Condition, is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { entries, select, text } from '../../../form-kit/fields.ts';
import { cascade } from '../../../form-kit/revise.ts';
import { isOfAge, isYoung, type Partner } from './partner.ts';

type Kind = 'parents' | 'legal-guardian';

const ofAge = (partner: Partner, kind: Kind) => all(isOfAge(partner), is(partner.guardians.typeAbove, kind));
const young = (partner: Partner, kind: Kind) => all(isYoung(partner), is(partner.guardians.typeBelow, kind));

/** Who stands for the partner's family, whatever the age. */
export const hasGuardians = (partner: Partner, kind: Kind): Condition =>
  any(ofAge(partner, kind), young(partner, kind));

/** The names of a partner's parents or legal guardians. */
export function guardians(partner: Partner): Field[] {
  const { guardians: ids, name } = partner;
  const kind = (id: string, when: Condition, plural: string) =>
    select(
      id,
      'Select Guardian Type',
      { parents: `Parents${plural}`, 'legal-guardian': `Legal Guardian${plural || 's'}` },
      { when, colSpan: 6, needed: 'Select the Guardian type' },
    );
  const parent = (id: string, label: string, when: Condition, whose: string) =>
    text(id, label, { when, colSpan: 6, needed: `${whose} Name is required` });
  return cascade(
    [ids.typeAbove, ids.typeBelow],
    [
      kind(ids.typeAbove, isOfAge(partner), '(s)'),
      kind(ids.typeBelow, isYoung(partner), ''),
      parent(ids.motherAbove, "Mother's Name", ofAge(partner, 'parents'), 'Mother'),
      parent(ids.fatherAbove, "Father's Name", ofAge(partner, 'parents'), 'Father'),
      entries(
        ids.listAbove,
        `Guardian Details for ${name}`,
        [text(ids.nameAbove, "Legal Guardian's Name", { optional: true, needed: 'Legal Guardian Name is required' })],
        { when: ofAge(partner, 'legal-guardian'), needed: 'Please add atleast one legal guardian detail' },
      ),
      parent(ids.motherBelow, "Mother's name as per her Aadhaar", young(partner, 'parents'), 'Mother'),
      parent(ids.fatherBelow, "Father's name as per his Aadhaar", young(partner, 'parents'), 'Father'),
      entries(
        ids.listBelow,
        `Gaurdians Details for ${name}`,
        [
          text(ids.nameBelow, "Legal Guardian's name as per her/his Aadhaar", {
            optional: true,
            needed: 'Guardian Name is required',
          }),
        ],
        { when: young(partner, 'legal-guardian'), needed: 'Please add atleast one guardian detail' },
      ),
    ],
  );
}
