/*
 * Adapts the shared residency block to this form. The block is built from this form's ids,
 * categories and option values, then amended role by role with its own wording, layout and
 * conditions. Last, one field is moved and clearing is attached, in that order, since clearing
 * depends on where fields stand. Several option values are written both in the tables and in the
 * conditions, and the two must stay equal.
 */
import { residency } from '../../form-kit/blocks/residency.ts';
import { LABELS, type ResidencyIds, SCHEMES } from '../../form-kit/blocks/residency-terms.ts';
import { all, is } from '../../form-kit/conditions.ts';
import { choices } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { amend, clearsDownTo, type Difference, type Differences, moved, relabelled } from '../../form-kit/revise.ts';

/**
 * Maps the roles the shared block knows to the field ids of this form. differences() is keyed by
 * the same roles, while conditions, the move and the clearing use the ids on the right. The type
 * makes the compiler reject a misspelt role.
 */
const ids: ResidencyIds = {
  heading: 'declarationHeading',
  category: 'declarantResidentCategory',
  permanentProof: 'declarantSelectPermanentResidencyProof',
  domicile: 'declarantUploadDomicileCertificate',
  permanentCertificate: 'declarantUploadStatePermanentCertificate',
  stateProof: 'declarantSelectPermanentEmployeeStateProof',
  stateEmployer: 'declarantUploadEmployerCertificate',
  stateOther: 'declarantUploadOtherEmployementProof',
  centralProof: 'declarantSelectPermanentEmployeeCentralProof',
  centralEmployer: 'declarantUploadCentralEmployerCertificate',
  centralOther: 'declarantUploadCentralOtherEmployementProof',
  yearProof: 'declarantSelectPermanentResidencyProofNotLessOneYear',
  bill: 'declarantResidencyOldElectricityBill',
  passport: 'declarantResidencyPassportExtracts',
  tenantMode: 'declarantTenantVerificationModeSelection',
  tenantNumber: 'declarantResidencyTenantVerificationNo',
  button: 'tenantActionButton',
  owner: 'declarantResidencyOwnerName',
  ownerNumber: 'declarantResidencyOwnerMobileNo',
  address: 'declarantResidencyOwnerAddress',
  tenant: 'declarantResidencyAsATenantName',
  relative: 'declarantResidencyTenantRelativeName',
  relation: 'declarantResidencyTenantRelativeRelation',
  purpose: 'declarantResidencyTenantTenancyPurpose',
  status: 'declarantResidencyTenantStatus',
  tenantCertificate: 'declarantResidencyTenantVerificationCertificate',
  rentAgreement: 'declarantResidencyRentAgreement',
  scheme: 'selectBeneficiaryScheme',
  otherScheme: 'declarantSpecifySchemeName',
  beneficiaryProof: 'declarantSelectPermanentResidencyProofOfScheme',
  registrationNumber: 'declarantResidencyBeneficiaryNumber',
  connectionNumber: 'domesticElectricityConnectionNumber',
  card: 'declarantUploadResidencyBeneficiaryCard',
  otherDocument: 'declarantResidencyOtherValidDocument',
};

/**
 * The keys are the stored answers and the texts their labels. isBeneficiary compares against
 * 'declarant-resident-category-five', so that key cannot change alone.
 */
const categories = {
  'declarant-resident-category-one':
    'Is eligible to be a permanent resident under the notification issued by the State Government in this regard, or',
  'declarant-resident-category-two': 'Is a permanent employee of the State Government or its undertakings/entities, or',
  'declarant-resident-category-three':
    'Is a permanent employee of the Central Government or its undertakings/entities, employed within the territory of the State, or',
  'declarant-resident-category-four': 'Has been residing in the State for not less than one year, or',
  'declarant-resident-category-five':
    'Is a beneficiary of any scheme of the State Government or the Central Government, applicable in the State.',
};

/**
 * The stored answer for each option, by role. The last four are repeated as literals in the
 * proven() calls, and 'rent-agreement' in the relabelling of yearProof. 'scheme-nine' and
 * 'scheme-ten' must agree with the numbering made in schemes().
 */
const values = {
  domicile: 'domicile-certificate',
  permanentResident: 'permanent-resident-certificate',
  employer: 'certificate-from-employer',
  otherEmployment: 'other-documentary-proof-of-employment',
  bill: 'electricity-bill',
  passport: 'passport-extract',
  rent: 'rent-agreement',
  tenantNumber: 'tenant-verification-number',
  tenantCertificate: 'tenant-certificate',
  electricity: 'scheme-nine',
  otherScheme: 'scheme-ten',
  registrationNumber: 'card-reg-number',
  connectionNumber: 'electricity-connection-number',
  card: 'beneficiary-card',
  otherDocument: 'other-valid-doc',
};

/**
 * Numbers the schemes by position: the label at index 0 gets 'scheme-one', the one at index 8
 * 'scheme-nine'. The electricity label must land on nine and the other-scheme label on ten to
 * match the values above, which holds only while SCHEMES has eight entries. One more would shift
 * both and give the last the key 'scheme-undefined', as numbers stops at ten.
 */
const schemes = () => {
  const numbers = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten'];
  const labels = [...Object.values(SCHEMES), LABELS.electricity, LABELS.otherScheme];
  return choices(Object.fromEntries(labels.map((label, at) => [`scheme-${numbers[at]}`, label])));
};

const PROOF = 'Please select the proof of permanent residency.';
/**
 * Makes a field optional while still giving it a message; half() sets optional to false instead.
 */
const unmarked = (needed: string): Difference => ({ optional: true, needed });
const isBeneficiary = is(ids.category, 'declarant-resident-category-five');
/**
 * One condition serves for both showing and needing, so the field is needed just when it is shown.
 * The chosen proof is not enough by itself: the category must be the beneficiary one too.
 */
const proven = (proof: string) => {
  const when = all(isBeneficiary, is(ids.beneficiaryProof, proof));
  return { when, neededWhen: when };
};
/**
 * The extras are spread last, so they can add to or override the rest. The registration number
 * gets six columns and its message from here, and its two conditions from proven().
 */
const half = (needed: string, more?: Difference): Difference => ({ colSpan: 6, optional: false, needed, ...more });

/**
 * Keyed by role, not by field id; amend() brings the two together through ids. An entry is either
 * a set of overrides or a function of the field it changes. The card takes only neededWhen from
 * proven(), so its showing is left as the block made it, whereas the other document takes both
 * conditions.
 */
const differences = (): Differences<keyof ResidencyIds> => ({
  category: {
    ...unmarked('Please select your category.'),
    name: 'Declarant Resident Category',
    isNameHidden: true,
    onChange: clears('declarantResidencyBeneficiaryCard'),
  },
  permanentProof: { needed: PROOF },
  domicile: unmarked('Please upload the domicile certificate.'),
  permanentCertificate: unmarked('Please upload the permanent certificate.'),
  stateProof: { name: 'Select Proof of permanent employment State Government', needed: PROOF },
  stateEmployer: unmarked('Please upload the employer certificate.'),
  stateOther: unmarked('Please upload the other employment proof.'),
  centralProof: { name: 'Select Proof of Permanent Employee in the Central Government', needed: PROOF },
  centralEmployer: unmarked('Please upload the employer certificate.'),
  centralOther: unmarked('Please upload the other employment proof.'),
  // A function, because rewording one option needs the field's present options. The keys after the
  // spread override what it brings. Setting onChange to undefined drops the block's own handler,
  // and the clearing for this question is attached afterwards in residencyOfDeclarant().
  yearProof: (field) => ({
    ...relabelled({
      'rent-agreement': 'Rent Agreement along with atleast one year old Tenant verification Certificate',
    })(field),
    name: 'Select Proof of  Residency',
    needed: PROOF,
    onChange: undefined,
  }),
  bill: unmarked('Please upload the old electricity bill.'),
  passport: unmarked('Please upload the passport extracts.'),
  tenantMode: { needed: 'Please select the tenant verification mode.' },
  tenantNumber: { needed: 'Please enter the tenant verification number.' },
  owner: half('Please enter the name of the owner.', { name: 'Name of Owner' }),
  ownerNumber: half('Please enter the mobile number of the owner.'),
  address: { placeholder: 'Owner Address', needed: 'Please enter the address of the owner.' },
  tenant: half('Please enter the name of the tenant.', { name: 'Name of Tenant', placeholder: 'Tenant Name' }),
  relative: half('Please enter the name of the relative.'),
  relation: half('Please enter the relation of the tenant.'),
  purpose: half('Please enter the purpose of tenancy.'),
  status: half('Please enter the status of the tenant.'),
  rentAgreement: { needed: 'Please upload the tenant verification document.' },
  tenantCertificate: { needed: 'Please upload the tenant verification certificate.' },
  scheme: { options: schemes(), needed: 'Please select the beneficiary scheme.' },
  otherScheme: half('Please specify the scheme name.'),
  beneficiaryProof: half(PROOF, { neededWhen: isBeneficiary }),
  registrationNumber: half('Please enter the beneficiary number.', proven('card-reg-number')),
  connectionNumber: {
    ...proven('electricity-connection-number'),
    name: 'Domestic Electricity Connection Number ',
    placeholder: 'Domestic Electricity Connection Number',
    needed: 'Please enter the electricity connection number.',
  },
  card: {
    needed: 'Please upload the beneficiary card.',
    neededWhen: proven('beneficiary-card').when,
  },
  otherDocument: { needed: 'Please upload the other valid document.', ...proven('other-valid-doc') },
});

/** The category in which the declarant is a resident of the state, with its proof. */
export const residencyOfDeclarant = () => {
  // Amending must come before clearsDownTo(), since the undefined onChange of yearProof would
  // otherwise undo the clearing. The move must come before it too: the span from yearProof ends at
  // the tenancy status, and the rent agreement is spared only once it stands beyond that field.
  const fields = amend(residency({ ids, person: 'Declarant', categories, values }), ids, differences());
  // Another proof leaves the papers of a tenancy, and another category the name of a scheme.
  return clearsDownTo(
    moved(fields, ids.rentAgreement, ids.status),
    { [ids.category]: ids.otherDocument, [ids.yearProof]: ids.status },
    [ids.otherScheme],
  );
};
