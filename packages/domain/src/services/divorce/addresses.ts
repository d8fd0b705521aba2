import { type Address, address } from '../../form-kit/address.ts';
import { permanentAddress } from '../../form-kit/blocks/permanent-address.ts';
import { is } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { fixed } from '../../form-kit/fixed.ts';
import { amend } from '../../form-kit/revise.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { type Party, spouseIds } from './parties.ts';
import { isResident } from './residency.ts';

const common: Pick<Address, 'unguarded' | 'messages'> = {
  unguarded: ['block', 'municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
  messages: {
    gramPanchayat: 'Gram panchayat is required',
    municipalArea: 'Municipal area is required',
    ward: 'Ward number is required',
    nagarPanchayat: 'Nagar panchayat is required',
    nagarPalika: 'Nagar palika is required',
    nagarNigam: 'Nagar nigam is required',
    cantonmentBoard: 'Cantonment board is required',
    fullAddress: 'Full address is required',
  },
};
const cantonmentBoard = { list: 'Cantonment Boards.' };

/** What lists are called when they can't be fetched. */
const lists: Record<Party, Record<'present' | 'permanent', Address['levels']>> = {
  wife: {
    present: { district: { list: 'districts.' }, tehsil: { list: 'tehsils.' } },
    permanent: { cantonmentBoard },
  },
  husband: {
    present: { district: { list: 'districts.' }, tehsil: { list: 'tehsils.' }, cantonmentBoard },
    permanent: { state: { list: 'states.' }, tehsil: { list: 'tehsils' }, cantonmentBoard },
  },
};

/** Where a spouse lives now, and the permanent address that only Indians have. */
export function addresses(party: Party): Subform[] {
  const { subforms, present, permanent, nationality, sameAsPresent } = spouseIds[party];
  const { permanent: levels } = lists[party];
  const isStateFixed = isResident(party);
  return [
    { ...subforms.present, fields: address({ ...common, ids: present, levels: lists[party].present }) },
    {
      ...subforms.permanent,
      when: is(nationality.nationality, '97'),
      fields: amend(
        permanentAddress({
          ...common,
          ids: permanent,
          levels: {
            ...levels,
            state: { ...levels?.state, ...fixed(permanent.state, HOME_STATE_OPTION, isStateFixed) },
          },
          sameAsPresent,
          present,
          isStateFixed,
        }),
        { [sameAsPresent]: { disabled: isStateFixed } },
      ),
    },
  ];
}
