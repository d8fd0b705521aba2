import { type Address, type AddressIds, address } from '../../form-kit/address.ts';
import { permanentAddress } from '../../form-kit/blocks/permanent-address.ts';
import { is } from '../../form-kit/conditions.ts';
import { heading } from '../../form-kit/fields.ts';
import { amend, onlyWhen } from '../../form-kit/revise.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { messages } from './declarant-address.ts';

const levels: Address['levels'] = {
  state: { list: 'States', clearsTo: 'cantonmentBoard' },
  district: { clearsTo: undefined },
  tehsil: { clearsTo: undefined },
  gramPanchayat: { list: 'Gram Panchayats' },
  village: { shows: (at) => at('gramPanchayat') },
  cantonmentBoard: { by: { stateUid: 'state' }, needs: ['state'] },
};

const present: AddressIds = {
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

const permanent: AddressIds = {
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

const usual = { ...messages, area: 'Please select the area.', ward: 'Please enter the ward number.' };

export const presentAddressOfHeir = () => [
  heading('legalHeirPresentAddress', 'Legal Heir Present Address'),
  ...address({
    ids: present,
    messages: { ...usual, state: REQUIRED, district: REQUIRED, tehsil: REQUIRED, fullAddress: REQUIRED },
    levels: { ...levels, gramPanchayat: { ...levels.gramPanchayat, name: 'Gram panchayat' } },
  }),
];

export const permanentAddressOfHeir = () => {
  const fields = permanentAddress({
    ids: permanent,
    sameAsPresent: 'sameAsPresentAddressOfLegalHeir',
    present,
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
      gramPanchayat: { ...levels.gramPanchayat, shows: (at) => at('block') },
      fullAddress: { neededWhen: is('legalHeirPermanentAddressStateVD', 'ST34') },
      landmark: { shows: (at) => at('state') },
    },
  });
  return onlyWhen(is('legalHeirNationality', '97'), [
    heading('legalHeirPermanentAddress', 'Legal Heir Permanent Address'),
    ...amend(fields, {
      sameAsPresentAddressOfLegalHeir: {
        name: 'Same as Present Address',
        label: 'Is Permanent Address same as Present Address',
      },
      legalHeirPermanentAddressStateVD: ({ load }) => ({ load: { ...load!, failure: 'Error fetching state' } }),
    }),
  ]);
};
