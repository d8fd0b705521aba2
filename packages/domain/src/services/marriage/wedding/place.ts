/*
 * Makes the choice between a marriage within the state and one elsewhere, and the address that
 * goes with it. The choice drives the address: it clears it, sets its state and narrows the states
 * on offer.
 */
import { type Address, type AddressIds, address } from '../../../form-kit/address.ts';
import { all, chosenIn, has, is } from '../../../form-kit/conditions.ts';
import { type Field, heading, select } from '../../../form-kit/fields.ts';
import { clears, inTurn } from '../../../form-kit/handlers.ts';
import { neededWhen } from '../../../form-kit/revise.ts';
import { HOME_STATE_OPTION } from '../../../records/values.ts';

/**
 * The caller's `levels` are laid under those set here: its `state` is merged, but its `area` or
 * `fullAddress` would be replaced.
 */
interface Place extends Pick<Address, 'unguarded' | 'levels'> {
  ids: { place: string; heading: string; address: AddressIds };
  /** The values for a place within the state and elsewhere. */
  values: { within: string; outside: string };
}

/** Where the marriage took place. */
export function placeOfMarriage({ ids, values, unguarded, levels = {} }: Place): Field[] {
  const hasPlace = has(ids.place);
  const place = select(
    ids.place,
    'Place of Marriage',
    {
      [values.within]: 'Within the territory of the Veldoria',
      [values.outside]: 'Outside the territory of the Veldoria within the Bharat',
    },
    {
      needed: 'Place of Marriage is required',
      onChange: inTurn(
        clears(...Object.values(ids.address)),
        // Set in any case: the reset may have brought the home state back as the State's default.
        (editor) => editor.set(ids.address.state, isWithin(editor) ? HOME_STATE_OPTION : undefined),
      ),
    },
  );
  // Takes the condition of the first option, so "within" must stay first in the select. The
  // handler above can use it because it runs only after this line.
  const [isWithin] = chosenIn(place);
  return [
    place,
    heading(ids.heading, 'Address of Marriage Location', { when: hasPlace }),
    ...neededWhen(
      hasPlace,
      address({
        ids: ids.address,
        when: hasPlace,
        unguarded,
        messages: { fullAddress: 'Address is required' },
        levels: {
          ...levels,
          state: {
            ...levels.state,
            alsoAfter: [ids.place],
            // Drops just the home state, and only when the place is outside.
            keep: ({ uid }, answerOf) => uid !== HOME_STATE_OPTION.value || answerOf(ids.place) !== values.outside,
          },
          area: { when: all(hasPlace, is(ids.address.state, HOME_STATE_OPTION.value)) },
          fullAddress: { name: 'Full Address of Marriage Place' },
        },
      }),
    ),
  ];
}
