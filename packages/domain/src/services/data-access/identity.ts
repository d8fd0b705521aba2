import { checkbox, type Field, type More, text } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';

export type PersonIds = Record<'consent' | 'aadhaarNumber' | 'name' | 'mobileNumber' | 'email', string>;

/** Somebody named by typed numbers, without e-KYC; `unit` is what the length of a number is told in. */
export const person = (ids: PersonIds, unit: string, differences: { [What in keyof PersonIds]?: More }): Field[] =>
  amend(
    [
      checkbox(
        ids.consent,
        'Consent for using Aadhaar',
        'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity for the Access to Data/ Information service.',
        { needed: 'Consent for using Aadhaar is required.' },
      ),
      text(ids.aadhaarNumber, 'Aadhaar Number', {
        colSpan: 6,
        maxLength: 12,
        needed: `Aadhaar Number is required and must be exactly 12 ${unit}.`,
      }),
      text(ids.name, 'Name of Applicant', { colSpan: 6, needed: 'Name is required.' }),
      text(ids.mobileNumber, 'Mobile Number', {
        colSpan: 6,
        maxLength: 10,
        needed: `Mobile Number is required and must be exactly 10 ${unit}.`,
      }),
      text(ids.email, 'E-mail ID', { colSpan: 6, optional: true }),
    ],
    ids,
    differences,
  );
