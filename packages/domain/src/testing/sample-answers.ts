/*
 * Makes up answers for whole forms. One function lists the candidates for a single field, the
 * other walks the fields, goes into records by calling itself, and picks one candidate with the
 * random source that belongs to the field's id. The caller's sources thus decide whether a run can
 * be repeated.
 */
import type { EntryPath, FieldConfig, FormValues, Option } from '../form-model/types.ts';
import type { Random } from './random.ts';

const option = (value: string): Option => ({ value, label: { en: value } });

/** What forms tell apart in the server's lists, and one code that they don't. */
const FETCHED = ['ST34', 'AR01', 'AR02', 'AR03', 'UID01', 'UID02', 'UID03', '97', '5'].map(option);

const ANSWERS: Partial<Record<FieldConfig['type'], unknown[]>> = {
  string: ['', 'Asha Devi', '9876543210'],
  number: [0, 17, 40],
  year: [2020],
  date: ['2009-05-01T00:00:00.000Z', '2015-05-01T00:00:00.000Z', '2025-05-01T00:00:00.000Z'],
  checkbox: [true, false],
  file: [{ mimeType: 'application/pdf' }],
  image: [{ mimeType: 'image/png' }],
  area: [option('5 Acre')],
  'aadhaar-ekyc': [{ maskedAadhaar: 'XXXXXXXX1234', advRef: '1' }],
};

/** Made-up answers to a field, of the kind that it stores. */
export function answersTo({ type, options, multiple }: FieldConfig, answers: FormValues = {}, entry?: EntryPath) {
  const offered = typeof options === 'function' ? options(answers, entry) : options;
  // Options that are neither missing nor a list come from the server, so the fixed codes stand in
  // for them.
  const found = offered ? (Array.isArray(offered) ? offered : FETCHED) : (ANSWERS[type] ?? []);
  // Each candidate becomes a list of one: a and b give [a] and [b], not [a, b].
  return multiple || type === 'multi-select' ? found.map((answer) => [answer]) : found;
}

/** Made-up answers to all fields; some have none, lists have two entries. */
export function sampleAnswers(fields: FieldConfig[], randomOf: (id: string) => Random): FormValues {
  const answerOf = (field: FieldConfig): unknown => {
    if (field.type === 'object') {
      const record = () => sampleAnswers(field.fields ?? [], randomOf);
      return field.multiple ? [record(), record()] : record();
    }
    const random = randomOf(field.id);
    if (random() < 0.1) return undefined;
    const answers = answersTo(field, {}, 'none.0');
    // With no candidates the index is 0 and the answer undefined, which the filter below drops
    // like a skipped one.
    return answers[Math.floor(random() * answers.length)];
  };
  const answers = fields.map((field) => [field.id, answerOf(field)] as const);
  return Object.fromEntries(answers.filter(([, answer]) => answer !== undefined));
}
