/*
 * Builds one partner's fields for the termination and the demands made of them, with the same
 * functions run on theWoman or theMan. detailsOf joins three parts: a new e-KYC identity if the
 * partner submits, the registered identity if only the other does, and the registered details with
 * some fields left open. The submitter's differences are laid over the joined list. The demand
 * functions call detailsOf again and pick fields by id, so a change there reaches the demands too.
 */
import { all, any, has, inForm, is, not } from '../../../form-kit/conditions.ts';
import { type IdentityIds, identified } from '../../../form-kit/ekyc.ts';
import { checkbox, choices, type Field } from '../../../form-kit/fields.ts';
import { ids } from '../../../form-kit/ids.ts';
import { alike, amend, type Differences, moved, onlyWhen, reworded } from '../../../form-kit/revise.ts';
import { demands, type Rule } from '../../../form-kit/rules.ts';
import { REQUIRED } from '../../../records/plain-errors.ts';
import { CONSENT, details } from '../partner/details.ts';
import { man } from '../partner/man.ts';
import type { Partner } from '../partner/partner.ts';
import { woman } from '../partner/woman.ts';
import { isAbove21, isUpTo21, readOnly, registeredIdentity } from '../registered-statement.ts';

/**
 * Holds one partner's ids and exceptions, so that the functions below need no branch on woman or
 * man.
 */
interface Submitter {
  partner: Partner;
  /** Who submits the termination when this partner doesn't. */
  other: string;
  /**
   * Id of the checkbox that identityToday puts before the e-KYC fields and passes to them as
   * given.
   */
  consent: string;
  /** What the e-KYC tells today, */
  identity: IdentityIds;
  /** and the registered partner's age today. */
  age: string;
  /** What does not fit the other partner. */
  differences: Differences;
}

export const theWoman: Submitter = {
  partner: woman,
  other: 'man',
  consent: 'womanTerminatioAadhaarConsent',
  identity: {
    aadhaarNumber: 'womanTerminationAadhaarNumber',
    name: 'womanAadhaarName',
    birthDate: 'womanAadhaarBirthDate',
    age: 'womanAadhaarTerminationAge',
    gender: 'womanAadhaarGender',
    address: 'womanAadharFullAddress',
  },
  age: 'womanTerminationAge',
  differences: {
    womanTerminatioAadhaarConsent: { name: 'Consent of Woman for Using Aadhaar', optional: true },
    womanAadhaarName: { placeholder: 'Name of the woman' },
    womanName: { placeholder: 'Name of the woman' },
    womanBirthDate: { type: 'date' },
    womanGender: { placeholder: 'Female' },
    womanDivorceSelection: { colSpan: 6 },
    womanSpecifyCourtWhereDecreePassed: { colSpan: 6, optional: false },
    womanSpecifyCourtWhereNullityPassed: { colSpan: undefined },
  },
};

export const theMan: Submitter = {
  partner: man,
  other: 'woman',
  consent: 'manTerminationAadhaarConsent',
  identity: {
    aadhaarNumber: 'manTerminationAdhaarNumber',
    name: 'manAadhaarName',
    birthDate: 'manAadhaarBirthDate',
    age: 'manAadhaarTerminationAge',
    gender: 'manAadhaarGender',
    address: 'manAadharFullAddress',
  },
  age: 'manTerminationAge',
  // What a young man's registration tells of his family stays as it is.
  differences: {
    ...alike(ids`manMotherAadhaarName manFatherAadhaarName guardianDetailsManBelow21 manGuardianAadhaarName`, {
      disabled: true,
    }),
    ...reworded({ manAadhaarBirthDate: REQUIRED, manAadhaarGender: REQUIRED }),
    manAadhaarName: { placeholder: 'Name of man', needed: REQUIRED },
    manName: { placeholder: 'Name of man' },
    manGender: { placeholder: 'Male' },
  },
};

/**
 * Both ages are today's and not those at registration: partners of 20 and 25 get the step for
 * parents and guardians, partners of 23 and 25 don't.
 */
export const isEitherUpTo21 = any(isUpTo21(theWoman.age), isUpTo21(theMan.age));

/** Who submits the termination is identified anew. */
function identityToday({ partner: { name, value }, consent, identity: ids }: Submitter): Field[] {
  // ids is the submitter's identity here and hides the imported template of that name. writeDate
  // gives the birth date as full ISO text, with time and zone, and age is a string field although
  // its answer is checked as a number.
  const identity = identified(
    ids,
    name,
    {
      aadhaarNumber: { needed: 'Aadhaar number must be 12 digits' },
      name: { name: `Name of the ${name}` },
      birthDate: { type: 'date' },
      age: { type: 'string', needed: REQUIRED },
      gender: { type: 'select', options: choices({ male: 'Male', female: 'Female' }) },
      address: { colSpan: 6 },
    },
    { given: [consent], writeDate: (date) => date.toISOString(), genderAsOption: true },
  );
  const agreed = checkbox(consent, `Consent of ${name} for using Aadhaar`, CONSENT, {
    needed: 'Aadhaar consent is required',
  });
  // value is the partner's own answer to terminationStatement. If only the other partner submits,
  // none of these fields is shown and detailsOf offers the registered identity in their place.
  return onlyWhen(is('terminationStatement', value, 'both'), [agreed, ...identity]);
}

/** What the registration told of the partner, and what of it can have changed since. */
function registered(submitter: Submitter): Field[] {
  const { partner, age } = submitter;
  const { identity, guardians, ageProof, divorce, nullity, widowed, bereaved, contacts } = partner;
  // upload is split off because it stays for the bereaved, while the rest of the record is mapped
  // to undefined below.
  const { upload, ...record } = bereaved.record;
  const buttons = [divorce, nullity].flatMap((ids) => [ids.highCourtButton, ids.districtCourtButton]);
  // These ids are mapped to undefined in the amend below instead of to changes. The partner's
  // identity comes from identityToday or registeredIdentity, so the registration's own fields for
  // it would tell it twice.
  const left = [partner.consent, ...Object.values(identity), ageProof.button, ...buttons, widowed.record.button];
  // The status alone decides, since bereaved.mode is mapped to undefined below and can't serve as
  // a condition.
  const isBereaved = { when: is(partner.previousStatus, partner.statuses.bereaved) };

  /** Whoever has come of age since may name parents or guardians anew. */
  const isOfAgeSince = inForm(
    all(isAbove21(age), has(identity.age), ({ here }) => (here[identity.age] as number) < 21),
  );
  const { typeAbove, motherAbove, fatherAbove, listAbove, nameAbove, typeBelow, fatherBelow } = guardians;
  const { category, passport, otherReligion } = partner.nationality;
  // Someone registered at 20 and now 22 passes isOfAgeSince, so the fields for those above 21 open
  // up. Registered at 21 and now 22, the test 21 < 21 fails and they stay closed. Both type fields
  // lose their onChange, so the builder's handlers no longer run on them.
  const fields = amend(details(partner), {
    ...alike([...left, bereaved.mode, ...Object.values(record)], undefined),
    ...alike([upload, bereaved.registrationNumber], isBereaved),
    ...alike([motherAbove, fatherAbove, listAbove, nameAbove], { disabled: not(isOfAgeSince) }),
    [typeAbove]: { when: isAbove21(age), disabled: not(isOfAgeSince), onChange: undefined },
    // It is closed to whoever has come of age since: so it still counts, and the family that was registered is told.
    [typeBelow]: { when: isUpTo21(age), disabled: isAbove21(age), onChange: undefined },
    [fatherBelow]: { disabled: not(is(typeBelow, 'parents')) },
    [category]: { needed: REQUIRED },
    [otherReligion]: { needed: 'Please specify religion' },
    [passport]: {
      needed: 'Extract or password is required',
      neededWhen: not(is(partner.nationality.nationality, '97')),
    },
  });

  // Exempt from readOnly, but that doesn't make the guardians' fields free to edit: the disabled
  // conditions set above still govern them.
  const open = [
    ...Object.values(guardians),
    ...Object.values(partner.nationality),
    contacts.otherNumber,
    contacts.email,
  ];
  return readOnly(fields, open);
}

export function detailsOf(submitter: Submitter): Field[] {
  const { partner, other, age, differences } = submitter;
  // The differences go on last and so win over the parts: the woman's consent box, named by
  // identityToday from the partner's name, ends up as "Consent of Woman for Using Aadhaar".
  const fields = amend(
    [
      ...identityToday(submitter),
      ...onlyWhen(
        is('terminationStatement', other),
        amend(registeredIdentity(partner, age), { [age]: { type: 'string' } }),
      ),
      ...registered(submitter),
    ],
    differences,
  );
  return moved(fields, 'manAadhaarGender', 'manAadharFullAddress');
}

/** What is demanded of who submits the termination, and of what can have changed since the registration. */
export function demandsOfSubmitter(submitter: Submitter): Rule {
  const { consent, identity, partner } = submitter;
  const { otherReligion, category } = partner.nationality;
  const { aadhaarNumber, name, birthDate, age, gender } = identity;
  // The address is the one identity id not demanded. The ids only pick from the fields, whose own
  // conditions and messages come from detailsOf.
  return demands(detailsOf(submitter), [
    ...[consent, aadhaarNumber, name, birthDate, age, gender],
    ...[otherReligion, category],
  ]);
}

/** Instead of a permanent address. */
export function demandsOfForeigner(submitter: Submitter): Rule {
  // Kept apart from demandsOfSubmitter because asks places it after the same partner's permanent
  // address, and that order is the one in which people are told.
  const { countryOfOrigin, passport } = submitter.partner.nationality;
  return demands(detailsOf(submitter), [countryOfOrigin, passport]);
}
