export { FormSession } from './form-session.ts';
export type { Issue } from './issues.ts';
export type { ShownField, ShownStep } from './shown-form.ts';
export { dayOf } from './typed.ts';
