/*
 * Builds four fields from the ids it is given: a select for the kind of guardian, then the names
 * that belong to each kind. All the names hang on the select, both through their conditions and
 * through its change handler, which takes the three name ids.
 */
import { is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';

/** A party's parents, or their legal guardians. */
export function guardians(kind: string, mother: string, father: string, guardian: string): Field[] {
  // Shared by both parents' fields, so the two appear together. The guardian's field accepts the
  // plural 'legal-guardians' as well, though the select offers only 'legal-guardian'.
  const hasParents = is(kind, 'parents');
  return [
    select(
      kind,
      'Select Guardian type',
      { parents: 'Parents', 'legal-guardian': 'Legal Guardian' },
      { colSpan: 6, onChange: clears(mother, father, guardian) },
    ),
    text(mother, "Mother's Name", { when: hasParents, colSpan: 6 }),
    text(father, "Father's Name", { when: hasParents, colSpan: 6 }),
    text(guardian, "Legal Guardian's Name", {
      when: is(kind, 'legal-guardian', 'legal-guardians'),
      colSpan: 6,
      multiple: true,
    }),
  ];
}
