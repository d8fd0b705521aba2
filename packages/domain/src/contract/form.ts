/*
 * Declares the HTTP routes for application forms: creating, filling in, deciding, deleting,
 * listing and counting them. The small schemas at the top are the shared parts of requests and
 * answers, and several build on one another through `extend`, so a field added to a base such as
 * `totals` or `decision` reaches the routes that use its extensions. Most form answers reuse the
 * record schemas, while the dashboards get summaries shaped here. The route table at the end ties
 * each path to its query, body and answers.
 */
import { z } from 'zod';
import {
  eligibleTransferForms,
  formListSchema,
  formSchema,
  formServiceSchema,
  formStatusSchema,
  formUpdationHistorySchema,
  stepStatusSchema,
  submissionModeSchema,
  timelineForm,
} from '../records/form.ts';
import { lazy } from '../records/lazy.ts';
import { designationSchema } from '../records/user.ts';
import { formValues, option, timestamp } from '../records/values.ts';
import { created, del, get, ok, post, router } from './builder.ts';

/**
 * Accepts the same three values as `dashboardTypeSchema`. The different order changes nothing
 * about what passes, only the order of `options` and of the values named in an error.
 */
const applicationTypeSchema = lazy(() => z.enum(['STANDARD', 'TATKAL', 'ALL']));
const dashboardTypeSchema = lazy(() => z.enum(['ALL', 'STANDARD', 'TATKAL']));
/**
 * `getOfficerMonitoringForms` spreads these options and adds `AUTO_APPEAL` and `ALL`, so a status
 * added here is accepted there too. The nodal officer report in `reports.ts` writes out the same
 * six values by hand and does not follow.
 */
const jurisdictionStatus = lazy(() => z.enum(['COMPLETED', 'REJECTED', 'PENDING', 'CLARIFICATION']));

const forms = lazy(() => z.array(formSchema));
/**
 * `getForm` and `getCitizenForm` answer with this, whereas updating, approving or rejecting a form
 * answers with plain `formSchema`, which is not extended with the history.
 */
const formWithHistorySchema = lazy(() =>
  formSchema.extend({ formUpdationHistory: z.array(formUpdationHistorySchema) }),
);

/**
 * Apart from `status`, each field is marked nullable here. That admits null but, unlike `nullish`,
 * does not make a key optional.
 */
const officerMonitoringFormSchema = lazy(() =>
  z.object({
    applicationId: z.string().nullable(),
    status: formStatusSchema,
    publishedAt: timestamp.nullable(),
    completedAt: timestamp.nullable(),
    name: z.string().nullable(),
    email: z.string().nullable(),
    designation: designationSchema.nullable(),
    mobileNumber: z.string().nullable(),
  }),
);

/**
 * The keys are open, so `{ PENDING: 3 }` and `{}` both pass. A reader must allow for a status or
 * week that has no entry.
 */
const counts = lazy(() => z.record(z.string(), z.number()));
const totals = lazy(() =>
  z.object({
    totalApplications: z.number(),
    totalApproved: z.number(),
    totalRejected: z.number(),
    totalPending: z.number(),
    totalSeekingClarification: z.number(),
    totalAutoAppealed: z.number(),
  }),
);
/**
 * `pendingApplicationsByWeek` is a record here but a list in `formStatsSchema`: `{ w1: 4 }`
 * against `[{ week: 'w1', count: 4 }]`. Code written for one cannot read the other.
 */
const districtFormSummarySchema = lazy(() => totals.extend({ pendingApplicationsByWeek: counts }));
/**
 * Auto-appeals are counted in two separate numbers, the inherited `totalAutoAppealed` and
 * `totalAutoAppealReceived`, and both are required.
 */
const formStatsSchema = lazy(() =>
  totals.extend({
    pendingApplicationsByWeek: z.array(z.object({ week: z.string(), count: z.number() })),
    totalAutoAppealReceived: z.number(),
  }),
);

/**
 * Both filters may be left out, so `{}` is a valid query. Zod drops unknown keys from an object,
 * so a `district` sent to the district-wise bifurcation, which uses this schema unextended, has no
 * effect.
 */
const typeOfService = lazy(() =>
  z.object({ service: z.string().optional(), applicationType: applicationTypeSchema.optional() }),
);
const typeOfDistrictService = lazy(() => typeOfService.extend({ district: z.string().optional() }));
/**
 * Online creation takes just these two required fields. Offline creation extends them with place
 * fields that may each be absent or null.
 */
const newForm = lazy(() => z.object({ serviceSlug: z.string(), isApplyingForTatkal: z.boolean() }));
/**
 * No default is set for `withValidation`, so a handler has to tell undefined apart from an
 * explicit choice itself.
 */
const changedValues = lazy(() => z.object({ formData: formValues, withValidation: z.boolean().optional() }));
/**
 * The comment is optional but the body is not: `{}` passes, while a request without a body fails.
 */
const decision = lazy(() => z.object({ comment: z.string().optional() }));
/**
 * The two reasons treat null differently: `{ rejectReason: null }` passes because of `nullish`,
 * but `{ remarksReason: null }` fails because that field may only be absent.
 */
const rejection = lazy(() => decision.extend({ rejectReason: option.nullish(), remarksReason: z.string().optional() }));
const success = lazy(() => z.object({ success: z.boolean() }));

/**
 * Some paths overlap: `/stats` also fits `/:formId`, and `/police/forms` also fits
 * `/:slug/:registrationNumber`, so matching has to prefer fixed segments to parameters. In the
 * query of `getForm`, `published` stays text, and since 'false' is a truthy string a handler must
 * compare it rather than test it. In `getForms`, `limit` is coerced: '20' becomes 20, '0' is
 * refused by the minimum of 1, and an absent limit stays undefined.
 */
export const form = router('/form', {
  getDistrictWiseFormSummary: get('/district-summary', () => ({
    query: typeOfDistrictService,
    responses: ok(districtFormSummarySchema),
  })),
  getServiceWiseApplicationBifurcation: get('/application-bifurcation', () => ({
    query: typeOfDistrictService,
    responses: ok(z.array(z.object({ service: z.string(), statuses: counts }))),
  })),
  getDistrictWiseApplicationBifurcation: get('/district-wise-application-bifurcation', () => ({
    query: typeOfService,
    responses: ok(z.array(z.object({ district: z.string(), statuses: counts }))),
  })),
  fetchApprovedFormsForWill: get('/will-approved-forms', () => ({ responses: ok(forms) })),
  fetchApprovedFormsByServices: get('/approved-forms', () => ({ responses: ok(z.object({ data: z.unknown() })) })),
  getForm: get('/:formId', () => ({
    query: z
      .object({ published: z.enum(['true', 'false']).optional(), submissionMode: submissionModeSchema.optional() })
      .optional(),
    responses: ok(formWithHistorySchema, 404, 403),
  })),
  getEncryptedForm: post('/encrypted', () => ({
    body: z.object({ encryptedForm: z.string() }),
    responses: ok(formSchema),
  })),
  getCitizenForm: get('/citizen-form/:formId', () => ({ responses: ok(formWithHistorySchema) })),
  getForms: get('/', () => ({
    query: z.object({
      status: z.enum(['DRAFT', 'COMPLETED', 'PENDING', 'REJECTED', 'CLARIFICATION']).optional(),
      stepStatus: stepStatusSchema.optional(),
      limit: z.coerce.number<string | number>().min(1).optional(),
      dashboardType: dashboardTypeSchema.optional(),
      pendingSinceWeek: z.string().optional(),
    }),
    responses: ok(z.array(formListSchema), 403),
  })),
  getDraftsCount: get('/count/drafts', () => ({ responses: ok(z.object({ count: z.number() })) })),
  createOnlineForm: post('/online', () => ({ body: newForm, responses: created(formSchema, 400) })),
  createOfflineForm: post('/offline', () => ({
    body: newForm.extend({
      tehsil: z.string().nullish(),
      cantonmentBoard: z.string().nullish(),
      gramPanchayat: z.string().nullish(),
      nagarNigam: z.string().nullish(),
      nagarPalika: z.string().nullish(),
      nagarPanchayat: z.string().nullish(),
    }),
    responses: created(formSchema),
  })),
  getOfflineForms: get('/offline-form/all', () => ({ responses: ok(forms) })),
  updateForm: post('/update/:formId', () => ({ body: changedValues, responses: ok(formSchema, 404, 403) })),
  updateOfflineForm: post('/offline-form/update/:formId', () => ({ body: changedValues, responses: ok(formSchema) })),
  approveForm: post('/approve/:formId', () => ({ body: decision, responses: ok(formSchema) })),
  disapproveForm: post('/disapprove/:formId', () => ({ body: decision, responses: ok(formSchema, 404, 403) })),
  rejectForm: post('/reject/:formId', () => ({ body: rejection, responses: ok(formSchema) })),
  approveWithSignForm: post('/approve-with-sign/:formId', () => ({
    body: decision.extend({ signature: z.string(), publicKey: z.string(), subject: z.string() }),
    responses: ok(formSchema),
  })),
  rejectWithSignForm: post('/reject-with-sign/:formId', () => ({
    body: rejection.extend({ rejectSignature: z.string(), publicKey: z.string(), subject: z.string() }),
    responses: ok(formSchema),
  })),
  getStats: get('/stats', () => ({
    query: z.object({ dashboardType: dashboardTypeSchema.optional() }),
    responses: ok(formStatsSchema, 403, 404),
  })),
  deleteForm: del('/delete/:formId', () => ({ responses: ok(success, 404, 403) })),
  bulkDeleteForms: del('/delete', () => ({
    body: z.object({ formIds: z.array(z.string()) }),
    responses: ok(success, 403, 404),
  })),
  createUpdationForm: post('/updation-form/create/:formId', () => ({
    responses: ok(z.object({ formId: z.string() }), 400, 403, 404),
  })),
  updateUpdationForm: post('/updation-form/update/:formId', () => ({
    body: z.object({ formData: formValues }),
    responses: ok(success, 403, 404),
  })),
  getUpdationForms: get('/updation-form/all', () => ({ responses: ok(forms) })),
  getUpdationTimeline: get('/updation-form/timeline/:registrationNumber', () => ({
    responses: ok(
      z.object({ service: formServiceSchema, timeline: z.array(z.tuple([timelineForm, timelineForm])) }),
      404,
    ),
  })),
  getFormDataByRegistrationNumber: get('/:slug/:registrationNumber', () => ({ responses: ok(formValues, 400, 404) })),
  getAppealForms: get('/appeal/forms', () => ({ responses: ok(forms, 403) })),
  submitForm: post('/submit/:formId', () => ({ responses: ok(formSchema) })),
  getPoliceJurisdictionForms: get('/police/forms', () => ({
    query: z.object({ status: jurisdictionStatus.optional() }),
    responses: ok(forms),
  })),
  getOfficerMonitoringForms: get('/officer-monitoring-forms', () => ({
    query: z.object({
      status: z.enum([...jurisdictionStatus.options, 'AUTO_APPEAL', 'ALL']).optional(),
      district: z.string().optional(),
    }),
    responses: ok(z.array(officerMonitoringFormSchema)),
  })),
  getPoliceJurisdictionApplicationStats: get('/police/application-stats', () => ({
    responses: ok(
      z.object({
        totalApplication: z.number(),
        totalCompleted: z.number(),
        totalRejected: z.number(),
        totalPending: z.number(),
        totalClarification: z.number(),
      }),
    ),
  })),
  getEligibleTransferForms: get('/eligible-for-transfer', () => ({ responses: ok(z.array(eligibleTransferForms)) })),
  getIsApplicationEligibleForTransfer: get('/is-eligible-for-transfer/:applicationId', () => ({
    responses: ok(z.object({ isEligible: z.boolean() })),
  })),
  getPatwariJurisdictionForms: get('/patwari/forms', () => ({ responses: ok(forms, 403) })),
});
