import { identified } from '../ekyc.ts';
import { file, text } from '../fields.ts';
import { idsFor } from '../ids.ts';
import { amend, type Differences } from '../revise.ts';
import { relationship } from './relations.ts';

/** The ids of a witness, as words in this order. */
export const witnessIds = idsFor([
  ...(['aadhaarNumber', 'name', 'birthDate', 'age', 'gender', 'address'] as const),
  ...(['relation', 'otherRelation', 'mobileNumber', 'email', 'photo'] as const),
]);

/** What a witness agrees to before the e-KYC, in the service's own spelling. */
export const consentTo = (purpose: string) =>
  `I, hereby, give my cosent to the Governement of Veldoria to use my Aadhaar details to establish and authenticate my identity for the ${purpose}`;

/** A witness of what a testator declares: identified by e-KYC, with how they know the testator. */
export function witness(ids: ReturnType<typeof witnessIds>, person: string, differences: Differences) {
  const fields = [
    ...identified(ids, person),
    ...relationship(ids.relation, ids.otherRelation),
    text(ids.mobileNumber, 'Mobile No', { colSpan: 6, maxLength: 10 }),
    text(ids.email, 'E-mail Id', { colSpan: 6, optional: true }),
    file(ids.photo, `Photograph of ${person}`),
  ];
  return amend(fields, differences);
}
