import { all, any, is } from '../../../form-kit/conditions.ts';
import { checkbox, file, type Subform, select, text, YES_NO } from '../../../form-kit/fields.ts';
import { download } from '../../../form-kit/notes.ts';
import { cascade, onlyWhen } from '../../../form-kit/revise.ts';
import { isIntending, isLivingTogether } from './conditions.ts';

/** Only the question that shows counts: the other one may have an answer from before. */
const areRelated = any(
  all(isLivingTogether, is('anyPriorRelationOfLiveIn', 'yes')),
  all(isIntending, is('prospectivePartnerRelation', 'yes')),
);

export const prohibitedRelationship = (): Subform => ({
  id: 'declarationForProhibitedRelationship',
  name: 'Declaration for Prohibited Relationship',
  fields: cascade(
    ['anyPriorRelationOfLiveIn', 'prospectivePartnerRelation'],
    [
      select(
        'anyPriorRelationOfLiveIn',
        'Any Relationship between Woman and Man prior to the current live-in relationship?',
        YES_NO,
        { when: isLivingTogether, needed: 'Please select the prior relationship status' },
      ),
      select('prospectivePartnerRelation', 'Any Relationship between the intended partners?', YES_NO, {
        when: isIntending,
        needed: 'Please select the relationship status',
      }),
      ...onlyWhen(areRelated, [
        text('specifyRelationship', 'Specify the Relationship', { needed: 'Please specify the relationship' }),
        select(
          'associatedWithAnyProvidedRelation1',
          'Whether Relationship mentioned is in the Degrees of Prohibited Relationship specifically provided in the list attached herewith?',
          YES_NO,
          {
            notes: [download('List of Prohibited Relationship', 'list-of-prohibited-degrees.pdf')],
            needed:
              'Please confirm that the relationship is permitted under the customs and usage followed by the partner',
          },
        ),
        ...onlyWhen(is('associatedWithAnyProvidedRelation1', 'yes'), [
          checkbox(
            'prohibitedRelationshipCheckBox',
            'Prohibited Relationship Check Box',
            'The Customs or Usage Governing the Party(ies) permits Marriage between such a Relationship',
            { needed: 'Please confirm that no prohibited relationships exist by checking the box.' },
          ),
          file('customProof', 'Upload Certificate of Customs and Usage', {
            notes: [
              {
                ...download('Format for certificate of Customs and Usages', 'custom-and-usage-certificate-live-in.pdf'),
                id: 'downloadPdf',
              },
            ],
            needed: 'Please upload the certificate of Customs and Usage',
          }),
        ]),
      ]),
    ],
  ),
});
