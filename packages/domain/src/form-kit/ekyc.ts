import { formatAadhaarAddress, mapAadhaarGender } from '../form-model/aadhaar.ts';
import { asMonthAndDay, calculateAge, readDate } from '../form-model/dates.ts';
import type { StoredFile } from '../records/values.ts';
import { all, type Condition, has, not } from './conditions.ts';
import { type Field, type More, number, text } from './fields.ts';
import { amend, type Differences } from './revise.ts';
import { isMissing } from './scope.ts';

/** The ids of an Aadhaar number and of what it tells. */
export type IdentityIds = Record<'aadhaarNumber' | 'name' | 'birthDate' | 'age' | 'gender' | 'address', string>;

interface Ekyc extends More {
  /** The fields that a verified identity fills. */
  identity: Omit<IdentityIds, 'aadhaarNumber'>;
  /** Formats the birth date, as "Jan 05 2010" unless this is given; `text` is the e-KYC's own spelling. */
  writeDate?: (date: Date, text: string) => string;
  /** Tells the age as its field holds it, in years unless this is given. */
  writeAge?: (birthDate: string) => unknown;
  /** The gender field holds an option instead of a text. */
  genderAsOption?: boolean;
}

const isRecording = (answer: unknown) => (answer as StoredFile | null | undefined)?.mimeType?.startsWith('video/');

const ageInYears = (birthDate: string) => calculateAge(birthDate).year;

/**
 * An Aadhaar number that e-KYC verifies. What it doesn't know becomes '', as everything does without an answer; but a
 * gender that would be an option becomes null.
 */
export function aadhaarNumber(id: string, name: string, ekyc: Ekyc): Field {
  const { identity, given = [], writeDate = asMonthAndDay, writeAge = ageInYears, genderAsOption, ...more } = ekyc;
  return {
    id,
    name,
    type: 'aadhaar-ekyc',
    given,
    onEkyc(editor, result) {
      // Nobody could take away a blank that an answer begins with, and formats refuse it.
      const verified = result?.name?.trim() ?? '';
      const former = given.length > 0 ? editor.here[identity.name] : undefined;
      // Another answer may have emptied the name. Consents and photos are often given before it, recordings are not.
      const theirs = isMissing(former) ? given.filter((id) => isRecording(editor.here[id])) : given;
      if (former !== verified) editor.clear(...theirs);

      // Of many old people only the year is known.
      const dob = result?.dob?.replace(/^\d{4}$/, '$&-01-01');
      const born = readDate(dob);
      const gender = mapAadhaarGender(result?.gender);
      editor.set(identity.name, verified);
      editor.set(identity.birthDate, born ? writeDate(born, dob!) : '');
      editor.set(identity.age, born ? writeAge(dob!) : '');
      editor.set(identity.gender, result && genderAsOption ? (gender ?? null) : (gender?.label.en ?? ''));
      editor.set(identity.address, formatAadhaarAddress(result?.address).trim());
    },
    ...more,
  };
}

/**
 * When an e-KYC has told what it knows. A typed number identifies nobody, every e-KYC tells the name, and whoever has a
 * birth date has an age.
 */
export function toldByEkyc({ aadhaarNumber, name, birthDate, age }: IdentityIds) {
  const isVerified: Condition = ({ here }) => typeof here[aadhaarNumber] !== 'string';
  const told = all(has(aadhaarNumber), isVerified, has(name));
  return { birthDate: all(told, not(has(age))), age: all(told, not(has(birthDate))), gender: told, address: told };
}

/** Somebody whom e-KYC identifies: the Aadhaar number and what it tells, which nobody can type. */
export function identified(
  ids: IdentityIds,
  person: string,
  differences: Differences<keyof IdentityIds> = {},
  ekyc?: Partial<Ekyc>,
) {
  const locked = { colSpan: 6, disabled: true } as const;
  const told = toldByEkyc(ids);
  const fields = [
    aadhaarNumber(ids.aadhaarNumber, `Aadhaar Number of ${person}`, { identity: ids, ...ekyc }),
    text(ids.name, `Name of ${person}`, locked),
    text(ids.birthDate, 'Date of Birth', { ...locked, told: told.birthDate, age: ids.age }),
    number(ids.age, 'Age', { ...locked, told: told.age }),
    text(ids.gender, 'Gender', { ...locked, told: told.gender }),
    text(ids.address, 'Full Address as per Aadhaar', { disabled: true, told: told.address }),
  ];
  return amend(fields, ids, differences);
}
