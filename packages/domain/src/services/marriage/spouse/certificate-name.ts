import type { Block } from '../../../form-kit/blocks/block.ts';
import { all, type Condition, has, is } from '../../../form-kit/conditions.ts';
import { select, text, YES_NO } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { given, needs } from '../../../form-kit/rules.ts';

type Ids = Record<'question' | 'surname' | 'fullName', string>;

/** The surname that a wife may add to her name on the marriage certificate. */
export function certificateName(ids: Ids, name: string, applies: Condition): Block {
  const isAdded = is(ids.question, 'yes');
  return {
    fields: [
      select(ids.question, 'Would you like to add a surname to your name on the marriage certificate?', YES_NO, {
        when: all(applies, has(name)),
        onChange: clears(ids.surname, ids.fullName),
      }),
      text(ids.surname, 'Surname of Wife', {
        when: isAdded,
        onChange: ({ here, set }) => set(ids.fullName, `${here[name] || ' '} ${here[ids.surname] ?? ''}`),
      }),
      text(ids.fullName, 'Name of Wife (on Marriage Registration Certificate)', { when: isAdded, disabled: true }),
    ],
    rules: [
      given(has(name), needs({ [ids.question]: 'This select field is required' })),
      given(
        isAdded,
        needs({
          [ids.surname]: 'Surname of Wife is required',
          [ids.fullName]: 'Name of Wife (on Marriage Registration Certificate) is required',
        }),
      ),
    ],
  };
}
