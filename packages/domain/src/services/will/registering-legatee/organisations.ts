/*
 * Builds the fields for the four kinds of organisation that can be a legatee: trust, NGO, company
 * and institution. Each list opens with the speaker, the person who acts for the organisation, and
 * goes on with that person's number and the organisation's own particulars. Only the NGO has a
 * lookup, which ties its numbers to a register. The functions hold no state and return new fields
 * on each call, so the form and the rules can each build their own.
 */
import { type Field, text } from '../../../form-kit/fields.ts';
import { lookup } from '../../../form-kit/lookup.ts';
import { askedWith } from '../party/asked.ts';
import { organisations } from '../party/registers.ts';
import { speaker } from './speaker.ts';

/**
 * Turns a short subject into the message for a missing answer: 'Unique ID' becomes 'Unique ID is
 * required'. The subject is given apart from the label, so the label can be long, as in 'Unique Id
 * of NGO as per DARPAN', while the message stays brief.
 */
const asked = askedWith((what) => `${what} is required`);

/**
 * The speaker's ids for birth date, age, gender and address are repeated letter for letter in the
 * KEPT list of registering-legatee.ts. Renaming one here alone would take it out of that list's
 * reach, and a change of type would then pass it to the clearing handler. The same holds for the
 * NGO and the institution. The difference for the name changes its message and leaves the label
 * alone.
 */
export const trust = (): Field[] => [
  ...speaker({
    ids: {
      consent: 'legateeAsAPartyTrustAadhaarConsent',
      aadhaarNumber: 'legateeAsAPartyTrustAadharNumber',
      name: 'legateeAsAPartyTrustChairpersonName',
      birthDate: 'legateeAsAPartyTrustAadharBirthDate',
      age: 'legateeAsAPartyTrustAadharAge',
      gender: 'legateeAsAPartyTrustAadharGender',
      address: 'legateeAsAPartyTrustAadharAddress',
    },
    consent: 'Consent of Trust Chairperson for Using Aadhaar',
    party: 'Trust',
    differences: { name: { needed: 'Chairperson Name is required' } },
  }),
  asked('legateeAsAPartyTrustMobileNo', 'Mobile Number of Chairperson of Trust', 'Mobile Number', {
    placeholder: 'Mobile Number',
    maxLength: 10,
  }),
  text('legateeAsAPartyTrustRelation', 'Registration no. of the trust', {
    colSpan: 6,
    placeholder: 'Registration Number',
    needed: 'Please Specify the relationship with the Testator',
  }),
  text('legateeAsAPartyTrustName', 'Name of Trust', { needed: 'Name of Trust is required' }),
  asked('legateeAsAPartyTrustContactNumber', 'Official Contact Number of Trust', 'Contact Number'),
  text('legateeAsAPartyTrustMail', 'E-mail ID of Trust', { colSpan: 6, optional: true }),
  text('legateeAsAPartyTrustAddress', 'Official Address of Trust', { needed: 'Address is required' }),
];

/**
 * The order of the two numbers matters, because the register reads them by position: the DARPAN id
 * first, the PAN second. Swapped, each would be sent as the other. The keys under results are
 * names from the register's record, not field ids, so currentAddressOfNGO has to stay as it is
 * even if the field is renamed; the record's id lands in the registration number. The register is
 * taken with its default failure message. The button's id is also named in the form's change
 * handler.
 */
export const ngo = (): Field[] => [
  ...speaker({
    ids: {
      consent: 'legateeAsANgoAadhaarConsent',
      aadhaarNumber: 'legateeAsAPartyNgoAadhaarNumber',
      name: 'legateeAsAPartyNgoPresidentName',
      birthDate: 'legateeAsAPartyNgoAadharBirthDate',
      age: 'legateeAsAPartyNgoAadharAge',
      gender: 'legateeAsAPartyNgoAadharGender',
      address: 'legateeAsAPartyNgoAadharAddress',
    },
    consent: 'Consent of President of NGO for using Aadhaar',
    party: 'NGO',
    differences: {
      aadhaarNumber: { name: 'Aadhaar Number of President of NGO' },
      name: { needed: 'President Name is required' },
    },
  }),
  asked('legateeAsAPartyNgoMobileNumber', 'Mobile Number (Linked with Aadhaar) of President of NGO', 'Mobile Number', {
    placeholder: 'Mobile Number',
    maxLength: 10,
  }),
  text('legateeAsAPartyNgoMail', 'E-mail ID of NGO', { colSpan: 6, optional: true }),
  ...lookup({
    numbers: [
      asked('legateeAsAPartyNgoUniqueId', 'Unique Id of NGO as per DARPAN', 'Unique ID', {
        placeholder: 'Unique Id of NGO',
      }),
      asked('legateeAsAPartyNgoPanNumber', 'Registered PAN Number of NGO as per DARPAN', 'PAN Number', {
        placeholder: 'PAN Number',
        maxLength: 10,
      }),
    ],
    buttons: [{ id: 'legateeTenantActionButton', registry: organisations() }],
    results: {
      nameOfNGO: asked('legateeAsAPartyNgoName', 'Name of the NGO', 'Name of Ngo', {
        placeholder: 'Name of the NGO as per DARPAN',
      }),
      presidentNameOfNGO: asked(
        'legateeAsAPartyNgoPresidentNameAsPerDarpan',
        'Name of the president of NGO ',
        'President Name as per Darpan',
        { placeholder: 'Name of the NGO president as per DARPAN' },
      ),
      id: asked('legateeAsApartyNgoRegistrationNumber', 'Registration No. of NGO', 'Registration Number'),
      currentContactNumberOfNGO: asked('legateeAsAPartyNgoContactNo', 'Contact Number of NGO', 'Contact Number', {
        placeholder: 'Contact No. of NGO',
        maxLength: 10,
      }),
      currentAddressOfNGO: text('legateeAsAPartyNgoAddress', 'Registered Address of NGO', {
        needed: 'Address is required',
      }),
    },
  }),
];

/**
 * All the company's particulars are plain fields that people fill in themselves, with no register
 * behind them. The differences give the speaker the director's wording in place of the general
 * 'Aadhaar Number' and 'Name'. The form leaves these fields out of what it clears on a change of
 * type, so answers about a company outlast a switch to another type and back.
 */
export const company = (): Field[] => [
  ...speaker({
    ids: {
      consent: 'legateeAsANonProfitAbleAdharConsent',
      aadhaarNumber: 'legateeAsANonProfitAbleAdharNumber',
      name: 'legateeAsANonProfitAbleName',
      birthDate: 'legateeAsANonProfitAbleAadharBirthDate',
      age: 'legateeAsANonProfitAbleAadharAge',
      gender: 'legateeAsANonProfitAbleAadharGender',
      address: 'legateeAsANonProfitAbleAadharAddress',
    },
    consent: 'Consent of Director for Using Aadhaar',
    party: 'Non Profitable Company',
    differences: {
      aadhaarNumber: { name: 'Aadhaar Number of Director of Company' },
      name: { name: 'Name of the Director of Company', needed: 'Name of Director(s) is required' },
    },
  }),
  asked(
    'legateeAsANonProfitAbleContact',
    'Mobile Number (Linked with Aadhaar) of Director of Company',
    'Contact Number',
    { placeholder: 'Mobile Number', maxLength: 10 },
  ),
  asked('legateeAsANonProfitAbleCompanyRegistrationNo', 'Registration No. of Company', 'Company Registration Number', {
    placeholder: 'Registration No.',
  }),
  asked('legateeAsANonProfitAbleCompanyName', 'Name of the Company', 'Company Name', { placeholder: 'Company Name' }),
  asked('legateeAsANonProfitAbleContactNo', 'Official Contact Number of Company', 'Contact Number', {
    placeholder: 'Official Contact Number',
  }),
  text('legateeAsANonProfitAbleMail', 'E-mail ID of Company', { placeholder: 'E-mail ID', colSpan: 6, optional: true }),
  text('legateeAsANonProfitAbleAddress', 'Official Address of Company', {
    placeholder: 'Official Address',
    needed: 'Offical address of company is required',
  }),
];

/**
 * The registration number is optional here, as its label says, while the company's is demanded.
 * The head's number follows the name of the institution and is labelled as an official contact
 * number, but its message speaks of a mobile number.
 */
export const institution = (): Field[] => [
  ...speaker({
    ids: {
      consent: 'legateeAsAnInstituionAadhaarConsent',
      aadhaarNumber: 'legateeAsAnInstituionAadhaarNumber',
      name: 'legateeAsAnInstituionHeadName',
      birthDate: 'legateeAsAnInstituionAadharBirthDate',
      age: 'legateeAsAnInstituionAadharAge',
      gender: 'legateeAsAnInstituionAadharGender',
      address: 'legateeAsAnInstituionAadharAddress',
    },
    consent: 'Consent of Head of Institution/Body for Using Aadhaar',
    party: 'Institution',
    differences: {
      aadhaarNumber: { name: 'Aadhaar Number of Head of Institution/Body' },
      name: { name: 'Name of the Head of Institution/Body', needed: 'Name of the Head is required' },
    },
  }),
  asked('legateeAsAnInstituionName', 'Name of Institution/Body', 'Name of Institution', {
    placeholder: 'Name of Instituion/Body',
  }),
  asked('legateeAsAnInstituionHeadMobile', 'Official contact number of Head of Institution/Body', 'Mobile Number', {
    placeholder: 'Contact Number',
    maxLength: 10,
  }),
  text('legateeAsAnInstituionRegistrationNo', 'Registration No. of Institution/Body (if available)', {
    placeholder: 'Registration No.',
    colSpan: 6,
    optional: true,
  }),
  text('legateeAsAnInstituionAddress', 'Official Address of Institution/Body', {
    needed: 'Official Address of institution/body is required',
  }),
];
