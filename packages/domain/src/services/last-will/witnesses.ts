/*
 * Builds the list of witnesses to a last will declaration, each entry holding consent, identity,
 * relation, contact details and a recorded statement. The fields in between come from the shared
 * witness block, with ids and wording supplied here. The least number of witnesses isn't set here
 * but in the rules of the config.
 */
import { relationsSpelt } from '../../form-kit/blocks/relations.ts';
import { type WitnessIds, witness } from '../../form-kit/blocks/witness.ts';
import { checkbox, choices, entries, recording, type Subform } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { spoken } from '../../form-kit/spoken.ts';
import { CONSENT } from './testator.ts';

/**
 * The ids are the same in every entry, since answers are kept per entry. Consent and recording
 * aren't among them; their ids are handed to the witness block separately.
 */
const witnessFields: WitnessIds = {
  aadhaarNumber: 'declareAadhaarNumberOfWitness',
  name: 'declareNameOfWitness',
  birthDate: 'declareBirthDateOfWitness',
  age: 'declareAgeOfWitness',
  gender: 'declareGenderOfWitness',
  address: 'declareFullAddressOfWitness',
  relation: 'declareRelationshipOfWitness',
  otherRelation: 'declareSpecifyRelationshipOfWitness',
  mobileNumber: 'declareMobileNumberOfWitness',
  email: 'declareEmailIdOfWitness',
  photo: 'declarePhotoOfWitness',
};

/**
 * The first replacement drops the hyphen after 'grand' before the second one turns each hyphen and
 * letter into a capital. So 'mother-in-law' gives 'motherInLaw' and 'grand-son' gives 'grandson',
 * where the second step alone would give 'grandSon'.
 */
const relationsInCamelCase = relationsSpelt((value) =>
  value.replace('grand-', 'grand').replace(/-(.)/g, (_, letter) => letter.toUpperCase()),
);

/** A testator whose e-KYC found no name leaves a blank to fill in by voice. */
const orBlank = (name: unknown) => (name === '' ? '____' : (name ?? '_'));

/**
 * In the statement, here is the witness's own entry and form the whole application, so the
 * witness's name comes from the one and the testator's from the other. For the testator, orBlank
 * gives '____' for an empty name, '_' for a null or absent one, and otherwise the name itself. The
 * subform id is among those reset when the registration number changes.
 */
export const witnesses = (): Subform => ({
  id: 'witnessesDetails',
  name: 'Details of Witnesses',
  fields: [
    entries('detailsOfWitness', 'Details of Witness', [
      checkbox('declareAadhaarConsentOfWitness', 'Consent of Witness for using Aadhaar', CONSENT, { optional: true }),
      ...witness(witnessFields, 'Witness', ids`declareAadhaarConsentOfWitness declareWitnessSelfDeclaration`, {
        aadhaarNumber: { name: 'Aadhaar Number' },
        name: { name: 'Name of the Withness' },
        age: { optional: true, maxLength: 2 },
        address: { name: 'Full Address' },
        relation: {
          name: 'Relationship with Witness',
          options: choices(relationsInCamelCase),
        },
        otherRelation: {
          name: 'Specify Relationship with Witness',
          placeholder: 'Specify Relationship',
          needed: 'Please specify relationship.',
        },
        mobileNumber: { name: 'Mobile No (linked with Aadhaar)' },
      }),
      recording(
        'declareWitnessSelfDeclaration',
        ({ form, here }, code) =>
          spoken(
            here.declareNameOfWitness,
            code,
            `I hereby declare that the testator that is ${orBlank(form.declareTestatorName)} is capable of declaring her/his previously registered Will/Codicil or previously registered statement for revocation/revival of her/his previously registered Will/Codicil and she/he herself/himself has voluntarily declared her/his previously registered Will/Codicil as her/his last Will/Codicl or declared her/his previously registered statement for revocation/revival of Will/Codicil as her/his last statement for revocation/revival of Will/Codicil and is submitting it online for registration.\n  `,
          ),
        {
          name: 'Self Declaration ',
          description: 'Read the Declaration carefully while recording test',
          durationSeconds: 1800,
          needed: 'Self Declaration is required.',
        },
      ),
    ]),
  ],
});
