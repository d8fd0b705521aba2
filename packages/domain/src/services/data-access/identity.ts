import { has, not } from '../../form-kit/conditions.ts';
import { checkbox, type Field, type More, text } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';
import { type Rule, wrong } from '../../form-kit/rules.ts';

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

export const missing = (id: string, message: string): Rule => wrong(id, message, not(has(id)));

/** Asks for a text that looks like the pattern: a missing one doesn't either. */
export const typed = (id: string, pattern: RegExp, message: string): Rule =>
  wrong(id, message, ({ here }) => !pattern.test(String(here[id] ?? '')));

export const TEN_SIGNS = /^.{10}$/s;
export const TWELVE_SIGNS = /^.{12}$/s;

/** `unit` is what the length of a number is told in. */
export const demandsOfPerson = (ids: PersonIds, unit: string): Rule[] => [
  missing(ids.consent, 'Consent for using Aadhaar is required.'),
  missing(ids.aadhaarNumber, `Aadhaar Number is required and must be exactly 12 ${unit}.`),
  typed(ids.name, /\S/, 'Name is required.'),
  typed(ids.mobileNumber, TEN_SIGNS, `Mobile Number is required and must be exactly 10 ${unit}.`),
];
