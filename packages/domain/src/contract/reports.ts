/*
 * Declares the routes that generate, list and delete reports. Each generating route checks its own
 * choices and answers with a report record. The distribution and pending-since-days reports share
 * one request schema, but only the former also applies the rule on which places must be given.
 */
import { z } from 'zod';
import { lazy } from '../records/lazy.ts';
import { reportDownloadTypeSchema, reportSchema, reportTypeSchema } from '../records/report.ts';
import { distributionReportLocationRule } from '../records/report-location.ts';
import { option } from '../records/values.ts';
import { get, ok, post, router } from './builder.ts';

/** The first or last moment of a report: any text that can be read as a date. */
const boundary = lazy(() => z.union([z.date(), z.string()]).pipe(z.coerce.date()));

/**
 * Both ends of the period are optional, and each is turned into a `Date` before the check below
 * compares them.
 */
const applicationStatusRequest = lazy(() =>
  z
    .object({
      downloadType: reportDownloadTypeSchema,
      from: boundary.optional(),
      to: boundary.optional(),
      status: z.enum(['ALL', 'PENDING', 'APPROVED', 'REJECTED']).optional(),
    })
    .superRefine(({ from, to }, context) => {
      // An open end skips the check. `<` compares the moments in milliseconds, so equal boundaries
      // pass: 27 January to 27 January is valid, 27 to 26 January is not.
      if (from && to && to < from) {
        context.addIssue({ code: 'custom', path: ['to'], message: 'To date must be after from date' });
      }
    }),
);

/** A choice among fixed values, sent with the label that the person saw. */
const choiceOf = <Values extends z.ZodType>(values: Values) =>
  z.object({ value: values, label: z.unknown().optional() });

/**
 * The places below the district are optional here because which of them is needed depends on
 * `reportType`, and a field cannot see its neighbours. Statuses are spelt per route: this one
 * takes `SEEK_CLARIFICATION`, the nodal officer report `CLARIFICATION`.
 */
const distributionReportRequestSchema = lazy(() =>
  z.object({
    serviceType: option,
    applicationType: z.object({ value: z.enum(['ALL', 'STANDARD', 'TATKAL']) }).optional(),
    downloadType: choiceOf(reportDownloadTypeSchema),
    reportType: choiceOf(
      z.enum(['DISTRICT', 'BLOCK', 'GRAM_PANCHAYAT', 'TEHSIL', 'CANTONMENT_BOARD', 'URBAN_LOCAL_BODY']),
    ),
    status: choiceOf(z.enum(['ALL', 'COMPLETED', 'PENDING', 'REJECTED', 'SEEK_CLARIFICATION'])),
    district: option,
    tehsil: option.optional(),
    cantonmentBoard: option.optional(),
    block: option.optional(),
    gramPanchayat: option.optional(),
    urbanLocalBodyType: option.optional(),
    nagarPalika: option.optional(),
    nagarPanchayat: option.optional(),
    nagarNigam: option.optional(),
  }),
);

/**
 * The list leaves out each report's `dto`, while the generating routes answer with the full
 * record.
 */
export const reports = router('/reports', {
  getAllReports: get('/', () => ({
    query: z.object({ type: reportTypeSchema }),
    responses: ok(z.array(reportSchema.omit({ dto: true }))),
  })),
  generateApplicationStatusReport: post('/generate/application-status', () => ({
    body: applicationStatusRequest,
    responses: ok(reportSchema),
  })),
  generateApplicationDistributionReport: post('/generate/application-distribution', () => ({
    body: distributionReportRequestSchema.superRefine((request, context) => {
      // The rule is attached to this route and not to the shared schema, so the pending-since-days
      // report, which extends that schema, accepts a `BLOCK` report without a block.
      const issue = distributionReportLocationRule(request);
      // The rule gives at most one issue, so a person is asked for the next place only after
      // filling in the one before.
      if (issue) context.addIssue({ code: 'custom', path: [issue.path], message: issue.message });
    }),
    responses: ok(reportSchema),
  })),
  deleteReport: post('/delete/:reportId', () => ({ responses: ok(z.object({ success: z.boolean() }), 404) })),
  generatePendingSinceDaysApplicationReport: post('/generate/application-pending-since-days', () => ({
    body: distributionReportRequestSchema.extend({
      pendingSinceDays: option.optional(),
      designation: option.optional(),
    }),
    responses: ok(reportSchema),
  })),
  generateNodalOfficerMonitoringFormsReport: post('/generate/nodal-monitoring-forms', () => ({
    body: z.object({
      status: z.enum(['COMPLETED', 'REJECTED', 'PENDING', 'CLARIFICATION', 'AUTO_APPEAL', 'ALL']).optional(),
      district: z.string().optional(),
    }),
    responses: ok(reportSchema),
  })),
});
