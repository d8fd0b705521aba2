import type { Block } from '../../../form-kit/blocks/block.ts';
import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { type Decree, divorce, nullity } from '../../../form-kit/blocks/decree.ts';
import { all, any, has, is, isEmptyList, not } from '../../../form-kit/conditions.ts';
import { entries, onlyWhen, select } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { eachEntry, given, wrong } from '../../../form-kit/rules.ts';
import { givesReasonPerWife, hasFewerThanWives, hasMoreThanWives } from '../applicant.ts';
import { reasonIdsPerWife } from './ids.ts';
import { DEATH, DIVORCE, NULLITY } from './reason-terms.ts';

const LIST = 'multipleSpouseReasonApplyingSingly';
const { divorced: divorceIds, annulled: nullityIds, widowed: deathIds } = reasonIdsPerWife;
const REASON = 'polyandryMarriageApplyingSinglyReason';
const because = (reason: string) => is(REASON, reason);

/** Only marriages that ended before the Code are asked for a proof here, and a change leaves more answers in place. */
const differences = (ids: Decree['ids']): Pick<Decree, 'opens' | 'clearsTo' | 'fields'> => ({
  opens: (known, usual) => ({
    proof: all(usual.way, usual.proof),
    supremeCourt: all(usual.supremeCourt, not(known.hasMode)),
  }),
  clearsTo: { date: 'proof', court: 'mode', mode: undefined },
  fields: {
    way: { onChange: clears(ids.proof, ids.organization, ids.organizationAddress, ids.organizationProof) },
    proof: {
      onChange: clears(
        ...[ids.caseNumber, ids.caseYear, ids.diaryNumber, ids.cnrOnDecree, ids.upload, ids.certificateNumber],
      ),
    },
    mode: { colSpan: 6 },
    cnrOnDecree: { colSpan: undefined },
  },
});

const afterDivorce = differences(divorceIds);

const divorced = divorce({
  ...DIVORCE,
  ...afterDivorce,
  ids: divorceIds,
  when: because('divorcee'),
  fields: {
    ...DIVORCE.fields,
    ...afterDivorce.fields,
    certificateNumber: {
      placeholder: 'Acknowledge Certificate Number of the Decree of Divorce registered under Halvern, Veldorria, 2024',
    },
  },
  messages: {
    court: 'Specify the court where the decree has been passed is required',
    supremeCourt: 'Supreme court name is required',
    organization: 'Organization name is required',
    organizationAddress: 'Organization address is required',
  },
});

const afterNullity = differences(nullityIds);

const annulled = nullity({
  ...NULLITY,
  ...afterNullity,
  ids: nullityIds,
  when: because('annulled'),
  needsProof: has(nullityIds.date),
  fields: {
    ...NULLITY.fields,
    ...afterNullity.fields,
    certificateNumber: {
      ...NULLITY.fields.certificateNumber,
      placeholder:
        'Acknowledgement Certificate Number of decree of Nullity of marriage registered under Halvern, Veldorria, 2024',
    },
  },
  messages: {
    date: 'Date of Nullity of Marriage is required',
    way: 'Marriage is Nullified through field is required',
    proof: 'Proof of Nullity of marriage is required',
    complex: 'Complex Name is required',
    districtCourt: 'District Court Name is required',
    caseNumber: 'Case Number is required',
    caseYear: 'Case Year is required',
    certificateNumber: 'Acknowledgement Certificate Number is required',
  },
});

const widowed = deathRecord({
  ...DEATH,
  ids: deathIds,
  when: because('widower'),
  question: 'Specify the mode to provide Widower details',
  values: { byNumber: 'death-certificate-number', byUpload: 'file-upload' },
  fields: { ...DEATH.fields, mode: { onChange: undefined }, gender: { placeholder: undefined } },
  messages: {
    mode: 'Specify the mode to provide widower details is required',
    number: 'Death Registration Certificate Number is required',
    upload: 'Death certificate of spouse is required',
  },
});

/** Why the husband of several wives applies alone: a reason for each of them. */
export const reasonsPerWife: Block = {
  fields: [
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
              ...[divorceIds.organizationAddress, divorceIds.organizationProof, nullityIds.date, deathIds.upload],
            ),
          },
        ),
        ...divorced.fields,
        ...widowed.fields,
        // These answers outlive a change of the reason.
        ...onlyWhen(any(because('annulled'), not(has(REASON))), annulled.fields),
      ],
      { when: givesReasonPerWife },
    ),
  ],
  rules: [
    given(
      givesReasonPerWife,
      wrong(LIST, 'Provide the reason for applying singly for all spouses is required', isEmptyList(LIST)),
      wrong(LIST, 'You must provide applying singly reason for all of your spouses', hasFewerThanWives(LIST)),
      wrong(
        LIST,
        'You cannot add applying singly reason for more than the number of your spouses',
        hasMoreThanWives(LIST),
      ),
      eachEntry(LIST, ...divorced.rules, ...widowed.rules, ...annulled.rules),
    ),
  ],
};
