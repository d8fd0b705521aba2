import { all, has, not } from '../../../form-kit/conditions.ts';
import { choices, date, file, type Subform, select, YES_NO } from '../../../form-kit/fields.ts';
import { clears, resetsSubforms } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { answersIn, cascade } from '../../../form-kit/revise.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { REQUIRED } from '../../../records/plain-errors.ts';
import { hasOneWife, hasSeveralWives, isSingle } from '../conditions.ts';
import { forgetsOrigin } from '../home-state.ts';
import { parties } from '../parties.ts';
import { ofSpouses } from '../party-presets.ts';
import { husbandIds, wifeIds } from '../spouse/ids.ts';
import { previousStatusIds } from '../spouse/status-ids.ts';
import type { Variant } from '../variant.ts';
import { reason } from './reason.ts';
import { reasonsPerWife } from './reasons-per-wife.ts';
import { residentSpouses } from './residency.ts';
import { residentParties } from './residency-per-party.ts';

const applicants = (scope: Scope) =>
  choices(Object.fromEntries(parties(scope).map(([value, name]) => [value, `${name} alone`])));

/** The first questions, which shape the rest of the form. */
export function registrationDetails({ consents, earlier, clearsResidency }: Variant): Subform {
  const whyAlone = reason();
  const residents = residentSpouses();
  const identities = [wifeIds.identity, husbandIds.identity];
  /**
   * What only who applies is asked, and the gender, which nobody can change by hand; no identity that e-KYC has
   * confirmed outlives a change of applicant.
   */
  const ofApplicant = [
    ...identities.flatMap(({ aadhaarNumber, gender, address }) => [aadhaarNumber, gender, address]),
    ...[consents.wife, consents.husband, husbandIds.ageProof.document],
    ...ids`wifeNameOnMarriageCertificateSelection wifeNameForMarriageCertificate multipleSpouseResidentOfVeldoria`,
  ];

  const fields = cascade(
    ['marriageHasMultipleSpouse'],
    [
      select(
        'marriageHasMultipleSpouse',
        'Whether there are multiple spouses in the marriage to be registered?',
        YES_NO,
        {
          needed: REQUIRED,
          onChange: [
            clears('husbandReligion', ...previousStatusIds),
            forgetsOrigin(husbandIds),
            resetsSubforms(
              ...ids`
                wife-details wife-parents-details wife-guardians-details wife-present-address wife-permanent-address
                wives-details sub-registrar-jurisdiction marriage-registration-details religious-leader-details
                children-details documents`,
            ),
            (editor) => {
              if (hasSeveralWives(editor)) editor.set('husbandReligion', { value: 'islam', label: { en: 'Islam' } });
            },
          ],
        },
      ),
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
          onChange: [
            resetsSubforms('wives-details', 'declaration', 'witness-details-1', 'witness-details-2'),
            clears(
              'whoIsApplyingForMarriageService',
              ...answersIn(whyAlone),
              ...ofApplicant,
              ...identities.flatMap((identity) => Object.values(identity)),
              ...(clearsResidency ? answersIn(residents) : []),
            ),
            ...(clearsResidency ? [ofSpouses(forgetsOrigin)] : []),
          ],
        },
      ),
      select('whoIsApplyingForMarriageService', 'Who is applying for the service', applicants, {
        when: isSingle,
        needed: 'Who is applying for the service is required',
        onChange: [resetsSubforms('wives-details'), clears(...ofApplicant, ...answersIn(whyAlone))],
      }),
      reasonsPerWife(),
      ...whyAlone,
      date('dateOfMarriage', 'Date of Marriage', {
        when: hasOneWife,
        colSpan: 6,
        needed: 'Date of marriage is required',
        onChange: [
          resetsSubforms('declaration', 'witness-details-1', 'witness-details-2'),
          clears(
            ...answersIn(earlier.act),
            ...previousStatusIds,
            ...ids`
              typeOfMarriageCeremony customOfficiantName customOfficiantNumber customOfficiantEmail
              customOfficiantAddress couplePhoto`,
          ),
        ],
      }),
      ...earlier.act,
      residentParties(),
      ...residents,
    ],
  );

  return { id: 'registration-details', name: 'Registration Details', fields };
}
