/*
 * Describes three categories of movable property: vehicles, pets and whatever fits no other
 * category. Each function returns fresh data, which `listOf` turns into one list field that shows
 * while its `value` is the chosen category. There the category's own questions come first, then
 * the legatees' shares, the liabilities and a last text field. The liabilities have the same ids
 * in each category, which is why entries starting with 'partnershipfirm' turn up among the
 * differences and messages here.
 */
import { is } from '../../../../form-kit/conditions.ts';
import { file, select, text } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import type { Category } from './category.ts';

/**
 * `value` is 'vehicle' but the list's id is 'vehicles': the first is compared with the chosen
 * category, the second is where the entries are kept and what the message for an empty list is
 * filed under. Choosing 'other' as the vehicle's category asks for a description, and any change
 * of that choice clears it. There are two optional fields for other details, one among the
 * vehicle's questions and one after the liabilities, so their ids must differ.
 */
export const vehicles = (): Category => ({
  value: 'vehicle',
  label: 'Vehicles (e.g., cars, motorcycles, boats)',
  list: 'vehicles',
  name: 'Vehicles',
  fields: [
    select(
      'vehicleCategorySelection',
      'Category of Vehicle',
      {
        'two-wheeler': 'Two-wheeler',
        'three-wheeler': 'Three-wheeler',
        'four-wheeler': 'Four-wheeler',
        other: 'Other',
      },
      { onChange: clears('vehicleCategoryOtherSpecify') },
    ),
    text('vehicleCategoryOtherSpecify', 'Specify the Category of Vehicle', {
      when: is('vehicleCategorySelection', 'other'),
      placeholder: 'Specify Category',
    }),
    text('vehicleSpecifyDetails', 'Specify the details of vehicle'),
    text('vehicleBrandName', 'Brand Name'),
    text('vehicleModle', 'Model of Vehicle'),
    text('vehicleRegistrationNumber', 'Vehicle Registration Number'),
    file('vehicleUploadRc', 'Upload Copy of Vehicle RC'),
    text('vehicleOtherDetails', 'Other Details', { optional: true }),
  ],
  shares: {
    heading: 'vehicalPropertyHeadingLegatee',
    legatees: 'vehicalPropertyLegateeSelection',
    shares: 'vehicalPropertyDistributionForLegatee',
    name: 'vehicalPropertyLegateeName',
    share: 'vehicalPropertyDistribution',
    split: 'vehicalPropertydistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Vehicles',
  otherDetails: ['vehicleDetailsOtherDetails', 'Other Details (if any)', 'Other Details'],
  messages: {
    vehicles: 'Please provide the vehicle details',
    vehicleCategorySelection: 'Please select the vehicle category',
    vehicleCategoryOtherSpecify: 'Please specify the vehicle category',
    vehicleSpecifyDetails: 'Please provide the vehicle details',
    vehicleBrandName: 'Please provide the vehicle brand name',
    vehicleModle: 'Please provide the vehicle model',
    vehicleRegistrationNumber: 'Please provide the vehicle registration number',
    vehicleUploadRc: 'Please upload the vehicle RC',
  },
  differences: { partnershipfirmTypeOfLoan: { name: 'Type of loan' } },
});

/**
 * Here 'pets' is the category's value and the list's id at once, and the message under `pets`
 * belongs to the list. The differences are applied after the wording common to all categories, so
 * the placeholder for the loan's details becomes 'Specify Details (if any)' instead of 'Specify
 * Details'.
 */
export const pets = (): Category => ({
  value: 'pets',
  label: 'Pets',
  list: 'pets',
  name: 'Pets',
  fields: [
    text('petSpecifyDetails', 'Specify the type of Pet'),
    file('petDocument', 'Upload Copy of ownership of Pet'),
    file('uploadPetPhoto', 'Photograph of Pet'),
    text('petOtherDetails', 'Other Details', { optional: true }),
  ],
  shares: {
    heading: 'petsHeadingLegatee',
    legatees: 'petsLegateeSelection',
    shares: 'petsDistributionForLegatee',
    name: 'petsLegateeName',
    share: 'petsDistribution',
    split: 'petsdistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Pet Holding',
  otherDetails: ['petDetailsOtherDetails', 'Other details (if any)', 'Other Details (if any)'],
  messages: {
    pets: 'Please provide the pets details',
    petSpecifyDetails: 'Please select the type of pet',
    petDocument: 'Please upload the pet document',
    uploadPetPhoto: 'Please upload the pet photo',
  },
  differences: {
    petsLegateeName: { placeholder: 'Name of Legatee' },
    petsDistribution: { placeholder: 'Property Dist. (In %)' },
    partnershipfirmLoanSpecifyDetails: { placeholder: 'Specify Details (if any)' },
  },
});

/**
 * The ids starting with 'otherImmovable' belong to this movable category, whereas those of other
 * immovable property start with 'immovableOther'. Messages are applied last, so a missing type of
 * loan is told as 'Please provide the account loan details' here, in place of the common text
 * about liability details.
 */
export const otherItems = (): Category => ({
  value: 'other',
  label: 'Other',
  list: 'other',
  name: 'Other',
  fields: [
    text('otherImmovableSpecifyDetails', 'Specify the details'),
    file('otherImmovableDocuments', 'Document (if any)'),
    text('otherImmovableOtherDetails', 'Other details (if any)', {
      optional: true,
      placeholder: 'Other Details (if any)',
    }),
  ],
  shares: {
    heading: 'otherMovableHeadingLegatee',
    legatees: 'otherMovableLegateeSelection',
    shares: 'otherMovableDistributionForLegatee',
    name: 'otherMovableLegateeName',
    share: 'otherMovableDistribution',
    split: 'otherMovabledistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Other Immovable Property',
  otherDetails: ['otherImmovableDetailsOtherDetails', 'Other details (if any)', 'Other details (if any)'],
  messages: {
    other: 'Please provide the other details',
    otherImmovableSpecifyDetails: 'Please provide the other details',
    otherImmovableDocuments: 'Please upload the other document',
    partnershipfirmTypeOfLoan: 'Please provide the account loan details',
  },
  differences: {
    otherMovableLegateeName: { placeholder: 'Name of Legatee' },
    otherMovableDistribution: {
      name: 'Property Distribution (in %)',
      placeholder: 'Property Distribution (in %)',
    },
    partnershipfirmLoanSpecifyDetails: { placeholder: 'Specify details( if any)' },
  },
});
