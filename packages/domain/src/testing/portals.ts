import { pathIn, valueAt, withValue } from '../form-model/paths.ts';
import type { EntryPath, FieldConfig, FormValues } from '../form-model/types.ts';
import { FormSession } from '../form-session/form-session.ts';

const resetsTo = (left: unknown) =>
  class extends FormSession {
    protected override reset() {
      return left;
    }
  };

const keepsEmptied = (left: unknown) =>
  class extends FormSession {
    protected override empty() {
      return left;
    }
  };

class WithoutUntouchedLists extends FormSession {
  protected override arrange(values: FormValues) {
    return values;
  }
}

class BeginsWithEmptyTexts extends FormSession {
  protected override begin(fields: FieldConfig[]): FormValues {
    return Object.fromEntries(
      fields.flatMap(({ id, type, multiple }) => (type === 'string' && !multiple ? [[id, '']] : [])),
    );
  }
}

class RunsHandlersOfWrittenFields extends FormSession {
  protected override wrote(path: string) {
    const { config, entry } = this.field(path) ?? {};
    config?.onChange?.(this.operations, entry);
  }
}

class DropsHiddenAnswers extends FormSession {
  override get steps() {
    this.#drop();
    return super.steps;
  }

  #drop() {
    const { subforms, steps } = this.service.formConfig;
    for (const { id, fields, hidden } of subforms) {
      const isInStep = steps.some((step) => step.subforms.includes(id) && !step.hidden?.(this.values));
      this.#dropIn(fields, !isInStep || hidden?.(this.values) === true);
    }
  }

  #dropIn(fields: FieldConfig[], isAroundHidden: boolean, entry?: EntryPath) {
    for (const { id, hidden, fields: inner = [], multiple } of fields) {
      const path = pathIn(entry, id);
      const answer = valueAt(this.values, path);
      if (answer === undefined) continue;
      const isHidden = isAroundHidden || (typeof hidden === 'function' ? hidden(this.values, entry) : hidden === true);
      if (isHidden) this.values = withValue(this.values, path, undefined);
      else if (multiple) for (const at of (answer as unknown[]).keys()) this.#dropIn(inner, false, `${path}.${at}`);
    }
  }
}

/** What portals may do otherwise, where it is left to them. */
export const PORTALS: Record<string, typeof FormSession> = {
  'does the usual': FormSession,
  'resets to ""': resetsTo(''),
  'resets to null': resetsTo(null),
  'resets to nothing': resetsTo(undefined),
  'keeps emptied answers as ""': keepsEmptied(''),
  'keeps emptied answers as null': keepsEmptied(null),
  'leaves out untouched lists': WithoutUntouchedLists,
  'begins with empty texts': BeginsWithEmptyTexts,
  'runs the handlers of written fields': RunsHandlersOfWrittenFields,
  'drops hidden answers': DropsHiddenAnswers,
};
