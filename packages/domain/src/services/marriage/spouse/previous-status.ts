import type { Block } from '../../../form-kit/blocks/block.ts';
import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { type Decree, divorce, nullity } from '../../../form-kit/blocks/decree.ts';
import type { OwnOpeners } from '../../../form-kit/blocks/decree-openers.ts';
import { all, always, any, has, inBand, is, not } from '../../../form-kit/conditions.ts';
import { answersIn, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { given, needs, type Rule } from '../../../form-kit/rules.ts';
import { applies, appliesWithout } from '../applicant.ts';
import { isBeforeCode, isUnderCode } from '../marriage-date.ts';
import type { StatusIds } from './status-ids.ts';

const half = { colSpan: 6 } as const;
const COURT_FIELDS: Decree['fields'] = {
  ...{ date: half, way: half, proof: half, court: half, mode: half, cnrNumber: half },
  state: { name: 'State where the Decree passed' },
  district: { name: 'District where the Decree passed' },
  supremeCourt: { name: 'Supreme Court Name', disabled: true },
};

const TERMS = {
  Wife: { party: 'wife', widowed: 'Widow', spouse: 'Husband', partner: 'Male Live-in Partner' },
  Husband: { party: 'husband', widowed: 'Widower', spouse: 'Wife', partner: 'Female Live-in Partner' },
};

const noHint = { placeholder: undefined };

/** How a spouse's relationship before this marriage ended, with its proof. */
export function previousStatus(
  ids: StatusIds,
  person: 'Wife' | 'Husband',
  values: Partial<Record<'divorced' | 'annulled', Decree['values']>> = {},
): Block & { question: Rule } {
  const { party, widowed, spouse, partner } = TERMS[person];
  const widow = widowed.toLowerCase();
  const isApplicant = applies(party);
  const mayApply = not(appliesWithout(party));
  const was = (value: string) => any(is(ids.status, value), is(ids.statusUnderCode, value));
  const livedTogether = (value: string) => all(isApplicant, is(ids.statusUnderCode, value));

  /** What stands for a court's decree must still fit the status and the date. */
  const opensFor =
    (status: string): OwnOpeners =>
    (known, usual) => ({
      certificateNumber: all(was(status), known.hasDecree, usual.certificateNumber),
      customaryLaw: all(was(status), not(known.isUnderCode), usual.customaryLaw),
    });

  const divorced = divorce({
    ids: ids.divorced,
    when: was('divorcee'),
    applies: isApplicant,
    mayApply: person === 'Wife' ? isApplicant : mayApply,
    mayProve: mayApply,
    opens: opensFor('divorcee'),
    needsCourt: always,
    values: values.divorced,
    clearsTo: { cnrNumber: 'upload' },
    fields: {
      ...COURT_FIELDS,
      organization: { placeholder: 'Name of the organization that dissolves the Marriage' },
    },
  });
  const annulled = nullity({
    ids: ids.annulled,
    when: was('annulled'),
    applies: isApplicant,
    mayApply,
    opens: opensFor('annulled'),
    needsCourt: always,
    needsProof: has(ids.annulled.date),
    values: values.annulled,
    clearsTo: { proof: 'organizationProof', court: 'certificateNumber', mode: 'certificateNumber' },
    labels: { byHand: 'By providing all details of Nullity of Marriage' },
    fields: {
      ...COURT_FIELDS,
      court: { name: 'Specify the court where the Decree of Nullity has been passed', ...half },
      mode: { name: 'Select the mode to provide Nullity of Marriage Details', ...half },
      organization: { name: 'Name of the organization that nullified the Marriage' },
      organizationAddress: { name: 'Address of the organization that nullified the Marriage' },
      organizationProof: { name: 'Proof of nullification of Marriage' },
    },
  });
  const death = deathRecord({
    ids: ids.widowed,
    when: all(isApplicant, was(widow)),
    question: `Select the mode to provide ${widowed} details`,
    deceased: spouse,
    values: { byNumber: '1', byUpload: '2' },
    messages: {
      mode: `Select the mode to provide ${widow} details is required`,
      number: 'Death registration certificate number is required',
      upload: 'Death certificate is required',
    },
  });
  const partnersDeath = deathRecord({
    ids: ids.bereaved,
    when: livedTogether('liveInPartnerDeceased'),
    question: 'Select the mode to provide Live-in Partner deceased details',
    deceased: partner,
    values: { byNumber: 'death-certificate-number', byUpload: 'upload-death-certificate' },
    labels: {
      byNumber: `By providing Death Certificate Number of the deceased ${partner}`,
      byUpload: `By uploading Death Certificate of the deceased ${partner}`,
    },
    messages: {
      mode: 'Select the mode to provide deceased details is required',
      number: 'Death registration certificate number is required',
      upload: 'Death certificate is required',
    },
    fields: { spouse: noHint, deathDate: noHint, age: noHint, gender: noHint, registrationDate: noHint },
  });
  const endings = answersIn([...divorced.fields, ...annulled.fields, ...death.fields]);
  const livingTogether = [ids.terminationNumber, ...answersIn(partnersDeath.fields), ids.liveInNumber];

  const question = `${person}'s previous relationship status at the time of Marriage`;
  const widowhood = { [widow]: widowed };
  /** A marriage without a date counts as one of today. */
  const countsAsUnderCode = inBand('dateOfMarriage', 'AFTER_2024');
  return {
    fields: [
      select(
        ids.status,
        question,
        { unmarried: 'Never Married', divorcee: 'Divorcee', annulled: 'Marriage Annulled', ...widowhood },
        { when: isBeforeCode, onChange: clears(...endings, ids.bereaved.mode) },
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
        { when: isUnderCode, onChange: clears(...endings, ...livingTogether) },
      ),
      ...divorced.fields,
      ...annulled.fields,
      ...death.fields,
      text(ids.terminationNumber, 'Terminated Live-in Certificate Number (Halvern, Veldoria, 2024)', {
        when: livedTogether('terminatedLiveIn'),
        maxLength: 22,
      }),
      ...partnersDeath.fields,
      text(ids.liveInNumber, 'Registration Number of Live-in Relationship', {
        when: livedTogether('liveInPartnerDeceased'),
        maxLength: 21,
      }),
    ],
    rules: [
      ...divorced.rules,
      ...annulled.rules,
      ...death.rules,
      given(
        countsAsUnderCode,
        given(livedTogether('terminatedLiveIn'), needs({ [ids.terminationNumber]: 'Termination number is required' })),
        ...partnersDeath.rules,
        given(
          livedTogether('liveInPartnerDeceased'),
          needs({ [ids.liveInNumber]: 'Registration Number of Live-in Relationship is required' }),
        ),
      ),
    ],
    question: (scope, report) => {
      const asked = countsAsUnderCode(scope) ? ids.statusUnderCode : ids.status;
      needs({ [asked]: 'Previous relationship status is required' })(scope, report);
    },
  };
}
