/*
 * Drives the whole complaint form through its config, once as a filling session and otherwise
 * directly through its validation schema. A single complete complaint against individuals is the
 * starting point: the first test switches its kind and looks at what is left, the second overlays
 * one change at a time and compares the messages. The last test starts from a small complaint
 * against a registrar and checks the format of single answers. Expected issues are arrays, so
 * their order is tested as well as their text.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { FormValues } from '../../form-model/types.ts';
import { applicationFor, fillIn } from '../../testing/fill-in.ts';
import { chosen, issuesIn } from '../../testing/issues.ts';
import { complaintFormConfig } from './index.ts';

const complaint = complaintFormConfig();
/**
 * Answers both the supporting document and the passport upload; a MIME type alone is enough for
 * neither to raise an issue.
 */
const paper = { mimeType: 'application/pdf' };

/**
 * A complete complaint that raises no issue, which the cases below rely on: a message they see
 * must come from their own change. It takes particular branches, namely nationality '97', which
 * asks for a category, a permanent address in area AR02 with a ward, an individual in area AR03
 * with a cantonment, and a marriage registered on 2025-01-27. Keys such as
 * `complainentMobileNumber` must keep their spelling, because answers are matched to fields by id.
 */
const againstIndividuals = {
  typeOfComplaint: 'individual',
  complainantAadhaarConsent: true,
  complainantAadhaarNumber: {},
  complainantNationality: '97',
  complainantCategory: 'general',
  complainantReligion: 'other',
  complainantSpecifyReligion: 'Bahai',
  complainentMobileNumber: '9876543210',
  complainentRelationshipWithParties: 'friend',
  whetherResidentOfVeldoria: 'yes',
  complainantPresentAddressState: 'ST05',
  complainantPresentAddressDistrictVD: '1',
  complainantPresentAddressTehsilVD: '1',
  complainantPresentAddressFullAddressVD: '5 Mall Road',
  complainantPermanentAddressDistrictVD: '1',
  complainantPermanentAddressTehsilVD: '1',
  complainantPermanentAddressAreaVD: 'AR02',
  complainantPermanentAddressVDMunicipal: 'UID03',
  complainantPermanentAddressVDNagarNigam: '1',
  complainantPermanentAddressVDMunicipalWardNumber: '12',
  complainantPermanentAddressFullAddressVD: '7 Mall Road',
  complainInRelationOf: 'application-for-registration-of-marriage',
  specifyMarriageComplaintType: 'marriageRegistration',
  dateOfMarriageRegistration: '2025-01-27',
  marriageAfterCommencementOfCodeSpecifyTypeOfComplaint: 'forgedDocument',
  detailedDescription: 'The certificate is forged.',
  uploadSupportingDocument: paper,
  individualDetails: [
    {
      individualName: 'Ram Singh',
      individualGender: 'male',
      individualMobileNumber: '9876543211',
      individualAddressState: 'ST05',
      individualAddressDistrictVD: '1',
      individualAddressTehsilVD: '1',
      individualAddressAreaVD: 'AR03',
      individualOneAddressCantonmentVD: '1',
      individualOneAddressFullAddressVD: '9 Mall Road',
    },
  ],
  declarationOne: true,
  declarationTwo: true,
  declarationThree: true,
  declarationFour: true,
};

// Runs one session through three kinds in a row, so the second pass of the loop also shows that
// the answers given to the first officer kind are dropped.
test('a complaint of each kind can be filled in, and nothing of it survives a change of kind', async () => {
  const session = await applicationFor(complaint, againstIndividuals);
  // Without this check, the later comparisons could pass on a complaint that was never complete.
  assert.deepEqual(session.issues(), []);

  // Each row holds the value to choose, the steps expected between the first and the last, and the
  // one application id that kind demands.
  const kinds: [kind: string, steps: string[], applicationId: string][] = [
    ['complaint-against-registrar', ['complaint-against-officer'], 'inactionApplicationId'],
    ['compalint-against-action-registrar', ['complaint-against-action-of-officer'], 'actionApplicationId'],
  ];
  for (const [kind, steps, applicationId] of kinds) {
    await session.choose('typeOfComplaint', kind);
    // The comparison covers the order of the keys too. `individualDetails` stays as a key even for
    // the officer kinds, while the address, subject and declaration answers are gone.
    assert.deepEqual(Object.keys(session.values), ['typeOfComplaint', 'individualDetails']);
    // Steps whose condition fails drop out. For 'complaint-against-registrar' three remain:
    // details-of-complainant, complaint-against-officer and declaration.
    assert.deepEqual(
      session.steps.map(({ config }) => config.id),
      ['details-of-complainant', ...steps, 'declaration'],
    );
    // `declarationOne` has to come first: it is one of the required ids, and while one of those is
    // missing the other demands are not reported. Only after it is ticked does the missing
    // application id show up.
    await fillIn(session, { declarationOne: true });
    assert.deepEqual(
      session.issues().map(({ path }) => path),
      [applicationId],
    );
    // The computed key fills `inactionApplicationId` on the first pass and `actionApplicationId`
    // on the second, after which nothing else may be outstanding.
    await fillIn(session, { [applicationId]: 'HVN-1' });
    assert.deepEqual(session.issues(), []);
  }
});

// Checks the schema without a session, overlaying each change on the finished values, so a case
// can hold combinations as they might arrive from elsewhere.
test('a complaint against individuals lacks what its answers ask for', async () => {
  const { values } = await applicationFor(complaint, againstIndividuals);
  const [individual] = values.individualDetails as FormValues[];
  // Keeps the first individual intact and changes only a copy in second place. Issues must
  // therefore carry index 1, as in `individualDetails.1.inidividualWardNumber`, which shows that
  // entries are checked separately.
  const second = (answers: FormValues) => ({ individualDetails: [individual, { ...individual, ...answers }] });
  // Spreading an undefined value over the base overwrites the answer, so `none` removes it while
  // its key remains.
  const none = undefined;

  // Some rows mark edges. An empty `individualDetails` is reported but an undefined one is not. A
  // missing nationality is treated as a foreign one, asking for address of origin and passport but
  // not for category. A marriage dated 2025-01-26 asks for the ground before the Code, while
  // 2025-01-27 already falls under it, as does a missing date.
  const cases: [changed: FormValues, issues: string[]][] = [
    [{ complainantCategory: none }, ['complainantCategory: Category is required']],
    [
      { complainantNationality: none, complainantCategory: none },
      [
        'complainantNationality: Nationality is required',
        'complainantFullAddressOfCountryOrigin: Full Address of Country Origin is required',
        'complainantUploadPassport: Upload Passport is required',
      ],
    ],
    [
      { ...chosen({ complainantNationality: '5' }) },
      [
        'complainantFullAddressOfCountryOrigin: Full Address of Country Origin is required',
        'complainantUploadPassport: Upload Passport is required',
      ],
    ],
    [
      {
        ...chosen({ complainantNationality: '5' }),
        complainantFullAddressOfCountryOrigin: 'Elsewhere',
        complainantUploadPassport: paper,
      },
      [],
    ],
    [{ individualDetails: [] }, ['individualDetails: Details of individual are required']],
    [{ individualDetails: none }, []],
    [
      second({ individualOneAddressCantonmentVD: none }),
      ['individualDetails.1.individualOneAddressCantonmentVD: Cantonment is required'],
    ],
    [
      second(chosen({ individualAddressAreaVD: 'AR02', inidividualMunicipal: 'UID02' })),
      [
        'individualDetails.1.inidividualNagarPalika: Please select nagar palika',
        'individualDetails.1.inidividualWardNumber: Ward Number is required',
      ],
    ],
    [
      chosen({ whetherResidentOfVeldoria: 'no', complainentNonResidentState: 'ST05' }),
      [
        'complainentNonResidentDistrict: District is required',
        'complainentNonResidentTehsil: Tehsil is required',
        'complainentNonResidentFullAddress: Full Address is required',
      ],
    ],
    [chosen({ complainantPresentAddressState: 'ST34' }), ['complainantPresentAddressAreaVD: Area is required']],
    [
      { ...chosen({ complainantPermanentAddressAreaVD: 'AR01' }), complainantPermanentAddressFullAddressVD: none },
      [
        'complainantPermanentAddressBlockVD: Block is required',
        'complainantPermanentAddressGramPanchayatVD: Gram Panchayat is required',
        'complainantPermanentAddressVillageVD: Village is required',
        'complainantPermanentAddressFullAddressVD: Full Address is required',
      ],
    ],
    [
      { complainantPermanentAddressVDMunicipalWardNumber: none },
      ['complainantPermanentAddressVDMunicipalWardNumber: Ward Number is required'],
    ],
    [
      { dateOfMarriageRegistration: none, marriageAfterCommencementOfCodeSpecifyTypeOfComplaint: none },
      [
        'dateOfMarriageRegistration: Date of Marriage Registration is required',
        'marriageAfterCommencementOfCodeSpecifyTypeOfComplaint: Please specify the type of complaint',
      ],
    ],
    [
      { dateOfMarriageRegistration: '2025-01-26' },
      ['marriageBeforeCommencementOfCodeSpecifyTypeOfComplaint: Please specify the type of complaint'],
    ],
    [
      chosen({ specifyMarriageComplaintType: 'marriageAcknowledgement' }),
      ['specifyComplaintMarriageAcknowledgement: Please specify type of complaint for acknowledgement of marriage'],
    ],
    [
      {
        ...chosen({ complainInRelationOf: 'application-for-registration-of-divorce' }),
        finalDateOfDecree: '2025-01-27',
      },
      ['divorceAfterCommencementOfCodeSpecifyTypeOfComplaint: Please specify the type of complaint'],
    ],
    [
      {
        ...chosen({ complainInRelationOf: 'application-for-will' }),
        uploadSupportingDocument: none,
        declarationThree: none,
      },
      [
        'testamentaryTypeOfComplaint: Type of Complaint is required',
        'uploadSupportingDocument: Upload Supporting Document is required',
        'declarationThree: Declaration Three is required',
      ],
    ],
    [{ detailedDescription: none }, ['detailedDescription: Detailed Description is required']],
    // Without what must be there, nothing else is asked.
    [{ declarationOne: none, detailedDescription: none }, ['declarationOne: Checkbox is required']],
  ];
  for (const [changed, issues] of cases) {
    // The third argument labels a failure with the changed ids joined by commas, since the rows
    // have no names of their own.
    assert.deepEqual(
      issuesIn(complaint.validationSchema, { ...values, ...changed }),
      issues,
      Object.keys(changed).join(),
    );
  }
});

// Several ids here belong to other kinds than the one chosen, such as `actionApplicationId`, and
// their formats are still checked.
test('each answer has its own form, whatever the kind of complaint', () => {
  // Already complete for its kind, so a row's messages can only come from the one answer laid over
  // it.
  const answers = {
    ...chosen({ typeOfComplaint: 'complaint-against-registrar' }),
    inactionApplicationId: 'HVN-1',
    declarationOne: true,
  };
  const notNumeric = 'This field must contain only numeric characters';
  const notTenDigits = 'Mobile Number must be of 10 digits';
  // A row with no messages expects the answer to pass: ' Late.' is accepted for inaction, while
  // 'Late.' is refused for action because of the full stop. The mobile number rows separate two
  // checks: '12345' fails on length, '98765abcde' has ten characters and fails on digits, and
  // 'ab1' fails on both, digits first.
  const cases: [id: string, answer: unknown, ...messages: string[]][] = [
    ['declarationOne', undefined, 'Checkbox is required'],
    ['declarationOne', false, 'Checkbox is required'],
    ['complainantAadhaarConsent', false, 'Please provide your consent by checking the box for using Aadhaar.'],
    ['actionApplicationId', '', 'This field cannot start with whitespace'],
    ['complainentMobileNumber', '12345', notTenDigits],
    ['complainentMobileNumber', '98765abcde', notNumeric],
    ['complainentMobileNumber', 'ab1', notNumeric, notTenDigits],
    ['complainantPermanentAddressPinCodeVD', '2480011', 'PIN Code must be of 6 digits'],
    ['complainantPresentVDWardNumber', '1234567', 'Ward Number cannot exceed 6 characters'],
    ['inactionDetailedDescriptionOfComplaint', ' Late.'],
    [
      'actionDetailedDescriptionOfComplaint',
      'Late.',
      'This field cannot start with whitespace or contain special characters',
    ],
  ];
  for (const [id, answer, ...messages] of cases) {
    const issues = messages.map((message) => `${id}: ${message}`);
    // The computed key comes after the spread so that it wins, which matters for `declarationOne`,
    // already true in the base.
    assert.deepEqual(issuesIn(complaint.validationSchema, { ...answers, [id]: answer }), issues);
  }
});
