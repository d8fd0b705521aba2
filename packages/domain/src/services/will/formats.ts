import { z } from 'zod';
import { DIGITS, lettersAndDigits, startsWithoutSpace, tick } from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import { answersIn } from '../../form-kit/revise.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { file, option } from '../../records/values.ts';
import { legateeFields } from './legatees/legatees.ts';

const text = z.string();
const anything = z.any();
const TEN_DIGITS = 'Mobile number must be 10 digits';

const names = (needed: string) => z.array(text.min(1, needed));

/** What the answers may hold beyond their field's type. */
export const formats = (): Formats => [
  [
    z.number().min(18, 'Age must be atleast 18'),
    ids`
      testatorAge executorAge authorisedPersonAge ageWitnessOne legateeAsAPartyIndividualAge legateeAsAPartyTrustAadharAge
      legateeAsAPartyNgoAadharAge legateeAsANonProfitAbleAadharAge legateeAsAnInstituionAadharAge`,
  ],
  [tick('Please give consent'), ids`executorAadhaarConsent authorisedPersonAadhaarConsent`],
  [
    anything,
    ids`
      testatorSameAsPresentAddress executorSameAsPresentAddress authorisedPersonPermanentSamePresent
      legateeAsAPartyIndividualPermanentSamePresent`,
  ],
  [
    startsWithoutSpace,
    ids`
      jurisdictionPin jurisdictionAddress jurisdictionLandmark testatorBirthCertificateRegistrationNumber
      testatorResidencyRentAgreement testatorResidencyBeneficiaryRegistrationNo
      testatorResidencyBeneficiaryElectricityConnectionNo designatedPartyOtherDeathRegNumber`,
  ],
  [
    lettersAndDigits,
    ids`
      testatorOtherReligion testatorMotherName testatorFatherName testatorOtherOccupation
      testatorResidencyBeneficiaryOtherSchemeName designatedPartyOtherTestatorName`,
  ],
  [text.regex(...DIGITS).length(10, TEN_DIGITS), ids`testatorMobileNumber testatorAlternateMobileNumber`],
  [text.length(10, TEN_DIGITS), ids`executorMobileNumber executorAlternateMobileNumber`],
  [text.regex(/^[A-Z]{5}[0-9]{4}[A-Z]$/, 'Invalid PAN format'), ids`testatorPanNumber`],
  [z.email(), ids`testatorEmailId emailIdOfWitnessOne`],
  [z.email('Valid email is required'), ids`executorEmail`],
  [z.email('Invalid email address'), ids`legateeAsAPartyTrustMail legateeAsAPartyNgoMail legateeAsANonProfitAbleMail`],
  [names('Legal Guardian’s name is required'), ids`testatorLegalGuardian executorLegalGuardianName`],
  [names('Legal Guardian name is required'), ids`authorisedPersonGuardianName`],
  [z.array(text), ids`legateeAsAPartyIndividualLegalGuardian`],
  [text.length(6, 'PIN Code must be 6 characters').nullable(), ids`authorisedPersonPresentVdPin`],
  [
    text.nullable(),
    ids`
      authorisedPersonPresentVdAddress authorisedPersonPresentVdLandmark authorisedPersonVdPermanentPin
      authorisedPersonVdPermanentAddress authorisedPersonVdPermanentLandmark`,
  ],
  [text.max(6), ids`legateeAsAPartyIndividualVdPresentPin legateeAsAPartyIndividualVdPermanentPin`],
  // The register's telephone numbers were kept as numbers once.
  [z.union([text, z.number()]), ids`legateeAsAPartyNgoContactNo`],
  // Another type of legatee used to leave null in every answer.
  [anything, answersIn(legateeFields()).filter((id) => id !== 'individualGuardianNameTable')],

  // Answers that stored wills may still hold although no field asks for them.
  [
    option,
    ids`
      testatorSelectPermanentResidencyTestatorProofOfScheme
      executorPresentAddressOtherDistrict executorPresentAddressOtherTehsil executorPermanentAddressOtherDistrict
      executorPermanentAddressOtherTehsil`,
  ],
  [
    text,
    ids`
      testatorResidencyTenantVerificationNumber anyOtherInstructionForExecution
      executorPresentAddressOtherPinCode executorPresentAddressOtherFullAddress executorPresentAddressOtherLandmark
      executorPermanentAddressOtherPinCode executorPermanentAddressOtherFullAddress
      executorPermanentAddressOtherLandmark authorisedPersonSpecifyCategory legateeAsAPartyNgoAadhaarConsent`,
  ],
  [
    file,
    ids`
      testatorUploadValidVisa testatorUploadResidencyBeneficiaryCard willResidencyOtherValidDocument
      legateeAsAPartyIndividualOtherNationVisa`,
  ],
  [z.number(), ids`testatorResidencyBeneficiaryNumber`],
  [anything, ids`willResidentTestatorCategory5 immovableProperty`],
  [z.array(anything), ids`individual trust ngo nonProfitMakingCompany institutionBody others`],
];
