import type { Subform } from '../../form-kit/compile.ts';
import { all, always, has, never } from '../../form-kit/conditions.ts';
import type { Field, More } from '../../form-kit/field.ts';
import { registeredRecord } from '../../form-kit/registered-record.ts';
import { amend } from '../../form-kit/revise.ts';
import { calculateAge, readDate } from '../../form-model/dates.ts';
import { liveInRelationshipFormConfig } from './statement/index.ts';

/** The registered statement that a form goes on from, by its number: without it there is nothing to go on from. */
export const registeredStatement = (number: Field): Field[] =>
  amend(
    registeredRecord({
      number,
      button: 'actionButton',
      slug: 'application-for-live-in-relationship',
      form: liveInRelationshipFormConfig,
    }),
    { actionButton: { needed: 'Press "Submit" to fetch the registration' } },
  );

/** The same fields as a registered statement has filled them: nothing is asked, and what it doesn't tell is not shown. */
export const readOnly = (fields: Field[]): Field[] =>
  fields
    .filter(({ type, when }) => type !== 'action' && when !== never)
    .map(({ needed, onChange, follows, ...each }) => ({
      ...each,
      disabled: true,
      when: each.type === 'heading' ? each.when : all(each.when ?? always, has(each.id)),
      ...(each.fields && { fields: readOnly(each.fields) }),
    }));

/** How old a registered partner is today; unknown with the birth date. */
export const ageToday = (id: string, birthDate: string): More => ({
  follows(editor) {
    const born = readDate(editor.here[birthDate]);
    const age = born && calculateAge(editor.here[birthDate]).year;
    if (editor.here[id] !== age) editor.set(id, age);
  },
});

export const closed = (subform: Subform): Subform => ({ ...subform, fields: readOnly(subform.fields) });
