import type { Block } from '../../../form-kit/blocks/block.ts';
import { deathRecord } from '../../../form-kit/blocks/death-record.ts';
import { type Decree, divorce, nullity } from '../../../form-kit/blocks/decree.ts';
import type { OwnOpeners } from '../../../form-kit/blocks/decree-openers.ts';
import { all, any, type Condition, inBand, is, not } from '../../../form-kit/conditions.ts';
import { cascade, select } from '../../../form-kit/fields.ts';
import { states } from '../../../form-kit/loaders.ts';
import { needs } from '../../../form-kit/rules.ts';
import { statusIds } from './ids.ts';

const STATUS = 'polyandryWifeMaritalStatusAtMarriage';

/** What both kinds of decree say otherwise in these entries. */
const VALUES = { byNumber: 'by-providing-cnr-number', byHand: 'by-providing-all-decree-details' };
const LABELS = { byNumber: 'By providing CNR/Diary Number' };
const FIELDS: Decree['fields'] = { caseType: { type: 'string' }, state: { load: states('States') } };
const MESSAGES = { cnrNumber: 'CNR number is required', supremeCourt: 'Supreme court name is required' };

/** The case is asked for by its court alone. */
const opens: OwnOpeners = (known) => ({
  case: any(known.isOfSupremeCourt, known.isByHand),
  diaryNumber: known.isOfSupremeCourt,
  cnrOnDecree: all(known.hasCourt, not(known.isOfSupremeCourt), known.isByHand),
});

const annulled = nullity({
  ids: statusIds.annulled,
  when: is(STATUS, 'annulled'),
  opens: (known, usual) => ({
    ...opens(known, usual),
    cnrNumber: all(known.isOfLowerCourt, known.isByNumber),
  }),
  needsProof: not(inBand(statusIds.annulled.date, 'AFTER_2024')),
  values: {
    ...VALUES,
    decree: 'decree-of-nullity-of-marriage',
    customary: 'customary-laws-nullity-of-marriage',
    judgement: 'judgement-number-decree-of-nullity',
    certificate: 'certificate-number-decree-of-nullity',
  },
  labels: LABELS,
  fields: {
    ...FIELDS,
    way: { name: 'Marriage is Nullified?' },
    cnrOnDecree: { name: 'CNR Number on the Decree of Nullity of marriage', maxLength: undefined },
    certificateNumber: {
      name: 'Acknowledgement Certificate Number of Decree of Nullity of Marriage registered under HVN',
    },
  },
  clearsTo: { proof: 'organizationProof', court: 'certificateNumber', mode: 'certificateNumber' },
  messages: { ...MESSAGES, way: 'Marrige is nullified through is required', caseYear: undefined },
});

const widowed = deathRecord({
  ids: statusIds.widowed,
  when: is(STATUS, 'widow'),
  question: 'Specify the mode to provide Widow details',
  deceased: 'Husband',
  values: {
    byNumber: 'by-providing-death-certificate-number',
    byUpload: 'by-providing-death-certificate-of-spouse',
  },
  fields: {
    spouse: { optional: true },
    deathDate: { optional: true },
    age: { optional: true },
    gender: { optional: true },
  },
  messages: {
    mode: 'Select the mode to provide widow details is required',
    number: 'Death registration number is required',
    upload: 'Death certificate of spouse is required',
  },
});

/** How an earlier marriage of one of several wives ended; only if she applies, she gives the date of a divorce. */
export function previousStatus(applies: Condition): Block {
  const divorced = divorce({
    ids: statusIds.divorced,
    when: is(STATUS, 'divorcee'),
    applies,
    opens: (known, usual) => ({
      ...opens(known, usual),
      supremeCourt: all(usual.supremeCourt, not(known.hasMode)),
    }),
    values: {
      ...VALUES,
      judgement: 'judgement-number-decree-of-divorce',
      certificate: 'certificate-number-decree-of-divorce',
    },
    labels: LABELS,
    fields: {
      ...FIELDS,
      court: { colSpan: 6 },
      mode: { colSpan: 6 },
      certificateNumber: {
        name: 'Acknowledgement Certificate Number of the Decree of Divorce registered under HVN',
      },
      organizationAddress: { name: 'Address of the organization that dissolved' },
    },
    clearsTo: { cnrNumber: 'upload' },
    messages: {
      ...MESSAGES,
      date: 'Divorce date is required',
      way: 'Marrige is dissolved through is required',
      court: 'Specify court where decree passed is required',
    },
  });
  const [certificateNumber, ...customary] = divorced.fields.slice(-4);
  return {
    fields: cascade(
      [STATUS],
      [
        select(
          STATUS,
          "Wife's previous relationship status at the time of Marriage",
          { unmarried: 'Never Married', divorcee: 'Divorcee', annulled: 'Marriage Annulled', widow: 'Widow' },
          { colSpan: 6 },
        ),
        ...divorced.fields.slice(0, -4),
        ...customary,
        certificateNumber!,
        ...widowed.fields,
        ...annulled.fields,
      ],
    ),
    rules: [
      needs({ [STATUS]: 'Marital status at marriage is required' }),
      ...divorced.rules,
      ...annulled.rules,
      ...widowed.rules,
    ],
  };
}
