/*
 * Builds the jurisdiction part of the form from the same present address that the parties use. The
 * state is fixed to the home state, and the district list is looked up by a fixed state id instead
 * of the state's answer. Levels given here are merged over the defaults of presentAddress, so
 * optional: false wins over its optional state. The unguarded list replaces the default one
 * outright, which is why block, named in that default, is not unguarded here.
 */
import type { Subform } from '../../form-kit/fields.ts';
import { fixed } from '../../form-kit/fixed.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { presentAddress } from './party/address.ts';
import type { PartyAddressIds } from './party/address-ids.ts';
import { BODIES, pleaseSelect } from './party/address-messages.ts';

/**
 * Maps the parts of the address to the ids under which the answers are kept, so changing a value
 * moves the answer. The two ward number ids are still supplied although presentAddress gives those
 * fields a condition that is never met.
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
    messages: {
      ...pleaseSelect('gramPanchayat', ...BODIES),
      state: REQUIRED,
      district: REQUIRED,
      tehsil: REQUIRED,
      area: REQUIRED,
      ward: undefined,
      fullAddress: REQUIRED,
    },
    levels: {
      state: { optional: false, ...fixed(jurisdictionIds.state, HOME_STATE_OPTION) },
      district: { by: {}, fixed: { stateUid: 'ST34' } },
      tehsil: { list: 'Teshsil', clearsTo: 'landmark' },
      area: { list: 'area.', shows: undefined },
      block: { list: 'Block' },
      gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayat' },
      municipalArea: { list: 'Municiple Area.' },
      nagarPalika: { list: 'Nagar Palika.' },
    },
  }),
});
