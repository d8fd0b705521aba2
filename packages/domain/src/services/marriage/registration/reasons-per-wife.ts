/*
 * Builds the repeatable list for the reasons for applying alone, and the three groups of questions
 * that hang on the reason given in an entry. The divorce and nullity groups both go through
 * ofWife, which adapts the shared decree block, while the widower group adapts the shared death
 * record. An entry holds the three groups together, and the answer under REASON decides which of
 * them applies. The list itself is checked by its length against the number of wives.
 */
import { LISTED_COURTS } from '../../../form-kit/blocks/court.ts';
import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { type DecreeIds, decree } from '../../../form-kit/blocks/decree.ts';
import type { Terms } from '../../../form-kit/blocks/decree-terms.ts';
import { all, has, inPeriod, is, not } from '../../../form-kit/conditions.ts';
import { entries, type Field, select } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { alike, amend, askedWhen, onlyWhen } from '../../../form-kit/revise.ts';
import { wrong } from '../../../form-kit/rules.ts';
import { givesReasonPerWife, hasFewerThanWives, hasMoreThanWives } from '../conditions.ts';
import { reasonIdsPerWife } from './ids.ts';
import { DEATH, DIVORCE, NULLITY } from './reason-terms.ts';

/**
 * The same id names the list, places both of its error messages and tells the two counting
 * conditions what to count, so these uses must stay in step.
 */
const LIST = 'multipleSpouseReasonApplyingSingly';
/**
 * The id of the widower's proof question stands apart from deathIds, which is why widowed joins
 * the two again under the name mode before amending.
 */
const { divorced: divorceIds, annulled: nullityIds, widowed: deathIds, deathProof } = reasonIdsPerWife;
const REASON = 'polyandryMarriageApplyingSinglyReason';
/**
 * Reads the reason within an entry, so the value must be a key of the select in reasonsPerWife:
 * 'divorcee', 'widower' or 'annulled'.
 */
const because = (reason: string) => is(REASON, reason);

/** Only marriages that ended before the Code are asked for a proof here, and a change leaves more answers in place. */
function ofWife(ids: DecreeIds, { values, ...terms }: Terms): Field[] {
  // True only for a date that is given and lies outside AFTER_2024. With 2020-05-01 the way of
  // dissolution is demanded, and the proof follows once the way is a decree; with an empty date
  // neither happens. Without the has check, an unanswered date would be left to inPeriod alone.
  const isDated = all(has(ids.date), not(inPeriod(ids.date, 'AFTER_2024')));
  // The values are split off because the conditions below need them too, then handed back to the
  // block. The differences form one object, so a name that stood both in an alike spread and
  // further down would keep only the later entry.
  return amend(decree({ ids, values, ...terms, shownAnyway: LISTED_COURTS }), ids, {
    ...alike([...LISTED_COURTS], { onChange: undefined }),
    ...alike(['organization', 'organizationAddress', 'organizationProof'], { when: is(ids.way, values.customary) }),
    date: { onChange: clears(ids.way, ids.proof) },
    way: {
      onChange: clears(ids.proof, ids.organization, ids.organizationAddress, ids.organizationProof),
      neededWhen: isDated,
    },
    proof: {
      onChange: clears(
        ...[ids.caseNumber, ids.caseYear, ids.diaryNumber, ids.cnrOnDecree, ids.upload, ids.certificateNumber],
      ),
      when: all(isDated, is(ids.way, values.decree)),
    },
    court: { onChange: clears(ids.mode) },
    mode: { onChange: undefined, colSpan: 6 },
    filingDate: { placeholder: undefined },
    supremeCourt: { when: all(is(ids.court, 'supreme-court'), not(has(ids.mode))) },
    cnrOnDecree: { colSpan: undefined },
  });
}

/**
 * Amends fields that ofWife has already changed. Only messages and placeholders differ here, so
 * the conditions and handlers set there stay in force.
 */
const divorced = () =>
  amend(ofWife(divorceIds, DIVORCE), divorceIds, {
    court: { needed: 'Specify the court where the decree has been passed is required' },
    certificateNumber: {
      placeholder: 'Acknowledge Certificate Number of the Decree of Divorce registered under Halvern, Veldorria, 2024',
    },
    organization: {
      placeholder: 'Name of the organization that dissolves the Marriage',
      needed: 'Organization name is required',
    },
    organizationAddress: { needed: 'Organization address is required' },
  });

/**
 * Works like divorced on the nullity ids, but it also tightens when the proof is demanded and
 * takes the message away from the supreme court.
 */
const annulled = () =>
  amend(ofWife(nullityIds, NULLITY), nullityIds, {
    date: { needed: 'Date of Nullity of Marriage is required' },
    way: { needed: 'Marriage is Nullified through field is required' },
    // The function form receives the field as built so far, so the earlier condition is extended
    // and not replaced. An annulled entry without a date therefore reports only the date, while
    // one with 2020-05-01 and a decree of nullity reports the proof. The exclamation mark relies
    // on the decree block having set neededWhen.
    proof: ({ neededWhen }) => ({
      needed: 'Proof of Nullity of marriage is required',
      neededWhen: all(has(nullityIds.date), neededWhen!),
    }),
    complex: { needed: 'Complex Name is required' },
    districtCourt: { needed: 'District Court Name is required' },
    supremeCourt: { needed: undefined },
    caseNumber: { needed: 'Case Number is required' },
    caseYear: { needed: 'Case Year is required' },
    certificateNumber: {
      name: 'Acknowledgement Certificate Number of decree of Nullity of marriage registered under Halvern, Veldoria, 2024',
      placeholder:
        'Acknowledgement Certificate Number of decree of Nullity of marriage registered under Halvern, Veldorria, 2024',
      needed: 'Acknowledgement Certificate Number is required',
    },
  });

/**
 * The question for the mode is built here and handed to the death record, whose fields are then
 * amended by their short names. For the number, the message comes after the spread of DEATH.number
 * and so wins over one from there.
 */
const widowed = () =>
  amend(
    deathRecord({
      mode: select(
        deathProof,
        'Specify the mode to provide Widower details',
        {
          'death-certificate-number': 'By providing Death Certificate Number',
          'file-upload': 'By Uploading Death Certificate of Spouse',
        },
        { needed: 'Specify the mode to provide widower details is required' },
      ),
      ids: deathIds,
      deceased: 'Spouse',
    }),
    { mode: deathProof, ...deathIds },
    {
      mode: { onChange: undefined },
      number: { ...DEATH.number, needed: 'Death Registration Certificate Number is required' },
      gender: { placeholder: undefined },
      upload: { needed: 'Death certificate of spouse is required' },
    },
  );

/** Why the husband of several wives applies alone: a reason for each of them. */
export const reasonsPerWife = (): Field =>
  entries(
    LIST,
    'Provide the reason for applying singly for all spouses',
    [
      select(
        REASON,
        'Reason for applying Singly?',
        { divorcee: 'Divorcee', widower: 'Widower', annulled: 'Marriage Annulled' },
        {
          onChange: clears(
            ...[divorceIds.date, divorceIds.way, divorceIds.proof, divorceIds.court, divorceIds.organization],
            ...[divorceIds.organizationAddress, divorceIds.organizationProof, deathIds.upload, nullityIds.date],
          ),
        },
      ),
      ...askedWhen(because('divorcee'), divorced(), [divorceIds.way, divorceIds.proof]),
      ...onlyWhen(because('widower'), widowed()),
      ...askedWhen(because('annulled'), annulled(), [nullityIds.way, nullityIds.proof]),
    ],
    {
      when: givesReasonPerWife,
      needed: 'Provide the reason for applying singly for all spouses is required',
      rules: [
        wrong(LIST, 'You must provide applying singly reason for all of your spouses', hasFewerThanWives(LIST)),
        wrong(
          LIST,
          'You cannot add applying singly reason for more than the number of your spouses',
          hasMoreThanWives(LIST),
        ),
      ],
    },
  );
