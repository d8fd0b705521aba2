import type { ApiClient } from '@hvn/domain/contract';
import type { Known } from '@hvn/domain/server';
import type { Application, Clarification } from './applications.ts';
import { applicationsOf, clarificationsOf } from './data/applications.ts';
import { type Notification, notificationsOf } from './data/notifications.ts';
import { ASHA, KIRAN, type Person, type User } from './data/people.ts';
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
  /** What the e-KYC has told people and what they have uploaded, by their ids. */
  known: Map<string, Required<Pick<Known, 'ekycs' | 'uploads'>>>;
  /** The HVN IDs for which a sign-in has begun. */
  nonces: OneTime<string>;
  captchas: OneTime<string>;
  usedTokens: Set<string>;
  sendOtp(otp: string, mobileNumber: string): void;
}

/** What the service knows itself of the person who asks. */
export function knownOf({ api, user, state }: { api: ApiClient; user: User; state: State }) {
  const own = state.known.get(user.id) ?? { ekycs: [], uploads: [] };
  state.known.set(user.id, own);
  return { api, ...own };
}

export function createState(sendOtp: State['sendOtp']): State {
  const applications = applicationsOf(ASHA.user);
  return {
    people: structuredClone([ASHA, KIRAN]),
    applications,
    clarifications: clarificationsOf(applications),
    notifications: notificationsOf(applications),
    uploads: new Map(),
    known: new Map(),
    nonces: new OneTime(),
    captchas: new OneTime(),
    usedTokens: new Set(),
    sendOtp,
  };
}
