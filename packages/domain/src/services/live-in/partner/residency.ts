import { residency as residencyBlock } from '../../../form-kit/blocks/residency.ts';
import { all, is } from '../../../form-kit/conditions.ts';
import { choices, type Field } from '../../../form-kit/fields.ts';
import { amend, onlyWhen } from '../../../form-kit/revise.ts';
import { isResident, type Partner } from './partner.ts';

const CATEGORIES = {
  'category-1': 'Permanent resident under the notification issued by the State Government in this regard.',
  'category-2': 'Permanent employee of the State Government or its undertakings/entities.',
  'category-3':
    'Permanent employee of the Central Government or its undertakings/entities, employed within the territory of Veldoria.',
  'category-4': 'Residing in the State for not less than one year.',
  'category-5': 'Beneficiary of any scheme of the State Government or the Central Government, applicable in the State.',
};

const VALUES = {
  permanentResident: 'resident',
  employer: 'certificate',
  otherEmployment: 'other',
  bill: 'electricity',
  passport: 'passport',
  rent: 'rent',
  tenantNumber: 'providing-tenant-number',
  tenantCertificate: 'uploading-one-year-old-tenant-certificate',
  electricity: 'domestic-electricity',
  otherScheme: 'other-scheme',
  registrationNumber: 'beneficiary-card-number',
  connectionNumber: 'electricity-connection-number',
  card: 'beneficiary-card-state-central',
  otherDocument: 'other-valid-document',
};

/** On what grounds a partner is a resident of the home state, with the proof. */
export function residency(partner: Partner): Field[] {
  const { residency: ids, name } = partner;
  const fields = amend(residencyBlock({ ids, person: name, categories: CATEGORIES, values: VALUES }), ids, {
    category: {
      name: `Select the category of Residency for ${name}`,
      needed: 'Please select the category of residency',
    },
    permanentProof: { needed: 'Proof of Permanent Residency is required' },
    permanentCertificate: { needed: 'Permanent Residency Proof is required' },
    stateProof: {
      name: 'Select Proof of permanent employment State Government',
      needed: 'Proof of permanent employment state government is required',
    },
    stateEmployer: { needed: 'Upload Certificate from Employer is required' },
    stateOther: {
      name: 'Upload other Documentary Proof of Employement',
      needed: 'Other Documentary Proof of Employement is required',
    },
    centralProof: {
      name: 'Select Proof of Permanent Employee in the Central Government',
      needed: 'Proof of Permanent Employee in the Central Governmentis required',
    },
    centralEmployer: { needed: 'Upload Certificate from Employer is required' },
    centralOther: {
      name: 'Upload other Dcoumentary Proof of Employement',
      needed: 'Other Documentary Proof of Employement is required',
    },
    yearProof: {
      options: choices({
        [VALUES.bill]: 'Atleast one year old Electricity / Water Bill',
        [VALUES.passport]: 'Relevant extracts of Passport',
        [VALUES.rent]: 'Rent Agreement along with at least one year old Tenant verification Certificate',
      }),
      needed: 'Proof of Residency is required',
    },
    bill: {
      name: 'Upload atleast one year old electricity/ water bill',
      needed: 'Electricity/ water bill is required',
    },
    passport: { needed: 'Passport is required' },
    tenantMode: { needed: 'Residency details is required' },
    address: { name: 'Rent House Full Address' },
    purpose: { placeholder: 'Relation with Relative' },
    tenantCertificate: { needed: 'Please upload the old tenant verification certificate' },
    rentAgreement: { when: all(is(ids.category, 'category-4'), is(ids.yearProof, VALUES.rent)) },
    scheme: { needed: 'Beneficiary Scheme is required' },
    otherScheme: { needed: 'Scheme Name is required' },
    // Whatever the scheme, its benefit is proven.
    beneficiaryProof: { neededWhen: undefined, needed: 'Beneficiary Status is required' },
    registrationNumber: {
      name: 'Beneficiary Number',
      neededWhen: undefined,
      needed: 'Beneficiary Number is required',
    },
    connectionNumber: { placeholder: undefined, needed: 'Electricity Connection Number is required' },
    card: {
      neededWhen: is(ids.beneficiaryProof, VALUES.card),
      needed: 'Beneficiary Card Issued by State/ Central Government is required',
    },
    otherDocument: { neededWhen: undefined, needed: 'Other Valid document is required' },
  });
  return onlyWhen(isResident(partner), amend(fields, partner.differences));
}
