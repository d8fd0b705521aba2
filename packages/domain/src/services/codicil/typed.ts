import { is } from '../../form-kit/conditions.ts';
import { choices, type Field, type Subform } from '../../form-kit/fields.ts';
import { countsAge } from '../../form-kit/handlers.ts';
import { amend, type Differences } from '../../form-kit/revise.ts';
import { partyAddresses } from '../former-will/party/address-ids.ts';

const genders = { female: 'Female', male: 'Male', other: 'Other' };

/** What e-KYC tells a will is typed in a codicil. */
const typedIdentities = (fields: Field[]): Differences =>
  Object.assign(
    {},
    ...fields.map(({ id, type, fields: inner = [], fills: [name, birthDate, age, gender, address] = [] }) =>
      type === 'aadhaar-ekyc'
        ? {
            [id]: {
              type: 'string',
              colSpan: 6,
              maxLength: 12,
              fills: undefined,
              onEkyc: undefined,
              given: undefined,
            },
            [name!]: { disabled: undefined },
            [birthDate!]: { type: 'date', disabled: undefined, onChange: countsAge(birthDate!, age!) },
            [age!]: { type: 'string' },
            [gender!]: { type: 'select', options: choices(genders), disabled: undefined },
            [address!]: undefined,
          }
        : typedIdentities(inner),
    ),
  );

/** A subform of the will with typed identities, and with what else differs. */
export const revised = (subform: Subform, differences: Differences): Subform => ({
  ...subform,
  fields: amend(amend(subform.fields, typedIdentities(subform.fields)), differences),
});

/** A ward is typed, in the field for its kind of body. */
export const typedWards = (): Differences =>
  Object.assign(
    {},
    ...partyAddresses.map(({ municipalArea, wardNumber, municipalWardNumber, ward }) => ({
      [wardNumber]: { when: is(municipalArea, 'UID01', 'UID02') },
      [municipalWardNumber]: { when: is(municipalArea, 'UID03') },
      [ward]: undefined,
    })),
  );
