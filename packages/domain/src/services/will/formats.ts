/*
 * Collects the checks on the will's answers as pairs of a schema and the field ids it applies to.
 * The party, estate and former-answer formats come first, followed by those particular to this
 * service. The limits are inclusive where they are numeric: an age of 18 passes and 17 fails.
 */
import { z } from 'zod';
import { DIGITS, lettersAndDigits, startsWithoutSpace, unchecked } from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { estateFormats } from './estate/index.ts';
import { partyFormats } from './party/formats.ts';
import { formerAnswers } from './party/former-answers.ts';

/**
 * Zod's checks return a new schema, so this base can be refined repeatedly without one rule
 * leaking into another. The PAN pattern is anchored at both ends and accepts capitals only:
 * ABCDE1234F passes, abcde1234f does not.
 */
const text = z.string();

/**
 * Kept apart from the formats because presence and shape are separate matters; jurisdictionAddress
 * appears in both.
 */
export const required = ids`
  registrationType jurisdictionState jurisdictionDistrict jurisdictionTehsil jurisdictionArea jurisdictionAddress
  detailsof1stWitness1`;

/** What the answers may hold beyond their field's type. */
export const formats = (): Formats => [
  ...partyFormats(),
  ...estateFormats(),
  ...formerAnswers(),
  [unchecked, ids`detailsOfLegatees`],
  [
    z.number().min(18, 'Age must be atleast 18'),
    ids`
      testatorAge executorAge authorisedPersonAge ageWitnessOne legateeAsAPartyIndividualAge legateeAsAPartyTrustAadharAge
      legateeAsAPartyNgoAadharAge legateeAsANonProfitAbleAadharAge legateeAsAnInstituionAadharAge`,
  ],
  [
    startsWithoutSpace,
    ids`
      jurisdictionPin jurisdictionAddress jurisdictionLandmark testatorBirthCertificateRegistrationNumber
      testatorBirthCertificateRegistrationName testatorResidencyRentAgreement
      testatorResidencyBeneficiaryRegistrationNo testatorResidencyBeneficiaryElectricityConnectionNo
      designatedPartyOtherDeathRegNumber`,
  ],
  [
    lettersAndDigits,
    ids`
      testatorOtherReligion testatorMotherName testatorFatherName testatorOtherOccupation
      testatorResidencyBeneficiaryOtherSchemeName designatedPartyOtherTestatorName
      testatorPermanentAddressVdFullAddress testatorPermanentAddressVdLandmark`,
  ],
  [
    text.regex(...DIGITS).length(10, 'Mobile number must be 10 digits'),
    ids`testatorMobileNumber testatorAlternateMobileNumber`,
  ],
  [text.regex(/^[A-Z]{5}[0-9]{4}[A-Z]$/, 'Invalid PAN format'), ids`testatorPanNumber`],
  [z.email(), ids`testatorEmailId emailIdOfWitnessOne`],
];
