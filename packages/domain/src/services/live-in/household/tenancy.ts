/*
 * Builds the fields that prove a tenancy in one of two ways, chosen by the first question. One
 * mode asks for a verification number and looks it up among the tenants, which brings the fields
 * for owner, house and tenant; the other asks for an uploaded certificate. Both branches test the
 * id of the mode question, so one choice decides which of them is shown.
 */
import { is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { file, select, text } from '../../../form-kit/fields.ts';
import { idsFor } from '../../../form-kit/ids.ts';
import { lookup } from '../../../form-kit/lookup.ts';
import { tenants } from '../../../form-kit/registries.ts';
import { cascade } from '../../../form-kit/revise.ts';
import type { Question } from './questions.ts';

/** The ids of what the police know of a tenancy, as words in the order in which they stand. */
export const tenancyIds = idsFor([
  ...(['owner', 'ownerNumber', 'address', 'tenant', 'relative', 'relation', 'purpose', 'status'] as const),
]);

/**
 * A Question is read by position here: the first element is the field's id, the second the message
 * for a missing answer.
 */
interface Tenancy {
  mode: Question;
  number: Question;
  button: string;
  found: ReturnType<typeof tenancyIds>;
  certificate: Question;
  /** The values of the two modes. */
  byNumber?: string;
  byUpload?: string;
}

/** How a tenancy is proven: by its number in the police's register, or by its certificate. */
export function tenancy({ mode, number, button, found, certificate, ...values }: Tenancy): Field[] {
  // The two values serve both as keys of the options and in the conditions below, so an option and
  // the fields it reveals cannot drift apart. A caller that gives neither, as shared-within does,
  // gets these defaults. The values must differ, or the two options would collapse into one key.
  const { byNumber = 'providing-tenant-number', byUpload = 'uploading-one-year-old-tenant-certificate' } = values;
  // Shared settings for what belongs to the number mode. The variants below extend it, so a change
  // of its condition reaches them too.
  const told = { when: is(mode[0], byNumber), colSpan: 6 } as const;
  // The undefined comes after the spread and so removes the width of 6 while the condition stays.
  const wide = { ...told, colSpan: undefined };
  // For details of the tenant that may be left blank, such as the relative or the purpose.
  const also = { ...told, optional: true };
  return cascade(
    [mode[0]],
    [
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
    ],
  );
}
