import type { Field } from './fields.ts';
import type { Editor } from './handlers.ts';
import { isMissing } from './scope.ts';

/** Where a form remembers who gave an answer, once that person's identity was emptied. The check drops it. */
export const giverOf = (answer: string) => `${answer}GivenBy`;

/** What was given in the name of whoever is identified now: another person takes it along, the same one keeps it. */
export function testimonyOf({ fills, given }: Required<Pick<Field, 'fills' | 'given'>>, editor: Editor) {
  const [name = '', birthDate = ''] = fills;
  // Kept with the answer, not with the number: several fields can identify whoever gives it.
  const memory = giverOf(given[0]!);
  const isLeft = () => given.some((each) => !isMissing(editor.here[each]));
  const giver = () => {
    const { [name]: told, [birthDate]: born, [memory]: remembered } = editor.here;
    return isMissing(told) ? remembered : JSON.stringify([told, born]);
  };
  const before = giver();
  return {
    /** The identity has been emptied, maybe to be given again. */
    remember() {
      if (before && isLeft()) editor.set(memory, before);
    },
    /** Somebody has been identified. */
    passOn() {
      if (before && before !== giver() && isLeft()) editor.clear(...given);
      if (editor.here[memory]) editor.clear(memory);
    },
  };
}
