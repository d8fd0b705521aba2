/*
 * Makes the records of applications and changes them in place, so whoever holds the same object
 * sees each change. A record begins as a draft, gets its numbers and dates from `moveTo` as its
 * status changes, and collects officers' questions through `clarify`. The lock stands beside the
 * records: it stops only code that asks for it, through `refuseLocked` or `whileLocked`.
 */
import { randomInt } from 'node:crypto';
import type { clarificationSchema, formSchema } from '@hvn/domain';
import { Refusal } from '@hvn/domain/server';
import type { z } from 'zod';
import type { User } from './data/people.ts';
import { services } from './data/services.ts';
import { newId } from './secrets.ts';

type FormRecord = z.input<typeof formSchema>;

export interface Application extends FormRecord {
  formUpdationHistory: {
    id: string;
    formId: string;
    createdAt: string;
    updatedAt: string;
    previousFormData: FormRecord['formData'];
    updatedFormData: FormRecord['formData'];
  }[];
}

export type Clarification = z.input<typeof clarificationSchema>;

/**
 * Only builds the record; the caller has to store it.
 */
export function newApplication(slug: string, { id, name, role }: User, isApplyingForTatkal = false): Application {
  const service = services.find((each) => each.slug === slug);
  if (!service) throw new Refusal(400, 'There is no such service');
  const now = new Date().toISOString();
  return {
    id: newId(),
    status: 'DRAFT',
    published: false,
    publishedAt: null,
    completed: false,
    completedAt: null,
    rejected: false,
    rejectedAt: null,
    createdAt: now,
    updatedAt: now,
    applicationId: null,
    registrationNumber: null,
    formData: {},
    createdBy: { id, name, role },
    service: { ...service, status: 'ACTIVE' },
    actions: [],
    isApplyingForTatkal,
    steps: [],
    clarifications: [],
    submissionMode: 'ONLINE',
    formUpdationHistory: [],
  };
}

/**
 * A registered application stays so while it is being updated, and a rejected one while its appeal
 * runs.
 */
const REGISTERED = ['COMPLETED', 'UPDATION', 'UPDATED'];
const REJECTED = ['REJECTED', 'APPEAL_PENDING', 'APPEAL_REJECTED', 'APPEAL_CLARIFICATION'];

/** Gives an application its next status, and the times and numbers that come with it. */
export function moveTo(application: Application, status: Application['status'], now = new Date().toISOString()) {
  const completed = REGISTERED.includes(status);
  const rejected = REJECTED.includes(status);
  const { service, publishedAt, completedAt, rejectedAt } = application;
  // Given once and then kept through every later status. A code of AB and a time in 2031 give
  // "AB-2031-" and six digits, from 100000 to 999999.
  application.applicationId ??= `${service.code}-${now.slice(0, 4)}-${randomInt(1e5, 1e6)}`;
  // A date is set on entering its group of statuses and kept within it: from COMPLETED to UPDATION
  // `completedAt` stays as it was. Leaving the group clears it, so a later return gets a new one.
  Object.assign(application, {
    status,
    published: true,
    publishedAt: publishedAt ?? now,
    completed,
    completedAt: completed ? (completedAt ?? now) : null,
    rejected,
    rejectedAt: rejected ? (rejectedAt ?? now) : null,
    // Some forms count its characters: 21, but 22 of a terminated live-in relationship.
    registrationNumber: completed ? `VD-REG-${application.applicationId}` : null,
    updatedAt: now,
  });
}

/**
 * Goes by the object itself, so a copy of a locked application isn't locked. Nothing of it shows
 * in the record.
 */
const locked = new WeakSet<Application>();

export function refuseLocked(application: Application) {
  if (locked.has(application)) throw new Refusal(409, 'This application is being checked. Please wait a moment');
}

/** Nobody changes an application while its answers are being checked. */
export async function whileLocked<Answers>(application: Application, check: () => Promise<Answers>): Promise<Answers> {
  refuseLocked(application);
  // Follows the test without an await between them, so two calls can't both get through.
  locked.add(application);
  // Unlocks as well when the promise is rejected, or the application would stay closed to changes.
  return check().finally(() => locked.delete(application));
}

/** An officer's question about one field of an application. */
export function clarify(application: Application, fieldId: string, comment: string): Clarification {
  // The question bears the time of the application's last change, so after `moveTo` both have the
  // same.
  const { updatedAt: createdAt } = application;
  const clarification = {
    id: newId(),
    formId: application.id,
    form: application,
    clarificationFields: [{ fieldId, comment }],
    fromUserId: 'officer',
    toUserId: application.createdBy.id,
    completed: false,
    completedAt: null,
    createdAt,
    updatedAt: createdAt,
    userClarificationDeadline: null,
  };
  // From here on the application and the question refer to each other, and a plain
  // `JSON.stringify` of either would throw.
  application.clarifications.push(clarification);
  return clarification;
}
