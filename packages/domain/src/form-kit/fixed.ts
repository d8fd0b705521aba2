import type { Option } from '../records/values.ts';
import { always, type Condition } from './conditions.ts';
import type { More } from './field.ts';
import { choice } from './scope.ts';

/**
 * While `locks` holds there is only one answer: it comes back whatever was cleared around it, for nobody could choose it
 * again. Answers `below` another one are cleared.
 */
export const fixed = (id: string, answer: Option, locks: Condition = always, below: string[] = []): More => ({
  disabled: locks === always || locks,
  follows(editor) {
    if (!locks(editor) || choice(editor.here[id]) === answer.value) return;
    editor.clear(...below);
    editor.set(id, answer);
  },
});
