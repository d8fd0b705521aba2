import type { Rule } from '../form-kit/rules.ts';
import { scopeAt } from '../form-kit/scope.ts';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';

/** Answers of selects, by the chosen values. */
export const chosen = (values: Record<string, string>): FormValues =>
  Object.fromEntries(Object.entries(values).map(([id, value]) => [id, { value, label: { en: value } }]));

/** What the rule reports, in order: "wifeName: Name of wife is required". */
export function issuesOf(rule: Rule, values: FormValues): string[] {
  const issues: string[] = [];
  rule(scopeAt(values), (path, message) => issues.push(`${path}: ${message}`));
  return issues;
}

/** What is wrong with a whole application. */
export const issuesIn = ({ validationSchema }: ServiceConfig, values: FormValues): string[] =>
  (validationSchema.safeParse(values).error?.issues ?? []).map(({ path, message }) => `${path.join('.')}: ${message}`);
