import { type Address, address } from '../../../form-kit/address.ts';
import { type Level, levelsFrom } from '../../../form-kit/address-levels.ts';
import { permanentAddress } from '../../../form-kit/blocks/permanent-address.ts';
import { type Condition, never } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/fields.ts';
import { amend } from '../../../form-kit/revise.ts';
import type { PartyAddressIds } from './address-ids.ts';
import { BODIES } from './address-messages.ts';

interface Present extends Address {
  ids: PartyAddressIds;
}

/** Wards are chosen from a list; the fields in which they were typed never show. */
const TYPED_WARDS: Level[] = ['wardNumber', 'municipalWardNumber'];

const withWardList = ({ levels = {}, ...own }: Present): Present => ({
  unguarded: ['block', 'municipalArea', ...BODIES],
  ...own,
  clears: {
    state: levelsFrom('district', 'landmark', ...TYPED_WARDS),
    district: levelsFrom('tehsil', 'landmark', ...TYPED_WARDS),
    tehsil: [],
    area: levelsFrom('block', 'cantonmentBoard', ...TYPED_WARDS),
    municipalArea: [...BODIES, 'ward'],
    ...own.clears,
  },
  levels: {
    ...levels,
    state: { list: 'state.', optional: true, ...levels.state },
    district: { list: 'district.', ...levels.district },
    tehsil: { list: 'tehsil.', ...levels.tehsil },
    wardNumber: { shows: () => never, ...levels.wardNumber },
    municipalWardNumber: { shows: () => never, ...levels.municipalWardNumber },
    ward: { optional: true, asked: (at) => at('area', 'AR02') },
    cantonmentBoard: { list: 'Cantonment Boards.' },
  },
});

/** Some addresses clear the typed wards with their lists. */
export const clearsTypedWards: Address['clears'] = {
  municipalArea: levelsFrom('nagarPalika', 'ward'),
  nagarPalika: ['wardNumber', 'ward'],
  nagarPanchayat: ['wardNumber', 'ward'],
  nagarNigam: ['municipalWardNumber', 'ward'],
};

export const presentAddress = (own: Present): Field[] => address(withWardList(own));

/** How a will words the box that copies the present address. */
export const SAME_AS_PRESENT = {
  name: 'Same as Present Address',
  label: 'Is Permanent Address same as Present Address',
};

interface Permanent extends Present {
  /** The box that copies the present address. */
  box: string;
  present: PartyAddressIds;
  isStateFixed?: Condition;
  /** Levels that stay open while the box is ticked, besides the ward. */
  open?: Level[];
  /** The typed wards aren't copied unless this is given. */
  notCopied?: Level[];
}

export const permanentAddressOf = ({
  box,
  present,
  isStateFixed,
  open = [],
  notCopied = TYPED_WARDS,
  ...own
}: Permanent): Field[] =>
  amend(
    permanentAddress({
      sameAsPresent: box,
      present,
      isStateFixed,
      open: [...open, 'ward'],
      notCopied,
      notCleared: notCopied,
      ...withWardList(own),
    }),
    { [box]: SAME_AS_PRESENT },
  );
