import { calculateMarriageSolemnizedDate } from '../form-model/dates.ts';
import type { Option } from '../records/values.ts';
import { choice, isMissing, type Scope } from './scope.ts';

/** A question about the answers around a field: whether it shows, is disabled, or must be answered. */
export interface Condition {
  (scope: Scope): boolean;
  /** It asks about the whole form, and needs no entry. */
  ofForm?: true;
}

export const always: Condition = () => true;
export const never: Condition = () => false;

/** The option chosen in the field `id` is one of `values`. */
export const is =
  (id: string, ...values: string[]): Condition =>
  ({ here }) =>
    values.includes(choice(here[id])!);

/** Which of the question's options is chosen, in their order: `const [isWithin, isOutside] = chosenIn(place)`. */
export const chosenIn = ({ id, options }: { id: string; options?: unknown }) =>
  (options as Option[]).map(({ value }) => is(id, value)) as [Condition, Condition, Condition, Condition, Condition];

export const has =
  (id: string): Condition =>
  ({ here }) =>
    !isMissing(here[id]);

export const not =
  (condition: Condition): Condition =>
  (scope) =>
    !condition(scope);

export const all =
  (...conditions: Condition[]): Condition =>
  (scope) =>
    conditions.every((condition) => condition(scope));

export const any =
  (...conditions: Condition[]): Condition =>
  (scope) =>
    conditions.some((condition) => condition(scope));

/** Asks about the whole form, from inside a list entry too. */
export const inForm = (condition: Condition): Condition =>
  Object.assign(({ form }: Scope) => condition({ form, here: form }), { ofForm: true as const });

export type Period = NonNullable<ReturnType<typeof calculateMarriageSolemnizedDate>>;

/** The date in `id` falls into one of the periods of marriage law; a date not yet given counts as today. */
export const inPeriod =
  (id: string, ...periods: Period[]): Condition =>
  ({ here }) =>
    periods.includes(calculateMarriageSolemnizedDate(here[id])!);
