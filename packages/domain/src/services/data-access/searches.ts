import type { Subform } from '../../form-kit/compile.ts';
import { is } from '../../form-kit/conditions.ts';
import { choices, file, select, text } from '../../form-kit/fields.ts';
import { aadhaarNumber, consent, mobileNumber } from './identity.ts';

export const wantsCopyOfWill = is('willDoYouWantCertifiedCopy', 'yes');
export const wantsCopyOfDeclaration = is('legalHeirDoYouWantCertifiedCopy', 'yes');
export const isOtherHeir = is('relationshipWithDeclarantAsLegalHeir', '17');

export const testator: Subform = {
  id: 'last-testamentary-details',
  name: 'Last Testamentary Details',
  fields: [
    aadhaarNumber('aadhaarNumberOfTestator', 'Aadhaar Number of Testator'),
    mobileNumber('mobileNumberOfTestator', 'Mobile Number of Testator (Linked with Aadhaar)', {
      placeholder: 'Mobile Number of Testator',
    }),
    select(
      'relationshipWithTestator',
      'Relationship with Testator',
      {
        executor: 'Executor',
        legatee: 'Legatee',
        authorizedPerson: 'An authorised Person mentioned in the Testamentary Statement/Document',
      },
      { colSpan: 6, optional: true },
    ),
    file('certifiedCopyUploadDeathCertificateOfTestator', 'Upload Death Certificate of Testator', {
      when: wantsCopyOfWill,
      colSpan: 12,
      optional: true,
    }),
  ],
};

export const willApplicant: Subform = {
  id: 'last-testamentary-general-information',
  name: 'General Information',
  fields: [
    consent('applicantSearchRegisteredWillAadhaarConsent', 'Consent for using Aadhaar'),
    aadhaarNumber('applicantSearchRegisteredWillAadhaarNumber', 'Aadhaar Number'),
    text('applicantSearchRegisteredWillName', 'Name of Applicant', { colSpan: 6, optional: true }),
    mobileNumber('applicantSearchRegisteredWillMobileNumber', 'Mobile Number', { optional: true }),
    text('applicantSearchRegisteredWillEmailId', 'E-mail ID', { colSpan: 6, optional: true }),
  ],
};

const HEIRS = [
  ...['Grandson', 'Grand Daughter', 'Grand Father', 'Brother in Law', 'Sister in Law', 'Daughter in Law', 'Husband'],
  ...['Wife', 'Father', 'Mother', 'Son', 'Daughter', 'Brother', 'Sister', 'Father in Law', 'Mother in Law', 'Other'],
];

export const declarant: Subform = {
  id: 'legal-heir-details',
  name: 'Declarant Details',
  fields: [
    aadhaarNumber('aadhaarNumberOfDeclarant', 'Aadhaar Number of Declarant'),
    mobileNumber('mobileNumberOfDeclarant', 'Mobile Number of Testator (Linked with Aadhaar)', {
      placeholder: 'Mobile Number of Testator',
    }),
    select(
      'relationshipWithDeclarantAsLegalHeir',
      'Relationship with Declarant as a Legal Heir',
      choices(Object.fromEntries(HEIRS.map((heir, index) => [index + 1, heir]))),
      { colSpan: 6 },
    ),
    text('relationshipWithDeclarantSpecify', 'Specify the Relationship', { when: isOtherHeir, colSpan: 12 }),
    file('certifiedCopyUploadDeathCertificateOfDeclarant', 'Upload Death Certificate of Declarant', {
      when: wantsCopyOfDeclaration,
      colSpan: 12,
    }),
  ],
};

export const legalHeirApplicant: Subform = {
  id: 'legal-heir-general-information',
  name: 'General Information',
  fields: [
    consent('applicantSearchLegalHeirAadhaarConsent', 'Consent for using Aadhaar'),
    aadhaarNumber('applicantSearchLegalHeirAadhaarNumber', 'Aadhaar Number', { optional: true }),
    text('applicantSearchLegalHeirName', 'Name of Applicant', { colSpan: 6, optional: true }),
    mobileNumber('applicantSearchLegalHeirMobileNumber', 'Mobile Number', { optional: true }),
    text('applicantSearchLegalHeirEmailId', 'E-mail ID', { colSpan: 6, optional: true }),
  ],
};
