import { z } from 'zod';
import type { EntryPath, FieldConfig, ServiceConfig } from '../form-model/types.ts';

/** A field with what surrounds it in its form. */
export interface Place {
  field: FieldConfig;
  /** Subform, lists and field, for a person to find it. */
  where: string;
  /** The first entry of the list that the field stands in. */
  entry?: EntryPath;
  /** All fields whose answers stand in the same record, and the schemas of that record. */
  siblings: FieldConfig[];
  schemas: Record<string, z.ZodType>;
}

export const pathOf = (id: string, entry?: EntryPath) => (entry === undefined ? id : `${entry}.${id}`);

export const schemasIn = (schema: unknown): Place['schemas'] => {
  if (schema instanceof z.ZodOptional || schema instanceof z.ZodNullable) return schemasIn(schema.unwrap());
  if (schema instanceof z.ZodArray) return schemasIn(schema.element);
  return schema instanceof z.ZodObject ? schema.shape : {};
};

type Around = Omit<Place, 'field'>;

const placesIn = (fields: FieldConfig[], { where, ...around }: Around): Place[] =>
  fields.flatMap((field) => {
    const place = { field, where: `${where} / ${field.id}`, ...around };
    const inner = {
      where: place.where,
      entry: field.multiple ? `${pathOf(field.id, around.entry)}.0` : around.entry,
      siblings: field.fields ?? [],
      schemas: schemasIn(around.schemas[field.id]),
    };
    return [place, ...placesIn(inner.siblings, inner)];
  });

/** All fields of a service, those of lists included. */
export function placesOf({ formConfig: { subforms }, validationSchema }: ServiceConfig): Place[] {
  const around = { siblings: subforms.flatMap(({ fields }) => fields), schemas: schemasIn(validationSchema) };
  return subforms.flatMap(({ id, fields }) => placesIn(fields, { where: id, ...around }));
}
