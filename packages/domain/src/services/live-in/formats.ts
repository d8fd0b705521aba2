import { z } from 'zod';
import type { Subform } from '../../form-kit/compile.ts';
import type { Field } from '../../form-kit/field.ts';
import { digits, startsWithoutSpace } from '../../form-kit/formats.ts';
import type { Formats } from '../../form-kit/schema.ts';

export const mobileNumber = digits.length(10, 'Mobile number must be 10 digits');
export const email = z.email('Invalid email address');

const textsIn = (fields: Field[]): string[] =>
  fields.flatMap(({ id, type, disabled, fields = [] }) =>
    type === 'string' && disabled !== true ? id : textsIn(fields),
  );

/** What is typed begins with something; what a register has filled in nobody could mend. */
export const typedTexts = (subforms: Subform[]): Formats => [
  [startsWithoutSpace, textsIn(subforms.flatMap(({ fields }) => fields))],
];
