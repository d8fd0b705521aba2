import { address } from '../../form-kit/address.ts';
import { all, is } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { fixed } from '../../form-kit/fixed.ts';
import { clears } from '../../form-kit/handlers.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { isCertifiedExtract, isOpenAccess } from './conditions.ts';

/** A ward of a Nagar Nigam is chosen like any other here; this id has no field. */
const clearsMunicipalWard = clears('subRegistrarPresentVDMunicipalWardNumber');
const own = { ownErrors: true };

const places = () =>
  address({
    ids: {
      state: 'subRegistrarPresentState',
      district: 'subRegistrarPresentVdDistrict',
      tehsil: 'subRegistrarPresentVdTehsil',
      area: 'subRegistrarPresentVdArea',
      block: 'subRegistrarPresentVdBlock',
      gramPanchayat: 'subRegistrarPresentVdGramPanchayat',
      village: 'subRegistrarPresentVdVillage',
      municipalArea: 'subRegistrarPresentVDMunicipal',
      nagarPalika: 'subRegistrarPresentVDNagarPalika',
      nagarPanchayat: 'subRegistrarPresentVDNagarPanchayat',
      nagarNigam: 'subRegistrarPresentVDNagarNigam',
      ward: 'subRegistrarPresentVDWardNumber',
      cantonmentBoard: 'subRegistrarPresentCantonmentBoard',
    },
    unguarded: ['block', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
    messages: { municipalArea: 'Municipal area is required', ward: 'Ward Number is required' },
    levels: {
      state: { ...own, list: 'states.', ...fixed('subRegistrarPresentState', HOME_STATE_OPTION) },
      district: { ...own, list: 'districts.', clearsTo: undefined },
      tehsil: { ...own, list: 'tehsils.', clearsTo: undefined },
      area: own,
      block: own,
      gramPanchayat: own,
      village: own,
      municipalArea: { ...own, by: undefined, onChange: clearsMunicipalWard },
      nagarPalika: own,
      nagarPanchayat: own,
      nagarNigam: own,
      // The ward of a Nagar Nigam can be left out.
      ward: { neededWhen: is('subRegistrarPresentVDMunicipal', 'UID01', 'UID02') },
    },
  });

export const subRegistrar = (): Subform => ({
  id: 'sub-registrar-address',
  name: 'Select Sub Registrar Juridiction',
  when: all(isCertifiedExtract, isOpenAccess),
  fields: places().map((field, at) => (at === 0 ? field : { ...field, placeholder: field.name })),
});
