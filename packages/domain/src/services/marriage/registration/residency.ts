import type { Block } from '../../../form-kit/blocks/block.ts';
import { type Residency, residency } from '../../../form-kit/blocks/residency.ts';
import { residencyIds } from '../../../form-kit/blocks/residency-terms.ts';
import { all, always, is, not } from '../../../form-kit/conditions.ts';
import { cascade, onlyWhen, select } from '../../../form-kit/fields.ts';
import { clears, resetsSubforms } from '../../../form-kit/handlers.ts';
import { byId } from '../../../form-kit/ids.ts';
import { given, needs } from '../../../form-kit/rules.ts';
import { applies, appliesWithout, hasOneWife } from '../applicant.ts';
import { presetOrigins, presetPermanentAddress } from '../home.ts';

const isResident = (party: string) => is('residentOfVeldoria', party, 'both');

function ofSpouse(party: 'wife' | 'husband', own: Pick<Residency, 'ids' | 'person' | 'fields'>): Block {
  const mayApply = not(appliesWithout(party));
  const { fields, rules } = residency({
    ...own,
    when: all(hasOneWife, isResident(party)),
    category: `marriage-resident-${party}-category`,
    tenantValues: {
      byNumber: 'providing-tenant-verification-number',
      byUpload: 'uploading-one-year-old-tenant-verification-certificate',
    },
    mayApply,
    mustProve: applies(party),
  });
  /** The details of a scheme are asked of who applies, too. */
  const ofApplicant = byId(own.ids, {
    otherScheme: mayApply,
    beneficiaryProof: mayApply,
    connectionNumber: mayApply,
    registrationNumber: applies(party),
  });
  return { fields: fields.flatMap((field) => onlyWhen(ofApplicant[field.id] ?? always, [field])), rules };
}

const wife = ofSpouse('wife', {
  person: 'Wife',
  ids: residencyIds`
    marriageResidencyWifeCategory marriageResidentWifeCategory marriageSelectPermanentResidencyWifeProof
    wifeResidencyDomicileCertificate wifeResidencyStatePermanentCertificate
    marriageSelectPermanentEmployeeStateWifeProof wifeResidencyEmployerCertificate wifeResidencyOtherEmployementProof
    marriageSelectPermanentEmployeeCentralWifeProof wifeResidencyCentralEmployerCertificate
    wifeResidencyCentralOtherEmployementProof marriageSelectPermanentResidencyWifeProofNotLessOneYear
    wifeResidencyOldElectricityBill wifeResidencyPassportExtracts wifeResidencyTenantProofSelection
    wifeResidencyTenantVerificationNumber wifeResidencyTenantActionButton wifeResidencyTenantOwnerName
    wifeResidencyTenantOwnerMobileNo wifeResidencyTenantFullAddress wifeResidencyTenantName
    wifeResidencyTenantRelativeName wifeResidencyTenantRelativeRelation wifeResidencyTenantTenancyPurpose
    wifeResidencyTenantStatus wifeResidencyTenantVerificationCertificate wifeResidencyRentAgreement
    wifeResidencyBeneficiarySchemeSelection wifeResidencyBeneficiaryOtherSchemeName
    wifeResidencyBeneficiarySelectionProof wifeResidencyBeneficiaryRegistrationNo
    wifeResidencyBeneficiaryElectricityConnectionNo wifeResidencyBeneficiaryStateCentreCard
    wifeResidencyOtherValidDocument`,
});

const husband = ofSpouse('husband', {
  person: 'Husband',
  ids: residencyIds`
    marriageResidencyHusbandCategory marriageResidentHusbandCategory marriageSelectPermanentResidencyHusbandProof
    husbandResidencyDomicileCertificate husbandResidencyStatePermanentCertificate
    marriageSelectPermanentEmployeeStateHusbandProof husbandResidencyEmployerCertificate
    husbandResidencyOtherEmployementProof
    marriageSelectPermanentEmployeeCentralHusbandProof husbandResidencyCentralEmployerCertificate
    husbandResidencyCentralOtherEmployementProof marriageSelectPermanentResidencyHusbandProofNotLessOneYear
    husbandResidencyOldElectricityBill husbandResidencyPassportExtracts husbandResidencyTenantProofSelection
    husbandResidencyTenantVerificationNumber husbandResidencyTenantActionButton husbandResidencyTenantOwnerName
    husbandResidencyTenantOwnerMobileNo husbandResidencyTenantFullAddress husbandResidencyTenantName
    husbandResidencyTenantRelativeName husbandResidencyTenantRelativeRelation husbandResidencyTenantTenancyPurpose
    husbandResidencyTenantStatus husbandResidencyTenantVerificationCertificate husbandResidencyRentAgreement
    husbandResidencyBeneficiarySchemeSelection husbandResidencyBeneficiaryOtherSchemeName
    husbandResidencyBeneficiarySelectionProof husbandResidencyBeneficiaryRegistrationNo
    husbandResidencyBeneficiaryElectricityConnectionNo husbandResidencyBeneficiaryStateCentreCard
    husbandResidencyOtherValidDocument`,
  fields: {
    permanentCertificate: { optional: true },
    stateEmployer: { optional: false },
    stateOther: { optional: true },
    centralOther: { optional: true },
    yearProof: { name: 'Select Proof of Residency' },
    bill: { optional: false },
    passport: { name: 'Upload Relevant extracts of Passport', optional: false },
  },
});

/** Which spouses of a marriage with one wife live in the state, and how they prove it. */
export const residentSpouses: Block = {
  fields: cascade(
    ['residentOfVeldoria'],
    [
      select(
        'residentOfVeldoria',
        'Which of the parties to Marriage is a resident of Veldoria?',
        { wife: 'Wife', husband: 'Husband', both: 'Both' },
        {
          when: hasOneWife,
          onChange: [
            clears(...presetOrigins),
            resetsSubforms('sub-registrar-jurisdiction'),
            (editor) => {
              for (const party of ['wife', 'husband']) {
                if (isResident(party)(editor)) presetPermanentAddress(editor.operations, party);
              }
            },
          ],
        },
      ),
      ...wife.fields,
      ...husband.fields,
    ],
  ),
  rules: [
    given(
      hasOneWife,
      needs({ residentOfVeldoria: 'Which of the parties is a resident of Veldoria is required' }),
      ...wife.rules,
      ...husband.rules,
    ),
  ],
};
