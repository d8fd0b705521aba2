/*
 * Lists a user's open clarifications and takes the answers to them. An answer is checked against
 * the service first; only then does the application move on and the clarification close.
 */
import { check, Refusal } from '@hvn/domain/server';
import { moveTo, whileLocked } from '../applications.ts';
import type { User } from '../data/people.ts';
import type { UserHandlers } from '../handler.ts';
import { knownOf, type State } from '../state.ts';

/**
 * Without a form id, the user's open clarifications for all forms are returned.
 */
const openFor = ({ state, user }: { state: State; user: User }, formId?: string) =>
  state.clarifications.filter(
    (each) => each.toUserId === user.id && !each.completed && (!formId || each.formId === formId),
  );

export const clarification: UserHandlers<'clarification'> = {
  getAllClarifications: (asked) => openFor(asked),
  getAllClarificationsByFormId: ({ params, ...asked }) => openFor(asked, params.formId),
  fetchLatestClarificationByFormId: ({ params, ...asked }) => openFor(asked, params.formId).at(-1),

  async updateClarification({ params, body, ...asked }) {
    const found = openFor(asked, params.formId).at(-1);
    const application = asked.state.applications.find(({ id }) => id === params.formId);
    if (!found || !application) throw new Refusal(404, 'Nothing is to be clarified here');
    const { service, formData: accepted } = application;
    // An answer without form data has the present data checked again.
    const updatedFormData = body.updatedFormData ?? accepted;
    const known = { ...knownOf(asked), accepted };
    // If the check throws, nothing has been stored yet and the clarification stays open.
    application.formData = await whileLocked(application, () => check(service.slug, updatedFormData, known));
    const now = new Date().toISOString();
    moveTo(application, application.status === 'APPEAL_CLARIFICATION' ? 'APPEAL_PENDING' : 'PENDING', now);
    // Changes the entry in the state itself, so openFor no longer finds it.
    return Object.assign(found, { updatedFormData, completed: true, completedAt: now, updatedAt: now });
  },
};
