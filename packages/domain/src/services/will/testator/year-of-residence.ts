/*
 * Builds the questions that prove a year's residence by an old bill, by passport extracts or by a
 * rent agreement with tenant verification. A rent agreement leads to a second choice, between
 * looking up the tenancy by its number and uploading the certificate. The looked-up record is
 * built once and serves both as fields in the form and as the source of the ids to clear when that
 * second choice changes. Conditions on the later fields repeat the first choice, so they close as
 * soon as it moves away from renting.
 */
import { all, has, is } from '../../../form-kit/conditions.ts';
import type { Field, More } from '../../../form-kit/field.ts';
import { file, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { lookup } from '../../../form-kit/lookup.ts';
import { tenants } from '../../../form-kit/registries.ts';
import { answersIn, cascade } from '../../../form-kit/revise.ts';
import { paper } from './certificates.ts';

const PROOF = 'testatorPermanentResidencyTestatorProofNotLessOneYear';
/**
 * Its values registration-number and tenant-certificate are compared as literals below, so the
 * options of the select and the conditions must change together.
 */
const MODE = 'testatorResidencyTenantProofSelection';
const rents = is(PROOF, 'rent-agreement');
/**
 * Tests both choices, because an answer to the second may remain after the first has changed. With
 * passport-extracts chosen and registration-number still held, the tenancy fields stay hidden.
 */
const isByNumber = all(rents, is(MODE, 'registration-number'));

/** The police's record of the tenancy, found by its number. */
function tenancy(): Field[] {
  // Fills in what the tenancy fields have in common. The extra settings are spread last and so
  // override the defaults: the full address passes colSpan as undefined to drop the 6. The third
  // argument is the tail of the message, so name of owner becomes Please provide Testator name of
  // owner.
  const found = (id: string, name: string, needed: string, more?: More) =>
    text(id, name, { when: isByNumber, colSpan: 6, needed: `Please provide Testator ${needed}`, ...more });
  const unmarked = { optional: true } as const;
  // The number is what the user enters and the button names the registry to search. Keys under
  // results are names for the parts of the record, while the ids of the form's fields are the
  // first arguments to found.
  return lookup({
    numbers: [
      found('testatorResidencyRentAgreement', 'Tenant Verification Number', 'residency rent agreement', {
        placeholder: undefined,
        colSpan: undefined,
        optional: true,
      }),
    ],
    buttons: [{ id: 'testatorTenantActionButton', registry: tenants }],
    results: {
      houseOwnerName: found('testatorNameOfOwner', 'Name of Owner', 'name of owner'),
      mobileNoOfOwner: found('testatorMobileNo', 'Mobile No', 'mobile number', {
        placeholder: 'Mobile Number',
        maxLength: 10,
      }),
      houseAddress: found('testatorFullAddress', 'Full Address', 'full address', { colSpan: undefined }),
      tenantName: found('testatorNameOfTenant', 'Name of Tenant', 'name of tenant'),
      tenantRelativeName: found(
        'testatorResidencyTenantRelativeName',
        'Relative Name',
        'tenant relative name',
        unmarked,
      ),
      tenantRelativeRelation: found(
        'testatorResidencyTenantRelativeRelation',
        'Relation with Relative',
        'tenant relative relation',
        unmarked,
      ),
      tenantTenancyPurpose: found(
        'testatorResidencyTenantTenancyPurpose',
        'Tenancy Purpose',
        'tenant tenancy purpose',
        unmarked,
      ),
      tenantStatus: found('testatorResidencyTenantStatus', 'Status', 'tenant status', unmarked),
    },
  });
}

export function yearOfResidence(): Field[] {
  // Held in a variable so that the fields shown and the answers cleared come from the same list; a
  // field added to the tenancy is then cleared without further changes.
  const record = tenancy();
  // The second choice is not in cascade's list and has its own handler. That handler clears the
  // record and the certificate but spares the rent agreement, which is asked for under both modes.
  // For example, rent-agreement with tenant-certificate shows the certificate and agreement
  // uploads; with registration-number the record replaces the certificate; until a mode is chosen
  // neither upload appears.
  return cascade(
    [PROOF],
    [
      select(PROOF, 'Select Proof of Residency', {
        'old-electricity-bill': 'Atleast one year old Electricity/Water Bill',
        'passport-extracts': 'Relevant extracts of Passport',
        'rent-agreement': 'Rent Agreement along with at least one year old Tenant verification Certificate',
      }),
      paper(
        'testatorResidencyOldElectricityBill',
        'Upload atleast one year old electricity/water bill',
        is(PROOF, 'old-electricity-bill'),
        'Please upload old electricity bill',
      ),
      paper(
        'testatorResidencyPassportExtracts',
        'Upload Relevant extracts of Passport',
        is(PROOF, 'passport-extracts'),
        'Please upload passport extracts',
      ),
      select(
        MODE,
        'Select the mode to provide Residency details',
        {
          'registration-number': 'By providing Tenant Verification Number',
          'tenant-certificate': 'By uploading One Year Old Tenant Verification Certificate',
        },
        {
          when: rents,
          needed: 'Please provide Testator residency tenant proof',
          onChange: clears(...answersIn(record), 'testatorResidencyTenantVerificationCertificate'),
        },
      ),
      ...record,
      file('testatorResidencyTenantVerificationCertificate', 'Upload One Year Old Tenant Verification Certificate', {
        when: all(rents, is(MODE, 'tenant-certificate')),
        needed: 'Please provide Testator tenant verification certificate',
      }),
      file('testatorUploadRentAgreement', 'Upload Rent Agreement', {
        when: all(rents, has(MODE)),
        needed: 'Please upload rent agreement',
      }),
    ],
  );
}
