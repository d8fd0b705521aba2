import { formatAadhaarAddress, mapAadhaarGender } from '../form-model/aadhaar.ts';
import { calculateAge, readDate } from '../form-model/dates.ts';
import type { Field, More } from './fields.ts';

interface Identity {
  name: string;
  birthDate: string;
  age: string;
  gender: string;
  address: string;
}

interface Ekyc extends More {
  /** The fields that a verified identity fills. */
  fills: Identity;
  /** How the birth date is written, which came as `text`. */
  writeDate: (date: Date, text: string) => string;
  /** The gender field holds a text instead of an option. */
  genderAsText?: boolean;
}

/**
 * An Aadhaar number that e-KYC verifies. Without an answer the identity is emptied: texts become "", any other value
 * absent, for a text in a number's place would silence every rule of the form.
 */
export const aadhaarNumber = (id: string, name: string, { fills, writeDate, genderAsText, ...more }: Ekyc): Field => ({
  id,
  name,
  label: name,
  type: 'aadhaar-ekyc',
  onEkyc(editor, result) {
    const born = readDate(result?.dob);
    const gender = mapAadhaarGender(result?.gender);
    editor.set(fills.name, result?.name ?? '');
    editor.set(fills.birthDate, result ? born && writeDate(born, result.dob!) : '');
    editor.set(fills.age, born && calculateAge(result?.dob).year);
    editor.set(fills.gender, genderAsText ? (result ? gender?.label.en : '') : gender);
    editor.set(fills.address, formatAadhaarAddress(result?.address));
  },
  ...more,
});
