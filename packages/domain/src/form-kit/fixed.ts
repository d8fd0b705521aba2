import type { Option } from '../records/values.ts';
import { always, type Condition } from './conditions.ts';
import type { More } from './fields.ts';
import { choice } from './scope.ts';

/**
 * While `locks` holds, this is the only answer: it is set again after every reset, for nobody could choose it. Where it
 * takes the place of another one, the answers `below` are cleared.
 */
export const fixed = (id: string, answer: Option, locks: Condition = always, below: string[] = []): More => ({
  disabled: locks === always || locks,
  onAnyChange(editor, isShown) {
    if (!isShown || !locks(editor) || choice(editor.here[id]) === answer.value) return;
    editor.clear(...below);
    editor.set(id, answer);
  },
});
