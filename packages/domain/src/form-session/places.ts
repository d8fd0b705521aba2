import { fieldsOf, type ShownField, type ShownStep } from './shown-form.ts';

export interface Place {
  step: ShownStep;
  field: ShownField;
}

export const placesOf = (steps: ShownStep[]): Place[] =>
  steps.flatMap((step) => fieldsOf([step]).map((field) => ({ step, field })));

/** What nobody can type is filled in by the field above it: an Aadhaar number, or the button of a look-up. */
export function placeToMend(places: Place[], path: string): Place | undefined {
  const at = places.findLastIndex(({ field }) => `${path}.`.startsWith(`${field.path}.`));
  const above = places.slice(0, at + 1).filter(({ step }) => step === places[at]?.step);
  return above.findLast(({ field }) => !field.disabled && field.config.type !== 'heading');
}
