import { calculateAge, readDate } from './dates.ts';
import type { FormValues } from './types.ts';

interface Asked {
  id: string;
  age?: string;
  fields?: Asked[];
}

/** The fields that tell how old somebody is, by those that tell when they were born. */
export const agesIn = (fields: Asked[]): Map<string, string> =>
  new Map(fields.flatMap(({ id, age, fields = [] }) => [...(age ? [[id, age] as const] : []), ...agesIn(fields)]));

/** How old somebody is today, written as it was before. What people have typed themselves stays. */
export function ageOfToday(birthDate: unknown, former: unknown): unknown {
  const { year, month } = calculateAge(birthDate);
  if (typeof former === 'number') return year;
  return typeof former === 'string' && former.includes('year') ? month() : former;
}

/** The same answers, with everybody as old as they are today. Without a birth date nobody knows better. */
export function withAgesOfToday(answers: FormValues, fields: Asked[]): FormValues {
  const today = { ...answers };
  for (const { id, age, fields: inner } of fields) {
    const answer = answers[id];
    if (inner && Array.isArray(answer)) today[id] = answer.map((entry) => withAgesOfToday(entry ?? {}, inner));
    else if (age && age in answers && readDate(answer)) today[age] = ageOfToday(answer, answers[age]);
  }
  return today;
}
