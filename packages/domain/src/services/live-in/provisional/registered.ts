import { all, always, has } from '../../../form-kit/conditions.ts';
import { choices, type Field, type Subform } from '../../../form-kit/fields.ts';
import { alike, amend } from '../../../form-kit/revise.ts';
import { details } from '../partner/details.ts';
import type { Partner } from '../partner/partner.ts';
import { readOnly, registeredIdentity } from '../registered-statement.ts';
import { registration } from '../statement/registration.ts';
import { residencies } from './residency.ts';

const LOCATIONS = {
  'within-vd': 'Partners in a live-in relationship within the territory of Veldoria',
  'outside-vd':
    'Resident(s) of Veldoria in a live-in relationship outside the territory of Veldoria within the territory of Bharat',
};

/** How the statement was registered. */
export function registeredDetails(): Subform {
  const asked = registration().fields;
  const of = (...ids: string[]) => asked.filter(({ id }) => ids.includes(id));
  const fields = [
    ...of('liveInStatus', 'registrationType', 'partnerResidentOfWithinVeldoria', 'partnerResidentOfOutsideVeldoria'),
    ...residencies(),
    ...of(
      'intendSharedHouseOwnershipStatus',
      'intendedPlaceVDSelectDistrict',
      'intendedPlaceVDSubDivision',
      'registrarSelection',
    ),
  ];
  return {
    id: 'registration-details',
    name: 'Provisional Registration Details',
    fields: amend(readOnly(fields, ['womanUploadOtherEmployementProof', 'womanResidencyTenantActionButton']), {
      // A failed look-up would be told at a number that doesn't show.
      womanResidencyTenantActionButton: ({ when = always }) => ({
        when: all(when, has('womanResidencyTenantVerificationNumber')),
      }),
      womanResidencyPassportExtracts: { name: 'Upload Relevant extracts of Passport ' },
      liveInSelectPermanentResidencyWomanProofOfScheme: { name: 'Select Proof of Residency' },
      registrationType: { name: 'Select the registration type', options: choices(LOCATIONS) },
    }),
  };
}

/** What the statement told of a partner; how the age is proven can be made good. */
export function registeredPartner(partner: Partner, age: string): Field[] {
  const { name, ageProof, guardians, nationality, previousStatus, contacts } = partner;
  const shown = [ageProof, guardians, nationality, { previousStatus }, contacts].flatMap((ids) => Object.values(ids));
  const open = [
    ageProof.birthProof,
    ageProof.number,
    ageProof.button,
    ageProof.upload,
    contacts.otherNumber,
    contacts.email,
  ];
  const fields = amend(
    details(partner).filter(({ id }) => shown.includes(id)),
    {
      ...alike(open, { needed: undefined }),
      ...alike([contacts.otherNumber, contacts.email], ({ name }) => ({ placeholder: name })),
      womanPreviousRelationshipStatus: { colSpan: undefined },
      // Whatever the age is today, the family shows as it was registered.
      ...alike([guardians.typeAbove, guardians.typeBelow], { when: undefined }),
      [guardians.listAbove]: { name: `Guardian Details for ${name} Above 21 year old` },
      [guardians.listBelow]: { name: `Gaurdians Details for ${name} Below 21 year old` },
    },
  );
  return [...registeredIdentity(partner, age), ...readOnly(fields, open)];
}
