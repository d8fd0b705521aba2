/*
 * Takes the fields of the registered address, built with `true`, and lays a few changes over them
 * under the partner's own ids; the rest of that part passes through as it came.
 */
import type { Subform } from '../../../form-kit/fields.ts';
import { amend } from '../../../form-kit/revise.ts';
import type { Partner } from '../partner/partner.ts';
import { permanentAddress as registeredAddress } from '../partner/permanent-address.ts';

/** A partner's permanent address, which may have changed since the relationship was registered. */
export function permanentAddress(partner: Partner): Subform {
  const { address: ids } = partner;
  const { fields, ...subform } = registeredAddress(partner, true);
  // The key is written out with undefined, since leaving it out would give `amend` nothing to
  // change.
  const whileShown = { neededWhen: undefined };
  const chowki = { needed: 'Patwari chowki is required' };
  return {
    ...subform,
    fields: amend(fields, ids, {
      district: whileShown,
      tehsil: whileShown,
      nagarNigam: { needed: 'Nagar Nigam is required' },
      fullAddress: { needed: 'Full address is required' },
      stationType: whileShown,
      policeStation: whileShown,
      patwariChowki: chowki,
      typedPatwariChowki: chowki,
    }),
  };
}
