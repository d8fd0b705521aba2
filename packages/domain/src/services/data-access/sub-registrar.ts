import { address } from '../../form-kit/address.ts';
import type { Subform } from '../../form-kit/compile.ts';
import { all } from '../../form-kit/conditions.ts';
import type { Field } from '../../form-kit/fields.ts';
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

/** Municipal wards are chosen like all others here; this id has no field. */
const clearsMunicipalWard = clears('subRegistrarPresentVDMunicipalWardNumber');

const [state, ...placesBelow] = address({
  ids: subRegistrarIds,
  unguarded: ['block', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
  levels: {
    state: { list: 'states.', disabled: true, onChange: clearsMunicipalWard },
    district: { list: 'districts.', clearsTo: undefined },
    tehsil: { list: 'tehsils.', clearsTo: undefined },
    municipalArea: { by: undefined, onChange: clearsMunicipalWard },
    ward: { ownErrors: false },
    cantonmentBoard: { ownErrors: false },
  },
}).map((field): Field => ({ ...field, load: { ...field.load!, ownErrors: field.load!.ownErrors ?? true } }));

export const subRegistrar: Subform = {
  id: 'sub-registrar-address',
  name: 'Select Sub Registrar Juridiction',
  when: all(isCertifiedExtract, isOpenAccess),
  fields: [state!, ...placesBelow.map((field) => ({ ...field, placeholder: field.name }))],
};
