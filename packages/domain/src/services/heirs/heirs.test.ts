import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { FormValues } from '../../form-model/types.ts';
import { applicationFor } from '../../testing/fill-in.ts';
import { chosen, issuesIn } from '../../testing/issues.ts';
import { intestateSuccessionFormConfig } from './index.ts';

const declaration = intestateSuccessionFormConfig();
const paper = { mimeType: 'application/pdf' };
const none = undefined;

const resident = {
  typeOfDeclaration: 'resident-of-veldoria',
  declarantSelectSubRegistrar: 'sub-registrar-over-permanent-address-in-vd',
  declarantAadhaarConsent: true,
  declarantAadhaarNumber: {},
  declarantAgeProofSelection: 'passport',
  declarantUploadAgeProof: paper,
  declarantGuardianType: 'legal-guardian',
  declarentLegalGuardianDetails: [{ declarantLegalGuardianName: 'Mohan' }],
  declarantUploadPhoto: paper,
  declarantReligion: 'hinduism',
  declarantCategory: 'general',
  declarantAadhaarMobileNumber: '9876543210',
  declarantResidentCategory: 'declarant-resident-category-one',
  declarantSelectPermanentResidencyProof: 'domicile-certificate',
  declarantUploadDomicileCertificate: paper,
  declarantState: 'ST05',
  declarantVdDistrict: '1',
  declarantVdTehsil: '1',
  declarantVdFullAddress: '5 Mall Road',
  declarantPermanentVdDistrict: '1',
  declarantPermanentVdTehsil: '1',
  declarantPermanentVdArea: 'AR03',
  declarantPermanentVdCantonment: '1',
  declarantPermanentVdFullAddress: '7 Mall Road',
};

const affirmed = {
  declarantWitnessOneAadhaarConsent: true,
  declarantWitnessOneAadhaarNumber: {},
  declarantWitnessOneContactNo: '9876543210',
  declarantWitnessOneSelfVideoRecord: paper,
  declarantWitnessTwoAadhaarConsent: true,
  declarantWitnessTwoAadhaarNumber: { gender: undefined },
  declarantWitnessTwoContactNo: '9876543210',
  declarantWitnessTwoSelfVideoRecord: paper,
  declartionCheckbox: true,
  declarantDeclarationSelfRecord: paper,
};

const contact = { legalHeirMobileNumber: '9876543210', legalHeirUploadPhoto: paper };
const urban = {
  legalHeirPresentAddressStateVD: 'ST34',
  legalHeirPresentAddressDistrictVD: '1',
  legalHeirPresentAddressTehsilVD: '1',
  legalHeirPresentAddressAreaVD: 'AR02',
  legalHeirPresentAddressMunicipalVD: 'UID02',
  legalHeirPresentAddressNagarPalikaVD: '1',
  legalHeirPresentAddressWardNumberVD: '1',
  legalHeirPresentAddressFullAddressVD: '5 Mall Road',
};

const son = {
  selectClassOfLegalHeirs: 'class-one-heirs',
  classOneHeirs: 'son',
  classOneHeirSonBirthAdoptionNumber: 'B-1',
  classOneHeirSonUploadBirthAdoptionCertificate: paper,
  legalHeirAadhaarVerified: 'yes',
  legalHeirAadhaarConsent: true,
  legalHeirAadhaarNumber: { gender: 'M' },
  legalHeirNationality: '97',
  legalHeirCateogry: 'st',
  legalHeirReligion: 'hindu',
  ...contact,
  ...urban,
  sameAsPresentAddressOfLegalHeir: true,
};

const stepmotherAbroad = {
  selectClassOfLegalHeirs: 'class-two-heirs',
  classTwoHeirs: 'entry-four',
  classTwoHeirEntryFourSelectRelation: 'fathers-widow',
  classTwoEntryFourHeirUploadPassportOfDeclarant: paper,
  classTwoEntryFourHeirUploadDeathCertificateOfFather: paper,
  classTwoentryFourHeirUploadMotherMarriageCertificate: paper,
  legalHeirAadhaarVerified: 'no',
  legalHeirSelectIdentityOfProof: 'passport',
  legalHeirPassportIdentityProof: paper,
  legalHeirName: 'Mary',
  legalHeirBirthDate: '1950-05-01',
  legalHeirNationality: '5',
  legalHeirFullAddress: '1 High Street',
  ...contact,
  legalHeirPresentAddressStateVD: 'ST05',
  legalHeirPresentAddressDistrictVD: '1',
  legalHeirPresentAddressTehsilVD: '1',
  legalHeirPresentAddressFullAddressVD: '9 Mall Road',
};

const answers = {
  ...resident,
  isDeclarantLegalHeir: 'yes',
  detailsOfLegalHeirs: [son, stepmotherAbroad],
  ...affirmed,
};

const session = await applicationFor(declaration, answers);

test('a resident declares heirs of both classes', () => assert.deepEqual(session.issues(), []));

test('a declarant lacks what the answers ask for', () => {
  const cases: [changed: FormValues, expected: string[]][] = [
    // Without what must be there, nothing else is asked.
    [{ declarantReligion: none, declarantCategory: none }, ['declarantReligion: This is required']],
    [{ declarantCategory: none }, ['declarantCategory: Please select your category']],
    [{ declarantDeclarationSelfRecord: none }, []],
    [{ isDeclarantLegalHeir: chosen({ is: 'no' }).is, detailsOfLegalHeirs: none }, []],
    [{ detailsOfLegalHeirs: [] }, ['detailsOfLegalHeirs: Please provide details of legal heirs.']],
    [{ declarantResidentCategory: none }, ['declarantResidentCategory: Please select your category.']],
    [
      chosen({
        declarantResidentCategory: 'declarant-resident-category-four',
        declarantSelectPermanentResidencyProofNotLessOneYear: 'rent-agreement',
        declarantTenantVerificationModeSelection: 'tenant-certificate',
      }),
      [
        'declarantResidencyRentAgreement: Please upload the tenant verification document.',
        'declarantResidencyTenantVerificationCertificate: Please upload the tenant verification certificate.',
      ],
    ],
    [
      chosen({
        declarantResidentCategory: 'declarant-resident-category-five',
        selectBeneficiaryScheme: 'scheme-ten',
        declarantSelectPermanentResidencyProofOfScheme: 'card-reg-number',
      }),
      [
        'declarantSpecifySchemeName: Please specify the scheme name.',
        'declarantResidencyBeneficiaryNumber: Please enter the beneficiary number.',
      ],
    ],
  ];
  for (const [changed, expected] of cases) {
    const issues = issuesIn(declaration.validationSchema, { ...session.answers, ...changed });
    assert.deepEqual(issues, expected, Object.keys(changed).join());
  }
});

/** What is wrong with one of the heirs when these answers are others, by the fields' ids. */
const issuesOfHeir = (index: number) => (changed: FormValues) => {
  const heir = (session.answers.detailsOfLegalHeirs as FormValues[])[index]!;
  const detailsOfLegalHeirs = [{ ...heir, ...changed }];
  return issuesIn(declaration.validationSchema, { ...session.answers, detailsOfLegalHeirs }).map((issue) =>
    issue.replace('detailsOfLegalHeirs.0.', ''),
  );
};
const ofSon = issuesOfHeir(0);
const ofStepmother = issuesOfHeir(1);

test('each relation of class 1 asks for the papers of everybody in the line', () => {
  const NUMBER = 'Please enter the birth/adoption certificate number.';
  const COPY = 'Please upload the birth/adoption certificate.';
  const DEATH = 'Please upload the death certificate.';
  const cases: Record<string, string[]> = {
    mother: [
      'classOneHeirDeclarantPassportMotherRelation: Please enter the relation of the mother with the declarant.',
    ],
    'son-of-predeceased-son': [
      'classOnePredecSonBirthAdoptCertificateNo: Please enter birth certificate number/adoption number.',
      `classOnePredecSonUploadCertificate: ${COPY}`,
      `classOnePredecSonUploadDeathCertificate: ${DEATH}`,
      `classOneBirthAdoptCertificateNoOfSonPredecSon: ${NUMBER}`,
      `classOneUploadCertificateOfSonPredecSon: ${COPY}`,
    ],
    'widow-of-predeceased-son-of-predeceased-son': [
      `classOneHeirConditionThirteenFirstBirthAdoptCertificateNo: ${NUMBER}`,
      `classOneHeirConditionThirteenFirstUploadDoc: ${COPY}`,
      `classOneHeirConditionThirteenFirstUploadDeathCertificate: ${DEATH}`,
      `classOneHeirConditionThirteenSecondBirthAdoptCertificateNo: ${NUMBER}`,
      `classOneHeirConditionThirteenSecondUploadDoc: ${COPY}`,
      `classOneHeirConditionThirteenSecondUploadDeathCertificate: ${DEATH}`,
      'classOneHeirConditionThirteenMarriageCertificateOfWidowPredecSon: Please upload the marriage certificate.',
    ],
    'son-of-predeceased-daughter-of-predeceased-daughter': [
      `classOneHeirConditionFourteenFirstBirthAdoptCertificateNo: ${NUMBER}`,
      `classOneHeirConditionFourteenFirstUploadDoc: ${COPY}`,
      `classOneHeirConditionFourteenFirstUploadDeathCertificate: ${DEATH}`,
      `classOneHeirConditionFourteenSecondBirthAdoptCertificateNo: ${NUMBER}`,
      `classOneHeirConditionFourteenSecondUploadDoc: ${COPY}`,
      `classOneHeirConditionFourteenSecondUploadDeathCertificate: ${DEATH}`,
      `classOneHeirConditionFourteenThirdBirthAdoptCertificateNo: ${NUMBER}`,
      `classOneHeirConditionFourteenThirdUploadDoc: ${COPY}`,
      `classOneHeirConditionFourteenThirdUploadDeathCertificate: ${DEATH}`,
    ],
  };
  for (const [classOneHeirs, expected] of Object.entries(cases)) {
    assert.deepEqual(ofSon(chosen({ classOneHeirs })), expected);
  }
});

test('an heir lacks what the answers ask for', () => {
  const cases: [issues: typeof ofSon, changed: FormValues, expected: string[]][] = [
    [ofSon, { classOneHeirs: none }, ['classOneHeirs: Please select the class one heir.']],
    [ofSon, { legalHeirAadhaarVerified: none }, []],
    [ofSon, { legalHeirNationality: none }, ['legalHeirFullAddress: Please enter the full address.']],
    [ofSon, { legalHeirUploadPhoto: none, legalHeirCateogry: none }, ['legalHeirUploadPhoto: This is required']],
    [ofSon, { legalHeirAadhaarConsent: false }, ['legalHeirAadhaarConsent: Please select the consent.']],
    // The e-KYC doesn't know it of everybody.
    [ofSon, { legalHeirGenderAadhaar: '' }, []],
    [ofSon, chosen({ legalHeirReligion: 'other' }), ['legalHeirSpecifyReligion: Please specify your religion.']],
    [
      ofSon,
      { legalHeirPresentAddressWardNumberVD: none, legalHeirPermanentAddressMunicipalVD: none },
      [
        'legalHeirPermanentAddressMunicipalVD: Please select the municipal area.',
        'legalHeirPresentAddressWardNumberVD: Please enter the ward number.',
      ],
    ],
    [
      ofSon,
      { ...chosen({ legalHeirPermanentAddressStateVD: 'ST05' }), legalHeirPermanentAddressFullAddressVD: none },
      [],
    ],
    [
      ofSon,
      { legalHeirMobileNumber: '98765', legalHeirPresentAddressPinCodeVD: '248' },
      [
        'legalHeirMobileNumber: Mobile Number must be exactly 10 digits',
        'legalHeirPresentAddressPinCodeVD: PIN code must be 6 digits.',
      ],
    ],
    [ofStepmother, { legalHeirFullAddress: none }, ['legalHeirFullAddress: Please enter the full address.']],
    [
      ofStepmother,
      chosen({ legalHeirSelectIdentityOfProof: 'pan' }),
      ['legalHeirPanIdentityProof: Please upload the PAN card.'],
    ],
    [
      ofStepmother,
      { classTwoHeirEntryFourSelectRelation: none },
      ['classTwoHeirEntryFourSelectRelation: Please select the relation.'],
    ],
    [
      ofStepmother,
      chosen({ classTwoHeirs: 'entry-five' }),
      ['classTwoEntryFiveHeirUploadProofOfRelationship: Please upload the relation document.'],
    ],
    [
      ofStepmother,
      chosen({ selectClassOfLegalHeirs: 'other-relatives' }),
      [
        'otherRelativesRelationLegalHeir: Please select the other relatives.',
        'otherRelativeLegalHeirUploadRelationshipProof: Please upload the relation document.',
      ],
    ],
  ];
  for (const [issues, changed, expected] of cases) {
    assert.deepEqual(issues(changed), expected, Object.keys(changed).join());
  }
});

test('a changed answer of one heir leaves the others as they are', async () => {
  const elsewhere = { ...son, sameAsPresentAddressOfLegalHeir: none, legalHeirPermanentAddressStateVD: 'ST05' };
  const session = await applicationFor(declaration, {
    ...resident,
    isDeclarantLegalHeir: 'yes',
    detailsOfLegalHeirs: [son, elsewhere, stepmotherAbroad],
  });
  const path = (id: string) => `detailsOfLegalHeirs.0.${id}`;
  const answered = (index: number, pattern = /Permanent/) =>
    Object.keys((session.answers.detailsOfLegalHeirs as FormValues[])[index]!).filter((id) => pattern.test(id));

  session.change(path('sameAsPresentAddressOfLegalHeir'), false);
  assert.deepEqual(answered(0), []);
  assert.deepEqual(answered(1), ['legalHeirPermanentAddressStateVD']);

  session.change(path('sameAsPresentAddressOfLegalHeir'), true);
  assert.equal(answered(0).length, 8);
  await session.choose(path('legalHeirNationality'), '5');
  assert.deepEqual(answered(0), []);

  await session.choose(path('legalHeirAadhaarVerified'), 'no');
  assert.deepEqual(answered(0, /legalHeir/), ['legalHeirAadhaarVerified']);

  assert.equal(answered(2, /FourHeirUpload/i).length, 3);
  await session.choose('detailsOfLegalHeirs.2.classTwoHeirEntryFourSelectRelation', 'brothers-widow');
  assert.deepEqual(answered(2, /FourHeirUpload/i), []);
});
