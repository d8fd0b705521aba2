import { z } from 'zod';
import { get, ok, router } from './builder.ts';

/** The register of non-governmental organisations. */
export const darpan = router('/darpan', {
  getNgoDarpanDetails: get('/ngodetails/:ngoId/:panNumber', () => ({
    responses: ok(
      z.object({
        id: z.string(),
        nameOfNGO: z.string(),
        presidentNameOfNGO: z.string(),
        currentAddressOfNGO: z.string(),
        currentContactNumberOfNGO: z.number(),
      }),
      400,
      500,
    ),
  })),
});
