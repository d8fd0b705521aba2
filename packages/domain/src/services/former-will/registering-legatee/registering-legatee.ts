/*
 * Builds the details of the one legatee who registers a handwritten will. The chosen type opens
 * the matching group of fields, and the fields are wrapped in a cascade keyed on that type.
 */
import { is } from '../../../form-kit/conditions.ts';
import { type Field, type Subform, select } from '../../../form-kit/fields.ts';
import { cascade, onlyWhen } from '../../../form-kit/revise.ts';
import { individual } from './individual.ts';
import { company, institution, ngo, trust } from './organisations.ts';

/**
 * The counterpart in the legatees' list tests typeOfLegatee; this one tests legateeAsAPartyType,
 * whose last option is 'other-institution-body', so values are not interchangeable between the
 * two.
 */
const ofType = (type: string, fields: Field[]) => onlyWhen(is('legateeAsAPartyType', type), fields);

/** A legatee who registers a will that was written by hand. */
export const registeringLegatee = (): Subform => ({
  id: 'legateeDetails',
  name: "Legatee's Details",
  fields: cascade(
    ['legateeAsAPartyType'],
    [
      select(
        'legateeAsAPartyType',
        'Type of Legatee',
        {
          individual: 'Individual',
          ngo: 'NGO',
          trust: 'Trust',
          'non-profit-making-company': 'Non-Profit Making Company',
          'other-institution-body': 'Any Other Institution/Body',
        },
        { needed: 'Party Type is required' },
      ),
      ...ofType('individual', individual()),
      ...ofType('trust', trust()),
      ...ofType('ngo', ngo()),
      ...ofType('non-profit-making-company', company()),
      ...ofType('other-institution-body', institution()),
    ],
  ),
});
