import { z } from 'zod';
import { lazy } from '../records/lazy.ts';
import { get, ok, router } from './builder.ts';

/** What a person read from the image, with the `problem` that came with it. */
export const captchaSolutionSchema = lazy(() =>
  z.object({ problem: z.string().min(1, 'Problem is required'), solution: z.string().min(1, 'Solution is required') }),
);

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
