import type { FieldType, Option, StoredFile } from '../form-model/types.ts';
import type { ShownField } from './shown-form.ts';
import { answerOf, dayOf, saysTheSame } from './typed.ts';

/** A share such as a third has more digits than anybody reads. */
const inFewDigits = (number: number) => String(Number(number.toFixed(4)));

function written(type: FieldType, answer: unknown): string {
  if (Array.isArray(answer)) return answer.map((each) => written(type, each)).join(type === 'string' ? '\n' : ', ');
  if (type === 'date') return dayOf(answer);
  if (typeof answer === 'number') return inFewDigits(answer);
  const { label, maskedAadhaar, filename } = Object(answer) as Partial<Option & StoredFile & { maskedAadhaar: string }>;
  return label?.en ?? maskedAadhaar ?? filename ?? String(answer ?? '');
}

/**
 * What stands in a field's input, or is read where it is locked. What somebody is typing stands as it was typed, blanks
 * and all, as long as the answer says the same: a handler may have written another one.
 */
export function textOf({ config, value, typed }: ShownField): string {
  const isTyping = typeof typed === 'string' && saysTheSame(config, value, answerOf(config, typed));
  return isTyping ? typed : written(config.type, value);
}
