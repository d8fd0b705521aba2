/*
 * Runs the revocation form from start to end with one complete set of answers. The first test
 * switches that application to a revival and fills it in again; the second changes single answers
 * and compares the complete list of issues.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { applicationFor, fillIn } from '../../testing/fill-in.ts';
import { willRevocationFormConfig } from './index.ts';

const form = willRevocationFormConfig();
const paper = { mimeType: 'application/pdf' };

/**
 * An Aadhaar answer holds just the details in which the person differs from the test identity. The
 * testator's `{}` changes nothing, and the statement below then speaks of Asha, while the first
 * witness becomes Ravi. Names and ages are not listed, because they follow from the identity.
 */
const revocation = {
  doesTestatorWantsToRevokeOrRevive: 'revoke',
  registrationNumberForRevocationRevival: 'WR-2026-0001',
  revokeRevivePreviouslyRegisteredWillOrCodocil: true,
  revokeTestatorAadhaarConsent: true,
  revokeReviveTestatorAadhaarNumber: {},
  revokeTestatorDeclaration: 'recorded',
  revokeAadhaarConsentOfWitnessOne: true,
  revokeReviveAadhaarNumberOfWitnessOne: { name: 'Ravi' },
  revokeReviveRelationshipOfWitnessOne: 'son',
  revokeReviveMobileNumberOfWitnessOne: '9876543210',
  revokeRevivePhotoOfWitnessOne: paper,
  revokeDeclarationOfWitnessOne: 'recorded',
  revokeAadhaarConsentOfWitnessTwo: true,
  revokeReviveAadhaarNumberOfWitnessTwo: { name: 'Leela' },
  revokeReviveRelationshipOfWitnessTwo: 'daughter',
  revokeReviveMobileNumberOfWitnessTwo: '9876543211',
  revokeRevivePhotoOfWitnessTwo: paper,
  revokeDeclarationOfWitnessTwo: 'recorded',
};

test('a revocation can be filled in; a revival needs its own consents and recordings', async () => {
  const session = await applicationFor(form, revocation);
  assert.deepEqual(session.issues(), []);
  assert.match(
    session.statement(session.field('revokeDeclarationOfWitnessOne')!, ' 1234 '),
    /^\n\* My name is Ravi\n\* My verification code is 1234\n\* I hereby declare that the testator that is Asha is capable of revoking/,
  );

  // Switching the action must drop everything the testator and the witnesses gave, along with the
  // registration number. What stays is the action and the declaration that covers both actions.
  await session.choose('doesTestatorWantsToRevokeOrRevive', 'revive');
  assert.deepEqual(Object.keys(session.values), [
    'doesTestatorWantsToRevokeOrRevive',
    'revokeRevivePreviouslyRegisteredWillOrCodocil',
  ]);
  // The action is left out, since choosing it again is not part of filling in the rest.
  const { doesTestatorWantsToRevokeOrRevive: _, ...answers } = revocation;
  // Ids of one action change their prefix, so `revokeTestatorDeclaration` becomes
  // `reviveTestatorDeclaration`. The lookahead spares ids shared by both actions, such as
  // `revokeReviveTestatorAadhaarNumber`.
  await fillIn(
    session,
    Object.fromEntries(
      Object.entries(answers).map(([id, answer]) => [id.replace(/^revoke(?!Revive)/, 'revive'), answer]),
    ),
  );
  assert.deepEqual(session.issues(), []);
});

test('a revocation lacks what its answers ask for', async () => {
  // Each case holds the answers laid over the full revocation, then every issue expected, in
  // order. Without the testator's identity the name is missing too, but not the gender, which a
  // revocation does not demand.
  const cases: [changed: object, ...issues: string[]][] = [
    [
      { revokeReviveRelationshipOfWitnessOne: 'other', revokeReviveRelationshipOfWitnessTwo: 'other' },
      'revokeReviveSpecifyRelationshipOfWitnessOne: Please specify relationship.',
      'revokeReviveSpecifyRelationshipOfWitnessTwo: Specify Relationship with Testator is required when selecting "Other".',
    ],
    [
      { revokeReviveTestatorAadhaarNumber: undefined },
      'revokeReviveTestatorAadhaarNumber: Aadhaar Number of Testator is Required.',
      'revokeReviveTestatorName: Testator Name is Required.',
    ],
    [
      { revokeReviveAadhaarNumberOfWitnessOne: { dob: '2015-01-05' } },
      'revokeReviveWitnessOneAge: Age must be atleast 18',
    ],
  ];
  for (const [changed, ...issues] of cases) {
    const session = await applicationFor(form, { ...revocation, ...changed });
    assert.deepEqual(
      session.issues().map(({ path, message }) => `${path}: ${message}`),
      issues,
    );
  }
});
