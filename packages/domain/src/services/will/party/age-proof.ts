import * as blocks from '../../../form-kit/blocks/age-proof.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { byId, idsFor } from '../../../form-kit/ids.ts';
import { amend, type Difference } from '../../../form-kit/revise.ts';

export const ageProofIds = idsFor(['document', 'birthProof', 'number', 'button', 'name', 'birthDate', 'upload']);

/** What proves a party's age, in the words of a will. */
export const ageProof = (ids: ReturnType<typeof ageProofIds>, person: string, birthProofs?: Record<string, string>) =>
  amend(
    blocks.ageProof({
      ids,
      person,
      documents: {
        'birth-certificate': 'Birth Certificate',
        '10th-class-marksheet': '10th Class Marksheet',
        'pan-card': 'PAN Card',
        passport: 'Passport',
      },
      birthProofs,
    }),
    byId<string, Difference>(ids, {
      document: { name: 'Select Document for Age Proof', onChange: clears(ids.upload) },
      birthProof: { needed: undefined },
      number: { name: 'Birth Registration Number ', placeholder: 'Birth Registration Number', colSpan: 6 },
      name: { optional: true },
      birthDate: { optional: true },
      upload: { name: 'Upload Proof of Age' },
    }),
  );
