/*
 * Describes how a citizen appeals and how officers decide on it. The schemas are derived from
 * those of forms, hearings and appeals, so steps and timeline follow changes made there. A single
 * appeal is answered with its steps and its timeline; the lists and the decisions answer the plain
 * appeal record.
 */
import { z } from 'zod';
import { appealDataSchema, appealSchema } from '../records/appeal.ts';
import { formSchema } from '../records/form.ts';
import { hearingSchema } from '../records/hearing.ts';
import { lazy } from '../records/lazy.ts';
import { option, timestamp } from '../records/values.ts';
import { created, get, ok, post, router } from './builder.ts';

/** An appeal climbs the same kind of steps as an application. */
const appealStepSchema = lazy(() =>
  formSchema.shape.steps.element
    .omit({ formId: true, isApplyingForTatkal: true })
    .extend({ rejectedLevel: z.int(), appealId: z.string().nullable() }),
);

/**
 * Readers switch on the type to learn which fields an event has. The hearing's own status is
 * called hearingStatus here, while "status" belongs to the events of actions and clarifications.
 */
const appealTimelineEventSchema = lazy(() =>
  z.discriminatedUnion('type', [
    z.object({
      type: z.literal('FORM_REJECTED'),
      formRejectedAt: timestamp.nullable(),
      formRejectedReason: option.nullish(),
    }),
    z.object({ type: z.literal('APPEAL_CREATED'), createdAt: timestamp, appealData: appealDataSchema }),
    z.object({
      type: z.literal('APPEAL_ACTION'),
      comment: z.string().nullable(),
      rejectedReason: option.nullish(),
      status: z.string(),
      rejectedAt: timestamp.nullable(),
      completedAt: timestamp.nullable(),
      level: z.int(),
    }),
    hearingSchema.pick({ time: true, mode: true, durationInMinutes: true }).extend({
      type: z.literal('HEARING_STATUS'),
      hearingStatus: hearingSchema.shape.status,
    }),
    z.object({ type: z.literal('CLARIFICATION_STATUS'), status: z.enum(['PENDING', 'COMPLETED']) }),
  ]),
);

/**
 * The base of all four decisions, signed or not: a field added here becomes part of rejections
 * too.
 */
const approval = lazy(() => z.object({ comment: z.string().optional() }));
/**
 * Everything is optional, so an empty body is a valid rejection; both reasons may also be null.
 */
const rejection = lazy(() => approval.extend({ rejectReason: option.nullish(), remarksReason: z.string().nullish() }));
/** Whose signature a signed decision carries. */
const signer = lazy(() => z.object({ publicKey: z.string(), subject: z.string() }));

/**
 * The signed decisions take the signer's fields flat beside the comment, with the signature under
 * "signature" for an approval but "rejectSignature" for a rejection. An appeal may be created
 * without a message. "/citizen", "/count" and "/officers" have the same shape as "/:appealId", so
 * the matching of routes must tell these fixed words from an id.
 */
export const appeal = router('/appeal', {
  createAppeal: post('/', () => ({
    body: appealDataSchema.partial({ message: true }).extend({ formId: z.string() }),
    responses: created(appealSchema),
  })),
  getCitizenAppeals: get('/citizen', () => ({ responses: ok(z.array(appealSchema)) })),
  getAppealByAppealId: get('/:appealId', () => ({
    responses: ok(
      z.object({
        appeal: appealSchema.extend({ steps: z.array(appealStepSchema) }),
        timeline: z.array(appealTimelineEventSchema),
      }),
    ),
  })),
  approveAppeal: post('/approve/:appealId', () => ({ body: approval, responses: ok(appealSchema) })),
  rejectAppeal: post('/reject/:appealId', () => ({ body: rejection, responses: ok(appealSchema) })),
  approveWithSignAppeal: post('/approve-with-sign/:appealId', () => ({
    body: approval.extend({ ...signer.shape, signature: z.string() }),
    responses: ok(appealSchema),
  })),
  rejectWithSignAppeal: post('/reject-with-sign/:appealId', () => ({
    body: rejection.extend({ ...signer.shape, rejectSignature: z.string() }),
    responses: ok(appealSchema),
  })),
  getAppealsCount: get('/count', () => ({ responses: ok(z.object({ count: z.number() })) })),
  getOfficerAppeals: get('/officers', () => ({ responses: ok(z.array(appealSchema)) })),
});
