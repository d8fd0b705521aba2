import { z } from 'zod';
import { pathIn } from '../form-model/paths.ts';
import type { EntryPath, FieldConfig, FieldType, FormValues } from '../form-model/types.ts';
import { tooMuch } from './refusal.ts';

const text = z.string();
const number = z.number();
const words = z.object({ en: text });
const choice = z.object({ value: text, label: words, description: words.optional() });
/** Legatees are offered before anybody has named them, too. */
const nameless = z.strictObject({ label: z.strictObject({}) });
const file = z.record(text, text);
const aadhaar = z.object({ maskedAadhaar: text, advRef: text });

/** Also what another form has told: an age in a text field, or the record of an Aadhaar number; a text for a choice. */
const KINDS: Record<FieldType, z.ZodType> = {
  string: z.union([text, number, aadhaar, z.array(text)]),
  number: z.union([number, text]),
  year: z.union([number, text]),
  date: text,
  checkbox: z.boolean(),
  select: z.union([choice, text]),
  radio: z.union([choice, text]),
  'async-combobox': z.union([choice, text]),
  'async-select': z.union([choice, text]),
  'multi-select': z.array(choice.or(nameless)),
  area: choice,
  file,
  image: file,
  'video-kyc': file,
  'video-input': file,
  'aadhaar-ekyc': aadhaar,
  object: z.never(),
  heading: z.never(),
  action: z.array(text),
  'simple-action': z.never(),
};

/** Nobody has more children or houses, and the richest are asked a fifth of these fields. */
const MOST_ENTRIES = 500;
const MOST_FIELDS = 10_000;

/** The answers of an application as they were sent, and nothing else of it: callbacks could fail on what no form stores. */
export function readAnswers(form: FieldConfig[], sent: unknown) {
  /** Where something else was sent. */
  const refused: string[] = [];
  let asked = 0;

  function read(fields: FieldConfig[], given: unknown, entry?: EntryPath): FormValues {
    asked += fields.length;
    if (asked > MOST_FIELDS) throw tooMuch();
    const record = Object(given) as FormValues;
    const answers: FormValues = {};
    for (const { id, type, fields: inner = [] } of fields) {
      const answer = record[id];
      if (answer === undefined) continue;
      const path = pathIn(entry, id);
      if (type === 'object' && Array.isArray(answer) && answer.length <= MOST_ENTRIES)
        answers[id] = answer.map((each, index) => read(inner, each, `${path}.${index}`));
      else if (type !== 'object' && (answer === null || answer === '')) answers[id] = answer;
      else {
        const { success, data } = KINDS[type].safeParse(answer);
        if (success) answers[id] = data;
        else refused.push(path);
      }
    }
    return answers;
  }
  return { answers: read(form, sent), refused };
}
