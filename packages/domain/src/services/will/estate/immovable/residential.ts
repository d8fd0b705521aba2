/*
 * Describes a residence, whose questions depend on its type: a house is asked for its land, an
 * apartment for its rooms and areas, and another type for a description. The type is the `kind` of
 * the property, so `property` holds back the questions without a condition of their own until it
 * is answered. The questions about size are built by one function that is used twice, once to show
 * them and once to find the answers to clear when the type changes. A question added there is
 * therefore both shown and cleared.
 */
import { is } from '../../../../form-kit/conditions.ts';
import { area, type Field, heading, select, text } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import { answersIn, onlyWhen } from '../../../../form-kit/revise.ts';
import { buildingProof, owners, type Property } from './property.ts';

/**
 * The id must be that of the `kind` question in `residence`, and the argument one of its option
 * values. Otherwise the condition never holds and the questions behind it stay hidden.
 */
const ofType = (type: string) => is('typeOfResidentialEstate', type);

/** What is asked of one type of residence alone. */
const sizes = (): Field[] => [
  text('specifyOtherTypeOfResidentialEstate', 'Specify the type of Residential Property', {
    when: ofType('other'),
    placeholder: 'Specify the type',
  }),
  ...onlyWhen(ofType('independent-house'), [
    area('residentialIndependentHouseTotalLandArea', 'Total Land Area as per revenue record'),
    text('residentialIndependentHouseCoveredArea', 'Covered Area (in Sq. m) as per Registry', {
      placeholder: 'Covered Area',
    }),
  ]),
  ...onlyWhen(ofType('apartment'), [
    select('residentialTypeOfApartment', 'Type of Apartment', {
      studio: 'Studio',
      '1-bhk': '1-BHK',
      '2-bhk': '2-BHK',
      '3-bhk': '3-BHK',
      '4-bhk': '4-BHK',
      '5-bhk': '5-BHK',
      'pent-house': 'Pent House',
    }),
    text('residentialApartmentArea', 'Super Area of Apartment (as mentioned in Registry)', {
      placeholder: 'Super Area',
    }),
    text('residentialApartmentCarpetArea', 'Carpet area as per registry', { placeholder: 'Carpet Area' }),
  ]),
];

/**
 * Choosing 'apartment' shows the three apartment questions; switching to 'independent-house'
 * clears their answers and shows the two about the house instead. The size questions carry their
 * own condition on the type, while the city, which has another condition, needs the type as well.
 * The three ids for `buildingProof` go by position: the question, the registry's paper, the
 * revenue record. Swapping the last two would put each upload under the wrong choice. Ids in
 * `messages` and `differences` must repeat the spelling used above them,
 * 'residentialPropertNagarNigam' included, since they are matched by id.
 */
export const residence = (): Property => ({
  kind: select(
    'typeOfResidentialEstate',
    'Type of Residential Property',
    { 'independent-house': 'Independent House', apartment: 'Apartment', other: 'Other' },
    { onChange: clears(...answersIn(sizes())) },
  ),
  about: [
    ...sizes(),
    select('residentialOwnershipStatusOfEstate', 'Ownership Status of Property', owners),
    heading('residentialEstateAddressHeading', 'Address of the property'),
  ],
  address: {
    state: 'residentialPropertyStateSelection',
    district: 'residentialPropertyDistrictVd',
    tehsil: 'residentialPropertyTehsilVd',
    city: 'residentialPropertyCityOtherVillage',
    area: 'residentialPropertyAreaVd',
    block: 'residentialPropertyBlockVd',
    gramPanchayat: 'residentialPropertyGramPanchayatVd',
    village: 'residentialPropertyVillageVd',
    municipalArea: 'residentialPropertyMunicipalAreaVd',
    nagarPalika: 'residentialPropertyNagarPalika',
    nagarPanchayat: 'residentialPropertyNagarPachayat',
    nagarNigam: 'residentialPropertNagarNigam',
    wardNumber: 'residentialPropertyWardNumber',
    municipalWardNumber: 'residentialPropertyMunicipalWardNumber',
    ward: 'residentialPropertyWard',
    cantonmentBoard: 'residentialPropertCantonmentVd',
    pinCode: 'residentialPropertyPinCodeVd',
    fullAddress: 'residentialPropertyFullAddressVd',
    landmark: 'residentialPropertyLandmarkVd',
  },
  proofs: buildingProof(
    'residentialProofTypeForOwnership',
    'residentialPropertyPapers',
    'residentialUploadRevenueRecord',
  ),
  shares: {
    heading: 'residentialPropertyHeadingLegatee',
    legatees: 'residentialPropertyLegateeSelection',
    shares: 'residentialPropertyDistributionForLegatee',
    name: 'residentialLegateeName',
    share: 'residentialPropertyDistribution',
    split: 'residentialPropertydistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Residential Property',
  liability: {
    heading: 'residentialPropertyLiabilityHeading',
    question: 'residentialPropertyAnyLiability',
    loan: 'residentialPropertyLoanType',
    details: 'residentialPropertyLiabilitySpecifyDetails',
    statement: 'residentialUploadLoanStatement',
  },
  otherDetails: ['residentialPropertyOtherDeails', 'other details'],
  messages: {
    typeOfResidentialEstate: 'Please select type of residential estate',
    specifyOtherTypeOfResidentialEstate: 'Please specify other type of residential estate',
    residentialIndependentHouseCoveredArea: 'Please provide the covered area of independent house',
    residentialTypeOfApartment: 'Please select type of apartment',
    residentialApartmentArea: 'Please provide the area of apartment',
    residentialApartmentCarpetArea: 'Please provide the carpet area of apartment',
    residentialOwnershipStatusOfEstate: 'Please select ownership status',
    residentialPropertNagarNigam: 'Please select nagar nigam',
    residentialProofTypeForOwnership: 'Please select proof type for ownership',
    residentialPropertyAnyLiability: 'Please select liability',
    residentialPropertyLoanType: 'Please select loan type',
  },
  differences: {
    residentialPropertyLiabilityHeading: { optional: false },
    residentialPropertyMunicipalWardNumber: {
      name: 'Municipal Ward Number test',
      placeholder: 'Municipal Ward Number',
    },
    residentialPropertyLiabilitySpecifyDetails: { name: 'Specify details (if any)', placeholder: 'Specify details' },
    residentialUploadLoanStatement: { name: 'Upload Loan Statement' },
  },
});
