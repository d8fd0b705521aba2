/*
 * Plays the identity check in steps joined by the session: a request stores a number there, and
 * ekyc later needs it together with the right code. The resident found is also recorded among what
 * is known of the user.
 */
import { Refusal } from '@hvn/domain/server';
import { residents } from '../../../packages/domain/src/testing/samples/registers.ts';
import type { UserHandlers } from '../handler.ts';
import { decrypt } from '../keys.ts';
import { knownOf } from '../state.ts';

/** The one code that the local e-KYC sends to everybody. */
const OTP = '000000';

export const aadhar: UserHandlers<'aadhar'> = {
  requestVerification({ body, session }) {
    session.aadhaar = body.type === 'AADHAR' ? body.aadharNumber : body.virtualIdNumber;
    return { success: true };
  },

  sendVerificationOTP({ body, session, user }) {
    const number = String(decrypt(body.encryptedAadhaar));
    if (!/^\d{12}$/.test(number)) throw new Refusal(400, 'Invalid aadhar number');
    session.aadhaar = number;
    return { success: true, mobile: user.mobileNumber ?? undefined };
  },

  ekyc({ body, session, ...asked }) {
    if (!session.aadhaar || body.otp !== OTP) throw new Refusal(400, 'The one-time password is not right');
    // The last four digits choose the resident, so a number always gives the same one: with "0007"
    // it is 7 modulo the number of residents.
    const end = session.aadhaar.slice(-4);
    const ekyc = { ...residents[Number(end) % residents.length]!, advRef: `adv-${end}` };
    knownOf(asked).ekycs.push({ ...ekyc, maskedAadhaar: `XXXXXXXX${end}` });
    return ekyc;
  },
};
