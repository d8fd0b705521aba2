import { all, always, has, never } from '../../form-kit/conditions.ts';
import { identified } from '../../form-kit/ekyc.ts';
import type { Field, Subform } from '../../form-kit/fields.ts';
import { registeredRecord } from '../../form-kit/registered-record.ts';
import { knownAge } from '../../form-model/dates.ts';
import type { Partner } from './partner/partner.ts';
import { liveInRelationshipFormConfig } from './statement/index.ts';

/** The registered statement that a form goes on from, by its number. */
export const registeredStatement = (number: Field): Field[] =>
  registeredRecord({
    number,
    button: 'actionButton',
    slug: 'application-for-live-in-relationship',
    form: liveInRelationshipFormConfig,
    isNeeded: true,
  });

/**
 * The same fields as a registered statement has filled them: nothing is asked, and what it doesn't tell is not shown.
 * The `open` ones stay as they are.
 */
export const readOnly = (fields: Field[], open: string[] = []): Field[] =>
  fields.flatMap((field) => {
    if (open.includes(field.id)) return field;
    if (field.type === 'action' || field.when === never) return [];
    const { needed, onChange, onAnyChange, ...each } = field;
    return {
      ...each,
      disabled: true,
      when: each.type === 'heading' ? each.when : all(each.when ?? always, has(each.id)),
      ...(each.fields && { fields: readOnly(each.fields) }),
    };
  });

/** Who a registered partner is, and how old today; unknown with the birth date. */
export function registeredIdentity({ identity, name }: Partner, age: string): Field[] {
  const { birthDate } = identity;
  return identified({ ...identity, age }, name, {
    aadhaarNumber: undefined,
    // Nobody could add it here.
    name: { name: `Name of the ${name}`, needed: undefined },
    age: {
      onAnyChange(editor) {
        const today = knownAge(editor.here[birthDate])?.year;
        if (editor.here[age] !== today) editor.set(age, today);
      },
    },
    address: { colSpan: 6 },
  });
}

export const closed = (subform: Subform): Subform => ({ ...subform, fields: readOnly(subform.fields) });
