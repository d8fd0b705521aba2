import { address } from '../../form-kit/address.ts';
import type { Subform } from '../../form-kit/compile.ts';
import { all } from '../../form-kit/conditions.ts';
import { clears } from '../../form-kit/handlers.ts';
import { isCertifiedExtract, isOpenAccess } from './request.ts';

export const subRegistrarIds = {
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
};

/** A ward of a Nagar Nigam is chosen like any other here; this id has no field. */
const clearsMunicipalWard = clears('subRegistrarPresentVDMunicipalWardNumber');
const own = { ownErrors: true };

const [state, ...placesBelow] = address({
  ids: subRegistrarIds,
  unguarded: ['block', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
  levels: {
    state: { ...own, list: 'states.', disabled: true, onChange: clearsMunicipalWard },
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
  },
});

export const subRegistrar: Subform = {
  id: 'sub-registrar-address',
  name: 'Select Sub Registrar Juridiction',
  when: all(isCertifiedExtract, isOpenAccess),
  fields: [state!, ...placesBelow.map((field) => ({ ...field, placeholder: field.name }))],
};
