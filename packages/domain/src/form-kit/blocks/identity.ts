import { calculateAge } from '../../form-model/dates.ts';
import type { Condition } from '../conditions.ts';
import { aadhaarNumber } from '../ekyc.ts';
import { checkbox, date, number, select, text } from '../fields.ts';
import { needs } from '../rules.ts';
import type { Block } from './block.ts';

export interface Identity {
  ids: Record<'consent' | 'aadhaarNumber' | 'name' | 'birthDate' | 'age' | 'gender' | 'address', string>;
  /** As texts name the person: "Wife". */
  person: string;
  /** What the Aadhaar details are used for. */
  purpose: string;
  /** The only gender that can be chosen. */
  gender: Record<string, string>;
  /** Who applies is identified by e-KYC; for anybody else the name and birth date are typed. */
  applies: Condition;
}

export const identity = ({ ids, person, purpose, gender, applies }: Identity): Block => ({
  fields: [
    checkbox(
      ids.consent,
      `Consent of ${person} for using Aadhaar`,
      `I, hereby, give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for ${purpose}.`,
      { when: applies },
    ),
    aadhaarNumber(ids.aadhaarNumber, `Aadhaar Number of ${person}`, {
      fills: ids,
      writeDate: (day) => day.toISOString(),
      when: applies,
    }),
    text(ids.name, `Name of ${person}`, { colSpan: 6, disabled: applies }),
    date(ids.birthDate, 'Date of Birth', {
      colSpan: 6,
      disabled: applies,
      onChange: (editor) => editor.set(ids.age, calculateAge(editor.here[ids.birthDate]).year),
    }),
    number(ids.age, 'Age', { colSpan: 6, disabled: true }),
    select(ids.gender, 'Gender', gender, { colSpan: 6, disabled: true }),
    text(ids.address, `Full Address of ${person} as per Aadhaar`, { disabled: true, when: applies }),
  ],
  rules: [
    needs({
      [ids.consent]: 'Aadhaar consent is required',
      [ids.aadhaarNumber]: 'Aadhaar number is required',
      [ids.address]: 'Full Address is required',
    }),
  ],
});
