import { type Address, address } from '../../../../form-kit/address.ts';
import { is } from '../../../../form-kit/conditions.ts';
import { idsFor } from '../../../../form-kit/ids.ts';

/** In the order in which the levels stand. A ward is typed or chosen from a list: each form leaves out one of the ways. */
export const propertyAddressIds = idsFor([
  ...(['state', 'district', 'tehsil', 'city', 'area', 'block', 'gramPanchayat', 'village', 'municipalArea'] as const),
  ...(['nagarPalika', 'nagarPanchayat', 'nagarNigam', 'wardNumber', 'municipalWardNumber', 'ward'] as const),
  ...(['cantonmentBoard', 'pinCode', 'fullAddress', 'landmark'] as const),
]);
export type PropertyAddressIds = ReturnType<typeof propertyAddressIds>;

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

/** Where a property lies. */
export const propertyAddress = (ids: PropertyAddressIds) =>
  address({
    ids,
    messages,
    levels: {
      state: { list: 'States' },
      city: { colSpan: undefined },
      gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayats' },
      wardNumber: { maxLength: 6 },
      municipalWardNumber: { maxLength: 6 },
      cantonmentBoard: { by: { stateUid: 'state' }, needs: undefined },
      fullAddress: { neededWhen: is(ids.state, 'ST34') },
    },
  });
