/*
 * Builds the form kit's fields for proving an age and fits them to a will in two steps. The first
 * step applies the wording that the parties share, the second the differences that the caller
 * passes in.
 */
import * as blocks from '../../../form-kit/blocks/age-proof.ts';
import { amend, type Differences } from '../../../form-kit/revise.ts';

/** What proves a party's age, in the words of a will. */
export const ageProof = (
  ids: blocks.AgeProofIds,
  person: string,
  differences: Differences<keyof blocks.AgeProofIds>,
  birthProofs?: Record<string, string>,
) => {
  const fields = blocks.ageProof({
    ids,
    person,
    documents: {
      'birth-certificate': 'Birth Certificate',
      '10th-class-marksheet': '10th Class Marksheet',
      'pan-card': 'PAN Card',
      passport: 'Passport',
    },
    birthProofs,
  });
  const ofWills = amend(fields, ids, {
    document: { name: 'Select Document for Age Proof' },
    birthProof: { needed: undefined },
    number: { name: 'Birth Registration Number ', placeholder: 'Birth Registration Number', colSpan: 6 },
    name: { optional: true },
    birthDate: { optional: true },
    upload: { name: 'Upload Proof of Age' },
  });
  // Applied last, so where a party and the shared wording set the same property of a field, the
  // party's value stands.
  return amend(ofWills, ids, differences);
};
