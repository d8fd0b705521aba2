/*
 * Varies how a form session behaves where portals may differ: each subclass overrides a single
 * member, such as what a reset or an emptied field leaves behind. The table at the end names them
 * by phrases that complete a sentence in failure messages. checkPeople picks by seed modulo the
 * table's length: with ten entries seed 1 gets the second and seed 10 the first, so reordering
 * them changes who meets which portal.
 */
import type { FieldConfig, FormValues } from '../form-model/types.ts';
import { FormSession } from '../form-session/form-session.ts';

const resetsTo = (left: unknown) =>
  class extends FormSession {
    protected override reset(initial: unknown) {
      // Only null and undefined give way to the portal's own value; an initial '', 0 or false
      // stays.
      return initial ?? left;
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
    // A path without a field gives an empty object here, so no handler runs.
    const { config, entry } = this.field(path) ?? {};
    config?.onChange?.(this.operations, entry);
  }
}

class DropsHiddenAnswers extends FormSession {
  override get steps() {
    // What shows again begins as the form did: nobody could answer a closed field.
    this.values = { ...this.service.defaultValues, ...this.answers };
    return super.steps;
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
