/*
 * Builds the two subforms for complaints against officers, one for inaction and one for action; in
 * each, only the application id must be answered.
 */
import { file, type Subform, text } from '../../form-kit/fields.ts';

export const inaction = (): Subform => ({
  id: 'complaint-against-inaction',
  name: 'Complaint aginst Officer for Inaction',
  fields: [
    text('inactionApplicationId', 'Inactioned Application Id', {
      needed: 'Inaction Application ID is required',
    }),
    text('inactionDetailedDescriptionOfComplaint', 'Detailed Description of the Complaint', { optional: true }),
    file('inactionUploadSupportingDocument', 'Upload Supporting Documents (If any)', { optional: true }),
  ],
});

/**
 * Mirrors the inaction subform under its own ids, so answers to one are not read as answers to the
 * other. The description is optional but, once given, limited by the formats to letters and
 * digits, which the inaction description is not.
 */
export const action = (): Subform => ({
  id: 'complaint-against-action-of-officer',
  name: 'Complaint aginst Action',
  fields: [
    text('actionApplicationId', 'Actioned Application Id', { needed: 'Action Application ID is required' }),
    text('actionDetailedDescriptionOfComplaint', 'Detailed Description of the Complaint', { optional: true }),
    file('actionUploadSupportingDocument', 'Upload Supporting Documents (If any)', { optional: true }),
  ],
});
