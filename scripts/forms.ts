/*
 * Prints every form as lines of text, one for each step, subform and field, for applications and
 * corrections alike. For each service, rowsOf first prepares what its rows share: made-up samples,
 * the answers that lead to each field, and the issues found in those answers. Each field's row
 * then picks its own part of these and tries out the field's callbacks. The loop at the end
 * shortens the values and leaves out empty ones.
 */
import {
  type FieldConfig,
  type FormValues,
  type ServiceConfig,
  serviceConfigs,
  updationServiceConfigs,
} from '@hvn/domain';
import { pathIn, withValue } from '../packages/domain/src/form-model/paths.ts';
import { type FieldInForm, fieldsInForm } from '../packages/domain/src/testing/fields-in-form.ts';
import { issuesIn } from '../packages/domain/src/testing/issues.ts';
import { ANSWERS, CARELESS } from '../packages/domain/src/testing/person.ts';
import { randomNamed } from '../packages/domain/src/testing/random.ts';
import { sampleAnswers } from '../packages/domain/src/testing/sample-answers.ts';
import { formWatcher } from '../packages/domain/src/testing/watched-form.ts';
import { waysTo } from '../packages/domain/src/testing/ways-to-fields.ts';

/**
 * Has to be a multiple of four, as `among` packs four samples into a hexadecimal digit: holds,
 * fails, holds, holds is 1011 and prints as b. So 48 samples give 12 digits, while a remainder
 * would stay as bare ones and zeros.
 */
const SAMPLES = 48;

const LEGEND = `Each step, subform and field has a line with its texts. Then follow:
  after    the answers that lead to it
  shows, locked, marked    in which of ${SAMPLES} made-up applications, four to a digit
  missing  what is said when it has no answer
  refuses  what people may type, and what is said of it
  by       the answers that its choices are fetched by
  changes  what another answer clears or sets, or what it fills
  read     what is read out in a recording`;

/**
 * Handed to each onSuccess callback as its result, so that what the callback fills in can be
 * listed under "changes".
 */
const ASHA = { name: 'Asha', dob: '05-01-1990', gender: 'F', address: { vtc: 'Hill' }, advRef: '1' };

/** Texts in English, choices by their values. */
const brief = (value: unknown) =>
  JSON.stringify(value, (_, part) => part?.en ?? (part?.label && part.value) ?? part)?.replaceAll('"', '');

/** The samples in which a rule holds. */
const among = (samples: FormValues[], holds: (answers: FormValues) => boolean | undefined) =>
  samples
    .map((answers) => (holds(answers) ? 1 : 0))
    .join('')
    .replace(/.{4}/g, (four) => Number.parseInt(four, 2).toString(16));

/** What the rules say, which keep quiet in the schema while a required answer is missing. */
function rulesOn({ def: { checks = [] } }: ServiceConfig['validationSchema'], value: FormValues) {
  const issues: { path: string[]; message: string }[] = [];
  // Calling each check directly gets round the parse that would have skipped it. They all add to
  // the one list of issues.
  for (const rules of checks) rules._zod.check({ value, issues } as never);
  return issues.map(({ path, message }) => `${path.join('.')}: ${message}`);
}

/** What is wrong in these applications, each issue once. */
function issuesOf({ validationSchema }: ServiceConfig, applications: FormValues[]) {
  // Many fields can be reached by the same answers, so equal applications are checked only once.
  const distinct = new Map(applications.map((answers) => [JSON.stringify(answers), answers])).values();
  const issues = [...distinct].flatMap((answers) => [
    ...issuesIn(validationSchema, answers),
    ...rulesOn(validationSchema, answers),
  ]);
  // Both ways of checking can report the same issue, and the set keeps one of them.
  return [...new Set(issues)].sort();
}

/** Typed answers that a field does not take, by what is said of them. */
function refusalsOf({ field: { id, type, multiple }, schemas }: FieldInForm) {
  const schema = schemas[id];
  // The entries of some lists can hold anything.
  if (!schema) return [];
  const typed = [ANSWERS, CARELESS].flatMap((answers) => answers[type] ?? []);
  // The schema of a multiple field expects a list, so a single typed answer is wrapped in one.
  const refusals = typed.flatMap((answer) =>
    issuesIn(schema, multiple ? [answer] : answer).map((issue) => [issue, `'${brief(answer)}'`] as const),
  );
  // Answers refused for the same reason share one text: if 'a' and 'b' fail alike, both are named
  // and the issue follows once.
  return [...Map.groupBy(refusals, ([issue]) => issue)].map(
    ([issue, refused]) => refused.map(([, answer]) => answer).join(' ') + issue,
  );
}

/**
 * The keys of the second part are printed as labels, in the order in which they were added.
 */
type Row = [where: string, told: Record<string, unknown>];

function rowsOf(service: ServiceConfig): Row[] {
  const { steps, subforms } = service.formConfig;
  const top = subforms.flatMap((subform) => subform.fields);
  // The name holds the sample's number and the field's id, such as '0 dob' and '1 dob', so each
  // sample has sources of its own.
  const samples = Array.from({ length: SAMPLES }, (_, at) => sampleAnswers(top, (id) => randomNamed(`${at} ${id}`)));
  const fields = fieldsInForm(service);
  const ways = waysTo(fields);
  // A list without entries is missing as well.
  const applications = [...ways].map(([{ field, entry }, way]) =>
    field.type === 'object' && field.multiple ? withValue(way, pathIn(entry, field.id), []) : way,
  );
  const issues = issuesOf(service, applications);
  const watch = formWatcher(subforms);

  const rowOf = (found: FieldInForm): Row => {
    const { field, where, entry, isShown } = found;
    // Whatever isn't taken out here stays in `texts` and is printed. The inner fields are dropped,
    // since they have rows of their own.
    const { id, type, fields: _, options, dependencies, hidden, disabled, required, query, ...texts } = field;
    const way = ways.get(found);
    // The colon ends the path, so that issues of 'nameOfWife' aren't taken for those of 'name'.
    const about = `${pathIn(entry, id)}: `;
    if (!way) return [where, { [type]: texts.name, after: 'nothing' }];
    // A rule that is simply true reads "always". One that isn't given stays undefined and drops
    // out of the line.
    const inSamples = (rule: FieldConfig['disabled']) =>
      typeof rule === 'function' ? among(samples, (answers) => rule(answers, entry)) : rule && 'always';
    const form = watch(way, () => {});
    const change = () => {
      field.onChange?.(form.operations, entry);
      field.onAction?.(form.operations, entry);
      field.onSuccess?.(form.operations, ASHA, entry);
      field.onQuerySuccess?.(form.operations, {}, entry);
    };
    // The first change also brings what any change would.
    change();
    // Forgets what the first change wrote, so that only the writes of the second are listed.
    form.written.clear();
    change();
    const offered = typeof options === 'function' ? options(way, entry) : options;
    const told = {
      [type]: texts,
      options: Array.isArray(offered) ? offered.map(({ value, label }) => `${value}=${label.en}`) : offered,
      after: way,
      shows: among(samples, isShown),
      locked: inSamples(disabled),
      marked: inSamples(required),
      missing: issues.flatMap((issue) => (issue.startsWith(about) ? issue.slice(about.length) : [])),
      refuses: refusalsOf(found),
      by: dependencies?.map((each) => (typeof each === 'function' ? each(entry!) : each)),
      changes: [...form.written].sort(),
      read: field.generateKYCMessage?.(way, '1234', entry),
    };
    return [where, told];
  };
  // A step without a `hidden` rule shows in all samples, which prints as twelve f's.
  return [
    ...steps.map(
      ({ id, hidden, ...texts }): Row => [
        `step ${id}`,
        { texts, shows: among(samples, (answers) => !hidden?.(answers)) },
      ],
    ),
    ...subforms.map(({ id, name }): Row => [`subform ${id}`, { name }]),
    ...fields.map(rowOf),
  ];
}

console.log(LEGEND);
for (const [kind, services] of Object.entries({ application: serviceConfigs, correction: updationServiceConfigs })) {
  for (const [slug, service] of Object.entries(services)) {
    console.log(`\n${slug}: ${kind}`);
    for (const [where, told] of rowsOf(service!)) {
      // An undefined value stays undefined in `brief`, and an empty list becomes '[]'. The filter
      // below drops both, so a field that refuses nothing has no "refuses" part.
      const parts = Object.entries(told).map(([what, value]) => [what, brief(value)] as const);
      console.log(
        [where, ...parts.filter(([, text]) => text && text !== '[]').map((part) => part.join(' '))].join(' | '),
      );
    }
  }
}
