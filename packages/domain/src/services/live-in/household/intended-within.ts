import type { Subform } from '../../../form-kit/compile.ts';
import { any, is } from '../../../form-kit/conditions.ts';
import { heading } from '../../../form-kit/fields.ts';
import { amend, onlyWhen } from '../../../form-kit/revise.ts';
import { placeAtHome, placeIds } from '../address.ts';
import { bill, intendedOwnership, owners } from './ownership.ts';
import { agreement, tenancy, tenancyIds } from './rent.ts';

export const address = placeIds`
  intendedSharedHouseVDState intentedSharedHouseVDDistrict intentedShareHouseVDTehsil intendedSharedHouseVDArea
  intendedSharedHouseVDBlock intentedSharedHouseVDGramPanchayat intentedSharedHouseVDVillage
  intentedSharedHouseVDMunicipalArea
  intendedSharedHouseVdNagarPalika intendedSharedHouseVdNagarPanchayat intendedSharedHouseVdNagarNigam
  intendedSharedHouseVdWardNumber intendedSharedHouseVdMunicipalWardNumber intendedSharedHouseVdWard
  intendedSharedHouseVdCantonmentBoard
  intendedSharedHouseVDPinCode intendedSharedHouseVDFullAddress intendedSharedHouseVDLandmark
  intentedSharedHouseSelectVDPsOrPc intendedSharedHouseVDPoliceStation intendedSharedHouseVDPatwariChowki`;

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
      found: tenancyIds`
          intendedRentedOwnerName intendedRentedOwnerMobileNumber intentedHouseholdVdFullAddress
          intendSharedHouseVDTenantName intendedSharedHouseVDTenantRelativeName
          intendedSharedHouseVDTenantRelativeRelation intendedSharedHouseVDTenantTenancyPurpose
          intendedSharedHouseVDTenantStatus`,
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
