/*
 * Builds the subform for a household outside the home state, asked of couples who intend to live
 * together. The ownership answer steers it: an owned household leads to its owners and a bill, a
 * rented one to the landlord and the rent agreement, and both share one set of address fields
 * under different headings. The parts are joined in a fixed order before clearsDownTo receives
 * pairs of ids that name the first and last field of a range, so moving a field can change what a
 * range covers.
 */
import { any, has, is } from '../../../form-kit/conditions.ts';
import { heading, type Subform } from '../../../form-kit/fields.ts';
import { amend, askedWhen, clearsDownTo } from '../../../form-kit/revise.ts';
import { type PlaceElsewhereIds, placeElsewhere } from '../address.ts';
import { isIntending } from '../conditions.ts';
import { bill, intendedOwnership, OWNERS, owners } from './ownership.ts';
import { agreement, landlord } from './rent.ts';

/**
 * The spelling of the ids varies from key to key. They are identifiers, so each has to be written
 * the same, letter for letter, wherever it is used.
 */
const address: PlaceElsewhereIds = {
  state: 'intendedOutsideSharedHouseVDState',
  district: 'intentedOutsideSharedHouseVDDistrict',
  tehsil: 'intentedOutsideShareHouseVDTehsil',
  city: 'intendedOutsideSharedHouseCityTown',
  pinCode: 'intendedOutsideSharedHouseVDPinCode',
  fullAddress: 'intendedOutsideSharedHouseVDFullAddress',
  landmark: 'intendedOutsideSharedHouseVDLandmark',
  stationType: 'intentedOutsideSharedHouseSelectVDPsOrPc',
  policeStation: 'intendedOutsideSharedHouseVDPoliceStation',
  typedPatwariChowki: 'intendedOutsideSharedHouseVDPatwariChowki',
};

/**
 * Compares the id that intendedOwnership receives below, so the two have to change together. The
 * third answer, 'no-place', meets neither this condition nor isRented, and then no owner, address
 * or rent questions are asked.
 */
const isOwned = is('intendOutsideSharedHouseVDOwnershipStatusC4', 'owned');
const isRented = is('intendOutsideSharedHouseVDOwnershipStatusC4', 'rented');

/**
 * Takes two kinds out so that owned can put them back at the end, the siblings under the key
 * 'sibling', a value that owners accepts beside 'siblings'. Had others stayed in the rest, it
 * would keep its earlier place in the spread and come before 'sibling'.
 */
const { siblings, others, ...kinds } = OWNERS;

/**
 * The amendment takes the change handler off the proof select, so bill's own clearing of the
 * upload does not apply here. The proof upload has to stay the last of these fields, because two
 * of the ranges below end at it.
 */
const owned = () => [
  ...owners({
    owner: ['intendOutsideSharedHouseVDOwnStatus', 'Please select the ownership status'],
    parents: ['intendOutsideSharedHouseVDOwnParentSelect', 'Please select the parent ownership proof'],
    siblings: ['intendOutsideSharedHouseVDOwnSiblingSelect', 'Please select the sibling ownership proof'],
    relation: ['intendOutsideSharedHouseVDOwnOtherRelation', 'Please specify the relationship'],
    relatives: [
      'intendOutsideSharedHouseVDOwnOtherSelect',
      'Please select the owner of the household related to which partner',
    ],
    kinds: { ...kinds, sibling: siblings, others },
  }),
  ...amend(
    bill(
      ['intendOutsideSharedHouseVDOwnProofSelect', 'Please select the document proof type'],
      ['intendOutsideSharedHouseVDOwnProof', 'Shared house hold document proof is required'],
    ),
    { intendOutsideSharedHouseVDOwnProofSelect: { onChange: undefined } },
  ),
];

/**
 * The landlord is typed in by hand, since no tenancy number is looked up here. The utility bill
 * has a different value by branch: 'utility-comapany-bill' when both partners signed, and bill's
 * default 'utility-company-bill' when one did, so a reader of the answers has to know both. The
 * joint upload is demanded only once its kind of proof is chosen. The single party's bill upload
 * comes last and closes the range that starts at the party question.
 */
const rented = () => [
  ...landlord(
    ['intendedOutsideRentedOwnerName', 'Owner name is required'],
    ['intendedOutsideRentedOwnerMobileNumber', 'Owner Mobile number is required'],
  ),
  ...amend(
    agreement({
      party: ['intentedOutsideHouseholdRentAgreement', 'Please select which partner is a party to the rent agreement'],
      joint: {
        agreement: ['intendedOutsideBothRentAgreementUpload', 'Please upload rent agreement'],
        bill: ['intendedOutsideBothSelectRentDocumentProof', 'Please select type of document proof'],
        billUpload: ['intendedOutsideBothSelectRentDocumentUpload', 'Please upload rent document proof'],
        ofUtility: 'utility-comapany-bill',
      },
      single: {
        agreement: ['intendedOutsideRentAgreementUpload', 'Please upload Rent Agreement document'],
        permission: ['nocOutsideFromLandlord', 'Please upload NOC form landlord'],
        bill: ['intendedOutsideSelectRentDocumentProof', 'Please select document rent proof type'],
        billUpload: ['intendedOutsideSelectRentDocumentUpload', 'Please upload rent document proof'],
      },
    }),
    {
      intendedOutsideBothSelectRentDocumentUpload: { neededWhen: has('intendedOutsideBothSelectRentDocumentProof') },
    },
  ),
];

/** The household in another State in which a couple wants to live. */
export const intendedOutside = (): Subform => ({
  id: 'details-of-intended-shared-household-outside-vd',
  name: 'Details of Intended Shared Household Outside Veldria',
  fields: clearsDownTo(
    [
      intendedOwnership('intendOutsideSharedHouseVDOwnershipStatusC4', {
        when: isIntending,
        colSpan: 6,
        disabled: true,
        needed: 'Please select the household status',
      }),
      ...askedWhen(isOwned, owned()),
      heading(
        'intendedOutsideSharedHouseAddressInVD',
        'Address of Intented Shared Household outside of Veldoria within Bharat',
        { when: isOwned },
      ),
      heading(
        'intendedOutsideRentedSharedHouseAddressInVD',
        'Address of Rented Intented Shared Household outside of Veldoria within Bharat',
        { when: isRented },
      ),
      ...askedWhen(
        any(isOwned, isRented),
        placeElsewhere({
          ids: address,
          messages: {
            city: 'City / Town is required',
            stationType: 'Please select Police Station or Patwari Chowki',
            policeStation: 'Please select Police Station',
            typedPatwariChowki: 'Please select Patwari Chowki',
          },
          clears: { state: [], district: [], tehsil: [] },
          levels: { typedPatwariChowki: { shows: (at) => at('stationType', 'patwari-chowki') } },
        }),
      ),
      ...askedWhen(isRented, rented()),
    ],
    {
      intendOutsideSharedHouseVDOwnershipStatusC4: 'intendOutsideSharedHouseVDOwnProof',
      intendOutsideSharedHouseVDOwnStatus: 'intendOutsideSharedHouseVDOwnProof',
      intentedOutsideHouseholdRentAgreement: 'intendedOutsideSelectRentDocumentUpload',
    },
  ),
});
