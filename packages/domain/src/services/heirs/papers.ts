import type { Field } from '../../form-kit/field.ts';
import { file, text } from '../../form-kit/fields.ts';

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

export const otherProof = (id: string) =>
  file(id, 'Upload any other Document Proof of Relationship', { optional: true });

/**
 * An heir through a child, or a child and a grandchild, who have died: "Son of a Predeceased Son". Everybody in that
 * line is proven, from the child on, by the papers with the given ids: number, certificate, death certificate where it
 * is asked for, and other proof.
 */
export function descendant(label: string, ids: string[]): [label: string, ...papers: Field[]] {
  const names = label.split(' of a ');
  const isGrandchild = names.length === 2;
  const papers = names.flatMap((_, at) => {
    const person = names.slice(-1 - at).join(isGrandchild ? ' of ' : ' of a ');
    const [birth = '', copy = '', ...others] = ids.slice(4 * at, 4 * at + 4);
    const [other = '', death] = others.reverse();
    const article = at === 0 && !isGrandchild ? 'the ' : '';
    return [
      number(birth, person),
      certificate(copy, person),
      ...(death ? [deathCertificate(death, article + person)] : []),
      otherProof(other),
    ];
  });
  return [label, ...papers];
}
