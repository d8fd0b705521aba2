import { type Field, type More, text } from '../../../form-kit/fields.ts';

/** Short texts, and how their subform asks for a missing one. */
export const askedWith =
  (wording: (what: string) => string) =>
  (id: string, name: string, what: string, more?: More): Field =>
    text(id, name, { colSpan: 6, needed: wording(what), ...more });
