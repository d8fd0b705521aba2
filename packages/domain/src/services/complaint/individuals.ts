/*
 * Builds the subform that collects the people complained against as a list of entries, each with
 * personal details and an address. The address comes from the shared address builder, which is
 * told which field id plays which part and where this form departs from its defaults.
 */
import { address } from '../../form-kit/address.ts';
import { levelsFrom } from '../../form-kit/address-levels.ts';
import { entries, heading, type Subform, select, text } from '../../form-kit/fields.ts';
import { messages } from './complainant-address.ts';

/**
 * Maps the builder's names for address parts to the ids under which answers are kept. The uneven
 * spellings, such as `inidividualMunicipal`, also appear in the formats, so they have to change
 * together or not at all.
 */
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

/**
 * The undefined messages must follow the spread of `messages`, or the complainant's texts would
 * win. District, tehsil, area and full address need none here, being listed in `required` in the
 * formats. The `needed` text is what an empty list reports; a list that is undefined passes.
 */
export const individuals = (): Subform => ({
  id: 'individual-details-subform',
  name: 'Details of Individual',
  fields: [
    entries(
      'individualDetails',
      'Provide the details of Individual',
      [
        text('individualName', 'Full Name of Individual', { colSpan: 6 }),
        select('individualGender', 'Gender', { female: 'Female', male: 'Male', other: 'Other' }, { colSpan: 6 }),
        text('individualMobileNumber', 'Mobile Number (Linked with Aadhaar)', {
          colSpan: 6,
          maxLength: 10,
        }),
        heading('individualAddressheading', 'Address of Individual'),
        ...address({
          ids,
          clears: { district: levelsFrom('tehsil', 'pinCode'), tehsil: levelsFrom('area', 'cantonmentBoard') },
          messages: {
            ...messages,
            state: undefined,
            district: undefined,
            tehsil: undefined,
            area: undefined,
            fullAddress: undefined,
          },
          levels: {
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
