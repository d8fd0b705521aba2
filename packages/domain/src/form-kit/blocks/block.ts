import type { Field } from '../fields.ts';
import type { Rule } from '../rules.ts';

/** Fields that belong together, with what they demand. */
export interface Block {
  fields: Field[];
  rules: Rule[];
}
