import { ids } from '../../../form-kit/ids.ts';
import { choice, isMissing, type Scope } from '../../../form-kit/scope.ts';
import type { FormValues, Option } from '../../../form-model/types.ts';

/** By type of legatee: the field of the name, then those of numbers, of which the first that is known counts. */
const FIELDS = new Map(
  Object.entries({
    individual: ids`individualName individualAadharNumber individualMobileNumber`,
    trust: ids`trustName trustRegistrationNumber`,
    ngo: ids`nameOfNGO darpanUniqueIdOfNGO`,
    'non-profit-making-company': ids`companyName companyRegistrationNumber`,
    'institution-body': ids`institutionName institutionRegistrationNumber institutionContactNumber`,
    others: ids`specifyDetailOfotherTypeOfLegatee contactNumberOtherTypeOfLegatee`,
  }),
);

/** A name or a number as people read it. */
function written(answer: unknown) {
  const told = (answer as { maskedAadhaar?: unknown } | null | undefined)?.maskedAadhaar ?? answer;
  return isMissing(told) || typeof told === 'object' ? undefined : String(told);
}

/** How a legatee may be called, from the name alone to the name with the whole number. */
function titlesOf(legatee: FormValues): string[] {
  const [name, ...numbers] = (FIELDS.get(choice(legatee.typeOfLegatee)!) ?? []).map((id) => written(legatee[id]));
  if (!name) return [];
  const number = numbers.find(Boolean);
  const marks = number ? [number.slice(-4), number] : ['without a number'];
  return [name, ...marks.map((mark) => `${name} (${mark})`)];
}

export const asLegatee = (title: string): Option => ({ value: title, label: { en: title } });

/** Those whom the form names as legatees. Namesakes are told apart by their numbers, so that each can be chosen alone. */
export function legatees({ form }: Scope): Option[] {
  const named = ((form.detailsOfLegatees ?? []) as FormValues[])
    .filter(Boolean)
    .map(titlesOf)
    .filter(({ length }) => length > 0);
  const bearers = new Map<string, number>();
  for (const titles of named) for (const title of new Set(titles)) bearers.set(title, (bearers.get(title) ?? 0) + 1);
  const isOwn = (title: string) => bearers.get(title) === 1;
  const chosen = new Set(named.map((titles) => titles.find(isOwn) ?? titles.at(-1)!));
  return [...chosen].map(asLegatee);
}
