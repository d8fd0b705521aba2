import { captcha } from './captcha.ts';
import type { Client } from './client.ts';
import { csrf } from './csrf.ts';

export { type Answer, type Client, createClient } from './client.ts';

export const contract = { captcha, csrf };

export type ApiClient = Client<typeof contract>;
