/*
 * Supplies the questions about an individual legatee, identity first and then personal
 * particulars, by feeding two id maps and a set of overrides to the same shared blocks that the
 * executor uses. It returns bare fields and not a subform, so the caller decides where they stand.
 */
import { religions } from '../../../form-kit/blocks/nationality.ts';
import { type Condition, not } from '../../../form-kit/conditions.ts';
import { type IdentityIds, identified } from '../../../form-kit/ekyc.ts';
import { choices, type Field, text } from '../../../form-kit/fields.ts';
import { type PersonIds, person } from '../party/person.ts';

/**
 * isNewborn reads age and birthDate through this map, so a changed id carries over to the
 * condition by itself.
 */
const identity: IdentityIds = {
  aadhaarNumber: 'individualAadharNumber',
  name: 'individualName',
  birthDate: 'individualBirthDate',
  age: 'individualAge',
  gender: 'individualGender',
  address: 'individualAadharAddress',
};

/**
 * Only the keys listed here are given an id, which Partial allows, and the overrides passed to
 * person below are keyed by the same names and not by the stored ids.
 */
const ids = {
  religion: 'individualReligion',
  otherReligion: 'individualSpecifyReligion',
  nationality: 'individualNationality',
  originCountry: 'individualFullAddressOfCountry',
  passport: 'individualUploadPassport',
  category: 'individualCategory',
  guardianType: 'individualSelectGuardianType',
  mother: 'individualMothersName',
  father: 'individualFathersName',
  guardian: 'individualGuardianNameTable',
  mobileNumber: 'individualMobileNumber',
  email: 'individualEmailId',
  relation: 'individualRelationshipWithTestator',
  otherRelation: 'individualSpecifyRelationshipWithTestator',
} satisfies Partial<PersonIds>;

/** Whoever was born within the year can inherit, too. */
const isNewborn: Condition = ({ here }) => here[identity.age] === 0 && Boolean(here[identity.birthDate]);

/**
 * An age of 0 is accepted without the message only when a birth date is there to back it: 0 with a
 * date makes isNewborn true and not(isNewborn) false, while 0 without a date still counts as
 * needed. The comparison is strict, so a missing age is not taken for 0. The guardian differs from
 * the executor's plain text field: it is turned into an object, and the name is stored one level
 * down under individualLegalGuardianName, which code reading this answer has to follow.
 */
export const individual = (): Field[] => [
  ...identified(identity, 'Individual', {
    aadhaarNumber: { name: 'Aadhaar Number', needed: 'Please provide the Aadhaar number for the individual.' },
    name: {
      name: 'Individual Name',
      placeholder: 'Name',
      needed: 'Please provide the name of the individual.',
    },
    birthDate: { needed: 'Please provide the date of birth for the individual.' },
    age: { needed: 'Please specify the age of the individual.', neededWhen: not(isNewborn) },
    gender: { needed: 'Please specify the gender of the individual.' },
    address: { needed: 'Please specify Full Address as per Aadhaar.' },
  }),
  ...person(ids, 'Individual', {
    religion: {
      options: choices(religions('zoros')),
      needed: 'Please specify the Religion of the individual.',
    },
    otherReligion: { needed: 'Please Specify Religion.' },
    nationality: { needed: 'Please select the nationality of the individual.' },
    originCountry: { needed: 'Full Address of your Country of Origin is required.' },
    passport: { needed: 'Upload Extracts of Passport is required.' },
    category: {
      options: choices({ general: 'General', sc: 'SC', obc: 'OBC', other: 'Other' }),
      needed: 'Category is required.',
    },
    guardianType: { needed: 'Please select Guardian type.' },
    mother: { needed: 'Please provide the mother name of the individual.' },
    father: { needed: 'Please provide the father name of the individual.' },
    guardian: {
      name: 'Add Legal Guardian',
      type: 'object',
      colSpan: undefined,
      optional: true,
      fields: [text('individualLegalGuardianName', "Legal Guardian's Name")],
      needed: 'Please provide details of the legal guardian.',
    },
    mobileNumber: {
      name: 'Mobile No of Individual',
      placeholder: 'Mobile No.',
      needed: 'Please provide the mobile number of the individual.',
    },
    email: { placeholder: 'E-mail ID' },
    relation: { name: 'Relationship with Testator', needed: 'Please specify the Relationship with Testator.' },
    otherRelation: {
      name: 'Specify Relationship with Testator',
      placeholder: 'Specify Relationship',
      needed: 'Please Specify Relationship with Testator.',
    },
  }),
];
