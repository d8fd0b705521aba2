import { choices, type Field, type Subform } from '../../form-kit/fields.ts';
import { countsAge } from '../../form-kit/handlers.ts';
import { amend, type Differences, idsIn } from '../../form-kit/revise.ts';

const genders = choices({ female: 'Female', male: 'Male', other: 'Other' });

/** What e-KYC tells a will, in the fields after the Aadhaar number, is typed in a codicil: all but the address. */
const typedIdentities = (fields: Field[]): Differences =>
  Object.assign(
    {},
    ...fields.map(({ id, type, fields: inner = [] }, at) => {
      if (type !== 'aadhaar-ekyc') return typedIdentities(inner);
      const [name, birthDate, age, gender, address] = idsIn(fields.slice(at + 1));
      return {
        [id]: { type: 'string', colSpan: 6, maxLength: 12, onEkyc: undefined },
        [name!]: { disabled: undefined },
        [birthDate!]: { type: 'date', disabled: undefined, ...countsAge(birthDate!, age!) },
        [age!]: { type: 'string' },
        [gender!]: { type: 'select', options: genders, disabled: undefined },
        [address!]: undefined,
      };
    }),
  );

/** A subform of the will with typed identities, and with what else differs. */
export const revised = (subform: Subform, differences: Differences): Subform => ({
  ...subform,
  fields: amend(amend(subform.fields, typedIdentities(subform.fields)), differences),
});
