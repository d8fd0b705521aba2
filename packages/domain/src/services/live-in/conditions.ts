/*
 * Names two answers on the couple's status and two on the registration type as conditions, then
 * crosses them, so that one answer to each question fits at most one household.
 */
import { all, is } from '../../form-kit/conditions.ts';

export const isLivingTogether = is('liveInStatus', 'already-in-live-in-relationship');
export const isIntending = is('liveInStatus', 'intending-live-in-relationship');
export const isWithin = is('registrationType', 'within-vd');
export const isOutside = is('registrationType', 'outside-vd');

/** Which of the four households a couple is asked about. */
export const HOUSEHOLDS = {
  sharedWithin: all(isLivingTogether, isWithin),
  sharedOutside: all(isLivingTogether, isOutside),
  intendedWithin: all(isIntending, isWithin),
  intendedOutside: all(isIntending, isOutside),
};
