/*
 * Builds the fields that say who a spouse is, for wife and husband alike. The condition `applies`
 * divides them: while it holds, consent, Aadhaar number and Aadhaar address are shown and the name
 * and birth date are locked; otherwise those two are open for typing. One result of `toldByEkyc`
 * serves the birth date, age, gender and address.
 */
import type { Condition } from '../../../form-kit/conditions.ts';
import { aadhaarNumber, type IdentityIds, toldByEkyc } from '../../../form-kit/ekyc.ts';
import { checkbox, date, type Field, number, select, text } from '../../../form-kit/fields.ts';
import { countsAge } from '../../../form-kit/handlers.ts';

interface Identity {
  /**
   * The consent needs an id of its own, since the `identity` groups of `wifeIds` and `husbandIds`
   * hold none.
   */
  ids: IdentityIds & { consent: string };
  /** As texts name the spouse: "Wife". */
  person: string;
  /** The only gender that can be chosen. */
  gender: Record<string, string>;
  /** The answers that go with the name. */
  given: string[];
  /** Who applies is identified by e-KYC; for anybody else the name and birth date are typed. */
  applies: Condition;
}

/**
 * Age and gender are locked for everybody. The age follows from the birth date through
 * `countsAge`, whose result is spread into the date field.
 */
export function identity({ ids, person, gender, given, applies }: Identity): Field[] {
  const told = toldByEkyc(ids);
  return [
    checkbox(
      ids.consent,
      `Consent of ${person} for using Aadhaar`,
      'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for the registration of marriage.',
      { when: applies, needed: 'Aadhaar consent is required' },
    ),
    aadhaarNumber(ids.aadhaarNumber, `Aadhaar Number of ${person}`, {
      identity: ids,
      given,
      // Gives UTC text such as `2000-01-01T00:00:00.000Z`. `toISOString` throws a RangeError on an
      // invalid date, so `day` must be a real one.
      writeDate: (day) => day.toISOString(),
      genderAsOption: true,
      when: applies,
      needed: 'Aadhaar number is required',
    }),
    text(ids.name, `Name of ${person}`, {
      colSpan: 6,
      disabled: applies,
      needed: `Name of ${person.toLowerCase()} is required`,
    }),
    date(ids.birthDate, 'Date of Birth', {
      colSpan: 6,
      disabled: applies,
      told: told.birthDate,
      needed: 'Date of birth is required',
      ...countsAge(ids.birthDate, ids.age),
    }),
    number(ids.age, 'Age', { colSpan: 6, disabled: true, told: told.age, needed: 'Age is required' }),
    select(ids.gender, 'Gender', gender, {
      colSpan: 6,
      disabled: true,
      told: told.gender,
      needed: 'Gender is required',
    }),
    text(ids.address, `Full Address of ${person} as per Aadhaar`, {
      disabled: true,
      told: told.address,
      when: applies,
      needed: 'Full Address is required',
    }),
  ];
}
