import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { FormValues } from '../../form-model/types.ts';
import { applicationFor, fillIn } from '../../testing/fill-in.ts';
import { chosen, issuesIn } from '../../testing/issues.ts';
import { dataAccessFormConfig } from './index.ts';

const dataAccess = dataAccessFormConfig();
const none = undefined;

const openAccess = {
  selectRequestCategory: 'openAccess',
  typeOfReport: 'obtainCertifiedExtract',
  subRegistrarPresentVdDistrict: '1',
  subRegistrarPresentVdTehsil: '1',
  subRegistrarPresentVdArea: 'AR02',
  subRegistrarPresentVDMunicipal: 'UID02',
  subRegistrarPresentVDNagarPalika: '1',
  subRegistrarPresentVDWardNumber: '1',
  selectServiceForOpenAccess: 'application-for-will',
  informationCategoryWillServiceOpenAccess: 'ALL',
  reportRange: 'date-range',
  fromReportDate: '2025-02-01',
  toReportDate: '2025-02-01',
  reportType: 'GRAM_PANCHAYAT',
  district: '1',
  block: '1',
  gramPanchayat: '1',
  commonIDeclaration: true,
};

const restrictedAccess = {
  selectRequestCategory: 'restrictedAccess',
  typeOfReport: 'generateReportWithoutDSC',
  womanRestrictedAccessAadhaarConsent: true,
  womanRestrictedAccessAadhaarNumber: '999999990019',
  womanRestrictedAccessName: 'Asha',
  womanRestrictedAccessMobileNumber: '9876543210',
  manRestrictedAccessAadhaarConsent: true,
  manRestrictedAccessAadhaarNumber: '999999990027',
  manRestrictedAccessName: 'Ram',
  manRestrictedAccessMobileNumber: '9876543211',
  selectCategoryForRestrictedAccess: ['religion', 'category'],
  selectPartner: ['woman'],
  commonWeDeclaration: true,
};

test('a request of each kind can be filled in', async () => {
  const session = await applicationFor(dataAccess, openAccess);
  assert.deepEqual(session.issues(), []);

  await fillIn(session, restrictedAccess);
  assert.deepEqual(session.issues(), []);
  assert.ok(!('subRegistrarPresentVdDistrict' in session.values));
});

test('services without lower levels are counted by district only', async () => {
  const session = await applicationFor(dataAccess, openAccess);
  assert.equal((await session.options('reportType')).length, 4);
  await fillIn(session, {
    selectServiceForOpenAccess: 'application-for-live-in-relationship',
    reportRange: 'date-range',
  });
  assert.deepEqual(
    (await session.options('reportType')).map(({ value }) => value),
    ['DISTRICT'],
  );
});

const changing = async (answers: FormValues, cases: [changed: FormValues, issues: string[]][]) => {
  const { values } = await applicationFor(dataAccess, answers);
  for (const [changed, issues] of cases) {
    assert.deepEqual(
      issuesIn(dataAccess.validationSchema, { ...values, ...changed }),
      issues,
      Object.keys(changed).join(),
    );
  }
};

test('open access lacks what its answers ask for', () =>
  changing(openAccess, [
    [{ selectRequestCategory: none }, ['selectRequestCategory: Select the Request Category is required.']],
    [
      { typeOfReport: none },
      [
        'typeOfReport: Select the Type of Report is required for the chosen Request Category.',
        'typeOfReport: Type of Report is required when the Request Category is "Open Access".',
      ],
    ],
    [
      { ...chosen({ subRegistrarPresentVDMunicipal: 'UID01' }), subRegistrarPresentVDWardNumber: none },
      [
        'subRegistrarPresentVDNagarPanchayat: Nagar Panchayat is required',
        'subRegistrarPresentVDWardNumber: Ward Number is required',
      ],
    ],
    [
      { ...chosen({ subRegistrarPresentVDMunicipal: 'UID03' }), subRegistrarPresentVDWardNumber: none },
      ['subRegistrarPresentVDNagarNigam: Nagar Nigam is required'],
    ],
    [{ subRegistrarPresentVDMunicipal: none }, ['subRegistrarPresentVDMunicipal: Municipal area is required']],
    [{ ...chosen({ typeOfReport: 'generateReportWithoutDSC' }), subRegistrarPresentVdTehsil: none }, []],
    [{ reportType: none, district: none }, ['reportType: Report Type is required']],
    [{ district: none }, ['district: District is required']],
    [{ block: none, gramPanchayat: none }, ['block: Block is required']],
    [{ gramPanchayat: none }, ['gramPanchayat: Gram Panchayat is required']],
    [
      { informationCategoryWillServiceOpenAccess: none },
      ['informationCategoryWillServiceOpenAccess: Field is required'],
    ],
    [{ fromReportDate: '2025-03-01' }, ["toReportDate: 'To Date' cannot be earlier than 'From Date'."]],
    [{ fromReportDate: none }, ["fromReportDate: From Date is required when 'Date Range' is selected."]],
    [{ commonIDeclaration: false }, ['commonIDeclaration: You must agree to the declaration.']],
  ]));

test('restricted access lacks what its answers ask for', () =>
  changing(restrictedAccess, [
    [
      { womanRestrictedAccessName: '  ', womanRestrictedAccessMobileNumber: '987654321' },
      [
        'womanRestrictedAccessMobileNumber: Mobile Number must be 10 digits.',
        'womanRestrictedAccessName: Name is required.',
        'womanRestrictedAccessMobileNumber: Mobile Number is required and must be exactly 10 digits.',
      ],
    ],
    [{ manRestrictedAccessName: none, manRestrictedAccessMobileNumber: none }, []],
    [
      { manRestrictedAccessName: '', manRestrictedAccessMobileNumber: '987654321' },
      [
        'manRestrictedAccessName: Name is required.',
        'manRestrictedAccessMobileNumber: Mobile number must be 10 digits.',
      ],
    ],
    [
      { selectCategoryForRestrictedAccess: none, selectPartner: none },
      ['selectCategoryForRestrictedAccess: This field is required when access is restricted.'],
    ],
    [
      { selectCategoryForRestrictedAccess: [], selectPartner: [] },
      ['selectPartner: You must select at least one partner when a category for restricted access is chosen.'],
    ],
    [{ commonWeDeclaration: none }, ['commonWeDeclaration: You must agree to the declaration.']],
  ]));

test('a search for a will or for legal heirs lacks what its answers ask for', () => {
  const searches: [answers: FormValues, issues: string[]][] = [
    [
      chosen({ selectRequestCategory: 'lastTestamentaryDocument', willDoYouWantCertifiedCopy: 'yes' }),
      [
        'aadhaarNumberOfTestator: Aadhaar Number of Testator is required and must be exactly 12 characters long.',
        'mobileNumberOfTestator: Mobile Number of Testator is required and must be exactly 10 characters long.',
        'relationshipWithTestator: Relationship with Testator is required.',
        'certifiedCopyUploadDeathCertificateOfTestator: Death Certificate of Testator must be uploaded if certified copy is requested.',
        'applicantSearchRegisteredWillAadhaarConsent: Consent for using Aadhaar is required.',
        'applicantSearchRegisteredWillAadhaarNumber: Aadhaar Number is required and must be exactly 12 characters long.',
        'applicantSearchRegisteredWillName: Name is required.',
        'applicantSearchRegisteredWillMobileNumber: Mobile Number is required and must be exactly 10 characters long.',
        'commonIDeclaration: You must agree to the declaration.',
      ],
    ],
    [
      chosen({
        selectRequestCategory: 'declarationOfLegalHeir',
        legalHeirDoYouWantCertifiedCopy: 'yes',
        relationshipWithDeclarantAsLegalHeir: '17',
      }),
      [
        'aadhaarNumberOfDeclarant: Aadhaar Number of Declarant is required and must be exactly 12 characters long.',
        'mobileNumberOfDeclarant: Mobile Number of Declarant is required and must be exactly 10 characters long.',
        'relationshipWithDeclarantSpecify: Specify the Relationship is required when "Other" is selected.',
        'certifiedCopyUploadDeathCertificateOfDeclarant: Death Certificate of Declarant must be uploaded if certified copy is requested.',
        'commonIDeclaration: You must agree to the declaration.',
      ],
    ],
  ];
  for (const [answers, issues] of searches) assert.deepEqual(issuesIn(dataAccess.validationSchema, answers), issues);
});
