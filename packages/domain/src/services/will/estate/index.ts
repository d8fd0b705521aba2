import { z } from 'zod';
import type { Subform } from '../../../form-kit/compile.ts';
import { never } from '../../../form-kit/conditions.ts';
import { ids } from '../../../form-kit/ids.ts';
import { alike, amend } from '../../../form-kit/revise.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { dateTimeText } from '../../../records/values.ts';
import { immovableProperty } from './immovable/immovable.ts';

export { movableEstate } from './movable/movable.ts';
export { othersEstate } from './others.ts';

/** Wards are chosen from a list. */
export function immovableEstate(): Subform {
  const subform = immovableProperty();
  const typedWards = ids`
    residentialPropertyWardNumber residentialPropertyMunicipalWardNumber
    commercialEstatePersonalWardNumber commercialEstatePersonalMunicipalWardNumber
    commercialEstatePropritorshipWardNumber commercialEstatePropritorshipMunicipalWardNumber
    agricultureEstateWardNumber agricultureEstateMunicipalWardNumber
    immovableOtherEstateWardNumber immovableOtherEstateMunicipalWardNumber`;
  const labelled = { name: 'Municipal Ward Number test', placeholder: 'Municipal Ward Number', when: never };
  return {
    ...subform,
    fields: amend(subform.fields, {
      ...alike(typedWards, { when: never }),
      residentialPropertyMunicipalWardNumber: labelled,
    }),
  };
}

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
