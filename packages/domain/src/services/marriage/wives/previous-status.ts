/*
 * Builds the questions about how an earlier marriage of one of several wives ended. Her status at
 * the time opens one of three branches: divorce and annulment both pass through `ended`, which
 * adapts the common decree block, while widowhood uses the death record. Each branch then changes
 * single fields by their role in `statusIds`. `previousStatus` joins the branches and, as its last
 * steps, sets what a new status clears and when the answers are needed.
 */
import { LISTED_COURTS, LISTS_BELOW } from '../../../form-kit/blocks/court.ts';
import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { type Decree, type DecreeIds, decree } from '../../../form-kit/blocks/decree.ts';
import { all, type Condition, has, inPeriod, is, not } from '../../../form-kit/conditions.ts';
import { type Field, select } from '../../../form-kit/fields.ts';
import {
  alike,
  amend,
  askedWhen,
  clearsDownTo,
  type Difference,
  moved,
  neededWhen,
  onlyWhen,
} from '../../../form-kit/revise.ts';
import { isMissing } from '../../../form-kit/scope.ts';
import { appliesWithout, ofThisWife } from '../conditions.ts';
import { DECREES_OF_WIFE } from '../spouse/previous-status.ts';
import { statusIds } from './ids.ts';

/**
 * Serves as the id of the first question, as the answer that each branch tests, and as the key for
 * clearing.
 */
const STATUS = 'polyandryWifeMaritalStatusAtMarriage';

/** What shows here by the questions about the case alone, whatever the proof. */
const OF_CASE = [...LISTED_COURTS, 'caseNumber', 'caseYear', 'diaryNumber', 'cnrOnDecree', 'upload'] as const;

/** What both kinds of decree say otherwise in these entries. */
function ended(ids: DecreeIds, { values, ...terms }: Omit<Decree, 'ids'>) {
  // Later spreads win: the two `values` and the label set here replace those of the caller, which
  // otherwise stay. In `clears`, the entries for district, complex and establishment are replaced
  // by empty lists, and the rest of `LISTS_BELOW` is kept.
  const fields = decree({
    ids,
    ...terms,
    values: { ...values, byNumber: 'by-providing-cnr-number', byHand: 'by-providing-all-decree-details' },
    labels: { ...terms.labels, byNumber: 'By providing CNR/Diary Number' },
    lists: { ...terms.lists, state: 'States' },
    clears: { ...LISTS_BELOW, district: [], complex: [], establishment: [] },
  });
  // The three questions about the organization share one condition: the marriage ended in the
  // customary way.
  return amend(fields, ids, {
    ...alike(['organization', 'organizationAddress', 'organizationProof'], { when: is(ids.way, values.customary) }),
    cnrNumber: { needed: 'CNR number is required' },
    caseType: { type: 'string' },
  });
}

function divorced(applies: Condition): Field[] {
  const ids = statusIds.divorced;
  // `supremeCourt` goes by the answer on the mode as well, not just by the chosen court.
  const fields = amend(ended(ids, { ...DECREES_OF_WIFE.divorced, shownAnyway: OF_CASE }), ids, {
    date: { when: applies, needed: 'Divorce date is required' },
    way: { needed: 'Marrige is dissolved through is required' },
    court: { colSpan: 6, needed: 'Specify court where decree passed is required' },
    mode: { colSpan: 6 },
    supremeCourt: { when: all(is(ids.court, 'supreme-court'), not(has(ids.mode))) },
    certificateNumber: {
      name: 'Acknowledgement Certificate Number of the Decree of Divorce registered under HVN',
    },
    organizationAddress: { name: 'Address of the organization that dissolved' },
  });
  // `moved` takes the real ids, whereas `amend` above goes by roles. The annulment keeps its
  // certificate number where the decree block puts it.
  return moved(fields, ids.certificateNumber, ids.organizationProof);
}

/** Here the path is told in its parts. */
const demandsDate: Difference = {
  needed: undefined,
  rules: [
    ({ here, entry = '' }, report) => {
      // An entry such as 'polyandryWivesDetails.1' is split into the list and '1', which becomes
      // the number 1 in the reported path. The usual demand is switched off above, so this rule
      // alone reports a missing date.
      const [list = '', at] = entry.split('.');
      const { date } = statusIds.annulled;
      if (isMissing(here[date])) report([list, Number(at), date], 'Date of nullity of marriage is required');
    },
  ],
};

const annulled = () => {
  const ids = statusIds.annulled;
  // The proof is needed for a decree unless the date falls into the period AFTER_2024; for an
  // annulment in the customary way this condition doesn't demand it. Setting `needed` to undefined
  // lifts the demand for the case year.
  return amend(ended(ids, { ...DECREES_OF_WIFE.annulled, shownAnyway: [...OF_CASE, 'cnrNumber', 'button'] }), ids, {
    date: demandsDate,
    way: { name: 'Marriage is Nullified?', needed: 'Marrige is nullified through is required' },
    proof: {
      neededWhen: all(not(inPeriod(ids.date, 'AFTER_2024')), is(ids.way, DECREES_OF_WIFE.annulled.values.decree)),
    },
    caseYear: { needed: undefined },
    cnrOnDecree: { name: 'CNR Number on the Decree of Nullity of marriage' },
    certificateNumber: {
      name: 'Acknowledgement Certificate Number of Decree of Nullity of Marriage registered under HVN',
    },
  });
};

/**
 * The question on the mode has its id outside `statusIds.widowed`, so it is configured directly
 * instead of through the amendments, which go by the roles in that group.
 */
const widowed = () =>
  amend(
    deathRecord({
      mode: select(
        statusIds.deathProof,
        'Specify the mode to provide Widow details',
        {
          'by-providing-death-certificate-number': 'By providing Death Certificate Number of Husband',
          'by-providing-death-certificate-of-spouse': 'By Uploading Death Certificate of Husband',
        },
        { needed: 'Select the mode to provide widow details is required' },
      ),
      ids: statusIds.widowed,
      deceased: 'Husband',
    }),
    statusIds.widowed,
    {
      number: { needed: 'Death registration number is required' },
      spouse: { optional: true },
      deathDate: { optional: true },
      age: { optional: true },
      gender: { optional: true },
      upload: { needed: 'Death certificate of spouse is required' },
    },
  );

/** Papers that nobody else has: whoever applies alone can leave them out for the other wives. */
const hers = (fields: Field[]): Field[] =>
  fields.map((each) => ({ ...each, optional: each.optional || ofThisWife(appliesWithout) }));

/** How an earlier marriage of one of several wives ended; only if she applies, she gives the date of a divorce. */
export function previousStatus(applies: Condition): Field[] {
  // Renamed because `divorced` and `annulled` would otherwise hide the functions of the same
  // names, which are called below.
  const { divorced: divorceIds, annulled: nullityIds } = statusIds;
  // `hers` wraps the widow's and the annulment's questions but not those on divorce. It keeps a
  // field that is already optional as it is and gives the others the condition for wives who don't
  // apply.
  const fields = [
    select(
      STATUS,
      "Wife's previous relationship status at the time of Marriage",
      { unmarried: 'Never Married', divorcee: 'Divorcee', annulled: 'Marriage Annulled', widow: 'Widow' },
      { colSpan: 6, needed: 'Marital status at marriage is required' },
    ),
    ...askedWhen(is(STATUS, 'divorcee'), divorced(applies), [divorceIds.date, divorceIds.way, divorceIds.proof]),
    ...hers(onlyWhen(is(STATUS, 'widow'), widowed())),
    ...hers(askedWhen(is(STATUS, 'annulled'), annulled(), [nullityIds.way, nullityIds.proof])),
  ];
  // A new status clears down to the organization's proof of the annulment, the last role in the
  // last branch. A change from divorcee to widow thus covers the divorce answers in between. If
  // the branches are reordered, this end point has to move with them.
  return neededWhen(applies, clearsDownTo(fields, { [STATUS]: nullityIds.organizationProof }));
}
