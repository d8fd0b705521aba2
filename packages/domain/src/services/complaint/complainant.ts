import { address } from '../../form-kit/address.ts';
import { religions } from '../../form-kit/blocks/nationality.ts';
import type { Subform } from '../../form-kit/compile.ts';
import { all, has, is, not } from '../../form-kit/conditions.ts';
import { aadhaarNumber } from '../../form-kit/ekyc.ts';
import { checkbox, file, heading, lookedUpSelect, number, select, text, YES_NO } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { asDay } from '../../form-model/dates.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { isAgainstIndividuals } from './kinds.ts';

export const isIndian = is('complainantNationality', '97');
const isForeign = all(has('complainantNationality'), not(isIndian));

export const complainant: Subform = {
  id: 'complainant-personal-details',
  name: 'Details of Complainant',
  when: isAgainstIndividuals,
  fields: [
    checkbox(
      'complainantAadhaarConsent',
      'Consent of Complainant for Using Aadhaar',
      ' I, hereby, give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for filing a Complaint',
    ),
    aadhaarNumber('complainantAadhaarNumber', 'Aadhaar Number of Complainant', {
      fills: {
        name: 'complainantName',
        birthDate: 'complainantBirthDate',
        age: 'complainantAge',
        gender: 'complainantGender',
        address: 'complainantFullAddress',
      },
      writeDate: asDay,
      genderAsText: true,
    }),
    text('complainantName', 'Name of Complainant', { colSpan: 6, disabled: true }),
    text('complainantGender', 'Gender', { colSpan: 6, disabled: true }),
    text('complainantBirthDate', 'Date of Birth', { placeholder: 'Birth date', colSpan: 6, disabled: true }),
    number('complainantAge', 'Age', { colSpan: 6, disabled: true }),
    text('complainantFullAddress', 'Full Address', { disabled: true }),
    text('complainantFatherOrHusbandName', 'Name of Father/Husband', { colSpan: 6 }),
    lookedUpSelect('complainantNationality', 'Nationality', nationalities('Failed to fetch Nationalities.'), {
      options: { labelKey: 'nameEnglish', valueKey: 'code' },
      colSpan: 6,
      onChange: clears('complainantFullAddressOfCountryOrigin', 'complainantUploadPassport', 'complainantCategory'),
    }),
    text('complainantFullAddressOfCountryOrigin', 'Full Address of your Country of Origin', { when: isForeign }),
    file('complainantUploadPassport', 'Upload Extracts of Passport', { when: isForeign }),
    select('complainantReligion', 'Religion', religions(), {
      colSpan: 6,
      onChange: clears('complainantSpecifyReligion'),
    }),
    text('complainantSpecifyReligion', 'Specify Religion', { when: is('complainantReligion', 'other'), colSpan: 6 }),
    select(
      'complainantCategory',
      'Category',
      { general: 'General', sc: 'SC', obc: 'OBC', other: 'Other' },
      { when: isIndian, colSpan: 6 },
    ),
    text('complainentMobileNumber', 'Mobile Number of Complainant (Linked with Aadhaar)', {
      colSpan: 6,
      maxLength: 10,
    }),
    text('complainentEmailId', 'E-mail ID of Complainant', { colSpan: 6, optional: true }),
    select(
      'complainentRelationshipWithParties',
      'Relationship to the Involved Parties',
      { neighbours: 'Neighbours', relative: 'Relative', friend: 'Friend', other: 'Other' },
      { colSpan: 6, onChange: clears('complainentOtherRelationshipWithParties') },
    ),
    text('complainentOtherRelationshipWithParties', 'Specify Relationship', {
      when: is('complainentRelationshipWithParties', 'other'),
      colSpan: 6,
    }),
  ],
};

export const isResident = is('whetherResidentOfVeldoria', 'yes');
export const isNotResident = is('whetherResidentOfVeldoria', 'no');

const addressElsewhere = address({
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
    district: { clearsTo: undefined },
    tehsil: { list: 'Teshsil', clearsTo: undefined },
  },
});

export const presentAddressIds = {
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
  ward: 'complainantPresentVDWardNumber',
  municipalWard: 'complainantPresentVDMunicipalWardNumber',
  cantonmentBoard: 'complainantPresentAddressCantonmentVD',
  pinCode: 'complainantPresentAddressPinCodeVD',
  fullAddress: 'complainantPresentAddressFullAddressVD',
  landmark: 'complainantPresentAddressLandmarkVD',
};

const presentAddress = address({
  ids: presentAddressIds,
  when: isResident,
  unguarded: ['municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
  levels: {
    tehsil: { list: 'Teshsil', clearsTo: undefined },
    block: { list: 'Block' },
    cantonmentBoard: { list: 'Cantonment Boards.' },
  },
});

export const permanentAddressIds = {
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
  ward: 'complainantPermanentVDWardNumber',
  municipalWard: 'complainantPermanentAddressVDMunicipalWardNumber',
  cantonmentBoard: 'complainantPermanentAddressCantonmentVD',
  pinCode: 'complainantPermanentAddressPinCodeVD',
  fullAddress: 'complainantPermanentAddressFullAddressVD',
  landmark: 'complainantPermanentAddressLandmarkVD',
};

const permanentAddress = address({
  ids: permanentAddressIds,
  when: isResident,
  unguarded: ['block', 'municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
  levels: {
    state: { disabled: isResident },
    tehsil: { list: 'tehsils', clearsTo: undefined },
    municipalArea: { clearsTo: 'cantonmentBoard' },
    cantonmentBoard: { list: 'Cantonment Boards.' },
  },
});

const addresses = [...addressElsewhere, ...presentAddress, ...permanentAddress];

export const complainantAddress: Subform = {
  id: 'complainant-address',
  name: 'Complainant Address',
  when: isAgainstIndividuals,
  fields: [
    select('whetherResidentOfVeldoria', 'Whether the Complainant is the resident of Veldoria?', YES_NO, {
      optional: true,
      onChange: [
        clears(...addresses.map(({ id }) => id)),
        (editor) => {
          if (isResident(editor)) editor.set('complainantPermanentAddressState', HOME_STATE_OPTION);
        },
      ],
    }),
    heading('complainentNonResidenceAddressHeading', 'Provide the Address', { when: isNotResident }),
    ...addressElsewhere,
    heading('complainantPresentAdressVDHeading', 'Complainant Present Address', { when: isResident }),
    ...presentAddress,
    heading('complainantPermanentAdressVDHeading', 'Complainant Permanent Address', { when: isResident }),
    ...permanentAddress,
  ],
};
