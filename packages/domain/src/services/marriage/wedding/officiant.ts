import { type Field, text } from '../../../form-kit/fields.ts';

type Ids = Record<'name' | 'number' | 'email' | 'address', string>;

/** Who performed the ceremony. */
export const officiant = (ids: Ids, optional: Field['optional']): Field[] => [
  text(ids.name, 'Name of the Officiant', { colSpan: 6, optional }),
  text(ids.number, 'Contact No. of the Officiant', {
    placeholder: 'Contact No of the Officiant',
    colSpan: 6,
    maxLength: 10,
    optional,
  }),
  text(ids.email, 'Email Id of the Officiant', { colSpan: 6, optional: true }),
  text(ids.address, 'Address of the Officiant', { optional }),
];
