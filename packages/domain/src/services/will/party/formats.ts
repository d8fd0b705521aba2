/*
 * Collects the checks on the parties' answers, as rows that pair a zod schema with the ids it
 * applies to. Some rows tighten an answer, such as a mobile number of ten characters or an adult's
 * birth date, and others loosen it to null or to anything at all. partyFormats() first turns each
 * message of GIVEN into a row for text that must not be empty, then adds the remaining rows. A new
 * message for an emptied answer therefore needs just a line in that table.
 */
import { z } from 'zod';
import { tick } from '../../../form-kit/formats.ts';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { calculateAge } from '../../../form-model/dates.ts';

/**
 * Accepts '' but neither null nor undefined, which is why the rows of GIVEN add min(1) and those
 * for answers that may be null add nullable(). length(10) counts characters, so '98765' is refused
 * with its five. The NGO's contact number passes through a step that makes a string of a number
 * first: 9876508888 becomes '9876508888', which is accepted, while null is passed on unchanged and
 * refused.
 */
const text = z.string();
/**
 * Accepts whatever it is given, null and undefined included, so the ids listed with it can't fail
 * on this check.
 */
const anything = z.any();

/** The birth date alone must tell that somebody is of age: the age beside it can be left out. */
export const bornAdult = text.refine((born) => calculateAge(born).year >= 18, 'Age must be greater than 18');

/** What is said of an answer that was emptied. */
const GIVEN: [message: string, ids: string[]][] = [
  ['Name of the executor is required', ids`executorName`],
  ['Mother’s name is required', ids`executorMotherName`],
  ['Father’s name is required', ids`executorFatherName`],
  ['Full address is required for non-Indian nationals', ids`executorAddressOfOriginCountry`],
  ['Name of the Authorised Person is required', ids`authorisedPersonName`],
  ['E-mail Id of Authorised Person is required', ids`authorisedPersonEmailId`],
  [
    'Mobile Number is required',
    ids`
      authorisedPersonAadhaarMobileNumber authorisedPersonAlternateMobileNumber legateeAsAPartyTrustMobileNo
      legateeAsAPartyNgoMobileNumber legateeAsANonProfitAbleContact legateeAsAnInstituionHeadMobile`,
  ],
  ['Name of Chairperson is required', ids`legateeAsAPartyTrustChairpersonName`],
  ['Registration no. of the trust is required', ids`legateeAsAPartyTrustRelation`],
  ['Name of Trust is required', ids`legateeAsAPartyTrustName`],
  ['Official Contact Number is required', ids`legateeAsAPartyTrustContactNumber legateeAsANonProfitAbleContactNo`],
  [
    'Official Address is required',
    ids`
      legateeAsAPartyTrustAddress legateeAsAPartyNgoAddress legateeAsANonProfitAbleAddress legateeAsAnInstituionAddress`,
  ],
  ['Name of President is required', ids`legateeAsAPartyNgoPresidentName`],
  ['Unique ID of NGO is required', ids`legateeAsAPartyNgoUniqueId`],
  ['Name of NGO is required', ids`legateeAsAPartyNgoName`],
  ['Name of Director(s) is required', ids`legateeAsANonProfitAbleName`],
  ['Company Registration Number is required', ids`legateeAsANonProfitAbleCompanyRegistrationNo`],
  ['Company Name is required', ids`legateeAsANonProfitAbleCompanyName`],
  ['Name of the Head is required', ids`legateeAsAnInstituionHeadName`],
  ['Name of Institution/Body is required', ids`legateeAsAnInstituionName`],
];

/** What a will and a codicil let the parties' answers hold beyond their field's type. */
export const partyFormats = (): Formats => [
  ...GIVEN.map(([message, fields]): Formats[number] => [text.min(1, message), fields]),
  [tick('Please give consent'), ids`executorAadhaarConsent authorisedPersonAadhaarConsent`],
  [
    anything,
    ids`
      testatorSameAsPresentAddress executorSameAsPresentAddress authorisedPersonPermanentSamePresent
      legateeAsAPartyIndividualPermanentSamePresent
      legateeAsAPartyIndividualBirthDate legateeAsAPartyIndividualDocumentProofSelect
      legateeAsAPartyIndividualReligion legateeAsAPartyIndividualOtherReligion
      legateeAsAPartyIndividualOtherNationAddress legateeAsAPartyIndividualCategory legateeAsAPartyIndividualGuardian
      legateeAsAPartyIndividualMother legateeAsAPartyIndividualFather legateeAsAPartyIndividualLegalGuardian
      legateeAsAPartyIndividualMobileNumber legateeAsAPartyIndividualMail legateeAsAPartyIndividualDefineRelation
      legateeAsAPartyIndividualSpecifyRelation`,
  ],
  [bornAdult, ids`authorisedPersonBirthDate`],
  [text.length(10, 'Mobile number must be 10 digits'), ids`executorMobileNumber executorAlternateMobileNumber`],
  [z.email('Valid email is required'), ids`executorEmail`],
  [z.email('Invalid email address'), ids`legateeAsAPartyTrustMail legateeAsAPartyNgoMail legateeAsANonProfitAbleMail`],
  [z.array(text.min(1, 'Legal Guardian’s name is required')), ids`testatorLegalGuardian executorLegalGuardianName`],
  [z.array(text.min(1, 'Legal Guardian name is required')), ids`authorisedPersonGuardianName`],
  // The register keeps telephone numbers as numbers.
  [
    z.preprocess((value) => (typeof value === 'number' ? String(value) : value), text),
    ids`legateeAsAPartyNgoContactNo`,
  ],
  [text.length(6, 'PIN Code must be 6 characters').nullable(), ids`authorisedPersonPresentVdPin`],
  [
    text.nullable(),
    ids`
      authorisedPersonPresentVdAddress authorisedPersonPresentVdLandmark authorisedPersonVdPermanentPin
      authorisedPersonVdPermanentAddress authorisedPersonVdPermanentLandmark`,
  ],
  [text.max(6), ids`legateeAsAPartyIndividualVdPermanentPin`],
];
