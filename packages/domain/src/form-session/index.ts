export { FormSession } from './form-session.ts';
export type { Issue } from './issues.ts';
export { captionOf, type ShownField, type ShownStep, titleOf } from './shown-form.ts';
export { textOf } from './text-of.ts';
export { dayOf } from './typed.ts';
