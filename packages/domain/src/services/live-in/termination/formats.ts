import { z } from 'zod';
import { digits } from '../../../form-kit/formats.ts';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { option } from '../../../records/values.ts';
import { email } from '../formats.ts';

/** What the answers may hold beyond their field's type. What the registration told is taken as it was. */
export const formats = (): Formats => [
  [z.boolean(), ids`womanTerminatioAadhaarConsent manTerminationAadhaarConsent`],
  [
    digits,
    ids`
      womanOtherNumber manOtherNumber womanPermanentVDPinCode manPermanentVDPinCode intendedSharedHouseVDPinCode`,
  ],
  [email, ids`womanMailId manMailId`],

  // What the registration told and no field shows: the ages at that time, and wards from a list.
  [z.number(), ids`womanAge manAge`],
  [
    option,
    ids`
      womanPermanentVdWard womanPermanentVdCantonmentBoard manPermanentVdWard manPermanentVdCantonmentBoard
      intendedSharedHouseVdWard intendedSharedHouseVdCantonmentBoard`,
  ],
];
