import { auth, captcha, csrf } from './sign-in.ts';
import { user } from './user.ts';

export const openHandlers = { auth, captcha, csrf };
export const userHandlers = { user };
