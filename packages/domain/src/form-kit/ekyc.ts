import { formatAadhaarAddress, mapAadhaarGender } from '../form-model/aadhaar.ts';
import { asMonthAndDay, calculateAge, readDate } from '../form-model/dates.ts';
import { type Field, type More, number, text } from './fields.ts';
import { amend, type Differences } from './revise.ts';

const TOLD = ['name', 'birthDate', 'age', 'gender', 'address'] as const;

/** The ids of an Aadhaar number and of what it tells. */
export type IdentityIds = Record<'aadhaarNumber' | 'name' | 'birthDate' | 'age' | 'gender' | 'address', string>;

interface Ekyc extends More {
  /** The fields that a verified identity fills. */
  identity: Record<(typeof TOLD)[number], string>;
  /** Formats the birth date, as "Jan 05 2010" unless this is given; `text` is the e-KYC's own spelling. */
  writeDate?: (date: Date, text: string) => string;
  writeAge?: (birthDate: string) => unknown;
  /** The gender field holds an option instead of a text. */
  genderAsOption?: boolean;
}

/**
 * An Aadhaar number that e-KYC verifies. What the e-KYC doesn't know stays absent. Without an answer the identity is
 * emptied: texts become "", any other value absent, for a text in a number's place would silence every rule of the form.
 */
export function aadhaarNumber(id: string, name: string, ekyc: Ekyc): Field {
  const { identity, writeDate = asMonthAndDay, genderAsOption, ...more } = ekyc;
  const { writeAge = (birthDate) => calculateAge(birthDate).year, ...others } = more;
  return {
    id,
    name,
    type: 'aadhaar-ekyc',
    fills: TOLD.map((told) => identity[told]),
    onEkyc(editor, result) {
      const born = readDate(result?.dob);
      const gender = mapAadhaarGender(result?.gender);
      const orEmpty = (told: string | undefined) => (result ? told?.trim() || undefined : '');
      editor.set(identity.name, orEmpty(result?.name));
      editor.set(identity.birthDate, orEmpty(born && writeDate(born, result!.dob!)));
      editor.set(identity.age, born && writeAge(result!.dob!));
      editor.set(identity.gender, genderAsOption ? gender : orEmpty(gender?.label.en));
      editor.set(identity.address, orEmpty(formatAadhaarAddress(result?.address)));
    },
    ...others,
  };
}

/** Somebody whom e-KYC identifies: the Aadhaar number and what it tells, which nobody can type. */
export function identified(
  ids: IdentityIds,
  person: string,
  differences: Differences<keyof IdentityIds> = {},
  ekyc?: Partial<Ekyc>,
) {
  const told = { colSpan: 6, disabled: true } as const;
  const fields = [
    aadhaarNumber(ids.aadhaarNumber, `Aadhaar Number of ${person}`, { identity: ids, ...ekyc }),
    // Every e-KYC knows the name: without one nobody has been identified.
    text(ids.name, `Name of ${person}`, { ...told, needed: `Name of ${person} is required` }),
    text(ids.birthDate, 'Date of Birth', told),
    number(ids.age, 'Age', told),
    text(ids.gender, 'Gender', told),
    text(ids.address, 'Full Address as per Aadhaar', { disabled: true }),
  ];
  return amend(fields, ids, differences);
}
