/*
 * Builds the subforms for the two searches, one for a registered will and one for a declaration of
 * legal heirs. Each search has a subform about the person whose document is sought and another
 * about the applicant, which reuses the person fields. Uploads of a death certificate depend on
 * the certified copy answers given in request.ts.
 */
import { is } from '../../form-kit/conditions.ts';
import { file, type Subform, select, text } from '../../form-kit/fields.ts';
import { type PersonIds, person } from './person.ts';

/**
 * The maximum of 10 agrees with the exact length that rules.ts asks of both numbers using these
 * settings.
 */
const testatorNumber = { colSpan: 6, placeholder: 'Mobile Number of Testator', maxLength: 10 } as const;

/**
 * The death certificate is asked for only when a certified copy of the will is wanted, an answer
 * that lives in another subform.
 */
export const testator = (): Subform => ({
  id: 'last-testamentary-details',
  name: 'Last Testamentary Details',
  fields: [
    text('aadhaarNumberOfTestator', 'Aadhaar Number of Testator', { colSpan: 6, maxLength: 12 }),
    text('mobileNumberOfTestator', 'Mobile Number of Testator (Linked with Aadhaar)', testatorNumber),
    select(
      'relationshipWithTestator',
      'Relationship with Testator',
      {
        executor: 'Executor',
        legatee: 'Legatee',
        authorizedPerson: 'An authorised Person mentioned in the Testamentary Statement/Document',
      },
      { colSpan: 6, optional: true, needed: 'Relationship with Testator is required.' },
    ),
    file('certifiedCopyUploadDeathCertificateOfTestator', 'Upload Death Certificate of Testator', {
      when: is('willDoYouWantCertifiedCopy', 'yes'),
      colSpan: 12,
      optional: true,
      needed: 'Death Certificate of Testator must be uploaded if certified copy is requested.',
    }),
  ],
});

/**
 * Exported so that the rules check the same answers that the fields below fill in.
 */
export const willApplicantIds: PersonIds = {
  consent: 'applicantSearchRegisteredWillAadhaarConsent',
  aadhaarNumber: 'applicantSearchRegisteredWillAadhaarNumber',
  name: 'applicantSearchRegisteredWillName',
  mobileNumber: 'applicantSearchRegisteredWillMobileNumber',
  email: 'applicantSearchRegisteredWillEmailId',
};

export const willApplicant = (): Subform => ({
  id: 'last-testamentary-general-information',
  name: 'General Information',
  fields: person(willApplicantIds, { name: { optional: true }, mobileNumber: { optional: true } }),
});

/**
 * The position in this list becomes the stored key, counted from 1: Grandson is '1', Husband '7',
 * Wife '8' and Other '17'. Adding, removing or moving an entry shifts the keys after it, which
 * changes the meaning of answers already stored. It can also part 'Other' from the '17' that
 * declarant() tests for.
 */
const HEIRS = [
  ...['Grandson', 'Grand Daughter', 'Grand Father', 'Brother in Law', 'Sister in Law', 'Daughter in Law', 'Husband'],
  ...['Wife', 'Father', 'Mother', 'Son', 'Daughter', 'Brother', 'Sister', 'Father in Law', 'Mother in Law', 'Other'],
];

/**
 * The keys made from the list are strings, as object keys are, so the condition for specifying the
 * relationship compares with '17' and not with the number 17.
 */
export const declarant = (): Subform => ({
  id: 'legal-heir-details',
  name: 'Declarant Details',
  fields: [
    text('aadhaarNumberOfDeclarant', 'Aadhaar Number of Declarant', { colSpan: 6, maxLength: 12 }),
    text('mobileNumberOfDeclarant', 'Mobile Number of Testator (Linked with Aadhaar)', testatorNumber),
    select(
      'relationshipWithDeclarantAsLegalHeir',
      'Relationship with Declarant as a Legal Heir',
      Object.fromEntries(HEIRS.map((heir, index) => [index + 1, heir])),
      { colSpan: 6, needed: 'Relationship with Declarant as a Legal Heir is required.' },
    ),
    text('relationshipWithDeclarantSpecify', 'Specify the Relationship', {
      when: is('relationshipWithDeclarantAsLegalHeir', '17'),
      colSpan: 12,
      needed: 'Specify the Relationship is required when "Other" is selected.',
    }),
    file('certifiedCopyUploadDeathCertificateOfDeclarant', 'Upload Death Certificate of Declarant', {
      when: is('legalHeirDoYouWantCertifiedCopy', 'yes'),
      colSpan: 12,
      needed: 'Death Certificate of Declarant must be uploaded if certified copy is requested.',
    }),
  ],
});

/**
 * These ids stand inline because nothing else here refers to them, unlike those of the will
 * applicant.
 */
export const legalHeirApplicant = (): Subform => ({
  id: 'legal-heir-general-information',
  name: 'General Information',
  fields: person(
    {
      consent: 'applicantSearchLegalHeirAadhaarConsent',
      aadhaarNumber: 'applicantSearchLegalHeirAadhaarNumber',
      name: 'applicantSearchLegalHeirName',
      mobileNumber: 'applicantSearchLegalHeirMobileNumber',
      email: 'applicantSearchLegalHeirEmailId',
    },
    { aadhaarNumber: { optional: true }, name: { optional: true }, mobileNumber: { optional: true } },
  ),
});
