/*
 * Builds the step with the details of one spouse; `wife` and `husband` supply the ids and texts,
 * and `spouse` does the rest. A spouse who applies is identified through Aadhaar under separate
 * ids, while one who doesn't has the usual fields for name, birth date, age and gender.
 * Nationality, guardians and contact details follow for either. Where the marriage is registered,
 * `toldByRecord` closes the fields that its record fills, and the texts of the particular spouse
 * are applied last.
 */
import { nationality, religions } from '../../form-kit/blocks/nationality.ts';
import { guardian, parents } from '../../form-kit/blocks/parents-guardians.ts';
import { all, always, any, type Condition, chosenIn, not } from '../../form-kit/conditions.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import {
  checkbox,
  choices,
  date,
  entries,
  type Field,
  heading,
  type Subform,
  select,
  text,
} from '../../form-kit/fields.ts';
import { clears, countsAge, type Handler, inTurn } from '../../form-kit/handlers.ts';
import { amend, type Differences, disabledWhen, neededWhen, onlyWhen, reworded } from '../../form-kit/revise.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { applies, appliesAlone, canBeGiven, isJoint, isRegistered, isSingle, isUnregistered } from './conditions.ts';
import { type Party, spouseIds } from './parties.ts';
import { isResident } from './residency.ts';

/**
 * What differs between the two spouses. The ids that they share with the marriage aren't listed
 * here but looked up in `spouseIds` by `party`.
 */
interface Spouse {
  party: Party;
  /** As texts name the spouse. */
  person: string;
  /**
   * Options of the gender select, used for the identified applicant and for the typed fields
   * alike. Each spouse has a single one.
   */
  gender: Record<string, string>;
  consent: string;
  /** An applicant is identified anew; the fields with the usual ids are for what the registered marriage tells. */
  identity: IdentityIds;
  /**
   * Id handed to `identified` together with the consent.
   */
  photo: string;
  guardiansHeading: string;
  differences: Differences;
}

/**
 * `as const` keeps the literal type 6, which would otherwise widen to `number` when spread into
 * the options of a field.
 */
const half = { colSpan: 6 } as const;

/** Fields that the record fills, closed while this holds. It tells them unless `isTold` says otherwise. */
const toldByRecord = (isClosed: Condition, fields: Field[], isTold: Condition = always) =>
  disabledWhen(all(isClosed, isTold), neededWhen(any(canBeGiven, not(isTold)), fields)).map((each) => ({
    ...each,
    told: all(not(canBeGiven), isTold),
  }));

/**
 * `own` is left holding `gender` alone. The options are reached through it because the plain name
 * `gender` is taken below by the id of the usual field.
 */
function spouse({ party, person, consent, identity, photo, guardiansHeading, differences, ...own }: Spouse): Subform {
  const ids = spouseIds[party];
  const { name, birthDate, age, gender } = ids.identity;
  // The first two ids are taken out so that the nationality block is called without them.
  const { countryOfOrigin, passport, ...nationalityIds } = ids.nationality;
  // Parents and guardians close by this condition, whereas the other recorded fields go by
  // `isRegistered`.
  const isClosed = not(isUnregistered);
  // The record of several wives doesn't say which of them is meant: the button notes what it has brought.
  const isNamed: Condition = ({ form: { actionButton: noted } }) => !Array.isArray(noted) || noted.includes(name);

  // The closing `map` replaces `when` and `neededWhen` on every one of these fields, including
  // those that `identified` returns, so a condition set further up would be lost. When the husband
  // applies alone, the wife's set is hidden and her usual fields appear instead.
  const applicant = [
    checkbox(
      consent,
      `Consent of ${person} for using Aadhaar`,
      'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity for the registration of Decree of Divorce or Nullity of Marriage.',
      { needed: 'Aadhaar consent is required' },
    ),
    ...identified(
      identity,
      person,
      {
        aadhaarNumber: { needed: `Aadhaar Number of ${person} is required` },
        name: { needed: `Name of ${person} is required` },
        birthDate: { type: 'date' },
        gender: { type: 'select', options: choices(own.gender), needed: 'Gender is required' },
        address: { placeholder: 'Full Address' },
      },
      { given: [consent, photo], writeDate: (day) => day.toISOString(), genderAsOption: true },
    ),
  ].map((each) => ({
    ...each,
    when: any(isJoint, all(isSingle, appliesAlone(party))),
    neededWhen: applies(party),
  }));
  // Counterpart of `applicant` under the usual ids, shown while this party doesn't apply. It is
  // needed when the other one applies alone: for the wife's fields, that is the husband. Age is
  // disabled because it is counted from the date of birth.
  const typed = [
    text(name, `Name of ${person}`, { ...half, needed: `Name of ${person} is required` }),
    date(birthDate, 'Date of Birth', {
      ...half,
      needed: 'Date of Birth is required',
      ...countsAge(birthDate, age),
    }),
    text(age, 'Age', { ...half, disabled: true, needed: 'Age is required' }),
    select(gender, 'Gender', own.gender, { ...half, disabled: true, needed: 'Gender is required' }),
  ].map((each) => ({
    ...each,
    when: not(applies(party)),
    neededWhen: all(isSingle, appliesAlone(party === 'wife' ? 'husband' : 'wife')),
  }));

  // A new type clears the answers of both kinds, so changing from parents to a legal guardian
  // leaves no parents' names behind a hidden field.
  const guardianType = select(
    ids.guardianType,
    'Select Guardian Type',
    { parents: 'Parents', legalGuardian: 'Legal Guardian' },
    {
      ...half,
      needed: 'Guardian type is required',
      onChange: clears(
        ids.parents.mother,
        ids.parents.father,
        ids.parents.mobileNumber,
        ids.parents.email,
        ids.guardians.list,
      ),
    },
  );
  // The conditions come in the order of the options above, so reordering those would swap parents
  // and guardian.
  const [hasParents, hasGuardian] = chosenIn(guardianType);

  // A portal can drop a foreigner's permanent address, whose State a resident who becomes an Indian again can't give.
  const keepsOrigin: Handler = (editor) => {
    // Both tests are needed: the state may be forced only for a party who was declared a resident,
    // and that question is asked for an unregistered marriage only.
    if (isUnregistered(editor) && isResident(party)(editor)) editor.set(ids.permanent.state, HOME_STATE_OPTION);
  };

  // Only the typed identity passes `isNamed`. If the button notes a list without the wife's name,
  // these fields stay open and needed although the marriage is registered; guardian type and
  // mobile number close regardless. For guardians the closing applies to the fields within an
  // entry, while the list has its own rule for being needed.
  const fields = [
    ...applicant,
    ...toldByRecord(isRegistered, typed, isNamed),
    ...nationality({ ids: nationalityIds, religions: religions() }),
    ...toldByRecord(isRegistered, [guardianType]),
    ...toldByRecord(isClosed, onlyWhen(hasParents, parents(ids.parents))),
    heading(guardiansHeading, 'Details of Legal Guardians', { when: hasGuardian }),
    entries(ids.guardians.list, '', disabledWhen(isClosed, guardian(ids.guardians)), {
      when: hasGuardian,
      optional: true,
      needed: 'At least one legal guardian is required',
      neededWhen: all(hasGuardian, canBeGiven),
      neededUntouched: true,
    }),
    ...toldByRecord(isRegistered, [
      text(ids.mobileNumber, `Mobile Number of ${person} (Linked with Aadhaar)`, {
        ...half,
        maxLength: 10,
        needed: 'Mobile number is required',
      }),
    ]),
    text(ids.email, `E-mail ID of ${person}`, { ...half, placeholder: `Email ID of ${person}`, optional: true }),
  ];
  return {
    ...ids.subforms.details,
    fields: amend(fields, {
      // The block's own handler runs first, so the state is written after anything that handler
      // clears. In the other order the restored state could be lost again.
      [nationalityIds.nationality]: ({ onChange }) => ({ needed: undefined, onChange: inTurn(onChange, keepsOrigin) }),
      [nationalityIds.otherReligion]: { needed: 'Specify Religion is required' },
      ...differences,
    }),
  };
}

/**
 * The keys in `differences` are field ids. They are spread last into the amendments, so an entry
 * here wins over a general one for the same field.
 */
export const wife = () =>
  spouse({
    party: 'wife',
    person: 'Wife',
    gender: { female: 'Female' },
    consent: 'wifeAadhaarConsentSingly',
    identity: {
      aadhaarNumber: 'divorceWifeAadhaarNumber',
      name: 'divorceWifeName',
      birthDate: 'divorceWifeBirthDate',
      age: 'divorceWifeAge',
      gender: 'divorceWifeGender',
      address: 'divorceWifeAadhaarAddress',
    },
    photo: 'wifePhoto',
    guardiansHeading: 'wifeLegalGuardianDetailsHeading',
    differences: {
      ...reworded({
        divorceWifeBirthDate: 'Date of Birth of Wife is required',
        divorceWifeAge: 'Age of Wife is required',
        divorceWifeAadhaarAddress: 'Full address as per Aadhaar is required',
        wifeGuardianName: 'Name of guardian is required',
        wifeGuardiansMobileNumber: 'Mobile number of guardian is required',
      }),
      // Asked of a foreigner, too.
      wifeCategory: { when: undefined },
    },
  });

/**
 * The messages are worded separately from the wife's: a missing age reads 'Age is required' here
 * and 'Age of Wife is required' there. A change to one has to be made in the other by hand.
 */
export const husband = () =>
  spouse({
    party: 'husband',
    person: 'Husband',
    gender: { male: 'Male' },
    consent: 'husbandAadhaarConsentSingly',
    identity: {
      aadhaarNumber: 'divorceHusbandAadhaarNumber',
      name: 'divorceHusbandName',
      birthDate: 'divorceHusbandBirthDate',
      age: 'divorceHusbandAge',
      gender: 'divorceHusbandGender',
      address: 'divorceHusbandAadhaarAddress',
    },
    photo: 'husbandPhoto',
    guardiansHeading: 'husbandLegalGuardiaDetailsHeading',
    differences: {
      ...reworded({
        divorceHusbandBirthDate: 'Date of birth is required',
        divorceHusbandAge: 'Age is required',
        divorceHusbandAadhaarAddress: 'Address is required',
        husbandGuardianName: 'Guardian Name is required',
        husbandGuardiansMobileNumber: 'Guardian Mobile Number is required',
      }),
      husbandGuardianType: { name: 'Select Guardian type' },
    },
  });
