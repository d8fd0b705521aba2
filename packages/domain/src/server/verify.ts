import { readDate } from '../form-model/dates.ts';
import type { FieldType, FormValues, Option, StoredFile } from '../form-model/types.ts';
import { choicesOf } from '../form-session/choices.ts';
import type { ShownField } from '../form-session/shown-form.ts';
import type { Ekyc, Known } from './known.ts';

const FILES: FieldType[] = ['file', 'image', 'video-kyc', 'video-input'];

/** The same thing as the server knows it: a browser can send other labels, digits or names. */
function find<Item>(items: Item[], isMeant: (item: Item) => boolean, message: string): Item {
  const found = items.find(isMeant);
  if (!found) throw new Error(message);
  return found;
}

/** An answer that somebody gave, as the server knows it. Fails with words for people where it knows no such thing. */
export async function verify(field: ShownField, answers: FormValues, known: Known): Promise<unknown> {
  const { value } = field;
  const { type, options, multiple } = field.config;
  if (options) {
    const offered = await choicesOf(field, answers, known.api);
    const choose = (chosen: Option) => find(offered, (each) => each.value === chosen.value, 'Please choose again');
    return Array.isArray(value) ? value.map(choose) : choose(value as Option);
  }
  if (type === 'aadhaar-ekyc') {
    const isMeant = ({ advRef }: Ekyc) => advRef === (value as Ekyc).advRef;
    const { maskedAadhaar, advRef } = find(known.ekycs, isMeant, 'Please verify this Aadhaar number again');
    return { maskedAadhaar, advRef };
  }
  if (FILES.includes(type) && known.uploads) {
    return find(known.uploads, ({ id }) => id === (value as StoredFile).id, 'Please upload this again');
  }
  if (type === 'area') return { value: (value as Option).value, label: { en: (value as Option).value } };
  // No browser sends one, and whatever asks when something was would ask nothing.
  if (type === 'date' && !readDate(value)) throw new Error('Please enter this date again');
  // Only a registered record has something else in the place of a typed text.
  const isTyped = multiple ? Array.isArray(value) : typeof value === 'string';
  if (type === 'string' && !isTyped) throw new Error('Please type this again');
  return value;
}
