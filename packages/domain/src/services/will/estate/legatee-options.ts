import { choice, type Scope } from '../../../form-kit/scope.ts';
import type { FormValues, Option } from '../../../form-model/types.ts';

/** By type of legatee, the field that names them. */
const NAMES: Record<string, string> = {
  individual: 'individualName',
  trust: 'trustName',
  ngo: 'nameOfNGO',
  'non-profit-making-company': 'companyName',
  'institution-body': 'institutionName',
  others: 'specifyDetailOfotherTypeOfLegatee',
};

/** Everybody whom the form names as a legatee, namesakes and those without a name yet included. */
export const allLegatees = ({ form }: Scope): Option[] =>
  ((form.detailsOfLegatees || []) as (FormValues | undefined)[]).flatMap((legatee) => {
    const field = NAMES[choice(legatee?.typeOfLegatee) ?? ''];
    // Another type of legatee leaves null, which no share could hold as a name.
    const name = field && ((legatee![field] ?? undefined) as string);
    return field ? [{ value: name!, label: { en: name! } }] : [];
  });

export const namedLegatees = (scope: Scope) => allLegatees(scope).filter(({ value }) => value);
