/*
 * Builds the list of legatees in the form, along with looser formats for the answers in it. The
 * type chosen in an entry decides which group of fields shows there. The formats are derived from
 * the finished subform, whose first field must be the list and must have fields of its own.
 */
import { z } from 'zod';
import { is } from '../../../form-kit/conditions.ts';
import { entries, type Field, type Subform, select } from '../../../form-kit/fields.ts';
import { answersIn, cascade, onlyWhen } from '../../../form-kit/revise.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { individual } from './individual.ts';
import { company, institution, ngo, otherLegatee, trust } from './organisations.ts';

/**
 * Ties a whole group of fields to one value of typeOfLegatee; the value must equal an option key
 * below.
 */
const ofType = (type: string, fields: Field[]) => onlyWhen(is('typeOfLegatee', type), fields);

/**
 * The option keys are also looked up when property is shared out. A type that is unknown there
 * yields no title, so its legatees could not be chosen for a share.
 */
const legateeFields = (): Field[] =>
  cascade(
    ['typeOfLegatee'],
    [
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
        { needed: 'Please specify the type of legatee.' },
      ),
      ...ofType('individual', individual()),
      ...ofType('trust', trust()),
      ...ofType('ngo', ngo()),
      ...ofType('non-profit-making-company', company()),
      ...ofType('institution-body', institution()),
      ...ofType('others', otherLegatee()),
    ],
  );

/** Everybody who inherits by a will that is written in the form. */
export const legatees = (): Subform => ({
  id: 'details-of-legatees-for-filling-form',
  name: 'Legatee Details',
  fields: [
    entries('detailsOfLegatees', 'Legatee Details', legateeFields(), {
      optional: true,
      needed: 'Please provide details of legatees.',
    }),
  ],
});

/** Another type of legatee used to leave null in every answer. */
export const legateeFormats = ({ fields: [list] }: Subform): Formats => [
  [z.any(), answersIn(list!.fields!)],
  [
    z.array(z.object({ individualLegalGuardianName: z.string().optional() })).nullable(),
    ['individualGuardianNameTable'],
  ],
];
