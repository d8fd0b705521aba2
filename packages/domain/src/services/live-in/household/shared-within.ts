/*
 * Builds the subform for a shared household within the home state, and the rule that checks what
 * it demands. The address comes from placeAtHome, while the ownership question is combined with a
 * rented group, which includes proof of the tenancy, and an owned group. Clearing is laid over the
 * finished ownership fields by clearsDownTo, which pairs a question with the id where its clearing
 * ends, so the order of the fields matters. The rule builds the subform anew and rearranges some
 * fields first, so that messages come in another order than the questions on the page.
 */
import { has, is, not } from '../../../form-kit/conditions.ts';
import { date, file, heading, type Subform } from '../../../form-kit/fields.ts';
import { ids } from '../../../form-kit/ids.ts';
import { amend, clearsDownTo, moved, onlyWhen } from '../../../form-kit/revise.ts';
import { demands, type Rule } from '../../../form-kit/rules.ts';
import { type PlaceIds, placeAtHome } from '../address.ts';
import { isIntending, isLivingTogether } from '../conditions.ts';
import { bill, owners, ownership } from './ownership.ts';
import { tenancy } from './rent.ts';

/**
 * Ids for the levels of a home address, which has rural levels such as block and village beside
 * urban ones such as nagarNigam and ward. Some ids are spelled with VD and others with Vd; they
 * are compared as exact strings, so a change of case breaks the link to conditions and stored
 * answers.
 */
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

/**
 * The id must be the one given to ownership() in sharedWithin, since the tenancy fields are tied
 * to that answer.
 */
const isRented = is('sharedHouseVDOwnershipStatus', 'rented');

/**
 * The tenancy's first question has no condition of its own, and the fields after it look only at
 * the chosen mode. Wrapping them in onlyWhen therefore ties the whole tenancy to a rented house,
 * while the bill and the agreement are passed on without that wrapper. The proof of rent is
 * demanded for one kind of bill: choosing utility-company-bill makes the upload needed, and
 * another choice does not. Two questions clear down to fields built here, so moving the fields
 * changes what gets cleared.
 */
const rented = () => [
  ...onlyWhen(
    isRented,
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
      }),
      { sharedHouseVDTenantName: { name: 'Name of Tenant', placeholder: 'Name of the Tenant' } },
    ),
  ),
  ...amend(
    bill(
      ['sharedHouseVDRentProofSelect', 'Please Select rent document proof'],
      ['sharedHouseVDRentProof', 'Rent proof is required'],
    ),
    {
      sharedHouseVDRentProofSelect: { colSpan: undefined },
      // An association's bill is taken on trust.
      sharedHouseVDRentProof: { neededWhen: is('sharedHouseVDRentProofSelect', 'utility-company-bill') },
    },
  ),
  file('sharedHouseVDRentDoc', 'Upload Rent Agreement', { needed: 'Rent proof is required' }),
];

/**
 * The clearing set up in sharedWithin for both sharedHouseVDOwnershipStatus and
 * sharedHouseVDOwnStatus ends at sharedHouseVDOwnProof. Keep that field last in this group: one
 * placed after it would fall outside the range named there.
 */
const owned = () => [
  ...owners({
    owner: ['sharedHouseVDOwnStatus', 'Property owned status is required'],
    parents: ['sharedHouseVDOwnParentSelect', 'Please select parent ownership proof'],
    siblings: ['sharedHouseVDOwnSiblingsSelect', 'Please select siblings ownership proof'],
    relation: ['sharedHouseVDSpecifyRelation', 'Please select ownership proof'],
    relatives: ['sharedHouseVDOwnOtherSelect', 'Please select other ownership proof'],
  }),
  ...bill(
    ['sharedHouseVDOwnProofSelect', 'Please Select ownership document proof'],
    ['sharedHouseVDOwnProof', 'Ownership proof is required'],
  ),
];

/** The household of a couple that lives together in the home state. */
export const sharedWithin = (hasTypedWard = false): Subform => ({
  id: 'shared-house-hold-details-within-vd',
  name: 'Details of Shared Household within Veldoria',
  fields: [
    date('liveInEntryDate', 'Date of Entering into a live-in relationship', {
      when: isLivingTogether,
      colSpan: 6,
      needed: 'Entry Date is required',
    }),
    heading('sharedHouseAddressInVD', 'Address of Shared Household within Veldoria'),
    ...placeAtHome({
      ids: address,
      hasTypedWard,
      unguarded: ['policeStation'],
      clears: {
        block: ['gramPanchayat', 'village'],
        gramPanchayat: ['village'],
        nagarPalika: ['ward'],
        nagarPanchayat: ['ward'],
        nagarNigam: ['ward'],
      },
      messages: {
        state: undefined,
        village: 'Village is required',
        stationType: 'Please select the Police Station / Patwari Chowki',
        patwariChowki: 'Patwari Chowki is required',
      },
      levels: {
        tehsil: { list: 'Tehsils', neededWhen: has(address.district) },
        village: { optional: true },
        wardNumber: { maxLength: undefined },
        patwariChowki: { optional: true, shows: (at) => at('stationType', 'patwari-chowki') },
      },
    }),
    ...clearsDownTo(
      amend(
        ownership(
          ['sharedHouseVDOwnershipStatus', 'Ownership status is required'],
          'Ownership status of the Shared Household',
          rented(),
          owned(),
        ),
        { sharedHouseVDOwnershipStatus: { when: not(isIntending) } },
      ),
      {
        sharedHouseVDOwnershipStatus: 'sharedHouseVDOwnProof',
        sharedHouseVdTenantProofSelection: 'sharedHouseVDRentDoc',
        sharedHouseVDOwnStatus: 'sharedHouseVDOwnProof',
      },
    ),
  ],
});

/**
 * Calls sharedWithin without a typed ward, so the demands are drawn from the default form of the
 * address.
 */
export const demandsOfSharedWithin = (): Rule => {
  // These two ids travel together as one group, and their new place is given relative to the rent
  // agreement.
  const tenancy = ids`sharedHouseVDTenantNumber sharedHouseVDTenantVerificationCertificate`;
  // The proof of ownership is likewise placed relative to the question of who owns the house.
  const proof = ids`sharedHouseVDOwnProofSelect sharedHouseVDOwnProof`;
  // The inner move is done first and its result is moved again, so both changes end up in one
  // list. The list belongs to the subform just built here, which leaves the page's own order of
  // questions untouched.
  return demands(moved(moved(sharedWithin().fields, tenancy, 'sharedHouseVDRentDoc'), proof, 'sharedHouseVDOwnStatus'));
};
