import { relationship, shortRelations } from '../../form-kit/blocks/relations.ts';
import { consentTo } from '../../form-kit/blocks/witness.ts';
import type { Subform } from '../../form-kit/compile.ts';
import type { Field } from '../../form-kit/field.ts';
import { checkbox, choices, date, file, heading, recording, text } from '../../form-kit/fields.ts';
import { countsAge } from '../../form-kit/handlers.ts';
import { idsFor } from '../../form-kit/ids.ts';
import { amend } from '../../form-kit/revise.ts';
import { named, spoken } from '../../form-kit/spoken.ts';
import { marked, PARTIES } from './declarations.ts';
import { isCodicilBy } from './previous-registration.ts';

const witnessIds = idsFor([
  ...(['heading', 'consent', 'aadhaarNumber', 'name', 'birthDate', 'relation', 'otherRelation'] as const),
  ...(['mobileNumber', 'email', 'address', 'photo', 'testator', 'executor', 'legatee', 'other'] as const),
]);

const ABOUT_ANOTHER =
  ', is capable of making a Codicil to their previously registered Will and has voluntarily created the Codicil and is submitting it online for registration.';

/** What a witness says of who registers the codicil, before and after the name. */
const TESTIMONIES = {
  testator: [
    'testator that is',
    ' is capable of making a Codicil to her/his previously registered Will and she/he herself/himself has voluntarily created the Codicil and is submitting it online for registration.',
  ],
  executor: ['Executor that is', ABOUT_ANOTHER],
  legatee: ['Legatee that is', ABOUT_ANOTHER],
  other: ['Other Authorized Person, that is', ABOUT_ANOTHER],
} as const;

function witness(number: 1 | 2, title: string, own: ReturnType<typeof witnessIds>, age?: string): Field[] {
  const fields = [
    heading(own.heading, title),
    checkbox(
      own.consent,
      `Consent of Witness ${number} for using Aadhaar`,
      consentTo('Online Registration of Codocil.'),
    ),
    text(own.aadhaarNumber, 'Aadhaar Number', { colSpan: 6, maxLength: 12 }),
    text(own.name, 'Name', { colSpan: 6 }),
    date(own.birthDate, 'Date of Birth', {
      colSpan: 6,
      optional: true,
      onChange: age ? countsAge(own.birthDate, age) : undefined,
    }),
    ...(age ? [text(age, 'Age', { colSpan: 6, disabled: true })] : []),
    ...relationship(own.relation, own.otherRelation),
    text(own.mobileNumber, 'Mobile No', { colSpan: 6, maxLength: 10 }),
    text(own.email, 'E-mail Id', { colSpan: 6, optional: true }),
    text(own.address, 'Full Address'),
    file(own.photo, `Photograph of Witness ${number}`),
    ...(['testator', 'executor', 'legatee', 'other'] as const).map((party) => {
      const [who, statement] = TESTIMONIES[party];
      return recording(
        own[party],
        ({ form }, code) =>
          spoken(
            marked(form[own.name]),
            marked(code.trim()),
            `I hereby declare that the ${who} ${named(form[PARTIES[party].ids.name])}${statement}`,
          ),
        { when: isCodicilBy(party), durationSeconds: 1800 },
      );
    }),
  ];
  return amend(fields, {
    [own.relation]: { options: choices(shortRelations) },
    [own.otherRelation]: { colSpan: undefined, optional: true },
  });
}

export const witnesses = (): Subform => ({
  id: 'details-of-witness',
  name: 'Details of witnesses',
  fields: [
    ...witness(
      1,
      'Details of 1st Witness',
      witnessIds`
        witnessOneSubheading aadhaarConsentOfWitnessOneCodocil aadhaarNumberOfWitnessOneCodocil
        nameOfWitnessOneCodocil birthDateOfWitnessOneCodocil relationOfWitnessOneWithTestatorCodocil
        specifyRelationOfWitnessOneWithTestaorCodocil mobileNumberOfWitnessOneCodocil emailIdOfWitnessOneCodocil
        fullAddressOfWitnessOneCodocil photographOfWitnessOneCodocil witnessOneCodocilFirstDeclaration
        witnessOneCodocilSecondDeclaration witnessOneCodocilThirdDeclaration witnessOneCodocilFourthDeclaration`,
      'ageOfWitnessOneCodocil',
    ),
    ...amend(
      witness(
        2,
        'Details of 2nd Witness',
        witnessIds`
          witnessTwoSubheading aadhaarConsentOfWitnessTwoCodocil aadhaarNumberOfWitnessTwoCodocil
          nameOfWitnessTwoCodocil birthDateOfWitnessTwoCodocil relationOfWitnessTwoWithTestatorCodocil
          specifyRelationOfWitnessTwoWithTestaorCodocil mobileNumberOfWitnessTwoCodocil emailIdOfWitnessTwoCodocil
          fullAddressOfWitnessTwoCodocil photographOfWitnessTwoCodocil witnessTwoCodocilFirstDeclaration
          witnessTwoCodocilSecondDeclaration witnessTwoCodocilThirdDeclaration witnessTwoCodocilFourthDeclaration`,
      ),
      { aadhaarNumberOfWitnessTwoCodocil: { placeholder: undefined } },
    ),
  ],
});
