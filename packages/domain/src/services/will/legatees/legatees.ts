/*
 * Builds the subform that lists a will's legatees as repeating entries, in which the first
 * question, the type of legatee, decides which questions follow. The questions for each type come
 * from the sibling modules and are wrapped in a condition on that answer, so a single entry
 * declares the fields of all six types side by side. Choosing another type empties the entry's
 * other answers.
 */
import { is } from '../../../form-kit/conditions.ts';
import { entries, type Field, type Subform, select } from '../../../form-kit/fields.ts';
import type { Handler } from '../../../form-kit/handlers.ts';
import { askedWhen, moved } from '../../../form-kit/revise.ts';
import { demands } from '../../../form-kit/rules.ts';
import { individual } from './individual.ts';
import { company, institution, ngo, otherLegatee, trust } from './organisations.ts';

const ofType = (type: string, fields: Field[], named?: string[]) => askedWhen(is('typeOfLegatee', type), fields, named);

/**
 * Sets null instead of removing the key, so an entry whose type was changed still has the ids of
 * its former answers. The type itself is spared, as it holds the new choice.
 */
const forgetsTheRest: Handler = (editor) => {
  for (const id of Object.keys(editor.here)) if (id !== 'typeOfLegatee') editor.set(id, null);
};

/**
 * Called twice by legatees(), once for the fields and once for the demands made of them, so a
 * question added here reaches both.
 */
const legateeFields = (): Field[] => [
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
  ...ofType('ngo', ngo()),
  ...ofType('non-profit-making-company', company()),
  ...ofType('institution-body', institution()),
  ...ofType('others', otherLegatee()),
];

/** Everybody who inherits by a will that is written in the form. */
export const legatees = (): Subform => ({
  id: 'details-of-legatees-for-filling-form',
  name: 'Legatee Details',
  fields: [
    entries('detailsOfLegatees', 'Legatee Details', legateeFields(), {
      optional: true,
      needed: 'Please provide details of legatees.',
      asks: [demands(moved(legateeFields(), 'trustCurrentAddress', 'trustChairpersonName'))],
    }),
  ],
});
