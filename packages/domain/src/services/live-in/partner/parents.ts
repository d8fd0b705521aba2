import { entries, type Field, heading, type Subform, text } from '../../../form-kit/fields.ts';
import { amend, onlyWhen } from '../../../form-kit/revise.ts';
import { hasGuardians } from './guardians.ts';
import { man } from './man.ts';
import type { Partner } from './partner.ts';
import { woman } from './woman.ts';

/** How to reach the parents or legal guardians of a partner. */
function parents(partner: Partner): Field[] {
  const { parents: ids, name } = partner;
  const parent = [
    heading(ids.heading, `${name}'s Parents' Details`),
    text(ids.name, 'Name of Mother/Father', {
      colSpan: 6,
      placeholder: 'Name of mother/father',
      needed: 'Please enter the  name of parent',
    }),
    text(ids.mobileNumber, 'Mobile Number of Mother/Father (linked with Aadhaar)', {
      colSpan: 6,
      maxLength: 10,
      placeholder: 'Mobile Number of mother/father',
      needed: 'Please enter the mobile number of parent',
    }),
    text(ids.address, "Mother/Father's Address", {
      placeholder: 'Mother/Father Address',
      needed: 'Please enter the address of parent',
    }),
    text(ids.email, 'E-mail Id of Mother/Father', {
      colSpan: 6,
      placeholder: 'E-mail Id of mother/father',
      optional: true,
    }),
  ];
  const guardian = [
    text(ids.guardianName, 'Name of the Legal Guardian', { needed: 'Please enter the name of guardian' }),
    text(ids.guardianMobileNumber, "Legal Guardian's Mobile Number (linked with Aadhaar)", {
      maxLength: 10,
      placeholder: 'Mobile Number of the Legal Guardian',
      needed: 'Please enter the mobile number of guardian',
    }),
    text(ids.guardianAddress, "Legal Guardian's Full Address", {
      placeholder: 'Full Address of the Legal Guardian',
      needed: 'Please enter the address of guardian',
    }),
    text(ids.guardianEmail, 'Legal Guardian E-mail Id', {
      placeholder: 'E-mail Id of the Legal Guardian',
      optional: true,
    }),
  ];
  return [
    // The guardians' names have the ids of those on the partner's page, where they are asked in other words.
    ...onlyWhen(hasGuardians(partner, 'parents'), amend(parent, partner.differences)),
    ...onlyWhen(hasGuardians(partner, 'legal-guardian'), [
      heading(ids.guardianHeading, `${name}'s Guardians' Details`),
      entries(ids.guardians, `${name}'s Guardians' Details`, guardian, {
        isNameHidden: true,
        needed: 'Please enter the guardian details',
      }),
    ]),
  ];
}

export const parentsOfPartners = (): Subform => ({
  id: 'parents-guardian-details',
  name: 'Parents/Guardian Details',
  fields: [...parents(woman), ...parents(man)],
});
