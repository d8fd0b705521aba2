import { createFormConfig, createSubformConfig } from '../form-model/create.ts';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import { changesOf } from './change.ts';
import { compileSubform } from './compile.ts';
import { demandsOf } from './demands.ts';
import type { Layout } from './layout.ts';
import { once } from './once.ts';
import type { Rule } from './rules.ts';
import { type Answers, answersSchema } from './schema.ts';
import { scopeAt } from './scope.ts';
import { validation } from './validation.ts';

export interface ServiceForm extends Layout, Answers {
  /** What must hold besides the demands of the fields. */
  rules?: Rule[];
  defaults?: FormValues;
}

/** A form that is built when it is first asked for: there are many, and a person fills in one. */
export const serviceForm = (declare: () => ServiceForm): (() => ServiceConfig) =>
  once(() => {
    const { rules = [], defaults, ...form } = declare();
    const answers = answersSchema(form, form);
    const schema = validation(answers, form, [demandsOf(form), ...rules]);

    const change = changesOf(form, answers, defaults);
    return createFormConfig(
      schema,
      {
        subforms: form.subforms.map((subform) => createSubformConfig(schema, compileSubform(subform, change))),
        steps: form.steps.map(({ id, name, description, subforms, when }) => ({
          id,
          name: { en: name },
          ...(description !== undefined && { description: { en: description } }),
          subforms,
          ...(when && { hidden: (values) => !when(scopeAt(values)) }),
        })),
      },
      defaults,
    );
  });
