/*
 * Builds the subform in which the witnesses of a will are entered, as a list of at least two. An
 * entry holds a consent to using Aadhaar, the shared witness block with some of its wording
 * replaced, and four recordings whose conditions decide which of them is asked for. What the
 * witness reads aloud is put together from the entry (`here`), the whole form (`form`) and the
 * verification code.
 */
import { consentTo, type WitnessIds, witness } from '../../form-kit/blocks/witness.ts';
import { all, type Condition, inForm } from '../../form-kit/conditions.ts';
import { checkbox, entries, type Field, recording, type Subform } from '../../form-kit/fields.ts';
import { moved } from '../../form-kit/revise.ts';
import { demands } from '../../form-kit/rules.ts';
import type { Scope } from '../../form-kit/scope.ts';
import { named } from '../../form-kit/spoken.ts';
import { isFilledIn, isRecorded, isRegisteredByAnother, isUploaded, isUploadedBy } from './conditions.ts';

/**
 * The ids say "One", yet they serve every entry of the list. `testimony` reads
 * `here.nameOfWitnessOne` literally, so a new id for the name has to be set there too.
 */
const ids: WitnessIds = {
  aadhaarNumber: 'aadhaarNumberOfWitnessOne',
  name: 'nameOfWitnessOne',
  birthDate: 'birthDateOfWitnessOne',
  age: 'ageWitnessOne',
  gender: 'genderOfWitnessOne',
  address: 'fullAddressOfWitnessOne',
  relation: 'relationOfWitnessOneWithTestator',
  otherRelation: 'specifyRelationOfWitnessOneWithTestaor',
  mobileNumber: 'mobileNumberOfWitnessOne',
  email: 'emailIdOfWitnessOne',
  photo: 'photographOfWitnessOne',
};

/** What a witness records, by the way in which the will is registered. */
const DECLARATIONS = ['witnessDeclaration1', 'witnessDeclaration2', 'witnessDeclaration3', 'witnessDeclaration4'];

/**
 * Starts in mid-sentence: `testimony` puts the testator's name in front, and its callers add "is"
 * or "was".
 */
const CREATED = 'capable of making her/his Will and she/he herself/himself';
const ONLINE = `${CREATED} has voluntarily created the Will and is submitting it online for registration.`;
const IN_PRESENCE = `${CREATED} created the Will voluntarily in my presence and I was the witness in the creation of this Will which is being submitted for registration.`;

/** What a witness testifies to about the testator, who is named in another field when somebody else registers the will. */
const testimony = (
  id: string,
  when: Condition,
  durationSeconds: number,
  statement: string,
  testator = 'testatorName',
): Field =>
  recording(
    id,
    ({ form, here }, code) =>
      `\n*  My name is __${named(here.nameOfWitnessOne)}__\n* My verification code is __${code.trim()}__\n* I, hereby declare that the testator that is __${named(form[testator])}__${statement}`,
    { when: inForm(when), durationSeconds, needed: 'Witness Declaration is required' },
  );

/** Says which witness lacks the answer. */
const ofWitness =
  (answer: string) =>
  ({ entry }: Scope) =>
    `${answer} of Witness ${Number(entry?.split('.').at(-1)) + 1} is required`;

/**
 * Returns new fields at each call. The ids in `DECLARATIONS` are written again in the calls of
 * `testimony`, so both places must agree. `ofWitness` counts from the entry's index: in
 * `detailsof1stWitness1.1` the message reads "Mobile Number of Witness 2 is required".
 */
const witnessFields = (): Field[] => [
  checkbox(
    'aadhaarConsentOfWitnessOne',
    'Consent of Witness for using Aadhaar',
    consentTo('Online Registration of Will.'),
    { needed: ofWitness('Aadhaar Consent') },
  ),
  ...witness(ids, 'Witness', ['aadhaarConsentOfWitnessOne', ...DECLARATIONS], {
    aadhaarNumber: { needed: ofWitness('Aadhaar Number') },
    name: { name: 'Name of the Witness' },
    relation: { onChange: undefined },
    otherRelation: {
      placeholder: 'Specify Relationship',
      colSpan: undefined,
      needed: 'Please specify the relationship with the testator',
    },
    mobileNumber: { needed: ofWitness('Mobile Number') },
    email: { placeholder: 'E-Mail Id' },
    photo: { name: 'Photograph of Witness 1' },
  }),
  testimony('witnessDeclaration1', isFilledIn, 180, ` is ${ONLINE}\n `),
  testimony('witnessDeclaration2', isUploadedBy('testator'), 180, ` is ${IN_PRESENCE}\n`),
  testimony(
    'witnessDeclaration3',
    all(isUploaded, isRegisteredByAnother),
    30,
    ` was ${IN_PRESENCE}\n`,
    'designatedPartyOtherTestatorName',
  ),
  testimony('witnessDeclaration4', isRecorded, 30, `is ${ONLINE}\n`),
];

/**
 * `witnessFields` is called twice, for the list and for the rule in `asks`, so a field added there
 * reaches both. Only the rule's copy passes through `moved`; the list on the screen keeps its
 * order.
 */
export const witnesses = (): Subform => ({
  id: 'witnesses-details',
  name: 'Details of Witnesses',
  fields: [
    entries('detailsof1stWitness1', 'Details of Witness', witnessFields(), {
      needed: 'At least one witness is required',
      fewest: [2, 'At least two witnesses are required.'],
      asks: [demands(moved(witnessFields(), ids.otherRelation, ids.mobileNumber))],
    }),
  ],
});
