import { address } from '../../form-kit/address.ts';
import { all } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { clears, type Handler } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { isCertifiedExtract, isOpenAccess } from './conditions.ts';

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

const rural = ids`subRegistrarPresentVdBlock subRegistrarPresentVdGramPanchayat subRegistrarPresentVdVillage`;
/** A ward of a Nagar Nigam is chosen like any other here: the last id has no field. */
const urban = ids`
  subRegistrarPresentVDNagarPalika subRegistrarPresentVDNagarPanchayat subRegistrarPresentVDNagarNigam
  subRegistrarPresentVDWardNumber subRegistrarPresentVDMunicipalWardNumber`;

/** The only levels that clear others. */
const changes: Record<string, Handler> = {
  subRegistrarPresentState: clears(
    ...ids`subRegistrarPresentVdDistrict subRegistrarPresentVdTehsil subRegistrarPresentVdArea`,
    ...rural,
    'subRegistrarPresentVDMunicipal',
    ...urban,
  ),
  subRegistrarPresentVdArea: clears(...rural, 'subRegistrarPresentVDMunicipal', 'subRegistrarPresentCantonmentBoard'),
  subRegistrarPresentVDMunicipal: clears(...urban),
};

const own = { ownErrors: true };

const jurisdiction = () =>
  address({
    ids: places,
    unguarded: ['block', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
    messages: { municipalArea: 'Municipal area is required', ward: 'Ward Number is required' },
    levels: {
      state: { ...own, list: 'states.', disabled: true },
      district: { ...own, list: 'districts.' },
      tehsil: { ...own, list: 'tehsils.' },
      area: own,
      block: own,
      gramPanchayat: own,
      village: own,
      municipalArea: { ...own, by: undefined },
      nagarPalika: own,
      nagarPanchayat: own,
      nagarNigam: own,
      // The ward of a Nagar Nigam can be left out.
      ward: { asked: (at) => at('municipalArea', 'UID01', 'UID02') },
    },
  });

export const subRegistrar = (): Subform => ({
  id: 'sub-registrar-address',
  name: 'Select Sub Registrar Juridiction',
  when: all(isCertifiedExtract, isOpenAccess),
  fields: jurisdiction().map((field, at) => ({
    ...field,
    ...(at > 0 && { placeholder: field.name }),
    onChange: changes[field.id],
  })),
});
