/*
 * Builds a question and two texts that depend on it: a 'yes' opens the surname and the full name,
 * and a changed answer clears both. The question itself waits until the wife applies and her name
 * is given.
 */
import { all, type Condition, has, is } from '../../../form-kit/conditions.ts';
import { type Field, select, text, YES_NO } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { neededWhen } from '../../../form-kit/revise.ts';

type Ids = Record<'question' | 'surname' | 'fullName', string>;

/** The surname that a wife who applies may add to her name on the marriage certificate. */
export function certificateName(ids: Ids, name: string, applies: Condition): Field[] {
  const isAdded = is(ids.question, 'yes');
  return neededWhen(applies, [
    select(ids.question, 'Would you like to add a surname to your name on the marriage certificate?', YES_NO, {
      when: all(applies, has(name)),
      needed: 'This select field is required',
      onChange: clears(ids.surname, ids.fullName),
    }),
    text(ids.surname, 'Surname of Wife', {
      when: isAdded,
      needed: 'Surname of Wife is required',
      // The full name is disabled for typing, so this handler fills it: the name 'Mary' and the
      // surname 'Smith' give 'Mary Smith'. A missing surname becomes empty text instead of
      // 'undefined'.
      onChange: ({ here, set }) => set(ids.fullName, `${here[name] || ' '} ${here[ids.surname] ?? ''}`),
    }),
    text(ids.fullName, 'Name of Wife (on Marriage Registration Certificate)', {
      when: isAdded,
      disabled: true,
      needed: 'Name of Wife (on Marriage Registration Certificate) is required',
    }),
  ]);
}
