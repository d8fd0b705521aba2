import { is } from '../../../form-kit/conditions.ts';
import { type Field, file, select, text } from '../../../form-kit/fields.ts';
import { lookup } from '../../../form-kit/lookup.ts';
import { tenants } from '../../../form-kit/registries.ts';
import { askedWhen } from '../../../form-kit/revise.ts';
import { bill, PARTNERS, type Question } from './ownership.ts';

/** The ids of what the police know of a tenancy. */
export type TenancyIds = Record<
  'owner' | 'ownerNumber' | 'address' | 'tenant' | 'relative' | 'relation' | 'purpose' | 'status',
  string
>;

interface Tenancy {
  mode: Question;
  number: Question;
  button: string;
  found: TenancyIds;
  certificate: Question;
  /** The values of the two modes. */
  byNumber?: string;
  byUpload?: string;
}

/** How a tenancy is proven: by its number in the police's register, or by its certificate. */
export function tenancy({ mode, number, button, found, certificate, ...values }: Tenancy): Field[] {
  const { byNumber = 'providing-tenant-number', byUpload = 'uploading-one-year-old-tenant-certificate' } = values;
  const told = { when: is(mode[0], byNumber), colSpan: 6 } as const;
  const wide = { ...told, colSpan: undefined };
  const also = { ...told, optional: true };
  return [
    select(
      mode[0],
      'Select the mode to provide Residency details',
      {
        [byNumber]: 'By providing Tenant Verification Number',
        [byUpload]: 'By uploading One Year Old Tenant Verification Certificate',
      },
      { needed: mode[1] },
    ),
    ...lookup({
      numbers: [text(number[0], 'Tenant Verification Number', { ...wide, needed: number[1] })],
      buttons: [{ id: button, registry: tenants }],
      results: {
        houseOwnerName: text(found.owner, 'Name of the Owner', told),
        mobileNoOfOwner: text(found.ownerNumber, 'Mobile Number of the Owner', told),
        houseAddress: text(found.address, 'Rent House Full Address', wide),
        tenantName: text(found.tenant, 'Name of the Tenant', wide),
        tenantRelativeName: text(found.relative, 'Relative Name', also),
        tenantRelativeRelation: text(found.relation, 'Relation with Relative', also),
        tenantTenancyPurpose: text(found.purpose, 'Tenancy Purpose', also),
        tenantStatus: text(found.status, 'Status', also),
      },
    }),
    file(certificate[0], 'Upload One Year Old Tenant Verification Certificate', {
      when: is(mode[0], byUpload),
      needed: certificate[1],
    }),
  ];
}

/** The landlord in another State, whose police has no such register. */
export const landlord = (name: Question, mobileNumber: Question): Field[] => [
  text(name[0], 'Full Name of the Owner', { colSpan: 6, needed: name[1] }),
  text(mobileNumber[0], 'Mobile Number of the Owner', { colSpan: 6, maxLength: 10, needed: mobileNumber[1] }),
];

interface Agreement {
  party: Question;
  /** What is asked where both partners are a party. */
  joint: Record<'agreement' | 'bill' | 'billUpload', Question> & { ofUtility?: string };
  /** What is asked of a single party, whom the landlord must allow to live with the other partner. */
  single: Record<'agreement' | 'permission' | 'bill' | 'billUpload', Question>;
}

/** The rent agreement of an intended household, by who has signed it. */
export function agreement({ party: [party, needed], joint, single }: Agreement): Field[] {
  const upload = ([id, needed]: Question, name = 'Upload Rent Agreement') => file(id, name, { needed });
  return [
    select(
      party,
      'Which partner is a party to the rent agreement?',
      { ...PARTNERS, both: 'Both' },
      { colSpan: 6, needed },
    ),
    ...askedWhen(is(party, 'both'), [upload(joint.agreement), ...bill(joint.bill, joint.billUpload, joint.ofUtility)]),
    ...askedWhen(is(party, 'woman', 'man'), [
      upload(single.agreement),
      upload(single.permission, 'Upload NOC from Landlord'),
      ...bill(single.bill, single.billUpload),
    ]),
  ];
}
