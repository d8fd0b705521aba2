/*
 * Turns declared fields, whose conditions and handlers work on a scope or an editor, into config
 * whose callbacks take the form's values or operations and an optional entry path.
 * `compileSubform` starts at the top of the form, and `compile` calls itself for inner fields,
 * handing down whether they stand in a list. That flag decides what many callbacks answer when no
 * entry path is passed.
 */
import { pathIn } from '../form-model/paths.ts';
import type { FieldConfig, FieldQuery, FormOperations, FormValues, SubformConfig } from '../form-model/types.ts';
import { always, type Condition, never } from './conditions.ts';
import type { Field, Subform } from './fields.ts';
import { editorAt, type Handler } from './handlers.ts';
import { fetchChoices, type Loader } from './loaders.ts';
import { choice, isMissing, type Scope, scopeAt } from './scope.ts';

/** Makes a callback. For fields in a list it returns `without` if no entry is passed. */
function inScope<Result>(inEntry: boolean, without: Result, answer: (scope: Scope) => Result) {
  return (values: FormValues, entry?: string): Result =>
    inEntry && entry === undefined ? without : answer(scopeAt(values, entry));
}

/** Without an entry path, a field in a list is closed only by what the rest of the form says. */
const isDisabled = (disabled: Condition, inEntry: boolean) => (values: FormValues, entry?: string) =>
  disabled(inEntry && entry === undefined ? { form: values, here: {} } : scopeAt(values, entry));

/**
 * An id that stands in both `by` and `alsoAfter` comes out once.
 */
const dependenciesOf = ({ by = {}, alsoAfter = [] }: Loader) => [...new Set([...Object.values(by), ...alsoAfter])];

function queryOf(loader: Loader, inEntry: boolean): FieldQuery {
  // With `needs` [a, b] alone, both must be answered; with `needs` [a] and `needsOne` [b, c], it
  // takes a and either of the others. With neither, `enabled` is left out.
  const { needs = [], needsOne = needs } = loader;
  const lacksEntry = (entry?: string) => inEntry && entry === undefined;
  return {
    async getOptions(values, api, entry) {
      // A loader that depends on no answers is fetched even without an entry.
      if (lacksEntry(entry) && dependenciesOf(loader).length > 0) return [];
      return fetchChoices(loader, (id) => choice(values[pathIn(entry, id)]), api);
    },
    ...(needsOne.length > 0 && {
      enabled(values, entry) {
        const isAnswered = (id: string) => !isMissing(values[pathIn(entry, id)]);
        return !lacksEntry(entry) && needs.every(isAnswered) && needsOne.some(isAnswered);
      },
    }),
  };
}

const REPEATS_NAME = ['string', 'number'];

/** Turns a field into what a renderer reads. */
function compile(field: Field, inEntry: boolean): FieldConfig {
  // What is named in these steps is translated below or kept from the renderer. Whatever is left
  // in `plain` is copied into the config unchanged, so a new property of `Field` reaches the
  // renderer unless it is taken out here.
  const { id, name, type, when, optional, disabled, onChange, description, fields, options, load, ...more } = field;
  const { needed, neededUntouched, neededWhen, rules, asks, order, told, fewest, ...called } = more;
  const { lookup, onPress, onEkyc, statement, ...others } = called;
  const { label = type === 'aadhaar-ekyc' && name, ...plain } = others;
  const hint = REPEATS_NAME.includes(type) && { placeholder: name };
  // `plain` comes after `hint`, so a field's own placeholder wins over its name.
  const config: FieldConfig = { id, name: { en: name }, type, ...hint, ...plain };
  /** A callback that changes answers; for fields in a list it does nothing if no entry is passed. */
  const edits = (handler: Handler) => (operations: FormOperations, entry?: string) => {
    if (!inEntry || entry !== undefined) handler(editorAt(operations, entry));
  };

  // A field that always shows gets no `hidden` at all. A condition made by `inForm` is answered
  // without an entry too; others count as hidden there.
  if (when && when !== always)
    config.hidden = when === never || inScope(inEntry && !when.ofForm, true, (scope) => !when(scope));
  if (!optional) config.required = true;
  else if (optional !== true) config.required = inScope(inEntry, false, (scope) => !optional(scope));
  if (disabled) config.disabled = disabled === true || isDisabled(disabled, inEntry);
  if (label) config.label = { en: label };
  if (description) config.description = { en: description };
  // Once inside a list, fields at every depth below stay inside it.
  if (fields) config.fields = fields.map((inner) => compile(inner, inEntry || field.multiple === true));
  if (options) {
    config.options = typeof options === 'function' ? (values, entry) => options(scopeAt(values, entry)) : options;
  }
  if (load) {
    config.query = queryOf(load, inEntry);
    const ids = dependenciesOf(load);
    // Without ids, `dependencies` declared on the field itself stay as `plain` brought them.
    if (ids.length > 0) config.dependencies = inEntry ? ids.map((id) => (entry) => pathIn(entry, id)) : ids;
  }
  if (onChange) config.onChange = edits(onChange);
  if (onPress) config.onAction = edits(onPress);
  if (lookup) {
    config.queryFn = (values, api, entry) => lookup.fetch(scopeAt(values, entry), api);
    config.onQuerySuccess = (operations, found, entry) => lookup.fill(editorAt(operations, entry), found);
    config.onQueryError = (operations, { message }, entry) => {
      for (const path of lookup.inputs({ entry })) operations.setError(path, { message });
    };
  }
  if (onEkyc) config.onSuccess = (operations, found, entry) => onEkyc(editorAt(operations, entry), found);
  if (statement) config.generateKYCMessage = (values, code, entry) => statement(scopeAt(values, entry), code);
  return config;
}

export const compileSubform = ({ id, name, when, fields }: Subform): SubformConfig => ({
  id,
  name: { en: name },
  fields: fields.map((field) => compile(field, false)),
  ...(when && { hidden: (values) => !when(scopeAt(values)) }),
});
