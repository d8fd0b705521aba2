import { type Address, address } from '../../form-kit/address.ts';
import { levelsFrom } from '../../form-kit/address-levels.ts';
import { is } from '../../form-kit/conditions.ts';
import { heading, type Subform, select, YES_NO } from '../../form-kit/fields.ts';
import { idsIn, neededWhen } from '../../form-kit/revise.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { isAgainstIndividuals } from './conditions.ts';

const isResident = is('whetherResidentOfVeldoria', 'yes');
const isNotResident = is('whetherResidentOfVeldoria', 'no');

/** What is said of the missing levels in a complaint. */
export const messages: Address['messages'] = {
  municipalArea: 'Municipal is required',
  nagarPanchayat: 'Please select nagar panchayat',
  nagarPalika: 'Please select nagar palika',
  nagarNigam: 'Please select nagar nigam',
  municipalWardNumber: 'Ward Number is required',
  cantonmentBoard: 'Cantonment is required',
};

const elsewhere = (): Address => ({
  ids: {
    state: 'complainentNonResidentState',
    district: 'complainentNonResidentDistrict',
    tehsil: 'complainentNonResidentTehsil',
    pinCode: 'complainentNonResidentPinCode',
    fullAddress: 'complainentNonResidentFullAddress',
    landmark: 'complainentNonResidentLandmark',
  },
  when: isNotResident,
  levels: {
    state: { keep: ({ uid }) => uid !== 'ST34' },
    tehsil: { list: 'Teshsil' },
  },
  clears: { district: [], tehsil: [] },
});

const present = (): Address => ({
  ids: {
    state: 'complainantPresentAddressState',
    district: 'complainantPresentAddressDistrictVD',
    tehsil: 'complainantPresentAddressTehsilVD',
    area: 'complainantPresentAddressAreaVD',
    block: 'complainantPresentAddressBlockVD',
    gramPanchayat: 'complainantPresentAddressGramPanchayatVD',
    village: 'complainantPresentAddressVillageVD',
    municipalArea: 'complainantPresentAddressVDMunicipal',
    nagarPalika: 'complainantPresentAddressVDNagarPalika',
    nagarPanchayat: 'complainantPresentAddressVDNagarPanchayat',
    nagarNigam: 'complainantPresentAddressVDNagarNigam',
    wardNumber: 'complainantPresentVDWardNumber',
    municipalWardNumber: 'complainantPresentVDMunicipalWardNumber',
    cantonmentBoard: 'complainantPresentAddressCantonmentVD',
    pinCode: 'complainantPresentAddressPinCodeVD',
    fullAddress: 'complainantPresentAddressFullAddressVD',
    landmark: 'complainantPresentAddressLandmarkVD',
  },
  when: isResident,
  clears: { tehsil: [] },
  unguarded: ['municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
  messages,
  levels: {
    tehsil: { list: 'Teshsil' },
    block: { list: 'Block' },
    cantonmentBoard: { list: 'Cantonment Boards.' },
  },
});

const permanent = (): Address => ({
  ids: {
    state: 'complainantPermanentAddressState',
    district: 'complainantPermanentAddressDistrictVD',
    tehsil: 'complainantPermanentAddressTehsilVD',
    area: 'complainantPermanentAddressAreaVD',
    block: 'complainantPermanentAddressBlockVD',
    gramPanchayat: 'complainantPermanentAddressGramPanchayatVD',
    village: 'complainantPermanentAddressVillageVD',
    municipalArea: 'complainantPermanentAddressVDMunicipal',
    nagarPalika: 'complainantPermanentAddressVDNagarPalika',
    nagarPanchayat: 'complainantPermanentAddressVDNagarPanchayat',
    nagarNigam: 'complainantPermanentAddressVDNagarNigam',
    wardNumber: 'complainantPermanentVDWardNumber',
    municipalWardNumber: 'complainantPermanentAddressVDMunicipalWardNumber',
    cantonmentBoard: 'complainantPermanentAddressCantonmentVD',
    pinCode: 'complainantPermanentAddressPinCodeVD',
    fullAddress: 'complainantPermanentAddressFullAddressVD',
    landmark: 'complainantPermanentAddressLandmarkVD',
  },
  when: isResident,
  clears: { tehsil: [], municipalArea: levelsFrom('nagarPalika', 'cantonmentBoard') },
  unguarded: ['block', 'municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
  messages,
  levels: {
    state: { disabled: isResident },
    fullAddress: { asked: (at) => at('state', 'ST34') },
    tehsil: { list: 'tehsils' },
    cantonmentBoard: { list: 'Cantonment Boards.' },
  },
});

export function complainantAddress(): Subform {
  const [outside, presentAddress, permanentAddress] = [elsewhere(), present(), permanent()].map(address);
  const addresses = [...outside!, ...presentAddress!, ...permanentAddress!];
  return {
    id: 'complainant-address',
    name: 'Complainant Address',
    when: isAgainstIndividuals,
    fields: [
      select('whetherResidentOfVeldoria', 'Whether the Complainant is the resident of Veldoria?', YES_NO, {
        optional: true,
        needed: 'Whether Resident of Veldoria is required',
        onChange(editor) {
          editor.clear(...idsIn(addresses));
          if (isResident(editor)) editor.set('complainantPermanentAddressState', HOME_STATE_OPTION);
        },
      }),
      heading('complainentNonResidenceAddressHeading', 'Provide the Address', { when: isNotResident }),
      ...neededWhen(isNotResident, outside!),
      heading('complainantPresentAdressVDHeading', 'Complainant Present Address', { when: isResident }),
      ...neededWhen(isResident, presentAddress!),
      heading('complainantPermanentAdressVDHeading', 'Complainant Permanent Address', { when: isResident }),
      ...neededWhen(isResident, permanentAddress!),
    ],
  };
}
