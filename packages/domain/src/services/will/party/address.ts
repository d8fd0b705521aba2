import { type Address, address } from '../../../form-kit/address.ts';
import { type Level, levelsFrom } from '../../../form-kit/address-levels.ts';
import { permanentAddress } from '../../../form-kit/blocks/permanent-address.ts';
import { never } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/fields.ts';
import { amend } from '../../../form-kit/revise.ts';
import type { PartyAddressIds } from './address-ids.ts';
import { BODIES } from './address-messages.ts';

interface Present extends Address {
  ids: PartyAddressIds;
}

/** The fields in which a codicil has its wards typed; a will has them chosen from a list, and never shows these. */
export const TYPED_WARDS: Level[] = ['wardNumber', 'municipalWardNumber'];

const withWardList = <Own extends Present>(own: Own): Own => ({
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
    ...own.levels,
    state: { list: 'state.', optional: true, ...own.levels?.state },
    district: { list: 'district.', ...own.levels?.district },
    tehsil: { list: 'tehsil.', ...own.levels?.tehsil },
    wardNumber: { shows: () => never, ...own.levels?.wardNumber },
    municipalWardNumber: { shows: () => never, ...own.levels?.municipalWardNumber },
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

/** The ward stays open beside a ticked box. The typed wards aren't copied unless `notCopied` says otherwise. */
export const permanentAddressOf = ({
  open = [],
  notCopied = TYPED_WARDS,
  ...own
}: Present & Parameters<typeof permanentAddress>[0]): Field[] =>
  amend(permanentAddress({ ...withWardList(own), open: [...open, 'ward'], notCopied, notCleared: notCopied }), {
    [own.sameAsPresent]: SAME_AS_PRESENT,
  });
