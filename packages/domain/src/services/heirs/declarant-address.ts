import { type Address, type AddressIds, address } from '../../form-kit/address.ts';
import { permanentAddress } from '../../form-kit/blocks/permanent-address.ts';
import { all, any, type Condition, has, not } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { fixed } from '../../form-kit/fixed.ts';
import { amend } from '../../form-kit/revise.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { isAbroad, isForeignResident, isOverPermanentAddress, isOverPresentAddress, isResident } from './conditions.ts';

/** What is said of missing places, of the declarant and of heirs. */
export const messages: Address['messages'] = {
  block: 'Please select the block.',
  gramPanchayat: 'Please select the gram panchayat.',
  village: 'Please select the village.',
  municipalArea: 'Please select the municipal area.',
  nagarPalika: 'Please select the nagar palika.',
  nagarPanchayat: 'Please select the nagar panchayat.',
  nagarNigam: 'Please select the nagar nigam.',
  cantonmentBoard: 'Please select the cantonment.',
};

const usual = {
  messages: {
    ...messages,
    state: 'Select the state of the declarant.',
    district: 'Select the district of the declarant.',
    tehsil: 'Select the tehsil of the declarant.',
    area: 'Select the area of the declarant.',
    ward: 'Please select the ward number.',
    fullAddress: 'Please enter the full address of the declarant.',
  },
  levels: {
    state: { list: 'states.', alsoAfter: ['declarantSelectSubRegistrar'] },
    district: { list: 'districts.' },
    tehsil: { list: 'tehsils.' },
    area: { clearsTo: 'landmark' },
    block: { list: 'Block' },
    gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayat' },
    ward: { colSpan: undefined, optional: true },
    cantonmentBoard: { list: 'Nagar Panchayat', needs: ['state'] },
  },
} satisfies Partial<Address>;

/** The address that gives the jurisdiction lies in the home state. */
const stateAtHome = (id: string, givesJurisdiction: Condition) => ({
  ...usual.levels.state,
  ...fixed(id, HOME_STATE_OPTION, givesJurisdiction),
});

const present: AddressIds = {
  state: 'declarantState',
  district: 'declarantVdDistrict',
  tehsil: 'declarantVdTehsil',
  area: 'declarantVdArea',
  block: 'declarantVdBlock',
  gramPanchayat: 'declarantVdGramPanchayat',
  village: 'declarantVdVillage',
  municipalArea: 'declarantVdMunicipalArea',
  nagarPalika: 'declarantVDNagarPalika',
  nagarPanchayat: 'declarantVDNagaPanchayat',
  nagarNigam: 'declarantVDNagarNigam',
  ward: 'declarantVDWardNumber',
  cantonmentBoard: 'declarantVdCantonment',
  pinCode: 'declarantVdPinCode',
  fullAddress: 'declarantVdFullAddress',
  landmark: 'declarantVdLandmark',
};

const permanent: AddressIds = {
  state: 'declarantPermanentState',
  district: 'declarantPermanentVdDistrict',
  tehsil: 'declarantPermanentVdTehsil',
  area: 'declarantPermanentVdArea',
  block: 'declarantPermanentVdBlock',
  gramPanchayat: 'declarantPermanentVdGramPanchayat',
  village: 'declarantPermanentVdVillage',
  municipalArea: 'declarantPermanentVdMunicipalArea',
  nagarPalika: 'declarantPermanentNagarPalika',
  nagarPanchayat: 'declarantPermanentNagaPanchayat',
  nagarNigam: 'declarantPermanentNagarNigam',
  ward: 'declarantPermanentWardNumber',
  cantonmentBoard: 'declarantPermanentVdCantonment',
  pinCode: 'declarantPermanentVdPinCode',
  fullAddress: 'declarantPermanentVdFullAddress',
  landmark: 'declarantPermanentVdLandmark',
};

export const presentAddress = (): Subform => ({
  id: 'present-address-declarant',
  name: 'Present Address (Declarant)',
  when: all(has('typeOfDeclaration'), not(isAbroad)),
  fields: address({
    ids: present,
    ...usual,
    levels: { ...usual.levels, state: stateAtHome(present.state, isOverPresentAddress) },
  }),
});

const SAME = 'Is Permanent Address same as Present Address? ';

export const permanentAddressOfDeclarant = (): Subform => ({
  id: 'permanent-address-declarant',
  name: 'Permanent Address (Declarant)',
  when: any(isResident, isForeignResident),
  fields: amend(
    permanentAddress({
      ids: permanent,
      sameAsPresent: 'declarantSameAsPresentAddress',
      present,
      isStateFixed: isOverPermanentAddress,
      ...usual,
      levels: {
        ...usual.levels,
        state: stateAtHome(permanent.state, isOverPermanentAddress),
        cantonmentBoard: { needs: ['state'], list: 'Cantonment Board' },
      },
    }),
    { declarantSameAsPresentAddress: { name: SAME, label: SAME, when: not(isOverPermanentAddress) } },
  ),
});
