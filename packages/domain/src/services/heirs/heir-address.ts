import { type Address, type AddressIds, address } from '../../form-kit/address.ts';
import { LEVEL_ORDER, type Level } from '../../form-kit/address-levels.ts';
import { permanentAddress } from '../../form-kit/blocks/permanent-address.ts';
import { all } from '../../form-kit/conditions.ts';
import { heading } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';
import { messages } from './declarant-address.ts';

const levels = {
  state: { list: 'States' },
  gramPanchayat: { list: 'Gram Panchayats' },
  village: { shows: (at) => all(at('gramPanchayat'), at('area', 'AR01')), asked: (at) => at('area', 'AR01') },
  ward: { asked: (at) => at('area', 'AR02') },
  cantonmentBoard: { by: { stateUid: 'state' }, needs: ['state'] },
} satisfies Address['levels'];
/** No level clears another one. */
const clears = Object.fromEntries(LEVEL_ORDER.map((level) => [level, []]));

export const presentOfHeir: AddressIds = {
  state: 'legalHeirPresentAddressStateVD',
  district: 'legalHeirPresentAddressDistrictVD',
  tehsil: 'legalHeirPresentAddressTehsilVD',
  area: 'legalHeirPresentAddressAreaVD',
  block: 'legalHeirPresentAddressBlockVD',
  gramPanchayat: 'legalHeirPresentAddressGramPanchayatVD',
  village: 'legalHeirPresentAddressVillageVD',
  municipalArea: 'legalHeirPresentAddressMunicipalVD',
  nagarPalika: 'legalHeirPresentAddressNagarPalikaVD',
  nagarPanchayat: 'legalHeirPresentAddressNagaPanchayatVD',
  nagarNigam: 'legalHeirPresentAddressNagarNigamVD',
  ward: 'legalHeirPresentAddressWardNumberVD',
  cantonmentBoard: 'legalHeirPresentAddressCantonmentVD',
  pinCode: 'legalHeirPresentAddressPinCodeVD',
  fullAddress: 'legalHeirPresentAddressFullAddressVD',
  landmark: 'legalHeirPresentAddressLandmarkVD',
};

export const permanentOfHeir: AddressIds = {
  state: 'legalHeirPermanentAddressStateVD',
  district: 'legalHeirPermanentAddressDistrictVD',
  tehsil: 'legalHeirPermanentAddressTehsilVD',
  area: 'legalHeirPermanentAddressAreaVD',
  block: 'legalHeirPermanentAddressBlockVD',
  gramPanchayat: 'legalHeirPermanentAddressGramPanchayatVD',
  village: 'legalHeirPermanentAddressVillageVD',
  municipalArea: 'legalHeirPermanentAddressMunicipalVD',
  nagarPalika: 'legalHeirPermanentAddressNagarPalikaVD',
  nagarPanchayat: 'legalHeirPermanentAddressNagaPanchayatVD',
  nagarNigam: 'legalHeirPermanentAddressNagarNigamVD',
  ward: 'legalHeirPermanentAddressWardNumberVD',
  cantonmentBoard: 'legalHeirPermanentAddressCantonmentVD',
  pinCode: 'legalHeirPermanentAddressPinCodeVD',
  fullAddress: 'legalHeirPermanentAddressFullAddressVD',
  landmark: 'legalHeirPermanentAddressLandmarkVD',
};

/** The box leaves them open, and unticking it leaves what they hold. */
const bodies: Level[] = ['nagarPalika', 'nagarPanchayat', 'nagarNigam', 'ward'];

const usual = { ...messages, area: 'Please select the area.', ward: 'Please enter the ward number.' };

export const presentAddressOfHeir = () => [
  heading('legalHeirPresentAddress', 'Legal Heir Present Address'),
  ...address({
    ids: presentOfHeir,
    clears,
    messages: { ...usual, state: undefined, district: undefined, tehsil: undefined, fullAddress: undefined },
    levels: { ...levels, gramPanchayat: { ...levels.gramPanchayat, name: 'Gram panchayat' } },
  }),
];

export const permanentAddressOfHeir = () => {
  const fields = permanentAddress({
    ids: permanentOfHeir,
    sameAsPresent: 'sameAsPresentAddressOfLegalHeir',
    present: presentOfHeir,
    open: bodies,
    notCleared: bodies,
    clears,
    messages: {
      ...usual,
      state: 'Please select the state.',
      district: 'Please select the district.',
      tehsil: 'Please select the tehsil.',
      nagarNigam: 'Please select the Nagar Nigam.',
      fullAddress: 'Please enter the Full address.',
    },
    levels: {
      ...levels,
      gramPanchayat: {
        ...levels.gramPanchayat,
        shows: (at) => all(at('block'), at('area', 'AR01')),
        asked: (at) => at('area', 'AR01'),
      },
      fullAddress: { asked: (at) => at('state', 'ST34') },
      landmark: { shows: (at) => at('state') },
    },
  });
  return [
    heading('legalHeirPermanentAddress', 'Legal Heir Permanent Address'),
    ...amend(fields, {
      sameAsPresentAddressOfLegalHeir: {
        name: 'Same as Present Address',
        label: 'Is Permanent Address same as Present Address',
      },
      legalHeirPermanentAddressStateVD: ({ load }) => ({ load: { ...load!, failure: 'Error fetching state' } }),
      legalHeirPermanentAddressAreaVD: { dependencies: ['detailsOfLegalHeirs'] },
    }),
  ];
};
