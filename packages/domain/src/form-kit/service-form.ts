import { createFormConfig, createSubformConfig } from '../form-model/create.ts';
import { partsOf, valueAt } from '../form-model/paths.ts';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import { compileSubform } from './compile.ts';
import type { Condition } from './conditions.ts';
import { type Subform, withInner } from './fields.ts';
import { once } from './once.ts';
import type { Rule } from './rules.ts';
import { type Answers, answersSchema } from './schema.ts';
import { scopeAt } from './scope.ts';

export interface Step {
  id: string;
  name: string;
  description?: string;
  subforms: string[];
  when?: Condition;
}

export interface ServiceForm extends Answers {
  subforms: Subform[];
  steps: Step[];
  /** What is asked of answers that are all of the right kind, in this order. */
  asks?: Rule[];
  defaults?: FormValues;
}

/** No person's application has so many: whoever sends one learns no more of it. */
const MOST_ISSUES = 1000;

/**
 * Tells of a path whether nobody could mend what is wrong there: a verified e-KYC or a fetched record has left it empty,
 * for it knows no gender or birth date of some people, or has told a text in a spelling of its own.
 */
function excusedIn(subforms: Subform[]) {
  const fields = withInner(subforms.flatMap(({ fields }) => fields));
  const conditions = new Map(fields.flatMap(({ id, told }) => (told ? [[id, told]] : [])));
  return (values: FormValues, path: string, isSpelling = false) => {
    const [entry, id] = partsOf(path);
    const answer = valueAt(values, path);
    return (isSpelling || answer === '' || answer === null) && conditions.get(id)?.(scopeAt(values, entry)) === true;
  };
}

/** A form that is built when it is first asked for: there are many, and a person fills in one. */
export const serviceForm = (declare: () => ServiceForm): (() => ServiceConfig) =>
  once(() => {
    const { subforms, steps, asks = [], defaults, ...answers } = declare();
    const isExcused = excusedIn(subforms);
    const schema = answersSchema(subforms, answers)
      // Also while later answers are missing: nobody could mend it on the way.
      .superRefine(
        (values, { issues }) => {
          const isLeft = ({ path = [], origin }: (typeof issues)[number]) =>
            !isExcused(values, path.join('.'), origin === 'string');
          issues.splice(0, Infinity, ...issues.filter(isLeft));
        },
        { when: () => true },
      )
      .superRefine((values, context) => {
        for (const rule of asks) {
          rule(scopeAt(values), (at, message) => {
            const path = [at].flat();
            if (context.issues.length < MOST_ISSUES && !isExcused(values, path.join('.'))) {
              context.addIssue({ code: 'custom', message, path });
            }
          });
        }
      });
    return createFormConfig(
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
  });
