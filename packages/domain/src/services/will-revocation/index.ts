/*
 * Assembles the form for revoking or reviving a will from four subforms and adds the checks on its
 * answers. `asks` collects what the fields themselves demand, with the questions about the action
 * first and then a fixed id order for the testator and both witnesses. Each subform builder is
 * called twice, for the demands and for the display, so it has to return equal fields every time.
 */
import { z } from 'zod';
import { mobileNumber } from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import { demands, type Rule } from '../../form-kit/rules.ts';
import { aadhaarReference } from '../../form-kit/schema.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { previousRegistration } from './previous-registration.ts';
import { testator } from './testator.ts';
import { firstWitness, secondWitness } from './witnesses.ts';

/** What is asked of an application, in the order in which people are told: first what the action needs. */
const asks = (): Rule[] => [
  demands(previousRegistration().fields),
  demands(
    [testator(), firstWitness(), secondWitness()].flatMap(({ fields }) => fields),
    ids`
      revokeTestatorAadhaarConsent reviveTestatorAadhaarConsent revokeReviveTestatorGender
      revokeTestatorDeclaration reviveTestatorDeclaration
      revokeAadhaarConsentOfWitnessOne revokeDeclarationOfWitnessOne
      reviveAadhaarConsentOfWitnessOne reviveDeclarationOfWitnessOne
      revokeAadhaarConsentOfWitnessTwo revokeDeclarationOfWitnessTwo
      reviveAadhaarConsentOfWitnessTwo reviveDeclarationOfWitnessTwo

      revokeReviveTestatorAadhaarNumber revokeReviveTestatorName
      revokeReviveAadhaarNumberOfWitnessOne revokeReviveNameOfWitnessOne revokeReviveBirthDateOfWitnessOne
      revokeReviveRelationshipOfWitnessOne revokeReviveSpecifyRelationshipOfWitnessOne
      revokeRevivePhotoOfWitnessOne revokeReviveMobileNumberOfWitnessOne
      revokeReviveAadhaarNumberOfWitnessTwo revokeReviveNameOfWitnessTwo revokeReviveBirthDateOfWitnessTwo
      revokeReviveRelationshipOfWitnessTwo revokeReviveSpecifyRelationshipOfWitnessTwo
      revokeRevivePhotoOfWitnessTwo revokeReviveMobileNumberOfWitnessTwo`,
  ),
];

/**
 * The action is the one answer listed under `required`; the rest is demanded through `asks`, where
 * each field's own condition decides. Ages have no place in that id list and are checked by their
 * format instead: 18 passes, 17 does not. The ids under `steps` must equal the ids that the
 * subform builders return, and the last step holds both witnesses. An id renamed in a subform has
 * to be renamed in the lists here too, since they are plain strings.
 */
export const willRevocationFormConfig = serviceForm(() => ({
  required: ['doesTestatorWantsToRevokeOrRevive'],
  asks: asks(),
  kinds: { checkbox: z.boolean() },
  formats: [
    [mobileNumber, ids`revokeReviveMobileNumberOfWitnessOne revokeReviveMobileNumberOfWitnessTwo`],
    [z.email(), ids`revokeReviveEmailIdOfWitnessOne revokeReviveEmailIdOfWitnessTwo`],
    [
      z.number().min(18, 'Age must be atleast 18'),
      ids`revokeReviveTestatorAge revokeReviveWitnessOneAge revokeReviveWitnessTwoAge`,
    ],

    // Answers that stored applications may still hold although no field asks for them.
    [z.boolean(), ids`revokePreviouslyRegisteredWillOrCodocil revivePreviouslyRevokedWillOrCodocil`],
    [z.string(), ids`registrationNumberForRevival registrationNumberForRevocati`],
    [aadhaarReference, ids`testatorAadhaarNumber`],
  ],
  subforms: [previousRegistration(), testator(), firstWitness(), secondWitness()],
  steps: [
    {
      id: 'detailsPreviousRegistration',
      name: 'Details of Previous Registration',
      subforms: ['detailsPreviousRegistration'],
    },
    {
      id: 'detailsTestatorDecleration',
      name: 'Details of Testator Declaration',
      subforms: ['detailsTestatorDecleration'],
    },
    { id: 'detailsWitness1', name: 'Details Of Witness', subforms: ['detailsWitness1', 'detailsWitness2'] },
  ],
}));
