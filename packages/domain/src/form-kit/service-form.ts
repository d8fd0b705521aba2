import { createFormConfig, createSubformConfig } from '../form-model/create.ts';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import { compileSubform, type Subform } from './compile.ts';
import type { Condition } from './conditions.ts';
import type { schemaOf } from './schema.ts';
import { scopeAt } from './scope.ts';

export interface Step {
  id: string;
  name: string;
  description?: string;
  subforms: string[];
  when?: Condition;
}

interface ServiceForm {
  subforms: Subform[];
  steps: Step[];
  schema: ReturnType<typeof schemaOf>;
  defaults?: FormValues;
}

export const serviceForm = ({ subforms, steps, schema, defaults }: ServiceForm): ServiceConfig =>
  createFormConfig(
    schema,
    {
      subforms: subforms.map((subform) => createSubformConfig(schema, compileSubform(subform))),
      steps: steps.map(({ id, name, description, subforms, when }) => ({
        id,
        name: { en: name },
        ...(description !== undefined && { description: { en: description } }),
        subforms,
        ...(when && { hidden: (values) => !when(scopeAt(values)) }),
      })),
    },
    defaults,
  );
