/*
 * Asks who the declarant is in one of two ways, which exclude each other. Someone abroad types
 * name, birth date and gender, and the age follows from the date; all others give consent and an
 * Aadhaar number and are identified by e-KYC. Both ways share their placeholders and messages
 * through usual, but store their answers under different ids. Code that reads the name therefore
 * has to look at declarantNameAadhaar or declarantName, depending on isAbroad.
 */
import { not } from '../../form-kit/conditions.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, date, type More, select, text } from '../../form-kit/fields.ts';
import { countsAge } from '../../form-kit/handlers.ts';
import { onlyWhen } from '../../form-kit/revise.ts';
import { ageProofIds } from './age-proof.ts';
import { isAbroad } from './conditions.ts';

/** What is the same whether e-KYC tells it or the declarant types it. */
const usual = {
  name: { placeholder: 'Name of declarant', needed: 'Please enter the name of the declarant.' },
  birthDate: {
    placeholder: 'Date of Birth of declarant',
    needed: 'Please enter the date of birth of the declarant.',
  },
  age: { name: 'Age ', placeholder: 'Age of declarant', needed: 'Please enter the age of the declarant.' },
  gender: { name: 'Gender ', placeholder: 'Gender of declarant', needed: 'Please select the gender of the declarant.' },
} satisfies Record<string, More>;

/**
 * Maps each part of the identity to its field for the e-KYC way. Apart from the Aadhaar number and
 * the address, each has a typed counterpart, such as declarantAge for declarantAgeAadhaar.
 */
const ids: IdentityIds = {
  aadhaarNumber: 'declarantAadhaarNumber',
  name: 'declarantNameAadhaar',
  birthDate: 'declarantDateOfBirthAadhaar',
  age: 'declarantAgeAadhaar',
  gender: 'declarantGenderAadhaar',
  address: 'declarantFullAddressAadhaar',
};

/**
 * The consent stands before the number that it covers. The ids under given belong partly to fields
 * built elsewhere: the photo comes from declarant.ts, the self record from declarations.ts and the
 * age proof from its own module. An id renamed there has to be renamed here too.
 */
const verified = () => [
  checkbox(
    'declarantAadhaarConsent',
    'Consent of Declarant for using Aadhaar',
    'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity for the Declaration of Legal Heirs.',
    { optional: true, needed: 'Please provide your consent by checking the box for using Aadhaar.' },
  ),
  ...identified(
    ids,
    'Declarant',
    {
      ...usual,
      aadhaarNumber: { needed: 'Please enter the Aadhaar number of the declarant.' },
      address: { needed: 'Please enter the full address of the declarant.' },
    },
    {
      given: [
        ...['declarantAadhaarConsent', 'declarantUploadPhoto', 'declarantDeclarationSelfRecord'],
        ...Object.values(ageProofIds),
      ],
    },
  ),
];

/**
 * The age is disabled because countsAge fills it from the birth date; when the date is emptied,
 * both count as missing. The shared texts are spread last, so a key in usual wins over the same
 * key written before it.
 */
const typed = () => [
  text('declarantName', 'Name of Declarant', { colSpan: 6, ...usual.name }),
  date('declarantDateOfBirth', 'Date of Birth', {
    colSpan: 6,
    ...usual.birthDate,
    ...countsAge('declarantDateOfBirth', 'declarantAge'),
  }),
  text('declarantAge', 'Age ', { colSpan: 6, disabled: true, ...usual.age }),
  select('declarantGender', 'Gender ', { woman: 'Woman', man: 'Man', other: 'Other' }, { colSpan: 6, ...usual.gender }),
];

/** Who the declarant is, as the e-KYC tells it; who lives abroad types it. */
export const declarantIdentity = () => [...onlyWhen(not(isAbroad), verified()), ...onlyWhen(isAbroad, typed())];
