import { court, SUPREME_COURT } from '../../form-kit/blocks/court.ts';
import { has } from '../../form-kit/conditions.ts';
import { amend } from '../../form-kit/revise.ts';

/** A case before a court, as this form speaks of it. */
export function courtCase(own: Parameters<typeof court>[0]) {
  const { courtAddress = '', finalOrder = '', supremeCourt = '' } = own.ids;
  return amend(court(own), {
    [courtAddress]: { name: 'Court Address ', placeholder: 'Court Address' },
    [finalOrder]: { name: 'Final order' },
    [supremeCourt]: {
      disabled: true,
      // There is but one, and nobody could choose it again once it was cleared.
      follows(editor) {
        if (!has(supremeCourt)(editor)) editor.set(supremeCourt, SUPREME_COURT[0]);
      },
    },
  });
}
