/*
 * Describes the kind of immovable property that fits none of the other categories, as plain data
 * with no logic beyond one condition. `property` turns the description into fields: what it is
 * about, the address, proofs, legatees, liabilities and the closing details, in that order. It
 * then applies `differences` and after them `messages`, so both must name ids that occur among the
 * built fields. The address ids also matter outside, because the caller uses two of them to move
 * the ward forward in the order of telling.
 */
import { is } from '../../../../form-kit/conditions.ts';
import { area, file, heading, select, text } from '../../../../form-kit/fields.ts';
import type { Property } from './property.ts';

/**
 * With no `kind`, the fields show without waiting for a first choice. With no
 * `isProvenEverywhere`, papers, legatees and liabilities are demanded only while the state's
 * answer is 'ST34'. The option 'Individual-ownership' has a capital that the shared `owners`
 * lacks, so using `owners` here would change the value that is stored. 'joint-ownership' must stay
 * equal to the value in the condition below it, or the question about the share would not show.
 * The list id under `shares` is repeated in `sparse`, and has to be changed in both places.
 */
export const otherProperty = (): Property => ({
  about: [
    text('immovableOtherEstateSpecify', 'Specify the type of other Property', { optional: true }),
    select('immovableOtherEstateOwner', 'Ownership Status', {
      'Individual-ownership': 'Individual Ownership',
      'joint-ownership': 'Joint Ownership',
    }),
    text('immovableOtherEstateJointShare', 'Shares in such property', {
      when: is('immovableOtherEstateOwner', 'joint-ownership'),
    }),
    area('immovableOtherEstateTotalLand', 'Total Land Area as per revenue record'),
    text('immovableOtherEstateCoveredArea', 'Covered Area (in Sq. m)'),
    heading('immovableOtherEstateAddressHeading', 'Address of the Property'),
  ],
  address: {
    state: 'immovableOtherEstateState',
    district: 'immovableOtherEstateDistrictVd',
    tehsil: 'immovableOtherEstateTehsilVd',
    city: 'immovableOtherEstateCityOtherVillage',
    area: 'immovableOtherEstateTAreaVd',
    block: 'immovableOtherEstateBlockVd',
    gramPanchayat: 'immovableOtherEstateGPVd',
    village: 'immovableOtherEstateVillageVd',
    municipalArea: 'immovableOtherEstateMunicipalVd',
    nagarPalika: 'immovableOtherEstateNagarPalika',
    nagarPanchayat: 'immovableOtherEstateNagarPachayat',
    nagarNigam: 'immovableOtherEstateNagarNigam',
    wardNumber: 'immovableOtherEstateWardNumber',
    municipalWardNumber: 'immovableOtherEstateMunicipalWardNumber',
    ward: 'immovableOtherEstateWard',
    cantonmentBoard: 'immovableOtherEstateCantonmentVd',
    pinCode: 'immovableOtherEstatePinVd',
    fullAddress: 'immovableOtherEstateAddressVd',
    landmark: 'immovableOtherEstateLandmarkVd',
  },
  proofs: [file('immovableOtherEstatePropertyPaperUpload', 'Upload Property Papers')],
  shares: {
    heading: 'immovableOtherPropertyHeadingLegatee',
    legatees: 'immovableOtherPropertyLegateeSelection',
    shares: 'immovableOtherPropertyDistributionForLegatee',
    name: 'immovableOtherPropertyLegateeName',
    share: 'immovableOtherPropertyDistribution',
    split: 'immovableOtherPropertydistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Residential Property',
  liability: {
    heading: 'immovableOtherEstateLiabilityHeading',
    question: 'immovableOtherEstateAnyLiability',
    loan: 'immovableOtherEstateLoanType',
    details: 'immovableOtherEstateLiabilitySpecifyDetails',
    statement: 'immovableOtherEstateLoanStatement',
  },
  keepsCity: true,
  otherDetails: ['immovableOtherEstateOtherDeails', 'Other details'],
  messages: {
    immovableOtherEstateOwner: 'Please provide the details of owner',
    immovableOtherEstateJointShare: 'Please provide joint share of property',
    immovableOtherEstateCoveredArea: 'Please provide the covered area of property as per registry',
    immovableOtherEstatePropertyPaperUpload: 'Please provide property papers',
    immovableOtherEstateLiabilitySpecifyDetails: 'Please provide details of liability',
  },
  differences: {
    immovableOtherEstatePinVd: { name: 'Pincode', placeholder: 'PIN Code' },
    immovableOtherEstateAnyLiability: {
      name: 'Is there any outstanding liabilities or debts associated with this Property?"',
    },
    immovableOtherEstateLiabilitySpecifyDetails: { placeholder: 'Specify Details' },
  },
});
