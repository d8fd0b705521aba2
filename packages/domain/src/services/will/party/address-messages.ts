import type { Address } from '../../../form-kit/address.ts';

type Messages = NonNullable<Address['messages']>;

/** What is said of a missing level, in the two ways in which a will speaks. */
export const isRequired: Messages = {
  state: 'State is required.',
  district: 'District is required.',
  tehsil: 'Tehsil is required.',
  area: 'Area is required.',
  block: 'Block is required.',
  gramPanchayat: 'Gram Panchayat is required.',
  village: 'Village is required.',
  municipalArea: 'Municipal Area is required.',
  nagarPalika: 'Nagar Palika is required.',
  nagarPanchayat: 'Nagar Panchayat is required.',
  nagarNigam: 'Nagar Nigam is required.',
  ward: 'Ward is required.',
  cantonmentBoard: 'Cantonment Board is required.',
  fullAddress: 'Full Address is required.',
};

export const pleaseSelect: Messages = {
  state: 'Please select a state.',
  district: 'Please select a district.',
  tehsil: 'Please select a tehsil.',
  area: 'Please select an area.',
  block: 'Please select a block.',
  gramPanchayat: 'Please select a gram panchayat.',
  village: 'Please select a village.',
  municipalArea: 'Please select a municipal area.',
  nagarPalika: 'Please select a Nagar Palika.',
  nagarPanchayat: 'Please select a Nagar Panchayat.',
  nagarNigam: 'Please select a Nagar Nigam.',
  ward: 'Please select a ward.',
  cantonmentBoard: 'Please select a cantonment board.',
};
