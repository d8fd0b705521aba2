import assert from 'node:assert/strict';
import { test } from 'node:test';
import { applicationFor, fillIn } from '../../testing/fill-in.ts';
import { chosen, issuesIn } from '../../testing/issues.ts';
import { intestateSuccessionFormConfig } from './index.ts';

const declaration = intestateSuccessionFormConfig();
const paper = { mimeType: 'application/pdf' };

test('who lives abroad has no Aadhaar number, and goes to the sub-registrar over the estate', async () => {
  const session = await applicationFor(declaration, {
    typeOfDeclaration: 'foreign-national-estate-in-veldoria',
    isForeignNationalResidingVd: 'yes',
    declarantSelectSubRegistrar: 'sub-registrar-over-present-address-in-vd',
    declarantDeclarationSelfRecord: paper,
  });
  await session.choose('isForeignNationalResidingVd', 'no');
  assert.equal(session.values.declarantSelectSubRegistrar, undefined);
  assert.equal(session.values.declarantDeclarationSelfRecord, undefined);
  assert.deepEqual(
    (await session.options('declarantAgeProofSelection')).map(({ value }) => value),
    ['passport'],
  );

  await fillIn(session, {
    declarantSelectSubRegistrar: 'sub-registrar-over-an-estate-in-vd',
    declarantPropertyWithinVDDistrictJurisdiction: '1',
    declarantPropertyWithinVDTehsilJurisdiction: '1',
    declarantPropertyWithinVDAreaJurisdiction: 'AR01',
    declarantPropertyWithinVDBlockJurisdiction: '1',
    declarantPropertyWithinVDGramPanchayatJurisdiction: '1',
    declarantPropertyWithinVDVillageJurisdiction: '1',
    declarantPropertyWithinVDAddressJurisdiction: 'Orchard',
    declarantName: 'Mary',
    declarantDateOfBirth: '1980-05-01',
    declarantGender: 'woman',
    declarantAgeProofSelection: 'passport',
    declarantUploadAgeProof: paper,
    declarantGuardianType: 'parents',
    declarantMotherName: 'Ann',
    declarantFatherName: 'John',
    declarantUploadPhoto: paper,
    declarantNationality: '5',
    fullAddressOfCountry: '1 High Street',
    extractOfPassport: paper,
    declarantReligion: 'christianity',
    declarantMobileNumber: '9876543210',
    isDeclarantLegalHeir: 'no',
    declarantWitnessOneAadhaarConsent: true,
    declarantWitnessOneAadhaarNumber: {},
    declarantWitnessOneContactNo: '9876543210',
    declarantWitnessOneSelfVideoRecord: paper,
    declarantWitnessTwoAadhaarConsent: true,
    declarantWitnessTwoAadhaarNumber: {},
    declarantWitnessTwoContactNo: '9876543210',
    declarantWitnessTwoSelfVideoRecord: paper,
    declartionCheckbox: true,
    declarantDeclarationSelfRecord: paper,
  });
  assert.deepEqual(session.issues(), []);
  assert.equal(
    session.statement('declarantWitnessOneSelfVideoRecord', ' 1234 '),
    `
      * My name is Asha
    * My verification code is 1234
    * I hereby declare that the Mary${' '}
    is making this declaration voluntarily.`,
  );
  assert.equal(
    session.statement('declarantDeclarationSelfRecord', ''),
    `
      * My name is Mary
      * My verification code is ___
      * I hereby declare that the legal heirs provided in
        this declaration are my Legal Heirs.`,
  );

  session.change('declarantDateOfBirth', '');
  assert.deepEqual(session.issues(), [
    { path: 'declarantDateOfBirth', message: 'Please enter the date of birth of the declarant.' },
    { path: 'declarantAge', message: 'Please enter the age of the declarant.' },
  ]);
});

test('another sub-registrar clears the addresses and fixes the State of the one that decides', async () => {
  const session = await applicationFor(declaration, {
    typeOfDeclaration: 'resident-of-veldoria',
    declarantSelectSubRegistrar: 'sub-registrar-over-present-address-in-vd',
    declarantVdDistrict: '1',
    declarantVdFullAddress: '5 Mall Road',
    declarantSameAsPresentAddress: true,
  });
  const addresses = () => Object.keys(session.values).filter((id) => /State|District|FullAddress|Same/.test(id));
  assert.equal(addresses().length, 7);
  await session.choose('declarantSelectSubRegistrar', 'sub-registrar-over-permanent-address-in-vd');
  assert.deepEqual(addresses(), ['declarantPermanentState']);
  assert.equal(session.field('declarantSameAsPresentAddress'), undefined);
});

test('a resident proves the residency', () => {
  const cases: [answers: Record<string, string>, issues: string[]][] = [
    [{}, ['declarantResidentCategory: Please select your category.']],
    [
      {
        declarantResidentCategory: 'declarant-resident-category-four',
        declarantSelectPermanentResidencyProofNotLessOneYear: 'rent-agreement',
        declarantTenantVerificationModeSelection: 'tenant-certificate',
      },
      [
        'declarantResidencyTenantVerificationCertificate: Please upload the tenant verification certificate.',
        'declarantResidencyRentAgreement: Please upload the tenant verification document.',
      ],
    ],
    [
      {
        declarantResidentCategory: 'declarant-resident-category-five',
        selectBeneficiaryScheme: 'scheme-ten',
        declarantSelectPermanentResidencyProofOfScheme: 'card-reg-number',
      },
      [
        'declarantSpecifySchemeName: Please specify the scheme name.',
        'declarantResidencyBeneficiaryNumber: Please enter the beneficiary number.',
      ],
    ],
  ];
  for (const [answers, expected] of cases) {
    const values = chosen({ typeOfDeclaration: 'resident-of-veldoria', ...answers });
    const issues = issuesIn(declaration.validationSchema, values);
    assert.deepEqual(
      issues.filter((issue) => /^declarant(Resid|SpecifyScheme)/.test(issue)),
      expected,
    );
  }
});
