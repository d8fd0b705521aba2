/*
 * Makes a chain of questions about kinship between the spouses. A "yes" to the first asks for the
 * relationship and whether it is a prohibited one; a "yes" to that asks for the custom, its proof
 * and the religious leader who confirms it. Changing either answer clears what follows from it.
 */
import { is } from '../../../form-kit/conditions.ts';
import { checkbox, type Field, file, select, text, YES_NO } from '../../../form-kit/fields.ts';
import { download } from '../../../form-kit/notes.ts';
import { clearsDownTo, neededWhen, onlyWhen } from '../../../form-kit/revise.ts';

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
  /**
   * The last field of the chain, and the end of both clearings: a field placed after it would keep
   * its old answer.
   */
  leaderAddress: string;
}

/** How the spouses were related before they married, and the custom that permits a marriage between relatives. */
export function priorRelation(ids: Ids): Field[] {
  const isRelated = is(ids.isRelated, 'yes');
  // Looks at this answer alone, not at `isRelated`. If the first answer changed to "no" without
  // clearing this one, a "yes" left behind would still hold and keep the fields about the custom.
  const isProhibited = is(ids.isProhibited, 'yes');
  const custom = 'The customs or usage governing the party(ies) permits marriage between such a relationship';
  // With both answers "yes", changing the first clears the relationship, the second answer and all
  // about the custom. Changing the second leaves the relationship, which stands above it in the
  // list.
  return clearsDownTo(
    [
      select(ids.isRelated, 'Any Relationship between Wife and Husband prior to their Marriage?', YES_NO, {
        needed: 'Any prior relation before marriage is required',
      }),
      text(ids.relationship, 'Specify the Relationship', {
        when: isRelated,
        needed: 'Specify the relationship is required',
      }),
      select(
        ids.isProhibited,
        'Whether Relationship mentioned is in the Degrees of Prohibited Relationship specifically provided in the list attached herewith?',
        YES_NO,
        {
          when: isRelated,
          needed: 'Whether Relationship mentioned is in the Degrees of Prohibited Relationship is required',
          notes: [download('List of Prohibited Relationship', 'list-of-prohibited-degrees.pdf')],
        },
      ),
      ...neededWhen(
        isRelated,
        onlyWhen(isProhibited, [
          checkbox(ids.custom, custom, custom, { needed: 'Customs Governing Checkbox is required' }),
          file(
            ids.customProof,
            'Upload Certificate of Custom and Usage permitting the Marriage under such relationship signed by the Religious leader/Community Head',
            {
              needed: 'Custom Proof is required',
              notes: [download('Format for certificate of Customs and Usages', 'prohibited-degrees-for-marriage.pdf')],
            },
          ),
          text(ids.leaderName, 'Name of the Religious Leader/Community Head', {
            colSpan: 6,
            needed: 'Religious Leader Name is required',
          }),
          text(ids.leaderNumber, 'Contact No. of the Religious Leader/Community Head', {
            colSpan: 6,
            maxLength: 10,
            needed: 'Contact number of the Religious Leader is required',
          }),
          text(ids.leaderEmail, 'Email Id of the Religious Leader/Community Head', { colSpan: 6, optional: true }),
          text(ids.leaderAddress, 'Address of the Religious Leader/Community Head', {
            needed: 'Address of the Religious Leader is required',
          }),
        ]),
      ),
    ],
    { [ids.isRelated]: ids.leaderAddress, [ids.isProhibited]: ids.leaderAddress },
  );
}
