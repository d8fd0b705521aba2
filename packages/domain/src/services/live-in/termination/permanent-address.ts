import type { Subform } from '../../../form-kit/fields.ts';
import { fixed } from '../../../form-kit/fixed.ts';
import { amend } from '../../../form-kit/revise.ts';
import { HOME_STATE_OPTION } from '../../../records/values.ts';
import { isResident, type Partner } from '../partner/partner.ts';
import { permanentAddress as registeredAddress } from '../partner/permanent-address.ts';
import { withTypedWard } from './typed-wards.ts';

/** A partner's permanent address, which may have changed since the relationship was registered. */
export function permanentAddress(partner: Partner): Subform {
  const { address: ids } = partner;
  const { fields, ...subform } = registeredAddress(partner);
  const always = { neededWhen: undefined };
  const chowki = { needed: 'Patwari chowki is required' };
  return {
    ...subform,
    fields: amend(withTypedWard(ids, fields), ids, {
      state: fixed(ids.state, HOME_STATE_OPTION, isResident(partner)),
      district: always,
      tehsil: always,
      nagarNigam: { needed: 'Nagar Nigam is required' },
      fullAddress: { needed: 'Full address is required' },
      stationType: always,
      policeStation: always,
      patwariChowki: chowki,
      typedPatwariChowki: chowki,
    }),
  };
}
