import type { Subform } from '../../form-kit/compile.ts';
import type { Condition } from '../../form-kit/conditions.ts';
import type { Layout } from '../../form-kit/layout.ts';

export interface Part {
  subforms: Subform[];
  /** The step is called as its first subform, and described by its name, unless it says otherwise. */
  name?: string;
  description?: string;
  when?: Condition;
}

/** A form by its steps' ids. */
export const inSteps = (parts: Record<string, Part>): Layout => ({
  subforms: Object.values(parts).flatMap(({ subforms }) => subforms),
  steps: Object.entries(parts).map(([id, { subforms, name = subforms[0]!.name, description = name, when }]) => ({
    id,
    name,
    description,
    subforms: subforms.map((subform) => subform.id),
    when,
  })),
});
