import type { Field } from '../form-kit/fields.ts';
import { type ServiceForm, serviceForm } from '../form-kit/service-form.ts';

/** Some fields as a service of their own. */
export const serviceOf = (fields: Field[], more: Partial<ServiceForm> = {}) =>
  serviceForm(() => ({
    subforms: [{ id: 'only', name: 'Only subform', fields }],
    steps: [{ id: 'only', name: 'Only step', subforms: ['only'] }],
    ...more,
  }))();
