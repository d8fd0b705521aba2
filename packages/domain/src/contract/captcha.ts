import { z } from 'zod';
import { get, ok, router } from './builder.ts';

const colour = () => z.string().startsWith('#').max(7).optional();

export const captcha = router('/captcha', {
  getProblem: get('/', () => ({
    query: z.object({
      backgroundColor: colour(),
      textColor: colour(),
      imageType: z.enum(['svg', 'png']).optional(),
    }),
    responses: ok(
      z.object({
        captchaSvg: z.string(),
        /** An address that an image view loads directly. */
        captchaPng: z.string().optional(),
        problem: z.string(),
        validUntil: z.number(),
      }),
      500,
    ),
  })),
});
