import { z } from 'zod';
import { mobileNumber } from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import { aadhaarReference } from '../../form-kit/schema.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { previousRegistration } from './previous-registration.ts';
import { testator } from './testator.ts';
import { firstWitness, secondWitness } from './witnesses.ts';

export const willRevocationFormConfig = serviceForm(() => ({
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
