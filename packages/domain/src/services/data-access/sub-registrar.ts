/*
 * Builds the subform in which people choose the sub registrar's jurisdiction, as an address
 * without a house or street line. The general address builder does the work; this code supplies
 * the ids, what each level clears, and the messages. The subform applies to a certified extract
 * under open access, the same pair of conditions under which rules.ts demands its fields.
 */
import { address } from '../../form-kit/address.ts';
import { levelsFrom } from '../../form-kit/address-levels.ts';
import { all } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { isCertifiedExtract, isOpenAccess } from './conditions.ts';

/**
 * Answers are stored under these ids, whose spelling varies between Vd and VD, so copy them
 * exactly and don't derive one from another.
 */
const places = {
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

/** A ward of a Nagar Nigam is chosen like any other here: this id has no field. */
const clearsMunicipalWard = clears('subRegistrarPresentVDMunicipalWardNumber');

const own = { ownErrors: true };

/**
 * State is disabled and gets its value from the form's defaults in index.ts. Choosing another kind
 * of area clears both the rural and the urban answers under it, so that a village can't linger
 * beside a municipal area.
 */
const jurisdiction = () =>
  address({
    ids: places,
    unguarded: ['block', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
    clears: {
      state: levelsFrom('district', 'ward'),
      district: [],
      tehsil: [],
      area: ['block', 'gramPanchayat', 'village', 'municipalArea', 'cantonmentBoard'],
      block: [],
      gramPanchayat: [],
      nagarPalika: [],
      nagarPanchayat: [],
      nagarNigam: [],
    },
    messages: { municipalArea: 'Municipal area is required', ward: 'Ward Number is required' },
    levels: {
      state: { ...own, list: 'states.', disabled: true, onChange: clearsMunicipalWard },
      district: { ...own, list: 'districts.' },
      tehsil: { ...own, list: 'tehsils.' },
      area: own,
      block: own,
      gramPanchayat: own,
      village: own,
      municipalArea: { ...own, by: undefined, onChange: clearsMunicipalWard },
      nagarPalika: own,
      nagarPanchayat: own,
      nagarNigam: own,
      // The ward of a Nagar Nigam can be left out.
      ward: { asked: (at) => at('municipalArea', 'UID01', 'UID02') },
    },
  });

/**
 * The first field keeps its settings, while the later ones show their own name as placeholder.
 */
export const subRegistrar = (): Subform => ({
  id: 'sub-registrar-address',
  name: 'Select Sub Registrar Juridiction',
  when: all(isCertifiedExtract, isOpenAccess),
  fields: jurisdiction().map((field, at) => (at > 0 ? { ...field, placeholder: field.name } : field)),
});
