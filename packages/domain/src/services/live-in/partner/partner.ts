import { any, type Condition, is } from '../../../form-kit/conditions.ts';
import type { man } from './man.ts';
import type { woman } from './woman.ts';

export type Partner = typeof woman | typeof man;

/** Parents or guardians are told of partners below 21. Somebody whose age the e-KYC doesn't know is neither. */
export const isYoung =
  ({ identity }: Partner): Condition =>
  ({ here }) =>
    (here[identity.age] as number) < 21;

export const isOfAge =
  ({ identity }: Partner): Condition =>
  ({ here }) =>
    (here[identity.age] as number) >= 21;

/** A resident of the home state, whether the couple lives there or elsewhere. */
export const isResident = ({ value }: Partner): Condition =>
  any(is('partnerResidentOfWithinVeldoria', value, 'both'), is('partnerResidentOfOutsideVeldoria', value, 'both'));
