/*
 * Builds the opening questions of the registration: whether there are several wives, how many,
 * whether the application is joint or single, who applies and why alone, the date of marriage and
 * residency. Many later answers depend on these, so their change handlers clear fields and reset
 * whole subforms elsewhere in the form. The lists of ids to clear are largely computed from the
 * fields themselves. The variant passed in supplies the questions on earlier acts and decides
 * whether residency is cleared too.
 */
import { all, any, has, not } from '../../../form-kit/conditions.ts';
import { choices, date, file, type Subform, select, YES_NO } from '../../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { answersIn } from '../../../form-kit/revise.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { REQUIRED } from '../../../records/plain-errors.ts';
import { hasOneWife, hasSeveralWives, isSingle } from '../conditions.ts';
import { parties } from '../parties.ts';
import { originIds } from '../presets.ts';
import { previousStatusIds } from '../spouse/status-ids.ts';
import type { Variant } from '../variant.ts';
import { reason } from './reason.ts';
import { reasonsPerWife } from './reasons-per-wife.ts';
import { residencyAnswers, residentSpouses } from './residency.ts';
import { residentParties } from './residency-per-party.ts';

/**
 * The choices follow the number of wives: with one wife "Wife alone" and "Husband alone", with two
 * "Wife 1 alone", "Wife 2 alone" and "Husband alone".
 */
const applicants = (scope: Scope) =>
  choices(Object.fromEntries(parties(scope).map(([value, name]) => [value, `${name} alone`])));

/** The first questions, which shape the rest of the form. */
export function registrationDetails({ consents, earlier, clearsResidency }: Variant): Subform {
  // Kept in a variable because it is used twice: as questions in the list, and as the source of
  // the ids that a change between jointly and singly clears.
  const whyAlone = reason();
  const identities = ids`wifeName wifeBirthDate wifeAge wifeGender husbandName husbandBirthDate husbandAge husbandGender`;
  // Cleared both when the application changes between jointly and singly and when another
  // applicant is chosen; the identities above are cleared in full by the former, while the latter
  // takes just the two genders from them.
  const ofApplicant = [
    consents.husband,
    ...ids`
      husbandAadhaarNumber husbandAgeProofDocumentSelection wifeNameOnMarriageCertificateSelection
      wifeNameForMarriageCertificate multipleSpouseResidentOfVeldoria`,
  ];

  // Everything asked after the question about several wives. That question clears the answers in
  // this list, so a field added here is covered without further work. The order of asking is also
  // a dependency: with several wives, "jointly or singly" stays hidden until their number is
  // chosen, and changing the number clears both that answer and the applicant.
  const below = [
    select(
      'specifyMultipleSpouseNumber',
      'Specify the number of spouses of the husband',
      { 2: '2', 3: '3', 4: '4' },
      {
        when: hasSeveralWives,
        needed: 'Specify Number of Multiple Spouse is required',
        onChange: clears('whoIsApplyingForMarriageService', 'marriageApplicationSubmitted'),
      },
    ),
    file('uploadStatutoryProvision', 'Upload the Proof of Statutory Provision', {
      when: hasSeveralWives,
      needed: 'Statutory provision is required',
    }),
    select(
      'marriageApplicationSubmitted',
      'Whether the memorandum is being submitted jointly or singly?',
      { jointly: 'Jointly', singly: 'Singly' },
      {
        when: not(all(hasSeveralWives, not(has('specifyMultipleSpouseNumber')))),
        needed: 'Whether the memorandum has been submitted singly or jointly is required',
        neededWhen: any(hasOneWife, all(hasSeveralWives, has('specifyMultipleSpouseNumber'))),
        onChange: inTurn(
          resetsSubforms('wives-details', 'declaration', 'witness-details-1', 'witness-details-2'),
          clears(
            'whoIsApplyingForMarriageService',
            ...answersIn(whyAlone),
            ...(clearsResidency ? ['residentOfVeldoria', ...residencyAnswers, ...originIds] : []),
            ...identities,
            ...ofApplicant,
          ),
        ),
      },
    ),
    select('whoIsApplyingForMarriageService', 'Who is applying for the service', applicants, {
      when: isSingle,
      needed: 'Who is applying for the service is required',
      // What an e-KYC has told of a gender can't be changed by hand: it would stay with whoever doesn't apply any more.
      onChange: inTurn(resetsSubforms('wives-details'), clears(...ofApplicant, 'wifeGender', 'husbandGender')),
    }),
    reasonsPerWife(),
    ...whyAlone,
    date('dateOfMarriage', 'Date of Marriage', {
      when: hasOneWife,
      colSpan: 6,
      needed: 'Date of marriage is required',
      onChange: inTurn(
        resetsSubforms('declaration', 'witness-details-1', 'witness-details-2'),
        clears(
          ...answersIn(earlier.act),
          ...previousStatusIds,
          ...ids`
            typeOfMarriageCeremony customOfficiantName customOfficiantNumber customOfficiantEmail
            customOfficiantAddress couplePhoto`,
        ),
      ),
    }),
    ...earlier.act,
    residentParties(),
    ...residentSpouses(),
  ];

  // These answers are left out of the clearing below, so they survive a change between one wife
  // and several. A change of the date of marriage does clear them.
  const acts = answersIn(earlier.act);
  const several = select(
    'marriageHasMultipleSpouse',
    'Whether there are multiple spouses in the marriage to be registered?',
    YES_NO,
    {
      needed: REQUIRED,
      onChange: inTurn(
        clears(
          ...answersIn(below).filter((id) => !acts.includes(id)),
          ...originIds,
          // Stored applications can hold something under these headings and this button.
          ...ids`
            husbandReligion polyandryWivesDetails marriageResidencyWifeCategory marriageResidencyHusbandCategory
            divorceCnrActionButton`,
        ),
        resetsSubforms(
          ...ids`
            wife-details wife-parents-details wife-guardians-details wife-present-address wife-permanent-address
            wives-details sub-registrar-jurisdiction marriage-registration-details religious-leader-details
            children-details documents`,
        ),
        (editor) => {
          // Has to come after the clearing above, which includes husbandReligion. With several
          // wives the answer is then filled in; with one wife it stays empty.
          if (hasSeveralWives(editor)) editor.set('husbandReligion', { value: 'islam', label: { en: 'Islam' } });
        },
      ),
    },
  );
  return { id: 'registration-details', name: 'Registration Details', fields: [several, ...below] };
}
