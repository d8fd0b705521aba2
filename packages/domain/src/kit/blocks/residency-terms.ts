/** The ids of what proves a residency. */
export type ResidencyIds = { heading?: string } & Record<
  | ('category' | 'permanentProof' | 'domicile' | 'permanentCertificate' | 'stateProof')
  | ('stateEmployer' | 'stateOther' | 'centralProof' | 'centralEmployer' | 'centralOther' | 'yearProof')
  | ('bill' | 'passport' | 'tenantMode' | 'tenantNumber' | 'button' | 'owner' | 'ownerNumber' | 'address')
  | ('tenant' | 'relative' | 'relation' | 'purpose' | 'status' | 'tenantCertificate' | 'rentAgreement')
  | ('scheme' | 'otherScheme' | 'beneficiaryProof' | 'registrationNumber' | 'connectionNumber' | 'card')
  | 'otherDocument',
  string
>;

/** How answers are stored, as marriages and divorces do it. */
export const VALUES = {
  domicile: 'domicile',
  permanentResident: 'permanent-resident',
  employer: 'employer-certificate',
  otherEmployment: 'other-proof',
  bill: 'electricity-or-water-bill',
  passport: 'extract-of-passport',
  rent: 'rent-agreement-tenant-verification',
  tenantNumber: 'providing-tenant-verification-number',
  tenantCertificate: 'uploading-one-year-old-tenant-verification-certificate',
  electricity: 'consumer-domestic-electricity',
  otherScheme: 'any-other-beneficiary-scheme',
  registrationNumber: 'beneficiary-card-registration-number',
  connectionNumber: 'domestic-electricity-connection-number',
  card: 'beneficiary-card-issued-by-goverment',
  otherDocument: 'any-other-valid-document',
};
/**
 * The names that code uses for the answers, not what is stored: 'bill' is an Answer, while
 * 'electricity-or-water-bill' is its stored value. The union follows the keys of VALUES, so a new
 * entry there widens it, and LABELS stops compiling until it has a label for the new name.
 */
export type Answer = keyof typeof VALUES;

/**
 * Keyed by Answer and not by the stored value, so the two are joined through the shared key:
 * 'rent' leads to 'rent-agreement-tenant-verification' in VALUES and to the text about the rent
 * agreement here. Wording can change here without touching stored answers, whereas a changed
 * string in VALUES would no longer match answers stored before.
 */
export const LABELS: Record<Answer, string> = {
  domicile: 'Domicile Certificate',
  permanentResident: 'Permanent Resident Certificate',
  employer: 'Certificate from Employer',
  otherEmployment: 'Other Documentary Proof of Employment',
  bill: 'Atleast one year old Electricity/Water Bill',
  passport: 'Relevant extracts of Passport',
  rent: 'Rent Agreement along with at least one year old Tenant verification Certificate',
  tenantNumber: 'By providing Tenant Verification Number',
  tenantCertificate: 'By uploading One Year Old Tenant Verification Certificate',
  electricity: 'Consumer of Domestic Electricity by VPCL',
  otherScheme: 'Any other Beneficiary Scheme',
  registrationNumber: 'Beneficiary Card/Registration Number',
  connectionNumber: 'Domestic Electricity Connection Number',
  card: 'Beneficiary Card issued by State/Central Government',
  otherDocument: 'Any Other Valid Document (supporting the Claim)',
};

/**
 * Unlike in LABELS, the keys here are not Answer names and have no counterpart in VALUES:
 * 'old-age-pension' leads straight to its label. A scheme outside this list has its own answer,
 * VALUES.otherScheme. Adding a scheme here does not widen Answer, so the compiler asks for no
 * further label.
 */
export const SCHEMES = {
  'food-security': 'Food Security (Ration Card)',
  'old-age-pension': 'Old Age Pension',
  'widow-pension': 'Widow Pension',
  'disability-pension': 'Disability Pension',
  'rural-employment': 'Rural Employment',
  'health-insurance': 'Health Insurance',
  'housing-assistance': 'Housing Assistance',
  'farmers-income-support': 'Income Support for Farmers',
};

/** The grounds on which somebody is a resident of the state, as marriages and divorces number them. */
export const categories = (party: string) => ({
  [`${party}-one`]: 'Permanent resident under the notification issued by the State Government in this regard.',
  [`${party}-two`]: 'Permanent employee of the State Government or its undertakings/entities.',
  [`${party}-three`]:
    'Permanent employee of the Central Government or its undertakings/entities, employed within the territory of Veldoria.',
  [`${party}-four`]: 'Residing in the State for more than one year.',
  [`${party}-five`]:
    'Beneficiary of any scheme of the State Government or the Central Government, applicable in the State.',
});
