/*
 * Builds the fields that prove kinship, so that labels and messages stay the same wherever an
 * heir's line is documented. The small builders make one field each, and papersOf() puts them in
 * order for one person: number, certificate, a death certificate where called for, then any other
 * proof.
 */
import { type Field, file, text } from '../../form-kit/fields.ts';

const NUMBER = 'Birth Certificate Number/Adoption Certificate Number';

/**
 * With no person the suffix is empty and the label ends at its noun; 'Father' would give ' of
 * Father'.
 */
const of = (person?: string) => (person ? ` of ${person}` : '');

export const number = (id: string, person?: string) =>
  text(id, NUMBER + of(person), {
    placeholder: NUMBER,
    needed: 'Please enter the birth/adoption certificate number.',
  });

export const certificate = (id: string, person?: string) =>
  file(id, `Upload the copy of Birth Certificate/Adoption Certificate${of(person)}`, {
    needed: 'Please upload the birth/adoption certificate.',
  });

export const deathCertificate = (id: string, person: string) =>
  file(id, `Upload the Death Certificate of ${person}`, { needed: 'Please upload the death certificate.' });

const ANY_OTHER = 'Upload any other Document Proof of Relationship';
export const otherProof = (id: string) => file(id, ANY_OTHER, { optional: true });
/** The same where nothing else proves the relation. */
export const proof = (id: string) => file(id, ANY_OTHER, { needed: 'Please upload the relation document.' });

/**
 * Giving the deathCertificate id is what adds that upload; leaving it out drops the field.
 */
type Papers = Record<'number' | 'certificate' | 'otherProof', string> & { deathCertificate?: string };

/** What proves one person of the line from the estate's owner to an heir; a death where they have died. */
export const papersOf = (person: string, ids: Papers, deceased = person): Field[] => [
  number(ids.number, person),
  certificate(ids.certificate, person),
  ...(ids.deathCertificate ? [deathCertificate(ids.deathCertificate, deceased)] : []),
  otherProof(ids.otherProof),
];
