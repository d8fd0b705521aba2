/*
 * Builds the subform in which the party who registers a codicil consents, proves an identity and
 * records a spoken declaration. PARTIES holds the ids and wording of each kind of party, fieldsOf
 * turns one such entry into six fields, and declarations joins the groups, each under the
 * condition that its party was chosen. Since each party has ids of its own, an answer given as one
 * party does not turn up in the fields of another.
 */
import { checkbox, date, type Field, recording, type Subform, text } from '../../form-kit/fields.ts';
import { countsAge } from '../../form-kit/handlers.ts';
import { onlyWhen } from '../../form-kit/revise.ts';
import { named, spoken } from '../../form-kit/spoken.ts';
import { isCodicilBy } from './conditions.ts';

interface Party {
  name: string;
  /**
   * The keys are the roles that fieldsOf works with, the values the ids under which the answers
   * are kept. The ids of consent, number, birth date and age are listed again in formats.ts, so a
   * change here has to be made there too.
   */
  ids: Record<'consent' | 'aadhaarNumber' | 'name' | 'birthDate' | 'age' | 'video', string>;
  declaration: string;
}

/**
 * Ends with its own full stop, so a declaration can close with it, as the testator's does, or go
 * on with a new sentence, as the executor's does.
 */
const OF_OWN_WILL =
  'of my own independent decision and free volition. I have not been influenced or coerced in any manner whatsoever.';

/** Who can register a codicil, by the value that travels, and what they declare. */
export const PARTIES = {
  testator: {
    name: 'Testator',
    ids: {
      consent: 'codocilTestatorAadhaarConsent',
      aadhaarNumber: 'codocilTestatorAadhaarNumber',
      name: 'codocilTestatorName',
      birthDate: 'codocilTestatorBirthDate',
      age: 'codocilTestatorAge',
      video: 'codocilTestatorSelfVideoDeclaration',
    },
    declaration: `I, hereby, revoke all my former Codicils made by me. I declare this to be my last Codicil of the previously registered Will. I maintain good health, and possess a sound mind. This Codicil is made by me ${OF_OWN_WILL}`,
  },
  executor: {
    name: 'Executor',
    ids: {
      consent: 'codocilExecutorAadhaarConsent',
      aadhaarNumber: 'codocilExecutorAadhaarNumber',
      name: 'codocilExecutorName',
      birthDate: 'codocilExecutorBirthDate',
      age: 'codocilExecutorAge',
      video: 'codocilExecutorSelfVideoDeclaration',
    },
    declaration: `I, hereby, confirm my acceptance of the role of Executor as per the terms of the Will. I declare that I am in good health and possess a sound mind. I undertake this responsibility ${OF_OWN_WILL} This declaration is made in full acknowledgment of my duties and responsibilities as Executor.`,
  },
  legatee: {
    name: 'Legatee',
    ids: {
      consent: 'codocilLegateeAadhaarConsent',
      aadhaarNumber: 'codocilLegateeAadhaarNumber',
      name: 'codocilLegateeName',
      birthDate: 'codocilLegateeBirthDate',
      age: 'codocilLegateeAge',
      video: 'codocilLegateeSelfVideoDeclaration',
    },
    declaration: `I, hereby, acknowledge and accept the bequest made to me in the Will. I declare that I am in good health and possess a sound mind. I make this acknowledgment ${OF_OWN_WILL} This declaration is made with full understanding of my rights as a Legatee.`,
  },
  other: {
    name: 'Any Authorised Person',
    ids: {
      consent: 'codocilAnyAuthorisedPersonAadhaarConsent',
      aadhaarNumber: 'codocilAnyAuthorisedPersonAadhaarNumber',
      name: 'codocilAnyAuthorisedPersonName',
      birthDate: 'codocilAnyAuthorisedPersonBirthDate',
      age: 'codocilAnyAuthorisedPersonAge',
      video: 'codocilAnyAuthorisedPersonSelfVideoDeclaration',
    },
    declaration: `I, hereby, confirm my appointment as an Authorized Person as per the terms of the Will. I declare that I am in good health and possess a sound mind. I accept this responsibility ${OF_OWN_WILL} This declaration is made in full recognition of the authority and responsibilities entrusted to me.`,
  },
} satisfies Record<string, Party>;

/**
 * Puts two underscores on each side of what named returns: 'X' becomes '__X__'.
 */
export const marked = (text: unknown) => `__${named(text)}__`;

/**
 * The age field is disabled because it is not typed: the birth date's handler is given both ids
 * and counts it. The text to be spoken is a function, so it takes the name from the form under
 * this party's own id at the time it is called, not when the form is built. A recording may last
 * 1800 seconds, which is 30 minutes.
 */
const fieldsOf = ({ name, ids, declaration }: Party): Field[] => [
  checkbox(
    ids.consent,
    `Consent of ${name} for Using Aadhaar`,
    'I, hereby, give my consent to the Governement of Veldoria to use my Aadhaar details to establish and authenticate my identity for the Online Registration of Codocil.',
  ),
  text(ids.aadhaarNumber, `Aadhaar Number of ${name}`, { placeholder: 'Aadhaar Number', maxLength: 12 }),
  text(ids.name, `Name of the ${name}`, { placeholder: `Name of ${name}`, colSpan: 6 }),
  date(ids.birthDate, 'Date of Birth', { colSpan: 6, ...countsAge(ids.birthDate, ids.age) }),
  text(ids.age, 'Age', { colSpan: 6, disabled: true }),
  recording(ids.video, ({ form }, code) => spoken(marked(form[ids.name]), marked(code.trim()), declaration), {
    durationSeconds: 1800,
  }),
];

/**
 * The keys of PARTIES are themselves the values that isCodicilBy compares with, so renaming a key
 * changes the condition. For 'executor', the six executor fields are asked only when the executor
 * registers.
 */
export const declarations = (): Subform => ({
  id: 'details-of-decleration-for-codocil',
  name: 'Details Of Decleration For Codocil',
  fields: Object.entries(PARTIES).flatMap(([party, each]) => onlyWhen(isCodicilBy(party), fieldsOf(each))),
});
