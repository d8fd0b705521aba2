import type { Subform } from '../../form-kit/compile.ts';
import { has } from '../../form-kit/conditions.ts';
import { multiSelect, text } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { aadhaarNumber, consent, mobileNumber } from './identity.ts';

export const woman: Subform = {
  id: 'woman-general-information',
  name: 'Details of Woman',
  fields: [
    consent('womanRestrictedAccessAadhaarConsent', 'Consent of Woman for using Aadhaar'),
    aadhaarNumber('womanRestrictedAccessAadhaarNumber', 'Aadhaar Number of Woman'),
    text('womanRestrictedAccessName', 'Name of Woman', { colSpan: 6 }),
    mobileNumber('womanRestrictedAccessMobileNumber', 'Mobile Number (Linked with Aadhaar)'),
    text('womanRestrictedAccessEmailId', 'E-mail ID of Woman', { colSpan: 6, optional: true }),
  ],
};

export const man: Subform = {
  id: 'man-general-information',
  name: 'Details of Man',
  fields: [
    consent('manRestrictedAccessAadhaarConsent', 'Consent of Man for using Aadhaar'),
    aadhaarNumber('manRestrictedAccessAadhaarNumber', 'Aadhaar Number of Man', { placeholder: 'Aadhaar Number' }),
    text('manRestrictedAccessName', 'Name of Man', { colSpan: 6 }),
    mobileNumber('manRestrictedAccessMobileNumber', 'Mobile Number (Linked with Aadhaar)'),
    text('manRestrictedAccessEmailId', 'E-mail ID of Man', { placeholder: 'E-mail ID', colSpan: 6, optional: true }),
  ],
};

export const restrictedAccessSubsets: Subform = {
  id: 'subsets-for-restricted-access',
  name: 'Subsets for Restricted Access',
  fields: [
    multiSelect(
      'selectCategoryForRestrictedAccess',
      'Select the Information Category for Restricted Access',
      {
        religion: 'Religion',
        category: 'Category',
        numberOfChildren: 'Number of Children',
        relationshipStatus: 'Relationship Status',
      },
      { optional: true, onChange: clears('selectPartner') },
    ),
    multiSelect(
      'selectPartner',
      'Select the partner',
      { woman: 'Woman', man: 'Man' },
      { when: has('selectCategoryForRestrictedAccess'), colSpan: 6, optional: true },
    ),
  ],
};
