/*
 * Handles a citizen's applications from draft through submission to later corrections. Handlers
 * that change an existing one first fetch it through a lookup that tests owner, status and lock.
 * Submitting and correcting then wait for a check of the data before anything is stored, so a
 * failed check leaves the application as it was.
 */
import { check, correct, Refusal } from '@hvn/domain/server';
import { type Application, moveTo, newApplication, refuseLocked, whileLocked } from '../applications.ts';
import type { User } from '../data/people.ts';
import type { UserHandlers } from '../handler.ts';
import { newId } from '../secrets.ts';
import { knownOf, type State } from '../state.ts';

interface Asked {
  params: { formId: string };
  state: State;
  user: User;
}

/** The citizen's own application; one that is to be changed, in this status. */
function find({ params, state, user }: Asked, status?: Application['status']): Application {
  // Another citizen's application is answered like a missing one, with 404.
  const found = state.applications.find(({ id, createdBy }) => id === params.formId && createdBy.id === user.id);
  if (!found) throw new Refusal(404, 'There is no such application');
  if (status && found.status !== status) throw new Refusal(403, 'This application can no longer be changed');
  // Plain reads pass no status and so skip the lock; changes don't.
  if (status) refuseLocked(found);
  return found;
}

const ofUser = ({ state, user }: Pick<Asked, 'state' | 'user'>, status?: Application['status']) =>
  state.applications.filter((each) => each.createdBy.id === user.id && (!status || each.status === status));

/** Who asks for a marriage can't know whether it was registered here or under another Act, and acknowledged. */
const isAskedAs = (asked: string, slug: string) =>
  slug === asked ||
  (asked === 'application-for-registration-of-marriage' && slug === 'acknowledgement-of-registered-marriage');

export const form: UserHandlers<'form'> = {
  getForm: (asked) => find(asked),
  getCitizenForm: (asked) => find(asked),
  // Without a limit, slice returns the whole list.
  getForms: ({ query, ...asked }) => ofUser(asked, query.status).slice(0, query.limit),
  getDraftsCount: (asked) => ({ count: ofUser(asked, 'DRAFT').length }),
  getUpdationForms: (asked) => ofUser(asked, 'UPDATION'),

  createOnlineForm({ body, state, user }) {
    const application = newApplication(body.serviceSlug, user, body.isApplyingForTatkal);
    // Put in front to keep the newest first.
    state.applications.unshift(application);
    return application;
  },

  // The form data is replaced as a whole, not merged, and without a check, so a draft may be
  // incomplete.
  updateForm: ({ body, ...asked }) =>
    Object.assign(find(asked, 'DRAFT'), { formData: body.formData, updatedAt: new Date().toISOString() }),

  async submitForm(asked) {
    const application = find(asked, 'DRAFT');
    const { service, formData } = application;
    // Other requests can run during this wait, so it is wrapped in whileLocked.
    application.formData = await whileLocked(application, () => check(service.slug, formData, knownOf(asked)));
    moveTo(application, 'PENDING');
    // Must follow moveTo, because the metadata reads the application number of the submitted form.
    asked.state.notifications.unshift({
      type: 'APPLICATION_PUBLISHED',
      id: newId(),
      receiverId: asked.user.id,
      readAt: null,
      metadata: {
        formId: application.id,
        applicationId: application.applicationId!,
        serviceName: application.service.nameEnglish,
      },
    });
    return application;
  },

  async updateUpdationForm({ body, ...asked }) {
    const application = find(asked, 'UPDATION');
    const { service, formData } = application;
    const corrected = await whileLocked(application, () =>
      correct(service.slug, formData, body.formData, knownOf(asked)),
    );
    const now = new Date().toISOString();
    // The history keeps the data from before and after; "formData" still holds the old object,
    // since the application gets the corrected one only afterwards.
    application.formUpdationHistory.push({
      id: newId(),
      formId: application.id,
      createdAt: now,
      updatedAt: now,
      previousFormData: formData,
      updatedFormData: corrected,
    });
    application.formData = corrected;
    moveTo(application, 'UPDATED', now);
    return { success: true };
  },

  // Compares the registration number if there is one and the application number otherwise, so a
  // registered application isn't found by its application number. The search isn't limited to the
  // user's own applications.
  getFormDataByRegistrationNumber({ params, state }) {
    // Nobody registers here what is sent: until then its application number finds it.
    const found = state.applications.find(
      ({ service, registrationNumber, applicationId }) =>
        isAskedAs(params.slug, service.slug) && (registrationNumber ?? applicationId) === params.registrationNumber,
    );
    if (!found) throw new Refusal(404, 'Nothing is registered under this number');
    return found.formData;
  },
};
