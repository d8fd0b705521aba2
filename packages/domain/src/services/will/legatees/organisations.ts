/*
 * Declares the questions for legatees who are not individuals, with one function for each type.
 * NGOs and companies go through a lookup: a number is typed, a button asks a registry, and the
 * answer fills the result fields. Trusts, institutions and other legatees have no lookup. What is
 * said of a missing answer mostly comes from one sentence, into which the kind of legatee and the
 * thing asked for are filled.
 */
import { relationship, shortRelations } from '../../../form-kit/blocks/relations.ts';
import { is } from '../../../form-kit/conditions.ts';
import { choices, type Field, number, text } from '../../../form-kit/fields.ts';
import { lookup } from '../../../form-kit/lookup.ts';
import { amend } from '../../../form-kit/revise.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { askedWith } from '../party/asked.ts';
import { companies, organisations } from '../party/registers.ts';

/**
 * Takes the legatee first and leaves the rest to each field: ofTrust('trustName', 'Name of Trust',
 * 'name') asks "Please provide the name of the trust."
 */
const askedOf = (legatee: string) => askedWith((what) => `Please provide the ${what} of the ${legatee}.`);
const ofTrust = askedOf('trust');
const ofNgo = askedOf('NGO');
const ofCompany = askedOf('company');
const ofInstitution = askedOf('institution');
const ofOther = askedOf('other type of legatee');
/**
 * askedWith sets colSpan to 6 and spreads the further options over it, so the key must be present
 * with undefined to take the 6 away. An empty object would keep it.
 */
const wide = { colSpan: undefined };

/**
 * The last part of the entry's path is its position in the list, counted from zero:
 * detailsOfLegatees.3 gives "index 3". Without an entry the text ends in "undefined" and nothing
 * is thrown.
 */
const failure =
  (what: string) =>
  ({ entry }: Scope) =>
    `Failed to fetch ${what} details for legatee at index ${entry?.split('.').at(-1)}`;

/**
 * legatees.ts names trustCurrentAddress and trustChairpersonName by id to change the order of the
 * demands, so renaming either here means renaming it there.
 */
export const trust = (): Field[] => [
  ofTrust('trustName', 'Name of Trust', 'name'),
  ofTrust('trustRegistrationNumber', 'Registration No. of the Trust', 'registration number', {
    placeholder: 'Registration No. of Trust',
  }),
  ofTrust('trustChairpersonName', 'Name of Chairperson', 'name of the chairperson'),
  ofTrust('trustContactNumber', 'Contact No. of Trust', 'contact number', { maxLength: 10 }),
  ofTrust('trustCurrentAddress', 'Registered Address of Trust', 'current address', wide),
];

/** One press looks up all legatees of the button's type. */
const ofAll = { list: 'detailsOfLegatees', toldInEntry: true } as const;
/**
 * These conditions sit on the first number of each lookup, besides the one that legatees.ts puts
 * around the whole block.
 */
const isNgo = is('typeOfLegatee', 'ngo');
const isCompany = is('typeOfLegatee', 'non-profit-making-company');

/**
 * The keys under results are the names in the registry's answer, while the first argument of each
 * field is the id under which the form keeps it. They differ once: the answer's id goes to
 * registrationNumberOfNGO. The e-mail address is disabled, so it has to be optional as well, or
 * nobody could satisfy the form by typing.
 */
export const ngo = (): Field[] => [
  ...lookup({
    numbers: [
      ofNgo('darpanUniqueIdOfNGO', 'Unique Id of NGO as per DARPAN', 'Unique ID', {
        placeholder: 'Unique Id',
        when: isNgo,
      }),
      ofNgo('ngoPanNumber', 'Registered PAN Number of NGO as per DARPAN', 'PAN number', {
        placeholder: 'PAN Number',
        maxLength: 10,
      }),
    ],
    buttons: [{ id: 'legateeTenantActionButton', registry: organisations(failure('NGO')), ...ofAll }],
    results: {
      nameOfNGO: ofNgo('nameOfNGO', 'Name of the NGO', 'name', { placeholder: 'Name of NGO as per DARPAN' }),
      presidentNameOfNGO: ofNgo('presidentNameOfNGO', 'Name of the President of NGO', 'name of the president', {
        placeholder: 'Name of the President of NGO as per DARPAN',
      }),
      id: ofNgo('registrationNumberOfNGO', 'Registration No. of NGO', 'registration number'),
      currentContactNumberOfNGO: ofNgo('currentContactNumberOfNGO', 'Contact Number of NGO', 'current contact number', {
        placeholder: 'Contact No. of NGO',
        maxLength: 10,
      }),
      currentAddressOfNGO: ofNgo('currentAddressOfNGO', 'Registered Address of NGO', 'current address', wide),
    },
  }),
  text('emailIdOfNgoAddress', 'Registered E-mail ID of NGO', {
    placeholder: 'Registered E-Mail ID of NGO',
    colSpan: 6,
    disabled: true,
    optional: true,
  }),
];

/**
 * One number is enough to look up a company, where an NGO has two. The contact number is a number
 * field and not a text made by ofCompany, so its width and its message are written out here.
 */
export const company = (): Field[] =>
  lookup({
    numbers: [
      ofCompany('companyRegistrationNumber', 'CIN Number of Company', 'registration number', {
        ...wide,
        when: isCompany,
      }),
    ],
    buttons: [{ id: 'companyRegistrationNumberActionButton', registry: companies(failure('Company')), ...ofAll }],
    results: {
      companyName: ofCompany('companyName', 'Name of Company', 'name'),
      companyDirectorName: ofCompany(
        'companyDirectorName',
        'Name of the Director(s) of Company',
        'name of the director',
        { placeholder: 'Name of Director' },
      ),
      companyContactNumber: number('companyContactNumber', 'Contact No. of Company', {
        colSpan: 6,
        needed: 'Please provide the contact number of the company.',
      }),
      companyCurrentAddress: ofCompany(
        'companyCurrentAddress',
        'Registered Address of Company',
        'current address',
        wide,
      ),
    },
  });

/**
 * The registration number may be left out: optional is passed in the last argument, while
 * ofInstitution still supplies the wording for a missing one.
 */
export const institution = (): Field[] => [
  ofInstitution('institutionName', 'Name of Institution/Body', 'name'),
  ofInstitution('institutionRegistrationNumber', 'Registration no. of Institution/Body', 'registration number', {
    placeholder: 'Registration No. of Institution/Body',
    optional: true,
  }),
  ofInstitution('institutionDirectorName', 'Name of the Head of Institution/Body', 'name of the director', {
    placeholder: 'Name of the Head of Insitution/Body',
  }),
  ofInstitution('institutionContactNumber', 'Contact No. of Company', 'contact number', { maxLength: 10 }),
  ofInstitution('institutionCurrentAddress', 'Present Address of Institution/Body', 'current address', wide),
];

/**
 * relationship() supplies a ready pair of fields and amend then changes them by id, so the two
 * keys in the second argument must equal the two ids passed to relationship(). The first of them
 * also gets its choices replaced with shortRelations.
 */
export const otherLegatee = (): Field[] =>
  amend(
    [
      text('specifyDetailOfotherTypeOfLegatee', 'Specify the details', {
        needed: 'Please specify details of other type of legatee.',
      }),
      ofOther('currentAddressOfOtherTypeOfLegatee', 'Current Address', 'current address', wide),
      ofOther('contactNumberOtherTypeOfLegatee', 'Contact Number', 'contact number', { maxLength: 10 }),
      ...relationship(
        'relationshipWithTestatorOfOtherTypeOfLegatee',
        'specifyRelationshipWithTestatorOfOtherTypeOfLegatee',
      ),
    ],
    {
      relationshipWithTestatorOfOtherTypeOfLegatee: {
        placeholder: 'Relationship with Testator',
        options: choices(shortRelations),
        needed: 'Please specify the Relationship with Testator.',
      },
      specifyRelationshipWithTestatorOfOtherTypeOfLegatee: {
        name: 'Specify Relationship',
        needed: 'Please Specify Relationship with Testator.',
      },
    },
  );
