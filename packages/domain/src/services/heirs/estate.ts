import { type AddressIds, address } from '../../form-kit/address.ts';
import { levelsFrom } from '../../form-kit/address-levels.ts';
import { file, heading, type Subform } from '../../form-kit/fields.ts';
import { shownWhen } from '../../form-kit/revise.ts';
import { isOverEstate } from './conditions.ts';
import { inTown } from './declarant-address.ts';

export const estateIds: AddressIds = {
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

const bodies = ['nagarPalika', 'nagarPanchayat', 'nagarNigam'] as const;
/** What shows by the municipal area alone. */
const { nagarPalika, nagarPanchayat, nagarNigam, ward, ...others } = estateIds;

export const estate = (): Subform => ({
  id: 'estate-details-jurisdiction',
  name: 'Estate Details for Jurisdiction ',
  when: isOverEstate,
  fields: shownWhen(
    isOverEstate,
    [
      file(
        'declarantUploadPropertyPapersWithinVDJurisdiction',
        'Upload property papers denoting the ownership of the declarant',
      ),
      heading('declarantPropertyWithinHeading', 'Address of Estate for Jurisdiction'),
      ...address({
        ids: estateIds,
        unguarded: ['block', 'municipalArea', ...bodies, 'cantonmentBoard'],
        clears: {
          state: levelsFrom('district', 'pinCode', ...bodies, 'ward'),
          district: ['block'],
          tehsil: [],
          area: levelsFrom('block', 'cantonmentBoard', ...bodies, 'ward'),
          block: [],
          gramPanchayat: [],
          nagarPalika: [],
          nagarPanchayat: [],
          nagarNigam: [],
        },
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
          state: { list: 'states.', alsoAfter: ['declarantSelectSubRegistrar'], disabled: isOverEstate },
          district: { list: 'districts.' },
          tehsil: { list: 'tehsils.' },
          area: { shows: undefined },
          block: { list: 'Block' },
          gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayat' },
          nagarPanchayat: { shows: inTown('UID01') },
          nagarNigam: { shows: inTown('UID03') },
          ward: { asked: (at) => at('area', 'AR02') },
          cantonmentBoard: { list: 'Nagar Panchayat' },
        },
      }),
    ],
    Object.values(others),
  ),
});
