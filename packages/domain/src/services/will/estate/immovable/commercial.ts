import { is } from '../../../../form-kit/conditions.ts';
import type { Field } from '../../../../form-kit/field.ts';
import { area, entries, heading, select, text } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import { idsFor } from '../../../../form-kit/ids.ts';
import type { Differences } from '../../../../form-kit/revise.ts';
import { type LiabilityIds, liabilityIds } from '../liability.ts';
import { type ShareIds, shareIds } from '../shares.ts';
import { type PropertyAddressIds, propertyAddressIds, type Wards } from './address.ts';
import { buildingProof, owners, type Property, property } from './property.ts';

const buildingIds = idsFor([
  ...(['category', 'otherCategory', 'ownership', 'jointShare', 'landArea', 'coveredArea', 'addressHeading'] as const),
  ...(['proof', 'registry', 'revenue', 'otherDetails'] as const),
]);

interface Building {
  ids: ReturnType<typeof buildingIds>;
  address: PropertyAddressIds;
  shares: ShareIds;
  legatees: string;
  liability: LiabilityIds;
  /** What a missing category is said to be the type of. */
  owner: string;
  differences: Differences;
}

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

const personal = (): Building => ({
  ids: buildingIds`
    commercialEsatePersonalCategorySelect commercialEstatePersonalOtherSpecify commercialEstatePersonalOwnership
    commercialEstatePersonalJointShare commercialEstatePersonalLandArea commercialEstatePersonalCoveredArea
    commercialEstatePersonalAddressHeading commercialEstateSelectProofOfOwnership
    commercialEstatePersonalPropertyPaperUpload commercialEstatePersonalRevenueRecordUpload
    commercialPersonalPropertyOtherDeails`,
  address: propertyAddressIds`
    commercialEstatePersonalState commercialEstatePersonalDistrictVd commercialEstatePersonalTehsilVd
    commercialEstatePersonalCityOther commercialEstatePersonalTAreaVd commercialEstatePersonalBlockVd
    commercialEstatePersonalGPVd commercialEstatePersonalVillageVd commercialEstatePersonalMunicipalVd
    commercialEstatePersonalNagarPalika commercialEstatePersonalNagarPachayat commercialEstatePersonalNagarNigam
    commercialEstatePersonalWardNumber commercialEstatePersonalMunicipalWardNumber commercialEstatePersonalWard
    commercialEstatePersonalCantonmentVd commercialEstatePersonalPinVd commercialEstatePersonalAddressVd
    commercialEstatePersonalLandmarkVd`,
  shares: shareIds`
    commercialPropertyHeadingLegatee commercialPropertyLegateeSelection commercialPropertyDistributionForLegatee
    commercialPropertyLegateeName commercialPropertyDistribution commercialPropertydistributionEqually`,
  legatees: 'Selection of Legatee for Commercial Property',
  liability: liabilityIds`
    commercialPropertyLiabilityHeading commercialPersonalPropertyAnyLiability commercialPersonalPropertyLoanType
    commercialPersonalPropertyLiabilitySpecifyDetails commercialPersonalPropertyLoanStatement`,
  owner: 'personal commercial estate',
  differences: {
    commercialPersonalPropertyLiabilitySpecifyDetails: {
      name: 'Specify details (if any)',
      placeholder: 'Specify details',
    },
  },
});

const propritorshipFirm = (): Building => ({
  ids: buildingIds`
    commercialEsatePropritorshipCategorySelect commercialEstatePropritorshipOtherSpecify
    commercialEstatePropritorshipOwnership commercialEstatePropritorshipJointShare
    commercialEstatePropritorshipLandArea commercialEstatePropritorshipCoveredArea
    commercialEstatePropritorshipAddressHeading commercialEstatePropritorshipSelectDocumentProof
    commercialEstatePropritorshipPropertyPaperUpload commercialEstatePropritorshipUploadRevenueRecord
    commercialPropritorshipPropertyOtherDeails`,
  address: propertyAddressIds`
    commercialEstatePropritorshipState commercialEstatePropritorshipDistrictVd commercialEstatePropritorshipTehsilVd
    commercialEstatePropritorshipCityOther commercialEstatePropritorshipTAreaVd commercialEstatePropritorshipBlockVd
    commercialEstatePropritorshipGPVd commercialEstatePropritorshipVillageVd commercialEstatePropritorshipMunicipalVd
    commercialEstatePropritorshipNagarPalika commercialEstatePropritorshipNagarPachayat
    commercialEstatePropritorshipNagarNigam commercialEstatePropritorshipWardNumber
    commercialEstatePropritorshipMunicipalWardNumber commercialEstatePropritorshipWard
    commercialEstatePropritorshipCantonmentVd commercialEstatePropritorshipPinVd
    commercialEstatePropritorshipAddressVd commercialEstatePropritorshipLandmarkVd`,
  shares: shareIds`
    propritorshipFirmHeadingLegatee propritorshipFirmLegateeSelection propritorshipFirmDistributionForLegatee
    propritorshipFirmLegateeName propritorshipFirmDistribution propritorshipFirmdistributionEqually`,
  legatees: 'Selection of Legatee for Properitorship Firm Property',
  liability: liabilityIds`
    commercialPropritorshipPropertyLiabilityHeading commercialPropritorshipPropertyAnyLiability
    commercialPropritorshipPropertyLoanType commercialPropritorshipPropertyLiabilitySpecifyDetails
    commercialPropritorshipPropertyLoanStatement`,
  owner: 'propritorship firm',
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
