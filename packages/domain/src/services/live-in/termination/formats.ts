import { z } from 'zod';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { option } from '../../../records/values.ts';
import { childOfPartners } from '../statement/children.ts';
import { email } from '../statement/formats.ts';
import { unregisteredChild } from './children.ts';

/** What the answers may hold beyond their field's type. What the registration told is taken as it was. */
export const formats = (): Formats => [
  [z.boolean(), ids`womanTerminatioAadhaarConsent manTerminationAadhaarConsent`],
  [email, ids`womanMailId manMailId`],
  [z.string().max(6, 'Municipal ward number must be under 6 digit'), ids`intendedSharedHouseVdMunicipalWardNumber`],
  [z.any(), [...childOfPartners(), ...unregisteredChild()].map(({ id }) => id)],

  // What the registration told and no field shows: the ages at that time, and wards from a list.
  [z.number(), ids`womanAge manAge`],
  [
    option,
    ids`
      womanPermanentVdWard womanPermanentVdCantonmentBoard manPermanentVdWard manPermanentVdCantonmentBoard
      intendedSharedHouseVdWard intendedSharedHouseVdCantonmentBoard`,
  ],
];
