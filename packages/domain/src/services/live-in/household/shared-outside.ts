/*
 * Builds the subform for a shared household outside the home state: an entry date, an address and
 * the ownership of the house. The ids in one table feed both the address fields and the conditions
 * between them, so the district is needed once a state is given, and the tehsil once a district
 * is. Changing a higher level of the address clears what was answered below it, including the
 * police station answers. The rented and owned groups are built separately and handed to
 * ownership() together with the question about status. That question is amended afterwards: it is
 * withheld from couples who are still intending, and a change of it clears an explicit list of
 * ids.
 */
import { levelsFrom } from '../../../form-kit/address-levels.ts';
import { has, not } from '../../../form-kit/conditions.ts';
import { date, file, heading, type Subform } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { amend } from '../../../form-kit/revise.ts';
import { type PlaceElsewhereIds, placeElsewhere } from '../address.ts';
import { isIntending, isLivingTogether } from '../conditions.ts';
import { bill, OWNERS, owners, ownership } from './ownership.ts';
import { landlord } from './rent.ts';

/**
 * Maps each level of the address to its field id. The strings are matched exactly, by
 * has(address.state) for instance, so their mixed capitals have to stay as they are wherever an id
 * is used. The clears and levels in sharedOutside use the keys on the left, not these ids.
 */
const address: PlaceElsewhereIds = {
  state: 'sharedHouseOtherState',
  district: 'sharedHouseOtherDistrict',
  tehsil: 'sharedHouseOtherTehsil',
  city: 'sharedHouseOtherCity',
  pinCode: 'sharedHouseOtherPinCode',
  fullAddress: 'sharedHouseOtherFullAddress',
  landmark: 'sharedHouseOtherLandmark',
  stationType: 'sharedHouseOtherPoliceStationType',
  policeStation: 'sharedHouseOtherPoliceStation',
  patwariChowki: 'sharedHouseOtherPatwariChowki',
  typedPatwariChowki: 'SharedHouseOtherStatePatwariChowki',
};

/**
 * Each pair holds a field id and the message shown when its answer is missing. The ids cleared on
 * a change of ownership status are written out one by one in sharedOutside, so a field added here
 * is not cleared by that handler until its id is listed there too.
 */
const rented = () => [
  ...landlord(
    ['sharedHouseOtherOwnerName', 'Name of Owner is required'],
    ['sharedHouseOtherRentMobile', 'Owner Mobile Number is required'],
  ),
  ...bill(
    ['sharedHouseOtherRentProofSelect', 'Please select rent document proof'],
    ['sharedHouseOtherRentProof', 'Rent proof is required'],
  ),
  file('sharedHouseOtherRentDoc', 'Upload Rent Agreement', { needed: 'Rent Agreement is required' }),
];

/**
 * The kinds of owner start from the shared OWNERS, and the jointly entry comes after the spread so
 * that its wording wins over one already there. Nothing here tests the ownership status; the group
 * is passed to ownership() as the counterpart of rented().
 */
const owned = () => [
  ...owners({
    owner: ['sharedHouseOtherOwnStatus', 'Property owned status is required'],
    parents: ['sharedHouseOtherOwnParentSelect', 'Please select parents of which partner'],
    siblings: ['sharedHouseOtherOwnSiblingsSelect', 'Please select Sibling of which Partner'],
    relation: ['sharedHouseOtherSpecifyRelation', 'Please select parent ownership proof'],
    relatives: ['sharedHouseOtherOwnOtherSelect', 'Please select Owners of Shared Household related to which partner'],
    kinds: { ...OWNERS, jointly: 'Owned by both the Partners' },
    hint: 'Relationship',
  }),
  ...bill(
    ['sharedHouseOtherOwnProofSelect', 'Please select document proof'],
    ['sharedHouseOtherOwnProof', 'Upload Document Proof is required'],
  ),
];

/**
 * The station levels are kept apart from the address levels because a change of state, district or
 * tehsil must clear both runs. A new tehsil, for example, clears the levels from city to landmark
 * and then these as well. A change of stationType has its own shorter list, which leaves
 * stationType itself alone.
 */
const stations = levelsFrom('stationType', 'patwariChowki');

/** The household of a couple that lives together in another State. */
export const sharedOutside = (hasTypedWard = false): Subform => ({
  id: 'shared-house-hold-details-outside-vd',
  name: 'Shared Household Details outside Veldoria within Bharat',
  fields: [
    date('liveInEntryDateOutsideVd', 'Date of entering into a live-in relationship', {
      when: isLivingTogether,
      colSpan: 6,
      needed: 'Entry Date is required',
    }),
    heading('sharedHouseOtherAddress', 'Address of Shared Household outside Veldoria within Bharat'),
    ...placeElsewhere({
      ids: address,
      hasTypedWard,
      messages: { city: 'City is required', stationType: 'Please select the Police Station / Patwari Chowki' },
      clears: {
        state: [...levelsFrom('district', 'landmark'), ...stations],
        district: [...levelsFrom('tehsil', 'landmark'), ...stations],
        tehsil: [...levelsFrom('city', 'landmark'), ...stations],
        stationType: ['policeStation', 'patwariChowki'],
      },
      levels: {
        state: { list: 'tates' },
        district: { neededWhen: has(address.state) },
        tehsil: { neededWhen: has(address.district) },
        policeStation: { list: 'Police Station.' },
        patwariChowki: { optional: true },
      },
    }),
    ...amend(
      ownership(
        ['sharedHouseOtherOwnershipStatus', 'Ownership status is required'],
        'Ownership status of the shared household',
        rented(),
        owned(),
      ),
      {
        sharedHouseOtherOwnershipStatus: {
          when: not(isIntending),
          onChange: clears(
            ...ids`
              sharedHouseOtherRentOwnerName sharedHouseOtherRentMobile sharedHouseOtherRentProofSelect
              sharedHouseOtherRentProof sharedHouseOtherRentDoc sharedHouseOtherOwnStatus
              sharedHouseOtherOwnProofSelect sharedHouseOtherOwnProof sharedHouseOtherOwnerName
              sharedHouseOtherSpecifyRelation sharedHouseOtherOwnOtherSelect`,
          ),
        },
      },
    ),
  ],
});
