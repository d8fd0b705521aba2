/*
 * Derives the codicil's authorised person from the subform of the will by patching single fields.
 */
import type { Subform } from '../../form-kit/fields.ts';
import { authorisedPerson as authorisedPersonOfWill } from '../will/authorised-person.ts';
import { revised } from './revised.ts';

/**
 * The category loses its condition, the mobile number its length limit, and the email becomes
 * mandatory. The other patches only change a name or placeholder.
 */
export const authorisedPerson = (): Subform =>
  revised(authorisedPersonOfWill(), {
    authorisedPersonAadhaarNumber: { placeholder: 'Aadhaar No' },
    authorisedPersonName: { placeholder: 'Name of Authorized Person' },
    authorisedPersonBirthCertificateRegistrationNumber: { name: 'Birth Registration Number ' },
    authorisedPersonBirthCertificateRegistrationDateOfBirth: { placeholder: 'Date of Birth of Authorised Person ' },
    authorisedPersonCategory: { when: undefined },
    authorisedPersonAadhaarMobileNumber: { maxLength: undefined },
    authorisedPersonEmailId: { optional: false },
  });
