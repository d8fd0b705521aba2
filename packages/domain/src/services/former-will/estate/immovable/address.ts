/*
 * Builds the address fields of an immovable property by handing ids, messages and per-level
 * settings to the shared address builder. The wards argument decides whether the ward comes from a
 * list or is typed into two short inputs. The fields that come back are then amended, so that the
 * three urban bodies lose their extra condition for being needed.
 */
import { type Address, type AddressIds, address } from '../../../../form-kit/address.ts';
import { is, never } from '../../../../form-kit/conditions.ts';
import type { Field } from '../../../../form-kit/fields.ts';
import { alike, amend } from '../../../../form-kit/revise.ts';

export type PropertyAddressIds = AddressIds<'city' | 'wardNumber' | 'municipalWardNumber'>;

const messages: Address['messages'] = {
  state: 'Please select state',
  district: 'Please select district',
  tehsil: 'Please select tehsil',
  city: 'Please provide city/village of property',
  area: 'Please select area',
  block: 'Please select block',
  gramPanchayat: 'Please select gram panchayat',
  village: 'Please select village',
  municipalArea: 'Please select municipal area',
  nagarPalika: 'Please select nagar palika',
  nagarPanchayat: 'Please select nagar panchayat',
  nagarNigam: 'Please select the nagar nigam',
  wardNumber: undefined,
  municipalWardNumber: undefined,
  ward: 'Please select ward',
  cantonmentBoard: 'Please select cantonment',
  fullAddress: 'Please provide full address',
};

/** A ward is chosen from a list, beside which two unused inputs stand, or typed into them. */
export type Wards = 'chosen' | 'typed';

/** Where a property lies. */
export function propertyAddress(ids: PropertyAddressIds, wards: Wards): Field[] {
  // In typed mode the builder gets ids without ward, so no list of wards is asked for; the rest
  // copy leaves the caller's ids untouched.
  const { ward: _, ...withoutList } = ids;
  // Both ward inputs take at most six characters. In typed mode the spread is of false, which adds
  // nothing, so they get no condition here; in chosen mode they get one that is never met.
  const input = { maxLength: 6, ...(wards === 'chosen' && { when: never }) };
  const fields = address({
    ids: wards === 'chosen' ? ids : withoutList,
    messages,
    levels: {
      state: { list: 'States' },
      city: { colSpan: undefined },
      gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayats' },
      wardNumber: input,
      municipalWardNumber: input,
      cantonmentBoard: { by: { stateUid: 'state' }, needs: undefined },
      fullAddress: { neededWhen: is(ids.state, 'ST34') },
    },
  });
  // A chosen kind of urban body asks for the body whatever the area.
  return amend(fields, alike([ids.nagarPalika, ids.nagarPanchayat, ids.nagarNigam], { neededWhen: undefined }));
}
