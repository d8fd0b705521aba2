import { pathIn } from '../form-model/paths.ts';
import {
  type FieldConfig,
  type FieldQuery,
  type FormOperations,
  type FormValues,
  type SubformConfig,
  WITHOUT_ANSWER,
} from '../form-model/types.ts';
import type { Change } from './change.ts';
import { never } from './conditions.ts';
import type { Field, Subform } from './fields.ts';
import { editorAt, type Handler } from './handlers.ts';
import { fetchChoices, type Loader } from './loaders.ts';
import { choice, isMissing, type Scope, scopeAt } from './scope.ts';

/** Makes a callback. For fields in a list it returns `without` if no entry is passed. */
function inScope<Rest extends unknown[], Result>(
  inEntry: boolean,
  without: Result,
  answer: (scope: Scope, ...rest: Rest) => Result,
) {
  return (values: FormValues, entry?: string, ...rest: Rest): Result =>
    inEntry && entry === undefined ? without : answer(scopeAt(values, entry), ...rest);
}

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

const REPEATS_NAME = ['string', 'number'];

/** Turns fields into what a renderer reads; `change` runs whatever changes answers. */
const compilerOf = (change: Change) =>
  function compile(field: Field, inEntry: boolean): FieldConfig {
    const { id, name, type, when, optional, disabled, onChange, description, fields, options, load, ...more } = field;
    const {
      needed,
      neededWhen,
      neededUntouched,
      holds,
      faultOf,
      isIdentified,
      accepts,
      onAnyChange,
      fills,
      given,
      lookup,
      onPress,
      onEkyc,
      statement,
      ...others
    } = more;
    const { label = type === 'aadhaar-ekyc' && name, ...plain } = others;
    const hint = REPEATS_NAME.includes(type) && { placeholder: name };
    const config: FieldConfig = { id, name: { en: name }, type, ...hint, ...plain };
    const run = (operations: FormOperations, entry: string | undefined, ...handlers: Handler[]) => {
      if (!inEntry || entry !== undefined) change(operations, entry, handlers);
    };

    if (when) config.hidden = when === never || inScope(inEntry, true, (scope) => !when(scope));
    if (!optional) config.required = true;
    else if (optional !== true) config.required = inScope(inEntry, false, (scope) => !optional(scope));
    if (disabled) config.disabled = disabled === true || inScope(inEntry, false, disabled);
    if (label) config.label = { en: label };
    if (description) config.description = { en: description };
    if (fields) config.fields = fields.map((inner) => compile(inner, inEntry || field.multiple === true));
    if (options) config.options = typeof options === 'function' ? inScope(inEntry, [], options) : options;
    if (load) {
      config.query = queryOf(load, inEntry);
      const ids = dependenciesOf(load);
      if (ids.length > 0) config.dependencies = inEntry ? ids.map((id) => (entry) => pathIn(entry, id)) : ids;
    }
    if (!WITHOUT_ANSWER.includes(type)) {
      config.onChange = (operations, entry) => run(operations, entry, ...[onChange ?? []].flat());
    }
    if (onPress) config.onAction = (operations, entry) => run(operations, entry, onPress);
    if (lookup) {
      config.queryFn = async (values, api, entry) => lookup.fetch(scopeAt(values, entry), api);
      config.onQuerySuccess = (operations, found, entry) =>
        run(operations, entry, (editor) => lookup.fill(editor, found));
      config.onQueryError = (operations, { message }, entry) => {
        for (const id of lookup.inputs) editorAt(operations, entry).fail(id, message);
      };
    }
    if (onEkyc)
      config.onSuccess = (operations, found, entry) => run(operations, entry, (editor) => onEkyc(editor, found));
    if (statement) config.generateKYCMessage = (values, code, entry) => statement(scopeAt(values, entry), code);
    return config;
  };

export function compileSubform({ id, name, when, fields }: Subform, change: Change): SubformConfig {
  const compile = compilerOf(change);
  return {
    id,
    name: { en: name },
    fields: fields.map((field) => compile(field, false)),
    ...(when && { hidden: (values) => !when(scopeAt(values)) }),
  };
}
