/*
 * Sends odd requests to the schemas of real services in the catalogue and looks for the issue that
 * must come back. The requests hold what a form would not offer: unknown options, huge numbers and
 * lists, invisible signs, empty places in a list. Beyond the right message, the cases show that
 * the schema answers such input with issues and doesn't throw. They rest on the field ids, slugs
 * and messages of those services, so rewording a message there means changing it here.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { serviceConfigs } from '../catalogue.ts';
import type { FormValues } from '../form-model/types.ts';
import { chosen, issuesIn } from '../testing/issues.ts';

/**
 * A slug that the catalogue lacks ends in a TypeError here, not in an empty list, so a renamed
 * service can't pass unnoticed.
 */
const issues = (slug: string, request: unknown) => issuesIn(serviceConfigs[slug]!.validationSchema, request);

test('whatever is no application is refused', () => {
  for (const slug of Object.keys(serviceConfigs)) {
    for (const request of [undefined, null, 'text', 1, []]) assert.notDeepEqual(issues(slug, request), [], slug);
  }
});

/**
 * The number of wives stays at 2 however many entries are passed, so a test can send a list that
 * doesn't match it.
 */
const wives = (...polyandryWivesDetails: unknown[]): FormValues => ({
  ...chosen({ marriageHasMultipleSpouse: 'yes' }),
  specifyMultipleSpouseNumber: 2,
  polyandryWivesDetails,
});

test('requests that no portal makes get no further than those that it makes', () => {
  // The typed Aadhaar number is valid by its kind, so the complaint comes at the name that it
  // leaves empty. "constructor" is found on every plain object, and a table asked by it would give
  // a function in place of undefined. The 33,000 wives have to be stopped by the limit of 500
  // before their entries are looked into. For the empty place among the children the expected
  // issue lies at another field: the null has to be got past without an exception.
  const cases: [what: string, slug: string, request: FormValues, issue: string][] = [
    [
      'a typed Aadhaar number identifies nobody',
      'application-for-revocation-registration',
      { revokeReviveTestatorAadhaarNumber: '123412341234' },
      'revokeReviveTestatorName: Testator Name is Required.',
    ],
    [
      'a choice that nobody offers',
      'application-for-registration-of-marriage',
      chosen({ marriageHasMultipleSpouse: 'Yes' }),
      'marriageHasMultipleSpouse: Please choose one of the options',
    ],
    [
      'an applicant who is neither wife nor husband',
      'application-for-registration-of-marriage',
      chosen({ marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'x' }),
      'whoIsApplyingForMarriageService: Please choose one of the options',
    ],
    [
      'as many wives as fill the memory',
      'application-for-registration-of-marriage',
      chosen({
        ...{ marriageHasMultipleSpouse: 'yes', specifyMultipleSpouseNumber: '4000000000' },
        ...{ marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'wife' },
      }),
      'specifyMultipleSpouseNumber: Please choose one of the options',
    ],
    [
      'a kind of legatee that only JavaScript knows',
      'application-for-will',
      {
        ...chosen({ registrationType: 'filling-out-a-detailed-form', doesTheTestatorHasAnyOthersEstate: 'yes' }),
        detailsOfLegatees: [chosen({ typeOfLegatee: 'constructor' })],
        othersEstate: [{ otherEstateLegateeSelection: [1] }],
      },
      'othersEstate.0.otherEstateLegateeSelection: Please choose one of the options',
    ],
    [
      'a household that is neither owned nor rented',
      'application-for-live-in-relationship',
      chosen({
        ...{ liveInStatus: 'intending-live-in-relationship', registrationType: 'within-vd' },
        ...{ intendSharedHouseOwnershipStatus: 'owned', intendSharedHouseVDOwnershipStatusC3: 'no-place' },
      }),
      'intendSharedHouseVDOwnershipStatusC3: Please choose one of the options',
    ],
    [
      'a text that databases refuse',
      'application-for-complaints',
      { complainantFatherOrHusbandName: 'Hari\u0000' },
      'complainantFatherOrHusbandName: Please type this again: it holds signs that nobody can see',
    ],
    [
      'a name in which nothing can be seen',
      'application-for-registration-of-marriage',
      { ...chosen({ marriageHasMultipleSpouse: 'no' }), wifeName: '\u200b ' },
      'wifeName: Name of wife is required',
    ],
    [
      'more wives than anybody has',
      'application-for-registration-of-marriage',
      wives(...Array(33_000).fill({})),
      'polyandryWivesDetails: There can be at most 500 entries',
    ],
    [
      'an empty place among the children',
      'application-for-live-in-relationship',
      { childrenDetailsOfPartners: [null] },
      'registrationType: This is required',
    ],
  ];
  for (const [what, slug, request, issue] of cases) {
    const found = issues(slug, request);
    // These requests answer only a few questions, so other issues may stand beside the expected
    // one. The message lists all that were found.
    assert.ok(found.includes(issue), `${what}: ${found.join('\n')}`);
  }
});
