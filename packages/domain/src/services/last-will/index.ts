import { z } from 'zod';
import { has } from '../../form-kit/conditions.ts';
import { checkbox, type Subform, text } from '../../form-kit/fields.ts';
import { digitsOf } from '../../form-kit/formats.ts';
import { clears, resetsSubforms } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { eachEntry, wrong } from '../../form-kit/rules.ts';
import { aadhaarReference } from '../../form-kit/schema.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { testator } from './testator.ts';
import { witnesses } from './witnesses.ts';

const registration = (): Subform => ({
  id: 'registrationDetails',
  name: 'Details of Registration',
  fields: [
    text('declarationLastWillRegistrationNumber', 'Application Number of Registered Will/Codocil/Revocation/Revival', {
      maxLength: 21,
      needed: 'Registered Number must be of 21 digits',
      // What was declared and testified was about the other document.
      onChange: [
        resetsSubforms('testatorDeclarationDetails', 'witnessesDetails', 'declarationDetails'),
        clears('declareTheWillAsLastTestamentary'),
      ],
    }),
    checkbox(
      'declareTheWillAsLastTestamentary',
      'Final Testament Declaration',
      'Declare this to be the last Testamentary Statement',
      { when: has('declarationLastWillRegistrationNumber'), needed: 'Please checked Final Testament Declaration.' },
    ),
  ],
});

const declaration = (): Subform => ({
  id: 'declarationDetails',
  name: 'Declaration',
  fields: [
    checkbox(
      'declaration',
      'Checkbox',
      'I, hereby, declare that the information provided in this document is true and accurate, and not false, forged, or fabricated. I further declare that this will is my Last Testamentary Statement, revoking any prior wills or declarations.',
    ),
  ],
});

/** An unticked box passes, an absent answer doesn't. */
const touched = (id: string) => wrong(id, REQUIRED, ({ here }) => here[id] === undefined);

export const lastWillDeclarationFormConfig = serviceForm(() => {
  const subforms = [registration(), testator(), witnesses(), declaration()];
  return {
    kinds: { checkbox: z.boolean() },
    formats: [
      [z.string().length(21, 'Registered Number must be of 21 digits'), ids`declarationLastWillRegistrationNumber`],
      [z.number().min(18, 'Age must be atleast 18'), ids`declareTestatorAge declareAgeOfWitness`],
      [
        z.union([aadhaarReference.options[0], z.string().length(12, 'Aadhaar number must be 12 digits.')]),
        ids`declareAadhaarNumberOfWitness`,
      ],
      [digitsOf(10, 'Mobile number must be 10 digits.'), ids`declareMobileNumberOfWitness`],
      [z.email(), ids`declareEmailIdOfWitness`],
    ],
    rules: [
      touched('declareTestatorAadhaarConsent'),
      touched('declaration'),
      eachEntry('detailsOfWitness', touched('declareAadhaarConsentOfWitness')),
      wrong('detailsOfWitness', 'Atleast 2 Witness is required.', ({ form }) => {
        const { detailsOfWitness = [] } = form;
        return (detailsOfWitness as unknown[]).length < 2;
      }),
    ],
    subforms,
    steps: subforms.map(({ id, name }) => ({ id, name, subforms: [id] })),
  };
});
