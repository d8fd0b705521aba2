/*
 * Fetches the number of drafts under an exported key, by which other code can refresh it.
 */
import { useQuery } from '@tanstack/react-query';
import { client } from '../server/client.ts';
import { succeeded } from '../server/succeeded.ts';

export const DRAFTS_COUNT_KEY = ['COUNT', 'DRAFTS'];
export const useDraftsCount = () =>
  useQuery({ queryKey: DRAFTS_COUNT_KEY, queryFn: () => succeeded(client.form.getDraftsCount()) });
