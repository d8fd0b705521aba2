import { isInFuture } from '../form-model/dates.ts';
import { type FormValues, type Option, type ServiceConfig, WITHOUT_ANSWER } from '../form-model/types.ts';
import { plainErrors, REQUIRED } from '../records/plain-errors.ts';
import { withdrawnFrom } from './choices.ts';
import type { Correction } from './correction.ts';
import { isAnswered, type ShownField } from './shown-form.ts';
import { misreadIn } from './typed.ts';

export const VERIFY_AGAIN = 'Please verify this Aadhaar number again';

export interface Issue {
  path: string;
  message: string;
}

type Schema = ServiceConfig['validationSchema'];

const rules = new WeakMap<Schema, Schema>();

/** The rules of a schema, as if no answer had to be there. */
function rulesOf(schema: Schema): Schema {
  const known = rules.get(schema);
  if (known) return known;
  const shape = Object.entries(schema.shape).map(([id, answer]) => [id, answer.optional()]);
  const demandingNothing = schema.clone({ ...schema.def, shape: Object.fromEntries(shape) });
  rules.set(schema, demandingNothing);
  return demandingNothing;
}

/** What the schema refuses, but for what a correction closes. */
export function refusedBy(
  { validationSchema }: ServiceConfig,
  answers: FormValues,
  fields: ShownField[],
  correction?: Correction,
): Issue[] {
  // A registered answer of a wrong type would silence what is said of the others. So would the lack of a demanded one.
  const checked = Object.entries(answers).filter(([id, answer]) => {
    const schema = validationSchema.shape[id];
    return !correction?.isClosed(id) || !schema?.isOptional() || schema.safeParse(answer).success;
  });
  const ask = (schema: Schema): Issue[] => {
    const { error } = schema.safeParse(Object.fromEntries(checked), { error: plainErrors, jitless: true });
    const told = (error?.issues ?? []).map(({ path, message }) => ({ path: path.join('.'), message }));
    return told.filter(({ path }) => !correction?.isClosed(path));
  };
  const refused = ask(validationSchema);
  // The rules are silent while later steps lack an answer: people would learn at the very end what is wrong here.
  const accepted = new Set(fields.map(({ path }) => path));
  for (const { path } of refused) accepted.delete(path);
  return [...refused, ...ask(rulesOf(validationSchema)).filter(({ path }) => accepted.has(path))];
}

/** People put commas and blanks between digits, and write fractions. */
const AMOUNT = /^\.?\p{N}[\p{N} ,./]*$/u;

const isArea = ({ value }: Option, units: string[]) =>
  typeof value === 'string' &&
  units.some((unit) => value.endsWith(` ${unit}`) && AMOUNT.test(value.slice(0, -unit.length)));

/** What is wrong with an answer that the schema may take. */
export function missedIn(field: ShownField, answers: FormValues): Issue | undefined {
  const { path, config, value, required, disabled } = field;
  const { type, maxLength = Infinity, age, units } = config;
  if (disabled || WITHOUT_ANSWER.includes(type)) return undefined;
  const wrong = (message: string) => ({ path, message });
  if (!isAnswered(value)) return required ? wrong(REQUIRED) : undefined;
  const withdrawn = withdrawnFrom(field, answers).map(({ label }) => label?.en);
  if (withdrawn.length > 0) return wrong(`No longer offered: ${withdrawn.join(', ')}`);
  if (typeof value === 'string' && value.length > maxLength) return wrong(`At most ${maxLength} characters`);
  if (units && !isArea(value as Option, units)) return wrong(`Please enter an amount and one of: ${units.join(', ')}`);
  const misread = misreadIn(type, value);
  if (misread) return wrong(misread);
  return age && isInFuture(value) ? wrong('Please enter this date again') : undefined;
}
