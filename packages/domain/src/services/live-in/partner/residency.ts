import { residency as residencyBlock } from '../../../form-kit/blocks/residency.ts';
import { all, is, not } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { amend, clearsDownTo, idsIn, moved, relabelled, shownWhen } from '../../../form-kit/revise.ts';
import { demands, type Rule } from '../../../form-kit/rules.ts';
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
  const isBeneficiary = is(ids.category, 'category-5');
  const isConnected = is(ids.scheme, VALUES.electricity);
  const rents = is(ids.yearProof, VALUES.rent);
  const chose = (...answers: string[]) => is(ids.beneficiaryProof, ...answers);
  const fields = amend(
    residencyBlock({ ids, person: name, categories: CATEGORIES, values: VALUES, isProofDemandedAnyway: true }),
    ids,
    {
      category: {
        name: `Select the category of Residency for ${name}`,
        needed: 'Please select the category of residency',
        neededWhen: isResident(partner),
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
      yearProof: (field) => ({
        ...relabelled({ [VALUES.bill]: 'Atleast one year old Electricity / Water Bill' })(field),
        needed: 'Proof of Residency is required',
      }),
      bill: {
        name: 'Upload atleast one year old electricity/ water bill',
        needed: 'Electricity/ water bill is required',
      },
      passport: { needed: 'Passport is required' },
      tenantMode: { needed: 'Residency details is required' },
      tenantNumber: { neededWhen: is(ids.tenantMode, VALUES.tenantNumber) },
      address: { name: 'Rent House Full Address' },
      purpose: { placeholder: 'Relation with Relative' },
      tenantCertificate: {
        needed: 'Please upload the old tenant verification certificate',
        neededWhen: is(ids.tenantMode, VALUES.tenantCertificate),
      },
      rentAgreement: { when: all(is(ids.category, 'category-4'), rents), neededWhen: rents },
      scheme: { needed: 'Beneficiary Scheme is required', onChange: clears(ids.otherScheme) },
      otherScheme: { needed: 'Scheme Name is required' },
      beneficiaryProof: { when: isBeneficiary, neededWhen: isBeneficiary, needed: 'Beneficiary Status is required' },
      registrationNumber: {
        name: 'Beneficiary Number',
        when: all(isBeneficiary, not(isConnected), chose(VALUES.registrationNumber)),
        neededWhen: chose(VALUES.registrationNumber),
        needed: 'Beneficiary Number is required',
      },
      connectionNumber: { placeholder: undefined, needed: 'Electricity Connection Number is required' },
      card: {
        neededWhen: chose(VALUES.card),
        needed: 'Beneficiary Card Issued by State/ Central Government is required',
      },
      otherDocument: { neededWhen: chose(VALUES.otherDocument), needed: 'Other Valid document is required' },
    },
  );
  return shownWhen(
    isResident(partner),
    clearsDownTo(amend(fields, partner.differences), { [ids.tenantMode]: ids.otherDocument }),
    idsIn(fields),
  );
}

/** The demands among these fields, in the order in which people are told. */
export function demandsOfResidency(partner: Partner): Rule {
  const { residency: ids, name } = partner;
  const fields = residency(partner);
  return demands(
    name === 'Woman'
      ? moved(fields, ids.otherScheme, ids.beneficiaryProof)
      : moved(moved(fields, ids.otherScheme, ids.registrationNumber), ids.rentAgreement, ids.passport),
  );
}
