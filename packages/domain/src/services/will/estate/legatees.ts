import { ids } from '../../../form-kit/ids.ts';
import { choice, isMissing, type Scope } from '../../../form-kit/scope.ts';
import type { FormValues, Option } from '../../../form-model/types.ts';

/** By type of legatee: the field of the name, then those of numbers, of which the first that is known counts. */
const FIELDS: Record<string, string[]> = {
  individual: ids`individualName individualAadharNumber individualMobileNumber`,
  trust: ids`trustName trustRegistrationNumber`,
  ngo: ids`nameOfNGO darpanUniqueIdOfNGO`,
  'non-profit-making-company': ids`companyName companyRegistrationNumber`,
  'institution-body': ids`institutionName institutionRegistrationNumber institutionContactNumber`,
  others: ids`specifyDetailOfotherTypeOfLegatee contactNumberOtherTypeOfLegatee`,
};

/** How a legatee may be called, from the name alone to the name with the whole number. */
function titlesOf(legatee: FormValues): string[] {
  const [name, ...numbers] = (FIELDS[choice(legatee.typeOfLegatee) ?? ''] ?? []).map((id) => legatee[id]);
  if (isMissing(name)) return [];
  const number = numbers.find((each) => !isMissing(each));
  const written = String((number as { maskedAadhaar?: string })?.maskedAadhaar ?? number);
  const marks = number === undefined ? ['without a number'] : [written.slice(-4), written];
  return [`${name}`, ...marks.map((mark) => `${name} (${mark})`)];
}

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
  return [...chosen].map((title) => ({ value: title, label: { en: title } }));
}
