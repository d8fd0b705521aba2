import { is } from '../../../form-kit/conditions.ts';
import { entries, type Field, type Subform, select } from '../../../form-kit/fields.ts';
import type { Handler } from '../../../form-kit/handlers.ts';
import { moved, neededWhen, shownWhen } from '../../../form-kit/revise.ts';
import { demands } from '../../../form-kit/rules.ts';
import { individual } from './individual.ts';
import { company, institution, ngo, otherLegatee, trust } from './organisations.ts';

/** What depends on another answer of the legatee doesn't ask for the type as well, but for the given fields. */
const ofType = (type: string, fields: Field[], named?: string[]) => {
  const isOfType = is('typeOfLegatee', type);
  return neededWhen(isOfType, shownWhen(isOfType, fields, named));
};

const forgetsTheRest: Handler = (editor) => {
  for (const id of Object.keys(editor.here)) if (id !== 'typeOfLegatee') editor.set(id, null);
};

const legateeFields = (atOnce?: true): Field[] => [
  select(
    'typeOfLegatee',
    'Type of Legatee',
    {
      individual: 'Individual',
      trust: 'Trust',
      ngo: 'NGO',
      'non-profit-making-company': 'Non-profit making company',
      'institution-body': 'Insitution/Body',
      others: 'Others',
    },
    { needed: 'Please specify the type of legatee.', onChange: forgetsTheRest },
  ),
  ...ofType('individual', individual(), ['individualCategory']),
  ...ofType('trust', trust()),
  ...ofType('ngo', ngo(atOnce)),
  ...ofType('non-profit-making-company', company(atOnce)),
  ...ofType('institution-body', institution()),
  ...ofType('others', otherLegatee()),
];

/** Everybody who inherits by a will that is written in the form. */
export const legatees = (atOnce?: true): Subform => ({
  id: 'details-of-legatees-for-filling-form',
  name: 'Legatee Details',
  fields: [
    entries('detailsOfLegatees', 'Legatee Details', legateeFields(atOnce), {
      optional: true,
      needed: 'Please provide details of legatees.',
      asks: [demands(moved(legateeFields(), 'trustCurrentAddress', 'trustChairpersonName'))],
    }),
  ],
});
