/*
 * Declares the two read routes for services: the whole list, or one by id, which may answer 404.
 */
import { z } from 'zod';
import { serviceSchema } from '../records/service.ts';
import { get, ok, router } from './builder.ts';

export const service = router('/service', {
  getAllServices: get('/', () => ({ responses: ok(z.array(serviceSchema)) })),
  getService: get('/:serviceId', () => ({ responses: ok(serviceSchema, 404) })),
});
