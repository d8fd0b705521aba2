import { has, is } from '../../../form-kit/conditions.ts';
import type { Subform } from '../../../form-kit/fields.ts';
import { fixed } from '../../../form-kit/fixed.ts';
import { amend } from '../../../form-kit/revise.ts';
import { HOME_STATE_OPTION } from '../../../records/values.ts';
import { place } from '../address.ts';
import { isResident, type Partner } from './partner.ts';

/** Where an Indian partner has a permanent address: residents in the home state. */
export function permanentAddress(partner: Partner): Subform {
  const { address: ids, addressLevels: levels = {}, name, value, differences } = partner;
  const { state, ...lower } = ids;
  const answers = Object.values(lower);
  return {
    id: `${value}-permanent-address`,
    name: `${name}'s Permanent Address`,
    when: is(partner.nationality.nationality, '97'),
    fields: amend(
      place({
        ids,
        messages: {
          nagarNigam: 'Nagar Nigam required',
          stationType: 'Please select police station type',
          policeStation: 'Police station is required',
        },
        levels: {
          ...levels,
          state: fixed(state, HOME_STATE_OPTION, isResident(partner), answers),
          district: { neededWhen: has(state), ...levels.district },
          tehsil: { neededWhen: has(ids.district), ...levels.tehsil },
          stationType: { neededWhen: has(ids.district), ...levels.stationType },
          // The police stations of other States may be unknown.
          policeStation: { neededWhen: is(state, 'ST34') },
        },
      }),
      differences,
    ),
  };
}
