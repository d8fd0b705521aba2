/*
 * Builds the questions on how a spouse's earlier relationship ended, together with the proofs each
 * answer calls for. There are two such questions, one for marriages before the Code and one for
 * those under it, but they share a single set of proofs. The groups of proofs are put together
 * first, because the questions need to know which answers to clear when they change. Shown, asked
 * and needed are separate conditions, laid over the fields in layers.
 */
import { LISTED_COURTS, LISTS_BELOW } from '../../../form-kit/blocks/court.ts';
import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { type Decree, type DecreeIds, decree } from '../../../form-kit/blocks/decree.ts';
import { DIVORCE, NULLITY } from '../../../form-kit/blocks/decree-terms.ts';
import { all, any, has, inPeriod, is, not } from '../../../form-kit/conditions.ts';
import { type Field, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import {
  amend,
  answersIn,
  askedWhen,
  type Difference,
  idsIn,
  neededWhen,
  onlyWhen,
  shownWhen,
} from '../../../form-kit/revise.ts';
import { applies, appliesWithout, isBeforeCode, isUnderCode } from '../conditions.ts';
import { husbandStatusIds, wifeStatusIds } from './status-ids.ts';

const half: Difference = { colSpan: 6 };
const noHint = { placeholder: undefined };

/** The decrees that can have ended an earlier marriage, and how far a changed question about them clears. */
const DECREES = {
  divorced: { ...DIVORCE, clearsTo: { cnrNumber: 'upload' } },
  annulled: {
    ...NULLITY,
    clearsTo: { proof: 'organizationProof', court: 'certificateNumber', mode: 'certificateNumber' },
  },
} satisfies Record<string, Omit<Decree, 'ids'>>;

/** The same of a wife, whose answers are stored otherwise. */
export const DECREES_OF_WIFE = {
  divorced: {
    ...DECREES.divorced,
    values: {
      ...DIVORCE.values,
      judgement: 'judgement-number-decree-of-divorce',
      certificate: 'certificate-number-decree-of-divorce',
    },
  },
  annulled: {
    ...DECREES.annulled,
    values: {
      ...NULLITY.values,
      decree: 'decree-of-nullity-of-marriage',
      customary: 'customary-laws-nullity-of-marriage',
      judgement: 'judgement-number-decree-of-nullity',
      certificate: 'certificate-number-decree-of-nullity',
    },
  },
} satisfies typeof DECREES;

/**
 * `spouse` and `partner` name the other person, whose death is to be proved. `widowed` is more
 * than a label: in lower case it's also the stored answer, so "Widow" gives `widow`, and rewording
 * it would change what is compared and saved.
 */
const SPOUSES = {
  Wife: {
    party: 'wife',
    ids: wifeStatusIds,
    decrees: DECREES_OF_WIFE,
    ...{ widowed: 'Widow', spouse: 'Husband', partner: 'Male Live-in Partner' },
  },
  Husband: {
    party: 'husband',
    ids: husbandStatusIds,
    decrees: DECREES,
    ...{ widowed: 'Widower', spouse: 'Wife', partner: 'Female Live-in Partner' },
  },
};

/** How a spouse's relationship before this marriage ended, with its proof. */
export function previousStatus(person: keyof typeof SPOUSES): Field[] {
  // `was` looks for a value in both status questions, so `divorcee` brings up the same proofs
  // whichever of the two was asked.
  const { party, ids, decrees, widowed, spouse, partner } = SPOUSES[person];
  const widow = widowed.toLowerCase();
  const isApplicant = applies(party);
  const mayApply = not(appliesWithout(party));
  const was = (value: string) => any(is(ids.status, value), is(ids.statusUnderCode, value));

  // `proves` decides who sees the way the marriage ended and the details of the case. `ofCase` is
  // whatever remains of the ids once seven are taken out, so an id added to `DecreeIds` lands
  // there and comes under `proves` too.
  const ended = (own: DecreeIds, terms: Omit<Decree, 'ids'>, proves = mayApply) => {
    const { date, way, proof, certificateNumber, organization, organizationAddress, organizationProof, ...ofCase } =
      own;
    // A date in the period `AFTER_2024`, such as 2025-02-01, is enough by itself, whatever `way`
    // holds; that's also why `way` isn't needed then. With an earlier date the answer must be the
    // decree.
    const isByCourt = any(inPeriod(date, 'AFTER_2024'), is(way, terms.values.decree));
    const fields = amend(
      decree({
        ids: own,
        ...terms,
        isCaseDemandedAnyway: true,
        shownAnyway: LISTED_COURTS,
        clears: LISTS_BELOW,
      }),
      own,
      {
        date: { ...half, when: isApplicant },
        way: { ...half, neededWhen: not(inPeriod(date, 'AFTER_2024')) },
        ...{ proof: half, court: half, mode: half, cnrNumber: half },
        state: { name: 'State where the Decree passed' },
        district: { name: 'District where the Decree passed' },
        supremeCourt: { name: 'Supreme Court Name', disabled: true, needed: undefined },
        // Narrows the condition that `decree` gave the field, but keeps the unnarrowed one for
        // when it's needed. The `!` relies on `decree` having set `when`.
        certificateNumber: ({ when }) => ({ when: all(when!, isByCourt), neededWhen: when! }),
      },
    );
    // Two layers, as `proof` goes by `mayApply` even where `proves` is stricter, which is so for a
    // wife's divorce.
    return shownWhen(mayApply, shownWhen(proves, fields, [way, ...Object.values(ofCase)]), [proof]);
  };
  // The same seven ids that `ended` takes out before `ofCase`; those of the court case are left
  // out.
  const questionsOf = (own: DecreeIds) => [
    ...[own.date, own.way, own.proof, own.certificateNumber],
    ...[own.organization, own.organizationAddress, own.organizationProof],
  ];
  const divorced = amend(
    ended(ids.divorced, decrees.divorced, person === 'Wife' ? isApplicant : mayApply),
    ids.divorced,
    { organization: { placeholder: 'Name of the organization that dissolves the Marriage' } },
  );
  const annulled = amend(
    ended(ids.annulled, {
      ...decrees.annulled,
      labels: { ...NULLITY.labels, byHand: 'By providing all details of Nullity of Marriage' },
    }),
    ids.annulled,
    {
      // The proof is needed only once the date is given. An annulled husband without a date is
      // thus told of the date alone.
      proof: ({ neededWhen }) => ({ neededWhen: all(has(ids.annulled.date), neededWhen!) }),
      court: { name: 'Specify the court where the Decree of Nullity has been passed' },
      mode: { name: 'Select the mode to provide Nullity of Marriage Details' },
      organization: { name: 'Name of the organization that nullified the Marriage' },
      organizationAddress: { name: 'Address of the organization that nullified the Marriage' },
      organizationProof: { name: 'Proof of nullification of Marriage' },
    },
  );

  // The modes are stored as `1` and `2` here, but as words for a live-in partner's death below.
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

  // Only `statusUnderCode` is looked at, since the other question offers neither of these answers.
  const livedTogether = neededWhen(inPeriod('dateOfMarriage', 'AFTER_2024'), [
    ...onlyWhen(is(ids.statusUnderCode, 'terminatedLiveIn'), [
      text(ids.terminationNumber, 'Terminated Live-in Certificate Number (Halvern, Veldoria, 2024)', {
        maxLength: 22,
        needed: 'Termination number is required',
      }),
    ]),
    ...onlyWhen(is(ids.statusUnderCode, 'liveInPartnerDeceased'), [
      ...partnersDeath,
      text(ids.liveInNumber, 'Registration Number of Live-in Relationship', {
        maxLength: 21,
        needed: 'Registration Number of Live-in Relationship is required',
      }),
    ]),
  ]);
  // Kept apart from `proofs` because the question before the Code clears just these and
  // `bereavementProof`, while the one under the Code clears everything.
  const ofMarriage = [
    ...askedWhen(was('divorcee'), divorced, questionsOf(ids.divorced)),
    ...askedWhen(was('annulled'), annulled, questionsOf(ids.annulled)),
    ...onlyWhen(all(was(widow), isApplicant), death),
  ];
  const proofs = [...ofMarriage, ...shownWhen(isApplicant, livedTogether, idsIn(livedTogether))];

  // Both questions read alike, and the date of marriage decides which is shown.
  const question = `${person}'s previous relationship status at the time of Marriage`;
  const widowhood = { [widow]: widowed };
  const needed = 'Previous relationship status is required';
  return [
    select(
      ids.status,
      question,
      { unmarried: 'Never Married', divorcee: 'Divorcee', annulled: 'Marriage Annulled', ...widowhood },
      { when: isBeforeCode, needed, onChange: clears(...answersIn(ofMarriage), ids.bereavementProof) },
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
