import { type AddressIds, address } from '../../form-kit/address.ts';
import { file, heading, type Subform } from '../../form-kit/fields.ts';
import { fixed } from '../../form-kit/fixed.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { isOverEstate } from './conditions.ts';

const ids: AddressIds = {
  state: 'declarantPropertyWithinVDStateJurisdiction',
  district: 'declarantPropertyWithinVDDistrictJurisdiction',
  tehsil: 'declarantPropertyWithinVDTehsilJurisdiction',
  area: 'declarantPropertyWithinVDAreaJurisdiction',
  block: 'declarantPropertyWithinVDBlockJurisdiction',
  gramPanchayat: 'declarantPropertyWithinVDGramPanchayatJurisdiction',
  village: 'declarantPropertyWithinVDVillageJurisdiction',
  municipalArea: 'declarantPropertyWithinVDMunicipalJurisdiction',
  nagarPalika: 'declarantPropertyWithinVDNagarPalika',
  nagarPanchayat: 'declarantPropertyWithinVDNagaPanchayat',
  nagarNigam: 'declarantPropertyWithinVDNagarNigam',
  ward: 'declarantPropertyWithinVDWardNumber',
  cantonmentBoard: 'declarantPropertyWithinVDCantonmentJurisdiction',
  pinCode: 'declarantPropertyWithinVDPinCodeJurisdiction',
  fullAddress: 'declarantPropertyWithinVDAddressJurisdiction',
  landmark: 'declarantPropertyWithinVDLandmarkJurisdiction',
};

const needed = (place: string) => `${place} of Estate for jusrisdiction is required.`;

export const estate = (): Subform => ({
  id: 'estate-details-jurisdiction',
  name: 'Estate Details for Jurisdiction ',
  when: isOverEstate,
  fields: [
    file(
      'declarantUploadPropertyPapersWithinVDJurisdiction',
      'Upload property papers denoting the ownership of the declarant',
    ),
    heading('declarantPropertyWithinHeading', 'Address of Estate for Jurisdiction'),
    ...address({
      ids,
      messages: {
        state: needed('State'),
        district: needed('District'),
        tehsil: needed('Tehsil'),
        area: needed('Area'),
        block: needed('Block'),
        gramPanchayat: needed('Gram Panchayat'),
        village: needed('Village'),
        municipalArea: needed('Municipal'),
        nagarPalika: needed('Nagar Palika'),
        nagarPanchayat: needed('Naga Panchayat'),
        nagarNigam: needed('Nagar Nigam'),
        ward: 'Please select the ward number.',
        cantonmentBoard: needed('Cantonment'),
        fullAddress: needed('Full address'),
      },
      levels: {
        state: { list: 'states.', alsoAfter: ['declarantSelectSubRegistrar'], ...fixed(ids.state, HOME_STATE_OPTION) },
        district: { list: 'districts.', clearsTo: undefined },
        tehsil: { list: 'tehsils.', clearsTo: undefined },
        area: { shows: undefined },
        block: { list: 'Block' },
        gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayat' },
        cantonmentBoard: { list: 'Nagar Panchayat', needs: ['state', 'district'] },
      },
    }),
  ],
});
