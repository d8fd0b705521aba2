/*
 * Times two jobs on a very full marriage application: checking it with the validation schema, and
 * calling the callbacks by which its fields decide how they show. The answers come from
 * largestApplication, which bench.ts also uses as input for the package's steps. benchForm builds
 * them once, outside the timed part, and prints the median of each job.
 */
import { type EntryPath, type FieldConfig, type FormValues, serviceConfigs } from '@hvn/domain';
import { pathIn, withValue } from '../packages/domain/src/form-model/paths.ts';
import { repeatableRandom } from '../packages/domain/src/testing/random.ts';
import { sampleAnswers } from '../packages/domain/src/testing/sample-answers.ts';
import { median } from './median.ts';

const RUNS = 200;

const { formConfig, validationSchema } = serviceConfigs['application-for-registration-of-marriage'];
const fields = formConfig.subforms.flatMap((subform) => subform.fields);

/** Every field is answered, and every list has four entries, as many as there can be wives. */
export function largestApplication(): FormValues {
  const random = repeatableRandom();
  // No draw goes below 0.1: 0.03 becomes 0.1, while 0.7 stays. Both samples draw from the one
  // source.
  const answered = () => sampleAnswers(fields, () => () => Math.max(0.1, random()));
  const one = answered();
  const other = answered();
  // The entries of both samples are joined, so two and two make the four that
  // specifyMultipleSpouseNumber states.
  const lists = fields
    .filter(({ type, multiple }) => type === 'object' && multiple)
    .map(({ id }) => [id, [one[id], other[id]].flat()]);
  const choice = (value: string) => ({ value, label: { en: value } });
  const answers: FormValues = {
    ...one,
    ...Object.fromEntries(lists),
    marriageHasMultipleSpouse: choice('yes'),
    specifyMultipleSpouseNumber: choice('4'),
  };
  // The rules over several answers run only where each one is of its kind.
  const misfits = validationSchema.safeParse(answers).error!.issues.filter(({ code }) => /type|value/.test(code));
  // An issue's path such as ['wives', 1, 'name'] becomes 'wives.1.name', and the answer there is
  // blanked.
  return misfits.reduce((values, { path }) => withValue(values, path.join('.'), undefined), answers);
}

/** Asks every field how it shows, as a renderer does at each key press. */
function sweep(answers: FormValues, asked: FieldConfig[], here = answers, entry?: EntryPath) {
  for (const { id, type, hidden, disabled, required, options, fields: inner = [] } of asked) {
    for (const callback of [hidden, disabled, required, options]) {
      if (typeof callback === 'function') callback(answers, entry);
    }
    if (type !== 'object') continue;
    const path = pathIn(entry, id);
    // Only `here` narrows to the entry. The callbacks still get the whole application, with a path
    // such as 'wives.1' to tell them where they are. The answer to an object field must be a list
    // here, for a missing one would throw.
    for (const [index, each] of (here[id] as FormValues[]).entries()) sweep(answers, inner, each, `${path}.${index}`);
  }
}

function medianTime(run: () => void) {
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return Number(median(times).toFixed(1));
}

export function benchForm() {
  const answers = largestApplication();
  console.log(`The largest marriage application: medians of ${RUNS} runs`);
  console.table({
    'checking it': { 'time (ms)': medianTime(() => validationSchema.safeParse(answers)) },
    'asking every field how it shows': { 'time (ms)': medianTime(() => sweep(answers, fields)) },
  });
}
