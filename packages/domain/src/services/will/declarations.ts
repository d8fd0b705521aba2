/*
 * Builds the declaration step of a will's registration: one written statement, then a recording
 * for each way the will can reach the registry. A Told function turns the current answers into
 * text, so names in a statement follow the form as it is filled in. The declares helper joins the
 * speaker, the spoken code and the statement into what is to be read aloud, and the condition
 * passed to it decides when that recording is asked for.
 */
import type { Condition } from '../../form-kit/conditions.ts';
import { declaration, type Field, recording, type Subform } from '../../form-kit/fields.ts';
import { choice } from '../../form-kit/scope.ts';
import { named, spoken } from '../../form-kit/spoken.ts';
import type { FormValues } from '../../form-model/types.ts';
import { isFilledIn, isRecorded, isUploadedBy } from './conditions.ts';

/**
 * Shared by the three testator recordings, two of which append a line break and a space, so a
 * change of wording here reaches all three.
 */
const LAST_WILL =
  'I, hereby, revoke all my former Wills, Codicils and Testamentary dispositions made by me. I declare this to be my last Will and Testament. I maintain good health, and possess a sound mind. This Will is made by me of my own independent decision and free volition. I have not been influenced or coerced in any manner whatsoever.';

type Told = (form: FormValues) => string;

const deceased: Told = (form) => named(form.designatedPartyOtherTestatorName);
const testator: Told = (form) => named(form.testatorName);
const executor: Told = (form) => named(form.executorName);
const authorisedPerson: Told = (form) => named(form.authorisedPersonName);

/** Who speaks for a legatee that is no individual, by its type. */
const SPEAKERS: Record<string, string> = {
  trust: 'legateeAsAPartyTrustChairpersonName',
  ngo: 'legateeAsAPartyNgoPresidentName',
  'non-profit-making-company': 'legateeAsANonProfitAbleName',
  'other-institution-body': 'legateeAsAnInstituionHeadName',
};
/**
 * An individual, a type not listed above and an unanswered type all end at the individual's name:
 * the empty string stands in for a missing choice so that the lookup has a key, and finds no
 * entry. The type trust, for example, reads legateeAsAPartyTrustChairpersonName.
 */
const legatee: Told = (form) =>
  named(form[SPEAKERS[choice(form.legateeAsAPartyType) ?? ''] ?? 'legateeAsAPartyIndividualName']);

/**
 * Takes the speaker first and returns a Told, so the executor and the authorised person share one
 * text while their names are read only when the form is at hand.
 */
const hasBeenNamed =
  (speaker: Told): Told =>
  (form) =>
    `I __${speaker(form)}__ hereby solemnly affirm that I am submitting the Will of __${deceased(form)}__ who has named me as a/an __${speaker(form)}__ in the Will. I further affirm that this Will is being submitted after the testator’s death and to support the claim, the death certificate of the testator has been submitted in this registration process. I declare that the testification of the Will was done by the same witnesses who are witnesses to this registration process. I also declare that the information, provided by me, is true to the best of my knowledge and if any discrepancy is found therein, I shall be liable for the same. Code to be said that will change every time.\n `;

const hasWitnessed: Told = (form) =>
  `I, hereby declare that the testator that is ${deceased(form)} was capable of making her/his Will and she/he herself/himself created and signed the Will voluntarily in my presence and I was the witness in the creation of this Will which is being submitted for registration.\n `;

/**
 * The code comes in as an argument at the time the text is built, so it can't be part of the
 * statement. It is trimmed so that the underscores touch it. The duration of 1800 seconds is half
 * an hour.
 */
const declares = (id: string, when: Condition, speaker: Told, statement: Told, name = 'Self Declaration '): Field =>
  recording(id, ({ form }, code) => spoken(`__${speaker(form)}__`, `__${code.trim()}__`, statement(form)), {
    name,
    when,
    durationSeconds: 1800,
    needed: 'Please record Self Declaration',
  });

/**
 * The conditions given here have to match the ones by which the rest of the form tells a filled
 * in, uploaded or recorded will apart.
 */
export const declarations = (): Subform => ({
  id: 'declaration',
  name: 'Declaration',
  fields: [
    declaration(
      'declaration1',
      'I, solemnly declare that the information provided above and within the accompanying documents is accurate, and to the best of my knowledge and belief, the documents appended hereto are genuine and not counterfeit or contrived. I affirm that no pertinent information has been deliberately concealed by me. Furthermore, I undertake to promptly notify any changes to the aforementioned information. ',
      { name: 'Declaration', optional: true },
    ),
    declares('firstTestatorDeclarationKyc', isFilledIn, testator, () => LAST_WILL),
    declares(
      'secondTestatorDeclarationKyc',
      isUploadedBy('testator'),
      testator,
      () => `${LAST_WILL}\n `,
      'Self Declaration',
    ),
    declares('thirdTestatorDeclarationKyc', isRecorded, testator, () => `${LAST_WILL}\n `),
    declares('designatedPartyExecutorWillDeclarationKyc', isUploadedBy('executor'), executor, hasBeenNamed(executor)),
    declares('designatedPartyLegateeWillDeclarationKyc', isUploadedBy('legatee'), legatee, hasWitnessed),
    declares(
      'designatedPartyOtherWillDeclarationKyc',
      isUploadedBy('other'),
      authorisedPerson,
      hasBeenNamed(authorisedPerson),
    ),
  ],
});
