/*
 * Declares the routes by which a concern is created, edited, published and decided. Concern routes
 * answer with concern records, while complaint routes answer with decision steps that carry a part
 * of their concern and may carry a part of a notice. Editing and publishing share one body, and
 * approving and rejecting share one definition, so a change to either reaches both of its routes.
 */
import { z } from 'zod';
import { concernSchema } from '../records/concern.ts';
import { lazy } from '../records/lazy.ts';
import { notice } from '../records/notice.ts';
import { timestamp } from '../records/values.ts';
import { created, get, ok, post, router } from './builder.ts';

/** One step of the decision on a concern. */
const complaintSchema = lazy(() =>
  z.object({
    id: z.string(),
    level: z.int(),
    actions: z.array(z.enum(['APPROVE', 'REJECT'])),
    isActive: z.boolean(),
    isLastStep: z.boolean(),
    status: z.enum(['PENDING', 'REJECTED', 'APPROVED']),
    published: z.boolean(),
    publishedAt: timestamp.nullable(),
    completed: z.boolean(),
    completedAt: timestamp.nullable(),
    rejected: z.boolean(),
    rejectedAt: timestamp.nullable(),
    comment: z.string().nullish(),
    concern: concernSchema.pick({ id: true, concernData: true, createdBy: true }),
    notice: notice.pick({ noticeData: true }).optional(),
    applicationId: z.string().nullable(),
    createdAt: timestamp,
    updatedAt: timestamp,
  }),
);

/**
 * Names concernData alone, so an update or a publish call has no declared place for the record's
 * other members.
 */
const concernAnswers = lazy(() => concernSchema.pick({ concernData: true }));

/**
 * The builder calls this once for each of the two routes, when its schemas are first read. The
 * comment is optional, so {} is a valid decision.
 */
const decision = () => ({
  body: z.object({ comment: z.string().optional() }),
  responses: ok(complaintSchema, 403, 404),
});

/**
 * Creating names no body and so takes the builder's empty record; it is the one route here that
 * answers 201 instead of 200.
 */
export const concern = router('/concern', {
  createConcern: post('/', () => ({ responses: created(concernSchema, 400) })),
  updateConcern: post('/:concernId', () => ({ body: concernAnswers, responses: ok(concernSchema, 404, 500) })),
  findConcernById: get('/:concernId', () => ({ responses: ok(concernSchema, 404, 500) })),
  findAllConcern: get('/', () => ({ responses: ok(z.array(concernSchema), 500) })),
  publishConcern: post('/publish/:concernId', () => ({
    body: concernAnswers,
    responses: ok(concernSchema, 403, 404),
  })),
  rejectComplaint: post('/reject/:complaintId', decision),
  approveComplaint: post('/approve/:complaintId', decision),
  findAllComplaints: get('/complaints', () => ({ responses: ok(z.array(complaintSchema)) })),
  findComplaintById: get('/complaint/:complaintId', () => ({ responses: ok(complaintSchema) })),
});
