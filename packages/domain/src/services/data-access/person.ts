/*
 * Builds the five fields that identify somebody by Aadhaar number, with ids and wording supplied
 * by the caller. The basic fields are made first and then amended, so a caller passes just what
 * differs.
 */
import { checkbox, type Field, type More, text } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';

/**
 * Keyed by role, so the same roles can address a field here and its rule in rules.ts.
 */
export type PersonIds = Record<'consent' | 'aadhaarNumber' | 'name' | 'mobileNumber' | 'email', string>;

/** Somebody named by typed numbers, without e-KYC. */
export const person = (ids: PersonIds, differences: { [What in keyof PersonIds]?: More }): Field[] =>
  amend(
    [
      checkbox(
        ids.consent,
        'Consent for using Aadhaar',
        'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity for the Access to Data/ Information service.',
      ),
      text(ids.aadhaarNumber, 'Aadhaar Number', { colSpan: 6, maxLength: 12 }),
      text(ids.name, 'Name of Applicant', { colSpan: 6 }),
      text(ids.mobileNumber, 'Mobile Number', { colSpan: 6, maxLength: 10 }),
      text(ids.email, 'E-mail ID', { colSpan: 6, optional: true }),
    ],
    ids,
    differences,
  );
