/*
 * Compares the acknowledgement form with the registration form, field by field, and holds the
 * result against a list of accepted differences. Fields are paired by their path, and each is
 * turned into a record of texts: its plain traits, its conditions as answered for many samples,
 * and what its list and its change handler do. The samples are drawn once and used for both forms,
 * so a differing text comes from the forms and not from chance.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import { ids } from '../../form-kit/ids.ts';
import { pathIn } from '../../form-model/paths.ts';
import type { FieldConfig, FormOperations, ServiceConfig } from '../../form-model/types.ts';
import { FormSession } from '../../form-session/form-session.ts';
import { type FieldInForm, fieldsInForm } from '../../testing/fields-in-form.ts';
import { chosen } from '../../testing/issues.ts';
import { repeatableRandom } from '../../testing/random.ts';
import { sampleAnswers } from '../../testing/sample-answers.ts';
import { watchedApi } from '../../testing/watched-form.ts';
import { marriageRegistrationFormConfig } from '../marriage/index.ts';
import { marriageAcknowledgementFormConfig } from './index.ts';

/**
 * The samples are made from the fields of this form alone; those of the registration are asked
 * with the same answers.
 */
const fields = marriageAcknowledgementFormConfig().formConfig.subforms.flatMap((subform) => subform.fields);
const random = repeatableRandom();
/** Both spouses prove that they live in the state by an electricity connection, which no sample hits upon. */
const connected = {
  ...chosen({
    marriageHasMultipleSpouse: 'no',
    residentOfVeldoria: 'both',
    marriageResidentWifeCategory: 'marriage-resident-wife-category-five',
    wifeResidencyBeneficiarySelectionProof: 'domestic-electricity-connection-number',
    marriageResidentHusbandCategory: 'marriage-resident-husband-category-five',
    husbandResidencyBeneficiarySelectionProof: 'domestic-electricity-connection-number',
  }),
  multipleSpouseResidentOfVeldoria: [
    chosen({
      polyandryResidentOfVeldoria: 'husband',
      polyandryMarriageResidentCategory: 'marriage-resident-category-five',
      polyandryResidencyBeneficiarySelectionProof: 'domestic-electricity-connection-number',
    }),
  ],
};
/**
 * A condition is only compared on these 101 sets of answers, so a difference that none of them
 * brings out goes unnoticed. That is why the rare case is added by hand.
 */
const samples = [...Array.from({ length: 100 }, () => sampleAnswers(fields, () => random)), connected];

/**
 * Handlers that look at other answers see these: what a new session starts with, overlaid by the
 * electricity case.
 */
const answers = { ...new FormSession(marriageAcknowledgementFormConfig(), {} as ApiClient, {}).values, ...connected };

/** What a change clears and sets. */
function changesBy({ onChange }: FieldConfig, entry?: string) {
  // A set, because a handler may clear a path and then set it, which counts as one change.
  const changed = new Set<string>();
  const note = (path: string) => void changed.add(path);
  const operations = {
    resetSubform: note,
    setField: note,
    // What is set as a whole record isn't noted, so it doesn't count as a change here.
    setFields: () => {},
    getData: () => answers,
    getField: () => undefined,
  } as Partial<FormOperations>;
  // resetFields gets a list of paths where the others get one, so each of its paths is noted
  // separately.
  onChange?.({ ...operations, resetFields: (paths) => paths.forEach(note) } as FormOperations, entry);
  // Sorted, so that two handlers that touch the same fields in another order count as equal.
  return [...changed].sort();
}

const ASKED = ['hidden', 'disabled', 'required', 'options'];

/** What a renderer learns of a field, as texts. */
async function traitsOf({ field, entry }: FieldInForm): Promise<Record<string, string | undefined>> {
  // These are taken out because they don't compare well as texts. The query and the handler are
  // described by what they do, further down, while nested fields and dependencies aren't compared
  // for this field at all.
  const { fields: _, query, dependencies, onChange, ...traits } = field;
  const told = Object.entries(traits).map(([trait, value]) => {
    // Only these four are called with answers. Another trait that is a function has no JSON text
    // and ends up undefined, just like a trait that is absent, so a difference there isn't found.
    const isAsked = typeof value === 'function' && ASKED.includes(trait);
    // The answers to all samples become one text, such as [true,false,…]. A single sample with
    // another result is enough to make the trait differ.
    return [trait, JSON.stringify(isAsked ? samples.map((answers) => value(answers as never, entry as never)) : value)];
  });
  // Asks for the list before anything is answered. A failure becomes its own text, so two fields
  // that fail with different messages differ; the content of a list that does arrive isn't
  // compared. Without a query this stays undefined.
  const choices = await query
    ?.getOptions(
      {},
      watchedApi(() => {}),
      entry,
    )
    .then(() => 'a list', String);
  // Only an explicit false counts as waiting, so a field without a query, or one whose query has
  // no such condition, is told as 'false'.
  return {
    ...Object.fromEntries(told),
    'waits for its list': String(query?.enabled?.({}, entry) === false),
    'list without answers': choices,
    changes: String(changesBy(field, entry)),
  };
}

/** The declarations are left out: they are each form's own. */
const fieldsByPath = (service: ServiceConfig) =>
  new Map(
    fieldsInForm(service)
      .filter(({ where }) => !where.startsWith('declaration /'))
      .map((found) => [pathIn(found.entry, found.field.id), found]),
  );

/**
 * The accepted differences by trait, each with the ids of its fields. Under missing are fields
 * that only the registration has, under new those that only this form has; the other keys are
 * traits as traitsOf names them. Pairing goes by path, so a consent with another id in each form
 * stands in both of the first two. A field that differs in several ways, such as
 * husbandLiveInDeceasedRegistrationNo in name and placeholder, stands under each.
 */
const DIFFERENCES: Record<string, string[]> = {
  missing: ids`
    wifeAadhaarConsentNotRegisterMarriage husbandAadhaarConsentNotRegisterMarriage
    polyandryWifeAadhaarConsentNotRegisterMarriage`,
  new: ids`
    registeredInWhichAct registeredInWhichAct2 registeredInWhichAct3 actName
    marriageRegistrationNumber marriageRegistrationDate uploadMarriageRegistrationCertificate
    wifeAadhaarConsentRegisterMarriage husbandAadhaarConsentRegisterMarriage

    polyandryRegisteredInWhichAct polyandryRegisteredInWhichAct2 polyandryActName
    polyandryMarriageRegistrationNumber polyandryMarriageRegistrationDate
    polyandryUploadMarriageRegistrationCertificate polyandryWifeAadhaarConsentRegisterMarriage`,

  name: ids`
    marriageHasMultipleSpouse wifeUploadExtractOfPassport wifeLiveInDeceasedDeathCertificate
    husbandUploadExtractOfPassport husbandLiveInDeceasedRegistrationNo customsGoverningCheckbox
    polyandryWifeUploadExtractOfPassport polyandryWifeGuardiansVdWardNumber polyandryMarriagePlaceVDAddress
    polyandryCustomsGoverningCheckbox`,
  placeholder: ids`
    husbandLiveInDeceasedRegistrationNo husbandLiveInDeceasedName customReligiousLeaderNumber
    polyandryMarriagePlaceVDAddress`,
  label: ids`customsGoverningCheckbox polyandryCustomsGoverningCheckbox`,
  options: ids`
    marriageResidentWifeCategory marriageResidentHusbandCategory polyandryMarriageResidentCategory
    typeOfMarriageCeremony`,
  maxLength: ids`
    polyandryWifeAnnulledCNRNumber polyandryWifeParentsHvnMarriageCertificateNo
    polyandryWifeGuardiansHvnMarriageCertificateNo`,
  required: ids`
    multipleSpouseWifeLegalGuardianDetails polyandryForRegistrationMarriageNullityDate
    polyandryForMarriageNullityHVNRegistrationNumber`,
  hidden: ids`
    wifeResidencyBeneficiaryStateCentreCard husbandResidencyBeneficiaryStateCentreCard
    polyandryResidencyBeneficiaryStateCentreCard afterCodeWitnessOneAadhaarConsent`,

  given: ids`wifeAadhaarNumber husbandAadhaarNumber polyandryWifeAadhaarNumber`,
  changes: ids`
    marriageHasMultipleSpouse marriageApplicationSubmitted whoIsApplyingForMarriageService dateOfMarriage
    polyandryMarriageApplyingSinglyReason residentOfVeldoria polyandryWifeNullityStateSelection`,
  'list without answers': ids`
    polyandryWifeParentsCantonmentBoard polyandryWifeCantonmentBoard polyandryWifePermanentCantonmentBoard
    wifeGuardiansVDDistrict wifeGuardiansTehsil wifeGuardiansBlock wifeGuardiansGramPanchayat wifeGuardiansVillage
    wifeGuardiansMunicipalArea wifeGuardiansVdNagarPalika wifeGuardiansVdNagarPanchayat wifeGuardiansVdNagarNigam
    husbandGuardiansVdNagarPanchayat husbandGuardiansVdNagarNigam husbandGuardiansCantonmentBoard`,
  'waits for its list': ids`
    wifeParentsBlock wifeParentsMunicipalArea wifeParentsVdNagarPalika wifeParentsVdNagarPanchayat
    husbandParentsBlock husbandParentsMunicipalArea husbandParentsVdNagarPalika husbandParentsVdNagarPanchayat
    husbandParentsVdNagarNigam
    wifeBlock wifeMunicipalArea wifePresentVdNagarPalika wifePresentVdNagarPanchayat wifePresentVdNagarNigam
    husbandBlock husbandMunicipalArea husbandPresentVdNagarPalika husbandPresentVdNagarPanchayat
    husbandPresentVdNagarNigam
    wifePermanentBlock wifePermanentMunicipalArea wifePermanentVdNagarPalika wifePermanentVdNagarPanchayat
    wifePermanentVdNagarNigam
    husbandPermanentBlock husbandPermanentMunicipalArea husbandPermanentVdNagarPalika
    husbandPermanentVdNagarPanchayat husbandPermanentVdNagarNigam
    marriagePlaceVDBlock marriagePlaceVDMunicipalArea marriagePlaceVdNagarPalika marriagePlaceVdNagarPanchayat
    marriagePlaceVdNagarNigam`,
};

test('the form is the one of a registration but for these differences', async () => {
  const here = fieldsByPath(marriageAcknowledgementFormConfig());
  const there = fieldsByPath(marriageRegistrationFormConfig());
  // The loop below walks this form only, so fields that just the registration has must be
  // collected first.
  const found = [...there].filter(([path]) => !here.has(path)).map(([, { field }]) => `missing: ${field.id}`);
  for (const [path, own] of here) {
    const twin = there.get(path);
    const traits = await traitsOf(own);
    const others = twin ? await traitsOf(twin) : {};
    // Keys of both are needed: a trait that only one of the two has is undefined in the other and
    // counts as differing.
    const differing = Object.keys({ ...traits, ...others }).filter((trait) => traits[trait] !== others[trait]);
    // A field without a twin is reported once as new, and not again for each of its traits.
    found.push(...(twin ? differing : ['new']).map((trait) => `${trait}: ${own.field.id}`));
  }
  const expected = Object.entries(DIFFERENCES).flatMap(([trait, fields]) => fields.map((id) => `${trait}: ${id}`));
  // It works both ways: a difference that isn't listed fails, and so does a listed one that no
  // longer exists. The order within the table doesn't matter, but an id written twice under a
  // trait would fail.
  assert.deepEqual(found.sort(), expected.sort());
});
