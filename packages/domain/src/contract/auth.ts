/*
 * Describes how citizens and officers sign in, register, switch accounts and recover what they
 * have forgotten. Most flows run in steps: one call names the person and sends an OTP, another may
 * send it again, and a last one brings it back. The later calls carry little more than the OTP, so
 * the service has to remember between them whom it is about; the local service does so in the
 * session.
 */
import { z } from 'zod';
import { lazy } from '../records/lazy.ts';
import { officerLocationMappingSchema, user } from '../records/user.ts';
import { dateTimeText, mobileNumber } from '../records/values.ts';
import { created, get, ok, post, router } from './builder.ts';
import { officerLoginInitiateSchema } from './officer-login.ts';

/**
 * Wraps the user in an object, whereas officerLogin and switchAccount answer the bare user.
 */
const userAnswerSchema = lazy(() => z.object({ user }));
/**
 * Tells people which phone to look at without giving away the number, as in "XXXXXX1234".
 */
const maskedMobileNumberSchema = lazy(() => z.object({ maskedMobileNumber: z.string() }));
const mobileNumberAnswer = lazy(() => z.object({ mobileNumber: z.string() }));
/**
 * Can't say false: a failure has to come as another status.
 */
const successAnswerSchema = lazy(() => z.object({ success: z.literal(true) }));

/**
 * Sets no length or form for the OTP, so even an empty one passes here and is left to the handler.
 */
const otpVerificationSchema = lazy(() => z.object({ otp: z.string() }));
const mobileNumberBodySchema = lazy(() => z.object({ mobileNumber }));
/**
 * The password is the text that the app encrypted together with the nonce, so rules about its
 * length in clear can't be checked here, only that it isn't empty.
 */
const citizenLoginInitiateSchema = lazy(() => z.object({ hvnId: z.string().min(1), password: z.string().min(1) }));

/**
 * Both ways to name the account are optional by themselves, and the role decides which one is
 * needed: a "USER" who gives only an email is refused for the missing hvnId. An empty hvnId counts
 * as missing.
 */
const forgotPasswordInitiateSchema = lazy(() =>
  z
    .object({ role: z.enum(['USER', 'OFFICER']), hvnId: z.string().optional(), email: z.email().optional() })
    .superRefine(({ role, hvnId, email }, context) => {
      // The path ties the message to the field, so that a form can show it there.
      const refuse = (key: string, message: string) => context.addIssue({ code: 'custom', message, path: [key] });
      if (role === 'USER' && !hvnId) refuse('hvnId', 'HVN ID is required for citizen');
      if (role === 'OFFICER' && !email) refuse('email', 'Email is required for officer');
    }),
);

/**
 * A function, as post expects one; calls with a body spread its result into their own description.
 */
const sendsOtp = () => ({ responses: ok(maskedMobileNumberSchema) });
/**
 * For the first step of a flow that starts from a phone number. The resending calls take no body,
 * so they depend on this step having been made.
 */
const sendsOtpToNumber = () => ({ body: mobileNumberBodySchema, ...sendsOtp() });

/**
 * A citizen's sign-in goes from loginNonce through initiateLoginWithHvnId to verifyLoginWithHvnId,
 * and the nonce must be inside the encrypted password of the second call. A forgotten password has
 * no separate check: resetPassword takes the OTP and the new password together. A forgotten email
 * is answered with a list, each entry with the officer's locations, so callers must expect none or
 * several. Whoever signs up without a role becomes a "USER".
 */
export const auth = router('/auth', {
  loginNonce: post('/login/nonce', () => ({
    body: z.object({ identifier: z.object({ type: z.enum(['hvnid', 'email']), value: z.string() }) }),
    responses: ok(z.object({ nonce: z.string() })),
  })),
  login: post('/login', () => ({
    body: z.object({ mobileNumber, password: z.string().min(6) }),
    responses: ok(userAnswerSchema, 401),
  })),
  initiateLoginWithHvnId: post('/citizen-login/initiate', () => ({ body: citizenLoginInitiateSchema, ...sendsOtp() })),
  verifyLoginWithHvnId: post('/citizen-login/verify', () => ({
    body: otpVerificationSchema,
    responses: ok(userAnswerSchema),
  })),
  resendUserVerificationOTP: post('/citizen-login/resend', sendsOtp),
  officerLogin: post('/officer-login', () => ({
    body: z.object({ email: z.email(), password: z.string().min(8) }),
    responses: ok(user, 401, 400),
  })),
  initiateOfficerLogin: post('/officer-login/initiate', () => ({
    body: officerLoginInitiateSchema,
    responses: ok(maskedMobileNumberSchema, 401, 400),
  })),
  verifyOfficerLogin: post('/officer-login/verify', () => ({
    body: otpVerificationSchema,
    responses: ok(userAnswerSchema),
  })),
  resendOfficerVerificationOTP: post('/officer-login/resend', sendsOtp),
  getSwitchableAccounts: get('/accounts', () => ({ responses: ok(z.array(user)) })),
  switchAccount: post('/accounts/switch', () => ({ body: z.object({ userId: z.string() }), responses: ok(user) })),
  signup: post('/signup', () => ({
    body: z.object({
      email: z.email(),
      name: z.string(),
      role: z.enum(['USER', 'SUPER_ADMIN']).default('USER'),
      password: z.string().min(8),
    }),
    responses: created(userAnswerSchema, 409, 500),
  })),
  logout: post('/logout', () => ({ responses: ok(successAnswerSchema) })),
  loginWithToken: post('/login-with-token', () => ({
    body: z.object({ token: z.string().min(1) }),
    responses: ok(z.object({ redirectUrl: z.string() }), 400, 401),
  })),
  signinWithDscCallback: get('/signin-with-dsc/callback', () => ({
    query: z.object({ code: z.string().min(1), state: z.string().optional() }),
    responses: created(userAnswerSchema, 409, 500),
  })),
  registerOnline: post('/register/online', () => ({
    body: z.object({ name: z.string(), mobileNumber, email: z.string().optional(), password: z.string() }),
    responses: created(userAnswerSchema),
  })),
  initiateRegisterOffline: post('/register/offline/initiate', sendsOtpToNumber),
  resendRegisterOfflineOTP: post('/register/offline/resend-otp', () => ({ responses: ok(mobileNumberAnswer) })),
  verifyRegisterOfflineOTP: post('/register/offline/verify-otp', () => ({
    body: otpVerificationSchema,
    responses: ok(mobileNumberAnswer),
  })),
  registerOffline: post('/register/offline', () => ({
    body: z.object({
      name: z.string(),
      dob: dateTimeText,
      mobileNumber,
      email: z.string(),
      password: z.string(),
    }),
    responses: created(userAnswerSchema),
  })),
  initiateForgotPassword: post('/forgot-password/initiate', () => ({
    body: forgotPasswordInitiateSchema,
    ...sendsOtp(),
  })),
  resendForgotPasswordOTP: post('/forgot-password/resend-otp', sendsOtp),
  resetPassword: post('/forgot-password/reset', () => ({
    body: z.object({ otp: z.string(), password: z.string() }),
    responses: created(successAnswerSchema),
  })),
  initiateForgotEmail: post('/forgot-email/initiate', sendsOtpToNumber),
  verifyForgotEmailOTP: post('/forgot-email/verify-otp', () => ({
    body: otpVerificationSchema,
    responses: ok(z.array(z.object({ email: z.string(), locationMapping: z.array(officerLocationMappingSchema) }))),
  })),
  resendForgotEmailOTP: post('/forgot-email/resend-otp', sendsOtp),
  dangerousLoginWithCSC: post('/dangerous/login-with-csc', () => ({
    body: z.object({ cscId: z.string() }),
    responses: ok(successAnswerSchema),
  })),
  initiateGetHvnId: post('/get-hvn-id/initiate', sendsOtpToNumber),
  verifyGetHvnId: post('/get-hvn-id/verify', () => ({
    body: otpVerificationSchema,
    responses: ok(z.object({ maskedMobileNumber: z.string(), hvnId: z.string(), name: z.string() })),
  })),
  resendGetHvnIdOTP: post('/get-hvn-id/resend-otp', sendsOtp),
});
