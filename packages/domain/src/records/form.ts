/*
 * Schemas for an application and the parts nested in it: its service, police station, officers'
 * steps and clarifications. The smaller schemas come together in formSchema, and the list and
 * timeline variants are cut from that one, so a field changed there changes in them as well. Each
 * is wrapped in lazy, so reading one builds it and whatever its builder reads at that moment.
 */
import { z } from 'zod';
import { lazy } from './lazy.ts';
import { formValues, timestamp } from './values.ts';

/**
 * Where the application as a whole stands. A status outside the list fails the parse, and
 * 'APPROVED' is such a one: it belongs to a step.
 */
export const formStatusSchema = lazy(() =>
  z.enum([
    'DRAFT',
    'COMPLETED',
    'CLARIFICATION',
    'PENDING',
    'REJECTED',
    'UPDATION',
    'UPDATED',
    'APPEAL_PENDING',
    'APPEAL_REJECTED',
    'APPEAL_CLARIFICATION',
    'AUTO_APPEAL',
  ]),
);

/** What an officer may do at a step. */
export const formActionSchema = lazy(() =>
  z.enum([
    'FILL_OFFLINE_FORM',
    'PUBLISH',
    'UPDATE',
    'CLARIFY',
    'APPROVE',
    'DISAPPROVE',
    'REJECT',
    'NOTIFY',
    'APPROVE_WITH_SIGN',
    'SCHEDULE_HEARING',
    'ISSUE_NOTICE',
    'REJECT_WITH_SIGN',
  ]),
);

/**
 * Where a single step stands, apart from the status of its application. Transfers use this one
 * too, so their status is that of the step.
 */
export const stepStatusSchema = lazy(() =>
  z.enum(['AWAITING', 'APPROVED', 'DISAPPROVED', 'CLARIFICATION', 'AUTO_APPEALED', 'AUTO_APPEAL_RECEIVED']),
);

export const submissionModeSchema = lazy(() => z.enum(['ONLINE', 'OFFLINE']));

/**
 * Nothing is coerced: a baseCharge of 50 passes, the text '50' does not.
 */
export const formServiceSchema = lazy(() =>
  z.object({
    id: z.string(),
    slug: z.string(),
    nameEnglish: z.string(),
    nameHindi: z.string(),
    descriptionEnglish: z.string(),
    descriptionHindi: z.string(),
    code: z.string(),
    status: z.string(),
    baseCharge: z.number(),
  }),
);

/**
 * The district is required here, while policeStationSchema among the locations accepts a station
 * without one.
 */
const formPoliceStationSchema = lazy(() =>
  z.object({
    id: z.string(),
    nameEnglish: z.string(),
    nameHindi: z.string(),
    uid: z.string(),
    districtId: z.string(),
  }),
);

/**
 * The level must be a whole number, so 1.5 fails. A rejectReason may have any shape, and code that
 * reads it has to check what it got.
 */
const formStepSchema = lazy(() =>
  z.object({
    id: z.string(),
    level: z.int(),
    formId: z.string().nullable(),
    actions: z.array(formActionSchema),
    isActiveStep: z.boolean(),
    isLastStep: z.boolean(),
    status: stepStatusSchema,
    fromId: z.string(),
    toId: z.string(),
    comment: z.string().nullish(),
    rejectReason: z.unknown().optional(),
    remarksReason: z.string().nullish(),
    isApplyingForTatkal: z.boolean().optional(),
    createdAt: timestamp,
    updatedAt: timestamp,
  }),
);

/**
 * A short form without the questions. The full clarificationSchema contains formSchema, so using
 * it here would make the two contain each other.
 */
const formClarificationSchema = lazy(() =>
  z.object({
    id: z.string(),
    formId: z.string(),
    fromUserId: z.string(),
    toUserId: z.string(),
    completed: z.boolean(),
  }),
);

/** An application: a citizen's filing under one service. */
export const formSchema = lazy(() =>
  z.object({
    id: z.string(),
    published: z.boolean(),
    publishedAt: timestamp.nullable(),
    createdAt: timestamp,
    updatedAt: timestamp,
    completed: z.boolean(),
    completedAt: timestamp.nullable(),
    rejected: z.boolean(),
    rejectedAt: timestamp.nullable(),
    /** The number that people see. */
    applicationId: z.string().nullable(),
    registrationNumber: z.string().nullable(),
    formData: formValues,
    createdBy: z.object({ id: z.string(), name: z.string(), email: z.string().nullish(), role: z.string() }),
    service: formServiceSchema,
    policeStation: formPoliceStationSchema.optional(),
    status: formStatusSchema,
    actions: z.array(formActionSchema),
    isApplyingForTatkal: z.boolean().optional(),
    steps: z.array(formStepSchema),
    clarifications: z.array(formClarificationSchema),
    submissionMode: submissionModeSchema.optional(),
  }),
);

/**
 * Entries of a list need no clarifications. If some come along, parsing strips them, as zod
 * objects do with keys they don't know.
 */
export const formListSchema = lazy(() => formSchema.omit({ clarifications: true }));

export const timelineForm = lazy(() =>
  formSchema.pick({ id: true, createdAt: true, completedAt: true, status: true, formData: true }),
);

/** One updation of a registered application. */
export const formUpdationHistorySchema = lazy(() =>
  z.object({
    id: z.string(),
    formId: z.string(),
    createdAt: timestamp,
    updatedAt: timestamp,
    previousFormData: formValues.optional(),
    updatedFormData: formValues.optional(),
  }),
);

/** An application that an officer may hand to another. */
export const eligibleTransferForms = lazy(() =>
  z.object({
    id: z.string(),
    publishedAt: timestamp,
    isApplyingForTatkal: z.boolean(),
    applicationId: z.string(),
    serviceName: z.string(),
    status: stepStatusSchema,
    stepId: z.string(),
    stepToId: z.string(),
    createdBy: z.string(),
  }),
);
