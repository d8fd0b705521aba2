import type { Option } from '../form-model/types.ts';

function meaningOf(answer: unknown): unknown {
  if (answer === null || answer === '') return undefined;
  if (typeof answer !== 'object') return answer;
  if (Array.isArray(answer)) return answer.length > 0 ? answer.map(meaningOf) : undefined;
  const { advRef, id, value, label } = answer as { advRef?: string; id?: string } & Partial<Option>;
  const entry = () => Object.entries(answer).map(([key, inner]) => [key, meaningOf(inner)] as const);
  if (value !== undefined) return `${value} ${label?.en}`;
  return advRef ?? id ?? Object.fromEntries(entry().sort(([one], [other]) => (one < other ? -1 : 1)));
}

/** What an answer says: digits and file names are only its words, and there are several ways to say nothing. */
export const saidBy = (answer: unknown): string | undefined => JSON.stringify(meaningOf(answer));

/** The same with the question that it answers. */
export const keyOf = (id: string, answer: unknown) => `${id} ${saidBy(answer)}`;

export const isSame = (one: unknown, other: unknown) => one === other || saidBy(one) === saidBy(other);
