import type { Application, Clarification } from './applications.ts';
import { applicationsOf, clarificationsOf } from './data/applications.ts';
import { type Notification, notificationsOf } from './data/notifications.ts';
import { ASHA, KIRAN, type Person } from './data/people.ts';
import { OneTime } from './secrets.ts';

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
