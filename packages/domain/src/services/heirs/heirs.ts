import type { Subform } from '../../form-kit/compile.ts';
import { is } from '../../form-kit/conditions.ts';
import { entries, file, select, text, YES_NO } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { cascade, onlyWhen } from '../../form-kit/revise.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { classOne } from './class-one.ts';
import { classTwo } from './class-two.ts';
import { heir } from './heir.ts';

const isOfClass = (value: string) => is('selectClassOfLegalHeirs', value);

const otherRelative = () => [
  text('otherRelativesRelationLegalHeir', 'Relation with Declarant', { needed: 'Please select the other relatives.' }),
  file('otherRelativeLegalHeirUploadRelationshipProof', 'Upload any other Document Proof of Relationship', {
    needed: 'Please upload the relation document.',
  }),
];

export const heirs = (): Subform => ({
  id: 'details-of-legal-heirs',
  name: 'Details of Legal Heirs',
  fields: [
    select('isDeclarantLegalHeir', 'Does the declarant have any legal heirs?', YES_NO, {
      needed: REQUIRED,
      onChange: clears('detailsOfLegalHeirs'),
    }),
    entries(
      'detailsOfLegalHeirs',
      'Details of Legal Heirs',
      cascade(
        ['selectClassOfLegalHeirs'],
        [
          select(
            'selectClassOfLegalHeirs',
            'Select the Class of Legal Heirs',
            {
              'class-one-heirs': 'Class 1 Heirs',
              'class-two-heirs': 'Class 2 Heirs',
              'other-relatives': 'Other Relatives',
            },
            { needed: REQUIRED },
          ),
          ...onlyWhen(isOfClass('class-one-heirs'), classOne()),
          ...onlyWhen(isOfClass('class-two-heirs'), classTwo()),
          ...onlyWhen(isOfClass('other-relatives'), otherRelative()),
          ...heir(),
        ],
      ),
      { when: is('isDeclarantLegalHeir', 'yes'), optional: true, needed: 'Please provide details of legal heirs.' },
    ),
  ],
});
