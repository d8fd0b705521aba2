import { any, is } from '../../../form-kit/conditions.ts';
import { heading, type Subform } from '../../../form-kit/fields.ts';
import { amend, onlyWhen } from '../../../form-kit/revise.ts';
import { type PlaceIds, placeAtHome } from '../address.ts';
import { bill, intendedOwnership, owners } from './ownership.ts';
import { agreement, tenancy } from './rent.ts';

export const address: PlaceIds = {
  state: 'intendedSharedHouseVDState',
  district: 'intentedSharedHouseVDDistrict',
  tehsil: 'intentedShareHouseVDTehsil',
  area: 'intendedSharedHouseVDArea',
  block: 'intendedSharedHouseVDBlock',
  gramPanchayat: 'intentedSharedHouseVDGramPanchayat',
  village: 'intentedSharedHouseVDVillage',
  municipalArea: 'intentedSharedHouseVDMunicipalArea',
  nagarPalika: 'intendedSharedHouseVdNagarPalika',
  nagarPanchayat: 'intendedSharedHouseVdNagarPanchayat',
  nagarNigam: 'intendedSharedHouseVdNagarNigam',
  wardNumber: 'intendedSharedHouseVdWardNumber',
  municipalWardNumber: 'intendedSharedHouseVdMunicipalWardNumber',
  ward: 'intendedSharedHouseVdWard',
  cantonmentBoard: 'intendedSharedHouseVdCantonmentBoard',
  pinCode: 'intendedSharedHouseVDPinCode',
  fullAddress: 'intendedSharedHouseVDFullAddress',
  landmark: 'intendedSharedHouseVDLandmark',
  stationType: 'intentedSharedHouseSelectVDPsOrPc',
  policeStation: 'intendedSharedHouseVDPoliceStation',
  patwariChowki: 'intendedSharedHouseVDPatwariChowki',
};

const isOwned = is('intendSharedHouseVDOwnershipStatusC3', 'owned');
const isRented = is('intendSharedHouseVDOwnershipStatusC3', 'rented');

const owned = () => [
  ...owners({
    owner: ['intendSharedHouseVDOwnStatus', 'Property owned status is required'],
    parents: ['intendSharedHouseVDOwnParentSelect', 'Parent name is required'],
    siblings: ['intendSharedHouseVDOwnSiblingSelect', 'Sibling is required'],
    relation: ['intendSharedHouseVDOwnOtherRelation', 'Sibling is required'],
    relatives: ['intendSharedHouseVDOwnOtherSelect', 'Sibling is required'],
  }),
  ...bill(
    ['intendSharedHouseVDOwnProofSelect', 'Shared house hold documnet Proof is required'],
    ['intendSharedHouseVDOwnProof', 'Shared house hold document proof is required'],
    'utility-comapny-bill',
  ),
];

const rented = () =>
  amend(
    tenancy({
      mode: ['intendedSharedHouseVDTenantProofSelection', 'Please select the tenant proof mode'],
      number: ['intendedSharedHouseVDTenantNumber', 'Tenant verification number is required'],
      button: 'intendedSharedHouseVDTenantActionButton',
      found: {
        owner: 'intendedRentedOwnerName',
        ownerNumber: 'intendedRentedOwnerMobileNumber',
        address: 'intentedHouseholdVdFullAddress',
        tenant: 'intendSharedHouseVDTenantName',
        relative: 'intendedSharedHouseVDTenantRelativeName',
        relation: 'intendedSharedHouseVDTenantRelativeRelation',
        purpose: 'intendedSharedHouseVDTenantTenancyPurpose',
        status: 'intendedSharedHouseVDTenantStatus',
      },
      certificate: [
        'intendedSharedHouseVDTenantVerificationCertificate',
        'Tenant verification certificate is required',
      ],
      proof: agreement({
        party: ['intentedHouseholdRentAgreement', 'Rent agreement partner is required'],
        joint: {
          agreement: ['intendedBothRentAgreementUpload', 'Rent agreement is required'],
          bill: ['intendedBothSelectRentDocumentProof', 'Rent agreement partner is required'],
          billUpload: ['intendedBothSelectRentDocumentUpload', 'Rent agreement partner is required'],
        },
        single: {
          agreement: ['intendedRentAgreementUpload', 'Rent agreement is required'],
          permission: ['nocFromLandlord', 'NOC is required'],
          bill: ['intendedSelectRentDocumentProof', 'Please select rent document type'],
          billUpload: ['intendedSelectRentDocumentUpload', 'Document is required'],
        },
      }),
    }),
    {
      intendedSharedHouseVDTenantNumber: {
        name: 'Tenant Verification Number Rented',
        placeholder: 'Tenant Verification Number',
      },
    },
  );

/** The household in the home state in which a couple wants to live. */
export const intendedWithin = (): Subform => ({
  id: 'details-of-intended-shared-household',
  name: 'Details of Intended Shared Household',
  fields: [
    intendedOwnership('intendSharedHouseVDOwnershipStatusC3', { colSpan: 6, disabled: true }),
    ...onlyWhen(isOwned, owned()),
    heading('intendedSharedHouseAddressInVD', 'Address of Intended Shared Household within Veldoria', {
      when: isOwned,
    }),
    heading('intendedRentedSharedHouseAddressInVD', 'Address of Rented Intended Shared Household within Veldoria', {
      when: isRented,
    }),
    ...onlyWhen(
      any(isOwned, isRented),
      placeAtHome({
        ids: address,
        unguarded: ['policeStation'],
        messages: { stationType: 'Please select Police Station or Patwari Chowki' },
        levels: { area: { list: 'Areas', shows: undefined } },
      }),
    ),
    ...onlyWhen(isRented, rented()),
  ],
});
