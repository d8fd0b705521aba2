import type { z } from 'zod';
import { type ApiClient, contract, type Route } from '../contract/index.ts';
import { schemasIn } from '../form-kit/schema.ts';
import { valueAt } from '../form-model/paths.ts';
import type { FieldConfig, FormOperations, FormValues, SubformConfig } from '../form-model/types.ts';

/** The ids of a record of answers; those of a list or group lead to the ids inside. */
interface Ids extends Map<string, Ids | undefined> {}

/** Those of the fields, and of answers that no field asks for any more. */
const idsOf = (fields: FieldConfig[] = [], schemas: Record<string, z.ZodType> = {}): Ids =>
  new Map([
    ...Object.keys(schemas).map((id) => [id, undefined] as const),
    ...fields.map(
      ({ id, type, fields }) => [id, type === 'object' ? idsOf(fields, schemasIn(schemas[id])) : undefined] as const,
    ),
  ]);

const isIndex = (key: string) => /^\d+$/.test(key);

export type Tell = (finding: string) => void;

export interface WatchedForm {
  answers: FormValues;
  operations: FormOperations;
  /** The paths that callbacks have set or reset. */
  written: Set<string>;
}

/** Makes forms for callbacks to work on, which tell of every id that is read or written although nothing bears it. */
export function formWatcher(subforms: SubformConfig[], schemas?: Record<string, z.ZodType>) {
  const ids = idsOf(
    subforms.flatMap(({ fields }) => fields),
    schemas,
  );

  return (start: FormValues, tell: Tell): WatchedForm => {
    // A layer over the given answers, which are too many to be copied for every callback.
    const answers: FormValues = Object.create(start);
    const written = new Set<string>();

    const watch = (record: object, inside: Ids): FormValues =>
      new Proxy(record as FormValues, {
        get(target, key) {
          const value = Reflect.get(target, key);
          if (typeof key === 'symbol') return value;
          if (Array.isArray(target)) return isIndex(key) && value ? watch(value, inside) : value;
          if (!inside.has(key)) tell(`reads "${key}"`);
          const below = inside.get(key);
          return below && value ? watch(value as object, below) : value;
        },
      });
    const watched = watch(answers, ids);

    const find = (path: string) => {
      let level: Ids | undefined = ids;
      for (const key of path.split('.').filter((key) => !isIndex(key))) {
        if (!level?.has(key)) tell(`writes "${path}"`);
        level = level?.get(key);
      }
    };
    /** Lists and entries of their own: copying them anew for each answer would take most of the time. */
    const own = new Set<unknown>([answers]);
    const write = (path: string, value?: unknown) => {
      find(path);
      written.add(path);
      const keys = path.split('.');
      const last = keys.pop()!;
      let record = answers;
      for (const [at, key] of keys.entries()) {
        const inner = record[key] ?? (isIndex(keys[at + 1] ?? last) ? [] : {});
        if (!own.has(inner)) record[key] = Array.isArray(inner) ? [...inner] : { ...(inner as FormValues) };
        record = record[key] as FormValues;
        own.add(record);
      }
      record[last] = value;
    };
    const operations: FormOperations = {
      setField: write,
      setFields: (values) => Object.assign(answers, values),
      resetFields(paths) {
        for (const path of paths) write(path);
      },
      resetSubform(id) {
        const subform = subforms.find((each) => each.id === id);
        if (!subform) tell(`resets "${id}"`);
        for (const field of subform?.fields ?? []) write(field.id);
      },
      getData: () => watched,
      getField: (path) => valueAt(watched, path),
      setError: find,
    };
    return { answers: watched, operations, written };
  };
}

/** Answers every call with a list of one record, and tells of what the server does not know. */
export const watchedApi = (tell: Tell) => {
  const call =
    (router: string, name: string) =>
    async (given: Record<string, object> = {}) => {
      const route = (contract as unknown as Record<string, Record<string, Route>>)[router]?.[name];
      for (const [part, schema] of Object.entries({ query: route?.query, params: route?.pathParams })) {
        for (const key of Object.keys(given[part] ?? {})) {
          if (!Object.hasOwn(schemasIn(schema), key)) tell(`asks ${router}.${name} by "${key}"`);
        }
      }
      return { status: 200, body: [{}] };
    };
  return new Proxy({} as ApiClient, {
    get: (_, router: string) => new Proxy({}, { get: (_, name: string) => call(router, name) }),
  });
};
