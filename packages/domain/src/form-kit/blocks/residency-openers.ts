/*
 * Maps slots of a residency block to the conditions that open them, built from the answers to the
 * proof, tenant and scheme questions. The result holds conditions rather than answers, so it is
 * made once from the ids and asked later.
 */
import { all, has, is, not } from '../conditions.ts';
import type { Residency } from './residency.ts';
import type { ResidencyIds } from './residency-terms.ts';

/** The answers that open a field; the others depend on the category alone. */
export function openersOf(ids: ResidencyIds, tenantValues: Residency['tenantValues']) {
  const rents = is(ids.yearProof, 'rent-agreement-tenant-verification');
  // The rent proof is part of this condition, so a tenantMode left from earlier can't open the
  // uploads once a bill is chosen.
  const hasTenancy = all(rents, is(ids.tenantMode, tenantValues.byUpload));
  // Divides the beneficiaries: connectionNumber needs this scheme, registrationNumber needs some
  // other one.
  const hasConnection = is(ids.scheme, 'consumer-domestic-electricity');
  return {
    domicile: is(ids.permanentProof, 'domicile'),
    permanentCertificate: is(ids.permanentProof, 'permanent-resident'),
    stateEmployer: is(ids.stateProof, 'employer-certificate'),
    stateOther: is(ids.stateProof, 'other-proof'),
    centralEmployer: is(ids.centralProof, 'employer-certificate'),
    centralOther: is(ids.centralProof, 'other-proof'),
    bill: is(ids.yearProof, 'electricity-or-water-bill'),
    passport: is(ids.yearProof, 'extract-of-passport'),
    tenantMode: rents,
    tenantNumber: all(rents, is(ids.tenantMode, tenantValues.byNumber)),
    tenantCertificate: hasTenancy,
    rentAgreement: hasTenancy,
    otherScheme: is(ids.scheme, 'any-other-beneficiary-scheme'),
    beneficiaryProof: has(ids.scheme),
    registrationNumber: all(
      has(ids.scheme),
      not(hasConnection),
      is(ids.beneficiaryProof, 'beneficiary-card-registration-number'),
    ),
    connectionNumber: all(hasConnection, is(ids.beneficiaryProof, 'domestic-electricity-connection-number')),
    otherDocument: is(ids.beneficiaryProof, 'any-other-valid-document'),
  };
}
