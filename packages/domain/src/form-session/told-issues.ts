import { REQUIRED } from '../records/plain-errors.ts';
import { type Issue, VERIFY_AGAIN } from './issues.ts';
import type { Place, Places } from './places.ts';
import { isAnswered, type ShownField, type ShownStep } from './shown-form.ts';
import { misreadIn } from './typed.ts';

/** What people read of an issue at the field in which they can mend it. */
function messageAt({ path, config, value }: ShownField, issue: Issue, missed?: ShownField): string {
  const misread = misreadIn(config.type, value);
  if (misread) return misread;
  // What a button should have fetched is missed there, and may have no name.
  if (config.type === 'action' && issue.message === REQUIRED) return `Please press "${config.label?.en}"`;
  // Another answer can have taken away what the e-KYC has told.
  const isGone = missed && missed.path !== path && !isAnswered(missed.value);
  return config.type === 'aadhaar-ekyc' && value && isGone ? VERIFY_AGAIN : issue.message;
}

/**
 * The issues as people are told of them in some steps, or in the whole form: each field in which they can mend something
 * once, what no field asks for by its own path.
 */
export function toldIssues(places: Places, issues: Issue[], steps?: ShownStep[]): Issue[] {
  const told = new Map<string, Issue[]>();
  for (const issue of issues) {
    const at = places.toMend(issue.path)?.field.path ?? '';
    if (!steps || places.at(issue.path)) told.set(at, [...(told.get(at) ?? []), issue]);
  }
  const isAsked = ({ step }: Place) => !steps || steps.some(({ config }) => config === step.config);
  const atFields = places.all.filter(isAsked).flatMap(({ field }) => {
    const own = told.get(field.path) ?? [];
    // While an answer is missing, those that it would bring say nothing.
    const issue = own.find(({ path }) => path === field.path) ?? own[0];
    return issue ? { path: field.path, message: messageAt(field, issue, places.at(issue.path)?.field) } : [];
  });
  return [...atFields, ...(told.get('') ?? [])];
}
