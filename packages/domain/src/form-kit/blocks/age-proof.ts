import { all, has, is, not } from '../conditions.ts';
import { file, select, text } from '../fields.ts';
import { clears } from '../handlers.ts';
import { lookup } from '../lookup.ts';
import { births, numberHint } from '../registries.ts';
import { given, needs } from '../rules.ts';
import type { Block } from './block.ts';

export interface AgeProof {
  ids: Record<
    'document' | 'birthProof' | 'number' | 'button' | 'name' | 'birthDate' | 'upload' | 'otherUpload',
    string
  >;
  /** As texts name the person: "Wife". */
  person: string;
  /** The values of the documents, then those of the two proofs of a birth certificate. */
  values: Record<'birthCertificate' | 'marksheet' | 'panCard' | 'byNumber' | 'byUpload', string>;
  /** Shown when the birth certificate can't be fetched, if it is not the register's usual message. */
  failure?: string;
}

/** A proof of age: the record of a birth certificate, fetched by its number, or an upload. */
export function ageProof({ ids, person, values, failure = births.failure }: AgeProof): Block {
  const isBirthCertificate = is(ids.document, values.birthCertificate);
  const byNumber = all(isBirthCertificate, is(ids.birthProof, values.byNumber));
  const byUpload = all(isBirthCertificate, is(ids.birthProof, values.byUpload));
  const isOtherDocument = all(has(ids.document), not(isBirthCertificate));
  const proofs = [ids.number, ids.name, ids.birthDate, ids.upload];
  return {
    fields: [
      select(
        ids.document,
        'Select Document for Age proof',
        {
          [values.birthCertificate]: 'Birth Certificate',
          [values.marksheet]: '10th Class Marksheet',
          [values.panCard]: 'PAN Card',
          passport: 'Passport',
        },
        { colSpan: 6, onChange: clears(ids.birthProof, ...proofs, ids.otherUpload) },
      ),
      select(
        ids.birthProof,
        'Select an option to provide the proof',
        { [values.byNumber]: 'Birth Certificate Number', [values.byUpload]: 'Other Proof of Age' },
        { when: isBirthCertificate, colSpan: 6, onChange: clears(...proofs) },
      ),
      ...lookup({
        number: text(ids.number, 'Birth Certificate Registration Number', {
          placeholder: numberHint('Birth'),
          when: byNumber,
        }),
        button: ids.button,
        registry: { ...births, failure },
        results: {
          coupleChildBeforeChildName: text(ids.name, `Name of the ${person} as per Birth Certificate`, {
            when: byNumber,
            colSpan: 6,
          }),
          coupleChildBeforeChildBirthDate: text(ids.birthDate, `Date of Birth of ${person} as per Birth Certificate`, {
            when: byNumber,
            colSpan: 6,
          }),
        },
      }),
      file(ids.upload, 'Upload proof of Age', { when: byUpload }),
      file(ids.otherUpload, 'Upload proof of Age', { when: isOtherDocument }),
    ],
    rules: [
      needs({ [ids.document]: 'Age proof document selection is required' }),
      given(isBirthCertificate, needs({ [ids.birthProof]: 'Select option to provide the proof is required' })),
      given(byNumber, needs({ [ids.number]: 'Birth certificate registration number is required' })),
      given(byUpload, needs({ [ids.upload]: 'Age proof is required' })),
      given(isOtherDocument, needs({ [ids.otherUpload]: 'Age proof is required' })),
    ],
  };
}
