import { type Field, text } from '../fields.ts';

/** The parents of a person, and how to reach them. */
export const parents = (ids: Record<'mother' | 'father' | 'mobileNumber' | 'email', string>): Field[] => [
  text(ids.mother, "Mother's Name", { colSpan: 6, needed: "Mother's name is required" }),
  text(ids.father, "Father's Name", { colSpan: 6, needed: "Father's name is required" }),
  text(ids.mobileNumber, "Mother/Father's Mobile Number", {
    colSpan: 6,
    maxLength: 10,
    needed: 'Parents mobile number is required',
  }),
  text(ids.email, "Mother/Father's Email-Id", { colSpan: 6, optional: true }),
];

/** The same of a legal guardian, for an entry of their list. */
export const guardian = (ids: Record<'name' | 'mobileNumber' | 'email', string>): Field[] => [
  text(ids.name, "Legal Guardian's Name", { colSpan: 6, needed: "Legal guardian's name is required" }),
  text(ids.mobileNumber, "Legal Guardian's Mobile Number", {
    placeholder: "Legal Guardians's Mobile Number",
    colSpan: 6,
    maxLength: 10,
    needed: "Legal guardian's mobile number is required",
  }),
  text(ids.email, "Legal Guardians's Email-Id", { colSpan: 6, optional: true }),
];
