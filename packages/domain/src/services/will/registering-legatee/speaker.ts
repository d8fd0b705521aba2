import { type IdentityIds, identified } from '../../../form-kit/ekyc.ts';
import { checkbox, type Field } from '../../../form-kit/fields.ts';
import { amend, type Difference } from '../../../form-kit/revise.ts';
import { CONSENT } from '../party/consent.ts';

export const consent = (id: string, name: string, party: string): Field =>
  checkbox(id, name, CONSENT, { needed: `Please check Consent of ${party} for Using Aadhaar` });

/** What is recorded of whoever speaks for the legatee, of any kind, and the photos. */
const given = ['designatedPartyLegateeWillDeclarationKyc', 'individualLegateePhoto', 'authorisedPersonPhoto'];

/** Who registers the will for a legatee, as the e-KYC tells. */
export const speaker = (ids: IdentityIds, differences: Partial<Record<keyof IdentityIds, Difference>>): Field[] => {
  const asked = {
    aadhaarNumber: { name: 'Aadhaar Number', needed: 'Aadhaar Number is required' },
    name: { name: 'Name', needed: 'Name is required' },
    birthDate: { needed: 'Date of Birth is required' },
    age: { needed: 'Age is required' },
    gender: { needed: 'Gender is required' },
    address: { needed: 'Full Address as per Aadhaar is required' },
  };
  return amend(identified(ids, '', asked, { given }), ids, differences);
};
