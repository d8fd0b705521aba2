/*
 * Builds the questions by which a year of residence is proven: a bill, passport extracts or a
 * tenancy. A tenancy opens a second choice, between looking up a verification number and uploading
 * two documents. The fields are first built with their labels and layout, and the exported
 * function then applies the messages by field id. Ids therefore tie the two halves together and
 * must match exactly.
 */
import { file, text } from '../../form-kit/fields.ts';
import { lookup } from '../../form-kit/lookup.ts';
import { tenants } from '../../form-kit/registries.ts';
import { amend, reworded } from '../../form-kit/revise.ts';
import { branches } from './branches.ts';

/**
 * The number is the input, the button names the registry to ask, and results pairs each name in
 * the registry's answer with the field that takes it: houseOwnerName goes to
 * declarantResidencyOwnerName. The keys on the left follow the registry and the ids on the right
 * follow the form, so renaming one side does not call for renaming the other.
 */
const tenancy = () => {
  // The const assertion keeps colSpan as the literal 6 when it is spread into the options, instead
  // of widening it to number.
  const half = { colSpan: 6 } as const;
  return lookup({
    numbers: [text('declarantResidencyTenantVerificationNo', 'Tenant Verification Number')],
    buttons: [{ id: 'tenantActionButton', registry: tenants }],
    results: {
      houseOwnerName: text('declarantResidencyOwnerName', 'Name of Owner', half),
      mobileNoOfOwner: text('declarantResidencyOwnerMobileNo', 'Owner Mobile No', half),
      houseAddress: text('declarantResidencyOwnerAddress', 'Full Address', { placeholder: 'Owner Address' }),
      tenantName: text('declarantResidencyAsATenantName', 'Name of Tenant', { ...half, placeholder: 'Tenant Name' }),
      tenantRelativeName: text('declarantResidencyTenantRelativeName', 'Relative Name', half),
      tenantRelativeRelation: text('declarantResidencyTenantRelativeRelation', 'Relation with Relative', half),
      tenantTenancyPurpose: text('declarantResidencyTenantTenancyPurpose', 'Tenancy Purpose', half),
      tenantStatus: text('declarantResidencyTenantStatus', 'Status', half),
    },
  });
};

/**
 * Each branch is an array that starts with the option's label and goes on with the fields that
 * option opens. Because branches() itself yields a list of fields, the tenancy choice can be
 * spread into the rent-agreement branch, and tenancy() into the one below it. The five option
 * values are the same strings that residency.ts lists, so changing one here alone would make the
 * two disagree.
 */
const fields = () =>
  branches('declarantSelectPermanentResidencyProofNotLessOneYear', 'Select Proof of  Residency', {
    'electricity-bill': [
      'Atleast one year old Electricity/Water Bill',
      file('declarantResidencyOldElectricityBill', 'Upload atleast one year old electricity/water bill', {
        optional: true,
      }),
    ],
    'passport-extract': [
      'Relevant extracts of Passport',
      file('declarantResidencyPassportExtracts', 'Upload Relevant extracts of Passport', { optional: true }),
    ],
    'rent-agreement': [
      'Rent Agreement along with atleast one year old Tenant verification Certificate',
      ...branches('declarantTenantVerificationModeSelection', 'Select the mode to provide Residency details', {
        'tenant-verification-number': ['By providing Tenant Verification Number', ...tenancy()],
        'tenant-certificate': [
          'By uploading One Year Old Tenant Verification Certificate',
          file('declarantResidencyRentAgreement', 'Upload Rent Agreement'),
          file(
            'declarantResidencyTenantVerificationCertificate',
            'Upload One Year Old Tenant Verification Certificate',
          ),
        ],
      }),
    ],
  });

/**
 * Has an entry for both selects and for each field built above, keyed by id. When a field is added
 * or its id changes, the entry here has to follow, or the message no longer reaches it.
 */
const messages = {
  declarantSelectPermanentResidencyProofNotLessOneYear: 'Please select the proof of permanent residency.',
  declarantResidencyOldElectricityBill: 'Please upload the old electricity bill.',
  declarantResidencyPassportExtracts: 'Please upload the passport extracts.',
  declarantTenantVerificationModeSelection: 'Please select the tenant verification mode.',
  declarantResidencyTenantVerificationNo: 'Please enter the tenant verification number.',
  declarantResidencyOwnerName: 'Please enter the name of the owner.',
  declarantResidencyOwnerMobileNo: 'Please enter the mobile number of the owner.',
  declarantResidencyOwnerAddress: 'Please enter the address of the owner.',
  declarantResidencyAsATenantName: 'Please enter the name of the tenant.',
  declarantResidencyTenantRelativeName: 'Please enter the name of the relative.',
  declarantResidencyTenantRelativeRelation: 'Please enter the relation of the tenant.',
  declarantResidencyTenantTenancyPurpose: 'Please enter the purpose of tenancy.',
  declarantResidencyTenantStatus: 'Please enter the status of the tenant.',
  declarantResidencyRentAgreement: 'Please upload the tenant verification document.',
  declarantResidencyTenantVerificationCertificate: 'Please upload the tenant verification certificate.',
};

/** How somebody proves a year in the state: by bills, a passport, or as a tenant. */
export const oneYearResident = () => amend(fields(), reworded(messages));
