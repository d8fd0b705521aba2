import { type IdentityIds, identified } from '../../../form-kit/ekyc.ts';
import { checkbox, type Field } from '../../../form-kit/fields.ts';
import { amend, type Difference } from '../../../form-kit/revise.ts';
import { CONSENT } from '../party/consent.ts';

/** What is recorded of whoever speaks for the legatee, of any kind, and the photos. */
const RECORDED = ['designatedPartyLegateeWillDeclarationKyc', 'individualLegateePhoto', 'authorisedPersonPhoto'];

interface Speaker {
  ids: IdentityIds & { consent: string };
  consent: string;
  /** For whom they speak, as the consent's message names them. */
  party: string;
  /** What else is given in the speaker's name. */
  given?: string[];
  differences: Partial<Record<keyof IdentityIds, Difference>>;
}

/** Who registers the will for a legatee, as the e-KYC tells. */
export const speaker = ({ ids, consent, party, given = [], differences }: Speaker): Field[] => {
  const asked = {
    aadhaarNumber: { name: 'Aadhaar Number', needed: 'Aadhaar Number is required' },
    name: { name: 'Name', needed: 'Name is required' },
    birthDate: { needed: 'Date of Birth is required' },
    age: { needed: 'Age is required' },
    gender: { needed: 'Gender is required' },
    address: { needed: 'Full Address as per Aadhaar is required' },
  };
  return [
    checkbox(ids.consent, consent, CONSENT, { needed: `Please check Consent of ${party} for Using Aadhaar` }),
    ...amend(identified(ids, '', asked, { given: [ids.consent, ...given, ...RECORDED] }), ids, differences),
  ];
};
