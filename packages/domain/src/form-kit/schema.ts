import { z } from 'zod';
import type { FieldType } from '../form-model/types.ts';
import {
  file,
  NO_LEADING_SPACE_ALPHANUMERIC_REGEX,
  NO_LEADING_WHITESPACE_REGEX,
  NUMERIC_REGEX,
  option,
} from '../records/values.ts';
import type { Subform } from './compile.ts';
import type { Field } from './fields.ts';
import type { Rule } from './rules.ts';
import { scopeAt } from './scope.ts';

const anything = z.any();
const text = z.string();

/** What the e-KYC leaves of an Aadhaar number, or the number as it was typed. */
export const aadhaarReference = z.union([z.object({ maskedAadhaar: text, advRef: text }), text]);

/** A box that must be ticked: its message shows for an empty box as well as for an absent answer. */
export const tick = (message: string) => z.literal(true, { error: message });

const KINDS: Record<Exclude<FieldType, 'object'>, z.ZodType> = {
  string: text,
  number: z.number(),
  date: text,
  year: z.number(),
  select: option,
  radio: option,
  'multi-select': z.array(anything),
  'async-combobox': option,
  'async-select': option,
  checkbox: tick('Checkbox is required'),
  file,
  image: file,
  area: option,
  heading: anything,
  action: anything,
  'simple-action': anything,
  'aadhaar-ekyc': aadhaarReference,
  'video-kyc': anything,
  'video-input': anything,
};

export type Pattern = [pattern: RegExp, message: string];

/** The common rules of typed texts. */
export const WITHOUT_SPACE: Pattern = [NO_LEADING_WHITESPACE_REGEX, 'This field cannot start with whitespace'];
export const LETTERS_AND_DIGITS: Pattern = [
  NO_LEADING_SPACE_ALPHANUMERIC_REGEX,
  'This field cannot start with whitespace or contain special characters',
];
export const DIGITS: Pattern = [NUMERIC_REGEX, 'This field must contain only numeric characters'];

export const startsWithoutSpace = text.regex(...WITHOUT_SPACE);
export const lettersAndDigits = text.regex(...LETTERS_AND_DIGITS);
export const digits = text.regex(...DIGITS);

/**
 * A value's own rules by field id, where the field's type does not say enough. An id that no field bears is an answer
 * that stored applications may still hold; those in a list's entries are written as "list.id".
 */
export type Formats = [schema: z.ZodType, ids: string[]][];

interface Options {
  formats?: Formats;
  /** What the fields of a type hold in this form, if it isn't the usual. */
  kinds?: Partial<typeof KINDS>;
  /** Lists that may skip entries: callbacks can write into the second one before there is a first. */
  sparse?: string[];
  /** Ids whose value may not be absent, whatever the other answers are. */
  demanded?: string[];
  rules?: Rule[];
  /** Ids of fields in lists whose issues name list, entry and field apart, where the others join them to one text. */
  namedApart?: string[];
  /** Rules speak although a demanded answer is absent, so that a draft can be checked page by page. */
  checksDrafts?: boolean;
}

const keysOf = (path: string) => path.split('.').map((key) => (/^\d+$/.test(key) ? Number(key) : key));

/** The schema of a form's values: one entry for each field and each id of `formats`, then the rules in order. */
export function schemaOf(
  subforms: Subform[],
  { formats = [], kinds, sparse = [], demanded = [], rules = [], namedApart = [], checksDrafts }: Options = {},
) {
  const own = new Map(formats.flatMap(([schema, ids]) => ids.map((id) => [id, schema] as const)));
  const optional = new Map<z.ZodType, z.ZodType>();
  const unlessDemanded = (id: string, schema: z.ZodType) => {
    if (demanded.includes(id)) return schema;
    if (!optional.has(schema)) optional.set(schema, schema.optional());
    return optional.get(schema)!;
  };

  const kindOf = (field: Field): z.ZodType => {
    if (field.type !== 'object') return { ...KINDS, ...kinds }[field.type];
    const record = z.object(shapeOf(field.fields ?? [], field.id));
    if (!field.multiple) return record;
    return z.array(sparse.includes(field.id) ? record.nullish() : record);
  };
  const seen = new Set<string>();
  const shapeOf = (fields: Field[], list?: string) => {
    const shape = fields.map((field): [string, z.ZodType] => [field.id, own.get(field.id) ?? kindOf(field)]);
    for (const [id] of shape) seen.add(id);
    for (const [id, schema] of own) {
      const isStored = list ? id.startsWith(`${list}.`) : !seen.has(id) && !id.includes('.');
      if (isStored) shape.push([id.slice(id.indexOf('.') + 1), schema]);
    }
    return Object.fromEntries(shape.map(([id, schema]) => [id, unlessDemanded(id, schema)]));
  };

  const isOfRightKinds = ({ issues }: z.core.ParsePayload) =>
    issues.every(({ input, continue: isRightKind }) => isRightKind || input === undefined);
  return z.object(shapeOf(subforms.flatMap(({ fields }) => fields))).superRefine(
    (values, context) => {
      const report = (path: string, message: string) => {
        const isApart = namedApart.some((id) => path.endsWith(`.${id}`));
        context.addIssue({ code: 'custom', message, path: isApart ? keysOf(path) : [path] });
      };
      for (const rule of rules) rule(scopeAt(values), report);
    },
    { when: checksDrafts ? isOfRightKinds : undefined },
  );
}
