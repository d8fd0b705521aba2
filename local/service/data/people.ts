/*
 * Holds two sample citizens with their passwords, built on one base of role and verification.
 */
import type { user } from '@hvn/domain';
import type { z } from 'zod';

export type User = z.input<typeof user>;

/**
 * "as const" keeps the role as the literal 'USER' instead of widening it to string.
 */
const citizen = { role: 'USER', designation: null, verified: '2026-01-27T05:30:00.000Z' } as const;

/** Has something on every screen. */
export const ASHA = {
  user: { ...citizen, id: 'asha', name: 'Asha Rawat', hvnId: 'HVN10001', mobileNumber: '9876501234' },
  password: 'Deodar-42',
};
/** Has nothing yet. */
export const KIRAN = {
  user: { ...citizen, id: 'kiran', name: 'Kiran Negi', hvnId: 'HVN10002', mobileNumber: '9876505678' },
  password: 'Juniper-17',
};
export type Person = typeof ASHA;
