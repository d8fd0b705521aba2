import { all, has, is } from '../../../form-kit/conditions.ts';
import type { Subform } from '../../../form-kit/fields.ts';
import { amend, moved } from '../../../form-kit/revise.ts';
import { demands, given, type Rule } from '../../../form-kit/rules.ts';
import { levelsBelow, place } from '../address.ts';
import { isResident, type Partner } from './partner.ts';

/** Where an Indian partner has a permanent address: residents in the home state. */
export function permanentAddress(partner: Partner, hasTypedWard = false): Subform {
  const { address: ids, addressTerms, name, value, differences } = partner;
  const { levels, clears, unguarded } = addressTerms;
  return {
    id: `${value}-permanent-address`,
    name: `${name}'s Permanent Address`,
    when: is(partner.nationality.nationality, '97'),
    fields: amend(
      place({
        ids,
        hasTypedWard,
        unguarded,
        clears: { state: levelsBelow('district'), ...clears },
        messages: {
          nagarNigam: 'Nagar Nigam required',
          stationType: 'Please select police station type',
          policeStation: 'Police station is required',
        },
        levels: {
          ...levels,
          state: { disabled: isResident(partner) },
          district: { neededWhen: has(ids.state) },
          tehsil: { neededWhen: has(ids.district), ...levels?.tehsil },
          stationType: { neededWhen: all(has(ids.state), has(ids.district)) },
        },
      }),
      differences,
    ),
  };
}

export const demandsOfPermanentAddress = (partner: Partner): Rule => {
  const { when, fields } = permanentAddress(partner);
  const { policeStation, cantonmentBoard } = partner.address;
  return given(when!, demands(moved(fields, policeStation, cantonmentBoard)));
};
