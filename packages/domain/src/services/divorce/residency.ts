import { residency } from '../../form-kit/blocks/residency.ts';
import { categories, residencyIds } from '../../form-kit/blocks/residency-terms.ts';
import { type Subform, WITHOUT_ANSWER } from '../../form-kit/compile.ts';
import { all, always, any, is, not } from '../../form-kit/conditions.ts';
import type { Field } from '../../form-kit/field.ts';
import { select } from '../../form-kit/fields.ts';
import { clears, resetsSubforms } from '../../form-kit/handlers.ts';
import { amend, cascade, onlyWhen } from '../../form-kit/revise.ts';
import { originsOfSpouses } from '../marriage/home-state.ts';
import { applies, isSingle, isUnregistered } from './circumstances.ts';
import { PARTIES, type Party, presetsPermanentAddress } from './home-state.ts';

export const CHOICES = { wife: 'Wife', husband: 'Husband', both: 'Both' };
export const QUESTION = 'Which of the parties to Marriage is a resident of Veldoria?';

const typedIds = {
  wife: residencyIds`
      divorceMarriageResidencyWifeCategory divorceMarriageResidentWifeCategory
      divorceMarriageSelectPermanentResidencyWifeProof divorceWifeResidencyDomicileCertificate
      divorceWifeResidencyStatePermanentCertificate divorceMarriageSelectPermanentEmployeeStateWifeProof
      divorceWifeResidencyEmployerCertificate divorceWifeResidencyOtherEmployementProof
      divorceMarriageSelectPermanentEmployeeCentralWifeProof divorceWifeResidencyCentralEmployerCertificate
      divorceWifeResidencyCentralOtherEmployementProof divorceMarriageSelectPermanentResidencyWifeProofNotLessOneYear
      divorceWifeResidencyOldElectricityBill divorceWifeResidencyPassportExtracts
      divorceWifeResidencyTenantProofSelection divorceWifeResidencyTenantVerificationNumber
      divorceWifeResidencyTenantActionButton divorceWifeResidencyTenantOwnerName divorceWifeResidencyTenantOwnerMobileNo
      divorceWifeResidencyTenantFullAddress divorceWifeResidencyTenantName divorceWifeResidencyTenantRelativeName
      divorceWifeResidencyTenantRelativeRelation divorceWifeResidencyTenantTenancyPurpose
      divorceWifeResidencyTenantStatus divorceWifeResidencyTenantVerificationCertificate
      divorceWifeResidencyRentAgreement divorceWifeResidencyBeneficiarySchemeSelection
      divorceWifeResidencyBeneficiaryOtherSchemeName divorceWifeResidencyBeneficiarySelectionProof
      divorceWifeResidencyBeneficiaryRegistrationNo divorceWifeResidencyBeneficiaryElectricityConnectionNo
      divorceWifeResidencyBeneficiaryStateCentreCard divorceWifeResidencyOtherValidDocument`,
  husband: residencyIds`
      divorceMarriageResidencyHusbandCategory divorceMarriageResidentHusbandCategory
      divorceMarriageSelectPermanentResidencyHusbandProof divorceHusbandResidencyDomicileCertificate
      divorceHusbandResidencyStatePermanentCertificate divorceMarriageSelectPermanentEmployeeStateHusbandProof
      divorceHusbandResidencyEmployerCertificate divorceHusbandResidencyOtherEmployementProof
      divorceMarriageSelectPermanentEmployeeCentralHusbandProof divorceHusbandResidencyCentralEmployerCertificate
      divorceHusbandResidencyCentralOtherEmployementProof
      divorceMarriageSelectPermanentResidencyHusbandProofNotLessOneYear divorceHusbandResidencyOldElectricityBill
      divorceHusbandResidencyPassportExtracts divorceHusbandResidencyTenantProofSelection
      divorceHusbandResidencyTenantVerificationNumber divorceHusbandResidencyTenantActionButton
      divorceHusbandResidencyTenantOwnerName divorceHusbandResidencyTenantOwnerMobileNo
      divorceHusbandResidencyTenantFullAddress divorceHusbandResidencyTenantName
      divorceHusbandResidencyTenantRelativeName divorceHusbandResidencyTenantRelativeRelation
      divorceHusbandResidencyTenantTenancyPurpose divorceHusbandResidencyTenantStatus
      divorceHusbandResidencyTenantVerificationCertificate divorceHusbandResidencyRentAgreement
      divorceHusbandResidencyBeneficiarySchemeSelection divorceHusbandResidencyBeneficiaryOtherSchemeName
      divorceHusbandResidencyBeneficiarySelectionProof divorceHusbandResidencyBeneficiaryRegistrationNo
      divorceHusbandResidencyBeneficiaryElectricityConnectionNo divorceHusbandResidencyBeneficiaryStateCentreCard
      divorceHusbandResidencyOtherValidDocument`,
};

/** In which category a party is a resident, with the proof. */
export function residencyOf(
  party: Party,
  ids: (typeof typedIds)['wife'],
  own: Partial<Parameters<typeof residency>[0]>,
) {
  const fields = residency({
    ids,
    person: CHOICES[party],
    categories: categories(`marriage-resident-${party}-category`),
    ...own,
  });
  const marked = fields.map((each) => ({ ...each, optional: WITHOUT_ANSWER.includes(each.type) }));
  if (party === 'husband') return marked;
  return amend(marked, {
    [ids.yearProof]: { name: 'Select Proof of  Residency' },
    [ids.passport]: { name: 'Upload Relevant extracts of Passport ' },
  });
}

export const isResident = (party: Party) => is('divorceResidentOfVeldoria', party, 'both');

/** Who applies proves the residency. */
function typed(party: Party): Field[] {
  const ids = typedIds[party];
  const asksProof = any(not(isSingle), applies(party));
  return amend(onlyWhen(isResident(party), residencyOf(party, ids, { asksProof })), {
    [ids.tenantCertificate]: { needed: undefined },
    // A number proves the scheme by itself.
    [ids.card]: ({ neededWhen = always }) => ({
      neededWhen: all(neededWhen, is(ids.beneficiaryProof, 'beneficiary-card-issued-by-goverment')),
    }),
  });
}

/** Asked of a couple whose marriage isn't registered. */
export const typedResidency = (): Subform => ({
  id: 'divorce-resident-of-veldoria',
  name: QUESTION,
  when: isUnregistered,
  fields: cascade(
    ['divorceResidentOfVeldoria'],
    [
      select('divorceResidentOfVeldoria', QUESTION, CHOICES, {
        needed: 'Which of the parties is a resident of Veldoria is required',
        onChange: [
          clears(...originsOfSpouses),
          resetsSubforms('jurisdiction-details'),
          ...PARTIES.map((party) => presetsPermanentAddress(party, isResident(party))),
        ],
      }),
      ...typed('wife'),
      ...typed('husband'),
    ],
  ),
});
