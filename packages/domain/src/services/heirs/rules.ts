/*
 * Gathers the rules of the whole form into one list whose order is the order of the messages. The
 * fields come from the section builders themselves, so ids and wording are not repeated here.
 * Conditions on the kind of declarant then limit which groups apply.
 */
import { demandsOfAddress } from '../../form-kit/address.ts';
import { any, not } from '../../form-kit/conditions.ts';
import { ids } from '../../form-kit/ids.ts';
import { demands, given, type Rule } from '../../form-kit/rules.ts';
import { isAbroad, isForeignResident, isNonResident, isOverEstate, isResident } from './conditions.ts';
import { declarant } from './declarant.ts';
import { permanent, permanentAddressOfDeclarant, present, presentAddress } from './declarant-address.ts';
import { estate, estateIds } from './estate.ts';
import { heirs } from './heirs.ts';
import { jurisdiction } from './jurisdiction.ts';
import { residencyOfDeclarant } from './residency.ts';

/**
 * Asked at two places: of a resident foreigner before the mobile number, and of residents and
 * non-residents after it.
 */
const AADHAAR = ids`declarantAadhaarConsent declarantAadhaarNumber`;

/** What is asked of a declaration, in the order in which people are told. */
export function asks(): Rule[] {
  // Built once and then drawn on by several rules, each naming its own ids, which lets other
  // sections' rules stand between them.
  const { fields } = declarant();
  // Moving an entry changes what people are told first. Abroad, no present address is asked for,
  // and the estate's address counts only where the jurisdiction rests on it.
  return [
    demands(jurisdiction().fields),
    given(isForeignResident, demands(fields, AADHAAR)),
    demands(fields, ['declarantMobileNumber']),
    given(isResident, demands(residencyOfDeclarant())),
    given(any(isResident, isNonResident), demands(fields, ['declarantAadhaarMobileNumber', ...AADHAAR])),
    given(isOverEstate, demandsOfAddress(estate().fields, estateIds)),
    demands(
      fields,
      ids`
        declarantName declarantDateOfBirth declarantAge declarantGender
        declarantNameAadhaar declarantDateOfBirthAadhaar declarantAgeAadhaar declarantGenderAadhaar
        declarantFullAddressAadhaar
        declarantBirthAgeProofSelection declarantCertificateRegistrationNumber
        declarantBirthCertificateRegistrationName declarantBirthCertificateRegistrationDateOfBirth
        declarantUploadAgeProof declarantMotherName declarantFatherName declarentLegalGuardianDetails
        declarantCategory fullAddressOfCountry extractOfPassport declarantSpecifyOtherReligion`,
    ),
    demands(heirs().fields),
    given(not(isAbroad), demandsOfAddress(presentAddress().fields, present)),
    given(any(isResident, isForeignResident), demandsOfAddress(permanentAddressOfDeclarant().fields, permanent)),
  ];
}
