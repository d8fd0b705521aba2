/*
 * Declares the routes for hearings: finding slots, creating a hearing, asking for another time,
 * deciding on that request and joining by video or in person. A reschedule request is raised for a
 * hearing, can be listed by that hearing's id, and is then approved or rejected by the ids of
 * both. Those steps share one request schema, so they answer in the same shape.
 */
import { z } from 'zod';
import { hearingSchema, slotSchema } from '../records/hearing.ts';
import { lazy } from '../records/lazy.ts';
import { user } from '../records/user.ts';
import { dateTimeText } from '../records/values.ts';
import { created, get, ok, post, router } from './builder.ts';

/**
 * Embeds the whole hearing next to the time asked for, so a reader can compare the two times
 * without a second call.
 */
const hearingRescheduleRequestSchema = lazy(() =>
  z.object({
    id: z.string(),
    hearing: hearingSchema,
    /** The time asked for. */
    time: dateTimeText,
    status: z.enum(['PENDING', 'APPROVED', 'REJECTED']),
    raisedBy: user,
  }),
);

/**
 * Approval and rejection take the same ids and answer with the request, whose `status` can show
 * the decision. The schema checks only that both ids are text, so whether they belong together is
 * for the handler to settle.
 */
const rescheduleDecision = () => ({
  body: z.object({ hearingId: z.string(), requestId: z.string() }),
  responses: ok(hearingRescheduleRequestSchema),
});

/** Where people meet for a hearing in person. */
const hearingOfflineLocationSchema = lazy(() =>
  z.object({
    name: z.string(),
    mobileNumber: z.string().nullable(),
    email: z.string().nullable(),
    address: z.object({
      ward: z.string().optional(),
      gramPanchayat: z.string().optional(),
      nagarNigam: z.string().optional(),
      nagarPanchayat: z.string().optional(),
      nagarPalika: z.string().optional(),
      cantonmentBoard: z.string().optional(),
      block: z.string().optional(),
      tehsil: z.string().optional(),
      district: z.string().optional(),
      state: z.string().optional(),
    }),
  }),
);

/**
 * `/hearing`, `/unread` and `/possible-hearing-slots` also fit `/:hearingId`, so matching has to
 * prefer the fixed paths. `createHearing` picks its fields from `hearingSchema`, which keeps the
 * rules for a new hearing equal to those of a stored one.
 */
export const hearing = router('/hearing', {
  getHearing: get('/:hearingId', () => ({ responses: ok(hearingSchema) })),
  getPossibleHearingSlots: get('/possible-hearing-slots', () => ({
    query: z.object({ officerId: z.string(), date: dateTimeText }),
    responses: ok(z.array(slotSchema)),
  })),
  getRescheduleRequestsForHearing: get('/reschedule-request/:hearingId', () => ({
    responses: ok(z.array(hearingRescheduleRequestSchema)),
  })),
  createHearing: post('/create-hearing', () => ({
    body: hearingSchema.pick({ time: true, durationInMinutes: true, mode: true }).extend({ appealId: z.string() }),
    responses: created(hearingSchema),
  })),
  raiseHearingRescheduleRequest: post('/raise-reschedule-request', () => ({
    body: z.object({ hearingId: z.string(), time: dateTimeText }),
    responses: created(hearingRescheduleRequestSchema),
  })),
  approveHearingRescheduleRequest: post('/approve-reschedule-request', rescheduleDecision),
  rejectHearingRescheduleRequest: post('/reject-reschedule-request', rescheduleDecision),
  /** Lets a person into the video meeting on `serverUrl`. */
  generateLivekitToken: post('/generate-livekit-token', () => ({
    body: z.object({ meetingId: z.string() }),
    responses: created(z.object({ token: z.string(), serverUrl: z.string() })),
  })),
  getHearings: get('/hearing', () => ({ responses: ok(z.array(hearingSchema)) })),
  getUnreadHearingCount: get('/unread', () => ({ responses: ok(z.object({ count: z.number() })) })),
  getOfflineLocation: get('/offline-location/:hearingId', () => ({ responses: ok(hearingOfflineLocationSchema) })),
});
