import { type FormValues, type ServiceConfig, serviceConfigs, updationServiceConfigs } from '@hvn/domain';
import type { ApiClient } from '@hvn/domain/contract';

type Call = (api: ApiClient, formId: string, formData: FormValues) => Promise<{ status: number; body: unknown }>;

/** What an officer asks about a field. */
export interface Question {
  fieldId: string;
  comment?: string | null;
  document?: string;
}

/** Why a person opens an application, and what becomes of the answers. */
export interface Way {
  services: Partial<Record<string, ServiceConfig>>;
  /** In any other status the application is only shown. */
  statuses: string[];
  questions?(api: ApiClient, formId: string): Promise<Question[]>;
  /** Keeps the answers after each change. */
  keep?: Call;
  finish: Call;
  button: string;
  done: string;
}

const keepDraft: Call = (api, formId, formData) => api.form.updateForm({ params: { formId }, body: { formData } });

/** By the first part of the page's address. */
export const WAYS: Record<string, Way> = {
  form: {
    services: serviceConfigs,
    statuses: ['DRAFT'],
    keep: keepDraft,
    async finish(api, formId, formData) {
      const kept = await keepDraft(api, formId, formData);
      return kept.status === 200 ? api.form.submitForm({ params: { formId } }) : kept;
    },
    button: 'Submit application',
    done: 'Your application has been submitted',
  },
  'form/update': {
    services: updationServiceConfigs,
    statuses: ['UPDATION'],
    finish: (api, formId, formData) => api.form.updateUpdationForm({ params: { formId }, body: { formData } }),
    button: 'Send changes',
    done: 'Your changes have been sent',
  },
  'form/clarification': {
    services: serviceConfigs,
    statuses: ['CLARIFICATION', 'APPEAL_CLARIFICATION'],
    async questions(api, formId) {
      const { body } = await api.clarification.fetchLatestClarificationByFormId({ params: { formId } });
      return (body as { clarificationFields: Question[] } | undefined)?.clarificationFields ?? [];
    },
    finish: (api, formId, updatedFormData) =>
      api.clarification.updateClarification({ params: { formId }, body: { updatedFormData } }),
    button: 'Send answer',
    done: 'Your answer has been sent',
  },
};
