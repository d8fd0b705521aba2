import { identified } from '../ekyc.ts';
import { file, text } from '../fields.ts';
import { amend, type Differences } from '../revise.ts';
import { relationship } from './relations.ts';

export type WitnessIds = Record<
  | ('aadhaarNumber' | 'name' | 'birthDate' | 'age' | 'gender' | 'address' | 'relation' | 'otherRelation')
  | ('mobileNumber' | 'email' | 'photo'),
  string
>;

/** What a witness agrees to before the e-KYC, in the service's own spelling. */
export const consentTo = (purpose: string) =>
  `I, hereby, give my cosent to the Governement of Veldoria to use my Aadhaar details to establish and authenticate my identity for the ${purpose}`;

/**
 * A witness of what a testator declares: identified by e-KYC, with how they know the testator. Another witness takes
 * along all of it, and the `testimony`, which are the consents and recordings around this block.
 */
export function witness(
  ids: WitnessIds,
  person: string,
  testimony: string[],
  differences: Differences<keyof WitnessIds>,
) {
  const given = [ids.relation, ids.otherRelation, ids.mobileNumber, ids.email, ids.photo, ...testimony];
  const fields = [
    ...identified(ids, person, {}, { given }),
    ...relationship(ids.relation, ids.otherRelation),
    text(ids.mobileNumber, 'Mobile No', { colSpan: 6, maxLength: 10 }),
    text(ids.email, 'E-mail Id', { colSpan: 6, optional: true }),
    file(ids.photo, `Photograph of ${person}`),
  ];
  return amend(fields, ids, differences);
}
