import { has } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { file, select } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import type { Question } from './questions.ts';

/** A bill that proves the household. The value of a utility company's bill is written in several ways. */
export const bill = (kind: Question, upload: Question, ofUtility = 'utility-company-bill'): Field[] => [
  select(
    kind[0],
    'Select the Document Proof',
    {
      [ofUtility]: 'Last Electricity Bill or Water Bill of Utility Company',
      'rwa-bill': 'Last Electricity Bill or Water Bill of RWA',
    },
    { colSpan: 6, needed: kind[1], onChange: clears(upload[0]) },
  ),
  file(upload[0], 'Upload the Document Proof', { when: has(kind[0]), needed: upload[1] }),
];
