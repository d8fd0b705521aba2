/*
 * Makes the text fields about the person who performed the ceremony, with ids and the condition
 * for demanding them supplied by the caller.
 */
import { type Condition, not } from '../../../form-kit/conditions.ts';
import { type Field, text } from '../../../form-kit/fields.ts';

type Ids = Record<'name' | 'number' | 'email' | 'address', string>;

/** Who performed the ceremony; the couple must tell it while the condition holds. */
export function officiant(ids: Ids, isNeeded: Condition): Field[] {
  // One condition sets both properties as opposites, so a field can't be marked optional and
  // demanded at once. The email doesn't take this part and stays optional.
  const demand = { optional: not(isNeeded), neededWhen: isNeeded };
  return [
    text(ids.name, 'Name of the Officiant', { ...demand, colSpan: 6, needed: 'Officiant name is required' }),
    text(ids.number, 'Contact No. of the Officiant', {
      ...demand,
      placeholder: 'Contact No of the Officiant',
      colSpan: 6,
      maxLength: 10,
      needed: 'Contact No. of the Officiant is required',
    }),
    text(ids.email, 'Email Id of the Officiant', { colSpan: 6, optional: true }),
    text(ids.address, 'Address of the Officiant', { ...demand, needed: 'Address of the Officiant is required' }),
  ];
}
