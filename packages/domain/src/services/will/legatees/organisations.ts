import { relationship, shortRelations } from '../../../form-kit/blocks/relations.ts';
import type { Field } from '../../../form-kit/field.ts';
import { choices, number, text } from '../../../form-kit/fields.ts';
import { lookup } from '../../../form-kit/lookup.ts';
import { amend } from '../../../form-kit/revise.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { companies, organisations } from '../party/registers.ts';

const failure =
  (what: string) =>
  ({ entry }: Scope) =>
    `Failed to fetch ${what} details for legatee at index ${entry?.split('.').at(-1)}`;

export const trust = (): Field[] => [
  text('trustName', 'Name of Trust', { colSpan: 6, needed: 'Please provide the name of the trust.' }),
  text('trustRegistrationNumber', 'Registration No. of the Trust', {
    placeholder: 'Registration No. of Trust',
    colSpan: 6,
    needed: 'Please provide the registration number of the trust.',
  }),
  text('trustChairpersonName', 'Name of Chairperson', {
    colSpan: 6,
    needed: 'Please provide the name of the chairperson of the trust.',
  }),
  text('trustContactNumber', 'Contact No. of Trust', {
    colSpan: 6,
    maxLength: 10,
    needed: 'Please provide the contact number of the trust.',
  }),
  text('trustCurrentAddress', 'Registered Address of Trust', {
    needed: 'Please provide the current address of the trust.',
  }),
];

export const ngo = (): Field[] => [
  ...lookup({
    numbers: [
      text('darpanUniqueIdOfNGO', 'Unique Id of NGO as per DARPAN', {
        placeholder: 'Unique Id',
        colSpan: 6,
        needed: 'Please provide the Unique ID of the NGO.',
      }),
      text('ngoPanNumber', 'Registered PAN Number of NGO as per DARPAN', {
        placeholder: 'PAN Number',
        colSpan: 6,
        maxLength: 10,
        needed: 'Please provide the PAN number of the NGO.',
      }),
    ],
    buttons: [{ id: 'legateeTenantActionButton', registry: organisations(failure('NGO')) }],
    results: {
      nameOfNGO: text('nameOfNGO', 'Name of the NGO', {
        placeholder: 'Name of NGO as per DARPAN',
        colSpan: 6,
        needed: 'Please provide the name of the NGO.',
      }),
      presidentNameOfNGO: text('presidentNameOfNGO', 'Name of the President of NGO', {
        placeholder: 'Name of the President of NGO as per DARPAN',
        colSpan: 6,
        needed: 'Please provide the name of the president of the NGO.',
      }),
      id: text('registrationNumberOfNGO', 'Registration No. of NGO', {
        colSpan: 6,
        needed: 'Please provide the registration number of the NGO.',
      }),
      currentContactNumberOfNGO: text('currentContactNumberOfNGO', 'Contact Number of NGO', {
        placeholder: 'Contact No. of NGO',
        colSpan: 6,
        maxLength: 10,
        needed: 'Please provide the current contact number of the NGO.',
      }),
      currentAddressOfNGO: text('currentAddressOfNGO', 'Registered Address of NGO', {
        needed: 'Please provide the current address of the NGO.',
      }),
    },
  }),
  text('emailIdOfNgoAddress', 'Registered E-mail ID of NGO', {
    placeholder: 'Registered E-Mail ID of NGO',
    colSpan: 6,
    disabled: true,
    optional: true,
  }),
];

export const company = (): Field[] =>
  lookup({
    numbers: [
      text('companyRegistrationNumber', 'CIN Number of Company', {
        needed: 'Please provide the registration number of the company.',
      }),
    ],
    buttons: [{ id: 'companyRegistrationNumberActionButton', registry: companies(failure('Company')) }],
    results: {
      companyName: text('companyName', 'Name of Company', {
        colSpan: 6,
        needed: 'Please provide the name of the company.',
      }),
      companyDirectorName: text('companyDirectorName', 'Name of the Director(s) of Company', {
        placeholder: 'Name of Director',
        colSpan: 6,
        needed: 'Please provide the name of the director of the company.',
      }),
      companyContactNumber: number('companyContactNumber', 'Contact No. of Company', {
        colSpan: 6,
        needed: 'Please provide the contact number of the company.',
      }),
      companyCurrentAddress: text('companyCurrentAddress', 'Registered Address of Company', {
        needed: 'Please provide the current address of the company.',
      }),
    },
  });

export const institution = (): Field[] => [
  text('institutionName', 'Name of Institution/Body', {
    colSpan: 6,
    needed: 'Please provide the name of the institution.',
  }),
  text('institutionRegistrationNumber', 'Registration no. of Institution/Body', {
    placeholder: 'Registration No. of Institution/Body',
    colSpan: 6,
    optional: true,
    needed: 'Please provide the registration number of the institution.',
  }),
  text('institutionDirectorName', 'Name of the Head of Institution/Body', {
    placeholder: 'Name of the Head of Insitution/Body',
    colSpan: 6,
    needed: 'Please provide the name of the director of the institution.',
  }),
  text('institutionContactNumber', 'Contact No. of Company', {
    colSpan: 6,
    maxLength: 10,
    needed: 'Please provide the contact number of the institution.',
  }),
  text('institutionCurrentAddress', 'Present Address of Institution/Body', {
    needed: 'Please provide the current address of the institution.',
  }),
];

export const otherLegatee = (): Field[] =>
  amend(
    [
      text('specifyDetailOfotherTypeOfLegatee', 'Specify the details', {
        needed: 'Please specify details of other type of legatee.',
      }),
      text('currentAddressOfOtherTypeOfLegatee', 'Current Address', {
        needed: 'Please provide the current address of the other type of legatee.',
      }),
      text('contactNumberOtherTypeOfLegatee', 'Contact Number', {
        colSpan: 6,
        maxLength: 10,
        needed: 'Please provide the contact number of the other type of legatee.',
      }),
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
