/*
 * Builds the fields for the person who acts for an organisation: a consent box, followed by the
 * identity fields that e-KYC deals with. The messages are written by role, such as age or gender,
 * and byId ties them to the caller's ids before identified receives them.
 */
import { type IdentityIds, identified } from '../../../form-kit/ekyc.ts';
import type { Field } from '../../../form-kit/field.ts';
import { checkbox } from '../../../form-kit/fields.ts';
import { byId } from '../../../form-kit/ids.ts';
import { CONSENT } from '../party/consent.ts';

/**
 * Only the wordings that differ between organisations are asked for; the rest are fixed below.
 */
interface Head {
  ids: IdentityIds;
  /**
   * The order counts: id, label, then the message.
   */
  consent: [id: string, name: string, needed: string];
  /**
   * The label of the Aadhaar number's field, not a number.
   */
  number: string;
  /**
   * The label of the name's field, not a person's name.
   */
  name: string;
  /** What is said of a missing name. */
  needed: string;
}

/** Who acts for an organisation: the consent, and what the e-KYC tells. */
export const head = ({ ids, consent: [id, title, asked], number, name, needed }: Head): Field[] => [
  checkbox(id, title, CONSENT, { needed: asked }),
  ...identified(
    ids,
    'Head',
    byId(ids, {
      aadhaarNumber: { name: number, needed: 'Aadhaar Number is required' },
      name: { name, needed },
      birthDate: { needed: 'Date of Birth is required' },
      age: { needed: 'Age is required' },
      gender: { needed: 'Gender is required' },
      address: { needed: 'Full Address as per Aadhaar is required' },
    }),
  ),
];
