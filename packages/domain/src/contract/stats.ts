/*
 * Declares one statistics route whose answer is an object with any keys.
 */
import { z } from 'zod';
import { get, ok, router } from './builder.ts';

export const stats = router('/stats', {
  getServicesStats: get('/services', () => ({ responses: ok(z.looseObject({})) })),
});
