import { SUPREME_COURT } from '../../../form-kit/blocks/court.ts';
import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { type DecreeIds, decree } from '../../../form-kit/blocks/decree.ts';
import type { Terms } from '../../../form-kit/blocks/decree-terms.ts';
import { all, is, not } from '../../../form-kit/conditions.ts';
import { type Field, select } from '../../../form-kit/fields.ts';
import { fixed } from '../../../form-kit/fixed.ts';
import { states } from '../../../form-kit/loaders.ts';
import { amend, cascade, onlyWhen } from '../../../form-kit/revise.ts';
import { givesReasonPerWife, isSingle } from '../conditions.ts';
import { reasonIds } from './ids.ts';
import { DEATH, DIVORCE, NULLITY } from './reason-terms.ts';

const because = (reason: string) => all(isSingle, is('marriageApplyingSinglyReason', reason));

/** A change among the courts takes the case with it, and what the register knows is demanded. */
const decreeOf = (ids: DecreeIds, terms: Terms) =>
  cascade(
    [ids.state, ids.district, ids.complex, ids.establishment, ids.districtCourt, ids.highCourt],
    amend(decree({ ids, ...terms }), ids, {
      courtAddress: { needed: 'Court Address is required' },
      filingDate: { placeholder: undefined, needed: 'Date of Filing is required' },
      caseType: { needed: 'Case-type-id is required' },
      caseStatus: { needed: 'Case status is required' },
      objection: { needed: 'Objection status is required' },
      finalOrder: { needed: 'Final order file is required' },
      supremeCourt: fixed(ids.supremeCourt, SUPREME_COURT[0]!),
    }),
  );

const divorced = () =>
  amend(decreeOf(reasonIds.divorced, DIVORCE), reasonIds.divorced, {
    court: { needed: 'Specify the court where the decree was passed is required' },
    mode: { needed: 'Select mode to provide decree details is required' },
    supremeCourt: { needed: 'Supreme court is required' },
    caseNumber: { needed: 'Case Number is required' },
    caseYear: { needed: 'Case Year is required' },
    upload: { needed: 'Decree of divorce file is required' },
    certificateNumber: {
      placeholder:
        'Acknowledgement Certificate Number of the Decree of Divorce registered under Halvern, Veldorria, 2024',
    },
    organization: { placeholder: 'Name of the organization that dissolves the Marriage' },
  });

const annulled = () =>
  amend(decreeOf(reasonIds.annulled, NULLITY), reasonIds.annulled, {
    date: { needed: 'Date of Nullity of Marriage is required' },
    court: { needed: 'Specify the court where the nullity has been passed is required' },
    cnrNumber: { colSpan: 6 },
    state: { load: states('States') },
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
  });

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
      number: { ...DEATH.number, needed: 'Death registration number is required' },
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
export const reason = (): Field[] =>
  onlyWhen(
    not(givesReasonPerWife),
    cascade(
      ['marriageApplyingSinglyReason', reasonIds.widowed.number],
      [
        select(
          'marriageApplyingSinglyReason',
          'Reason for applying Singly?',
          { divorcee: 'Divorcee', widow: 'Widow/Widower', annulled: 'Marriage Annulled' },
          { when: isSingle, needed: 'Reason for applying singly is required' },
        ),
        ...onlyWhen(because('divorcee'), divorced()),
        ...onlyWhen(because('annulled'), annulled()),
        ...onlyWhen(because('widow'), widowed()),
      ],
    ),
  );
