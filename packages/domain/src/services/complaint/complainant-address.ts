/*
 * Asks where the complainant lives, in one of two ways. A resident of Veldoria gives a present and
 * a permanent address with all their levels down to the ward, anyone else a single shorter
 * address. The answer to the first question opens one group or the other, and changing it clears
 * everything below. For a resident the state of the permanent address is filled in by the form and
 * locked.
 */
import { type Address, address } from '../../form-kit/address.ts';
import { levelsFrom } from '../../form-kit/address-levels.ts';
import { is } from '../../form-kit/conditions.ts';
import { heading, type Subform, select, YES_NO } from '../../form-kit/fields.ts';
import { askedWhen, clearsDownTo } from '../../form-kit/revise.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { isAgainstIndividuals } from './conditions.ts';

/**
 * Used in two ways: as a condition on fields, and called directly with the editor when the answer
 * changes. Both read the same answer, so the state is filled in exactly when its field is locked.
 */
const isResident = is('whetherResidentOfVeldoria', 'yes');

/** What is said of the missing levels in a complaint. */
export const messages: Address['messages'] = {
  municipalArea: 'Municipal is required',
  nagarPanchayat: 'Please select nagar panchayat',
  nagarPalika: 'Please select nagar palika',
  nagarNigam: 'Please select nagar nigam',
  municipalWardNumber: 'Ward Number is required',
  cantonmentBoard: 'Cantonment is required',
};

/**
 * The address for those who answer 'no'. The state with uid 'ST34' is left out of the list, so it
 * can't be chosen here. There are no levels below the tehsil, and the empty lists under clears say
 * that a change of district or tehsil has no further level to empty.
 */
const elsewhere = () =>
  address({
    ids: {
      state: 'complainentNonResidentState',
      district: 'complainentNonResidentDistrict',
      tehsil: 'complainentNonResidentTehsil',
      pinCode: 'complainentNonResidentPinCode',
      fullAddress: 'complainentNonResidentFullAddress',
      landmark: 'complainentNonResidentLandmark',
    },
    levels: {
      state: { keep: ({ uid }) => uid !== 'ST34' },
      tehsil: { list: 'Teshsil' },
    },
    clears: { district: [], tehsil: [] },
  });

/**
 * Unlike in the permanent address, nothing here locks the state or fills it in. The ids are
 * irregular, with 'VD' now at the end and now in the middle, so they have to be written out and
 * can't be derived from those of the permanent address by changing one word.
 */
const present = () =>
  address({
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
    clears: { tehsil: [] },
    unguarded: ['municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
    messages,
    levels: {
      tehsil: { list: 'Teshsil' },
      block: { list: 'Block' },
      cantonmentBoard: { list: 'Cantonment Boards.' },
    },
  });

/**
 * The state is locked for a resident, so its value has to come from the question's onChange;
 * without that the field would stay empty with no way to fill it. The full address is asked only
 * while the state is 'ST34'. A change of municipal area clears the levels from nagarPalika to
 * cantonmentBoard, a range that the present address doesn't set.
 */
const permanent = () =>
  address({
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

/**
 * Both groups are in the list at once, and askedWhen puts each under its own answer. The id given
 * to clearsDownTo is that of the very last field, so the range takes in both groups. A field added
 * after the landmark would fall outside it and keep its old answer, unless the id is changed too.
 */
export const complainantAddress = (): Subform => ({
  id: 'complainant-address',
  name: 'Complainant Address',
  when: isAgainstIndividuals,
  fields: clearsDownTo(
    [
      select('whetherResidentOfVeldoria', 'Whether the Complainant is the resident of Veldoria?', YES_NO, {
        optional: true,
        needed: 'Whether Resident of Veldoria is required',
        onChange(editor) {
          // The permanent state lies inside the range that a change of this answer clears, so the
          // value holds only if it is set after the clearing. With 'no' nothing is set.
          if (isResident(editor)) editor.set('complainantPermanentAddressState', HOME_STATE_OPTION);
        },
      }),
      ...askedWhen(is('whetherResidentOfVeldoria', 'no'), [
        heading('complainentNonResidenceAddressHeading', 'Provide the Address'),
        ...elsewhere(),
      ]),
      ...askedWhen(isResident, [
        heading('complainantPresentAdressVDHeading', 'Complainant Present Address'),
        ...present(),
        heading('complainantPermanentAdressVDHeading', 'Complainant Permanent Address'),
        ...permanent(),
      ]),
    ],
    { whetherResidentOfVeldoria: 'complainantPermanentAddressLandmarkVD' },
  ),
});
