/*
 * Asks for commercial property, either personal or held by a firm. Both kinds have the same
 * questions under different ids, so a Building lists what differs and building turns it into the
 * Property that property makes fields of. The applicant first picks a type, and the matching list
 * of entries appears, each entry holding the full set of fields. The functions create their
 * objects anew on each call, and the way wards are given is passed on to both kinds alike.
 */
import { is } from '../../../../form-kit/conditions.ts';
import { area, entries, type Field, heading, select, text } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import type { Differences } from '../../../../form-kit/revise.ts';
import type { LiabilityIds } from '../liability.ts';
import type { ShareIds } from '../shares.ts';
import type { PropertyAddressIds, Wards } from './address.ts';
import { buildingProof, owners, type Property, property } from './property.ts';

/**
 * The ids of the questions that building writes itself. As a Record it requires each key, so a
 * kind of building that lacks one doesn't compile. Ids for address, shares and liability have
 * types of their own because other modules create those fields.
 */
type BuildingIds = Record<
  | ('category' | 'otherCategory' | 'ownership' | 'jointShare' | 'landArea' | 'coveredArea')
  | ('addressHeading' | 'proof' | 'registry' | 'revenue' | 'otherDetails'),
  string
>;

/**
 * Everything but ids and owner is handed on to the Property under the same name, so these keys
 * have to fit that type.
 */
interface Building {
  ids: BuildingIds;
  address: PropertyAddressIds;
  shares: ShareIds;
  sharesTitle: string;
  liability: LiabilityIds;
  /** What a missing category is said to be the type of. */
  owner: string;
  /**
   * Ids of fields that property is to treat as gated; only the firm gives any, and leaving it out
   * is allowed.
   */
  gated?: string[];
  /**
   * Changes to single fields, keyed by field id. They hold what the shared wording doesn't fit,
   * such as another name, placeholder or message.
   */
  differences: Differences;
}

/**
 * Ids and owner are taken out first, as they only serve to build the parts below; the rest passes
 * through. Two answers open a further field: 'others' asks for the category in words, and
 * 'joint-ownership' asks for the shares. Each of the two selects clears its dependent field on a
 * change, so an answer that no longer applies isn't kept. The messages use computed keys, so they
 * follow the ids. With the owner 'propritorship firm', a missing category reads 'Please select
 * type of propritorship firm'.
 */
const building = ({ ids, owner, ...each }: Building): Property => ({
  ...each,
  kind: select(
    ids.category,
    'Select the category',
    {
      Shops: 'Shops',
      office: 'Office',
      building: 'Building',
      'industrial-estates': 'Industrial Property',
      others: 'Others',
    },
    { onChange: clears(ids.otherCategory) },
  ),
  about: [
    text(ids.otherCategory, 'Please specify', { when: is(ids.category, 'others') }),
    select(ids.ownership, 'Ownership Status of Property', owners, { onChange: clears(ids.jointShare) }),
    text(ids.jointShare, 'Shares in Joint Property', { when: is(ids.ownership, 'joint-ownership') }),
    area(ids.landArea, 'Total Land Area as per revenue record '),
    text(ids.coveredArea, 'Covered Area (in Sq. m) as per Registry', { placeholder: 'Covered Area' }),
    heading(ids.addressHeading, 'Address of the property'),
  ],
  proofs: buildingProof(ids.proof, ids.registry, ids.revenue),
  otherDetails: [ids.otherDetails, 'Other details'],
  messages: {
    [ids.category]: `Please select type of ${owner}`,
    [ids.otherCategory]: `Please specify other type of ${owner}`,
    [ids.ownership]: 'Please select ownership status',
    [ids.jointShare]: 'Please provide joint share of property',
    [ids.coveredArea]: 'Please provide the covered area of property as per registry',
  },
});

/**
 * The ids are the keys under which answers are stored, so their spelling has to stay even where it
 * is irregular; 'commercialEsatePersonalCategorySelect' is one example. The key in differences
 * repeats the id given as liability.details, and the two have to change together.
 */
const personal = (): Building => ({
  ids: {
    category: 'commercialEsatePersonalCategorySelect',
    otherCategory: 'commercialEstatePersonalOtherSpecify',
    ownership: 'commercialEstatePersonalOwnership',
    jointShare: 'commercialEstatePersonalJointShare',
    landArea: 'commercialEstatePersonalLandArea',
    coveredArea: 'commercialEstatePersonalCoveredArea',
    addressHeading: 'commercialEstatePersonalAddressHeading',
    proof: 'commercialEstateSelectProofOfOwnership',
    registry: 'commercialEstatePersonalPropertyPaperUpload',
    revenue: 'commercialEstatePersonalRevenueRecordUpload',
    otherDetails: 'commercialPersonalPropertyOtherDeails',
  },
  address: {
    state: 'commercialEstatePersonalState',
    district: 'commercialEstatePersonalDistrictVd',
    tehsil: 'commercialEstatePersonalTehsilVd',
    city: 'commercialEstatePersonalCityOther',
    area: 'commercialEstatePersonalTAreaVd',
    block: 'commercialEstatePersonalBlockVd',
    gramPanchayat: 'commercialEstatePersonalGPVd',
    village: 'commercialEstatePersonalVillageVd',
    municipalArea: 'commercialEstatePersonalMunicipalVd',
    nagarPalika: 'commercialEstatePersonalNagarPalika',
    nagarPanchayat: 'commercialEstatePersonalNagarPachayat',
    nagarNigam: 'commercialEstatePersonalNagarNigam',
    wardNumber: 'commercialEstatePersonalWardNumber',
    municipalWardNumber: 'commercialEstatePersonalMunicipalWardNumber',
    ward: 'commercialEstatePersonalWard',
    cantonmentBoard: 'commercialEstatePersonalCantonmentVd',
    pinCode: 'commercialEstatePersonalPinVd',
    fullAddress: 'commercialEstatePersonalAddressVd',
    landmark: 'commercialEstatePersonalLandmarkVd',
  },
  shares: {
    heading: 'commercialPropertyHeadingLegatee',
    legatees: 'commercialPropertyLegateeSelection',
    shares: 'commercialPropertyDistributionForLegatee',
    name: 'commercialPropertyLegateeName',
    share: 'commercialPropertyDistribution',
    split: 'commercialPropertydistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Commercial Property',
  liability: {
    heading: 'commercialPropertyLiabilityHeading',
    question: 'commercialPersonalPropertyAnyLiability',
    loan: 'commercialPersonalPropertyLoanType',
    details: 'commercialPersonalPropertyLiabilitySpecifyDetails',
    statement: 'commercialPersonalPropertyLoanStatement',
  },
  owner: 'personal commercial estate',
  differences: {
    commercialPersonalPropertyLiabilitySpecifyDetails: {
      name: 'Specify details (if any)',
      placeholder: 'Specify details',
    },
  },
});

/**
 * Differs from the personal kind in more than its ids: the joint share is gated, and five fields
 * have wording of their own. The id for the joint share is also used by the farm in
 * agricultural.ts, so code that looks a field up by this id alone can meet either. As with the
 * personal kind, each key in differences has to equal an id listed above it.
 */
const propritorshipFirm = (): Building => ({
  ids: {
    category: 'commercialEsatePropritorshipCategorySelect',
    otherCategory: 'commercialEstatePropritorshipOtherSpecify',
    ownership: 'commercialEstatePropritorshipOwnership',
    jointShare: 'commercialEstatePropritorshipJointShare',
    landArea: 'commercialEstatePropritorshipLandArea',
    coveredArea: 'commercialEstatePropritorshipCoveredArea',
    addressHeading: 'commercialEstatePropritorshipAddressHeading',
    proof: 'commercialEstatePropritorshipSelectDocumentProof',
    registry: 'commercialEstatePropritorshipPropertyPaperUpload',
    revenue: 'commercialEstatePropritorshipUploadRevenueRecord',
    otherDetails: 'commercialPropritorshipPropertyOtherDeails',
  },
  address: {
    state: 'commercialEstatePropritorshipState',
    district: 'commercialEstatePropritorshipDistrictVd',
    tehsil: 'commercialEstatePropritorshipTehsilVd',
    city: 'commercialEstatePropritorshipCityOther',
    area: 'commercialEstatePropritorshipTAreaVd',
    block: 'commercialEstatePropritorshipBlockVd',
    gramPanchayat: 'commercialEstatePropritorshipGPVd',
    village: 'commercialEstatePropritorshipVillageVd',
    municipalArea: 'commercialEstatePropritorshipMunicipalVd',
    nagarPalika: 'commercialEstatePropritorshipNagarPalika',
    nagarPanchayat: 'commercialEstatePropritorshipNagarPachayat',
    nagarNigam: 'commercialEstatePropritorshipNagarNigam',
    wardNumber: 'commercialEstatePropritorshipWardNumber',
    municipalWardNumber: 'commercialEstatePropritorshipMunicipalWardNumber',
    ward: 'commercialEstatePropritorshipWard',
    cantonmentBoard: 'commercialEstatePropritorshipCantonmentVd',
    pinCode: 'commercialEstatePropritorshipPinVd',
    fullAddress: 'commercialEstatePropritorshipAddressVd',
    landmark: 'commercialEstatePropritorshipLandmarkVd',
  },
  shares: {
    heading: 'propritorshipFirmHeadingLegatee',
    legatees: 'propritorshipFirmLegateeSelection',
    shares: 'propritorshipFirmDistributionForLegatee',
    name: 'propritorshipFirmLegateeName',
    share: 'propritorshipFirmDistribution',
    split: 'propritorshipFirmdistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Properitorship Firm Property',
  liability: {
    heading: 'commercialPropritorshipPropertyLiabilityHeading',
    question: 'commercialPropritorshipPropertyAnyLiability',
    loan: 'commercialPropritorshipPropertyLoanType',
    details: 'commercialPropritorshipPropertyLiabilitySpecifyDetails',
    statement: 'commercialPropritorshipPropertyLoanStatement',
  },
  owner: 'propritorship firm',
  gated: ['commercialEstatePropritorshipJointShare'],
  differences: {
    commercialEstatePropritorshipCoveredArea: { placeholder: 'Covered Area (in sq. m) as per Registry' },
    commercialEstatePropritorshipPinVd: { name: 'Pincode', placeholder: 'PIN Code' },
    commercialPropritorshipPropertyAnyLiability: {
      name: 'Is there any outstanding liabilities or debts associated with this estate?',
    },
    commercialPropritorshipPropertyLiabilitySpecifyDetails: {
      name: 'Specify details (if any)',
      needed: 'Please provide details of liability',
    },
    commercialPropritorshipPropertyLoanStatement: { name: 'Upload Loan Statement' },
  },
});

/**
 * The option keys and the list ids are not the same: the answer 'propritorship-firm' shows the
 * list 'propritorshipFirm'. The conditions compare with the former, while onChange clears the
 * latter. Both lists are cleared on a change of type, so entries made for a personal property
 * don't stay in the answers once a firm is chosen. Inside an entry the questions keep their plain
 * ids, and the list's id is what sets the two kinds apart in the stored values.
 */
export const commercialProperty = (wards: Wards): Field[] => [
  select(
    'typeOfCommercialEstate',
    'Type of Commercial Property',
    { personal: 'Personal', 'propritorship-firm': 'Propritorship Firm' },
    { needed: 'Please select type of commercial estate', onChange: clears('personal', 'propritorshipFirm') },
  ),
  entries('personal', 'Personal Details', property(building(personal()), wards), {
    when: is('typeOfCommercialEstate', 'personal'),
    optional: true,
    needed: 'Please provide the details of personal commercial estate',
  }),
  entries('propritorshipFirm', 'Propritorship Firm', property(building(propritorshipFirm()), wards), {
    when: is('typeOfCommercialEstate', 'propritorship-firm'),
    optional: true,
    needed: 'Please provide the details of propritorship firm',
  }),
];
