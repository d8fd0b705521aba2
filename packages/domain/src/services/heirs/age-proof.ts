/*
 * Builds the declarant's proof of age from the shared block, then rewrites its wording and its
 * choice of documents. Birth certificates are looked up through the shared births registry, with
 * its message for an empty number replaced.
 */
import { ageProof } from '../../form-kit/blocks/age-proof.ts';
import { choices } from '../../form-kit/fields.ts';
import { births } from '../../form-kit/registries.ts';
import { amend } from '../../form-kit/revise.ts';
import { isAbroad } from './conditions.ts';

const DOCUMENTS = {
  'birth-certificate': 'Birth Certificate',
  '10th-class-mark-sheet': '10th Class Marksheet',
  'pan-card': 'PAN Card',
  passport: 'Passport',
};

/**
 * Keys name the parts of the block and values the form's fields. The same object goes to the
 * builder and to amend, so the two agree on which field is which.
 */
export const ageProofIds = {
  document: 'declarantAgeProofSelection',
  birthProof: 'declarantBirthAgeProofSelection',
  number: 'declarantCertificateRegistrationNumber',
  button: 'birthCertificateActionButton',
  name: 'declarantBirthCertificateRegistrationName',
  birthDate: 'declarantBirthCertificateRegistrationDateOfBirth',
  upload: 'declarantUploadAgeProof',
};

/** How old the declarant is; who lives abroad has a passport to show. */
export const ageProofOfDeclarant = () => {
  const fields = ageProof({
    ids: ageProofIds,
    person: 'Declarant',
    documents: DOCUMENTS,
    registry: { ...births, empty: 'Birth Registration Number is required' },
  });
  // Because the ids are passed along, the changes are keyed by part, such as birthProof, and not
  // by field id.
  return amend(fields, ageProofIds, {
    document: {
      name: 'Select document for Age proof',
      // The options are worked out from the current answers: a declarant abroad sees Passport
      // alone, anyone else the four documents.
      options: (scope) => choices(isAbroad(scope) ? { passport: DOCUMENTS.passport } : DOCUMENTS),
      needed: undefined,
    },
    birthProof: {
      name: 'Select an option to provide the proof ',
      needed: 'Please select the type of birth certificate.',
    },
    number: {
      name: 'Birth Certificate Registration Number ',
      placeholder: 'Birth Certificate Registration Number of declarant',
      needed: 'Please enter the registration number of the birth certificate.',
    },
    name: {
      name: 'Name of the Person',
      needed: 'Please enter the name on the birth certificate.',
    },
    birthDate: {
      name: 'Date of Birth',
      needed: 'Please enter the date of birth on the birth certificate.',
    },
    upload: { name: 'Upload Proof of Age ', needed: 'Please upload the age proof document.' },
  });
};
