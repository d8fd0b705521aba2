import { z } from 'zod';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { dateTimeText } from '../../../records/values.ts';

export { immovableEstate } from './immovable/immovable.ts';
export { movableEstate } from './movable/movable.ts';
export { othersEstate } from './others.ts';
export { testatorsEstate } from './testators/testators.ts';

/** What the answers about the estate may hold beyond their fields' types. */
export const estateFormats = (): Formats => [
  [
    z
      .number()
      .refine((typed) => String(typed).length === 10, 'Mobile Number must be exactly 10 digits')
      .positive('Mobile Number is required!'),
    ids`companySharesContactNumber`,
  ],
  [dateTimeText, ids`royaltiesCreationYear`],
];
