import type { Subform } from '../form-kit/fields.ts';
import { serviceForm } from '../form-kit/service-form.ts';
import type { FormValues } from '../form-model/types.ts';

/** Some subforms as a service of their own. */
export const serviceOf = (subforms: Subform[], defaults?: FormValues) =>
  serviceForm(() => ({
    subforms,
    steps: [{ id: 'only', name: 'Only step', subforms: subforms.map(({ id }) => id) }],
    defaults,
  }))();
