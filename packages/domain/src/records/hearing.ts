import { z } from 'zod';
import { appealSchema } from './appeal.ts';
import { lazy } from './lazy.ts';
import { dateTimeText } from './values.ts';

/** A time at which a hearing can still be held. */
export const slotSchema = lazy(() => z.object({ startTime: dateTimeText, durationInMinutes: z.number() }));

export const onlineSessionSchema = lazy(() =>
  z.object({ id: z.string(), meetingId: z.string(), hearingId: z.string() }),
);

/** The hearing of an appeal. */
export const hearingSchema = lazy(() =>
  z.object({
    id: z.string(),
    time: dateTimeText,
    durationInMinutes: z.number(),
    status: z.enum(['PENDING', 'APPROVED', 'REJECTED', 'NO_SHOW', 'COMPLETED']),
    mode: z.enum(['ONLINE', 'OFFLINE']),
    onlineSession: onlineSessionSchema.nullish(),
    appeal: appealSchema,
  }),
);
