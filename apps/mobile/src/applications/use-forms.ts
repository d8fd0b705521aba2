/*
 * Fetches the person's forms, clarifications and count of drafts, each under a key of its own in
 * React Query's cache.
 */
import type { clarificationSchema, formListSchema, formSchema } from '@hvn/domain';
import { useQuery } from '@tanstack/react-query';
import { usePathname } from 'expo-router';
import type { z } from 'zod';
import { client } from '../server/client.ts';
import { succeeded } from '../server/succeeded.ts';
import { useScreenQuery } from '../server/use-screen-query.ts';

/**
 * These are the schemas' input types: values as they are before zod applies a transform or a
 * default.
 */
export type Application = z.input<typeof formListSchema>;
export type UpdationForm = z.input<typeof formSchema>;
export type Clarification = z.input<typeof clarificationSchema>;

/**
 * React Query matches keys by their beginning, so invalidating this one reaches all applications,
 * drafts and updations, but neither the count of drafts nor the clarifications.
 */
const FORM_KEY = ['FORM'];
const ALL_FORMS_KEY = [...FORM_KEY, 'ALL'];
export const DRAFT_FORMS_KEY = [...FORM_KEY, 'DRAFT'];
const UPDATION_FORMS_KEY = [...FORM_KEY, 'UPDATIONS'];
export const DRAFTS_COUNT_KEY = ['COUNT', 'DRAFTS'];
const CLARIFICATION_KEY = ['clarification'];

export const useMyApplications = () =>
  useScreenQuery({ queryKey: ALL_FORMS_KEY, queryFn: () => succeeded(client.form.getForms()) });

export const useDrafts = () =>
  useScreenQuery({
    queryKey: DRAFT_FORMS_KEY,
    queryFn: () => succeeded(client.form.getForms({ query: { status: 'DRAFT' } })),
  });

export const useUpdationForms = () =>
  useScreenQuery({ queryKey: UPDATION_FORMS_KEY, queryFn: () => succeeded(client.form.getUpdationForms()) });

export const useClarificationForms = () =>
  useScreenQuery({
    queryKey: CLARIFICATION_KEY,
    queryFn: () => succeeded(client.clarification.getAllClarifications()),
  });

/** Belongs to no screen. Drafts are finished on pages of the portal: the count is fetched again after each. */
export const useDraftsCount = () =>
  useQuery({
    queryKey: DRAFTS_COUNT_KEY,
    // On a page under /webview/ the hook stops listening to the cache. Listening again afterwards
    // works like a new mount, which fetches a stale count.
    queryFn: () => succeeded(client.form.getDraftsCount()),
    subscribed: !usePathname().startsWith('/webview/'),
  });
