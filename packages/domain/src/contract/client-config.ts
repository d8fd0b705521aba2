import { z } from 'zod';
import { get, ok, router } from './builder.ts';

/** The settings that the server hands to its web clients. */
export const clientConfig = router('/client-config', {
  getClientConfig: get('/', () => ({
    responses: ok(
      z.object({
        /** Where officers sign their decisions. */
        DIGI_SIGNER_WEB_SERVER_BASE_URL: z.url(),
        DIGI_SIGNER_WEB_SERVER_VERSION: z.string(),
        CRYPTO_PUBLIC_KEY: z.string().min(1),
        /** The sign-in by digital signature certificate. */
        DSC_BASE_URL: z.string().min(1),
        DSC_CLIENT_ID: z.string().min(1),
        DSC_CALLBACK_URL: z.string().min(1),
      }),
    ),
  })),
});
