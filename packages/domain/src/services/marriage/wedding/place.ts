import { type Address, type AddressIds, address } from '../../../form-kit/address.ts';
import { type Needs, needsOfAddress } from '../../../form-kit/address-needs.ts';
import type { Block } from '../../../form-kit/blocks/block.ts';
import { all, has, is } from '../../../form-kit/conditions.ts';
import { heading, select } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { given, needs } from '../../../form-kit/rules.ts';
import { HOME_STATE_OPTION } from '../../../records/values.ts';

interface Place extends Pick<Address, 'unguarded' | 'levels'>, Needs {
  place: string;
  heading: string;
  address: AddressIds;
  /** The values for a place within the state and elsewhere. */
  values: { within: string; outside: string };
}

const MESSAGES: Needs['messages'] = {
  fullAddress: 'Address is required',
  gramPanchayat: 'Gram Panchayat is required',
  municipalArea: 'Municipal Area is required',
  ward: 'Ward is required',
  municipalWard: 'Municipal Ward Number is required',
  nagarPanchayat: 'Nagar Panchayat is required',
  nagarPalika: 'Nagar Palika is required',
  nagarNigam: 'Nagar Nigam is required',
  cantonmentBoard: 'Cantonment Board is required',
};

/** Where the marriage took place. */
export function placeOfMarriage({
  place,
  heading: headingId,
  address: ids,
  values,
  unguarded,
  levels = {},
  messages,
  ...ward
}: Place): Block {
  const isWithin = is(place, values.within);
  return {
    fields: [
      select(
        place,
        'Place of Marriage',
        {
          [values.within]: 'Within the territory of the Veldoria',
          [values.outside]: 'Outside the territory of the Veldoria within the Bharat',
        },
        {
          onChange: [
            clears(...Object.values(ids)),
            // Set in any case: the reset may have brought the home state back as the State's default.
            (editor) => editor.set(ids.state, isWithin(editor) ? HOME_STATE_OPTION : undefined),
          ],
        },
      ),
      heading(headingId, 'Address of Marriage Location', { when: has(place) }),
      ...address({
        ids,
        when: has(place),
        unguarded,
        levels: {
          ...levels,
          state: {
            ...levels.state,
            alsoAfter: [place],
            keep: ({ uid }, answerOf) => uid !== HOME_STATE_OPTION.value || answerOf(place) !== values.outside,
          },
          area: { when: all(has(place), is(ids.state, HOME_STATE_OPTION.value)) },
          fullAddress: { name: 'Full Address of Marriage Place' },
        },
      }),
    ],
    rules: [
      needs({ [place]: 'Place of Marriage is required' }),
      given(has(place), ...needsOfAddress(ids, { ...ward, messages: { ...MESSAGES, ...messages } })),
    ],
  };
}
