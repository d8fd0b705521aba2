/*
 * Schemas for who is alive among partners, children and legatees, with the two options to choose
 * from.
 */
import { z } from 'zod';
import { lazy } from './lazy.ts';
import { type Option, option } from './values.ts';

const statuses = lazy(() => z.array(z.object({ name: z.string(), status: option })));

/**
 * Each list may be absent, but null fails.
 */
export const livingStatusSchema = lazy(() =>
  z.object({ partnerLivingStatus: statuses, childrenLivingStatus: statuses, legateeLivingStatus: statuses }).partial(),
);

export const LIVING_STATUS_OPTIONS: Option[] = [
  { label: { en: 'Alive' }, value: 'ALIVE' },
  { label: { en: 'Deceased' }, value: 'DECEASED' },
];
