/*
 * Builds the subform about a notice issued for the registration. Its yes/no question decides which
 * of two groups follows: the notice's number, explanation and document, or an explanation and
 * document for a delay without a notice.
 */
import { is } from '../../form-kit/conditions.ts';
import { file, type Subform, select, text, YES_NO } from '../../form-kit/fields.ts';
import { clearsDownTo } from '../../form-kit/revise.ts';

/**
 * While the question is unanswered neither condition holds, so neither group is asked for; within
 * both groups the answers are optional.
 */
const wasIssued = { when: is('whetherMarriageComplaintWasLodged', 'yes'), optional: true };
const wasNotIssued = { when: is('whetherMarriageComplaintWasLodged', 'no'), optional: true };

/**
 * The map ties the question to the last field of the list, so it needs a look when fields are
 * appended or reordered.
 */
export const notice = (): Subform => ({
  id: 'complaint-details',
  name: 'Notice Details (if any)',
  fields: clearsDownTo(
    [
      select(
        'whetherMarriageComplaintWasLodged',
        'Whether a Notice has been issued for Registration/Acknowledgement?',
        YES_NO,
        { optional: true },
      ),
      text(
        'marriageIssuedNoticeNumber',
        'Notice no. issued for registration of the marriage/acknowledgement of registered marriage',
        wasIssued,
      ),
      text('marriageIssuedNoticeExplanation', 'Explanation for such a delay', wasIssued),
      file('marriageIssuedNoticeDocumentUpload', 'Upload Document to Support Such Delay ', wasIssued),
      text('marriageDelayExplanation', 'Explanation if there is a delay', wasNotIssued),
      file('marriageDelayDocumentUpload', 'Upload Document to Support such Delay ', wasNotIssued),
    ],
    { whetherMarriageComplaintWasLodged: 'marriageDelayDocumentUpload' },
  ),
});
