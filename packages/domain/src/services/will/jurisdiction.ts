/*
 * Describes the registering office's location by reusing the address builder made for the parties,
 * with its own ids, messages and level settings. The state is fixed, and the district list is
 * fetched with a set stateUid in place of an answer. The later keys in clears and messages
 * override what is spread before them, so the order inside those objects matters.
 */
import { levelsFrom } from '../../form-kit/address-levels.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { clearsTypedWards, presentAddress } from './party/address.ts';
import type { PartyAddressIds } from './party/address-ids.ts';
import { BODIES, pleaseSelect } from './party/address-messages.ts';

/**
 * Typing this as PartyAddressIds makes the compiler ask for each required level. The ids are
 * stored keys and are repeated as strings elsewhere: jurisdictionState in alsoAfter below and in
 * the form's defaults, and jurisdictionDistrict, jurisdictionTehsil and jurisdictionArea among the
 * required answers. They have to be renamed together.
 */
export const jurisdictionIds: PartyAddressIds = {
  state: 'jurisdictionState',
  district: 'jurisdictionDistrict',
  tehsil: 'jurisdictionTehsil',
  area: 'jurisdictionArea',
  block: 'jurisdictionBlock',
  gramPanchayat: 'jurisdictionGramPanchayat',
  village: 'jurisdictionVillage',
  municipalArea: 'jurisdictionMunicipal',
  nagarPalika: 'jurisdictionNagarPalika',
  nagarPanchayat: 'jurisdictionNagarPachayat',
  nagarNigam: 'jurisdictionNagarNigam',
  wardNumber: 'jurisdictionWardNumber',
  municipalWardNumber: 'jurisdictionMunicipalWardNumber',
  ward: 'jurisdictionWard',
  cantonmentBoard: 'jurisdictionCantonment',
  pinCode: 'jurisdictionPin',
  fullAddress: 'jurisdictionAddress',
  landmark: 'jurisdictionLandmark',
};

/** The place in the home state whose sub-registrar registers the will. */
export const jurisdiction = (): Subform => ({
  id: 'jurisdiction-details',
  name: 'Details of Jurisdiction',
  fields: presentAddress({
    ids: jurisdictionIds,
    unguarded: ['municipalArea', ...BODIES],
    clears: {
      ...clearsTypedWards,
      tehsil: levelsFrom('area', 'landmark', 'wardNumber', 'municipalWardNumber'),
      municipalArea: levelsFrom('nagarPalika', 'ward', 'municipalWardNumber'),
    },
    messages: {
      ...pleaseSelect('gramPanchayat', ...BODIES),
      state: undefined,
      district: undefined,
      tehsil: undefined,
      area: undefined,
      ward: undefined,
      fullAddress: undefined,
    },
    levels: {
      state: { optional: false, disabled: true },
      district: { by: {}, fixed: { stateUid: 'ST34' }, alsoAfter: ['jurisdictionState'] },
      tehsil: { list: 'Teshsil' },
      area: { list: 'area.', shows: undefined },
      block: { list: 'Block' },
      gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayat' },
      municipalArea: { list: 'Municiple Area.' },
      nagarPalika: { list: 'Nagar Palika.' },
      wardNumber: { optional: true },
      municipalWardNumber: { optional: true },
    },
  }),
});
