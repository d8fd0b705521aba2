import { checkbox, type More, text } from '../../form-kit/fields.ts';

/** People are named by typed numbers here, without e-KYC. */
export const consent = (id: string, name: string) =>
  checkbox(
    id,
    name,
    'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity for the Access to Data/ Information service.',
  );

const typedNumber = (maxLength: number) => (id: string, name: string, more?: More) =>
  text(id, name, { colSpan: 6, maxLength, ...more });

export const aadhaarNumber = typedNumber(12);
export const mobileNumber = typedNumber(10);
