import { type Address, address } from '../../form-kit/address.ts';
import { levelsFrom } from '../../form-kit/address-levels.ts';
import { permanentAddress } from '../../form-kit/blocks/permanent-address.ts';
import type { Field } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';
import { SAME_AS_PRESENT } from '../will/party/address.ts';

/** A will has its wards chosen from a list; in a codicil they are typed, in the field for their kind of body. */
const withTypedWards = ({ ids: { ward, ...ids }, clears, levels = {}, ...own }: Address): Address => ({
  ...own,
  ids,
  unguarded: ['block', 'municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
  clears: {
    tehsil: [],
    municipalArea: levelsFrom('nagarPalika', 'municipalWardNumber'),
    nagarPalika: ['wardNumber'],
    nagarPanchayat: ['wardNumber'],
    nagarNigam: ['municipalWardNumber'],
    ...clears,
  },
  levels: {
    ...levels,
    state: { list: 'state.', optional: true },
    district: { list: 'district.' },
    tehsil: { list: 'tehsil.', ...levels.tehsil },
    cantonmentBoard: { list: 'Cantonment Boards.' },
  },
});

export const presentAddress = (own: Address): Field[] => address(withTypedWards(own));

type Permanent = Omit<Parameters<typeof permanentAddress>[0], 'sameAsPresent'> & { box: string };

export const permanentAddressOf = ({ box, present, isStateFixed, open, ...own }: Permanent): Field[] =>
  amend(permanentAddress({ sameAsPresent: box, present, isStateFixed, open, ...withTypedWards(own) }), {
    [box]: SAME_AS_PRESENT,
  });
