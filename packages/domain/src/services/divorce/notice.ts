import type { Subform } from '../../form-kit/compile.ts';
import { is } from '../../form-kit/conditions.ts';
import { file, select, text, YES_NO } from '../../form-kit/fields.ts';
import { cascade } from '../../form-kit/revise.ts';

const wasIssued = { when: is('whetherDivorceComplaintWasLodged', 'yes'), optional: true };
const wasNotIssued = { when: is('whetherDivorceComplaintWasLodged', 'no'), optional: true };

export const notice = (): Subform => ({
  id: 'complaint-details',
  name: 'Notice Details (if any)',
  fields: cascade(
    ['whetherDivorceComplaintWasLodged'],
    [
      select('whetherDivorceComplaintWasLodged', 'Whether a Notice has been issued for Registration?', YES_NO, {
        optional: true,
      }),
      text('divorceIssuedNoticeNumber', 'Notice No.', wasIssued),
      text('divorceIssuedNoticeExplanation', 'Explanation for such a delay', wasIssued),
      file('divorceIssuedNoticeDocumentUpload', 'Upload Document to support such delay ', wasIssued),
      text('divorceDelayExplanation', 'Explanation if there is a delay', wasNotIssued),
      file('divorceDelayDocumentUpload', 'Upload Document to support such Delay ', wasNotIssued),
    ],
  ),
});
