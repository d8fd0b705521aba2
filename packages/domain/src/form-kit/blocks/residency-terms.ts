/*
 * Holds the vocabulary of the residency questions: the slots that ids are given to, the options
 * keyed by stored value, and the messages for missing answers. The types take their keys from
 * residencyIds, so a slot renamed there shows up as a type error in MESSAGES. The option tables
 * are constants, while beneficiaryProofs takes the id of the scheme question and returns a
 * function that works out the options from the current answers.
 */
import { is } from '../conditions.ts';
import { choices } from '../fields.ts';
import { idsFor } from '../ids.ts';
import type { Scope } from '../scope.ts';

/** The ids of what proves a residency, as words in the order in which they stand. */
export const residencyIds = idsFor([
  ...(['heading', 'category', 'permanentProof', 'domicile', 'permanentCertificate'] as const),
  ...(['stateProof', 'stateEmployer', 'stateOther', 'centralProof', 'centralEmployer', 'centralOther'] as const),
  ...(['yearProof', 'bill', 'passport', 'tenantMode', 'tenantNumber', 'button'] as const),
  ...(['owner', 'ownerNumber', 'address', 'tenant', 'relative', 'relation', 'purpose', 'status'] as const),
  ...(['tenantCertificate', 'rentAgreement', 'scheme', 'otherScheme', 'beneficiaryProof'] as const),
  ...(['registrationNumber', 'connectionNumber', 'card', 'otherDocument'] as const),
]);
/**
 * Derived from the list of slots, so a slot added there appears here too. Ids are matched by
 * position, the first word going to heading and the second to category; a slot inserted in the
 * middle therefore shifts all later ones, and the callers' words must be adjusted with it.
 */
export type ResidencyIds = ReturnType<typeof residencyIds>;
/**
 * Partial, because a table needn't cover every slot: MESSAGES has nothing for heading, button or
 * details such as owner. Reading one of those gives undefined.
 */
export type BySlot<Value> = Partial<Record<keyof ResidencyIds, Value>>;

/**
 * Keys are stored answers and values are labels. Conditions compare with the key:
 * beneficiaryProofs looks for 'consumer-domestic-electricity', so renaming that key here alone
 * would offer consumers of electricity a card number instead of a connection number.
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
  'consumer-domestic-electricity': 'Consumer of Domestic Electricity by VPCL',
  'any-other-beneficiary-scheme': 'Any other Beneficiary Scheme',
};

/**
 * Keyed by slot and not by id, since the ids come from whoever calls residencyIds. The State and
 * Central slots repeat the same texts because they are separate fields.
 */
export const MESSAGES: BySlot<string> = {
  category: 'Select one of the following categories is required',
  permanentProof: 'Select proof of permanent residency is required',
  domicile: 'Domicile certificate is required',
  permanentCertificate: 'Permanent resident certificate is required',
  stateProof: 'Select proof of permanent employee in the state government is required',
  stateEmployer: 'Certificate from employer is required',
  stateOther: 'Other documentary proof of employment is required',
  centralProof: 'Select proof of permanent employee in the central government is required',
  centralEmployer: 'Certificate from employer is required',
  centralOther: 'Other documentary proof of employment is required',
  yearProof: 'Select proof of residency is required',
  bill: 'At least one year old electricity/water bill is required',
  passport: 'Extract of passport are required',
  tenantMode: 'Select the mode to provide residency details is required',
  tenantNumber: 'Tenant verification number is required',
  tenantCertificate: 'One year old tenant verification certificate is required',
  rentAgreement: 'Rent Agreement is required',
  scheme: 'Select the Beneficiary Scheme is required',
  otherScheme: 'Specify Scheme Name is required',
  beneficiaryProof: 'Select proof of beneficiary status is required',
  registrationNumber: 'Beneficiary Card/Registration Number is required',
  connectionNumber: 'Domestic Electricity Connection No is required',
  card: 'Beneficiary Card issued by State/Central Government is required',
  otherDocument: 'Other valid document is required',
};

/**
 * Serves State and Central employees alike: openersOf compares both stateProof and centralProof
 * with these two keys.
 */
export const EMPLOYMENT = {
  'employer-certificate': 'Certificate from Employer',
  'other-proof': 'Other Documentary Proof of Employment',
};

/**
 * The chosen key decides what openersOf opens next: the bill, the passport extracts or, for the
 * rent agreement, first tenantMode and then the tenant's slots.
 */
export const YEAR_PROOFS = {
  'electricity-or-water-bill': 'Atleast one year old Electricity/Water Bill',
  'extract-of-passport': 'Relevant extracts of Passport',
  'rent-agreement-tenant-verification':
    'Rent Agreement along with at least one year old Tenant verification Certificate',
};

/** The grounds on which somebody is a resident of the state, by how their values end. */
export const CATEGORIES = {
  one: 'Permanent resident under the notification issued by the State Government in this regard.',
  two: 'Permanent employee of the State Government or its undertakings/entities.',
  three:
    'Permanent employee of the Central Government or its undertakings/entities, employed within the territory of Veldoria.',
  four: 'Residing in the State for more than one year.',
  five: 'Beneficiary of any scheme of the State Government or the Central Government, applicable in the State.',
};

/** How a beneficiary proves the scheme: consumers of electricity have a connection instead of a card's number. */
export const beneficiaryProofs = (scheme: string) => (scope: Scope) =>
  choices({
    ...(is(scheme, 'consumer-domestic-electricity')(scope)
      ? { 'domestic-electricity-connection-number': 'Domestic Electricity Connection Number' }
      : { 'beneficiary-card-registration-number': 'Beneficiary Card/Registration Number' }),
    'beneficiary-card-issued-by-goverment': 'Beneficiary Card issued by State/Central Government',
    'any-other-valid-document': 'Any Other Valid Document (supporting the Claim)',
  });
