/*
 * Describes valuable items as a category whose questions depend almost wholly on one select. Each
 * of five item types brings its own group of fields through onlyWhen, while 'other' brings a
 * single text field. The groups are spread into one flat array, which then goes through
 * clearsDownTo together with the select's id and the id of the last field. The same type condition
 * also decides areRightsNeeded, so the option keys matter beyond the field list.
 */
import { is, never } from '../../../../form-kit/conditions.ts';
import { file, image, select, text } from '../../../../form-kit/fields.ts';
import { clearsDownTo, onlyWhen } from '../../../../form-kit/revise.ts';
import type { Category } from './category.ts';

/**
 * The same helper gates the field groups and areRightsNeeded. A renamed option key has to be
 * changed in the calls too, or the condition would never match.
 */
const ofType = (type: string) => is('valuableItemTypeSelection', type);

/**
 * For 'antiques', the antiques group with its name, type, photo and optional details is the one
 * whose condition holds; the other groups fail theirs. Field order matters because clearsDownTo is
 * given solidMetalOtherDetails, the final field, as the end for valuableItemTypeSelection. A group
 * added after the solid metals needs that end moved to its own last field. The id
 * otherValuableItemPhotograph is passed separately as the third argument, and its own condition is
 * never. The explicit placeholder: undefined isn't the same as leaving the key out, since a spread
 * over defaults would let it replace them. Rights are needed for 'solid-metals' alone.
 */
export const valuableItems = (): Category => ({
  value: 'valuable-items',
  label: 'Valuable items',
  list: 'valuableItems',
  name: 'Valuable items',
  fields: clearsDownTo(
    [
      select('valuableItemTypeSelection', 'Type of Valuable item', {
        watches: 'Watches',
        antiques: 'Antiques',
        'artwork-and-collectibles': 'Artwork and collectibles',
        'precious-stones-gems': 'Precious Stones/Gems',
        'solid-metals': 'Solid Metals',
        other: 'other',
      }),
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
    { valuableItemTypeSelection: 'solidMetalOtherDetails' },
    ['otherValuableItemPhotograph'],
  ),
  shares: {
    heading: 'valuableItemHeadingLegatee',
    legatees: 'valuableItemLegateeSelection',
    shares: 'valuableItemDistributionForLegatee',
    name: 'valuableItemLegateeName',
    share: 'valuableItemDistribution',
    split: 'valuableItemdistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Valuable Items',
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
  areRightsNeeded: ofType('solid-metals'),
  differences: { partnershipfirmAccountAnyLiability: { optional: false } },
});
