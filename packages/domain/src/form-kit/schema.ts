import { z } from 'zod';
import type { FieldType } from '../form-model/types.ts';
import { refuseUnstorable } from '../records/storable.ts';
import { file, option } from '../records/values.ts';
import type { Field, Subform } from './fields.ts';
import { tick } from './formats.ts';

const anything = z.any();
const text = z.string();

/** Nobody has more wives, heirs or houses. A longer list is refused before anybody looks into it. */
const shortList = z.array(anything).max(500, { error: 'There can be at most 500 entries', abort: true });

/** What a register leaves in the place of something that it doesn't know. It is refused, but silences no rule. */
const unknown = z.literal(null).refine(() => false);
const unknownChoice = z.literal(['', null]).refine(() => false);
/** Texts, those that are read from numbers too, have their own words for an empty one. */
const isText = ({ def }: z.ZodType) => def.type === 'string' || def.type === 'pipe';

/** What the e-KYC leaves of an Aadhaar number, or the number as it was typed. */
export const aadhaarReference = z.union([z.object({ maskedAadhaar: text, advRef: text }), text]);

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

/**
 * A value's own rules by field id, where the field's type does not say enough. What is written as "list.id" holds in the
 * entries of that list alone, and goes before what is said of the id. An id that no field bears is an answer that stored
 * applications may still hold.
 */
export type Formats = [schema: z.ZodType, ids: string[]][];

export interface Answers {
  formats?: Formats;
  /** The answers that must be there, also as "list.id". Without one of them no rule is asked. */
  required?: string[];
  /** What the fields of a type hold in this form, if it isn't the usual. */
  kinds?: Partial<typeof KINDS>;
  /** Lists whose entries may be undefined: callbacks can write into the second one before there is a first. */
  sparse?: string[];
}

/** The schema of a form's answers, each by itself: an entry for each field and each id of `formats`. */
export function answersSchema(subforms: Subform[], { formats = [], required = [], kinds, sparse = [] }: Answers) {
  const own = new Map(formats.flatMap(([schema, ids]) => ids.map((id) => [id, schema] as const)));
  const mustBeThere = new Set(required);
  const optional = new Map<z.ZodType, z.ZodType>();
  const unlessAbsent = (schema: z.ZodType) => {
    if (!optional.has(schema)) optional.set(schema, schema.optional());
    return optional.get(schema)!;
  };

  const kindOf = (field: Field): z.ZodType => {
    if (field.type !== 'object') return { ...KINDS, ...kinds }[field.type];
    const record = z.object(shapeOf(field.fields ?? [], field.id));
    if (!field.multiple) return record;
    const list = z.array(sparse.includes(field.id) ? record.nullish() : record);
    return shortList.pipe(field.fewest ? list.min(...field.fewest) : list);
  };
  const seen = new Set<string>();
  const shapeOf = (fields: Field[], list?: string) => {
    const shape = fields.map((field): [string, z.ZodType] => {
      const schema = own.get(`${list}.${field.id}`) ?? own.get(field.id) ?? kindOf(field);
      return [field.id, field.told ? schema.or(isText(schema) ? unknown : unknownChoice) : schema];
    });
    for (const [id] of shape) seen.add(id);
    for (const [id, schema] of own) {
      const isStored = list ? id.startsWith(`${list}.`) : !seen.has(id) && !id.includes('.');
      const key = id.slice(id.indexOf('.') + 1);
      if (isStored && !shape.some(([known]) => known === key)) shape.push([key, schema]);
    }
    return Object.fromEntries(
      shape.map(([id, schema]) => [id, mustBeThere.has(list ? `${list}.${id}` : id) ? schema : unlessAbsent(schema)]),
    );
  };
  return z.object(shapeOf(subforms.flatMap(({ fields }) => fields))).superRefine(refuseUnstorable);
}

type Schemas = Record<string, z.ZodType>;

/** The schemas of the answers in a record, or in each entry of a list. */
export const schemasIn = (schema: unknown): Schemas => {
  if (schema instanceof z.ZodOptional || schema instanceof z.ZodNullable) return schemasIn(schema.unwrap());
  if (schema instanceof z.ZodArray) return schemasIn(schema.element);
  if (schema instanceof z.ZodPipe) return schemasIn(schema.out);
  return schema instanceof z.ZodObject ? schema.shape : {};
};
