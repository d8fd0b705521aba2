import { is } from '../../../../form-kit/conditions.ts';
import { area, file, heading, select, text } from '../../../../form-kit/fields.ts';
import { liabilityIds } from '../liability.ts';
import { shareIds } from '../shares.ts';
import { propertyAddressIds } from './address.ts';
import type { Property } from './property.ts';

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
  address: propertyAddressIds`
      immovableOtherEstateState immovableOtherEstateDistrictVd immovableOtherEstateTehsilVd
      immovableOtherEstateCityOtherVillage immovableOtherEstateTAreaVd immovableOtherEstateBlockVd
      immovableOtherEstateGPVd immovableOtherEstateVillageVd immovableOtherEstateMunicipalVd
      immovableOtherEstateNagarPalika immovableOtherEstateNagarPachayat immovableOtherEstateNagarNigam
      immovableOtherEstateWardNumber immovableOtherEstateMunicipalWardNumber immovableOtherEstateWard
      immovableOtherEstateCantonmentVd immovableOtherEstatePinVd immovableOtherEstateAddressVd
      immovableOtherEstateLandmarkVd`,
  proofs: [file('immovableOtherEstatePropertyPaperUpload', 'Upload Property Papers')],
  shares: shareIds`
      immovableOtherPropertyHeadingLegatee immovableOtherPropertyLegateeSelection
      immovableOtherPropertyDistributionForLegatee immovableOtherPropertyLegateeName
      immovableOtherPropertyDistribution immovableOtherPropertydistributionEqually`,
  legatees: 'Selection of Legatee for Residential Property',
  liability: liabilityIds`
      immovableOtherEstateLiabilityHeading immovableOtherEstateAnyLiability immovableOtherEstateLoanType
      immovableOtherEstateLiabilitySpecifyDetails immovableOtherEstateLoanStatement`,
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
