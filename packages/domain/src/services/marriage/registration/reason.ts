import type { Block } from '../../../form-kit/blocks/block.ts';
import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { divorce, nullity } from '../../../form-kit/blocks/decree.ts';
import type { OwnOpeners } from '../../../form-kit/blocks/decree-openers.ts';
import { all, has, inBand, is, not } from '../../../form-kit/conditions.ts';
import { cascade, onlyWhen, select } from '../../../form-kit/fields.ts';
import { given, needs } from '../../../form-kit/rules.ts';
import { givesReasonPerWife, isSingle } from '../applicant.ts';
import { reasonIds } from './ids.ts';
import { DEATH, DIVORCE, NULLITY } from './reason-terms.ts';

const because = (reason: string) => all(isSingle, is('marriageApplyingSinglyReason', reason));

/** A change among the courts takes the case with it. */
const CLEARS_TO = {
  state: 'upload',
  district: 'upload',
  complex: 'upload',
  establishment: 'upload',
  districtCourt: 'upload',
  highCourt: 'upload',
} as const;

/** Every question about a court asks for its judgement, and no marriage under the Code ends by customary law. */
const opens: OwnOpeners = (known, usual) => ({
  state: all(known.isJudgement, usual.state),
  districtCourt: all(known.isJudgement, usual.districtCourt),
  highCourt: all(known.isJudgement, usual.highCourt),
  supremeCourt: all(known.isJudgement, usual.supremeCourt),
  customaryLaw: all(not(known.isUnderCode), usual.customaryLaw),
});
/** A date that can't be read asks for no more. */
const isEarly = (date: string) => inBand(date, 'BEFORE_2010', 'BETWEEN_2010_2024');

const divorced = divorce({
  ...DIVORCE,
  ids: reasonIds.divorced,
  when: because('divorcee'),
  opens: (known, usual) => ({
    ...opens(known, usual),
    certificateNumber: all(known.hasDecree, usual.certificateNumber),
  }),
  needsWay: isEarly(reasonIds.divorced.date),
  clearsTo: CLEARS_TO,
  fields: {
    ...DIVORCE.fields,
    supremeCourt: { disabled: true },
    certificateNumber: {
      placeholder:
        'Acknowledgement Certificate Number of the Decree of Divorce registered under Halvern, Veldorria, 2024',
    },
  },
  messages: {
    court: 'Specify the court where the decree was passed is required',
    mode: 'Select mode to provide decree details is required',
    courtAddress: 'Court Address is required',
    filingDate: 'Date of Filing is required',
    caseType: 'Case-type-id is required',
    caseStatus: 'Case status is required',
    objection: 'Objection status is required',
    finalOrder: 'Final order file is required',
    supremeCourt: 'Supreme court is required',
    caseNumber: 'Case Number is required',
    caseYear: 'Case Year is required',
    upload: 'Decree of divorce file is required',
  },
});

const annulled = nullity({
  ...NULLITY,
  ids: reasonIds.annulled,
  when: because('annulled'),
  opens: (known, usual) => ({ ...opens(known, usual), found: all(known.isJudgement, known.isByNumber) }),
  needsWay: isEarly(reasonIds.annulled.date),
  clearsTo: CLEARS_TO,
  fields: {
    ...NULLITY.fields,
    cnrNumber: { colSpan: 6 },
    supremeCourt: { disabled: true },
    certificateNumber: {
      ...NULLITY.fields.certificateNumber,
      placeholder:
        'Acknowledge Certificate Number of decree of Nullity of marriage registered under Halvern, Veldorria, 2024',
    },
  },
  messages: {
    date: 'Date of Nullity of Marriage is required',
    court: 'Specify the court where the nullity has been passed is required',
    courtAddress: 'Court address is required',
    filingDate: 'Filing Date is required',
    caseType: 'Case-type-id is required',
    caseStatus: 'Case status is required',
    objection: 'Objection status is required',
    finalOrder: 'Final order fiel is required',
    complex: 'Complex Name is required',
    highCourt: 'High Court Name is required',
    supremeCourt: 'Supreme Court Name is required',
    upload: 'Decree file required',
    organizationProof: 'Proof of nullity file is required',
  },
});

const widowed = deathRecord({
  ...DEATH,
  ids: reasonIds.widowed,
  when: because('widow'),
  question: 'Specify the mode to provide Widow/Widower details',
  values: { byNumber: 'certificate-number', byUpload: 'upload' },
  messages: {
    mode: 'Specify the mode to provide Widow/Widower details is required',
    number: 'Death registration number is required',
    name: 'Deceased name is required',
    spouse: 'Spouse name is required',
    deathDate: 'Deceased DOD is required',
    age: 'Deceased age is required',
    gender: 'Deceased gender is required',
    registrationDate: 'Death registration date is required',
    upload: 'Death certificate file is required',
  },
});

/** Why a spouse applies alone, asked once. */
export const reason: Block = {
  fields: onlyWhen(
    not(givesReasonPerWife),
    cascade(
      ['marriageApplyingSinglyReason', reasonIds.widowed.number],
      [
        select(
          'marriageApplyingSinglyReason',
          'Reason for applying Singly?',
          { divorcee: 'Divorcee', widow: 'Widow/Widower', annulled: 'Marriage Annulled' },
          { when: isSingle },
        ),
        ...divorced.fields,
        ...annulled.fields,
        ...widowed.fields,
      ],
    ),
  ),
  rules: [
    given(
      all(isSingle, has('marriageHasMultipleSpouse'), not(givesReasonPerWife)),
      needs({ marriageApplyingSinglyReason: 'Reason for applying singly is required' }),
      ...divorced.rules,
      ...annulled.rules,
      ...widowed.rules,
    ),
  ],
};
