import { has, is } from '../../../form-kit/conditions.ts';
import { date, file, heading, type Subform } from '../../../form-kit/fields.ts';
import { amend } from '../../../form-kit/revise.ts';
import { type PlaceIds, placeAtHome } from '../address.ts';
import { bill, owners, ownership } from './ownership.ts';
import { tenancy } from './rent.ts';

const address: PlaceIds = {
  state: 'sharedHouseVDState',
  district: 'sharedHouseVDDistrict',
  tehsil: 'sharedHouseVDTehsil',
  area: 'sharedHouseVDArea',
  block: 'sharedHouseVDBlock',
  gramPanchayat: 'sharedHouseVDGramPanchayat',
  village: 'sharedHouseVDVillage',
  municipalArea: 'sharedHouseVDMunicipalArea',
  nagarPalika: 'sharedHouseVdNagarPalika',
  nagarPanchayat: 'sharedHouseVdNagarPanchayat',
  nagarNigam: 'sharedHouseVdNagarNigam',
  wardNumber: 'sharedHouseVdWardNumber',
  municipalWardNumber: 'sharedHouseVdMunicipalWardNumber',
  ward: 'sharedHouseVdWard',
  cantonmentBoard: 'sharedHouseVDCantonmentBoard',
  pinCode: 'sharedHouseVDPinCode',
  fullAddress: 'sharedHouseVDFullAddress',
  landmark: 'sharedHouseVDLandmark',
  stationType: 'sharedHouseVDPoliceStationType',
  policeStation: 'sharedHouseVDPoliceStation',
  patwariChowki: 'sharedHouseVDPatwariChowki',
};

const rented = () =>
  amend(
    tenancy({
      mode: ['sharedHouseVdTenantProofSelection', 'Tenant proof is required'],
      number: ['sharedHouseVDTenantNumber', 'Tenant number is required'],
      button: 'sharedHouseVDTenantActionButton',
      found: {
        owner: 'sharedHouseVDRentOwnerName',
        ownerNumber: 'sharedHouseVDRentMobile',
        address: 'sharedHouseVDRentFullAddress',
        tenant: 'sharedHouseVDTenantName',
        relative: 'sharedHouseVDTenantRelativeName',
        relation: 'sharedHouseVDTenantRelativeRelation',
        purpose: 'sharedHouseVDTenantTenancyPurpose',
        status: 'sharedHouseVDTenantStatus',
      },
      certificate: ['sharedHouseVDTenantVerificationCertificate', 'Tenant verification certificate is required'],
      proof: [
        ...bill(
          ['sharedHouseVDRentProofSelect', 'Please Select rent document proof'],
          ['sharedHouseVDRentProof', 'Rent proof is required'],
        ),
        file('sharedHouseVDRentDoc', 'Upload Rent Agreement', { needed: 'Rent proof is required' }),
      ],
    }),
    {
      sharedHouseVDTenantName: { name: 'Name of Tenant', placeholder: 'Name of the Tenant' },
      sharedHouseVDRentProofSelect: { colSpan: undefined },
      // An association's bill is taken on trust.
      sharedHouseVDRentProof: { neededWhen: is('sharedHouseVDRentProofSelect', 'utility-company-bill') },
    },
  );

const owned = () =>
  owners({
    owner: ['sharedHouseVDOwnStatus', 'Property owned status is required'],
    parents: ['sharedHouseVDOwnParentSelect', 'Please select parent ownership proof'],
    siblings: ['sharedHouseVDOwnSiblingsSelect', 'Please select siblings ownership proof'],
    relation: ['sharedHouseVDSpecifyRelation', 'Please select ownership proof'],
    relatives: ['sharedHouseVDOwnOtherSelect', 'Please select other ownership proof'],
    proof: bill(
      ['sharedHouseVDOwnProofSelect', 'Please Select ownership document proof'],
      ['sharedHouseVDOwnProof', 'Ownership proof is required'],
    ),
  });

/** The household of a couple that lives together in the home state. */
export const sharedWithin = (): Subform => ({
  id: 'shared-house-hold-details-within-vd',
  name: 'Details of Shared Household within Veldoria',
  fields: [
    date('liveInEntryDate', 'Date of Entering into a live-in relationship', {
      colSpan: 6,
      needed: 'Entry Date is required',
    }),
    heading('sharedHouseAddressInVD', 'Address of Shared Household within Veldoria'),
    ...placeAtHome({
      ids: address,
      unguarded: ['policeStation'],
      messages: {
        village: 'Village is required',
        stationType: 'Please select the Police Station / Patwari Chowki',
        patwariChowki: 'Patwari Chowki is required',
      },
      levels: {
        tehsil: { list: 'Tehsils', neededWhen: has(address.district) },
        village: { optional: true },
        patwariChowki: { optional: true },
      },
    }),
    ...ownership(
      ['sharedHouseVDOwnershipStatus', 'Ownership status is required'],
      'Ownership status of the Shared Household',
      rented(),
      owned(),
    ),
  ],
});
