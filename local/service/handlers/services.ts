/*
 * Answers with the fixed list of services, the same for everybody.
 */
import { services } from '../data/services.ts';
import type { OpenHandlers } from '../handler.ts';

export const service: OpenHandlers<'service'> = {
  getAllServices: () => services,
};
