import type { Condition } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { amend, type Differences } from '../../form-kit/revise.ts';
import type { ServiceForm } from '../../form-kit/service-form.ts';

interface Part {
  subforms: Subform[];
  /** The step is called as its first subform, and described by its name, unless it says otherwise. */
  name?: string;
  description?: string;
  when?: Condition;
}

/** A form by its steps' ids, with what differs in the fields that it shares with another form. */
export const inSteps = (
  parts: Record<string, Part>,
  differences: Differences = {},
): Pick<ServiceForm, 'subforms' | 'steps'> => ({
  subforms: Object.values(parts)
    .flatMap(({ subforms }) => subforms)
    .map((subform) => ({ ...subform, fields: amend(subform.fields, differences) })),
  steps: Object.entries(parts).map(([id, { subforms, name = subforms[0]!.name, description = name, when }]) => ({
    id,
    name,
    description,
    subforms: subforms.map((subform) => subform.id),
    when,
  })),
});
