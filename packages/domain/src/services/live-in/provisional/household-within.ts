/*
 * Builds the subform for a shared household inside the territory and the rule that says which of
 * its answers are demanded. The address levels come from placeAtHome and the tenancy questions
 * from tenancy; the latter are reworded here and handed to householdOwnership as the rented
 * branch. The address map serves both the fields and the rule, which keeps the two talking about
 * the same ids.
 */
import { type AddressIds, demandsOfAddress } from '../../../form-kit/address.ts';
import { levelsFrom } from '../../../form-kit/address-levels.ts';
import { file, type Subform } from '../../../form-kit/fields.ts';
import { amend, clearsDownTo } from '../../../form-kit/revise.ts';
import type { Rule } from '../../../form-kit/rules.ts';
import { levelsBelow, placeAtHome } from '../address.ts';
import { type TenancyIds, tenancy } from '../household/rent.ts';
import { householdOwnership } from './ownership.ts';

/**
 * Maps each address level to its field id, with the type argument adding the three keys for the
 * police station or patwari chowki. The ids follow no single prefix, so they cannot be derived
 * from the level names. The state's id is used again in index.ts as the key of the default home
 * state, and the pin code, full address and landmark ids recur in formats.ts.
 */
const address: AddressIds<'stationType' | 'policeStation' | 'patwariChowki'> = {
  state: 'provisionalWithinVDState',
  district: 'provisionalWithinVDDistrict',
  tehsil: 'provisionalVDTehsil',
  area: 'provisionalVDArea',
  block: 'provisionalVDBlock',
  gramPanchayat: 'provisionalVDGramPanchayat',
  village: 'provisionalVDVillage',
  municipalArea: 'provisionalVDUrbanArea',
  nagarPalika: 'provisionalVDNagarPalika',
  nagarPanchayat: 'provisionalVDNagarPanchayat',
  nagarNigam: 'provisionalVDNagarNigam',
  ward: 'provisionalVDWardNumber',
  cantonmentBoard: 'provisionalCantonmentBoard',
  pinCode: 'provisionalVDPinCode',
  fullAddress: 'provisionalVDFullAddress',
  landmark: 'provisionalVDLandmark',
  stationType: 'provisionalVDSelectPoliceStationOrPatwariChowki',
  policeStation: 'provisionalVDPoliceStation',
  patwariChowki: 'provisionalVDPatwariChowki',
};

/**
 * The ids of the tenancy details, named once because they are used twice: tenancy builds the
 * fields under them, and the revisions in `rented` use them as computed keys. That way a changed
 * id cannot leave a revision pointing at a field that is gone. All eight also appear in
 * formats.ts, where they are spelled out and have to be changed by hand.
 */
const found: TenancyIds = {
  owner: 'provisionalWithinVDTenantOwnerName',
  ownerNumber: 'provisionalWithinVDTenantOwnerNumber',
  address: 'provisionalWithinVDTenantHouseholdFullAddress',
  tenant: 'provisionalWithinVDTenantName',
  relative: 'provisionalWithinVDTenantRelativeName',
  relation: 'provisionalWithinVDTenantRelationRelative',
  purpose: 'provisionalWithinVDTenantTenancyPurpose',
  status: 'provisionalWithinVDTenantStatus',
};

/**
 * Works from the inside out: tenancy builds the fields, amend gives them this form's names, widths
 * and messages, and clearsDownTo makes a new mode empty the answers down to the uploaded
 * certificate. A couple that switches from the verification number to the certificate thus keeps
 * nothing of the first mode. The rent agreement is added after that list, outside the cleared
 * range, because it is asked whichever mode is chosen. The relative, relation, purpose and status
 * are set to `optional: false` here, so they count as asked whatever tenancy says of them.
 */
const rented = () => [
  ...clearsDownTo(
    amend(
      tenancy({
        mode: ['provisionalWithinVDSelectModeOfRentedDetails', 'Mode of Rented Details is required'],
        number: ['provisionalWithinVDTenantVerificationNumber', 'Tenant Verification Number is required'],
        button: 'provisionalWithinVDTenantActionButton',
        found,
        certificate: [
          'provisionalWithinVDUploadTenantVerificationCertificate',
          'Tenant Verification Certificate is required',
        ],
        byNumber: 'tenant-verification-number',
        byUpload: 'tenant-verification-certificate',
      }),
      {
        provisionalWithinVDSelectModeOfRentedDetails: {
          name: 'Select the mode to provide Rented Household details',
          colSpan: 6,
        },
        provisionalWithinVDTenantVerificationNumber: { colSpan: 6 },
        [found.owner]: { needed: 'Tenant Owner Name is required' },
        [found.ownerNumber]: { name: 'Owner Mobile No', maxLength: 10, needed: 'Tenant Owner Number is required' },
        [found.address]: { name: 'Full Address', colSpan: 6, needed: 'Tenant Household Full Address is required' },
        [found.tenant]: { colSpan: 6, needed: 'Tenant Name is required' },
        [found.relative]: { optional: false, needed: 'Tenant Relative Name is required' },
        [found.relation]: { optional: false, needed: 'Tenant Relation Relative is required' },
        [found.purpose]: { optional: false, needed: 'Tenant Tenancy Purpose is required' },
        [found.status]: { optional: false, needed: 'Tenant Status is required' },
      },
    ),
    { provisionalWithinVDSelectModeOfRentedDetails: 'provisionalWithinVDUploadTenantVerificationCertificate' },
  ),
  file('provisionalWithinVDUploadRentAgreement', 'Upload Rent Agreement', { needed: 'please upload rent agreement' }),
];

/**
 * The clears follow how the levels depend on each other. A new district clears from the tehsil on,
 * a new tehsil from the area on, and a new area everything from the block to the ward, since rural
 * and urban levels exclude one another. Further down only the direct dependants go: a new block
 * empties the gram panchayat and village, a new gram panchayat just the village, and a new nagar
 * palika or nagar panchayat the ward. The state clears nothing. Entries under `levels` adjust
 * single levels and leave the others as placeAtHome makes them.
 */
export const householdWithin = (): Subform => ({
  id: 'address-of-shared-household-within-veldoria',
  name: 'Address of Shared Household within Veldoria',
  fields: [
    ...placeAtHome({
      ids: address,
      unguarded: ['policeStation'],
      clears: {
        state: [],
        district: levelsBelow('tehsil'),
        tehsil: levelsBelow('area'),
        area: levelsFrom('block', 'ward'),
        block: ['gramPanchayat', 'village'],
        gramPanchayat: ['village'],
        nagarPalika: ['ward'],
        nagarPanchayat: ['ward'],
      },
      messages: {
        state: 'Please select the state',
        district: 'Please select the district',
        tehsil: 'Please select the tehsil',
        area: 'Please select the area',
        block: 'Please select the block',
        gramPanchayat: 'Please select the gram panchayat',
        village: 'Please select the village',
        municipalArea: 'Please select the Urban Area',
        nagarPanchayat: 'Please select the nagar panchayat',
        nagarPalika: 'Please select the nagar palika',
        nagarNigam: 'Please select nagar nigam',
        ward: 'Please select the Ward',
        stationType: 'Please select Police Station or Patwari Chowki',
        patwariChowki: 'Patwari Chowki is required',
      },
      levels: {
        tehsil: { list: 'Tehsils' },
        gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayat' },
        village: { optional: true },
        patwariChowki: {
          by: { districtUid: 'district', tehsilUid: 'tehsil' },
          // The test takes the level's name, not a field id: 'stationType' leads through the
          // address map to provisionalVDSelectPoliceStationOrPatwariChowki. While another station
          // type is chosen, this level stays hidden.
          shows: (at) => at('stationType', 'patwari-chowki'),
          optional: true,
        },
      },
    }),
    ...householdOwnership({
      status: ['provisionalWithinVDHouseholdOwnershipStatus', 'Household Ownership Status is required'],
      rented: rented(),
      owned: {
        owner: ['provisionalWithinVDOwnedPropertyOwnedStatus', 'Please select property owned status'],
        parents: ['provisionalWithinVDOwnedParentsOfWhichPartner', 'Please select parents of which partner'],
        siblings: ['provisionalWithinVDOwnedSiblingsOfWhichPartner', 'Please select siblings of which partner'],
        relation: ['provisionalWithinVDOwnedOtherSpecifyRelation', 'Please specify other relation'],
        relatives: [
          'provisionalWithinVDOwnedOtherOwnerRelatedToWhichPartner',
          'Please select other owner related to which partner',
        ],
      },
      bill: [
        ['provisionalWithinVDOwnedSelectDocumentProof', 'Please select document proof'],
        ['provisionalWithinVDOwnedUploadSelectedDocumentProof', 'Please upload selected document proof'],
      ],
      uploadName: 'Upload the Document Proof.',
    }),
  ],
});

/**
 * Builds the fields anew and passes them with the address map, which is private to this module;
 * that is why the rule is made here and not in index.ts. It carries no condition of its own, so
 * the caller has to limit it to couples who update their certificate and live within the
 * territory.
 */
export const demandsOfHouseholdWithin = (): Rule => demandsOfAddress(householdWithin().fields, address);
