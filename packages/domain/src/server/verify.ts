import { readDate } from '../form-model/dates.ts';
import { partsOf, valueAt, withValue } from '../form-model/paths.ts';
import type { FieldType, FormValues, Option, StoredFile } from '../form-model/types.ts';
import { choicesOf } from '../form-session/choices.ts';
import { parentsOf } from '../form-session/fetched-choices.ts';
import type { FormSession } from '../form-session/form-session.ts';
import type { Issue } from '../form-session/issues.ts';
import { fieldsOf, isAnswered, type ShownField } from '../form-session/shown-form.ts';
import type { Ekyc, Known } from './known.ts';
import { isSame, type Told } from './told.ts';

const FILES: FieldType[] = ['file', 'image', 'video-kyc', 'video-input'];

/** The same thing as the server knows it: a browser can send other labels, digits or names. */
function find<Item>(items: Item[], isMeant: (item: Item) => boolean, message: string): Item {
  const found = items.find(isMeant);
  if (!found) throw new Error(message);
  return found;
}

/** An answer that somebody gave, as the server knows it. Fails with words for people where it knows no such thing. */
async function verify(field: ShownField, answers: FormValues, known: Known): Promise<unknown> {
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

/** Writes what people gave as the server knows it. Gives back what it doesn't know. */
export async function verifyGiven(session: FormSession, known: Known, told: Told): Promise<Issue[]> {
  const { answers } = session;
  /** A registered place may not be offered any more. It stands as long as those above it do. */
  const isBrought = ({ config, entry, value }: ShownField) =>
    told.hasBrought(config.id, value) &&
    parentsOf(config, entry).every((path) => {
      const parent = valueAt(answers, path);
      return !isAnswered(parent) || told.hasBrought(partsOf(path)[1], parent);
    });
  // Of whom a record tells is not yet who applies.
  const mustBeKnown = (field: ShownField) => field.config.type === 'aadhaar-ekyc' || !isBrought(field);
  const given = fieldsOf(session.steps)
    .filter(({ config, value, disabled }) => !disabled && config.type !== 'object' && isAnswered(value))
    .filter(mustBeKnown);
  const outcomes = await Promise.all(
    given.map((field) =>
      verify(field, answers, known).then(
        (answer) => ({ answer }),
        ({ message }: Error) => ({ message }),
      ),
    ),
  );
  return given.flatMap(({ path, value }, index) => {
    const outcome = outcomes[index]!;
    if ('message' in outcome) return { path, message: outcome.message };
    if (!isSame(outcome.answer, value)) session.values = withValue(session.values, path, outcome.answer);
    return [];
  });
}
