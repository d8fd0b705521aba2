/*
 * Describes jewellery as a category of movable asset: its questions, the ids for dividing it among
 * legatees, and its messages. Type and material follow the same pattern, a select whose catch-all
 * option brings up a text field and whose change handler names that same text field for clearing.
 * Weight, carat, photograph and other details are asked whatever the two selects hold.
 */
import { is } from '../../../../form-kit/conditions.ts';
import { file, select, text } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import type { Category } from './category.ts';

/**
 * The catch-all keys differ: the type select uses 'others' and the material select uses 'other',
 * and each condition has to match its own. Choosing 'others', typing a description and then
 * switching to 'ring' runs the handler for jewelleryOtherTypeSpecify, so the old description
 * doesn't linger behind the new type. The value 'jewellry' and the list 'jewellery' are also
 * spelled differently and serve different ends: movableEstate uses the first as an option key and
 * the second as the id to clear.
 */
export const jewellery = (): Category => ({
  value: 'jewellry',
  label: 'Jewellry',
  list: 'jewellery',
  name: 'Jewellery',
  fields: [
    select(
      'jewelleryTypeSelection',
      'Type of Jewellery',
      {
        necklace: 'Necklace',
        earrings: 'Earrings',
        bracelet: 'Bracelet',
        ring: 'Ring',
        brooch: 'Brooch',
        pendant: 'Pendant',
        anklet: 'Anklet',
        ciara: 'Tiara',
        cufflinks: 'Cufflinks',
        others: 'Others',
      },
      { onChange: clears('jewelleryOtherTypeSpecify') },
    ),
    text('jewelleryOtherTypeSpecify', 'Specify the type of Jewellery', {
      when: is('jewelleryTypeSelection', 'others'),
      placeholder: 'Specify the type',
    }),
    select(
      'jewelleryMaterialSelect',
      'Jewellery Material',
      {
        gold: 'Gold',
        silver: 'Silver',
        platinum: 'Platinum',
        diamond: 'Diamond',
        gemstone: 'Gemstone',
        other: 'Other',
      },
      { onChange: clears('jewelleryMaterialOtherSpecify') },
    ),
    text('jewelleryMaterialOtherSpecify', 'Specify the type of Jewellery Material', {
      when: is('jewelleryMaterialSelect', 'other'),
      placeholder: 'Specify the type',
    }),
    text('jewelleryCarate', 'Carat', { colSpan: 6 }),
    text('jewelleryWeightApprox', 'Approximate weight of Jewellery', { colSpan: 6, placeholder: 'Approx. weight' }),
    file('jewelleryUploadPhoto', 'Photograph of Jewellery'),
    text('jewelleryOtherDetails', 'Other Details', { optional: true }),
  ],
  shares: {
    heading: 'jewelleryPropertyHeadingLegatee',
    legatees: 'jewelleryPropertyLegateeSelection',
    shares: 'jewelleryPropertyDistributionForLegatee',
    name: 'jewelleryPropertyLegateeName',
    share: 'jewelleryPropertyDistribution',
    split: 'jewelleryPropertydistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Jewellery',
  otherDetails: ['jewelleryDetailsOtherDetails', 'Other details (if any)', 'Other Details'],
  messages: {
    jewellery: 'Please provide the jewellery details',
    jewelleryTypeSelection: 'Please select the jewellery type',
    jewelleryOtherTypeSpecify: 'Please specify the jewellery type',
    jewelleryCarate: 'Please provide the jewellery carate',
    jewelleryWeightApprox: 'Please provide the jewellery weight',
    jewelleryUploadPhoto: 'Please upload the jewellery photo',
  },
});
