/*
 * Describes an officer in brief and the places that fall under them, as a record whose place ids
 * may each be null or absent.
 */
import { z } from 'zod';
import { lazy } from './lazy.ts';
import { user } from './user.ts';

/**
 * `partial` comes last and makes all five picked fields optional, so `{}` passes, while a value
 * that is given must still obey the rule of `user`.
 */
export const officer = lazy(() =>
  user.pick({ id: true, name: true, email: true, mobileNumber: true, designation: true }).partial(),
);

/** An officer's place of jurisdiction, by the ids of the places. */
export const officerMapping = lazy(() =>
  z.object({
    officerId: z.string(),
    stateId: z.string().nullish(),
    districtId: z.string().nullish(),
    tehsilId: z.string().nullish(),
    blockId: z.string().nullish(),
    nagarPalikaId: z.string().nullish(),
    nagarPanchayatId: z.string().nullish(),
    nagarNigamId: z.string().nullish(),
    wardId: z.string().nullish(),
    gramPanchayatId: z.string().nullish(),
    cantonmentBoardId: z.string().nullish(),
    policeStationId: z.string().nullish(),
    patwariCircleId: z.string().nullish(),
    officer,
  }),
);
