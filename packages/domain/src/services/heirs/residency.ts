import { SCHEMES } from '../../form-kit/blocks/residency-terms.ts';
import { has, is } from '../../form-kit/conditions.ts';
import type { Field } from '../../form-kit/field.ts';
import { choices, file, heading, select, text } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { lookup } from '../../form-kit/lookup.ts';
import { tenants } from '../../form-kit/registries.ts';
import { amend, cascade, reworded } from '../../form-kit/revise.ts';
import type { Scope } from '../../form-kit/scope.ts';
import { branches } from './branches.ts';

const paper = (id: string, name: string) => file(id, name, { optional: true });

const permanentResident = () =>
  branches('declarantSelectPermanentResidencyProof', 'Select Proof of Permanent Residency', {
    'domicile-certificate': [
      'Domicile Certificate',
      paper('declarantUploadDomicileCertificate', 'Upload Domicile Certificate'),
    ],
    'permanent-resident-certificate': [
      'Permanent Resident Certificate',
      paper('declarantUploadStatePermanentCertificate', 'Upload Permanent Resident Certificate'),
    ],
  });

const employee = (id: string, name: string, byEmployer: Field, byOther: Field) =>
  branches(id, name, {
    'certificate-from-employer': ['Certificate from Employer', byEmployer],
    'other-documentary-proof-of-employment': ['Other Documentary Proof of Employment', byOther],
  });

const tenancy = () => {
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

const residentForAYear = () =>
  branches('declarantSelectPermanentResidencyProofNotLessOneYear', 'Select Proof of  Residency', {
    'electricity-bill': [
      'Atleast one year old Electricity/Water Bill',
      paper('declarantResidencyOldElectricityBill', 'Upload atleast one year old electricity/water bill'),
    ],
    'passport-extract': [
      'Relevant extracts of Passport',
      paper('declarantResidencyPassportExtracts', 'Upload Relevant extracts of Passport'),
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

const schemes = () => {
  const values = ids`
    scheme-one scheme-two scheme-three scheme-four scheme-five scheme-six scheme-seven scheme-eight
    scheme-nine scheme-ten`;
  return Object.fromEntries(Object.values(SCHEMES).map((label, at) => [values[at], label]));
};

/** Consumers of electricity have a connection instead of a card's number. */
const beneficiaryProofs = (scope: Scope) =>
  choices({
    ...(is('selectBeneficiaryScheme', 'scheme-nine')(scope)
      ? { 'electricity-connection-number': 'Domestic Electricity Connection Number' }
      : { 'card-reg-number': 'Beneficiary Card/Registration Number' }),
    'beneficiary-card': 'Beneficiary Card issued by State/Central Government',
    'other-valid-doc': 'Any Other Valid Document (supporting the Claim)',
  });

const beneficiary = () => {
  const isProof = (...values: string[]) => is('declarantSelectPermanentResidencyProofOfScheme', ...values);
  return cascade(
    ['selectBeneficiaryScheme', 'declarantSelectPermanentResidencyProofOfScheme'],
    [
      select('selectBeneficiaryScheme', 'Select the Beneficiary Scheme', schemes()),
      text('declarantSpecifySchemeName', 'Specify Scheme Name', {
        when: is('selectBeneficiaryScheme', 'scheme-ten'),
        colSpan: 6,
      }),
      select(
        'declarantSelectPermanentResidencyProofOfScheme',
        'Select Proof of Beneficiary Status',
        beneficiaryProofs,
        { when: has('selectBeneficiaryScheme'), colSpan: 6 },
      ),
      text('declarantResidencyBeneficiaryNumber', 'Beneficiary Card/Registration Number', {
        when: isProof('card-reg-number'),
        colSpan: 6,
      }),
      text('domesticElectricityConnectionNumber', 'Domestic Electricity Connection Number ', {
        when: isProof('electricity-connection-number'),
        placeholder: 'Domestic Electricity Connection Number',
      }),
      file('declarantUploadResidencyBeneficiaryCard', 'Upload Beneficiary Card Issued by State/Central Government', {
        when: isProof('card-reg-number', 'beneficiary-card', 'electricity-connection-number'),
        neededWhen: isProof('beneficiary-card'),
      }),
      file('declarantResidencyOtherValidDocument', 'Upload other Valid document', { when: isProof('other-valid-doc') }),
    ],
  );
};

const PROOF = 'Please select the proof of permanent residency.';

const messages = {
  declarantResidentCategory: 'Please select your category.',
  declarantSelectPermanentResidencyProof: PROOF,
  declarantUploadDomicileCertificate: 'Please upload the domicile certificate.',
  declarantUploadStatePermanentCertificate: 'Please upload the permanent certificate.',
  declarantSelectPermanentEmployeeStateProof: PROOF,
  declarantUploadEmployerCertificate: 'Please upload the employer certificate.',
  declarantUploadOtherEmployementProof: 'Please upload the other employment proof.',
  declarantSelectPermanentEmployeeCentralProof: PROOF,
  declarantUploadCentralEmployerCertificate: 'Please upload the employer certificate.',
  declarantUploadCentralOtherEmployementProof: 'Please upload the other employment proof.',
  declarantSelectPermanentResidencyProofNotLessOneYear: PROOF,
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
  selectBeneficiaryScheme: 'Please select the beneficiary scheme.',
  declarantSpecifySchemeName: 'Please specify the scheme name.',
  declarantSelectPermanentResidencyProofOfScheme: PROOF,
  declarantResidencyBeneficiaryNumber: 'Please enter the beneficiary number.',
  domesticElectricityConnectionNumber: 'Please enter the electricity connection number.',
  declarantUploadResidencyBeneficiaryCard: 'Please upload the beneficiary card.',
  declarantResidencyOtherValidDocument: 'Please upload the other valid document.',
};

/** The category in which the declarant is a resident of the state, with its proof. */
export const residency = () => {
  const fields = [
    heading('declarantResidentCategoryHeading', 'In which category of residency does the Declarant fall?'),
    ...branches(
      'declarantResidentCategory',
      'Declarant Resident Category',
      {
        'declarant-resident-category-one': [
          'Is eligible to be a permanent resident under the notification issued by the State Government in this regard, or',
          ...permanentResident(),
        ],
        'declarant-resident-category-two': [
          'Is a permanent employee of the State Government or its undertakings/entities, or',
          ...employee(
            'declarantSelectPermanentEmployeeStateProof',
            'Select Proof of permanent employment State Government',
            paper('declarantUploadEmployerCertificate', 'Upload Certificate from Employer'),
            paper('declarantUploadOtherEmployementProof', 'Upload other Dcoumentary Proof of Employement'),
          ),
        ],
        'declarant-resident-category-three': [
          'Is a permanent employee of the Central Government or its undertakings/entities, employed within the territory of the State, or',
          ...employee(
            'declarantSelectPermanentEmployeeCentralProof',
            'Select Proof of Permanent Employee in the Central Government',
            paper('declarantUploadCentralEmployerCertificate', 'Upload Certificate from Employer'),
            paper('declarantUploadCentralOtherEmployementProof', 'Upload other Documentary proof of Employement'),
          ),
        ],
        'declarant-resident-category-four': [
          'Has been residing in the State for not less than one year, or',
          ...residentForAYear(),
        ],
        'declarant-resident-category-five': [
          'Is a beneficiary of any scheme of the State Government or the Central Government, applicable in the State.',
          ...beneficiary(),
        ],
      },
      { type: 'radio', isNameHidden: true, optional: true },
    ),
  ];
  return amend(fields, reworded(messages));
};
