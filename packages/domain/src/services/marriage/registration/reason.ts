/*
 * Builds the questions on why a spouse applies alone: as a divorcee, after an annulment or as a
 * widow or widower. Each reason starts from a shared block of questions, which is then amended
 * with the messages, placeholders and conditions that apply here. The three results are joined
 * behind one select, and each is tied to its answer. The whole list gives way when the reason is
 * asked per wife instead.
 */
import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { type DecreeIds, decree } from '../../../form-kit/blocks/decree.ts';
import type { Terms } from '../../../form-kit/blocks/decree-terms.ts';
import { all, any, inPeriod, is, not } from '../../../form-kit/conditions.ts';
import { type Field, select } from '../../../form-kit/fields.ts';
import { clears, inTurn } from '../../../form-kit/handlers.ts';
import { alike, amend, askedWhen, clearsDownTo, onlyWhen } from '../../../form-kit/revise.ts';
import { givesReasonPerWife, isSingle } from '../conditions.ts';
import { reasonIds } from './ids.ts';
import { DEATH, DIVORCE, NULLITY } from './reason-terms.ts';

/**
 * Checks for a single application as well as for the reason, so that a reason still stored after a
 * change to "jointly" brings up none of its questions.
 */
const because = (reason: string) => all(isSingle, is('marriageApplyingSinglyReason', reason));

/** What the register knows is demanded here. */
const decreeOf = (ids: DecreeIds, terms: Terms) =>
  amend(decree({ ids, ...terms }), ids, {
    courtAddress: { needed: 'Court Address is required' },
    filingDate: { placeholder: undefined, needed: 'Date of Filing is required' },
    caseType: { needed: 'Case-type-id is required' },
    caseStatus: { needed: 'Case status is required' },
    objection: { needed: 'Objection status is required' },
    finalOrder: { needed: 'Final order file is required' },
    supremeCourt: { disabled: true },
  });

const divorced = () => {
  const ids = reasonIds.divorced;
  // Either is enough: a divorce dated in the period AFTER_2024, or the decree chosen as the way of
  // divorce. It feeds the condition of the certificate number below.
  const isByCourt = any(inPeriod(ids.date, 'AFTER_2024'), is(ids.way, DIVORCE.values.decree));
  // Applied on top of decreeOf, so these entries add to what it has already amended: the Supreme
  // Court field gets its message here and is disabled there.
  return amend(decreeOf(ids, DIVORCE), ids, {
    court: { needed: 'Specify the court where the decree was passed is required' },
    mode: { needed: 'Select mode to provide decree details is required' },
    supremeCourt: { needed: 'Supreme court is required' },
    caseNumber: { needed: 'Case Number is required' },
    caseYear: { needed: 'Case Year is required' },
    upload: { needed: 'Decree of divorce file is required' },
    // Takes the field as built so far and narrows its condition instead of replacing it, so it is
    // shown where the old condition and isByCourt both hold. The block must therefore have given
    // this field a condition. Whether it is needed still follows the old condition alone.
    certificateNumber: ({ when }) => ({
      placeholder:
        'Acknowledgement Certificate Number of the Decree of Divorce registered under Halvern, Veldorria, 2024',
      when: all(when!, isByCourt),
      neededWhen: when!,
    }),
    organization: { placeholder: 'Name of the organization that dissolves the Marriage' },
  });
};

const annulled = () => {
  const ids = reasonIds.annulled;
  // The six details of a case that share one condition: they are asked for when the proof is a
  // judgement and its details are given by number.
  const found = [ids.courtAddress, ids.filingDate, ids.caseType, ids.caseStatus, ids.objection, ids.finalOrder];
  const isLookedUp = all(is(ids.proof, NULLITY.values.judgement), is(ids.mode, NULLITY.values.byNumber));
  // The shared condition is laid over the fields last, after their messages are amended. Where
  // decreeOf and the inner amendment both give a message, as for the court address, the inner one
  // is the later.
  return amend(
    amend(decreeOf(ids, NULLITY), ids, {
      date: { needed: 'Date of Nullity of Marriage is required' },
      court: { needed: 'Specify the court where the nullity has been passed is required' },
      cnrNumber: { colSpan: 6 },
      courtAddress: { needed: 'Court address is required' },
      filingDate: { needed: 'Filing Date is required' },
      finalOrder: { needed: 'Final order fiel is required' },
      complex: { needed: 'Complex Name is required' },
      highCourt: { needed: 'High Court Name is required' },
      supremeCourt: { needed: 'Supreme Court Name is required' },
      upload: { needed: 'Decree file required' },
      certificateNumber: {
        name: 'Acknowledgement Certificate Number of decree of Nullity of marriage registered under Halvern, Veldoria, 2024',
        placeholder:
          'Acknowledge Certificate Number of decree of Nullity of marriage registered under Halvern, Veldorria, 2024',
      },
      organizationProof: { needed: 'Proof of nullity file is required' },
    }),
    alike(found, { when: isLookedUp }),
  );
};

/**
 * The select for the mode is built here and handed to the death record block, because its wording
 * and message belong to this form. The ids passed to the block are the same ones that amend uses
 * to find the fields again.
 */
const widowed = () =>
  amend(
    deathRecord({
      mode: select(
        reasonIds.deathProof,
        'Specify the mode to provide Widow/Widower details',
        {
          'certificate-number': 'By providing Death Certificate Number',
          upload: 'By Uploading Death Certificate of Spouse',
        },
        { needed: 'Specify the mode to provide Widow/Widower details is required' },
      ),
      ids: reasonIds.widowed,
      deceased: 'Spouse',
    }),
    reasonIds.widowed,
    {
      // Keeps the handler that the block gave this field and runs it first; a plain onChange would
      // replace it. The clearing added after it drops an uploaded certificate once the number
      // changes.
      number: ({ onChange }) => ({
        ...DEATH.number,
        needed: 'Death registration number is required',
        onChange: inTurn(onChange, clears(reasonIds.widowed.upload)),
      }),
      name: { needed: 'Deceased name is required' },
      spouse: { needed: 'Spouse name is required' },
      deathDate: { needed: 'Deceased DOD is required' },
      age: { needed: 'Deceased age is required' },
      gender: { needed: 'Deceased gender is required' },
      registrationDate: { needed: 'Death registration date is required' },
      upload: { needed: 'Death certificate file is required' },
    },
  );

/** Why a spouse applies alone, asked once. */
export const reason = (): Field[] => {
  // The order matters for the clearing below, which is given the widow's upload as its end: the
  // divorce and annulment blocks have to stand before the widow's.
  const fields = [
    select(
      'marriageApplyingSinglyReason',
      'Reason for applying Singly?',
      { divorcee: 'Divorcee', widow: 'Widow/Widower', annulled: 'Marriage Annulled' },
      { when: isSingle, needed: 'Reason for applying singly is required' },
    ),
    ...askedWhen(because('divorcee'), divorced(), [reasonIds.divorced.way, reasonIds.divorced.proof]),
    ...askedWhen(because('annulled'), annulled(), [reasonIds.annulled.way, reasonIds.annulled.proof]),
    ...onlyWhen(because('widow'), widowed()),
  ];
  // Wraps the finished list, so this condition comes on top of the one each question already has.
  // A change of the reason clears the answers that belonged to the former one.
  return onlyWhen(
    not(givesReasonPerWife),
    clearsDownTo(fields, { marriageApplyingSinglyReason: reasonIds.widowed.upload }),
  );
};
