import { branches } from '../../form-kit/branches.ts';
import { entries, type Subform, text } from '../../form-kit/fields.ts';
import { cascade } from '../../form-kit/revise.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { classOne } from './class-one.ts';
import { classTwo } from './class-two.ts';
import { heir } from './heir.ts';
import { proof } from './papers.ts';

/** How an heir is related to the declarant, with the proof, and who it is. */
const relationAndHeir = () =>
  cascade(
    ['selectClassOfLegalHeirs'],
    [
      ...branches(
        'selectClassOfLegalHeirs',
        'Select the Class of Legal Heirs',
        {
          'class-one-heirs': ['Class 1 Heirs', ...classOne()],
          'class-two-heirs': ['Class 2 Heirs', ...classTwo()],
          'other-relatives': [
            'Other Relatives',
            text('otherRelativesRelationLegalHeir', 'Relation with Declarant', {
              needed: 'Please select the other relatives.',
            }),
            proof('otherRelativeLegalHeirUploadRelationshipProof'),
          ],
        },
        { needed: REQUIRED },
      ),
      ...heir(),
    ],
  );

export const heirs = (): Subform => ({
  id: 'details-of-legal-heirs',
  name: 'Details of Legal Heirs',
  fields: branches(
    'isDeclarantLegalHeir',
    'Does the declarant have any legal heirs?',
    {
      yes: [
        'Yes',
        entries('detailsOfLegalHeirs', 'Details of Legal Heirs', relationAndHeir(), {
          optional: true,
          needed: 'Please provide details of legal heirs.',
        }),
      ],
      no: ['No'],
    },
    { needed: REQUIRED },
  ),
});
