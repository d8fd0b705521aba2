import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { FormValues } from '../../../form-model/types.ts';
import { chosen, issuesOf } from '../../../testing/issues.ts';
import { registration } from '../variant.ts';
import { husband } from './husband.ts';
import { wife } from './wife.ts';

const { refineWifeDetailsSubform } = wife(registration);
const { refineHusbandDetailsSubform } = husband(registration);

/** Only the issues at fields whose ids hold the given word. */
const about = (word: string, issues: string[]) => issues.filter((issue) => issue.split(':')[0]!.includes(word));

test('the wife of one marriage must be described, whoever applies', () => {
  assert.deepEqual(issuesOf(refineWifeDetailsSubform, {}), []);
  assert.deepEqual(issuesOf(refineWifeDetailsSubform, chosen({ marriageHasMultipleSpouse: 'yes' })), []);
  assert.deepEqual(issuesOf(refineWifeDetailsSubform, chosen({ marriageHasMultipleSpouse: 'no' })), [
    'wifeName: Name of wife is required',
    'wifeBirthDate: Date of birth is required',
    'wifeAge: Age is required',
    'wifeGender: Gender is required',
    'wifeGuardianType: Guardian type is required',
    'wifeNationality: Nationality is required',
    'wifeReligion: Religion is required',
    'wifeState: State is required',
    'wifeTehsil: Tehsil is required',
    'wifeVDDistrict: District is required',
    'wifeVDFullAddress: Full address is required',
    'wifeMaritalRelationStatusAtMarriage: Wife previous relationship status is required',
  ]);
});

test('the husband must prove who he is only when he applies', () => {
  const cases: [FormValues, string[]][] = [
    [{}, ['husbandGender: Gender is required']],
    [chosen({ husbandGender: 'female' }), ['husbandGender: Husband gender cannot be female']],
    [
      chosen({ husbandGender: 'male', marriageApplicationSubmitted: 'jointly' }),
      [
        'husbandAadhaarConsentNotRegisterMarriage: Consent is required',
        'husbandAadhaarNumber: Aadhaar Number is required',
        'husbandAadhaarAddress: Full Address is required',
        'husbandAgeProofDocumentSelection: Age Proof is required',
      ],
    ],
  ];
  for (const [values, issues] of cases) assert.deepEqual(issuesOf(refineHusbandDetailsSubform, values), issues);
});
