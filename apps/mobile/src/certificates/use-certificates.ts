/*
 * Loads the certificates of the server as one query, under its own key. The type is what
 * `formSchema` takes in, before any parsing.
 */
import type { formSchema } from '@hvn/domain';
import type { z } from 'zod';
import { client } from '../server/client.ts';
import { succeeded } from '../server/succeeded.ts';
import { useScreenQuery } from '../server/use-screen-query.ts';

export type Certificate = z.input<typeof formSchema>;

export const useCertificates = () =>
  useScreenQuery({
    queryKey: ['certificates', 'all'],
    queryFn: () => succeeded(client.certificate.getAllCertificates()),
  });
