import { pathIn, withValue } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import type { FieldInForm } from './fields-in-form.ts';
import { answersTo } from './sample-answers.ts';

/** More tries find nothing more. */
const TRIES = 400;

/** The answers as a condition reads them; whatever it asks for in vain is added to `missing`. */
function watch(answers: object, missing: Set<string>, at = ''): FormValues {
  return new Proxy(answers as FormValues, {
    get(record, key) {
      const answer = Reflect.get(record, key);
      if (typeof key === 'symbol' || (Array.isArray(record) && !/^\d+$/.test(key))) return answer;
      if (answer === undefined) missing.add(at + key);
      return typeof answer === 'object' && answer !== null ? watch(answer, missing, `${at}${key}.`) : answer;
    },
  });
}

/** More answers, and the field that they were given at. */
type Step = [answers: FormValues, at: FieldInForm];

/**
 * The few answers that lead a person to each field: whatever its conditions ask for is answered where it shows, until
 * the field does. Fields that never show have none.
 */
export function waysTo(fields: FieldInForm[]): Map<FieldInForm, FormValues> {
  const byPath = new Map(fields.map((found) => [pathIn(found.entry, found.field.id), found]));

  /** The same with each answer that can be given at the path, or to what its options depend on. */
  function answeredAt(path: string, answers: FormValues): Step[] {
    const at = byPath.get(path);
    if (!at) return [];
    const { field, entry } = at;
    if (field.type === 'object') return [[withValue(answers, path, field.multiple ? [{}] : {}), at]];
    const missing = new Set<string>();
    const offered = answersTo(field, watch(answers, missing), entry);
    if (offered.length > 0) return offered.map((answer) => [withValue(answers, path, answer), at]);
    return [...missing].flatMap((each) => answeredAt(each, answers));
  }

  function wayTo(field: FieldInForm): FormValues | undefined {
    let tries = 0;
    const seek = (answers: FormValues, toShow: FieldInForm[]): FormValues | undefined => {
      if (++tries > TRIES) return undefined;
      let missing = new Set<string>();
      const isHidden = ({ isShown }: FieldInForm) => {
        missing = new Set();
        return !isShown(watch(answers, missing));
      };
      if (!toShow.some(isHidden)) return answers;
      // Conditions stop at what speaks against the field: they have read it last.
      for (const path of [...missing].reverse()) {
        for (const [more, at] of answeredAt(path, answers)) {
          // A correction hides what it closes, although it is answered.
          const way = seek(more, at.field.hidden === true ? toShow : [...toShow, at]);
          if (way) return way;
        }
      }
      return undefined;
    };
    return seek(field.entry === undefined ? {} : withValue({}, field.entry, {}), [field]);
  }

  const ways = fields.map((field) => [field, wayTo(field)] as const);
  return new Map(ways.filter((pair): pair is [FieldInForm, FormValues] => pair[1] !== undefined));
}
