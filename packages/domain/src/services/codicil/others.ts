/*
 * Builds the codicil's subforms for the authorised person, the deceased testator, the
 * instructions, the recorded will and the documents out of the will's own subforms. Each function
 * calls the will's builder and hands the result to revised, which first turns Aadhaar e-KYC
 * identities into typed fields and then applies the differences listed here. A field that isn't
 * listed keeps what the will and that first pass gave it, so a change to the will's subform shows
 * up here too.
 */
import { all, any, is } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { authorisedPerson as authorisedPersonOfWill } from '../will/authorised-person.ts';
import { isRecorded, isRegisteredBy } from '../will/conditions.ts';
import { deceasedTestator as deceasedTestatorOfWill } from '../will/deceased-testator.ts';
import * as will from '../will/documents.ts';
import { revised } from './typed.ts';

/**
 * These differences are applied after the typed identities, so they win where both touch a field.
 * A setting given as undefined is a difference too: it overrides the will's condition or length
 * limit, while a setting left out stays as it was.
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

export const deceasedTestator = (): Subform =>
  revised(deceasedTestatorOfWill(), {
    designatedPartyOtherDeathProofSelection: { onChange: undefined },
    designatedPartyOtherSpouseName: { name: 'Spouse Name (if any)', placeholder: 'Spouse Name' },
  });

export const instructions = (): Subform =>
  revised(will.instructions(), {
    anyOtherInstruction: {
      name: 'Any other Instructions regarding the Execution of Will for Executor',
      placeholder: 'Any other Instructions',
    },
  });

export const recordedWill = (): Subform =>
  revised(will.recordedWill(), {
    recordVideo: { durationSeconds: 180 },
    uploadWrittenWillDocument: { name: 'Upload the Written Document of your Will' },
  });

const photo = (name: string) => ({ name, type: 'file', fileDescription: undefined }) as const;

/**
 * In executorPhoto the condition stands beside the spread of photo(), which has no condition of
 * its own: the photograph is asked for when the executor registers, or when the will is a recorded
 * one. The certificate needs both a registering legatee and the party type 'ngo'.
 */
export const documents = (): Subform =>
  revised(will.documents(), {
    photoOfTestator: photo('Photo of Testator'),
    executorPhoto: {
      ...photo('Photograph of Executor'),
      when: any(isRegisteredBy('executor'), isRecorded),
    },
    individualLegateePhoto: photo('Photograph of Individual Legatee'),
    registerationCertificateCopy: { when: all(isRegisteredBy('legatee'), is('legateeAsAPartyType', 'ngo')) },
    authorisedPersonPhoto: photo('Photograph of Authorised Person'),
  });
