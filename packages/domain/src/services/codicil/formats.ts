import { z } from 'zod';
import { ids } from '../../form-kit/ids.ts';
import { aadhaarReference, type Formats } from '../../form-kit/schema.ts';
import { dateTimeText, option } from '../../records/values.ts';
import { estateFormats } from '../former-will/estate/index.ts';
import { jurisdictionIds } from '../former-will/jurisdiction.ts';
import { legateeFormats } from '../former-will/legatees/legatees.ts';
import { partyAddresses } from '../former-will/party/address-ids.ts';
import { bornAdult, partyFormats } from '../former-will/party/formats.ts';
import { formerAnswers } from '../former-will/party/former-answers.ts';
import { legatees } from './legatees.ts';

const text = z.string();
const number = z.number();
const anything = z.any();
const [reference] = aadhaarReference.options;

/** A codicil demands no answer, but some may not be left empty once they are there. */
const NOT_EMPTY: Record<string, string[]> = {
  'Name of the executor is required': ids`executorName`,
  'Mother’s name is required': ids`executorMotherName`,
  'Father’s name is required': ids`executorFatherName`,
  'Full address is required for non-Indian nationals': ids`executorAddressOfOriginCountry`,
  'Name of Chairperson is required': ids`legateeAsAPartyTrustChairpersonName`,
  'Mobile Number is required': ids`
    legateeAsAPartyTrustMobileNo legateeAsAPartyNgoMobileNumber legateeAsANonProfitAbleContact
    legateeAsAnInstituionHeadMobile authorisedPersonAadhaarMobileNumber authorisedPersonAlternateMobileNumber`,
  'Registration no. of the trust is required': ids`legateeAsAPartyTrustRelation`,
  'Name of Trust is required': ids`legateeAsAPartyTrustName`,
  'Official Contact Number is required': ids`legateeAsAPartyTrustContactNumber legateeAsANonProfitAbleContactNo`,
  'Official Address is required': ids`
    legateeAsAPartyTrustAddress legateeAsAPartyNgoAddress legateeAsANonProfitAbleAddress legateeAsAnInstituionAddress`,
  'Name of President is required': ids`legateeAsAPartyNgoPresidentName`,
  'Unique ID of NGO is required': ids`legateeAsAPartyNgoUniqueId`,
  'Name of NGO is required': ids`legateeAsAPartyNgoName`,
  'Name of Director(s) is required': ids`legateeAsANonProfitAbleName`,
  'Company Registration Number is required': ids`legateeAsANonProfitAbleCompanyRegistrationNo`,
  'Company Name is required': ids`legateeAsANonProfitAbleCompanyName`,
  'Name of the Head is required': ids`legateeAsAnInstituionHeadName`,
  'Name of Institution/Body is required': ids`legateeAsAnInstituionName`,
  'Name of the Authorised Person is required': ids`authorisedPersonName`,
  'E-mail Id of Authorised Person is required': ids`authorisedPersonEmailId`,
};

/** What the answers may hold beyond their field's type; also what the e-KYC of a registered will has left there. */
export const formats = (): Formats => [
  ...partyFormats(),
  ...legateeFormats(legatees()),
  ...estateFormats(),
  ...formerAnswers(),
  // What a registered will has told, or a stored codicil may hold, though no field of a codicil asks for it.
  [anything, Object.values(jurisdictionIds)],
  [anything, partyAddresses.map(({ ward }) => ward)],
  [
    anything,
    ids`
      selfDeclerationOneCodocil aadhaarConsentTestatorOtherWayRegisterWill aadhaarNumberTestatorOtherWayRegisterWill
      recordVideoCodocil executorAadharAddress legateeAsAPartyIndividualAddress detailsOfLegatees.individualAadharAddress
      legateeAsAPartyTrustAadharBirthDate legateeAsAPartyTrustAadharAge legateeAsAPartyTrustAadharGender
      legateeAsAPartyTrustAadharAddress legateeAsAPartyNgoAadharBirthDate legateeAsAPartyNgoAadharAge
      legateeAsAPartyNgoAadharGender legateeAsAPartyNgoAadharAddress legateeAsANonProfitAbleAadharBirthDate
      legateeAsANonProfitAbleAadharAge legateeAsANonProfitAbleAadharGender legateeAsANonProfitAbleAadharAddress
      legateeAsAnInstituionAadharBirthDate legateeAsAnInstituionAadharAge legateeAsAnInstituionAadharGender
      legateeAsAnInstituionAadharAddress`,
  ],
  ...Object.entries(NOT_EMPTY).map(([message, fields]): Formats[number] => [text.min(1, message), fields]),
  [
    z.boolean(),
    ids`
      codocilTestatorAadhaarConsent codocilExecutorAadhaarConsent codocilLegateeAadhaarConsent
      codocilAnyAuthorisedPersonAadhaarConsent aadhaarConsentOfWitnessOneCodocil aadhaarConsentOfWitnessTwoCodocil`,
  ],
  [
    aadhaarReference,
    ids`
      codocilTestatorAadhaarNumber codocilExecutorAadhaarNumber codocilLegateeAadhaarNumber
      codocilAnyAuthorisedPersonAadhaarNumber executorAadhaarNumber legateeAsAPartyIndividualAdharNumber
      legateeAsAPartyNgoAadhaarNumber legateeAsAnInstituionAadhaarNumber authorisedPersonAadhaarNumber`,
  ],
  [
    z.union([reference, text.min(1, 'Aadhaar Number is required')]),
    ids`legateeAsAPartyTrustAadharNumber legateeAsANonProfitAbleAdharNumber`,
  ],
  [z.union([option, text]), ids`testatorGender executorGender legateeAsAPartyIndividualGender authorisedPersonGender`],
  [
    dateTimeText,
    ids`
      codocilTestatorBirthDate codocilExecutorBirthDate codocilLegateeBirthDate codocilAnyAuthorisedPersonBirthDate`,
  ],
  [bornAdult, ids`executorBirthDate`],
  [number.int().min(18, 'Age must be at least 18 years'), ids`executorAge`],
  [number.min(1, 'Age is required'), ids`authorisedPersonAge`],
  [number, ids`testatorAge codocilTestatorAge codocilExecutorAge codocilLegateeAge codocilAnyAuthorisedPersonAge`],
  [anything, ids`ageOfWitnessOneCodocil legateeAsAPartyIndividualAge`],
  [z.union([text.min(1, 'Official Contact Number is required'), number]), ids`legateeAsAPartyNgoContactNo`],
];
