import { address } from '../../form-kit/address.ts';
import { entries, heading, type Subform, select, text } from '../../form-kit/fields.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { messages } from './complainant-address.ts';

const ids = {
  state: 'individualAddressState',
  district: 'individualAddressDistrictVD',
  tehsil: 'individualAddressTehsilVD',
  area: 'individualAddressAreaVD',
  block: 'individualAddressBlockVD',
  gramPanchayat: 'individualAddressGramPanchayatVD',
  village: 'individualAddressVillageVD',
  municipalArea: 'inidividualMunicipal',
  nagarPalika: 'inidividualNagarPalika',
  nagarPanchayat: 'inidividualNagarPanchayat',
  nagarNigam: 'inidividualNagarNigam',
  wardNumber: 'inidividualWardNumber',
  municipalWardNumber: 'inidividualMunicipalWardNumber',
  cantonmentBoard: 'individualOneAddressCantonmentVD',
  pinCode: 'individualOneAddressPinCodeVD',
  fullAddress: 'individualOneAddressFullAddressVD',
  landmark: 'individualOneAddressLandmarkVD',
};

export const individuals = (): Subform => ({
  id: 'individual-details-subform',
  name: 'Details of Individual',
  fields: [
    entries(
      'individualDetails',
      'Provide the details of Individual',
      [
        text('individualName', 'Full Name of Individual', { colSpan: 6, needed: REQUIRED }),
        select(
          'individualGender',
          'Gender',
          { female: 'Female', male: 'Male', other: 'Other' },
          { colSpan: 6, needed: REQUIRED },
        ),
        text('individualMobileNumber', 'Mobile Number (Linked with Aadhaar)', {
          colSpan: 6,
          maxLength: 10,
          needed: REQUIRED,
        }),
        heading('individualAddressheading', 'Address of Individual'),
        ...address({
          ids: ids,
          messages: {
            ...messages,
            state: undefined,
            district: REQUIRED,
            tehsil: REQUIRED,
            area: REQUIRED,
            fullAddress: REQUIRED,
          },
          levels: {
            district: { clearsTo: 'pinCode' },
            tehsil: { clearsTo: 'cantonmentBoard' },
            area: { shows: undefined },
            gramPanchayat: { list: 'Gram Panchayats' },
            cantonmentBoard: { by: { stateUid: 'state' }, needs: ['state'] },
          },
        }),
        text(
          'individualOneStatusOfPerson',
          'Status of the person (Whether the person is husband, father, priest, relatives)',
          { placeholder: 'Specify the status of the person', optional: true },
        ),
      ],
      { needed: 'Details of individual are required' },
    ),
  ],
});
