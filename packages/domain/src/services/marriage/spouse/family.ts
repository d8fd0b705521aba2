import { type Address, type AddressIds, address } from '../../../form-kit/address.ts';
import { guardian, parents } from '../../../form-kit/blocks/parents-guardians.ts';
import { is } from '../../../form-kit/conditions.ts';
import { entries, type Field, heading, select, text, YES_NO } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import type { SpouseIds } from './ids.ts';
import { askedOfGuardian } from './order.ts';

interface Home {
  heading: string;
  address: AddressIds;
  isResident: string;
  certificate: string;
}

/** Where parents or guardians live, whom texts name as `whom`, and how their own marriage is registered here. */
const home = (ids: Home, name: string, whom: string, own: Omit<Address, 'ids'>, maxLength?: number): Field[] => [
  heading(ids.heading, name),
  ...address({ ids: ids.address, ...own }),
  select(ids.isResident, `Whether either of the ${whom} is a resident of Veldoria?`, YES_NO, {
    optional: true,
    onChange: clears(ids.certificate),
  }),
  text(ids.certificate, 'Marriage Certificate/Acknowledgement Number under HVN 2024', {
    when: is(ids.isResident, 'yes'),
    maxLength,
    optional: true,
  }),
];

/** The parents of a spouse, whom texts name as "Wife". */
export const family = (ids: SpouseIds['parents'], person: string, own: Omit<Address, 'ids'>): Field[] => [
  ...parents(ids),
  ...home(ids, `${person}'s Parent's Address`, `Parents of the ${person.toLowerCase()}`, own, 21),
];

/** The list of a spouse's legal guardians. */
export const guardians = (ids: SpouseIds['guardians'], person: string, own: Omit<Address, 'ids'>): Field =>
  entries(
    ids.list,
    '',
    [
      ...guardian(ids),
      ...home(ids, `${person}'s Legal Guardian's Address`, `Legal Guardians of the ${person.toLowerCase()}`, own),
    ],
    { optional: true, needed: 'At least one entry is required', order: askedOfGuardian(ids) },
  );
