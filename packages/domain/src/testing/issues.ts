import type { z } from 'zod';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import { plainErrors } from '../records/plain-errors.ts';

/** Answers of selects, by the chosen values. */
export const chosen = (values: Record<string, string>): FormValues =>
  Object.fromEntries(Object.entries(values).map(([id, value]) => [id, { value, label: { en: value } }]));

/** What a schema finds wrong, in the words that people read. */
export const issuesIn = (schema: z.ZodType, value: unknown): string[] =>
  (schema.safeParse(value, { error: plainErrors }).error?.issues ?? []).map(
    ({ path, message }) => `${path.join('.')}: ${message}`,
  );

/** The same, as far as it is about the answers to one subform. */
export function issuesAt({ formConfig, validationSchema }: ServiceConfig, subform: string, answers: FormValues) {
  const ids = formConfig.subforms.find(({ id }) => id === subform)!.fields.map(({ id }) => id);
  return issuesIn(validationSchema, answers).filter((issue) => ids.includes(issue.split(/[.:]/)[0]!));
}
