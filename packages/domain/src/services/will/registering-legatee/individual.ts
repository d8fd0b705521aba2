/*
 * Sets out the fields of an individual legatee who registers a will, and the rules that demand
 * them. The id tables at the top feed everything else: the speaker's identity, the proof of age,
 * the particulars and the addresses are built from them and joined in that order. The rules build
 * the same fields afresh and pick from them by id, in an order of their own. A list of ids that
 * keep their own conditions is exported as well, for the form that shows these fields by type of
 * legatee.
 */
import type { Level } from '../../../form-kit/address-levels.ts';
import type { AgeProofIds } from '../../../form-kit/blocks/age-proof.ts';
import { isIndian, RELIGIONS } from '../../../form-kit/blocks/nationality.ts';
import { all, has, not } from '../../../form-kit/conditions.ts';
import { choices, type Field, heading } from '../../../form-kit/fields.ts';
import { shownWhen } from '../../../form-kit/revise.ts';
import { demands, given, type Rule, wrong } from '../../../form-kit/rules.ts';
import { permanentAddressOf, presentAddress, TYPED_WARDS } from '../party/address.ts';
import { legateePermanent, legateePresent } from '../party/address-ids.ts';
import { BODIES } from '../party/address-messages.ts';
import { ageProof } from '../party/age-proof.ts';
import { type PersonIds, person } from '../party/person.ts';
import { speaker } from './speaker.ts';

/**
 * The rules take all the values of this table at once, so the written order is the order in which
 * they are handed over, with the consent first. An id added here is demanded too.
 */
const identity = {
  consent: 'legateeAsAPartyIndividualAdharConsent',
  aadhaarNumber: 'legateeAsAPartyIndividualAdharNumber',
  name: 'legateeAsAPartyIndividualName',
  birthDate: 'legateeAsAPartyIndividualBirthDate',
  age: 'legateeAsAPartyIndividualAge',
  gender: 'legateeAsAPartyIndividualGender',
  address: 'legateeAsAPartyIndividualAddress',
};

/**
 * The whole table goes to the speaker as further ids given in their name. The rules name its
 * entries one by one instead and leave the button out, so a new entry is not demanded until it is
 * added there.
 */
const proof: AgeProofIds = {
  document: 'legateeAsAPartyIndividualDocumentProofSelect',
  birthProof: 'legateeAsAPartyIndividualBirthAgeProofSelection',
  number: 'legateeAsAPartyIndividualBirthCertificateRegistrationNumber',
  button: 'legateeAsAPartyIndividualBirthActionButton',
  name: 'legateeAsAPartyIndividualBirthCertificateRegistrationName',
  birthDate: 'legateeAsAPartyIndividualBirthCertificateRegistrationDateOfBirth',
  upload: 'legateeAsAPartyIndividualAgeProof',
};

/**
 * With satisfies the names are checked against PersonIds while each entry keeps its plain string
 * type. An annotation of Partial<PersonIds> would make ids.nationality possibly undefined, and the
 * conditions and lists below could not use it as it is.
 */
const ids = {
  religion: 'legateeAsAPartyIndividualReligion',
  otherReligion: 'legateeAsAPartyIndividualOtherReligion',
  nationality: 'legateeAsAPartyIndividualNationality',
  originCountry: 'legateeAsAPartyIndividualOtherNationAddress',
  passport: 'legateeAsAPartyIndividualOtherNationPassport',
  category: 'legateeAsAPartyIndividualCategory',
  guardianType: 'legateeAsAPartyIndividualGuardian',
  mother: 'legateeAsAPartyIndividualMother',
  father: 'legateeAsAPartyIndividualFather',
  guardian: 'legateeAsAPartyIndividualLegalGuardian',
  mobileNumber: 'legateeAsAPartyIndividualMobileNumber',
  alternateNumber: 'legateeAsAPartyIndividualAlternateMobileNumber',
  email: 'legateeAsAPartyIndividualMail',
  relation: 'legateeAsAPartyIndividualDefineRelation',
  otherRelation: 'legateeAsAPartyIndividualSpecifyRelation',
} satisfies Partial<PersonIds>;

/**
 * The three named religions are taken out only so that the rest can be offered to this party;
 * RELIGIONS itself stays as it is for others.
 */
const { zoroastrianism, judaism, atheism, ...religions } = RELIGIONS;

/**
 * No order is passed, so all six groups of person come in the default one. The keys here must be
 * those of the ids table, not the field ids themselves. The e-mail has no entry since it keeps the
 * wording it gets from person.
 */
const particulars = () =>
  person(ids, 'Individual', {
    religion: { options: choices(religions), needed: 'Religion is required' },
    otherReligion: { needed: 'Specify Religion is required' },
    nationality: {
      needed: 'Nationality is required',
    },
    originCountry: { needed: 'Full Address of your Country of Origin is required' },
    passport: { needed: 'Upload Extracts of Passport is required' },
    category: { needed: 'Category is required' },
    guardianType: { needed: 'Please Select Guardian type' },
    mother: { needed: 'Mother Name is required' },
    father: { needed: 'Father Name is required' },
    guardian: { needed: 'Legal Guardian Name is required' },
    mobileNumber: {
      name: 'Mobile No of Individual (Linked with Aadhaar)',
      placeholder: 'Aadhaar linked Mobile Number',
      needed: 'Mobile Number is required',
    },
    alternateNumber: { name: 'Alternate Mobile No. of Indiviual', placeholder: 'Alternate Mobile No of Individual' },
    relation: { needed: 'Please Specify the relationship with the Testator' },
    otherRelation: { needed: 'Please Specify the Relationship' },
  });

/** The box leaves them open. */
export const OPEN: Level[] = [...BODIES, ...TYPED_WARDS];

/**
 * The present address is built for everyone, the permanent one only under an Indian nationality.
 * Within the present address the area must be AR02 for the three municipal levels, and the
 * municipal area then picks one: UID01 asks for the Nagar Panchayat, UID02 for the Nagar Palika
 * and UID03 for the Nagar Nigam. As one answer cannot hold two codes, no two of them are asked for
 * together.
 */
const addresses = (): Field[] => [
  heading('legateeAsAPartyPresentStateHeading', 'Present Address of Individual', { colSpan: 12 }),
  ...presentAddress({
    ids: legateePresent,
    asksAlone: true,
    messages: { state: 'State is required', nagarNigam: 'Nagar Nigam is required', ward: 'Ward is required' },
    levels: {
      nagarPalika: { asked: (at) => all(at('area', 'AR02'), at('municipalArea', 'UID02')) },
      nagarPanchayat: { asked: (at) => all(at('area', 'AR02'), at('municipalArea', 'UID01')) },
      nagarNigam: { optional: true, asked: (at) => all(at('area', 'AR02'), at('municipalArea', 'UID03')) },
      municipalWardNumber: { placeholder: 'Munivipal Ward Number' },
    },
  }),
  ...shownWhen(isIndian(ids.nationality), [
    heading('legateeAsAPartyIndividualPermanentAddressHeading', 'Permanent Address of Individual'),
    ...permanentAddressOf({
      ids: legateePermanent,
      present: legateePresent,
      sameAsPresent: 'legateeAsAPartyIndividualPermanentSamePresent',
      open: OPEN,
      asksAlone: true,
      messages: {
        state: undefined,
        nagarNigam: undefined,
        ward: undefined,
        cantonmentBoard: undefined,
        fullAddress: undefined,
      },
      levels: { tehsil: { list: 'tehsils' } },
    }),
  ]),
];

/** What shows by its own condition, whatever the type of legatee. */
const { document, ...proofs } = proof;
/**
 * Eleven ids: six of the proof of age, three that hang on nationality, and the two wards. The
 * select for the document is left out of the list, so it is shown by the type of legatee like the
 * ordinary fields. An id that gets a condition of its own may need a place here, as the form
 * filters by this list.
 */
export const untyped = [
  ...Object.values(proofs),
  ...[ids.originCountry, ids.passport, ids.category],
  ...[legateePresent, legateePermanent].map(({ ward }) => ward),
];

/**
 * The address fields can be replaced by the caller; left out, they are built anew on each call. In
 * the differences for the document, onChange and colSpan are written as undefined on purpose of
 * effect: a key that is present with undefined replaces an earlier value when objects are spread,
 * whereas an absent key leaves it alone.
 */
export const individual = (addressFields = addresses()): Field[] => [
  ...speaker({
    ids: identity,
    consent: 'Consent of Individual for Using Aadhaar',
    party: 'Individual',
    given: Object.values(proof),
    differences: { age: { needed: 'age is required' } },
  }),
  ...ageProof(
    proof,
    'Individual',
    {
      document: { onChange: undefined, colSpan: undefined, needed: 'Please Select Document for Age Proof' },
      birthProof: { needed: 'Please Select an option to provide the proof' },
      number: { needed: 'Birth Registration Number is required' },
      name: { needed: 'Name of the Individual as per Birth Certificate is required' },
      birthDate: { needed: 'Date of Birth of Individual as per Birth Certificate is required' },
      upload: { needed: 'Please provide the proof' },
    },
    { 'birth-certificate-number': 'Birth Certificate Number', 'other-proof-age': 'Other Proof of Age' },
  ),
  ...particulars(),
  ...addressFields,
];

/** The mobile number is asked for twice, in two wordings. */
export function asksOfIndividual(): Rule[] {
  // Built once, so that all the demands below pick from the same fields. An empty mobile number
  // meets two rules: the first demands, with 'Mobile Number is required', and then wrong, with
  // 'Mobile No of Individual is required'.
  const fields = individual();
  // District and tehsil are taken out because they are demanded earlier, under an Indian
  // nationality; left in, the last demands would name them a second time.
  const { district, tehsil, ...permanent } = legateePermanent;
  return [
    demands(fields, [
      ...Object.values(identity),
      ...[proof.document, ids.mobileNumber, proof.birthProof, proof.number, proof.name, proof.birthDate, proof.upload],
      ...[ids.religion, ids.otherReligion, ids.nationality, ids.guardianType, ids.mother, ids.father, ids.guardian],
    ]),
    wrong(ids.mobileNumber, 'Mobile No of Individual is required', not(has(ids.mobileNumber))),
    demands(fields, [ids.relation, ids.otherRelation, ids.originCountry, ids.passport, ids.category]),
    given(isIndian(ids.nationality), demands(fields, [district, tehsil])),
    demands(fields, [...Object.values(legateePresent), ...Object.values(permanent)]),
  ];
}
