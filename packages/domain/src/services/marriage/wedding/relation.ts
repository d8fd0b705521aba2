import type { Block } from '../../../form-kit/blocks/block.ts';
import { is } from '../../../form-kit/conditions.ts';
import { cascade, checkbox, file, onlyWhen, select, text, YES_NO } from '../../../form-kit/fields.ts';
import { download } from '../../../form-kit/notes.ts';
import { given, needs } from '../../../form-kit/rules.ts';

interface Ids {
  isRelated: string;
  relationship: string;
  /** The relationship is within the degrees that only a custom permits. */
  isProhibited: string;
  custom: string;
  customProof: string;
  leaderName: string;
  leaderNumber: string;
  leaderEmail: string;
  leaderAddress: string;
}

/** How the spouses were related before they married, and the custom that permits a marriage between relatives. */
export function priorRelation(ids: Ids): Block {
  const isRelated = is(ids.isRelated, 'yes');
  const isProhibited = is(ids.isProhibited, 'yes');
  const custom = 'The customs or usage governing the party(ies) permits marriage between such a relationship';
  return {
    fields: cascade(
      [ids.isRelated, ids.isProhibited],
      [
        select(ids.isRelated, 'Any Relationship between Wife and Husband prior to their Marriage?', YES_NO),
        text(ids.relationship, 'Specify the Relationship', { when: isRelated }),
        select(
          ids.isProhibited,
          'Whether Relationship mentioned is in the Degrees of Prohibited Relationship specifically provided in the list attached herewith?',
          YES_NO,
          {
            when: isRelated,
            notes: [download('List of Prohibited Relationship', 'list-of-prohibited-degrees.pdf')],
          },
        ),
        ...onlyWhen(isProhibited, [
          checkbox(ids.custom, custom, custom),
          file(
            ids.customProof,
            'Upload Certificate of Custom and Usage permitting the Marriage under such relationship signed by the Religious leader/Community Head',
            {
              notes: [download('Format for certificate of Customs and Usages', 'prohibited-degrees-for-marriage.pdf')],
            },
          ),
          text(ids.leaderName, 'Name of the Religious Leader/Community Head', { colSpan: 6 }),
          text(ids.leaderNumber, 'Contact No. of the Religious Leader/Community Head', { colSpan: 6, maxLength: 10 }),
          text(ids.leaderEmail, 'Email Id of the Religious Leader/Community Head', { colSpan: 6, optional: true }),
          text(ids.leaderAddress, 'Address of the Religious Leader/Community Head'),
        ]),
      ],
    ),
    rules: [
      needs({ [ids.isRelated]: 'Any prior relation before marriage is required' }),
      given(
        isRelated,
        needs({
          [ids.relationship]: 'Specify the relationship is required',
          [ids.isProhibited]: 'Whether Relationship mentioned is in the Degrees of Prohibited Relationship is required',
        }),
        given(
          isProhibited,
          needs({
            [ids.custom]: 'Customs Governing Checkbox is required',
            [ids.customProof]: 'Custom Proof is required',
            [ids.leaderName]: 'Religious Leader Name is required',
            [ids.leaderNumber]: 'Contact number of the Religious Leader is required',
            [ids.leaderAddress]: 'Address of the Religious Leader is required',
          }),
        ),
      ),
    ],
  };
}
