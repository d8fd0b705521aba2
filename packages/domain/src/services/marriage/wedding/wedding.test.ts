/*
 * Checks the wedding questions through the complete form configuration, so that the conditions
 * between subforms take part. Two tests compare the exact list of issues for a set of answers,
 * including wording and order. The third drives a live session, in which each choice can fill,
 * lock or clear other fields. The dates 2025-01-26 and 2025-01-27 recur because the demands change
 * between these two days.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { HOME_STATE_OPTION } from '../../../records/values.ts';
import { applicationFor, fillIn } from '../../../testing/fill-in.ts';
import { chosen, issuesAt } from '../../../testing/issues.ts';
import { marriageRegistrationFormConfig } from '../index.ts';

/**
 * The answers are spread after the default of a single spouse and can therefore override it. The
 * date is added outside `chosen` because it is plain text, not a chosen option; without the
 * argument it stays undefined.
 */
const issuesOf = (subform: string, answers: Record<string, string>, dateOfMarriage?: string) =>
  issuesAt(marriageRegistrationFormConfig(), subform, {
    ...chosen({ marriageHasMultipleSpouse: 'no', ...answers }),
    dateOfMarriage,
  });

/**
 * Issues are compared as "id: message", so a new wording in the form has to be repeated here.
 */
const NO_CEREMONY = 'typeOfMarriageCeremony: Type of marriage ceremony is required';
const NO_PLACE = 'placeOfMarriage: Place of Marriage is required';
const NO_RELATION = 'anyPriorRelationBeforeMarriage: Any prior relation before marriage is required';
/**
 * The officiant's email is absent because leaving it out is no issue.
 */
const NO_OFFICIANT = [
  'customOfficiantName: Officiant name is required',
  'customOfficiantNumber: Contact No. of the Officiant is required',
  'customOfficiantAddress: Address of the Officiant is required',
];

test('the proof of the ceremony depends on its date and on who applies', () => {
  // Both subforms are checked in this order, which is why the officiant's issues stand last in the
  // expected lists.
  const dated = (date: string, answers: Record<string, string>) =>
    ['marriage-registration-details', 'religious-leader-details'].flatMap((subform) =>
      issuesOf(subform, answers, date),
    );
  // On the last day before the change nothing is asked about the officiant, and with no ceremony
  // chosen no proof is missing either.
  assert.deepEqual(dated('2025-01-26T10:00:00Z', {}), [NO_CEREMONY, NO_PLACE, NO_RELATION]);
  assert.deepEqual(dated('2025-01-27T10:00:00Z', {}), [NO_CEREMONY, NO_PLACE, NO_RELATION, ...NO_OFFICIANT]);

  const nikah = { typeOfMarriageCeremony: 'nikah' };
  const declares = { beforeCodeMarriageProofSelection: 'self-declare' };
  const single = { marriageApplicationSubmitted: 'singly' };
  // Each case changes the date, the ceremony, the kind of proof or the applicant. Before the
  // change the proof must first be chosen, then 'upload' asks for the certificate and
  // 'self-declare' for the declaration that fits the applicant. In the last case someone applies
  // singly without giving a reason, so none of the three declarations is demanded.
  const cases: [date: string, answers: Record<string, string>, missing: string[]][] = [
    [
      '2025-01-27T10:00:00Z',
      nikah,
      ['afterCodeMariageDocumentUpload: Self-Declaration for the Marriage Ceremony is required', ...NO_OFFICIANT],
    ],
    [
      '2025-01-26T10:00:00Z',
      nikah,
      ['beforeCodeMarriageProofSelection: Select either of the one for marriage ceremony is required'],
    ],
    [
      '2024-06-01T10:00:00Z',
      { ...nikah, beforeCodeMarriageProofSelection: 'upload' },
      ['beforeCodeMarriageDocumentUpload: Marriage Ceremony certificate is required'],
    ],
    [
      '2024-06-01T10:00:00Z',
      { typeOfMarriageCeremony: 'others', ...declares, marriageApplicationSubmitted: 'jointly' },
      [
        'otherNameCeremonyDetail: Name of the Marriage Ceremony is required',
        'otherNameSelfDeclarationDocument: Self-Declaration for marriage ceremony is required',
      ],
    ],
    [
      '2009-06-01T10:00:00Z',
      { typeOfMarriageCeremony: 'patkon', ...declares, ...single, marriageApplyingSinglyReason: 'widow' },
      ['patkonSelfDeclareWidow: Self-Declaration for patkon ceremony is required'],
    ],
    [
      '2024-06-01T10:00:00Z',
      { typeOfMarriageCeremony: 'saptapadi', ...declares, ...single, marriageApplyingSinglyReason: 'annulled' },
      ['beforeCodeSelfDeclarationSaptapadiDivorceeAnnulled: Self-Declaration for Saptapadi ceremony is required'],
    ],
    ['2024-06-01T10:00:00Z', { ...nikah, ...declares, ...single }, []],
  ];
  for (const [date, answers, missing] of cases) {
    // No case answers the place or the prior relation, so these two issues would turn up each
    // time. A missing ceremony is not filtered out and would still make a case fail.
    const found = dated(date, answers).filter((issue) => issue !== NO_PLACE && issue !== NO_RELATION);
    assert.deepEqual(found, missing);
  }
});

test('a place within the state fixes the State, one outside leaves it open', async () => {
  const session = await applicationFor(marriageRegistrationFormConfig(), {
    marriageHasMultipleSpouse: 'no',
    placeOfMarriage: 'veldoria',
  });
  // A function, so that each assertion looks the field up anew after the answers have changed.
  const state = () => session.field('marriagePlaceVD')!;
  assert.deepEqual([state().value, state().disabled], [HOME_STATE_OPTION, true]);

  // These answers give the switch to 'other' something to clear.
  await fillIn(session, { marriagePlaceVDDistrict: '1', marriagePlaceVDTehsil: '1', marriagePlaceVDArea: 'AR03' });
  await session.choose('placeOfMarriage', 'other');
  assert.deepEqual([state().value, state().disabled], [undefined, false]);
  assert.deepEqual(
    (await session.options('marriagePlaceVD')).map(({ value }) => value),
    ['ST05'],
  );
  // The District loses its value, while the Area is gone as a field.
  assert.equal(session.values.marriagePlaceVDDistrict, undefined);
  assert.equal(session.field('marriagePlaceVDArea'), undefined);

  // This choice locks the place itself, and the State along with it, since `decidesJurisdiction`
  // is one of the two conditions that disable the State.
  await session.choose('marriageSubRegistrarSelection', 'place-of-marriage-with-in-veldoria');
  assert.equal(session.field('placeOfMarriage')?.disabled, true);
  assert.equal(state().disabled, true);
});

test('the photos follow the law that the couple married under', () => {
  const cases: [date: string | undefined, photo: string[]][] = [
    ['2025-01-26T10:00:00Z', ['couplePhoto: Couple Photograph is required']],
    ['2025-01-27T10:00:00Z', ['weddingCouplePhoto: Wedding Photo of the Couple is required']],
    // Who gives no date counts as married today.
    [undefined, ['weddingCouplePhoto: Wedding Photo of the Couple is required']],
  ];
  // These two are missing whatever the date and come before the photo of the couple.
  const spouses = ['wifePhoto: Wife photo is required', 'husbandPhoto: Husband photo is required'];
  for (const [date, photo] of cases) assert.deepEqual(issuesOf('documents', {}, date), [...spouses, ...photo]);
});
