/*
 * Builds the section about the person who registers a will and is neither its testator nor one of
 * the other parties provided for. Four groups follow one another: consent to the use of Aadhaar,
 * the identity, the proof of age and the personal details. Shared blocks supply the last three,
 * and this code gives them ids, wording and options. The id tables below tie the groups together,
 * because some of them are used by more than one block.
 */
import type { AgeProofIds } from '../../form-kit/blocks/age-proof.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, choices, type Subform } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { ageProof } from './party/age-proof.ts';
import { CONSENT } from './party/consent.ts';
import { type PersonIds, person } from './party/person.ts';
import { partyRelations } from './party/relations.ts';

/**
 * The identity block also receives a list under `given`: the consent, all the age proof ids and
 * `designatedPartyOtherWillDeclarationKyc`. That last id belongs to no field of this section, so
 * renaming it elsewhere means changing the list here too.
 */
const identity: IdentityIds = {
  aadhaarNumber: 'authorisedPersonAadhaarNumber',
  name: 'authorisedPersonName',
  birthDate: 'authorisedPersonBirthDate',
  age: 'authorisedPersonAge',
  gender: 'authorisedPersonGender',
  address: 'authorisedPersonAadharAddress',
};

/**
 * Used in three ways: to build the proof fields, to clear `upload` when another document is
 * chosen, and as a whole in the identity's `given` list. An id added here therefore reaches that
 * list by itself. Clearing the upload keeps a file meant for one kind of document from being taken
 * as proof of another.
 */
const proof: AgeProofIds = {
  document: 'authorisedPersonSelectAgeProof',
  birthProof: 'authorisedPersonBirthAgeProofSelection',
  number: 'authorisedPersonBirthCertificateRegistrationNumber',
  button: 'authorisedPersonBirthActionButton',
  name: 'authorisedPersonBirthCertificateRegistrationName',
  birthDate: 'authorisedPersonBirthCertificateRegistrationDateOfBirth',
  upload: 'authorisedPersonUploadAgeProof',
};

/**
 * `satisfies` checks the keys against `PersonIds` yet keeps the exact set written here, so the
 * type still tells which details this person is asked for. `Partial` allows some to be left out,
 * while a misspelt key fails to compile.
 */
const ids = {
  religion: 'authorisedPersonReligion',
  otherReligion: 'authorisedPersonSpecifyReligion',
  nationality: 'authorisedPersonNationality',
  originCountry: 'authorisedPersonFullAddressOrigin',
  passport: 'authorisedPersonUploadPassport',
  category: 'authorisedPersonCategory',
  guardianType: 'authorisedPersonSelectGuardianType',
  mother: 'authorisedPersonMotherName',
  father: 'authorisedPersonFatherName',
  guardian: 'authorisedPersonGuardianName',
  mobileNumber: 'authorisedPersonAadhaarMobileNumber',
  alternateNumber: 'authorisedPersonAlternateMobileNumber',
  email: 'authorisedPersonEmailId',
  relation: 'authorisedPersonRelationshipWithTestator',
  otherRelation: 'specifyAuthorisedPersonRelationshipWithTestator',
} satisfies Partial<PersonIds>;

/**
 * The keys are the answers that get stored and the values are the labels, so a label can be
 * reworded freely, whereas a changed key no longer matches applications already saved. The key for
 * an unlisted religion is `others`, in the plural, unlike the `other` used for relationships.
 */
const religions = {
  hindu: 'Hinduism',
  christian: 'Christianity',
  islam: 'Islam',
  sikh: 'Sikhism',
  jain: 'Jainism',
  buddhism: 'Buddhism',
  zoroastrian: 'Zoroastrianism',
  judaism: 'Judaism',
  atheism: 'Atheism',
  others: 'Others',
};

/** Somebody else whom the will names, and who registers it after the testator's death. */
export const authorisedPerson = (): Subform => ({
  id: 'authorized-person-details',
  name: 'Details of Authorized Person',
  fields: [
    checkbox('authorisedPersonAadhaarConsent', 'Consent of Authorized Person for Using Aadhaar', CONSENT, {
      optional: true,
      needed: 'Please select the consent box.',
    }),
    ...identified(
      identity,
      'Authorized Person',
      {
        name: { name: 'Name of the Authorized Person' },
      },
      {
        given: ['authorisedPersonAadhaarConsent', ...Object.values(proof), 'designatedPartyOtherWillDeclarationKyc'],
      },
    ),
    ...ageProof(proof, 'Authorised Person', {
      document: { needed: 'Please select the age proof.', onChange: clears(proof.upload) },
      birthProof: { needed: 'Please Select an option to provide the proof.' },
      number: { name: 'Birth Registration Number', needed: 'Please Select an Birth Registration Number.' },
      name: { placeholder: 'Name of the Authorised Person' },
      birthDate: {
        placeholder: 'Date of Birth of Authorised Person',
        needed: 'Please Select an Date of Birth of Authorised Person.',
      },
      upload: { name: 'Proof of Age', needed: 'Proof of Age is required.' },
    }),
    ...person(ids, 'Authorized Person', {
      religion: { options: choices(religions), needed: 'Religion is required.' },
      otherReligion: { needed: 'Please specify the religion.' },
      nationality: {
        load: nationalities('Failed to fetch nationaSlities.'),
        needed: 'Please select nationality.',
      },
      originCountry: { placeholder: undefined, needed: 'Full address of the country of origin is required.' },
      passport: { needed: 'Passport extracts are required.' },
      category: { needed: 'Please select the category.' },
      guardianType: { name: 'Select Guardian Type', needed: 'Please select the guardian type.' },
      mother: { needed: "Mother's name is required." },
      father: { needed: "Father's name is required." },
      guardian: {
        name: 'Legal Guardian’s Name',
        placeholder: "Legal Guardian's Name",
        needed: "Legal Guardian's name is required.",
      },
      mobileNumber: { placeholder: 'Aadhaar linked Mobile No.', needed: 'Mobile Number is required.' },
      alternateNumber: { name: 'Alternate Mobile Number', placeholder: 'Alternate Monile No' },
      email: { placeholder: 'E-mail ID' },
      relation: { options: choices(partyRelations), needed: 'Relationship with the testator is required.' },
      otherRelation: { needed: 'Please specify the relationship with the testator.' },
    }),
  ],
});
