import type { user } from '@hvn/domain';
import type { z } from 'zod';
import type { Application, Clarification } from './applications.ts';
import { applicationsOf, clarificationsOf } from './data/applications.ts';
import { type Notification, notificationsOf } from './data/notifications.ts';
import { OneTime } from './secrets.ts';

export type User = z.input<typeof user>;

/** Everything that the service knows while it runs. Tests change it as they need. */
export interface State {
  people: Person[];
  /** The newest first, like the notifications. */
  applications: Application[];
  clarifications: Clarification[];
  notifications: Notification[];
  /** What people have uploaded, each file in a bucket of its own so that it keeps its name. */
  uploads: Map<string, File>;
  /** The HVN IDs for which a sign-in has begun. */
  nonces: OneTime<string>;
  captchas: OneTime<string>;
  usedTokens: Set<string>;
  sendOtp(otp: string, mobileNumber: string): void;
}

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

export function createState(sendOtp: State['sendOtp']): State {
  const applications = applicationsOf(ASHA.user);
  return {
    people: structuredClone([ASHA, KIRAN]),
    applications,
    clarifications: clarificationsOf(applications),
    notifications: notificationsOf(applications),
    uploads: new Map(),
    nonces: new OneTime(),
    captchas: new OneTime(),
    usedTokens: new Set(),
    sendOtp,
  };
}
