import { z } from 'zod';
import { digitsOf, tick } from '../../../form-kit/formats.ts';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { calculateAge } from '../../../form-model/dates.ts';

const text = z.string();

/** The birth date alone must tell that somebody is of age: the age beside it can be left out. */
export const bornAdult = text.refine((born) => calculateAge(born).year >= 18, 'Age must be greater than 18');

/** What a will and a codicil let the parties' answers hold beyond their field's type. */
export const partyFormats = (): Formats => [
  [tick('Please give consent'), ids`executorAadhaarConsent authorisedPersonAadhaarConsent`],
  [
    z.any(),
    ids`
      testatorSameAsPresentAddress executorSameAsPresentAddress authorisedPersonPermanentSamePresent
      legateeAsAPartyIndividualPermanentSamePresent`,
  ],
  [bornAdult, ids`authorisedPersonBirthDate`],
  [digitsOf(10, 'Mobile number must be 10 digits'), ids`executorMobileNumber executorAlternateMobileNumber`],
  [z.email('Valid email is required'), ids`executorEmail`],
  [z.email('Invalid email address'), ids`legateeAsAPartyTrustMail legateeAsAPartyNgoMail legateeAsANonProfitAbleMail`],
  [z.array(text.min(1, 'Legal Guardian’s name is required')), ids`testatorLegalGuardian executorLegalGuardianName`],
  [z.array(text), ids`authorisedPersonGuardianName legateeAsAPartyIndividualLegalGuardian`],
  [text.length(6, 'PIN Code must be 6 characters').nullable(), ids`authorisedPersonPresentVdPin`],
  [
    text.nullable(),
    ids`
      authorisedPersonPresentVdAddress authorisedPersonPresentVdLandmark authorisedPersonVdPermanentPin
      authorisedPersonVdPermanentAddress authorisedPersonVdPermanentLandmark`,
  ],
  [text.max(6), ids`legateeAsAPartyIndividualVdPresentPin legateeAsAPartyIndividualVdPermanentPin`],
];
