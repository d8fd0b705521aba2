/*
 * Assembles the form for declaring a registered will to be the last one: registration number,
 * testator, witnesses and a closing declaration. Each part is a function that returns a new
 * subform, and the config joins them with the rules and formats that check the answers. The parts
 * depend on each other through ids written as strings, so renaming a subform or field means
 * changing every place that mentions it.
 */
import { z } from 'zod';
import { type Condition, has } from '../../form-kit/conditions.ts';
import { checkbox, type Subform, text } from '../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { demands, type Rule, wrong } from '../../form-kit/rules.ts';
import { aadhaarReference } from '../../form-kit/schema.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { testator } from './testator.ts';
import { witnesses } from './witnesses.ts';

/**
 * A new registration number resets the three later subforms and then clears the tick below, which
 * lies in this subform and so isn't covered by the reset. The ids given to resetsSubforms must
 * match those of the subforms. The tick is asked for only once a number is there.
 */
const registration = (): Subform => ({
  id: 'registrationDetails',
  name: 'Details of Registration',
  fields: [
    text('declarationLastWillRegistrationNumber', 'Application Number of Registered Will/Codocil/Revocation/Revival', {
      maxLength: 21,
      // What was declared and testified was about the other document.
      onChange: inTurn(
        resetsSubforms('testatorDeclarationDetails', 'witnessesDetails', 'declarationDetails'),
        clears('declareTheWillAsLastTestamentary'),
      ),
    }),
    checkbox(
      'declareTheWillAsLastTestamentary',
      'Final Testament Declaration',
      'Declare this to be the last Testamentary Statement',
      { when: has('declarationLastWillRegistrationNumber'), needed: 'Please checked Final Testament Declaration.' },
    ),
  ],
});

/**
 * Has no demands entry in asks; its answer is checked through the required list of the config
 * instead.
 */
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

/**
 * An absent list counts as empty. With no witness both the limit of 1 and that of 2 are missed, so
 * two messages appear; with one witness only the second does.
 */
const hasFewerThan =
  (count: number): Condition =>
  ({ form }) =>
    ((form.detailsOfWitness ?? []) as unknown[]).length < count;

/** What is asked of a declaration, in the order in which people are told. */
const asks = (): Rule[] => [
  wrong('detailsOfWitness', 'Please select the details of the witness', hasFewerThan(1)),
  demands(registration().fields),
  demands(witnesses().fields),
  demands(testator().fields),
  wrong('detailsOfWitness', 'Atleast 2 Witness is required.', hasFewerThan(2)),
];

export const lastWillDeclarationFormConfig = serviceForm(() => {
  // The order here is the order of the steps, as each subform becomes a step of its own.
  const subforms = [registration(), testator(), witnesses(), declaration()];
  // Ids inside a witness entry carry the list's name in the required list, but stand bare in the
  // formats. The lengths count characters, not digits: 'WR-2026-0000000000001' passes as 21, and a
  // masked 'XXXXXXXX1234' passes as 12. The union also lets an Aadhaar number be a reference
  // object.
  return {
    // An unticked box passes, an absent answer doesn't.
    required: ids`
      declarationLastWillRegistrationNumber declareTestatorAadhaarConsent declaration
      detailsOfWitness detailsOfWitness.declareAadhaarConsentOfWitness detailsOfWitness.declareAadhaarNumberOfWitness
      detailsOfWitness.declareRelationshipOfWitness detailsOfWitness.declareMobileNumberOfWitness
      detailsOfWitness.declarePhotoOfWitness`,
    asks: asks(),
    kinds: { checkbox: z.boolean() },
    formats: [
      [z.string().length(21, 'Registered Number must be of 21 digits'), ids`declarationLastWillRegistrationNumber`],
      [z.number().min(18, 'Age must be atleast 18'), ids`declareTestatorAge declareAgeOfWitness`],
      [
        z.union([aadhaarReference.options[0], z.string().length(12, 'Aadhaar number must be 12 digits.')]),
        ids`declareAadhaarNumberOfWitness`,
      ],
      [z.string().length(10, 'Mobile number must be 10 digits.'), ids`declareMobileNumberOfWitness`],
      [z.email(), ids`declareEmailIdOfWitness`],
    ],
    subforms,
    steps: subforms.map(({ id, name }) => ({ id, name, subforms: [id] })),
  };
});
