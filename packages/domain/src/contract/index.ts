import { auth } from './auth.ts';
import { captcha } from './captcha.ts';
import { choices } from './choices.ts';
import type { Client } from './client.ts';
import { csrf } from './csrf.ts';
import { form } from './form.ts';
import { user } from './user.ts';

export { type Answer, type Client, createClient } from './client.ts';

export const contract = { auth, user, form, choices, captcha, csrf };

export type ApiClient = Client<typeof contract>;
