import { pathIn } from '../form-model/paths.ts';
import type { FieldConfig, FieldQuery, FormOperations, FormValues, SubformConfig } from '../form-model/types.ts';
import type { Condition } from './conditions.ts';
import type { Field } from './fields.ts';
import { editorAt, type Handler } from './handlers.ts';
import { fetchChoices, type Loader } from './loaders.ts';
import { choice, isMissing, type Scope, scopeAt } from './scope.ts';

export interface Subform {
  id: string;
  name: string;
  when?: Condition;
  fields: Field[];
}

/** Callbacks of a field in a list answer `without` when a renderer gives them no entry. */
function inScope<Rest extends unknown[], Result>(
  inEntry: boolean,
  without: Result,
  answer: (scope: Scope, ...rest: Rest) => Result,
) {
  return (values: FormValues, entry?: string, ...rest: Rest): Result =>
    inEntry && entry === undefined ? without : answer(scopeAt(values, entry), ...rest);
}

const run = (inEntry: boolean, handlers: Handler | Handler[]) => (operations: FormOperations, entry?: string) => {
  if (inEntry && entry === undefined) return;
  const editor = editorAt(operations, entry);
  for (const handler of [handlers].flat()) handler(editor);
};

const dependenciesOf = ({ by = {}, alsoAfter = [] }: Loader) => [...new Set([...Object.values(by), ...alsoAfter])];

function queryOf(loader: Loader, inEntry: boolean): FieldQuery {
  const { needs = [], needsOne = needs } = loader;
  const lacksEntry = (entry?: string) => inEntry && entry === undefined;
  return {
    async getOptions(values, api, entry) {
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

function compileField(field: Field, inEntry: boolean): FieldConfig {
  const { name, when, optional, disabled, onChange, label, description, fields, options, load, ...plain } = field;
  const { lookup, onEkyc, statement, ...rest } = plain;
  const config: FieldConfig = { ...rest, name: { en: name } };

  if (when) config.hidden = inScope(inEntry, true, (scope) => !when(scope));
  if (!optional) config.required = true;
  else if (optional !== true) config.required = inScope(inEntry, false, (scope) => !optional(scope));
  if (disabled) config.disabled = disabled === true || inScope(inEntry, false, disabled);
  if (onChange) config.onChange = run(inEntry, onChange);
  if (label) config.label = { en: label };
  if (description) config.description = { en: description };
  if (fields) config.fields = fields.map((inner) => compileField(inner, inEntry || field.multiple === true));
  if (options) config.options = typeof options === 'function' ? inScope(inEntry, [], options) : options;
  if (load) {
    config.query = queryOf(load, inEntry);
    const ids = dependenciesOf(load);
    if (ids.length > 0) config.dependencies = inEntry ? ids.map((id) => (entry) => pathIn(entry, id)) : ids;
  }
  if (lookup) {
    config.queryFn = async (values, api, entry) => lookup.fetch(scopeAt(values, entry), api);
    config.onQuerySuccess = (operations, result, entry) => lookup.fill(editorAt(operations, entry), result);
    config.onQueryError = (operations, failure, entry) =>
      editorAt(operations, entry).fail(lookup.input, failure.message);
  }
  if (onEkyc) config.onSuccess = (operations, result, entry) => onEkyc(editorAt(operations, entry), result);
  if (statement) config.generateKYCMessage = (values, code, entry) => statement(scopeAt(values, entry), code);
  return config;
}

export function compileSubform({ id, name, when, fields }: Subform): SubformConfig {
  return {
    id,
    name: { en: name },
    fields: fields.map((field) => compileField(field, false)),
    ...(when && { hidden: (values) => !when(scopeAt(values)) }),
  };
}
