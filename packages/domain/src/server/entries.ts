import type { FormValues } from '../form-model/types.ts';
import { keyOf } from '../form-session/meaning.ts';

const answersIn = (entry?: FormValues | null) => Object.entries(entry ?? {}).map(([id, answer]) => keyOf(id, answer));

/** As many entries as were sent, each begun as the one that says most of the same: somebody can have taken away others. */
export function entriesAs(sent: FormValues[], standing: FormValues[]): FormValues[] {
  const known = Array.from(standing, (entry) => new Set(answersIn(entry)));
  return sent.map((entry) => {
    const said = answersIn(entry);
    const same = known.map((answers) => said.filter((answer) => answers.has(answer)).length);
    const most = Math.max(...same);
    return most > 0 ? standing[same.indexOf(most)]! : {};
  });
}
