import type { FieldType, FormConfig } from '../form-model/types.ts';
import { parentsOf } from './fetched-choices.ts';
import { fieldsOf, type ShownField, type ShownStep } from './shown-form.ts';

export interface Place {
  step: ShownStep;
  field: ShownField;
}

export const placesOf = (steps: ShownStep[]): Place[] =>
  steps.flatMap((step) => fieldsOf([step]).map((field) => ({ step, field })));

const isOpen = ({ field: { disabled, config } }: Place) =>
  !disabled &&
  config.type !== 'heading' &&
  (config.type !== 'object' || (config.multiple === true && !config.disableMultipleAppendAndDelete));

/** The index of the place itself or, where it doesn't show, of the last one before it. */
function indexOf({ steps, subforms }: FormConfig, places: Place[], path: string): number {
  const ids = steps.flatMap((step) => step.subforms);
  let fields = ids.flatMap((id) => subforms.find((subform) => subform.id === id)?.fields ?? []);
  let prefix = '';
  let index = -1;
  for (const key of path.split('.')) {
    const isEntry = /^\d+$/.test(key);
    const at = isEntry ? -1 : fields.findIndex(({ id }) => id === key);
    if (at >= 0) {
      const itself = places.findIndex(({ field }) => field.path === prefix + key);
      if (itself < 0) {
        const before = new Set(fields.slice(0, at).map(({ id }) => prefix + id));
        const isBefore = ({ field }: Place) => before.has(prefix + field.path.slice(prefix.length).split('.')[0]);
        return Math.max(
          index,
          places.findLastIndex((place) => place.field.path.startsWith(prefix) && isBefore(place)),
        );
      }
      index = itself;
      fields = fields[at]!.fields ?? [];
    } else if (!isEntry) return index;
    prefix += `${key}.`;
  }
  return index;
}

/** The answer that a list waits for: nobody can choose from it before. */
function awaitedBy({ config, entry }: ShownField, places: Place[]): string | undefined {
  const answers = parentsOf(config, entry).map(
    (path) => [path, places.find(({ field }) => field.path === path)?.field.value] as const,
  );
  if (config.query?.enabled?.(Object.fromEntries(answers), entry) !== false) return undefined;
  return answers.find(([, answer]) => !answer)?.[0];
}

const BRINGS_TEXTS: FieldType[] = ['checkbox', 'action', 'aadhaar-ekyc'];

/**
 * Where people can mend what is wrong at a path: there, or at the nearest open question before it. A locked text came
 * with a box, with an Aadhaar number, or with the number above a button: another one is the way out.
 */
export function placeToMend(form: FormConfig, places: Place[], path: string): Place | undefined {
  const [top] = path.split('.');
  if (!form.subforms.some(({ fields }) => fields.some(({ id }) => id === top))) return undefined;
  const index = indexOf(form, places, path);
  const place = places[index];
  if (place && isOpen(place)) {
    const awaited = awaitedBy(place.field, places);
    return awaited ? placeToMend(form, places, awaited) : place;
  }
  const open = places.slice(0, Math.max(0, index)).filter(isOpen);
  if (place?.field.path === path && place.field.config.type === 'string' && place.field.value) {
    const at = open.findLastIndex(({ step, field }) => step === place.step && BRINGS_TEXTS.includes(field.config.type));
    const bringer = open[at]?.field.config.type === 'action' ? open[at - 1] : open[at];
    if (bringer) return bringer;
  }
  return open.at(-1) ?? places.find(isOpen);
}
