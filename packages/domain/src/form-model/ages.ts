import { calculateAge, readDate } from './dates.ts';
import type { FormValues } from './types.ts';

interface Asked {
  id: string;
  age?: string;
  fields?: Asked[];
}

/** The same answers, with everybody as old as they are today. Without a birth date nobody knows better. */
export function withAgesOfToday(answers: FormValues, fields: Asked[]): FormValues {
  const today = { ...answers };
  for (const { id, age = '', fields: inner } of fields) {
    const answer = answers[id];
    const former = answers[age];
    if (inner && Array.isArray(answer)) today[id] = answer.map((entry) => withAgesOfToday(entry ?? {}, inner));
    else if ((former || former === 0) && readDate(answer)) {
      const { year, month } = calculateAge(answer);
      today[age] = String(former).includes('year') ? month() : year;
    }
  }
  return today;
}
