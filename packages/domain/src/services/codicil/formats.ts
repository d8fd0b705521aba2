/*
 * Pairs schemas with the ids of the answers they check, where the type of the field does not say
 * enough. The lists shared with the will come first, followed by the codicil's own. Some of these
 * let through what a registered will has brought along, even where no field asks for it; others
 * check the consents, numbers, birth dates and ages of those who take part in the codicil.
 */
import { z } from 'zod';
import { unchecked } from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import { aadhaarReference, type Formats } from '../../form-kit/schema.ts';
import { dateTimeText, option } from '../../records/values.ts';
import { estateFormats } from '../will/estate/index.ts';
import { jurisdictionIds } from '../will/jurisdiction.ts';
import { bornAdult, partyFormats } from '../will/party/formats.ts';
import { formerAnswers } from '../will/party/former-answers.ts';

/**
 * Accepts an empty string too; where an answer is needed, min(1) is added below with its own
 * message. The contact number of an NGO may also arrive as a number and is turned into a string
 * before that check, so 98 is read as '98'.
 */
const text = z.string();
/**
 * Accepts no numeric strings, so an age has to arrive as a number. For the executor it must also
 * be whole and at least 18: 18 passes, 17 and 18.5 do not.
 */
const number = z.number();
/**
 * Taken from the union by position, so a new order of its members would change what the Aadhaar
 * numbers of a trust and a non-profit accept below, where any text that is not empty passes as
 * well.
 */
const [reference] = aadhaarReference.options;

/**
 * Separates the parts of the jurisdiction that are plain text from the places, which are checked
 * as options. An id added to jurisdictionIds ends up in places unless it is named here.
 */
const { wardNumber, municipalWardNumber, ward, pinCode, fullAddress, landmark, ...places } = jurisdictionIds;

/**
 * Joined below with each property of WITH_ANY_LIABILITY to make dotted paths such as
 * bankAccount.partnershipfirmTypeOfLoan, 45 of them from 5 ids and 9 properties.
 */
const LIABILITY = ids`
  partnershipFirmLiabilityDeatils partnershipfirmAccountAnyLiability partnershipfirmTypeOfLoan
  partnershipfirmLoanSpecifyDetails partnershipfirmUploadLoanStatement`;

/** Of these properties the registered will's liabilities are taken as they are. */
const WITH_ANY_LIABILITY = ids`
  bankAccount valuableItems electronicAppliancesDevices dematAc bonds royaltiesFromCreativeWorksOrInventions
  cryptocurrencyHoldings pets other`;

/** What the answers may hold beyond their field's type; also what the e-KYC of a registered will has left there. */
export const formats = (): Formats => [
  ...partyFormats(),
  ...estateFormats(),
  ...formerAnswers(),
  // Whatever a registered will tells of them.
  [unchecked, ids`detailsOfLegatees vehicles jewellery`],
  [unchecked, WITH_ANY_LIABILITY.flatMap((list) => LIABILITY.map((id) => `${list}.${id}`))],
  // What a registered will has told, though no field of a codicil asks for it.
  [option, Object.values(places)],
  [text, [wardNumber, municipalWardNumber, pinCode, fullAddress, landmark]],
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
      codocilAnyAuthorisedPersonAadhaarNumber executorAadhaarNumber legateeAsAPartyNgoAadhaarNumber
      legateeAsAnInstituionAadhaarNumber authorisedPersonAadhaarNumber`,
  ],
  [
    z.union([reference, text.min(1, 'Aadhaar Number is required')]),
    ids`legateeAsAPartyTrustAadharNumber legateeAsANonProfitAbleAdharNumber`,
  ],
  [z.union([option, text]), ids`testatorGender executorGender authorisedPersonGender`],
  [
    dateTimeText,
    ids`
      codocilTestatorBirthDate codocilExecutorBirthDate codocilLegateeBirthDate codocilAnyAuthorisedPersonBirthDate`,
  ],
  [bornAdult, ids`executorBirthDate`],
  [number.int().min(18, 'Age must be at least 18 years'), ids`executorAge`],
  [number.min(1, 'Age is required'), ids`authorisedPersonAge`],
  [number, ids`testatorAge codocilTestatorAge codocilExecutorAge codocilLegateeAge codocilAnyAuthorisedPersonAge`],
  [
    z.any(),
    ids`
      ageOfWitnessOneCodocil legateeAsAPartyIndividualAdharNumber legateeAsAPartyIndividualName
      legateeAsAPartyIndividualAge legateeAsAPartyIndividualGender
      selfDeclerationOneCodocil aadhaarConsentTestatorOtherWayRegisterWill aadhaarNumberTestatorOtherWayRegisterWill
      recordVideoCodocil`,
  ],
  [z.array(text), ids`authorisedPersonGuardianName`],
  [
    z.preprocess(
      (answer) => (typeof answer === 'number' ? String(answer) : answer),
      text.min(1, 'Official Contact Number is required'),
    ),
    ids`legateeAsAPartyNgoContactNo`,
  ],
];
