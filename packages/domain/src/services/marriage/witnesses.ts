/*
 * Builds the subforms of the two witnesses from one recipe. The table of testimonies drives it
 * twice: once for the consent checkboxes and once for the video recordings, with the identity
 * questions and the contact number between them. Each row names its consent and video by key, and
 * the witness's own id map turns these keys into answer ids. The text to be spoken is put together
 * from the form's current answers when it is asked for.
 */
import { all, type Condition } from '../../form-kit/conditions.ts';
import { identified } from '../../form-kit/ekyc.ts';
import { checkbox, recording, type Subform, text } from '../../form-kit/fields.ts';
import type { FormValues } from '../../form-model/types.ts';
import { hasSeveralWives, isBeforeCode, isFrom2025, isJoint, isSingle, isUnderCode } from './conditions.ts';

/**
 * These values have already been through `orBlank`, so a statement can insert them without
 * checking for gaps.
 */
interface Statement {
  witness: string;
  code: string;
  /**
   * With several wives this is a joined list; otherwise it equals `wife`.
   */
  wives: string;
  wife: string;
  husband: string;
}

/**
 * One row ties together the condition, the consent, the recording and the words, so that the
 * checkbox and the video of a testimony can't appear under different conditions.
 */
interface Testimony {
  when: Condition;
  /**
   * Set just for the testimony under the Code; the other rows pass undefined on to the field
   * builders.
   */
  neededWhen?: Condition;
  /**
   * The literals are also keys of `WitnessIds`, which lets the compiler check the lookup
   * `ids[consent]`.
   */
  consent: 'jointConsent' | 'singleConsent' | 'consentUnderCode';
  video: 'jointVideo' | 'singleVideo' | 'videoUnderCode';
  /**
   * Completes the sentence of the consent, hence the small first letter and the full stop of its
   * own.
   */
  purpose: string;
  statement(told: Statement): string;
}

/** Which consent and which recording a witness gives when, and what they say. */
const TESTIMONIES: Testimony[] = [
  {
    when: all(isBeforeCode, isJoint),
    consent: 'jointConsent',
    video: 'jointVideo',
    purpose: 'for testifying that the Registrants have been living together as husband and wife.',
    // Line breaks and indentation are part of the text. The `${' '}` is a space at the end of the
    // line that an editor can't trim away.
    statement: ({ witness, code, wives, husband }) => `
        * My name is ${witness}
        * My verification code is ${code}
        * I hereby, declare that the registrant${' '}
${wives} and ${husband}
have been living together as husband and wife
        `,
  },
  {
    when: all(isBeforeCode, isSingle),
    consent: 'singleConsent',
    video: 'singleVideo',
    purpose: 'as a witness for testifying that the registrants had been living together as husband and wife.',
    statement: ({ witness, code, wives, husband }) => `
* My name is ${witness}
* My verification code is ${code}
* I hereby, declare that the registrant ${wives} and ${husband} had been living together as husband and wife
`,
  },
  {
    when: isUnderCode,
    neededWhen: isFrom2025,
    consent: 'consentUnderCode',
    video: 'videoUnderCode',
    purpose: 'for testifying that the Registrants have Performed a Marriage Ceremony.',
    // Names the single `wife`, unlike the two statements above, which use `wives`.
    statement: ({ witness, code, wife, husband }) => `
* My name is ${witness}
* My verification code is ${code}
* I hereby, declare that i have witnessed marriage ceremony between the registrant ${wife} and ${husband}.
`,
  },
];

/**
 * Because of `||`, an empty string counts as no answer, just like undefined, and gives '____'.
 */
const orBlank = (answer: unknown) => String(answer || '____');

function wivesIn(form: FormValues) {
  // The condition expects a scope; outside any list entry the form itself serves as `here`.
  if (!hasSeveralWives({ form, here: form })) return form.wifeName;
  const wives = (form.polyandryWivesDetails ?? []) as (FormValues | undefined)[];
  // Each name brings its own comma, the last one too: the name 'A' followed by a gap in the list
  // gives 'A, ____, '. An empty list gives an empty string, which `orBlank` then turns into
  // '____'.
  return wives.map((wife) => `${wife?.polyandryWifeName ?? '____'}, `).join('');
}

type WitnessIds = Record<
  | ('jointConsent' | 'singleConsent' | 'consentUnderCode' | 'aadhaarNumber' | 'name' | 'birthDate')
  | ('age' | 'gender' | 'address' | 'mobileNumber' | 'jointVideo' | 'singleVideo' | 'videoUnderCode'),
  string
>;

/**
 * `at` affects the subform's id and the wording alone; where answers are stored depends on `ids`.
 * Every consent and video id is passed on as `given`, together with the contact number, so a new
 * row in the table joins that list by itself.
 */
const witness = (at: 1 | 2, ids: WitnessIds): Subform => ({
  id: `witness-details-${at}`,
  name: `Details of witness ${at}`,
  fields: [
    ...TESTIMONIES.map(({ when, neededWhen, consent, purpose }) =>
      checkbox(
        ids[consent],
        `Consent of Witness ${at} for using Aadhaar`,
        `I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity ${purpose}`,
        { when, neededWhen, needed: `Consent of Witness ${at} for using Aadhaar is required` },
      ),
    ),
    ...identified(
      ids,
      `Witness ${at}`,
      {
        birthDate: { type: 'date', placeholder: 'Date of Birth' },
        address: { name: 'Full Address' },
      },
      {
        given: [ids.mobileNumber, ...TESTIMONIES.flatMap(({ consent, video }) => [ids[consent], ids[video]])],
        // Keeps the date's text as it comes. The parameter `text` hides the imported field builder
        // of that name inside this function.
        writeDate: (_, text) => text,
      },
    ),
    text(ids.mobileNumber, 'Contact Number', { colSpan: 6, maxLength: 10 }),
    ...TESTIMONIES.map(({ when, neededWhen, video, statement }) =>
      recording(
        ids[video],
        ({ form }, code) =>
          statement({
            witness: orBlank(form[ids.name]),
            code: orBlank(code.trim()),
            wives: orBlank(wivesIn(form)),
            wife: orBlank(form.wifeName),
            husband: orBlank(form.husbandName),
          }),
        { when, neededWhen, durationSeconds: 30, needed: `Kyc Declaration of Witness ${at} is required` },
      ),
    ),
  ],
});

/**
 * The two id maps must not overlap, or one witness's answers would stand in for the other's.
 */
export const witnessDetails = (): Subform[] => [
  witness(1, {
    jointConsent: 'beforeCodeWitnessOneAadhaarConsentJointly',
    singleConsent: 'beforeCodeWitnessOneAadhaarConsentSingly',
    consentUnderCode: 'afterCodeWitnessOneAadhaarConsent',
    aadhaarNumber: 'witnessOneAadhaarNumber',
    name: 'witnessOneName',
    birthDate: 'witnessOneBirthDate',
    age: 'witnessOneAge',
    gender: 'witnessOneGender',
    address: 'witnessOneAddress',
    mobileNumber: 'witnessOneMobileNumber',
    jointVideo: 'witnessOneKycDeclarationBeforeJointly',
    singleVideo: 'witnessOneKycDeclarationBeforeSingly',
    videoUnderCode: 'witnessOneKycDeclarationAfterCode',
  }),
  witness(2, {
    jointConsent: 'beforeCodeWitnessTwoAadhaarConsentJointly',
    singleConsent: 'beforeCodeWitnessTwoAadhaarConsentSingly',
    consentUnderCode: 'afterCodeWitnessTwoAadhaarConsent',
    aadhaarNumber: 'witnessTwoAadhaarNumber',
    name: 'witnessTwoName',
    birthDate: 'witnessTwoBirthDate',
    age: 'witnessTwoAge',
    gender: 'witnessTwoGender',
    address: 'witnessTwoAddress',
    mobileNumber: 'witnessTwoMobileNumber',
    jointVideo: 'witnessTwoKycDeclarationBeforeJointly',
    singleVideo: 'witnessTwoKycDeclarationBeforeSingly',
    videoUnderCode: 'witnessTwoKycDeclarationAfterCode',
  }),
];
