import { all, any, chosenIn, has, not } from '../conditions.ts';
import { type Field, file, select, text } from '../fields.ts';
import { lookup } from '../lookup.ts';
import { births, numberHint } from '../registries.ts';
import { clearsDownTo } from '../revise.ts';

/** The ids of an age proof with one upload. */
export type AgeProofIds = Record<
  'document' | 'birthProof' | 'number' | 'button' | 'name' | 'birthDate' | 'upload',
  string
>;

interface AgeProof {
  /** Other documents than a birth certificate can have an upload of their own. */
  ids: AgeProofIds & { otherUpload?: string };
  /** As texts name the person: "Wife". */
  person: string;
  /** The options of both questions; the birth certificate, and its number, come first. */
  documents: Record<string, string>;
  birthProofs?: Record<string, string>;
  registry?: typeof births;
}

const BIRTH_PROOFS = {
  'birth-certificate-number': 'Birth Certificate Number',
  'other-proof-of-age': 'Other Proof of Age',
};

/** A proof of age: the record of a birth certificate, fetched by its number, or an upload. */
export function ageProof({ ids, person, documents, birthProofs = BIRTH_PROOFS, registry = births }: AgeProof): Field[] {
  const document = select(ids.document, 'Select Document for Age proof', documents, {
    colSpan: 6,
    needed: 'Age proof document selection is required',
  });
  const [isBirthCertificate] = chosenIn(document);
  const birthProof = select(ids.birthProof, 'Select an option to provide the proof', birthProofs, {
    when: isBirthCertificate,
    colSpan: 6,
    needed: 'Select option to provide the proof is required',
  });
  const [hasNumber, hasUpload] = chosenIn(birthProof);
  const byNumber = all(isBirthCertificate, hasNumber);
  const byUpload = all(isBirthCertificate, hasUpload);
  const isOther = all(has(ids.document), not(isBirthCertificate));
  const found = { when: byNumber, colSpan: 6 } as const;
  const upload = (id: string, when: typeof byUpload) =>
    file(id, 'Upload proof of Age', { when, needed: 'Age proof is required' });

  return clearsDownTo(
    [
      document,
      birthProof,
      ...lookup({
        numbers: [
          text(ids.number, 'Birth Certificate Registration Number', {
            placeholder: numberHint('Birth'),
            when: byNumber,
            needed: 'Birth certificate registration number is required',
          }),
        ],
        buttons: [{ id: ids.button, registry }],
        results: {
          coupleChildBeforeChildName: text(ids.name, `Name of the ${person} as per Birth Certificate`, found),
          coupleChildBeforeChildBirthDate: text(
            ids.birthDate,
            `Date of Birth of ${person} as per Birth Certificate`,
            found,
          ),
        },
      }),
      ...(ids.otherUpload
        ? [upload(ids.upload, byUpload), upload(ids.otherUpload, isOther)]
        : [upload(ids.upload, any(byUpload, isOther))]),
    ],
    { [ids.document]: ids.otherUpload ?? ids.upload, [ids.birthProof]: ids.upload },
  );
}
