import { z } from 'zod';
import { rawEnv } from './raw-env';

const envSchema = z.object({ API_BASE_URL: z.url(), CRYPTO_PUBLIC_KEY: z.string().min(1), CLIENT_URL: z.url() });

/** A build with wrong settings stops here, before it shows anything. */
export const env = envSchema.parse(rawEnv);
