import { ids } from '../../../form-kit/ids.ts';
import { choice, isMissing, type Scope } from '../../../form-kit/scope.ts';
import type { FormValues, Option } from '../../../form-model/types.ts';

/** By type of legatee: the field of the name, then those of the numbers that tell namesakes apart. */
const FIELDS: Record<string, string[]> = {
  individual: ids`individualName individualAadharNumber individualMobileNumber`,
  trust: ids`trustName trustRegistrationNumber`,
  ngo: ids`nameOfNGO darpanUniqueIdOfNGO`,
  'non-profit-making-company': ids`companyName companyRegistrationNumber`,
  'institution-body': ids`institutionName institutionRegistrationNumber institutionContactNumber`,
  others: ids`specifyDetailOfotherTypeOfLegatee contactNumberOtherTypeOfLegatee`,
};

/** An Aadhaar number that e-KYC verified shows its end alone. */
const endOf = (number: unknown) => String((number as { maskedAadhaar?: string }).maskedAadhaar ?? number).slice(-4);

function nameAndEnd(legatee: FormValues): [name: string, end?: string][] {
  const [name, ...numbers] = (FIELDS[choice(legatee.typeOfLegatee) ?? ''] ?? []).map((id) => legatee[id]);
  const number = numbers.find((each) => !isMissing(each));
  return isMissing(name) ? [] : [[String(name), number === undefined ? undefined : endOf(number)]];
}

/** Those whom the form names as legatees; of one name, each with the end of an own number. */
export function legatees({ form }: Scope): Option[] {
  const named = ((form.detailsOfLegatees ?? []) as FormValues[]).flatMap(nameAndEnd);
  const hasNamesake = (name: string) => named.filter(([other]) => other === name).length > 1;
  const titles = named.map(([name, end]) => (end && hasNamesake(name) ? `${name} (${end})` : name));
  return [...new Set(titles)].map((title) => ({ value: title, label: { en: title } }));
}
