import { ids } from '../../form-kit/ids.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { option } from '../../records/values.ts';

export const formats: Formats = [
  // Answers that stored applications may hold although no field asks for them.
  [option, ids`areThereMultipleSpouse`],
];
