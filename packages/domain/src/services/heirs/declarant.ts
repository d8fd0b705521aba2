/*
 * Puts together the section about the declarant: identity, proof of age, guardian, photo, origin,
 * contact and, for residents, residency. Each group is a function that returns a list of fields,
 * and declarant joins these lists in order. The type of declaration steers several of them: it
 * locks the nationality, picks one of two mobile numbers and adds the residency. Guardian and
 * origin also carry rules of their own about what a new answer clears.
 */
import { isIndian, nationality, RELIGIONS } from '../../form-kit/blocks/nationality.ts';
import { branches } from '../../form-kit/branches.ts';
import { not } from '../../form-kit/conditions.ts';
import { entries, image, type Subform, text } from '../../form-kit/fields.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { amend, clearsDownTo, onlyWhen } from '../../form-kit/revise.ts';
import { ageProofOfDeclarant } from './age-proof.ts';
import { isForeign, isResident } from './conditions.ts';
import { declarantIdentity } from './declarant-identity.ts';
import { residencyOfDeclarant } from './residency.ts';

/**
 * The answer 'parents' asks for two names, 'legal-guardian' for a list of entries. That list may
 * stay empty, but an entry in it has a message for a missing name. A new type clears down to
 * declarentLegalGuardianDetails, the last field here, so that id has to match in both places and
 * has to move if a field is added behind it.
 */
const guardians = () =>
  clearsDownTo(
    branches(
      'declarantGuardianType',
      'Select Guardian type',
      {
        parents: [
          'Parents',
          text('declarantMotherName', "Mother's Name", { colSpan: 6, needed: 'Please enter the name of the mother.' }),
          text('declarantFatherName', "Father's Name", { colSpan: 6, needed: 'Please enter the name of the father.' }),
        ],
        'legal-guardian': [
          'Legal Guardian',
          entries(
            'declarentLegalGuardianDetails',
            'Legal Guardian Details',
            [
              text('declarantLegalGuardianName', 'Legal Guardian Name', {
                needed: 'Legal Guardian Name is required for guardian.',
              }),
            ],
            { optional: true, needed: 'Please provide legal guardian details.' },
          ),
        ],
      },
      { colSpan: 6 },
    ),
    { declarantGuardianType: 'declarentLegalGuardianDetails' },
  );

/**
 * Used twice in origin: nationality takes its field ids from here, and amend uses it to find the
 * field that each short key means. A change under passport thus lands on extractOfPassport.
 */
const originIds = {
  nationality: 'declarantNationality',
  countryOfOrigin: 'fullAddressOfCountry',
  passport: 'extractOfPassport',
  religion: 'declarantReligion',
  otherReligion: 'declarantSpecifyOtherReligion',
  category: 'declarantCategory',
};
/** Nobody's nationality counts as foreign. */
const isForeigner = not(isIndian(originIds.nationality));

/**
 * Starts from the shared nationality fields and changes what this form words or demands
 * differently. The full address and the passport extract are needed only while isForeigner holds,
 * which includes the time before a nationality is given. The nationality is locked for a resident,
 * and its list also follows typeOfDeclaration because that answer decides the lock.
 */
const origin = () => {
  const fields = amend(nationality({ ids: originIds, religions: RELIGIONS }), originIds, {
    nationality: {
      colSpan: undefined,
      load: { ...nationalities('Failed to fetch nationalities'), alsoAfter: ['typeOfDeclaration'] },
      disabled: isResident,
      needed: undefined,
    },
    countryOfOrigin: {
      name: 'Full address of the country of origin ',
      placeholder: 'Full address',
      needed: 'Please enter the full address of the country.',
      neededWhen: isForeigner,
    },
    passport: {
      name: 'Upload Extract of Passport',
      needed: 'Please upload the extract of the passport.',
      neededWhen: isForeigner,
    },
    religion: { needed: undefined },
    otherReligion: { needed: 'Please specify the religion.' },
    category: { needed: 'Please select your category' },
  });
  // By now the fields go by their real ids, so the short keys of originIds would not do here. The
  // range ends at the category, so a new nationality leaves the contact fields alone.
  return clearsDownTo(fields, { declarantNationality: 'declarantCategory' });
};

/**
 * Exactly one of the first two numbers shows, as their conditions are opposites. A foreign
 * national gets declarantMobileNumber even when living here with an Aadhaar number; before a type
 * is chosen, the linked number shows. The alternate number and the e-mail are optional for
 * everyone.
 */
const contact = () => {
  // With as const the width stays the literal 6 instead of widening to any number, so it still
  // fits a field type that allows only certain widths.
  const mobileNumber = { colSpan: 6, maxLength: 10 } as const;
  return [
    text('declarantAadhaarMobileNumber', 'Mobile Number (Linked with Aadhaar)', {
      ...mobileNumber,
      when: not(isForeign),
      placeholder: 'Mobile Number linked with Aadhaar',
      needed: 'Please enter the mobile number of the declarant.',
    }),
    text('declarantMobileNumber', 'Mobile Number', {
      ...mobileNumber,
      when: isForeign,
      needed: 'Mobile number is required.',
    }),
    text('declarantAlternateMobileNo', 'Alternate Mobile No.', {
      ...mobileNumber,
      placeholder: 'Alternate Mobile Number',
      optional: true,
    }),
    text('declarantEmailId', 'E-mail Id ', { colSpan: 6, placeholder: 'E-mail Id', optional: true }),
  ];
};

/**
 * onlyWhen puts the residency fields under isResident, so the other types of declarant are not
 * asked for them.
 */
export const declarant = (): Subform => ({
  id: 'registration-details',
  name: 'Registration Details',
  fields: [
    ...declarantIdentity(),
    ...ageProofOfDeclarant(),
    ...guardians(),
    image('declarantUploadPhoto', "Declarant's Passport Size Photo"),
    ...origin(),
    ...contact(),
    ...onlyWhen(isResident, residencyOfDeclarant()),
  ],
});
