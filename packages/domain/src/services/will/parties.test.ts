/*
 * Tests the will registration form as a whole by driving sessions over it and reading back values,
 * issues, errors and statements. Most tests turn a sample from `wills` into an application, change
 * a few answers and compare everything that results. Two tests hand stored values straight to the
 * validation schema instead, and the lookup tests replace the registers with inline objects. Lists
 * are compared whole and in order, so a moved field or an added rule can show up here as well.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import { ids } from '../../form-kit/ids.ts';
import { valueAt } from '../../form-model/paths.ts';
import type { FormValues } from '../../form-model/types.ts';
import { FormSession } from '../../form-session/form-session.ts';
import { applicationFor, fillIn, placesApi } from '../../testing/fill-in.ts';
import { chosen, issuesIn } from '../../testing/issues.ts';
import { wills } from '../../testing/wills.ts';
import { willRegistrationFormConfig, willRegistrationUpdationFormConfig } from './index.ts';

/**
 * Shared by the tests, while the answers live in sessions that are made anew for each test or
 * case.
 */
const form = willRegistrationFormConfig();
/**
 * The state as the session holds it, with value and label. The comparisons below are deep, so a
 * bare 'ST34' would not match.
 */
const home = { value: 'ST34', label: { en: 'Veldoria' } };

test("a resident testator's permanent State and the State of the jurisdiction stay the home state", async () => {
  const { values } = await applicationFor(form, wills.recorded!);
  // Starts from nationality '5', so that choosing '97' below is a real change and sets off
  // whatever depends on it.
  const session = new FormSession(form, placesApi, { ...values, ...chosen({ testatorNationality: '5' }) });
  // A function, because the values have to be read again after each choice.
  const states = () => [session.values.testatorPermanentAddressState, session.values.jurisdictionState];
  await session.choose('testatorNationality', '97');
  assert.deepEqual(states(), [home, home]);
  // The state is filled in by itself: the district beneath it stays empty, and there is no field
  // for copying the present address.
  assert.equal(session.values.testatorPermanentAddressVdDistrict, undefined);
  assert.equal(session.field('testatorSameAsPresentAddress'), undefined);

  // This answer empties the permanent state and leaves that of the jurisdiction, so the two must
  // not hang on the same condition.
  await session.choose('whetherTestatorResidentOfVeldoria', 'no');
  assert.deepEqual(states(), [undefined, home]);
  // Changing the kind of registration must not bring the emptied permanent state back.
  await session.choose('registrationType', 'filling-out-a-detailed-form');
  assert.deepEqual(states(), [undefined, home]);
});

/**
 * Fills one address in a town, with ids made from its prefix. `body` is the ending of the
 * municipal body's id, which is spelt differently from address to address: 'VDNagarNigam' for the
 * executor, 'NagarNigam' for the testator. The area 'AR02' matters, as it is the one for which
 * address.ts asks for a ward that is otherwise optional.
 */
const inTown = (address: string, body: string) => ({
  [`${address}State`]: 'ST34',
  [`${address}VdDistrict`]: '1',
  [`${address}VdTehsil`]: '1',
  [`${address}VdArea`]: 'AR02',
  [`${address}VdMunicipalArea`]: 'UID03',
  [`${address}${body}`]: '1',
});

// A ticked box copies the present address, but the ward stays open beside it, so the permanent
// ward is still reported as missing. The full address shows the copying: the testator's case gives
// one for the present address and hears nothing about the permanent one, while the executor's case
// gives none and is told that the permanent one is missing.
test('an application lacks what a changed answer asks for', async () => {
  // Each case holds a sample, the answers to change and the issues expected afterwards, written as
  // "path: message". A case that ends after the answers expects no issue at all. In a list, {}
  // leaves an entry as it is: [{}, { mobileNumberOfWitnessOne: '' }] empties the second witness's
  // number, which the path calls 1 and the message calls Witness 2. An authorised person who is
  // too young is told so twice, at the birth date and at the age.
  const cases: [will: string, changed: FormValues, ...issues: string[]][] = [
    ['recorded', { testatorPanNumber: 'abcde1234f' }, 'testatorPanNumber: Invalid PAN format'],
    [
      'recorded',
      { detailsof1stWitness1: [{}, { mobileNumberOfWitnessOne: '' }] },
      'detailsof1stWitness1.1.mobileNumberOfWitnessOne: Mobile Number of Witness 2 is required',
    ],
    [
      'recorded',
      { willResidentTestatorCategory: 'category5', testatorResidencyBeneficiarySchemeSelection: 'vpcl' },
      'willSelectPermanentResidencyTestatorProofOfScheme: Please provide Testator residency proof of scheme',
    ],
    ['filled in', { anyExecutorForWill: 'no' }],
    // A newborn's age is 0.
    [
      'filled in',
      { detailsOfLegatees: [{ individualAadharNumber: { name: 'Tara', dob: `${new Date().getFullYear()}-01-01` } }] },
    ],
    [
      'uploaded by the executor',
      // The permanent address is the same, and lacks the same.
      { executorPresentAddressVdDistrict: [] },
      'executorPermanentAddressVdDistrict: District is required.',
      'executorPermanentAddressVdTehsil: Tehsil is required.',
      'executorPermanentAddressVdFullAddress: Please enter a full address.',
      'executorPresentAddressVdDistrict: Please select a district.',
      'executorPresentAddressVdTehsil: Please select a tehsil.',
    ],
    ['filled in', { executorMobileNumber: '98765' }, 'executorMobileNumber: Mobile number must be 10 digits'],
    [
      'filled in',
      { ...inTown('executorPresentAddress', 'VDNagarNigam'), executorSameAsPresentAddress: true },
      'executorPermanentAddressVdWard: Ward is required.',
      'executorPermanentAddressVdFullAddress: Please enter a full address.',
    ],
    [
      'recorded',
      {
        whetherTestatorResidentOfVeldoria: 'no',
        ...inTown('testatorPresentAddress', 'NagarNigam'),
        testatorPresentAddressVdFullAddress: '5 Mall Road',
        testatorSameAsPresentAddress: true,
      },
      'testatorPermanentAddressVdWard: Ward is required.',
    ],
    [
      'uploaded by an authorised person',
      {
        authorisedPersonAadhaarNumber: { name: 'Imran', dob: '2015-01-05' },
        authorisedPersonAadhaarConsent: true,
        authorisedPersonSelectAgeProof: 'passport',
        authorisedPersonUploadAgeProof: { mimeType: 'application/pdf' },
        designatedPartyOtherWillDeclarationKyc: 1,
      },
      'authorisedPersonBirthDate: Age must be greater than 18',
      'authorisedPersonAge: Age must be atleast 18',
    ],
    [
      'uploaded by an authorised person',
      { authorisedPersonNationality: '97' },
      'authorisedPersonCategory: Please select the category.',
      'authorisedPersonPermanentState: Please select a state.',
      'authorisedPersonVdPermanentDistrict: Please select a district.',
      'authorisedPersonVdPermanentTehsil: Please select a tehsil.',
      'authorisedPersonVdPermanentAddress: Please enter a valid address.',
    ],
  ];
  for (const [will, changed, ...issues] of cases) {
    // A new application for each case, so that no change carries over into the next.
    const session = await applicationFor(form, wills[will]!);
    await fillIn(session, changed);
    const found = session.issues().map(({ path, message }) => `${path}: ${message}`);
    // The changed answers serve as the assertion's message, which tells the failing case apart
    // from the others in the loop.
    assert.deepEqual(found, issues, JSON.stringify(changed));
  }
});

test('another person takes along their own photos and recordings; a witness takes along all that they gave', async () => {
  // The answers that are watched, from the testator, the executor and both witnesses. Those of the
  // second witness and the executor are here to show that a change of one person leaves the others
  // alone.
  const given = ids`
    testatorAadhaarConsent testatorSelectAgeProof photoOfTestator recordVideo thirdTestatorDeclarationKyc executorPhoto
    designatedPartyLegateeWillDeclarationKyc
    detailsof1stWitness1.0.aadhaarConsentOfWitnessOne detailsof1stWitness1.0.mobileNumberOfWitnessOne
    detailsof1stWitness1.0.witnessDeclaration1 detailsof1stWitness1.1.witnessDeclaration1`;
  // Given as the answer to an Aadhaar field, this puts another person in the place of the former
  // one.
  const leela = { name: 'Leela' };
  // The testator loses the consent, the chosen age proof, the photo, the recording and the
  // declaration. The witness at index 0 loses the mobile number too.
  const cases: [will: string, change: FormValues, gone: string[]][] = [
    [
      'recorded',
      { testatorAadhaarNumber: leela },
      ids`
        testatorAadhaarConsent testatorSelectAgeProof photoOfTestator recordVideo thirdTestatorDeclarationKyc`,
    ],
    [
      'filled in',
      { detailsof1stWitness1: [{ aadhaarNumberOfWitnessOne: leela }] },
      ids`
        detailsof1stWitness1.0.aadhaarConsentOfWitnessOne detailsof1stWitness1.0.mobileNumberOfWitnessOne
        detailsof1stWitness1.0.witnessDeclaration1`,
    ],
  ];
  for (const [will, change, gone] of cases) {
    const session = await applicationFor(form, wills[will]!);
    // Keeps the paths that hold something before the change, so an answer that was empty from the
    // start doesn't count as lost. The order of `given` is kept, and each expected list has to
    // follow it.
    const before = given.filter((path) => valueAt(session.values, path));
    await fillIn(session, change);
    const lost = before.filter((path) => !valueAt(session.values, path));
    assert.deepEqual(lost, gone, JSON.stringify(change));
  }
});

test('whoever corrects a registered will is asked for nothing that they cannot correct', async () => {
  // The answers of a completed application play the part of the registered will.
  const { values } = await applicationFor(form, wills.recorded!);
  const witnesses = values.detailsof1stWitness1 as FormValues[];
  // What a register didn't know keeps no rule from being asked.
  const ageless = { ...values, detailsof1stWitness1: witnesses.map((each) => ({ ...each, ageWitnessOne: null })) };
  for (const registered of [values, ageless]) {
    // The form for corrections is a configuration of its own, opened here on values that were
    // entered through the registration form.
    const session = new FormSession(willRegistrationUpdationFormConfig(), placesApi, registered);
    await fillIn(session, { testatorReligion: 'others' });
    // An answer has just been changed, and still nothing may be asked, whether or not the
    // witnesses' ages are known.
    assert.deepEqual(session.issues(), []);
    // The counterpart of the empty list above: an answer that can be corrected is still required,
    // so the rules are not simply switched off.
    session.change('testatorMobileNumber', '');
    assert.deepEqual(
      session.issues().map(({ path }) => path),
      ['testatorMobileNumber'],
    );
  }
});

test('a legatee whose type was changed may still hold null in every other answer', async () => {
  const { values } = await applicationFor(form, wills['filled in']!);
  const [individual, trust] = values.detailsOfLegatees as [FormValues, FormValues];
  // The same ids with null throughout, which is what a change of type leaves behind in an entry.
  const emptied = Object.fromEntries(Object.keys(individual).map((id) => [id, null]));
  // The order of the spreads matters: the trust's answers come after the nulls and replace them,
  // its type included. The guardians' table is written last, so it is null whether or not the
  // sample's individual has that key.
  const stored = {
    ...values,
    detailsOfLegatees: [individual, { ...emptied, ...trust, individualGuardianNameTable: null }],
  };
  // A successful parse has no error, so undefined means that the stored will was accepted.
  assert.deepEqual(form.validationSchema.safeParse(stored).error?.issues, undefined);
});

test('a missing entry of the estate, or of those who receive it, is one without any answer', async () => {
  const { values } = await applicationFor(form, wills['filled in']!);
  const yes = { value: 'yes', label: { en: 'Yes' } };
  const homes = { value: 'residential-estates', label: { en: 'Residential Property' } };
  // Puts the same entry into the legatees, both lists of the estate and the residential estates
  // nested in one of them. The filled second entries are needed to reach the nested lists.
  const issuesWith = (entry: object | null) =>
    issuesIn(form.validationSchema, {
      ...values,
      detailsOfLegatees: [entry],
      doesTheTestatorHasAnyImmovableEstate: yes,
      categoryOfImmovableEstateDetails: [entry, { categoryOfImmovableEstate: homes, residentialEstates: [entry] }],
      othersEstate: [entry, { otherEstateDistributionForLegatee: [null] }],
    });
  // Makes sure that a missing entry is reported at all. Otherwise the comparison below could pass
  // with two empty lists.
  assert.ok(issuesWith(null).includes('othersEstate.0.otherEstateSpecifyDetails: Please Specify Details.'));
  assert.deepEqual(issuesWith(null), issuesWith({}));
});

test('each legatee is looked up in the register of their kind, and a failure is told there', async () => {
  // The contact number is a number here, not a string, and is expected to reach the form as one.
  const ngo = { nameOfNGO: 'Hill Women', id: 'VD/1', currentContactNumberOfNGO: 9876508888 };
  const company = { companyName: 'Deodar', companyDirectorName: ['Sunita', 'Imran'], companyContactNumber: null };
  // The cast is needed because the object has just the calls that this test uses.
  const api = {
    ...placesApi,
    darpan: { getNgoDarpanDetails: async () => ({ status: 200, body: ngo }) },
    mca: {
      // Tells the two company entries apart by their number, so that a success and a failure occur
      // in the same application.
      getCINInfo: async ({ params }: { params: { cin: string } }) =>
        params.cin === 'known' ? { status: 200, body: company } : { status: 400, body: { error: 'Unknown' } },
    },
  } as unknown as ApiClient;
  // In answers that are filled in, true under a button's id stands for pressing it.
  const companyNumbered = (companyRegistrationNumber: string) => ({
    typeOfLegatee: 'non-profit-making-company',
    companyRegistrationNumber,
    companyRegistrationNumberActionButton: true,
  });
  // The individual takes up index 0, which shows that the index in the failure message counts the
  // whole list and not the companies alone.
  const session = await applicationFor(
    form,
    {
      registrationType: 'filling-out-a-detailed-form',
      detailsOfLegatees: [
        { typeOfLegatee: 'individual' },
        { typeOfLegatee: 'ngo', darpanUniqueIdOfNGO: '1', ngoPanNumber: '2', legateeTenantActionButton: true },
        companyNumbered('known'),
        companyNumbered('unknown'),
      ],
    },
    api,
  );
  // Dropping the empty values leaves [] for an entry into which nothing was looked up.
  const found = (session.values.detailsOfLegatees as FormValues[]).map(
    ({ nameOfNGO, currentContactNumberOfNGO, companyName, companyDirectorName }) =>
      [nameOfNGO, currentContactNumberOfNGO, companyName, companyDirectorName].filter(Boolean),
  );
  // Of the two directors the form keeps the first.
  assert.deepEqual(found, [[], ['Hill Women', 9876508888], ['Deodar', 'Sunita'], []]);
  // The single error belongs to the company with the unknown number and sits on that entry's
  // number field. The NGO and the known company have none.
  assert.deepEqual(
    [...session.errors],
    [['detailsOfLegatees.3.companyRegistrationNumber', 'Failed to fetch Company details for legatee at index 3']],
  );
});

test('a company without a director or a contact number in the register can inherit', async () => {
  // What the register may lack: an empty list of directors and null for the contact number. Both
  // fields have a message for a missing answer, yet neither may hold up the application.
  const body = {
    companyName: 'Deodar',
    companyDirectorName: [],
    companyCurrentAddress: '5 Mall Road',
    companyContactNumber: null,
  };
  const api = { ...placesApi, mca: { getCINInfo: async () => ({ status: 200, body }) } } as unknown as ApiClient;
  const company = { typeOfLegatee: 'non-profit-making-company', companyRegistrationNumber: 'U1' };
  const nothingElse = { doesTheTestatorHasAnyOthersEstate: 'no', othersEstate: undefined };
  // The later spreads replace parts of the sample: the other estate is answered with 'no' and its
  // entries are taken out, and the company becomes the sole legatee.
  const session = await applicationFor(
    form,
    {
      ...wills['filled in'],
      ...nothingElse,
      detailsOfLegatees: [{ ...company, companyRegistrationNumberActionButton: true }],
    },
    api,
  );
  assert.deepEqual(session.issues(), []);
});

test('whoever registers a will says what their part in it asks for', async () => {
  // The names between double underscores are filled in from the application, and the index in a
  // path picks the witness: detailsof1stWitness1.1 speaks for Sunita, detailsof1stWitness1.0 for
  // Asif. The patterns spell out \n between lines, since a dot doesn't match a line break.
  const cases: [will: string, path: string, statement: RegExp][] = [
    [
      'recorded',
      'thirdTestatorDeclarationKyc',
      /^\n\* My name is __Asha__\n\* My verification code is __12__\n\* I, hereby, revoke/,
    ],
    [
      'uploaded by the executor',
      'designatedPartyExecutorWillDeclarationKyc',
      /I __Ravi__ .* Will of __Mohan__ .* as a\/an __Ravi__/,
    ],
    [
      'uploaded by a legatee',
      'designatedPartyLegateeWillDeclarationKyc',
      /name is __Leela__\n.*\n.* testator that is Mohan was/,
    ],
    [
      'recorded',
      'detailsof1stWitness1.1.witnessDeclaration4',
      /name is __Sunita__\n.*\n.* testator that is __Asha__is capable/,
    ],
    [
      'uploaded by a legatee',
      'detailsof1stWitness1.0.witnessDeclaration3',
      /name is __Asif__\n.*\n.* testator that is __Mohan__ was/,
    ],
  ];
  for (const [will, path, statement] of cases) {
    const session = await applicationFor(form, wills[will]!);
    // The code is passed with spaces around it, while the first pattern expects __12__, so the
    // statement has to trim it.
    assert.match(session.statement(session.field(path)!, ' 12 '), statement);
  }
});
