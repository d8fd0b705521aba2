import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { type DecreeIds, decree } from '../../../form-kit/blocks/decree.ts';
import { DIVORCE, NULLITY, type Terms } from '../../../form-kit/blocks/decree-terms.ts';
import { type Condition, inPeriod, is, not } from '../../../form-kit/conditions.ts';
import { type Field, select } from '../../../form-kit/fields.ts';
import { states } from '../../../form-kit/loaders.ts';
import { amend, cascade, moved, neededWhen, onlyWhen } from '../../../form-kit/revise.ts';
import { statusIds } from './ids.ts';

const STATUS = 'polyandryWifeMaritalStatusAtMarriage';

/** What both kinds of decree say otherwise in these entries. */
const ended = (ids: DecreeIds, terms: Terms, values: Partial<Terms['values']>) =>
  amend(
    decree({
      ids,
      ...terms,
      values: {
        ...terms.values,
        byNumber: 'by-providing-cnr-number',
        byHand: 'by-providing-all-decree-details',
        ...values,
      },
      labels: { ...terms.labels, byNumber: 'By providing CNR/Diary Number' },
    }),
    ids,
    {
      cnrNumber: { needed: 'CNR number is required' },
      caseType: { type: 'string' },
      state: { load: states('States') },
    },
  );

function divorced(applies: Condition): Field[] {
  const ids = statusIds.divorced;
  const fields = amend(
    ended(ids, DIVORCE, {
      judgement: 'judgement-number-decree-of-divorce',
      certificate: 'certificate-number-decree-of-divorce',
    }),
    ids,
    {
      date: { when: applies, needed: 'Divorce date is required' },
      way: { needed: 'Marrige is dissolved through is required' },
      court: { colSpan: 6, needed: 'Specify court where decree passed is required' },
      mode: { colSpan: 6 },
      certificateNumber: {
        name: 'Acknowledgement Certificate Number of the Decree of Divorce registered under HVN',
      },
      organizationAddress: { name: 'Address of the organization that dissolved' },
    },
  );
  return moved(fields, ids.certificateNumber, ids.organizationProof);
}

const annulled = () =>
  amend(
    ended(statusIds.annulled, NULLITY, {
      decree: 'decree-of-nullity-of-marriage',
      customary: 'customary-laws-nullity-of-marriage',
      judgement: 'judgement-number-decree-of-nullity',
      certificate: 'certificate-number-decree-of-nullity',
    }),
    statusIds.annulled,
    {
      way: { name: 'Marriage is Nullified?', needed: 'Marrige is nullified through is required' },
      proof: { neededWhen: not(inPeriod(statusIds.annulled.date, 'AFTER_2024')) },
      caseYear: { needed: undefined },
      cnrOnDecree: { name: 'CNR Number on the Decree of Nullity of marriage', maxLength: undefined },
      certificateNumber: {
        name: 'Acknowledgement Certificate Number of Decree of Nullity of Marriage registered under HVN',
      },
    },
  );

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

/** How an earlier marriage of one of several wives ended; only if she applies, she gives the date of a divorce. */
export const previousStatus = (applies: Condition): Field[] =>
  neededWhen(
    applies,
    cascade(
      [STATUS],
      [
        select(
          STATUS,
          "Wife's previous relationship status at the time of Marriage",
          { unmarried: 'Never Married', divorcee: 'Divorcee', annulled: 'Marriage Annulled', widow: 'Widow' },
          { colSpan: 6, needed: 'Marital status at marriage is required' },
        ),
        ...onlyWhen(is(STATUS, 'divorcee'), divorced(applies)),
        ...onlyWhen(is(STATUS, 'widow'), widowed()),
        ...onlyWhen(is(STATUS, 'annulled'), annulled()),
      ],
    ),
  );
