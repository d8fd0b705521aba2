/*
 * Assembles the questions about the will's executor from the shared identity and person blocks.
 * The two id maps tie the blocks' general keys to the executor's own answers, and identification
 * and particulars add wording, messages and handlers. executor puts both behind mayHaveExecutor
 * and asks first whether there is an executor at all. A change of that answer clears what was
 * filled in here and in the two address subforms, apart from the ids in KEPT.
 */
import { any, is } from '../../form-kit/conditions.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, choices, type Subform, select, YES_NO } from '../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../form-kit/handlers.ts';
import { answersIn, shownWhen } from '../../form-kit/revise.ts';
import { isFilledIn, isUploaded } from './conditions.ts';
import { executorPermanent, executorPresent } from './party/address-ids.ts';
import { type PersonIds, person } from './party/person.ts';
import { partyRelations } from './party/relations.ts';

/**
 * The values are the keys under which answers are stored, so their spelling matters. Some are
 * repeated as plain strings elsewhere: executorBirthDate in the neededWhen below, executorAge in
 * the age check of the will's formats.
 */
const identity: IdentityIds = {
  aadhaarNumber: 'executorAadhaarNumber',
  name: 'executorName',
  birthDate: 'executorBirthDate',
  age: 'executorAge',
  gender: 'executorGender',
  address: 'executorAadharAddress',
};

/**
 * satisfies checks the keys against PersonIds but keeps each one present as a string, so
 * ids.passport can go to clears without a test for undefined.
 */
const ids = {
  guardianType: 'executorSelectGuardianType',
  mother: 'executorMotherName',
  father: 'executorFatherName',
  guardian: 'executorLegalGuardianName',
  nationality: 'executorNationality',
  originCountry: 'executorAddressOfOriginCountry',
  passport: 'executorUploadPassport',
  religion: 'executorReligion',
  otherReligion: 'executorOtherReligion',
  category: 'executorCategory',
  relation: 'executorDefineRelation',
  otherRelation: 'executorSpecifyRelation',
  mobileNumber: 'executorMobileNumber',
  alternateNumber: 'executorAlternateMobileNumber',
  email: 'executorEmail',
} satisfies Partial<PersonIds>;

/** An uploaded will is registered by its executor, or nobody sees these questions. */
export const mayHaveExecutor = any(is('anyExecutorForWill', 'yes'), isUploaded);

const identification = () =>
  identified(
    identity,
    'Executor',
    {
      aadhaarNumber: { needed: 'Aadhaar Number of Executor is required' },
      name: { name: 'Name of the Executor', needed: 'Name of the Executor is required' },
      birthDate: {
        needed: 'Date of Birth is required',
        // Only undefined counts as missing here; a null or an empty string would not call for the
        // message.
        neededWhen: ({ here }) => here.executorBirthDate === undefined,
      },
      age: { needed: 'Age is required' },
      gender: { needed: 'Ggender is required' },
      address: { needed: 'Address is required' },
    },
    { given: ['executorAadhaarConsent', 'executorPhoto', 'designatedPartyExecutorWillDeclarationKyc'] },
  );

/**
 * A new nationality first clears the answers that hang on it, religion and category among them,
 * and then resets both address subforms by their ids. Those ids are plain strings and must match
 * the subforms'. In the relation options the stored value 'brother-in-law' becomes
 * 'Brother-in-law' while its label stays as it is, so code comparing that answer has to use the
 * capital.
 */
const particulars = () =>
  person(
    ids,
    'Executor',
    {
      guardianType: {
        name: 'Select Guardian Type',
        options: choices({ parents: 'Parents', 'legal-guardians': 'Legal Guardians' }),
        needed: 'Guardian Type is required',
      },
      mother: { name: 'Mother’s Name', placeholder: "Mother's Name", needed: "Mother's Name is required" },
      father: { name: 'Father’s Name', placeholder: "Father's Name", needed: "Father's Name is required" },
      guardian: {
        name: 'Legal Guardian’s Name',
        placeholder: "Legal Guaridan's Name",
        needed: "Legal Guardian's Name is required",
      },
      nationality: {
        needed: 'Nationality is required',
        onChange: inTurn(
          clears(ids.originCountry, ids.passport, ids.religion, ids.otherReligion, ids.category),
          resetsSubforms('present-address-of-executor', 'permanent-address-executor'),
        ),
      },
      originCountry: { needed: 'Full address of country is required' },
      passport: { needed: 'Upload Extracts of Passport is required' },
      religion: { needed: 'Religion is required', onChange: undefined },
      otherReligion: { needed: 'Specify Religion is required' },
      category: { needed: 'Please select category' },
      relation: {
        options: choices(partyRelations).map((each) => ({
          ...each,
          value: each.value.replace('brother-in-law', 'Brother-in-law'),
        })),
        needed: 'Specify the relationship with the Testator is required',
      },
      otherRelation: { needed: 'Specify Relationship is required' },
      mobileNumber: {
        placeholder: 'Aadhaar linked Mobile Number of Executor',
        needed: 'Mobile Number of Executor is required',
      },
      email: { placeholder: 'E-mail Id of Executor' },
    },
    ['guardians', 'nationality', 'religion', 'category', 'relation', 'contacts'],
  );

/** What another answer about the executor leaves. */
const KEPT = [identity.address, ids.relation, ids.otherRelation, ids.email];
/**
 * Taking ward out by destructuring leaves the other ids in present, so the ward is not among the
 * addresses cleared below.
 */
const { ward: presentWard, ...present } = executorPresent;
const { ward: permanentWard, ...permanent } = executorPermanent;
/**
 * These answers belong to other subforms, so they can't be gathered from the executor's own fields
 * and are listed separately.
 */
const addresses = [...Object.values(present), 'executorSameAsPresentAddress', ...Object.values(permanent)];

export function executor(): Subform {
  // The consent has a condition of its own, isUploaded, and therefore stands outside shownWhen.
  // For a will that is filled in, the questions after it can appear without it.
  const fields = [
    checkbox(
      'executorAadhaarConsent',
      'Consent of Executor for Using Aadhaar',
      'I hereby give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for the Online Registration of will.',
      { when: isUploaded, needed: 'please check Consent of Executor for Using Aadhaar' },
    ),
    ...shownWhen(
      mayHaveExecutor,
      [...identification(), ...particulars()],
      [ids.mother, ids.father, ids.guardian, ids.originCountry, ids.passport, ids.otherReligion, ids.otherRelation],
    ),
  ];
  // Derived from the fields, so a question added above is cleared as well unless its id is put
  // into KEPT.
  const cleared = answersIn(fields).filter((id) => !KEPT.includes(id));
  // The opening select is not part of fields, which keeps its own id out of cleared; otherwise
  // choosing an answer would wipe that same answer.
  return {
    id: 'executor-details',
    name: 'Executors Details',
    fields: [
      select('anyExecutorForWill', 'Is there any executor for your will?', YES_NO, {
        when: isFilledIn,
        needed: 'please select any executor for your will',
        onChange: clears(...cleared, ...addresses),
      }),
      ...fields,
    ],
  };
}
