/*
 * Checks the live-in statement form in two ways. Sessions filled by `applicationFor` show which
 * fields appear, which are locked and what a changed answer takes away, while `issuesIn` runs the
 * validation schema directly on plain answers. Small helpers build the answers of one partner and
 * are spread together into whole couples, whose statements must raise no issue. The remaining
 * tests change few answers and compare the exact outcome, often including its order.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ids } from '../../../form-kit/ids.ts';
import type { FormValues } from '../../../form-model/types.ts';
import { applicationFor, fillIn } from '../../../testing/fill-in.ts';
import { chosen, issuesIn } from '../../../testing/issues.ts';
import { liveIn } from '../../../testing/samples/live-in.ts';
import { liveInRelationshipFormConfig, liveInRelationshipUpdationFormConfig } from './index.ts';

/**
 * Built once and shared by the tests; answers live in the sessions or in the objects handed to the
 * schema, so the tests do not pass answers on to each other.
 */
const statement = liveInRelationshipFormConfig();
/**
 * Uploads are represented by their type alone: documents are PDFs, and the partners' photos are
 * PNG images.
 */
const paper = { mimeType: 'application/pdf' };
const picture = { mimeType: 'image/png' };
/**
 * Born on 1 January twenty years before the current year, so the partner is 20 on whichever day
 * the test runs, and thus below 21. A fixed date would pass that age in time.
 */
const young = { dob: `${new Date().getFullYear() - 20}-01-01` };

/**
 * Takes the capitalised word because most of these ids carry it in the middle. `resident('Man')`
 * gives `liveInResidentMan` and `liveInSelectPermanentResidencyManProof`, but
 * `manUploadDomicileCertificate` starts with it in lower case.
 */
const resident = (person: 'Woman' | 'Man') => ({
  [`liveInResident${person}`]: 'category-1',
  [`liveInSelectPermanentResidency${person}Proof`]: 'domicile',
  [`${person.toLowerCase()}UploadDomicileCertificate`]: paper,
});

/**
 * `identity` is spread into the Aadhaar answer beside the gender. `partner('man', young)` thereby
 * gets a date of birth that makes him need a guardian; nothing about guardians is answered here,
 * so the caller has to add it.
 */
const partner = (person: 'woman' | 'man', identity: FormValues = {}) => ({
  [`${person}AadhaarConsent`]: true,
  [`${person}AadhaarNumber`]: { gender: person === 'woman' ? 'F' : 'M', ...identity },
  [`${person}AgeProofDocumentSelection`]: 'passport',
  [`${person}AgeProofDocument`]: paper,
  [`${person}PreviousRelationshipStatus`]: 'never-married',
  [`${person}MobileNumber`]: '9876543210',
  [`${person}Photo`]: picture,
});
/**
 * Adds the guardian answers for a partner of 21 or more. A young partner starts from `partner`
 * instead and answers the questions for those below 21.
 */
const adult = (person: 'woman' | 'man') => ({
  ...partner(person),
  [`${person}GuardianTypeAbove21`]: 'parents',
  [`${person}MotherName`]: 'Lata',
  [`${person}FatherName`]: 'Mohan',
});

/**
 * Sets no nationality: for a resident the form writes it, and for others `permanentElsewhere`
 * supplies it.
 */
const indian = (person: 'woman' | 'man') => ({ [`${person}Religion`]: 'hinduism', [`${person}Category`]: 'general' });
/**
 * Gives the address in the country of origin and an extract of the passport in place of a category
 * and a permanent address.
 */
const foreigner = (person: 'woman' | 'man') => ({
  [`${person}Nationality`]: '5',
  [`${person}FullAddressOfCountryOrigin`]: '1 High Street',
  [`${person}UploadExtractOfPassport`]: paper,
  [`${person}Religion`]: 'christianity',
});

/**
 * Both ids are passed in because their spelling differs between addresses and cannot be derived
 * from one another.
 */
const station = (type: string, policeStation: string) => ({ [type]: 'police-station', [policeStation]: '1' });
/** Below the home state, which nobody has to choose. */
const permanentAtHome = (person: 'woman' | 'man') => ({
  [`${person}PermanentVDDistrict`]: '1',
  [`${person}PermanentTehsil`]: '1',
  [`${person}PermanentArea`]: 'AR03',
  [`${person}PermanentVdCantonmentBoard`]: '1',
  [`${person}PermanentVDFullAddress`]: '7 Mall Road',
  ...station(`${person}VdPermanentPoliceStationType`, `${person}VdPermanentPoliceStation`),
});

/**
 * Somebody who is not a resident has nothing filled in by the form, so nationality and State are
 * answered here. Unlike at home, no area or cantonment board is given for this State.
 */
const permanentElsewhere = (person: 'woman' | 'man') => ({
  [`${person}Nationality`]: '97',
  [`${person}PermanentState`]: 'ST05',
  [`${person}PermanentVDDistrict`]: '1',
  [`${person}PermanentTehsil`]: '1',
  [`${person}PermanentVDFullAddress`]: '5 Mall Road',
  ...station(`${person}VdPermanentPoliceStationType`, `${person}VdPermanentPoliceStation`),
});

/**
 * Adds the declarations that depend on the couple to the five used for all the couples below:
 * `declared(6, 7)` ticks 1, 2, 3, 4, 13, 6 and 7.
 */
const declared = (...numbers: number[]) =>
  Object.fromEntries([1, 2, 3, 4, 13, ...numbers].map((number) => [`declaration${number}`, true]));

/**
 * Each key completes a test title. The couples cover a shared household within and outside the
 * home state, an intended one outside it, and no household at all. What the form writes by itself
 * is left out, such as `sharedHouseVDState` for the first couple.
 */
const couples: Record<string, FormValues> = {
  'that lives in a house of his parents, she a foreigner': {
    liveInStatus: 'already-in-live-in-relationship',
    registrationType: 'within-vd',
    partnerResidentOfWithinVeldoria: 'man',
    ...resident('Man'),
    ...adult('woman'),
    ...foreigner('woman'),
    ...adult('man'),
    ...indian('man'),
    ...permanentAtHome('man'),
    liveInEntryDate: '2026-04-20',
    sharedHouseVDDistrict: '1',
    sharedHouseVDTehsil: '1',
    sharedHouseVDArea: 'AR03',
    sharedHouseVDCantonmentBoard: '1',
    sharedHouseVDFullAddress: '7 Mall Road',
    ...station('sharedHouseVDPoliceStationType', 'sharedHouseVDPoliceStation'),
    sharedHouseVDOwnershipStatus: 'owned',
    sharedHouseVDOwnStatus: 'parents',
    sharedHouseVDOwnParentSelect: 'man',
    sharedHouseVDOwnProofSelect: 'utility-company-bill',
    sharedHouseVDOwnProof: paper,
    isAnyChildrenOfPartner: 'no',
    anyPriorRelationOfLiveIn: 'no',
    ...declared(6),
  },
  'that rents a flat in another State, he below 21': {
    liveInStatus: 'already-in-live-in-relationship',
    registrationType: 'outside-vd',
    partnerResidentOfOutsideVeldoria: 'both',
    ...resident('Woman'),
    ...resident('Man'),
    ...adult('woman'),
    ...indian('woman'),
    ...permanentAtHome('woman'),
    ...partner('man', young),
    manGuardianTypeBelow21: 'legal-guardian',
    guardianDetailsManBelow21: [{ manGuardianAadhaarName: 'Hari' }],
    ...indian('man'),
    ...permanentAtHome('man'),
    womanParentAadhaarName: 'Lata',
    womanParentAadhaarMobile: '9876543210',
    womanParentAadhaarAddress: '4 Fort Road',
    manGuardianDetails: [
      {
        manGuardianAadhaarName: 'Hari',
        manGuardianAadhaarMobile: '9876543210',
        manGuardianAadhaarAddress: '4 Fort Road',
      },
    ],
    liveInEntryDateOutsideVd: '2026-04-20',
    sharedHouseOtherState: 'ST05',
    sharedHouseOtherDistrict: '1',
    sharedHouseOtherTehsil: '1',
    sharedHouseOtherCity: 'Surajgarh',
    sharedHouseOtherFullAddress: '9 Fort Road',
    ...station('sharedHouseOtherPoliceStationType', 'sharedHouseOtherPoliceStation'),
    sharedHouseOtherOwnershipStatus: 'rented',
    sharedHouseOtherOwnerName: 'Prakash',
    sharedHouseOtherRentMobile: '9876543210',
    sharedHouseOtherRentProofSelect: 'rwa-bill',
    sharedHouseOtherRentProof: paper,
    sharedHouseOtherRentDoc: paper,
    isAnyChildrenOfPartner: 'no',
    anyPriorRelationOfLiveIn: 'no',
    ...declared(6, 7),
  },
  'that intends to live in a house in another State, cousins whose custom permits it': {
    liveInStatus: 'intending-live-in-relationship',
    registrationType: 'outside-vd',
    partnerResidentOfOutsideVeldoria: 'woman',
    ...resident('Woman'),
    intendSharedHouseOwnershipStatus: 'owned',
    ...adult('woman'),
    ...indian('woman'),
    ...permanentAtHome('woman'),
    ...adult('man'),
    ...permanentElsewhere('man'),
    ...indian('man'),
    intendOutsideSharedHouseVDOwnStatus: 'sibling',
    intendOutsideSharedHouseVDOwnSiblingSelect: 'man',
    intendOutsideSharedHouseVDOwnProofSelect: 'rwa-bill',
    intendOutsideSharedHouseVDOwnProof: paper,
    intendedOutsideSharedHouseVDState: 'ST05',
    intentedOutsideSharedHouseVDDistrict: '1',
    intentedOutsideShareHouseVDTehsil: '1',
    intendedOutsideSharedHouseCityTown: 'Surajgarh',
    intendedOutsideSharedHouseVDFullAddress: '9 Fort Road',
    ...station('intentedOutsideSharedHouseSelectVDPsOrPc', 'intendedOutsideSharedHouseVDPoliceStation'),
    isAnyChildrenOfPartner: 'no',
    prospectivePartnerRelation: 'yes',
    specifyRelationship: 'Cousins',
    associatedWithAnyProvidedRelation1: 'yes',
    prohibitedRelationshipCheckBox: true,
    customProof: paper,
    ...declared(6),
  },
  'that has no place to live yet, and no resident': {
    liveInStatus: 'intending-live-in-relationship',
    registrationType: 'within-vd',
    partnerResidentOfWithinVeldoria: 'none',
    intendSharedHouseOwnershipStatus: 'no-place',
    ...adult('woman'),
    ...permanentElsewhere('woman'),
    ...indian('woman'),
    ...adult('man'),
    ...foreigner('man'),
    isAnyChildrenOfPartner: 'no',
    prospectivePartnerRelation: 'no',
    ...declared(8, 10, 11, 12),
  },
};

// One test per couple, so that a failure names the couple concerned.
for (const [which, answers] of Object.entries(couples)) {
  test(`a statement by a couple ${which}`, async () => {
    const session = await applicationFor(statement, answers);
    assert.deepEqual(session.issues(), []);
  });
}

test('each list of guardians has its own rule for their names', () => {
  // The last column holds which of the two names tried below are refused, one with an apostrophe
  // and one with a leading space. The lists differ on purpose in this table:
  // `guardianDetailsWomanBelow21` refuses both, `guardianDetailsWomanAbove21` neither, and four of
  // them at most the space.
  const lists: [list: string, name: string, refused: string[]][] = [
    ['guardianDetailsWomanAbove21', 'womanGuardianName', []],
    ['guardianDetailsWomanBelow21', 'womanGuardianAadhaarName', ["O'Neil", ' Hari']],
    ['womanGuardianDetails', 'womanGuardianAadhaarName', [' Hari']],
    ['guardianDetailsManAbove21', 'manGuardianName', [' Hari']],
    ['guardianDetailsManBelow21', 'manGuardianAadhaarName', []],
    ['manGuardianDetails', 'manGuardianAadhaarName', [' Hari']],
  ];
  for (const [list, name, refused] of lists) {
    // These answers lack nearly everything else, so other issues are expected as well. Just those
    // whose path starts with the list count, and no list's name is the beginning of another's.
    const isRefused = (typed: string) =>
      issuesIn(statement.validationSchema, { [list]: [{ [name]: typed }] }).some((issue) => issue.startsWith(list));
    // Filtering keeps the order in which the names are tried, so `refused` has to list the
    // apostrophe before the space.
    assert.deepEqual(["O'Neil", ' Hari'].filter(isRefused), refused, list);
  }
});

/** What is wrong in the sample couple's statement with these choices and other answers. */
const issuesWith = (options: Record<string, string>, others: FormValues = {}) =>
  issuesIn(statement.validationSchema, { ...liveIn, ...chosen(options), ...others });

/**
 * Sets the answers to undefined, which removes them from the sample when spread over it.
 */
const without = (words: string[]): FormValues => Object.fromEntries(words.map((id) => [id, undefined]));
/**
 * An annulment known by its judgment number and passed by the Supreme Court. The case using it
 * adds a mode and a date of nullity, as if the details had been given by hand earlier.
 */
const judgement = {
  womanPreviousRelationshipStatus: 'marriage-annulled',
  womanAnnulledSelection: 'judgment-number',
  womanSpecifyCourtWhereNullityPassed: 'supreme-court',
};

test('what is demanded follows the answers, in the order in which they were agreed', () => {
  // An issue reads as the path, a colon and the message. The comparison includes order and
  // repetition, so moving a rule within `asks` in `index.ts`, or merging two that report the same
  // field, can fail a case here even if the same fields are demanded.
  const cases: [issues: string[], expected: string[]][] = [
    [
      issuesWith({ partnerResidentOfWithinVeldoria: 'both' }, without(ids`liveInResidentWoman liveInResidentMan`)),
      [
        'liveInResidentWoman: Please select the category of residency',
        'liveInResidentMan: Please select the category of residency',
      ],
    ],
    // She is asked for the tenancy first, he for the agreement.
    [
      issuesWith({
        liveInResidentWoman: 'category-4',
        liveInSelectPermanentResidencyWomanProofNotLessOneYear: 'rent',
        liveInSelectPermanentResidencyManProofNotLessOneYear: 'rent',
      }),
      [
        'womanResidencyTenantProofSelection: Residency details is required',
        'womanResidencyRentAgreement: Rent Agreement is required',
        'manResidencyRentAgreement: Rent Agreement is required',
        'manResidencyTenantProofSelection: Residency details is required',
      ],
    ],
    // A case that was described by hand before it went to the Supreme Court is asked for twice.
    [
      issuesWith(
        { ...judgement, womanNullityModeSelection: 'providing-details-of-nullity' },
        { womanDateOfNullityOfMarriage: '2025-05-01T00:00:00.000Z' },
      ),
      [
        'womanNullitySupremeCourtNameSelection: Supreme court name is required',
        'womanAnnulledCaseNumber: Case number is required',
        'womanAnnulledDiaryNumber: Diary number is required',
        'womanAnnulledDocument: Please upload the document',
        'womanNullityStateSelection: State is required',
        'womanAnnulledCaseNumber: Case number is required',
        'womanAnnulledDocument: Please upload the document',
      ],
    ],
    [
      issuesWith({ manPermanentArea: 'AR02', manPermanentMunicipalArea: 'UID03' }),
      ['manPermanentVdNagarNigam: Nagar Nigam required', 'manPermanentVdWard: Ward is required'],
    ],
    [
      issuesWith({ sharedHouseVDOwnershipStatus: 'rented', sharedHouseVDRentProofSelect: 'utility-company-bill' }),
      [
        'sharedHouseVdTenantProofSelection: Tenant proof is required',
        'sharedHouseVDRentProof: Rent proof is required',
        'sharedHouseVDRentDoc: Rent proof is required',
      ],
    ],
    [
      issuesWith(
        {},
        { childrenDetailsOfPartners: [{}, chosen({ partnerAnyChildC3: 'born-in-live-in-relationship' })] },
      ),
      [
        'childrenDetailsOfPartners.0.partnerAnyChildC3: Please select the which partner have children',
        'childrenDetailsOfPartners.1.partnerChildBeforeAdoptOrBorn: Please select wether children is adopted or born',
      ],
    ],
    [
      issuesWith({ intendSharedHouseOwnershipStatus: 'rented' }, { declaration7: undefined }),
      ids`declaration12 declaration11 declaration10 declaration9 declaration7`.map(
        (id) => `${id}: Please select the declaration`,
      ),
    ],
    // Without an answer that is always there nobody hears of the others.
    [issuesWith({}, { womanMotherName: undefined, manPhoto: undefined }), ['manPhoto: This is required']],
  ];
  for (const [issues, expected] of cases) assert.deepEqual(issues, expected);
});

test('another resident takes away what hung on the one before, and keeps the rest', async () => {
  // What is kept is found by filtering this list, so the expected ids below have to follow its
  // order.
  const facts = ids`
    womanNationality womanPermanentState womanPermanentVDFullAddress liveInResidentWoman womanUploadDomicileCertificate
    manNationality manPermanentState liveInResidentMan manUploadDomicileCertificate womanReligion`;
  // Within the home state, choosing the woman resets the permanent addresses, so her full address
  // goes while her State is written again. Outside it nothing is reset: when the man is chosen,
  // her full address stays, her State and nationality go, and he loses his residency category but
  // keeps his certificate.
  const cases: [question: string, answer: string, kept: string[]][] = [
    [
      'partnerResidentOfWithinVeldoria',
      'woman',
      ids`womanNationality womanPermanentState liveInResidentWoman womanUploadDomicileCertificate womanReligion`,
    ],
    ['partnerResidentOfWithinVeldoria', 'none', ids`womanReligion`],
    [
      'partnerResidentOfOutsideVeldoria',
      'man',
      ids`womanPermanentVDFullAddress manNationality manPermanentState manUploadDomicileCertificate womanReligion`,
    ],
  ];
  for (const [question, answer, kept] of cases) {
    // Starts with both partners as residents, so that nationality and State are filled in for both
    // and there is something to lose. The location has to match the question, as each of the two
    // questions belongs to one location.
    const session = await applicationFor(statement, {
      liveInStatus: 'already-in-live-in-relationship',
      registrationType: question === 'partnerResidentOfWithinVeldoria' ? 'within-vd' : 'outside-vd',
      [question]: 'both',
      ...resident('Woman'),
      ...resident('Man'),
      womanPermanentVDFullAddress: '7 Mall Road',
      womanReligion: 'hinduism',
    });
    await session.choose(question, answer);
    // Compares what still has a value after the change; the question and the answer form the
    // message, since the three cases share one test.
    assert.deepEqual(
      facts.filter((id) => session.values[id] !== undefined),
      kept,
      `${question} ${answer}`,
    );
  }
});

test('where a resident has a permanent address is fixed, until somebody else is the resident', async () => {
  const session = await applicationFor(statement, {
    liveInStatus: 'already-in-live-in-relationship',
    registrationType: 'within-vd',
    partnerResidentOfWithinVeldoria: 'woman',
    womanPermanentVDDistrict: '1',
  });
  // Gives a pair of value and lock for each of the five fields. A field that is not in the form
  // has no lock state, so undefined in second place tells a hidden field from an empty one that
  // can be edited.
  const given = () =>
    ['womanNationality', 'womanPermanentState', 'womanPermanentVDDistrict', 'manNationality', 'manPermanentState'].map(
      (id) => [(session.values[id] as { value: string } | undefined)?.value, session.field(id)?.disabled],
    );
  const free = [undefined, false];
  const hidden = [undefined, undefined];
  // The woman's nationality and State are filled in and locked, while her district stays editable.
  // The man may choose his nationality, and until he has, his State is not asked for.
  assert.deepEqual(given(), [['97', true], ['ST34', true], ['1', false], free, hidden]);
  await session.choose('partnerResidentOfWithinVeldoria', 'man');
  // The picture is mirrored: her nationality is open again and her State and district are gone,
  // while he now has the locked pair.
  assert.deepEqual(given(), [free, hidden, hidden, ['97', true], ['ST34', true]]);
});

test('the declarations follow what is said of the intended household at last', async () => {
  const session = await applicationFor(statement, {
    liveInStatus: 'intending-live-in-relationship',
    registrationType: 'within-vd',
    partnerResidentOfWithinVeldoria: 'none',
    intendSharedHouseOwnershipStatus: 'rented',
    ...partner('woman'),
    ...partner('man'),
  });
  // Three declarations that tell the households apart: with a rented one 8 and 10 are asked for,
  // with an owned one 6 alone of the three.
  const asked = () => [6, 8, 10].map((number) => session.field(`declaration${number}`) !== undefined);
  assert.deepEqual(asked(), [false, true, true]);
  await session.choose('intendSharedHouseOwnershipStatus', 'owned');
  assert.deepEqual(asked(), [true, false, false]);
  // Depends on the ownership answer being copied into the subform's own field after the reset.
  // Without the copy the subform would not know that the household is owned.
  assert(session.field('intendSharedHouseVDOwnStatus'), 'the household is asked about as an owned one');
});

test('customary law ends no marriage any more since the Code was enacted', async () => {
  const session = await applicationFor(statement, { womanPreviousRelationshipStatus: 'divorcee' });
  // Two neighbouring days mark the boundary: a divorce dated 8 November 2024 is still asked how
  // the marriage was dissolved, and one dated a day later gets the other question.
  for (const [date, question] of [
    ['2024-11-08', 'womanMarriageDissolvedThrough'],
    ['2024-11-09', 'womanDivorceSelection'],
  ] as const) {
    // Both dates go into the same session, so the second round also shows that the earlier
    // question disappears when the date moves on.
    await fillIn(session, { womanDateOfDivorce: date });
    const asked = ['womanMarriageDissolvedThrough', 'womanDivorceSelection'].filter((id) => session.field(id));
    assert.deepEqual(asked, [question], date);
  }
});

test('a registered statement can be corrected, whatever was stored of its children', () => {
  const { validationSchema } = liveInRelationshipUpdationFormConfig();
  const [child] = liveIn.childrenDetailsOfPartners;
  // Answers that do not apply to a child can be stored as null instead of being absent; the
  // correction form has to accept them, or the statement could not be corrected at all.
  const emptied = { ...child, partnerCaraAdoptionChildName: null, partnerBornAllDetailsDateOfBirth: null };
  assert.deepEqual(issuesIn(validationSchema, { ...liveIn, childrenDetailsOfPartners: [emptied] }), []);
});

test('the guardians of a young partner are named on two pages, each of which asks in its own words', async () => {
  // Her date of birth puts her below 21, which also brings up the parents' step. Each list gets
  // one empty entry, so that there is a first row whose field can be looked up.
  const session = await applicationFor(statement, {
    womanAadhaarNumber: young,
    womanGuardianTypeBelow21: 'legal-guardian',
    guardianDetailsWomanBelow21: [{}],
    womanGuardianDetails: [{}],
  });
  const asked = ['guardianDetailsWomanBelow21', 'womanGuardianDetails'].map(
    (list) => session.field(`${list}.0.womanGuardianAadhaarName`)?.config.name.en,
  );
  // The first wording comes from the change made to the woman's details in `index.ts`; the second
  // shows that this change does not spread to the field with the same id on the parents' page.
  assert.deepEqual(asked, ["Legal Guardian's name as per her / his Aadhaar", 'Name of the Legal Guardian']);
});
