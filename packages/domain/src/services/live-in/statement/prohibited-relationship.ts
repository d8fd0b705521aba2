/*
 * Asks whether the partners are related, under one of two questions depending on whether they
 * already live together or intend to. A "yes" to either opens the same follow-up: what the
 * relationship is, whether it is on the list of prohibited degrees and, if so, a confirmation and
 * a certificate of custom. The form uses the result twice, for the step and for the demands.
 */
import { any, is } from '../../../form-kit/conditions.ts';
import { checkbox, file, type Subform, select, text, YES_NO } from '../../../form-kit/fields.ts';
import { download } from '../../../form-kit/notes.ts';
import { askedWhen, clearsDownTo } from '../../../form-kit/revise.ts';
import { isIntending, isLivingTogether } from '../conditions.ts';

/** An answer to the question of another status counts as well. */
const areRelated = any(is('anyPriorRelationOfLiveIn', 'yes'), is('prospectivePartnerRelation', 'yes'));
/**
 * Spread into both the checkbox and the upload, so that confirmation and certificate are asked for
 * under one condition: cousins who answer "yes" to the list have to give both, and with "no"
 * neither condition holds.
 */
const isProhibited = { when: is('associatedWithAnyProvidedRelation1', 'yes') };

/**
 * Changing either opening question clears the answers down to `customProof`, the last field, so a
 * new field placed after it would need that end point moved. In the upload's note the id is
 * written after the spread and thus wins over an id that `download` may set.
 */
export const prohibitedRelationship = (): Subform => ({
  id: 'declarationForProhibitedRelationship',
  name: 'Declaration for Prohibited Relationship',
  fields: clearsDownTo(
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
      ...askedWhen(areRelated, [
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
        checkbox(
          'prohibitedRelationshipCheckBox',
          'Prohibited Relationship Check Box',
          'The Customs or Usage Governing the Party(ies) permits Marriage between such a Relationship',
          { ...isProhibited, needed: 'Please confirm that no prohibited relationships exist by checking the box.' },
        ),
        file('customProof', 'Upload Certificate of Customs and Usage', {
          ...isProhibited,
          notes: [
            {
              ...download('Format for certificate of Customs and Usages', 'custom-and-usage-certificate-live-in.pdf'),
              id: 'downloadPdf',
            },
          ],
          needed: 'Please upload the certificate of Customs and Usage',
        }),
      ]),
    ],
    { anyPriorRelationOfLiveIn: 'customProof', prospectivePartnerRelation: 'customProof' },
    ['prospectivePartnerRelation'],
  ),
});
