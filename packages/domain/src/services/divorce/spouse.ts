import { nationality, religions } from '../../form-kit/blocks/nationality.ts';
import { guardian, parents } from '../../form-kit/blocks/parents-guardians.ts';
import { branches } from '../../form-kit/branches.ts';
import { type Condition, has, not } from '../../form-kit/conditions.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, choices, date, entries, heading, type Subform, select, text } from '../../form-kit/fields.ts';
import { fixed } from '../../form-kit/fixed.ts';
import { countsAgeFromZero } from '../../form-kit/handlers.ts';
import type { FetchedRecord } from '../../form-kit/registered-record.ts';
import { amend, type Differences, disabledWhen, neededWhen, onlyWhen, reworded } from '../../form-kit/revise.ts';
import { applies } from './conditions.ts';
import { type Party, spouseIds } from './parties.ts';

interface Spouse {
  party: Party;
  /** As texts name the spouse. */
  person: string;
  gender: Record<string, string>;
  consent: string;
  /** An applicant is identified anew; the fields with the usual ids are for what the registered marriage tells. */
  identity: IdentityIds;
  photo: string;
  guardiansHeading: string;
  differences: Differences;
}

const half = { colSpan: 6 } as const;

/** The registered marriage has filled in the field: what it has told can't be changed here. */
const isFromRecord =
  (id: string): Condition =>
  ({ form }) =>
    (form.actionButton as FetchedRecord | undefined)?.filled.includes(id) ?? false;
const unlessTold = (id: string) => ({ ...half, disabled: isFromRecord(id) });

function spouse({ party, person, consent, identity, photo, guardiansHeading, differences, ...own }: Spouse): Subform {
  const ids = spouseIds[party];
  const { name, birthDate, age, gender } = ids.identity;
  const { countryOfOrigin, passport, ...nationalityIds } = ids.nationality;
  const isApplicant = applies(party);
  const hasGender = { type: 'select', options: choices(own.gender), needed: 'Gender is required' } as const;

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
        gender: hasGender,
        address: { placeholder: 'Full Address' },
      },
      { given: [consent, photo], writeDate: (day) => day.toISOString(), genderAsOption: true },
    ),
  ];
  const otherSpouse = [
    text(name, `Name of ${person}`, { ...unlessTold(name), needed: `Name of ${person} is required` }),
    date(birthDate, 'Date of Birth', {
      ...unlessTold(birthDate),
      needed: 'Date of Birth is required',
      onChange: countsAgeFromZero(birthDate, age),
    }),
    text(age, 'Age', { ...half, disabled: true, needed: 'Age is required' }),
    select(gender, 'Gender', own.gender, {
      ...half,
      // A registered marriage can tell another one.
      ...fixed(gender, choices(own.gender)[0]!, not(has(gender))),
      disabled: true,
      needed: 'Gender is required',
    }),
  ];

  const guardians = ids.guardians.list;
  const areGuardiansTold = isFromRecord(guardians);
  const guardianOrParents = branches(
    ids.guardianType,
    'Select Guardian Type',
    {
      parents: ['Parents', ...parents(ids.parents).map((each) => ({ ...each, ...unlessTold(each.id) }))],
      legalGuardian: [
        'Legal Guardian',
        heading(guardiansHeading, 'Details of Legal Guardians'),
        entries(
          guardians,
          '',
          disabledWhen(areGuardiansTold, neededWhen(not(areGuardiansTold), guardian(ids.guardians))),
          {
            optional: true,
            needed: 'At least one legal guardian is required',
            neededUntouched: true,
            disabled: areGuardiansTold,
          },
        ),
      ],
    },
    { ...unlessTold(ids.guardianType), needed: 'Guardian type is required' },
  );

  const fields = [
    ...onlyWhen(isApplicant, applicant),
    ...neededWhen(has('whoIsApplying'), onlyWhen(not(isApplicant), otherSpouse)),
    ...nationality({ ids: nationalityIds, religions: religions() }),
    ...guardianOrParents,
    text(ids.mobileNumber, `Mobile Number of ${person} (Linked with Aadhaar)`, {
      ...unlessTold(ids.mobileNumber),
      maxLength: 10,
      needed: 'Mobile number is required',
    }),
    text(ids.email, `E-mail ID of ${person}`, { ...half, placeholder: `Email ID of ${person}`, optional: true }),
  ];
  const common = { [nationalityIds.otherReligion]: { needed: 'Specify Religion is required' } };
  return { ...ids.subforms.details, fields: amend(fields, { ...common, ...differences }) };
}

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
      // Marriages store it so.
      husbandReligion: { accepts: ['zoros'] },
      husbandGuardianType: { name: 'Select Guardian type' },
    },
  });
