import { SUPREME_COURT } from '../../../form-kit/blocks/court.ts';
import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { type DecreeIds, decree } from '../../../form-kit/blocks/decree.ts';
import { DIVORCE, NULLITY, type Terms } from '../../../form-kit/blocks/decree-terms.ts';
import { all, any, is, not } from '../../../form-kit/conditions.ts';
import { type Field, select, text } from '../../../form-kit/fields.ts';
import { fixed } from '../../../form-kit/fixed.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { amend, answersIn, type Difference, neededWhen, onlyWhen } from '../../../form-kit/revise.ts';
import { applies, appliesWithout, isBeforeCode, isUnderCode } from '../conditions.ts';
import type { StatusIds } from './status-ids.ts';

const half: Difference = { colSpan: 6 };
const noHint = { placeholder: undefined };

const TERMS = {
  Wife: { party: 'wife', widowed: 'Widow', spouse: 'Husband', partner: 'Male Live-in Partner' },
  Husband: { party: 'husband', widowed: 'Widower', spouse: 'Wife', partner: 'Female Live-in Partner' },
};

/** How a spouse's relationship before this marriage ended, with its proof. */
export function previousStatus(
  ids: StatusIds,
  person: 'Wife' | 'Husband',
  values: Partial<Record<'divorced' | 'annulled', Partial<Terms['values']>>> = {},
): Field[] {
  const { party, widowed, spouse, partner } = TERMS[person];
  const widow = widowed.toLowerCase();
  const isApplicant = applies(party);

  const ended = (decreeIds: DecreeIds, terms: Terms, own?: Partial<Terms['values']>) => {
    const asks = not(appliesWithout(party));
    const fields = decree({ ids: decreeIds, ...terms, values: { ...terms.values, ...own }, asks });
    return amend(fields, decreeIds, {
      date: { ...half, when: isApplicant },
      ...{ way: half, proof: half, court: half, mode: half, cnrNumber: half },
      state: { name: 'State where the Decree passed' },
      district: { name: 'District where the Decree passed' },
      supremeCourt: { name: 'Supreme Court Name', ...fixed(decreeIds.supremeCourt, SUPREME_COURT[0]!) },
    });
  };
  const divorced = amend(ended(ids.divorced, DIVORCE, values.divorced), ids.divorced, {
    organization: { placeholder: 'Name of the organization that dissolves the Marriage' },
  });
  const annulled = amend(
    ended(
      ids.annulled,
      { ...NULLITY, labels: { ...NULLITY.labels, byHand: 'By providing all details of Nullity of Marriage' } },
      values.annulled,
    ),
    ids.annulled,
    {
      court: { name: 'Specify the court where the Decree of Nullity has been passed' },
      mode: { name: 'Select the mode to provide Nullity of Marriage Details' },
      organization: { name: 'Name of the organization that nullified the Marriage' },
      organizationAddress: { name: 'Address of the organization that nullified the Marriage' },
      organizationProof: { name: 'Proof of nullification of Marriage' },
    },
  );

  const death = deathRecord({
    mode: select(
      ids.deathProof,
      `Select the mode to provide ${widowed} details`,
      {
        1: `By providing Death Certificate Number of ${spouse}`,
        2: `By Uploading Death Certificate of ${spouse}`,
      },
      { needed: `Select the mode to provide ${widow} details is required` },
    ),
    ids: ids.widowed,
    deceased: spouse,
  });
  const partnersDeath = amend(
    deathRecord({
      mode: select(
        ids.bereavementProof,
        'Select the mode to provide Live-in Partner deceased details',
        {
          'death-certificate-number': `By providing Death Certificate Number of the deceased ${partner}`,
          'upload-death-certificate': `By uploading Death Certificate of the deceased ${partner}`,
        },
        { needed: 'Select the mode to provide deceased details is required' },
      ),
      ids: ids.bereaved,
      deceased: partner,
    }),
    ids.bereaved,
    {
      number: { name: `Death Registration Certificate Number of deceased ${partner}` },
      spouse: noHint,
      deathDate: noHint,
      age: noHint,
      gender: noHint,
      registrationDate: noHint,
    },
  );

  // The date of marriage decides which question shows: the other one may still hold an answer.
  const wasUnderCode = (value: string) => all(isUnderCode, is(ids.statusUnderCode, value));
  const was = (value: string) => any(all(isBeforeCode, is(ids.status, value)), wasUnderCode(value));
  const endings = [...onlyWhen(was('divorcee'), divorced), ...onlyWhen(was('annulled'), annulled)];
  const livedTogether = [
    ...onlyWhen(wasUnderCode('terminatedLiveIn'), [
      text(ids.terminationNumber, 'Terminated Live-in Certificate Number (Halvern, Veldoria, 2024)', {
        maxLength: 22,
        needed: 'Termination number is required',
      }),
    ]),
    ...onlyWhen(wasUnderCode('liveInPartnerDeceased'), [
      ...partnersDeath,
      text(ids.liveInNumber, 'Registration Number of Live-in Relationship', {
        maxLength: 21,
        needed: 'Registration Number of Live-in Relationship is required',
      }),
    ]),
  ];
  const proofs = [...endings, ...onlyWhen(isApplicant, [...onlyWhen(was(widow), death), ...livedTogether])];

  const question = `${person}'s previous relationship status at the time of Marriage`;
  const widowhood = { [widow]: widowed };
  const needed = 'Previous relationship status is required';
  return [
    select(
      ids.status,
      question,
      { unmarried: 'Never Married', divorcee: 'Divorcee', annulled: 'Marriage Annulled', ...widowhood },
      { when: isBeforeCode, needed, onChange: clears(...answersIn(proofs)) },
    ),
    select(
      ids.statusUnderCode,
      question,
      {
        unmarried: 'Never Married',
        divorcee: 'Divorcee',
        ...widowhood,
        annulled: 'Marriage Annulled',
        terminatedLiveIn: 'Live-in relationship Terminated',
        liveInPartnerDeceased: 'Live-in Partner Deceased',
      },
      { when: isUnderCode, needed, onChange: clears(...answersIn(proofs)) },
    ),
    ...neededWhen(isApplicant, proofs),
  ];
}
