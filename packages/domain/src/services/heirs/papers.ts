import type { Answers } from '../../form-kit/branches.ts';
import { file, text } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';

const NUMBER = 'Birth Certificate Number/Adoption Certificate Number';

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
 * An heir through a child, or a child and a grandchild, who have died: "Son of a Predeceased Son". Everybody in that
 * line is proven, from the child on, by the papers with these ids, written as words: number, certificate, death
 * certificate where it is asked for, and other proof.
 */
export const descendant =
  (label: string) =>
  (text: TemplateStringsArray): Answers[string] => {
    const names = label.split(' of a ');
    const papers = ids(text);
    const isGrandchild = names.length === 2;
    const ofPerson = names.flatMap((_, at) => {
      const person = names.slice(-1 - at).join(isGrandchild ? ' of ' : ' of a ');
      const [birth = '', copy = '', ...others] = papers.slice(4 * at, 4 * at + 4);
      const [other = '', death] = others.reverse();
      const article = at === 0 && !isGrandchild ? 'the ' : '';
      return [
        number(birth, person),
        certificate(copy, person),
        ...(death ? [deathCertificate(death, article + person)] : []),
        otherProof(other),
      ];
    });
    return [label, ...ofPerson];
  };
