/*
 * Builds the fields of the two witnesses from one common function. Each witness gives consent, is
 * identified through the shared `witness` block and records a declaration about the testator, with
 * consent and declaration in one version per action. The ids come from the caller, so the same
 * code serves both people. The second witness then gets a few amendments on top.
 */
import { usualRelations } from '../../form-kit/blocks/relations.ts';
import { consentTo, type WitnessIds, witness } from '../../form-kit/blocks/witness.ts';
import { checkbox, choices, type Field, recording, type Subform } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';
import type { Scope } from '../../form-kit/scope.ts';
import { spoken } from '../../form-kit/spoken.ts';
import { isRevival, isRevocation } from './conditions.ts';
import { testatorIn } from './testator.ts';

/** The ids of what a witness agrees to and records, for either action. */
type TestimonyIds = Record<'revocationConsent' | 'revivalConsent' | 'revocation' | 'revival', string>;

/**
 * `number` affects the wording alone; which answers the fields write to depends entirely on `ids`.
 * Passing one witness's ids for both would make them share their answers.
 */
function fieldsOf(number: 1 | 2, ids: WitnessIds & TestimonyIds): Field[] {
  const person = `Witness ${number}`;
  // These four ids go to the `witness` block along with the person's own fields, so a further
  // consent or recording has to be added here too.
  const testimony = [ids.revocationConsent, ids.revivalConsent, ids.revocation, ids.revival];
  const consent = `Consent of ${person} for using Aadhaar`;
  // The text is put together when it is needed, from the witness's name and the testator's name as
  // they stand then. `statement` continues the words "is capable of", which is why the callers'
  // fragments begin with "revoking" and "the revival of". With Ravi as witness and Asha as
  // testator it reads "the testator that is Asha is capable of revoking".
  const testifies = (statement: string) => (scope: Scope, code: string) =>
    spoken(
      scope.form[ids.name],
      code,
      `I hereby declare that the testator that is ${testatorIn(scope)} is capable of ${statement}\n      `,
    );
  return [
    checkbox(ids.revocationConsent, consent, consentTo('Online Revocation of Will/Codocil.'), {
      when: isRevocation,
      needed: 'Please provide consent to proceed with Aadhaar authentication.',
    }),
    checkbox(ids.revivalConsent, consent, consentTo('Online Revival of Will/Codocil.'), {
      when: isRevival,
      needed: `Consent of ${person} for Aadhaar usage is required for revival.`,
    }),
    ...witness(ids, person, testimony, {
      aadhaarNumber: { name: 'Aadhaar Number', needed: 'Aadhaar Number is required.' },
      name: { name: 'Name', needed: `Name of ${person} is required.` },
      birthDate: { needed: `Date of Birth of ${person} is required.` },
      address: { name: `Full Address of ${person} as per Aadhaar` },
      relation: {
        needed: 'Relationship with the Testator is required.',
        // Empties the typed relationship whenever another one is selected, so that words entered
        // for "other" do not stay behind after a change to, say, "son".
        onChange: (editor) => editor.set(ids.otherRelation, ''),
      },
      otherRelation: { optional: true, needed: 'Please specify relationship.' },
      mobileNumber: { placeholder: 'Mobile No.', needed: 'Mobile Number is required.' },
      photo: { needed: `Photograph of ${person} is required.` },
    }),
    recording(
      ids.revocation,
      testifies(
        'revoking her/his previously registered Will/Codicil and she/he herself/himself has voluntarily revoked the Will/Codicil and is submitting it online for registration of revocation.',
      ),
      { when: isRevocation, durationSeconds: 1800, needed: 'Self Declaration is required for revocation.' },
    ),
    recording(
      ids.revival,
      testifies(
        'the revival of her/his revoked Will/Codicil and she/he herself/himself has voluntarily revived the Will/Codicil and is submitting it online for registration.',
      ),
      { when: isRevival, durationSeconds: 1800, needed: 'Self Declaration is required for revival.' },
    ),
  ];
}

/**
 * These ids reappear as plain strings in the form's demands and formats, so a renamed one must
 * change there too or its check no longer reaches the field.
 */
export const firstWitness = (): Subform => ({
  id: 'detailsWitness1',
  name: 'Details Of 1st Witness',
  fields: fieldsOf(1, {
    aadhaarNumber: 'revokeReviveAadhaarNumberOfWitnessOne',
    name: 'revokeReviveNameOfWitnessOne',
    birthDate: 'revokeReviveBirthDateOfWitnessOne',
    age: 'revokeReviveWitnessOneAge',
    gender: 'revokeReviveWitnessGenderOne',
    address: 'revokeReviveAadhaarAddressOne',
    relation: 'revokeReviveRelationshipOfWitnessOne',
    otherRelation: 'revokeReviveSpecifyRelationshipOfWitnessOne',
    mobileNumber: 'revokeReviveMobileNumberOfWitnessOne',
    email: 'revokeReviveEmailIdOfWitnessOne',
    photo: 'revokeRevivePhotoOfWitnessOne',
    revocationConsent: 'revokeAadhaarConsentOfWitnessOne',
    revivalConsent: 'reviveAadhaarConsentOfWitnessOne',
    revocation: 'revokeDeclarationOfWitnessOne',
    revival: 'reviveDeclarationOfWitnessOne',
  }),
});

/**
 * Holds the ids in a constant because they are needed twice: to build the fields and to tell
 * `amend` which field each key means.
 */
export function secondWitness(): Subform {
  const ids: WitnessIds & TestimonyIds = {
    aadhaarNumber: 'revokeReviveAadhaarNumberOfWitnessTwo',
    name: 'revokeReviveNameOfWitnessTwo',
    birthDate: 'revokeReviveBirthDateOfWitnessTwo',
    age: 'revokeReviveWitnessTwoAge',
    gender: 'revokeReviveWitnessGenderTwo',
    address: 'revokeReviveAadhaarAddressTwo',
    relation: 'revokeReviveRelationshipOfWitnessTwo',
    otherRelation: 'revokeReviveSpecifyRelationshipOfWitnessTwo',
    mobileNumber: 'revokeReviveMobileNumberOfWitnessTwo',
    email: 'revokeReviveEmailIdOfWitnessTwo',
    photo: 'revokeRevivePhotoOfWitnessTwo',
    revocationConsent: 'revokeAadhaarConsentOfWitnessTwo',
    revivalConsent: 'reviveAadhaarConsentOfWitnessTwo',
    revocation: 'revokeDeclarationOfWitnessTwo',
    revival: 'reviveDeclarationOfWitnessTwo',
  };
  // Offers "Grand Son" in addition to the usual relations, which the first witness's fields do not
  // add, and words the demand for a specified relationship differently. All else is as `fieldsOf`
  // built it.
  const fields = amend(fieldsOf(2, ids), ids, {
    relation: { options: choices({ ...usualRelations, 'grand-son': 'Grand Son' }) },
    otherRelation: { needed: 'Specify Relationship with Testator is required when selecting "Other".' },
  });
  return { id: 'detailsWitness2', name: 'Details Of 2st Witness', fields };
}
