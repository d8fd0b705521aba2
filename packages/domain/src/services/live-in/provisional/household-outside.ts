/*
 * Builds the subform for a shared household outside the territory: first its address, then whether
 * it is owned or rented. The address comes from the shared placeElsewhere builder and the
 * ownership questions from householdOwnership, both fed with this form's ids and messages.
 * index.ts calls the function once for the step and once more for the demands, so both work from
 * the same field definitions.
 */
import { is } from '../../../form-kit/conditions.ts';
import { file, type Subform, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { levelsBelow, type PlaceElsewhereIds, placeElsewhere } from '../address.ts';
import { PARTNERS } from '../household/ownership.ts';
import { householdOwnership } from './ownership.ts';

/**
 * Ties the general names of the address levels to this form's field ids. The messages, clears and
 * levels below use the names on the left, while stored answers and formats.ts use the ids on the
 * right. The city, pin code, full address, landmark and typed patwari chowki ids each have a check
 * in formats.ts, so a change to one of them has to be made in both places.
 */
const address: PlaceElsewhereIds = {
  state: 'provisionalOutsideVDState',
  district: 'provisionalOutsideDistrict',
  tehsil: 'provisionalOutsideTehsil',
  city: 'provisionalOutsideCityTown',
  pinCode: 'provisionalOutsidePinCode',
  fullAddress: 'provisionalOutsideFullAddress',
  landmark: 'provisionalOutsideLandmark',
  stationType: 'provisionalOutsideSelectPoliceStationOrPatwariChowki',
  policeStation: 'provisionalOutsidePoliceStation',
  typedPatwariChowki: 'provisionalOutsidePatwariChowki',
};

/**
 * The landlord's NOC depends on who signed the rent agreement: it is asked for 'woman' or 'man'
 * and left out for 'both'. A new answer clears the upload, so a file given while 'woman' was
 * chosen does not linger after a switch to 'both'. That question and the NOC are optional, but the
 * rent agreement is not marked so. The owner's mobile number is cut off at 10 characters here and
 * checked by mobileNumber in formats.ts.
 */
const rented = () => [
  text('provisionalOutsideVDTenantOwnerName', 'Name of Owner', {
    colSpan: 6,
    needed: 'Please enter the tenant/owner name',
  }),
  text('provisionalOutsideVDTenantOwnerMobileNumber', 'Owner Mobile No', {
    colSpan: 6,
    maxLength: 10,
    needed: 'Please enter the tenant/owner mobile number',
  }),
  select(
    'provisionalOutsideVDTenantPartnerToRentAgreement',
    'Which partner is a party to the rent agreement',
    { ...PARTNERS, both: 'Both' },
    {
      colSpan: 6,
      optional: true,
      needed: 'Please upload the partner to rent agreement',
      onChange: clears('provisionalOutsideVDUploadNOCFromLandlord'),
    },
  ),
  file('provisionalOutsideVDUploadNOCFromLandlord', 'Upload NOC from Landlord', {
    when: is('provisionalOutsideVDTenantPartnerToRentAgreement', 'woman', 'man'),
    optional: true,
    needed: 'Please upload the NOC form landlord',
  }),
  file('provisionalOutsideVDUploadRentAgreement', 'Upload Rent Agreement', {
    needed: 'Please upload the rent agreement',
  }),
];

/**
 * A change high up in the address empties what hangs on it: a new state clears from the district
 * on, a new district from the tehsil on, and a new tehsil from the city on. The typed patwari
 * chowki shows only while the station type is 'patwari-chowki'. In the ownership part each pair
 * holds a field id and the message for a missing answer, and householdOwnership reads them by
 * position, so the order within a pair matters.
 */
export const householdOutside = (): Subform => ({
  id: 'addressOfSharedHouseholdOutsideVeldoria',
  name: 'Address of Shared Household outside Veldoria',
  fields: [
    ...placeElsewhere({
      ids: address,
      messages: {
        state: 'Please select the state',
        district: 'Please select the district',
        tehsil: 'Please select the tehsil',
        city: 'Please select the city/town',
        fullAddress: 'Please enter the full address',
        stationType: 'Please select the police station/patwari chowki',
        policeStation: 'Please enter the police station',
        typedPatwariChowki: 'Please enter the patwari chowki',
      },
      clears: { state: levelsBelow('district'), district: levelsBelow('tehsil'), tehsil: levelsBelow('city') },
      levels: {
        state: { list: 'tates' },
        policeStation: { list: 'Police Station.', asked: undefined },
        typedPatwariChowki: { shows: (at) => at('stationType', 'patwari-chowki') },
      },
    }),
    ...householdOwnership({
      status: ['provisionalOutsideVDHouseholdOwnershipStatus', 'Please select the household ownership status'],
      rented: rented(),
      owned: {
        owner: ['provisionalOutsideVDOwnedPropertyOwnedStatus', 'Please select the property owned status'],
        parents: ['provisionalOutsideVDOwnedParentsOfWhichPartner', 'Please enter the parents name'],
        siblings: ['provisionalOutsideVDOwnedSiblingsOfWhichPartner', 'Please select the siblings of which partner'],
        relation: ['provisionalOutsideVDOwnedOtherSpecifyRelation', 'Please specify the relationship'],
        relatives: [
          'provisionalOutsideVDOwnedOtherOwnerRelatedToWhichPartner',
          'Please select the owners of shared household related to which partner',
        ],
      },
      bill: [
        ['provisionalOutsideVDOwnedSelectDocumentProof', 'Please select the document proof'],
        ['provisionalOutsideVDOwnedUploadSelectedDocumentProof', 'Please upload the selected document'],
      ],
      uploadName: 'Upload the Selected Document',
    }),
  ],
});
