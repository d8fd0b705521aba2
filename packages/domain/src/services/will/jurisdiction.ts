import type { Subform } from '../../form-kit/compile.ts';
import { amend } from '../../form-kit/revise.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { presentAddress } from './party/address.ts';
import { addressIds } from './party/address-ids.ts';
import { pleaseSelect } from './party/address-messages.ts';

export const jurisdictionIds = addressIds`
  jurisdictionState jurisdictionDistrict jurisdictionTehsil jurisdictionArea jurisdictionBlock
  jurisdictionGramPanchayat jurisdictionVillage jurisdictionMunicipal jurisdictionNagarPalika jurisdictionNagarPachayat
  jurisdictionNagarNigam jurisdictionWardNumber jurisdictionMunicipalWardNumber jurisdictionWard jurisdictionCantonment
  jurisdictionPin jurisdictionAddress jurisdictionLandmark`;

/** The place in the home state whose sub-registrar registers the will. */
export const jurisdiction = (): Subform => ({
  id: 'jurisdiction-details',
  name: 'Details of Jurisdiction',
  fields: amend(
    presentAddress({
      ids: jurisdictionIds,
      unguarded: ['municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
      messages: {
        ...pleaseSelect,
        state: REQUIRED,
        district: REQUIRED,
        tehsil: REQUIRED,
        area: REQUIRED,
        gramPanchayat: 'Please select a Gram Panchayat.',
        ward: undefined,
        fullAddress: REQUIRED,
      },
      levels: {
        state: { optional: false, disabled: true },
        tehsil: { list: 'Teshsil', clearsTo: 'landmark' },
        area: { list: 'area.', shows: undefined },
        block: { list: 'Block' },
        gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayat' },
        municipalArea: { list: 'Municiple Area.' },
        nagarPalika: { list: 'Nagar Palika.' },
      },
    }),
    { jurisdictionDistrict: ({ load }) => ({ load: { ...load!, by: {}, needs: [], fixed: { stateUid: 'ST34' } } }) },
  ),
});
