/*
 * Builds the subform for a household within the home state, and a rule that demands its answers in
 * another order. The ownership answer opens either the owners and a bill or the tenancy and the
 * rent agreement, while one set of address fields serves both. The list is assembled first and
 * then goes through clearsDownTo twice, each pass with its own ranges and its own third argument.
 * The rule starts from the same subform, so a question added there reaches the rule as well.
 */
import { any, is } from '../../../form-kit/conditions.ts';
import { heading, type Subform } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { amend, askedWhen, clearsDownTo, moved, onlyWhen } from '../../../form-kit/revise.ts';
import { demands, type Rule } from '../../../form-kit/rules.ts';
import { type PlaceIds, placeAtHome } from '../address.ts';
import { isIntending } from '../conditions.ts';
import { bill, intendedOwnership, owners } from './ownership.ts';
import { agreement, tenancy } from './rent.ts';

/**
 * These ids do more than name the fields: the rule at the end moves the whole set by its values,
 * and unseen picks three of them by key. An address id added here is therefore moved along too.
 */
const address: PlaceIds = {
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

/**
 * One constant serves the select, both conditions and the start of a clearing range, which keeps
 * them in step.
 */
const OWNERSHIP = 'intendSharedHouseVDOwnershipStatusC3';
/**
 * The single party's bill upload, the last field of rented and so of the whole list. It ends two
 * clearing ranges and marks the place to which the address is moved; a field added after it would
 * call for a new value here.
 */
const LAST = 'intendedSelectRentDocumentUpload';
const isOwned = is(OWNERSHIP, 'owned');
/**
 * The answer 'no-place' meets neither this condition nor isOwned, so it opens no further
 * questions.
 */
const isRented = is(OWNERSHIP, 'rented');

/**
 * The owners keep their default kinds, so siblings are stored as 'siblings' here, not as
 * 'sibling'. The utility bill has the value 'utility-comapny-bill' in this part, while the rent
 * agreement below uses bill's default. Bill's handler stays in force: another kind of proof
 * empties the upload.
 */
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

/**
 * Joins two groups, the proof of the tenancy and the rent agreement. The tenancy's number input
 * gets its own label and placeholder, while its id and condition stay as tenancy made them. The
 * party question gets a handler that names fields from both branches, so going from 'both' to
 * 'woman' empties the joint agreement and proof type, and going from 'woman' to 'man' empties the
 * single party's agreement, landlord's permission and proof type.
 */
const rented = () => [
  ...onlyWhen(
    isRented,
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
      }),
      {
        intendedSharedHouseVDTenantNumber: {
          name: 'Tenant Verification Number Rented',
          placeholder: 'Tenant Verification Number',
        },
      },
    ),
  ),
  ...amend(
    agreement({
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
    {
      intentedHouseholdRentAgreement: {
        onChange: clears(
          ...ids`
          intendedBothRentAgreementUpload intendedBothSelectRentDocumentProof intendedRentAgreementUpload nocFromLandlord
          intendedSelectRentDocumentProof`,
        ),
      },
    },
  ),
];

/** The household in the home state in which a couple wants to live. */
export function intendedWithin(hasTypedWard = false): Subform {
  // The order counts: the owners come before the address and the rent questions after it, and the
  // ranges below are given by their end fields. The two headings exclude each other, but the
  // address under them has the same ids, so an owned and a rented household write to the same
  // fields.
  const fields = [
    intendedOwnership(OWNERSHIP, {
      when: isIntending,
      colSpan: 6,
      disabled: true,
      needed: 'Ownership status is required',
    }),
    ...askedWhen(isOwned, owned()),
    heading('intendedSharedHouseAddressInVD', 'Address of Intended Shared Household within Veldoria', {
      when: isOwned,
    }),
    heading('intendedRentedSharedHouseAddressInVD', 'Address of Rented Intended Shared Household within Veldoria', {
      when: isRented,
    }),
    ...askedWhen(
      any(isOwned, isRented),
      placeAtHome({
        ids: address,
        hasTypedWard,
        clears: { stationType: [] },
        unguarded: ['policeStation'],
        messages: { stationType: 'Please select Police Station or Patwari Chowki' },
        levels: { area: { list: 'Areas', shows: undefined } },
      }),
    ),
    ...askedWhen(isRented, rented()),
  ];
  // Without a typed ward, these three address ids go to the first clearsDownTo as its third
  // argument; with one, the list is empty and the call gets no such ids. The second call works on
  // the result of the first and passes the single party's agreement upload instead.
  const unseen = hasTypedWard ? [] : [address.wardNumber, address.municipalWardNumber, address.cantonmentBoard];
  // Ends at the select for the relatives, the last field that owners returns, so the proof type
  // and its upload, which follow it, lie beyond this range.
  const owner = { intendSharedHouseVDOwnStatus: 'intendSharedHouseVDOwnOtherSelect' };
  return {
    id: 'details-of-intended-shared-household',
    name: 'Details of Intended Shared Household',
    fields: clearsDownTo(
      clearsDownTo(fields, { [OWNERSHIP]: LAST, ...owner }, unseen),
      { intendedSharedHouseVDTenantProofSelection: LAST },
      ['intendedRentAgreementUpload'],
    ),
  };
}

/** What is missing in the address is told last. */
export const demandsOfIntendedWithin = (): Rule => {
  // Calls intendedWithin without an argument, so the rule is built as for a ward that is not
  // typed. Each call makes a new list, which leaves the order of the displayed form alone. In the
  // form the address stands before the rent questions; here it is placed by LAST, so a missing
  // rent agreement is told before a missing district.
  const fields = moved(intendedWithin().fields, Object.values(address), LAST);
  // Works on the list in which the address has already been moved, so the cantonment board is
  // placed by the patwari chowki at its new position. Done the other way round, the first move
  // would take both of them along again.
  return demands(moved(fields, address.cantonmentBoard, address.patwariChowki));
};
