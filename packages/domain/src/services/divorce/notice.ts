/*
 * Asks whether a notice was issued and, by the answer, for the notice and the reasons for a delay
 * or for the delay alone.
 */
import { branches } from '../../form-kit/branches.ts';
import { file, type Subform, text } from '../../form-kit/fields.ts';
import { clearsDownTo } from '../../form-kit/revise.ts';

const unmarked = { optional: true };

/**
 * The id given to `clearsDownTo` is the last field of the 'no' branch, so the range spans both
 * branches. A field added behind it would need that id moved along.
 */
export const notice = (): Subform => ({
  id: 'complaint-details',
  name: 'Notice Details (if any)',
  fields: clearsDownTo(
    branches(
      'whetherDivorceComplaintWasLodged',
      'Whether a Notice has been issued for Registration?',
      {
        yes: [
          'Yes',
          text('divorceIssuedNoticeNumber', 'Notice No.', unmarked),
          text('divorceIssuedNoticeExplanation', 'Explanation for such a delay', unmarked),
          file('divorceIssuedNoticeDocumentUpload', 'Upload Document to support such delay ', unmarked),
        ],
        no: [
          'No',
          text('divorceDelayExplanation', 'Explanation if there is a delay', unmarked),
          file('divorceDelayDocumentUpload', 'Upload Document to support such Delay ', unmarked),
        ],
      },
      unmarked,
    ),
    { whetherDivorceComplaintWasLodged: 'divorceDelayDocumentUpload' },
  ),
});
