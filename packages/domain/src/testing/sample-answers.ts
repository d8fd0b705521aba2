import type { FieldConfig, FormValues, Option } from '../form-model/types.ts';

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

/** Made-up answers of the kinds that the fields store; some fields have none, lists have two entries. */
export function sampleAnswers(fields: FieldConfig[], random: () => number): FormValues {
  const answerOf = ({ type, options, fields = [], multiple }: FieldConfig): unknown => {
    if (type === 'object') {
      const record = () => sampleAnswers(fields, random);
      return multiple ? [record(), record()] : record();
    }
    if (random() < 0.1) return undefined;
    const offered = typeof options === 'function' ? options({}, 'none.0') : options;
    const answers = offered ? (Array.isArray(offered) ? offered : FETCHED) : (ANSWERS[type] ?? []);
    const answer = answers[Math.floor(random() * answers.length)];
    const isList = multiple || type === 'multi-select';
    return isList && answer !== undefined ? [answer] : answer;
  };
  const answers = fields.map((field) => [field.id, answerOf(field)] as const);
  return Object.fromEntries(answers.filter(([, answer]) => answer !== undefined));
}
