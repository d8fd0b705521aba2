/*
 * Builds the question whether the testator is a resident and, for residents, the ground of
 * residency with its proofs. The shared residency block creates the fields from the ids,
 * categories and values given here, amend applies the testator's differences to them by role, and
 * askedWhen puts the result behind the residency answer. Handlers on the answers higher up clear
 * what was given further down, so that a changed ground doesn't keep old proofs. The permanent
 * address is tied in too: changing the residency answer empties it except for the ward, and a
 * resident gets the home state filled in.
 */
import { residency } from '../../../form-kit/blocks/residency.ts';
import { LABELS, type ResidencyIds, VALUES } from '../../../form-kit/blocks/residency-terms.ts';
import { all, has, is, not } from '../../../form-kit/conditions.ts';
import { choices, type Field, select, YES_NO } from '../../../form-kit/fields.ts';
import { clears, type Handler, inTurn } from '../../../form-kit/handlers.ts';
import { ids as words } from '../../../form-kit/ids.ts';
import { amend, askedWhen, type Difference, type Differences } from '../../../form-kit/revise.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { HOME_STATE_OPTION } from '../../../records/values.ts';
import { isResident } from '../conditions.ts';
import { testatorPermanent } from '../party/address-ids.ts';

/**
 * Maps the role a field plays in the shared block to the id under which this form knows it. The
 * block, the differences and the handlers all go through these roles. Note how close heading and
 * category are: their ids differ just in Residency and Resident. An id added under a new role
 * joins the lists cleared by the category and residency questions, because those are taken from
 * the values of this object.
 */
const ids: ResidencyIds = {
  heading: 'willResidencyTestatorCategory',
  category: 'willResidentTestatorCategory',
  permanentProof: 'willSelectPermanentResidencyTestatorProof',
  domicile: 'testatorUploadDomicileCertificate',
  permanentCertificate: 'testatorUploadStatePermanentCertificate',
  stateProof: 'willSelectPermanentEmployeeStateTestatorProof',
  stateEmployer: 'testatorUploadEmployerCertificate',
  stateOther: 'testatorUploadOtherEmployementProof',
  centralProof: 'willSelectPermanentEmployeeCentralTestatorProof',
  centralEmployer: 'testatorUploadCentralEmployerCertificate',
  centralOther: 'testatorUploadCentralOtherEmployementProof',
  yearProof: 'testatorPermanentResidencyTestatorProofNotLessOneYear',
  bill: 'testatorResidencyOldElectricityBill',
  passport: 'testatorResidencyPassportExtracts',
  tenantMode: 'testatorResidencyTenantProofSelection',
  tenantNumber: 'testatorResidencyRentAgreement',
  button: 'testatorTenantActionButton',
  owner: 'testatorNameOfOwner',
  ownerNumber: 'testatorMobileNo',
  address: 'testatorFullAddress',
  tenant: 'testatorNameOfTenant',
  relative: 'testatorResidencyTenantRelativeName',
  relation: 'testatorResidencyTenantRelativeRelation',
  purpose: 'testatorResidencyTenantTenancyPurpose',
  status: 'testatorResidencyTenantStatus',
  tenantCertificate: 'testatorResidencyTenantVerificationCertificate',
  rentAgreement: 'testatorUploadRentAgreement',
  scheme: 'testatorResidencyBeneficiarySchemeSelection',
  otherScheme: 'testatorResidencyBeneficiaryOtherSchemeName',
  beneficiaryProof: 'willSelectPermanentResidencyTestatorProofOfScheme',
  registrationNumber: 'testatorResidencyBeneficiaryRegistrationNo',
  connectionNumber: 'testatorResidencyBeneficiaryElectricityConnectionNo',
  card: 'testatorResidencyBeneficiaryCard',
  otherDocument: 'testatorResidencyOtherValidDocument',
};

/**
 * The texts read on from one another, with or at the end of the first four. The keys category4 and
 * category5 are repeated as literals in the conditions below, so they can't be renamed here alone.
 */
const categories = {
  category1:
    'Is eligible to be a permanent resident under the notification issued by the State Government in this regard, or',
  category2: 'Is a permanent employee of the State Government or its undertakings/entities, or',
  category3:
    'Is a permanent employee of the Central Government or its undertakings/entities, employed within the territory of the State, or',
  category4: 'Has been residing in the State for not less than one year, or',
  category5:
    'Is a beneficiary of any scheme of the State Government or the Central Government, applicable in the State.',
};

/**
 * Option values that the block offers and the conditions below test, kept in one place so the two
 * can't drift apart. Two are easily confused: the key tenantNumber stands for the value
 * registration-number, whereas the key registrationNumber stands for beneficiary-card.
 */
const values = {
  bill: 'old-electricity-bill',
  passport: 'passport-extracts',
  rent: 'rent-agreement',
  tenantNumber: 'registration-number',
  tenantCertificate: 'tenant-certificate',
  electricity: 'vpcl',
  otherScheme: 'other',
  registrationNumber: 'beneficiary-card',
  card: 'beneficiary-card-issued-by-state',
};

/**
 * Looks at the scheme alone, not at the category. It picks which proofs are offered, and the
 * conditions that also need the category combine it with category5.
 */
const isConsumer = is(ids.scheme, values.electricity);

/** Consumers of electricity have a connection instead of a card with a number. */
export const benefitProofs = (consumersCard: string) => (scope: Scope) =>
  choices({
    ...(isConsumer(scope)
      ? { [VALUES.connectionNumber]: LABELS.connectionNumber, [values.card]: consumersCard }
      : { [values.registrationNumber]: LABELS.registrationNumber, [values.card]: LABELS.card }),
    [VALUES.otherDocument]: LABELS.otherDocument,
  });

/**
 * Here this is the message shared by three proof selects, not a field id as the same name is in
 * the neighbouring files.
 */
const PROOF = 'Please provide Testator residency proof';
/** Demanded although it bears no mark. */
const unmarked = (needed: string): Difference => ({ optional: true, needed });

/** Answers that stored wills may still hold although no field asks for them. */
const FORMER = words`
  testatorResidencyBeneficiaryNumber testatorUploadResidencyBeneficiaryCard willResidencyOtherValidDocument`;

/**
 * Leaves out the heading and the category itself, so the category's handler can clear everything
 * that depends on it without wiping the answer just given.
 */
const { heading, category, ...proofs } = ids;
/**
 * Answers about the tenancy that go when either the kind of yearly proof or the way of proving the
 * tenancy changes. The rent agreement is kept out because it is asked for under both ways; the
 * handler of yearProof names it separately.
 */
const tenancy = [ids.tenantNumber, ids.owner, ids.ownerNumber, ids.address, ids.tenant, ids.tenantCertificate];

/**
 * Spread into the fields of the tenancy record, which are asked when the tenancy is proved by its
 * number.
 */
const isTenant: Difference = { when: is(ids.tenantMode, values.tenantNumber) };
const rents = is(ids.yearProof, values.rent);
/**
 * Both parts are needed: a scheme of vpcl counts just while category5 is the chosen ground.
 */
const provesConsumption = all(is(ids.category, 'category5'), isConsumer);

/**
 * Each entry changes the block's field of the same role. Where a helper is spread in, keys written
 * after it win. A key set to undefined is still present in the entry, which differs from leaving
 * it out. Changing the scheme also clears the proof, since the lists differ: beneficiary-card is
 * not offered to electricity consumers. As an example of neededWhen, category5 with vpcl and
 * beneficiary-card-issued-by-state makes the condition on card true, while the same proof under
 * widow-pension makes it false.
 */
const differences = (): Differences<keyof ResidencyIds> => ({
  category: {
    name: 'Resident Testator Category',
    needed: 'Please provide Testator residency category',
    onChange: clears(...Object.values(proofs), ...FORMER),
  },
  permanentProof: { needed: PROOF },
  domicile: unmarked('Please upload domicile certificate'),
  permanentCertificate: unmarked('Please upload state permanent certificate'),
  stateProof: { name: 'Select Proof of permanent employment State Government', needed: PROOF },
  stateEmployer: unmarked('Please upload employer certificate'),
  stateOther: {
    ...unmarked('Please upload other employment proof'),
    name: 'Upload other Documentary Proof of Employment',
  },
  centralProof: { name: 'Select Proof of Permanent Employee in the Central Government', needed: PROOF },
  centralEmployer: unmarked('Please upload central employer certificate'),
  centralOther: {
    ...unmarked('Please upload other employment proof'),
    name: 'Upload other Documentary proof of Employment',
  },
  yearProof: { needed: undefined, onChange: clears(ids.passport, ...tenancy, ids.rentAgreement) },
  bill: unmarked('Please upload old electricity bill'),
  passport: unmarked('Please upload passport extracts'),
  tenantMode: { needed: 'Please provide Testator residency tenant proof', onChange: clears(...tenancy) },
  tenantNumber: {
    ...unmarked('Please provide Testator residency rent agreement'),
    ...isTenant,
    placeholder: undefined,
  },
  button: isTenant,
  owner: { ...isTenant, name: 'Name of Owner', needed: 'Please provide Testator name of owner' },
  ownerNumber: {
    ...isTenant,
    name: 'Mobile No',
    placeholder: 'Mobile Number',
    needed: 'Please provide Testator mobile number',
  },
  address: { ...isTenant, needed: 'Please provide Testator full address' },
  tenant: {
    ...isTenant,
    name: 'Name of Tenant',
    colSpan: 6,
    optional: false,
    needed: 'Please provide Testator name of tenant',
  },
  relative: { ...isTenant, needed: 'Please provide Testator tenant relative name' },
  relation: { ...isTenant, needed: 'Please provide Testator tenant relative relation' },
  purpose: { ...isTenant, needed: 'Please provide Testator tenant tenancy purpose' },
  status: { ...isTenant, needed: 'Please provide Testator tenant status' },
  tenantCertificate: {
    when: all(rents, is(ids.tenantMode, values.tenantCertificate)),
    needed: 'Please provide Testator tenant verification certificate',
  },
  rentAgreement: {
    when: all(rents, has(ids.tenantMode)),
    needed: 'Please upload rent agreement',
    neededWhen: all(is(ids.category, 'category4'), rents),
  },
  scheme: {
    ...unmarked('Please provide Testator residency beneficiary scheme'),
    onChange: clears(ids.otherScheme, ids.beneficiaryProof, ids.card, ...FORMER),
  },
  otherScheme: {
    needed: 'Please provide Testator residency beneficiary other scheme name',
    placeholder: undefined,
  },
  beneficiaryProof: {
    ...unmarked('Please provide Testator residency proof of scheme'),
    options: benefitProofs('Beneficiary Card issued by State / Central Government'),
    neededWhen: provesConsumption,
    onChange: clears(ids.card, ...FORMER),
  },
  registrationNumber: {
    when: all(is(ids.category, 'category5'), not(isConsumer), is(ids.beneficiaryProof, values.registrationNumber)),
    needed: undefined,
    colSpan: 6,
  },
  connectionNumber: { needed: 'Please provide Testator residency beneficiary electricity connection number' },
  card: {
    ...unmarked('Please upload Testator residency beneficiary card'),
    neededWhen: all(provesConsumption, is(ids.beneficiaryProof, values.card)),
  },
  otherDocument: {
    ...unmarked('Please upload Testator residency other valid document'),
    neededWhen: all(provesConsumption, is(ids.beneficiaryProof, VALUES.otherDocument)),
  },
});

/** A resident's permanent address lies in the home state, which nobody can choose there. */
export const livesAtHome: Handler = (editor) => {
  // Does nothing for a testator who is not a resident, so a state chosen by hand is left as it is.
  // It has to follow whatever empties the permanent address, as it does in the residency and
  // nationality handlers; run earlier, the state it sets would be cleared again.
  if (isResident(editor)) editor.set(testatorPermanent.state, HOME_STATE_OPTION);
};

/** What another answer about the residency takes away: the ward stays. */
const { ward, ...permanent } = testatorPermanent;
/**
 * Unlike the category's handler, this list takes in the category and heading too, because the
 * whole block depends on the residency answer. It also holds the permanent state, which
 * livesAtHome then sets again for a resident.
 */
const cleared = [...Object.values(ids), ...FORMER, 'testatorSameAsPresentAddress', ...Object.values(permanent)];

/** Whether the testator lives in the state, on which ground, and what proves it. */
export const residencyOfTestator = (): Field[] => [
  select('whetherTestatorResidentOfVeldoria', 'Whether the Testator is Resident of Veldoria?', YES_NO, {
    needed: 'Please provide Testator residency status',
    onChange: inTurn(clears(...cleared), livesAtHome),
  }),
  ...askedWhen(isResident, amend(residency({ ids, person: 'Testator', categories, values }), ids, differences()), [
    ids.permanentProof,
    ids.stateProof,
    ids.centralProof,
    ids.yearProof,
    ids.scheme,
  ]),
];
