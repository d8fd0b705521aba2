/*
 * Describes income from creative works and inventions as a category of movable asset. Two
 * independent selects, the kind of work and the source of the royalty, each have an 'other' option
 * that leads to a text field right after it. The remaining questions cover the work's name, its
 * year, the ownership status and two uploads, and don't depend on those answers. The share ids and
 * messages travel in the same object, which movableEstate places in its list of categories.
 */
import { is } from '../../../../form-kit/conditions.ts';
import { date, file, select, text } from '../../../../form-kit/fields.ts';
import type { Category } from './category.ts';

/**
 * Both selects use the key 'other', and what keeps them apart is the field id in each condition:
 * choosing 'other' as royaltiesRoyaltySource brings up royaltiesOtherRoyaltySourceSpecify and
 * leaves royaltiesOtherCategorySpecify alone. The id royaltiesCateogry has to keep this exact
 * spelling in the select, the condition and the messages, because the three are linked by nothing
 * but the string. The first key in messages is the list id, so it speaks for the whole list and
 * not for one question. The last key, partnershipfirmTypeOfLoan, isn't among the fields declared
 * here. Of the two uploads, royaltiesDocument is optional and royaltiesUploadOwnershipDocument
 * isn't.
 */
export const royalties = (): Category => ({
  value: 'royalties',
  label: 'Royalties from creative works or inventions',
  list: 'royaltiesFromCreativeWorksOrInventions',
  name: 'Royalties from Creative Works or Inventions',
  fields: [
    select('royaltiesCateogry', 'Category', {
      'music-composition': 'Music Composition',
      'literary-works': 'Literary Works (e.g., books, articles)',
      'visual-art': 'Visual Art (e.g., paintings, sculptures)',
      'film-television-production': 'Film/Television Production',
      'software-technology': 'Software/Technology',
      'patented-inventions': 'Patented Inventions',
      'social-media-handles': 'Social Media Handles',
      'sound-recording': 'Sound Recording',
      other: 'Other',
    }),
    text('royaltiesOtherCategorySpecify', 'Specify the Category', {
      when: is('royaltiesCateogry', 'other'),
      placeholder: 'Specify the Details',
    }),
    text('royaltiesName', 'Name of the Creative Work or Invention'),
    date('royaltiesCreationYear', 'Year of Creation/Patent', { placeholder: 'Year of Cretation/Patent' }),
    select('royaltiesRoyaltySource', 'Royalty Source', {
      'publishing-house': 'Publishing House',
      'streaming-service': 'Streaming Service',
      'technology-company': 'Technology Company',
      '-production-house': 'Production House',
      'social-media-platform': 'Social Media Platform',
      other: 'Other',
    }),
    text('royaltiesOtherRoyaltySourceSpecify', 'Specify the Royalty Source', {
      when: is('royaltiesRoyaltySource', 'other'),
    }),
    select('royaltiesOwnershipStatus', 'Ownership/Authorship status', {
      'individual-ownership-authorship': 'Individual Ownership/Authorship',
      'joint-ownership-authorship': 'Joint Ownership/Authorship',
    }),
    file('royaltiesDocument', 'Upload Copy of Document related to the Royalities from Creative Work or Invention', {
      optional: true,
    }),
    file('royaltiesUploadOwnershipDocument', 'Upload Copy of Ownership Document'),
    text('royaltiesOtherDetails', 'Other Details', { optional: true }),
  ],
  shares: {
    heading: 'royaltiesHeadingLegatee',
    legatees: 'royaltiesLegateeSelection',
    shares: 'royaltiesDistributionForLegatee',
    name: 'royaltiesLegateeName',
    share: 'royaltiesDistribution',
    split: 'royaltiesdistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Royalties from Creative Work or Inventions',
  otherDetails: ['royaltiesDetailsOtherDetails', 'Other Details (if any)', 'Other Details (if any)'],
  messages: {
    royaltiesFromCreativeWorksOrInventions: 'Please provide the royalties details',
    royaltiesCateogry: 'Please select the category of royalties',
    royaltiesOtherCategorySpecify: 'Please specify the category of royalties',
    royaltiesName: 'Please provide the royalties name',
    royaltiesRoyaltySource: 'Please provide the royalties source',
    royaltiesOtherRoyaltySourceSpecify: 'Please specify the royalties source',
    royaltiesOwnershipStatus: 'Please provide the royalties ownership status',
    royaltiesDocument: 'Please upload the royalties document',
    partnershipfirmTypeOfLoan: 'Please provide the account loan details',
  },
});
