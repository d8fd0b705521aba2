import type { z } from 'zod';
import type { Rule } from '../form-kit/rules.ts';
import { scopeAt } from '../form-kit/scope.ts';
import type { FormValues } from '../form-model/types.ts';
import { plainErrors } from '../records/plain-errors.ts';

/** Answers of selects, by the chosen values. */
export const chosen = (values: Record<string, string>): FormValues =>
  Object.fromEntries(Object.entries(values).map(([id, value]) => [id, { value, label: { en: value } }]));

/** What the rule reports, in order: "wifeName: Name of wife is required". */
export function issuesOf(rule: Rule, values: FormValues): string[] {
  const issues: string[] = [];
  rule(scopeAt(values), (path, message) => issues.push(`${path}: ${message}`));
  return issues;
}

/** What a schema finds wrong, in the words that people read. */
export const issuesIn = (schema: z.ZodType, value: unknown): string[] =>
  (schema.safeParse(value, { error: plainErrors }).error?.issues ?? []).map(
    ({ path, message }) => `${path.join('.')}: ${message}`,
  );
