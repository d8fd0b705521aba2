/*
 * Plays the whole form through sessions, as a portal would, and checks what the answers about the
 * declarant do to other fields. The first test completes a declaration from abroad and reads the
 * statements to be spoken. The other two follow the lock on the State while the sub-registrar or
 * the type of declarant changes. Each test opens its own application, so no answers pass from one
 * to the next.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { HOME_STATE_OPTION, type Option } from '../../records/values.ts';
import { applicationFor, fillIn } from '../../testing/fill-in.ts';
import { intestateSuccessionFormConfig } from './index.ts';

/**
 * The form is built once for all three tests, which differ only in the sessions they open on it.
 */
const declaration = intestateSuccessionFormConfig();
/**
 * Serves for uploads and recordings alike; a type is all that these fields are given here.
 */
const paper = { mimeType: 'application/pdf' };

test('who lives abroad has no Aadhaar number, and goes to the sub-registrar over the estate', async () => {
  // Starts as a foreign national who lives in the country, so that the next choice has to undo
  // something: the sub-registrar over the present address no longer fits someone abroad.
  const session = await applicationFor(declaration, {
    typeOfDeclaration: 'foreign-national-estate-in-veldoria',
    isForeignNationalResidingVd: 'yes',
    declarantSelectSubRegistrar: 'sub-registrar-over-present-address-in-vd',
  });
  await session.choose('isForeignNationalResidingVd', 'no');
  // Checks that the list of age proofs follows the new answer about residence and leaves the
  // passport alone.
  assert.deepEqual(
    (await session.options('declarantAgeProofSelection')).map(({ value }) => value),
    ['passport'],
  );

  // The declarantAge is left out on purpose, as it comes from the birth date. The places run from
  // the district down to the village, in the order in which they narrow.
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
  // No issues also means that nothing is still asked of the other way through the form, such as
  // the Aadhaar number or the present address of the declarant.
  assert.deepEqual(session.issues(), []);
  // The code ' 1234 ' appears without its spaces, and the declarant is named by the typed
  // declarantName. The inserted ' ' keeps a space at the end of the line that an editor could
  // strip.
  assert.equal(
    session.statement(session.field('declarantWitnessOneSelfVideoRecord')!, ' 1234 '),
    `
      * My name is Asha
    * My verification code is 1234
    * I hereby declare that the Mary${' '}
    is making this declaration voluntarily.`,
  );
  // An empty code gives ___ in its place, so the statement can be shown before there is one.
  assert.equal(
    session.statement(session.field('declarantDeclarationSelfRecord')!, ''),
    `
      * My name is Mary
      * My verification code is ___
      * I hereby declare that the legal heirs provided in
        this declaration are my Legal Heirs.`,
  );

  // One change brings two issues, because the age is emptied along with the date it was counted
  // from.
  session.change('declarantDateOfBirth', '');
  assert.deepEqual(session.issues(), [
    { path: 'declarantDateOfBirth', message: 'Please enter the date of birth of the declarant.' },
    { path: 'declarantAge', message: 'Please enter the age of the declarant.' },
  ]);
});

test('the sub-registrar decides which State is locked', async () => {
  // Where the foreign national lives is left open, so the present address shows but the permanent
  // one does not yet.
  const session = await applicationFor(declaration, {
    typeOfDeclaration: 'foreign-national-estate-in-veldoria',
    declarantSelectSubRegistrar: 'sub-registrar-over-present-address-in-vd',
  });
  // A field that isn't in the form gives [undefined, undefined] instead of an error, so a failed
  // comparison shows what was found.
  const state = (id: string) => {
    const { disabled, value } = session.field(id) ?? {};
    return [disabled, (value as Option | undefined)?.value];
  };
  assert.deepEqual(state('declarantState'), [true, 'ST34']);

  // The State of the present address is unlocked and emptied too, so the locked value does not
  // stay behind as if it had been chosen.
  await session.choose('declarantSelectSubRegistrar', 'sub-registrar-over-permanent-address-in-vd');
  assert.deepEqual(state('declarantState'), [false, undefined]);
  // A portal may drop what doesn't show yet.
  session.values = session.answers;
  // Only this answer brings up the permanent address. Its State has to come up locked and filled
  // although the sub-registrar was chosen earlier.
  await session.choose('isForeignNationalResidingVd', 'yes');
  assert.deepEqual(state('declarantPermanentState'), [true, 'ST34']);
});

test('who taps another type of declarant and goes back finds the locked State again', async () => {
  for (const [state, address] of [
    ['declarantState', 'present'],
    ['declarantPermanentState', 'permanent'],
  ] as const) {
    // State is given as a bare code here, while the check at the end expects the whole option, so
    // the value has to be filled in again on the way back.
    const session = await applicationFor(declaration, {
      typeOfDeclaration: 'resident-of-veldoria',
      [state]: 'ST34',
      declarantSelectSubRegistrar: `sub-registrar-over-${address}-address-in-vd`,
    });
    // For this type the permanent address goes away altogether, while the present one stays; the
    // two rounds thus cover a field that vanishes and one that remains.
    await session.choose('typeOfDeclaration', 'indian-citizen-who-is-not-in-india');
    await session.choose('typeOfDeclaration', 'resident-of-veldoria');
    // The address passed last is the message of a failure, which tells the two rounds apart.
    const { disabled, value } = session.field(state)!;
    assert.deepEqual([disabled, value], [true, HOME_STATE_OPTION], address);
  }
});
