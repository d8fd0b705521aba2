import { is, never } from '../../../../form-kit/conditions.ts';
import { file, image, select, text } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import { ids } from '../../../../form-kit/ids.ts';
import { alike, onlyWhen } from '../../../../form-kit/revise.ts';
import { shareIds } from '../shares.ts';
import type { Category } from './category.ts';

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
  shares: shareIds`
    jewelleryPropertyHeadingLegatee jewelleryPropertyLegateeSelection jewelleryPropertyDistributionForLegatee
    jewelleryPropertyLegateeName jewelleryPropertyDistribution jewelleryPropertydistributionEqually`,
  legatees: 'Selection of Legatee for Jewellery',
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

/** What is asked of a valuable item of some type alone. */
const ofOneType = ids`
  valuableItemOtherSpecify watchBrandName watchMaterialType watchUploadPhoto watchOtherDetail
  antiquesName antiquesType antiquesUploadPhoto antiquesOtherDetails
  artWorkName artWorkType artWorkUploadPhoto artWorkOtherDetails
  preciousStonesType preciousStonesCarate preciousStonesWeight preciousStonesUploadPhoto preciousStonesOtherDetails
  solidMetalType solidMetalCarate solidMetalWeight solidMetalUploadSolidMetal solidMetalOtherDetails`;

const ofType = (type: string) => is('valuableItemTypeSelection', type);

export const valuableItems = (): Category => ({
  value: 'valuable-items',
  label: 'Valuable items',
  list: 'valuableItems',
  name: 'Valuable items',
  fields: [
    select(
      'valuableItemTypeSelection',
      'Type of Valuable item',
      {
        watches: 'Watches',
        antiques: 'Antiques',
        'artwork-and-collectibles': 'Artwork and collectibles',
        'precious-stones-gems': 'Precious Stones/Gems',
        'solid-metals': 'Solid Metals',
        other: 'other',
      },
      { onChange: clears(...ofOneType) },
    ),
    text('valuableItemOtherSpecify', 'Specify the type of Valuable item', {
      when: ofType('other'),
      placeholder: 'Specify the type',
    }),
    ...onlyWhen(ofType('watches'), [
      text('watchBrandName', 'Brand Name'),
      text('watchMaterialType', 'Material type'),
      file('watchUploadPhoto', 'Upload Photo of Watch'),
      text('watchOtherDetail', 'Other Details', { optional: true }),
    ]),
    ...onlyWhen(ofType('antiques'), [
      text('antiquesName', 'Name of Valuable item'),
      text('antiquesType', 'Type of Valuable item', { placeholder: 'Type of valuable item' }),
      file('antiquesUploadPhoto', 'Upload Photo of Antique'),
      text('antiquesOtherDetails', 'Other Details', { optional: true }),
    ]),
    ...onlyWhen(ofType('artwork-and-collectibles'), [
      text('artWorkName', 'Name of Valuable item'),
      text('artWorkType', 'Type of Valuable item', { placeholder: 'Type of valuable item' }),
      file('artWorkUploadPhoto', 'Upload Photo of Artwork and Collectibles'),
      text('artWorkOtherDetails', 'Other Details', { optional: true }),
    ]),
    ...onlyWhen(ofType('precious-stones-gems'), [
      text('preciousStonesType', 'Type of Stones', { placeholder: undefined }),
      text('preciousStonesCarate', 'Carat', { colSpan: 6 }),
      text('preciousStonesWeight', 'Weight', { colSpan: 6 }),
      file('preciousStonesUploadPhoto', 'Upload Photo of Precious Stone'),
      text('preciousStonesOtherDetails', 'Other Details', { optional: true }),
    ]),
    ...onlyWhen(ofType('solid-metals'), [
      text('solidMetalType', 'Type of Solid Metal', { placeholder: undefined }),
      text('solidMetalCarate', 'Carat', { colSpan: 6 }),
      text('solidMetalWeight', 'Weight', { colSpan: 6 }),
      file('solidMetalUploadSolidMetal', 'Upload Photo of Solid Metal'),
      image('otherValuableItemPhotograph', 'Upload Photograph', { when: never }),
      text('solidMetalOtherDetails', 'Other Details', { optional: true }),
    ]),
  ],
  shares: shareIds`
    valuableItemHeadingLegatee valuableItemLegateeSelection valuableItemDistributionForLegatee
    valuableItemLegateeName valuableItemDistribution valuableItemdistributionEqually`,
  legatees: 'Selection of Legatee for Valuable Items',
  otherDetails: ['valuableItemDetailsOtherDetails', 'Other Details (if any)', 'Other Details'],
  messages: {
    valuableItems: 'Please provide the valuable items details',
    valuableItemTypeSelection: 'Please select the type of valuable item',
    valuableItemOtherSpecify: 'Please specify the type of valuable item',
    watchBrandName: 'Please provide the watch brand name',
    watchMaterialType: 'Please provide the watch material type',
    watchUploadPhoto: 'Please upload the watch photo',
    antiquesName: 'Please provide the antiques name',
    antiquesType: 'Please provide the antiques type',
    antiquesUploadPhoto: 'Please upload the antiques photo',
    artWorkName: 'Please provide the art work name',
    artWorkType: 'Please provide the art work type',
    artWorkUploadPhoto: 'Please upload the art work photo',
    preciousStonesType: 'Please provide the precious stones type',
    preciousStonesCarate: 'Please provide the precious stones carate',
    preciousStonesWeight: 'Please provide the precious stones weight',
    preciousStonesUploadPhoto: 'Please upload the precious stones photo',
    solidMetalType: 'Please provide the solid metals type',
    solidMetalCarate: 'Please provide the solid metals carate',
    solidMetalWeight: 'Please provide the solid metals weight',
    solidMetalUploadSolidMetal: 'Please upload the solid metals photo',
  },
  // Only solid metals must have their legatees and liabilities told.
  differences: {
    ...alike(
      ids`
        valuableItemLegateeSelection partnershipfirmTypeOfLoan partnershipfirmLoanSpecifyDetails
        partnershipfirmUploadLoanStatement`,
      { neededWhen: ofType('solid-metals') },
    ),
    partnershipfirmAccountAnyLiability: { optional: false, neededWhen: ofType('solid-metals') },
  },
});
