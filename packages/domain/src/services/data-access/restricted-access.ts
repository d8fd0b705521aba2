/*
 * Builds the restricted access subforms: one for each partner, made from the common person fields,
 * and one for the categories of information wanted. Both partners share the same wording helper
 * and differ in their ids. The choice of partner depends on the chosen categories and is cleared
 * when these change.
 */
import { has } from '../../form-kit/conditions.ts';
import { multiSelect, type Subform } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { amend } from '../../form-kit/revise.ts';
import { type PersonIds, person } from './person.ts';

/**
 * Gives the labels for one partner, keyed by role as person() expects. With 'Woman' the name field
 * becomes 'Name of Woman'; the mobile number label is the same for both.
 */
const of = (partner: string) => ({
  consent: { name: `Consent of ${partner} for using Aadhaar` },
  aadhaarNumber: { name: `Aadhaar Number of ${partner}` },
  name: { name: `Name of ${partner}` },
  mobileNumber: { name: 'Mobile Number (Linked with Aadhaar)' },
  email: { name: `E-mail ID of ${partner}` },
});

/**
 * Exported because rules.ts looks up these answers by id.
 */
export const womanIds: PersonIds = {
  consent: 'womanRestrictedAccessAadhaarConsent',
  aadhaarNumber: 'womanRestrictedAccessAadhaarNumber',
  name: 'womanRestrictedAccessName',
  mobileNumber: 'womanRestrictedAccessMobileNumber',
  email: 'womanRestrictedAccessEmailId',
};
const manIds: PersonIds = {
  consent: 'manRestrictedAccessAadhaarConsent',
  aadhaarNumber: 'manRestrictedAccessAadhaarNumber',
  name: 'manRestrictedAccessName',
  mobileNumber: 'manRestrictedAccessMobileNumber',
  email: 'manRestrictedAccessEmailId',
};

export const woman = (): Subform => ({
  id: 'woman-general-information',
  name: 'Details of Woman',
  fields: person(womanIds, of('Woman')),
});

/**
 * The inner call sets the labels and the outer amend adds placeholders on top, matching fields
 * through manIds.
 */
export const man = (): Subform => ({
  id: 'man-general-information',
  name: 'Details of Man',
  fields: amend(person(manIds, of('Man')), manIds, {
    aadhaarNumber: { placeholder: 'Aadhaar Number' },
    email: { placeholder: 'E-mail ID' },
  }),
});

/**
 * The partner field appears once a category is chosen. In rules.ts a rule of its own then asks for
 * at least one partner.
 */
export const restrictedAccessSubsets = (): Subform => ({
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
      {
        optional: true,
        needed: 'This field is required when access is restricted.',
        onChange: clears('selectPartner'),
      },
    ),
    multiSelect(
      'selectPartner',
      'Select the partner',
      { woman: 'Woman', man: 'Man' },
      {
        when: has('selectCategoryForRestrictedAccess'),
        colSpan: 6,
        optional: true,
      },
    ),
  ],
});
