import { type Address, address } from '../../../form-kit/address.ts';
import { permanentAddress } from '../../../form-kit/blocks/permanent-address.ts';
import { type Condition, has, never, not } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/fields.ts';
import { amend, neededWhen } from '../../../form-kit/revise.ts';
import type { PartyAddressIds } from './address-ids.ts';

interface Present extends Address {
  ids: PartyAddressIds;
}

/** Wards are chosen from a list; the fields in which they were typed never show. */
const withWardList = ({ levels = {}, ...own }: Present): Present => ({
  unguarded: ['block', 'municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
  ...own,
  levels: {
    ...levels,
    state: { list: 'state.', optional: true, ...levels.state },
    district: { list: 'district.', ...levels.district },
    tehsil: { list: 'tehsil.', clearsTo: undefined, ...levels.tehsil },
    wardNumber: { shows: () => never },
    municipalWardNumber: { shows: () => never, ...levels.municipalWardNumber },
    ward: { optional: true, ...levels.ward },
    cantonmentBoard: { list: 'Cantonment Boards.' },
  },
});

export const presentAddress = (own: Present): Field[] => address(withWardList(own));

interface Permanent extends Present {
  /** The box that copies the present address. */
  box: string;
  present: PartyAddressIds;
  isStateFixed?: Condition;
}

/** A copy is as complete as the present address: only there can somebody add what it lacks. */
export const permanentAddressOf = ({ box, present, isStateFixed, ...own }: Permanent): Field[] =>
  amend(
    neededWhen(not(has(box)), permanentAddress({ sameAsPresent: box, present, isStateFixed, ...withWardList(own) })),
    { [box]: { name: 'Same as Present Address', label: 'Is Permanent Address same as Present Address' } },
  );
