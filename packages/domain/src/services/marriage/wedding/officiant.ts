import type { Block } from '../../../form-kit/blocks/block.ts';
import { type Condition, not } from '../../../form-kit/conditions.ts';
import { text } from '../../../form-kit/fields.ts';
import { given, needs } from '../../../form-kit/rules.ts';

/** Who performed the ceremony. */
export function officiant(ids: Record<'name' | 'number' | 'email' | 'address', string>, isNeeded: Condition): Block {
  const optional = not(isNeeded);
  return {
    fields: [
      text(ids.name, 'Name of the Officiant', { colSpan: 6, optional }),
      text(ids.number, 'Contact No. of the Officiant', {
        placeholder: 'Contact No of the Officiant',
        colSpan: 6,
        maxLength: 10,
        optional,
      }),
      text(ids.email, 'Email Id of the Officiant', { colSpan: 6, optional: true }),
      text(ids.address, 'Address of the Officiant', { optional }),
    ],
    rules: [
      given(
        isNeeded,
        needs({
          [ids.name]: 'Officiant name is required',
          [ids.number]: 'Contact No. of the Officiant is required',
          [ids.address]: 'Address of the Officiant is required',
        }),
      ),
    ],
  };
}
