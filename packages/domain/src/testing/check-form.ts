/*
 * Registers the tests that the form of a service has to pass. Four checks look at its shape,
 * callbacks and rules; people then fill it in, and, where a service allows corrections, registered
 * applications are corrected. The checks do not stop at the first finding: they call `tellAt` with
 * a place and then with what is wrong there, and `checkForm` gathers this in a set and compares it
 * with an empty list. Callbacks and rules run on made-up answers inside a watched form, which is
 * handed the same `tell`.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import { serviceConfigs, updationServiceConfigs } from '../catalogue.ts';
import { ids } from '../form-kit/ids.ts';
import { amendedIds } from '../form-kit/revise.ts';
import { schemasIn } from '../form-kit/schema.ts';
import { pathIn } from '../form-model/paths.ts';
import { type FormOperations, type FormValues, type ServiceConfig, WITHOUT_ANSWER } from '../form-model/types.ts';
import { parentsOf } from '../form-session/fetched-choices.ts';
import { option } from '../records/values.ts';
import { type FieldInForm, fieldsInForm } from './fields-in-form.ts';
import { checkPeople, correctionsOf } from './people.ts';
import { repeatableRandom } from './random.ts';
import { sampleAnswers } from './sample-answers.ts';
import { formWatcher, type Tell, type WatchedForm, watchedApi } from './watched-form.ts';

/** What forms reset although nothing bears the id. */
const GHOSTS = ids`
  subRegistrarPresentVDMunicipalWardNumber
  applicant-general-information applicant-present-address applicant-permanent-address
  woman-present-address woman-permanent-address man-present-address man-permanent-address
  last-testamentary-present-address last-testamentary-permanent-address
  legal-heir-present-address legal-heir-permanent-address`;

type TellAt = (where: string) => Tell;

function tellOfTwins(parts: { id: string }[], tellAt: TellAt) {
  const ids = parts.map(({ id }) => id);
  // Tells of an id once for each time it occurs; the set in `checkForm` keeps one of these.
  for (const id of ids) if (ids.indexOf(id) !== ids.lastIndexOf(id)) tellAt(id)('stands twice');
}

/** Forms share their parts: what one of them leaves out another one shows, so that all of them must be built. */
function tellOfMisnamed(tellAt: TellAt) {
  // The result is dropped on purpose. Reading the values builds the forms, and this must come
  // before `amendedIds` is read, or ids borne only by a form not yet built would be told of.
  Object.values(serviceConfigs);
  for (const [id, isBorne] of amendedIds) if (!isBorne) tellAt(id)('is amended, but no field bears it');
}

function checkShape(service: ServiceConfig, tellAt: TellAt) {
  const { subforms, steps } = service.formConfig;
  tellOfMisnamed(tellAt);
  tellOfTwins(subforms, tellAt);
  for (const step of steps) {
    const unknown = step.subforms.filter((id) => !subforms.some((subform) => subform.id === id));
    if (unknown.length > 0) tellAt(step.id)(`shows no subform "${unknown}"`);
  }
  for (const { field, where, siblings, schemas } of fieldsInForm(service)) {
    const tell = tellAt(where);
    if (!WITHOUT_ANSWER.includes(field.type)) {
      // For a field outside lists, the siblings come from all subforms that a step shows, so an id
      // used in two subforms is found as well. Within a list only the fields of that list count.
      if (siblings.filter(({ id }) => id === field.id).length > 1) tell('stands twice');
      // A list whose entries can hold anything has no schema inside.
      if (!schemas[field.id] && Object.keys(schemas).length > 0) tell('has no schema');
    }
    // Options given as a function are passed over here; `runCallbacks` calls them with sample
    // answers.
    for (const offered of Array.isArray(field.options) ? field.options : []) {
      if (!option.safeParse(offered).success) tell(`offers "${offered.value}", which is no valid answer`);
    }
  }
}

/** Loaders and look-ups may refuse what they are given, but not break on it. */
function onlyFailures(error: Error) {
  // Any other error counts as a refusal and is swallowed. A TypeError goes on to `checkCallbacks`,
  // which tells of it as "throws TypeError: ...".
  if (error instanceof TypeError) throw error;
}

/** Runs everything that a renderer may call on a field. */
async function runCallbacks({ field, entry, siblings }: FieldInForm, { answers, operations }: WatchedForm, tell: Tell) {
  const api = watchedApi(tell);
  // The results do not matter here. The rules are called for what they read from the watched
  // answers, and to see whether they throw.
  for (const rule of [field.hidden, field.disabled, field.required, field.options]) {
    if (typeof rule === 'function') rule(answers, entry);
  }

  const parents = parentsOf(field, entry).map((path) => [path, operations.getField(path)]);
  // A query gets the answers to its dependencies and nothing else, so reading another path is a
  // finding even if the form has a field there.
  const given = new Proxy(Object.fromEntries(parents), {
    get(values, path: string) {
      if (!(path in values)) tell(`needs "${path}", which is no dependency`);
      return values[path];
    },
  });
  field.query?.enabled?.(given, entry);
  await field.query?.getOptions(given, api, entry).catch(onlyFailures);

  field.onChange?.(operations, entry);
  field.onAction?.(operations, entry);
  // Runs without a result and then with an identity, so a handler has to bear both.
  field.onSuccess?.(operations, undefined, entry);
  field.onSuccess?.(operations, { name: 'Asha', dob: '05-01-1990', gender: 'F', address: {}, advRef: '1' }, entry);
  field.generateKYCMessage?.(answers, '1234', entry);
  field.onQuerySuccess?.(operations, {}, entry);
  // A look-up of a whole list names its fields without an entry.
  const inEntry = (path: string) => (siblings.some(({ id }) => id === path) ? pathIn(entry, path) : path);
  // In the entry `detailsOfLegatees.0`, an error for `trustName` is set at
  // `detailsOfLegatees.0.trustName`. A path that is no sibling's id stays as it is.
  const setError: FormOperations['setError'] = (path, error) => operations.setError(inEntry(path), error);
  field.onQueryError?.({ ...operations, setError }, { message: 'Failed' }, entry);
  await field.queryFn?.(answers, api, entry).catch(onlyFailures);
}

const watcherOf = ({ formConfig, validationSchema }: ServiceConfig) =>
  formWatcher(formConfig.subforms, schemasIn(validationSchema));

/** Made-up answers to the whole form, again and again. */
function* samplesOf({ formConfig }: ServiceConfig, count: number): Generator<FormValues> {
  const fields = formConfig.subforms.flatMap((subform) => subform.fields);
  // One source serves all samples of a call, so they differ from each other, while the next run of
  // the tests meets the same ones again.
  const random = repeatableRandom();
  while (count-- > 0) yield sampleAnswers(fields, () => random);
}

async function checkCallbacks(service: ServiceConfig, tellAt: TellAt) {
  const { subforms, steps } = service.formConfig;
  const fields = fieldsInForm(service);
  const watch = watcherOf(service);
  // A form with many fields has many of a kind, and each takes its time.
  const count = Math.min(10, Math.ceil(3000 / fields.length));
  for (const answers of samplesOf(service, count)) {
    for (const { id, hidden } of subforms) hidden?.(watch(answers, tellAt(id)).answers);
    // Steps may share an id when no more than one of them shows.
    tellOfTwins(
      steps.filter(({ id, hidden }) => !hidden?.(watch(answers, tellAt(id)).answers)),
      tellAt,
    );
    for (const field of fields) {
      const tell = tellAt(field.where);
      // Each field has a watched form of its own, and an error becomes a finding, so the fields
      // after it are still checked.
      await runCallbacks(field, watch(answers, tell), tell).catch((error) => tell(`throws ${error}`));
    }
  }
}

function checkRules(service: ServiceConfig, tellAt: TellAt) {
  const watch = watcherOf(service);
  const checks = service.validationSchema.def.checks ?? [];
  for (const answers of samplesOf(service, 200)) {
    const form = watch(answers, tellAt('rules'));
    const issues: { path: string[] }[] = [];
    // Calls the checks directly instead of parsing, so that they also run on samples which the
    // schemas of the fields would refuse. What they find lands in `issues`.
    for (const rules of checks) rules._zod.check({ value: form.answers, issues } as never);
    // Setting an error at each path lets the watched form judge whether the rule points at
    // something that exists.
    for (const { path } of issues) form.operations.setError(path.join('.'), { message: '' });
  }
}

async function checkWithoutEntry(service: ServiceConfig, tellAt: TellAt) {
  const watch = watcherOf(service);
  for (const { field, where, entry } of fieldsInForm(service)) {
    if (entry === undefined) continue;
    const tell = tellAt(where);
    const form = watch({}, tell);
    const { hidden, query, dependencies } = field;
    // With no answers and no entry, a field of a list has to hide itself, leave its query disabled
    // and write nothing. A `hidden` that is no function is not looked at.
    if (typeof hidden === 'function' && !hidden({})) tell('is shown');
    if (query?.enabled?.({})) tell('fetches its list');
    // A dependency given as a function marks a list that is fetched for each entry; without an
    // entry it must come back empty.
    const isFetchedInEntry = dependencies?.some((path) => typeof path === 'function');
    if (isFetchedInEntry && (await query!.getOptions({}, watchedApi(tell))).length > 0) tell('has a list');
    field.onChange?.(form.operations);
    field.onAction?.(form.operations);
    if (form.written.size > 0) tell(`changes ${[...form.written]}`);
  }
}

const CHECKS: Record<string, (service: ServiceConfig, tellAt: TellAt) => unknown> = {
  'ids are unique, steps show subforms, and every answer has its schema': checkShape,
  'callbacks use only what exists, and never fail': checkCallbacks,
  'rules use only what exists, and never fail': checkRules,
  'without an entry, the callbacks of a list answer for none and change nothing': checkWithoutEntry,
};

/** Tests what holds for every form. Each failure tells all that is found, by subform and field. */
export function checkForm(slug: string) {
  const service = serviceConfigs[slug]!;
  for (const [name, check] of Object.entries(CHECKS)) {
    test(name, async () => {
      const findings = new Set<string>();
      await check(service, (where) => (finding) => {
        // Findings that end in the quoted id of a ghost are dropped; the others are kept with
        // their place in front, such as "legatees / detailsOfLegatees stands twice".
        if (!GHOSTS.some((id) => finding.endsWith(`"${id}"`))) findings.add(`${where} ${finding}`);
      });
      assert.deepEqual([...findings], []);
    });
  }
  test('whoever answers what is asked can send the form, whatever they changed on the way', () => checkPeople(service));
  if (slug in updationServiceConfigs) {
    test('whoever corrects a registered application can send it again, and changes nothing else', async () => {
      const { formConfig } = updationServiceConfigs[slug]!;
      // Fields that the form for corrections hides unconditionally. Nobody can answer them there,
      // so their values must come out as they were registered; `way` is shown when they do not.
      const closed = formConfig.subforms.flatMap(({ fields }) => fields).filter(({ hidden }) => hidden === true);
      for await (const { registered, corrected, way } of correctionsOf(slug)) {
        const changed = closed.filter(({ id }) => !isDeepStrictEqual(corrected[id], registered[id]));
        assert.deepEqual(
          changed.map(({ id }) => id),
          [],
          way.join('\n'),
        );
      }
    });
  }
}
