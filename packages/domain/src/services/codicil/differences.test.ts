/*
 * Pins down where the codicil's form departs from the will's. Sample wills are filled in through
 * the will's form, and the fields of both forms are then compared path by path under those same
 * answers. Each departure becomes a string such as 'required: testatorPanNumber', and the sorted
 * strings must equal those written out in DIFFERENCES. So the test fails on a new difference and
 * also on a listed one that has gone. It looks from the will's side: a field that only the codicil
 * has is not reported.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import { ids } from '../../form-kit/ids.ts';
import { pathIn } from '../../form-model/paths.ts';
import type { FormValues, ServiceConfig } from '../../form-model/types.ts';
import { fieldsInForm } from '../../testing/fields-in-form.ts';
import { applicationFor } from '../../testing/fill-in.ts';
import { wills } from '../../testing/wills.ts';
import { willRegistrationFormConfig } from '../will/index.ts';
import { codicilRegistrationFormConfig } from './index.ts';

/**
 * A key is 'missing', the type that the codicil's field has instead of the will's, or the name of
 * a trait. A field of another type is listed under that type alone, as its traits are then not
 * compared, while one of the same type is listed under each trait that differs:
 * legateeAsAPartyIndividualName stands under both name and placeholder. Duplicates are kept on
 * both sides, so an id that differs at two paths has to be listed twice.
 */
const DIFFERENCES: Record<string, string[]> = {
  missing: ids`
    testatorAadhaarConsent testatorAadhaarNumber testatorAadharAddress testatorPresentAddressPresentVdWard
    testatorPermanentAddressVdWard
    executorAadharAddress executorPresentAddressVDWard executorPermanentAddressVdWard
    legateeAsAPartyIndividualAddress legateeAsAPartyIndividualVdPresentWard legateeAsAPartyIndividualVdPermanentWard
    legateeAsAPartyTrustAadharBirthDate legateeAsAPartyTrustAadharAge legateeAsAPartyTrustAadharGender
    legateeAsAPartyTrustAadharAddress
    legateeAsAPartyNgoAadharBirthDate legateeAsAPartyNgoAadharAge legateeAsAPartyNgoAadharGender
    legateeAsAPartyNgoAadharAddress
    legateeAsANonProfitAbleAadharBirthDate legateeAsANonProfitAbleAadharAge legateeAsANonProfitAbleAadharGender
    legateeAsANonProfitAbleAadharAddress
    legateeAsAnInstituionAadharBirthDate legateeAsAnInstituionAadharAge legateeAsAnInstituionAadharGender
    legateeAsAnInstituionAadharAddress
    individualAadharAddress
    authorisedPersonAadharAddress authorisedPersonPresentVDWard authorisedPersonVdPermanentWard`,

  // Typed instead of told by e-KYC, and files instead of photos.
  date: ids`
    testatorBirthDate executorBirthDate legateeAsAPartyIndividualBirthDate individualBirthDate
    authorisedPersonBirthDate`,
  string: ids`
    testatorAge executorAadhaarNumber executorAge legateeAsAPartyIndividualAdharNumber legateeAsAPartyIndividualAge
    legateeAsAPartyTrustAadharNumber legateeAsAPartyNgoAadhaarNumber legateeAsANonProfitAbleAdharNumber
    legateeAsAnInstituionAadhaarNumber individualAadharNumber individualAge authorisedPersonAadhaarNumber
    authorisedPersonAge`,
  select: ids`testatorGender executorGender legateeAsAPartyIndividualGender individualGender authorisedPersonGender`,
  file: ids`photoOfTestator executorPhoto individualLegateePhoto authorisedPersonPhoto`,

  required: ids`
    testatorPanNumber testatorUploadPan testatorPresentAddressState
    legateeAsAPartyIndividualAdharConsent legateeAsAPartyIndividualMail legateeAsAPartyTrustAadhaarConsent
    legateeAsAPartyTrustMail legateeAsANgoAadhaarConsent legateeAsANonProfitAbleAdharConsent
    legateeAsANonProfitAbleMail legateeAsAnInstituionAadhaarConsent
    emailIdOfNgoAddress institutionRegistrationNumber authorisedPersonEmailId authorisedPersonVdPermanentPin`,
  shown: ids`
    testatorPermanentAddressVdMunicipalWardNumber
    anyExecutorForWill executorAadhaarConsent executorOtherReligion authorisedPersonCategory`,
  name: ids`
    legateeAsAPartyIndividualName legateeAsAPartyTrustChairpersonName legateeAsAPartyNgoPresidentName
    emailIdOfNgoAddress authorisedPersonBirthCertificateRegistrationNumber designatedPartyOtherSpouseName
    anyOtherInstruction uploadWrittenWillDocument`,
  placeholder: ids`
    testatorResidencyBeneficiaryElectricityConnectionNo legateeAsAPartyIndividualName
    legateeAsAPartyTrustChairpersonName legateeAsAPartyNgoPresidentName legateeAsANonProfitAbleName
    authorisedPersonName authorisedPersonBirthCertificateRegistrationDateOfBirth anyOtherInstruction`,
  maxLength: ids`
    legateeAsAPartyTrustMobileNo legateeAsAPartyNgoMobileNumber legateeAsAPartyNgoContactNo
    legateeAsANonProfitAbleContact legateeAsAnInstituionHeadMobile authorisedPersonAadhaarMobileNumber`,
  colSpan: ids`individualName`,
};

/** Subforms that are each form's own, and the estate. */
const OTHERS = /^(registration|jurisdiction|witnesses|declaration|details-of-(immovable|movable|others)-estate)/;

/** The fields by their paths, with what people see of them in these applications. */
const traitsIn = (service: ServiceConfig, applications: FormValues[]) =>
  new Map(
    fieldsInForm(service)
      .filter(({ where }) => !OTHERS.test(where))
      .map(({ field: { id, type, hidden, ...field }, entry }) => {
        // Only these traits and the type are compared; a change of handler, for example, does not
        // show up here.
        const { name, placeholder, maxLength, colSpan, required } = field;
        // hidden is either a fixed value or a function of the answers. Both ways the list gets one
        // item for each application, in the same order for both forms, and a true in it means that
        // the field is hidden there.
        const shown = applications.map((answers) => (typeof hidden === 'function' ? hidden(answers, entry) : hidden));
        const traits = { name, placeholder, maxLength, colSpan, required, shown };
        // The path is the key because an id alone does not tell in which entry a field stands. The
        // entries keep the order in which traits was written, which the comparison by position
        // below depends on.
        return [pathIn(entry, id), { id, type, traits: Object.entries(traits) }];
      }),
  );

test('a codicil asks what a will asks, but for these differences', async () => {
  const will = willRegistrationFormConfig();
  const applications: FormValues[] = [];
  // The values come from the will's form alone and are given to both forms, so a difference in
  // shown stems from the conditions and not from the answers.
  for (const answers of Object.values(wills)) applications.push((await applicationFor(will, answers)).values);

  const fields = traitsIn(codicilRegistrationFormConfig(), applications);
  const found = [...traitsIn(will, applications)].flatMap(([path, { id, type, traits }]) => {
    const own = fields.get(path);
    // An absent field gives 'missing: individualAadharAddress', one of another type gives 'date:
    // testatorBirthDate'. Returning here also ensures that own is defined below.
    if (own?.type !== type) return `${own?.type ?? 'missing'}: ${id}`;
    // The index fits both lists, as they hold the same traits in the same order. The comparison
    // has to be a deep one because shown is an array, and two arrays with equal items are not
    // identical.
    const differing = traits.filter(([, value], at) => !isDeepStrictEqual(value, own.traits[at]![1]));
    return differing.map(([trait]) => `${trait}: ${id}`);
  });
  // Brings the table into the form of the found strings: an id under colSpan becomes 'colSpan:
  // individualName'.
  const expected = Object.entries(DIFFERENCES).flatMap(([trait, fields]) => fields.map((id) => `${trait}: ${id}`));
  // Both are sorted since one follows the order of the will's fields and the other that of the
  // table.
  assert.deepEqual(found.sort(), expected.sort());
});
