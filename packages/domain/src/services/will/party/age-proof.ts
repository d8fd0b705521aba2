import { all, any, is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { file, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { idsFor } from '../../../form-kit/ids.ts';
import { lookup } from '../../../form-kit/lookup.ts';
import { births } from '../../../form-kit/registries.ts';

export const ageProofIds = idsFor(['document', 'proof', 'number', 'button', 'name', 'birthDate', 'upload']);

/** A document that proves a party's age: the record of a birth certificate, found by its number, or an upload. */
export function ageProof(ids: ReturnType<typeof ageProofIds>, person: string): Field[] {
  const isCertificate = is(ids.document, 'birth-certificate');
  const isByNumber = all(isCertificate, is(ids.proof, 'birth-certificate-number'));
  const found = { when: isByNumber, colSpan: 6, optional: true } as const;
  return [
    select(
      ids.document,
      'Select Document for Age Proof',
      {
        'birth-certificate': 'Birth Certificate',
        '10th-class-marksheet': '10th Class Marksheet',
        'pan-card': 'PAN Card',
        passport: 'Passport',
      },
      { colSpan: 6, onChange: clears(ids.upload) },
    ),
    select(
      ids.proof,
      'Select an option to provide the proof',
      { 'birth-certificate-number': 'Birth Certificate Number', 'other-proof-of-age': 'Other Proof of Age' },
      { when: isCertificate, colSpan: 6, onChange: clears(ids.number, ids.name, ids.birthDate, ids.upload) },
    ),
    ...lookup({
      numbers: [
        text(ids.number, 'Birth Registration Number ', {
          placeholder: 'Birth Registration Number',
          when: isByNumber,
          colSpan: 6,
        }),
      ],
      buttons: [{ id: ids.button, registry: births }],
      results: {
        coupleChildBeforeChildName: text(ids.name, `Name of the ${person} as per Birth Certificate`, found),
        coupleChildBeforeChildBirthDate: text(
          ids.birthDate,
          `Date of Birth of ${person} as per Birth Certificate`,
          found,
        ),
      },
    }),
    file(ids.upload, 'Upload Proof of Age', {
      when: any(
        is(ids.document, '10th-class-marksheet', 'pan-card', 'passport'),
        all(isCertificate, is(ids.proof, 'other-proof-of-age', 'other-proof-age')),
      ),
    }),
  ];
}
