import { all, any, is } from '../../../form-kit/conditions.ts';
import { NOT_OFFERED } from '../../../form-kit/demands.ts';
import { type Field, type Subform, select } from '../../../form-kit/fields.ts';
import { clears, type Handler, resetsSubforms } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { amend, answersIn, cascade } from '../../../form-kit/revise.ts';
import { wrong } from '../../../form-kit/rules.ts';
import { choice } from '../../../form-kit/scope.ts';
import { REQUIRED } from '../../../records/plain-errors.ts';
import { intendedOwnership, PARTNERS } from '../household/ownership.ts';
import { man } from '../partner/man.ts';
import { isResident } from '../partner/partner.ts';
import { residency } from '../partner/residency.ts';
import { woman } from '../partner/woman.ts';
import { isIntending, isOutside, isWithin } from './conditions.ts';
import { intendedPlace } from './intended-place.ts';

const partners = [woman, man];
const areBothResidents = is('partnerResidentOfWithinVeldoria', 'both');

const forgetsHouseholds = resetsSubforms(
  'shared-house-hold-details-within-vd',
  'shared-house-hold-details-outside-vd',
  'details-of-intended-shared-household',
  'details-of-intended-shared-household-outside-vd',
);

/** What the registrar's office is found by. */
const clearsOffice = clears(
  ...ids`
    intendSharedHouseOwnershipStatus intendedPlaceVDSelectDistrict intendedPlaceVDSubDivision registrarSelection`,
);

/** Residents are Indians with a permanent address in the home state; of the other partner that isn't known. */
const forgetOthers: Handler = (editor) => {
  for (const { residency, nationality, address } of partners.filter((partner) => !isResident(partner)(editor))) {
    editor.clear(nationality.nationality, ...Object.values(residency), ...Object.values(address));
  }
};

/** Where the couple lives, and who of them is a resident of the home state. */
export const location = (): Field[] => {
  const whoIsResident = 'Which of the partner(s) is the resident of Veldoria?';
  const needed = 'Partner resident of within Veldoria is required';
  return [
    select(
      'liveInStatus',
      'Status of live-in relationship',
      {
        'already-in-live-in-relationship': 'Partners already in a live-in relationship',
        'intending-live-in-relationship': 'Persons intending to enter into a live-in relationship',
      },
      { needed: REQUIRED, onChange: [forgetsHouseholds, resetsSubforms('details-of-children')] },
    ),
    select(
      'registrationType',
      'Select the location of the registrants',
      {
        'within-vd': 'Persons staying within the territory of Veldoria',
        'outside-vd':
          'Resident(s) of Veldoria staying outside the territory of Veldoria but within the territory of Bharat',
      },
      { needed: REQUIRED, onChange: forgetsHouseholds },
    ),
    select(
      'partnerResidentOfWithinVeldoria',
      whoIsResident,
      { ...PARTNERS, both: 'Both', none: 'None' },
      {
        when: isWithin,
        needed,
        onChange: [
          resetsSubforms('woman-permanent-address', 'man-permanent-address'),
          forgetOthers,
          (editor) => {
            if (!areBothResidents(editor)) clearsOffice(editor);
          },
        ],
      },
    ),
    select(
      'partnerResidentOfOutsideVeldoria',
      whoIsResident,
      { ...PARTNERS, both: 'Both' },
      {
        when: isOutside,
        needed,
        onChange: [clears('liveInResidentWoman', 'liveInResidentMan', 'registrarSelection'), forgetOthers],
      },
    ),
  ];
};

const OWNERSHIP = 'intendSharedHouseOwnershipStatus';

/** The households' copies decide what is asked there: nobody can change them, nor send others. */
export const ownershipRules = ids`intendSharedHouseVDOwnershipStatusC3 intendOutsideSharedHouseVDOwnershipStatusC4`.map(
  (copy) => wrong(copy, NOT_OFFERED, ({ here }) => choice(here[copy]) !== choice(here[OWNERSHIP])),
);

/** The intended household's ownership is told once; its subforms, and what reads stored statements, have copies. */
const copyOwnership: Handler = (editor) => {
  const ownership = editor.here[OWNERSHIP];
  for (const copy of ids`
    intendSharedHouseVDOwnershipStatus intendSharedHouseVDOwnershipStatusOutsideVd
    intendSharedHouseVDOwnershipStatusC3 intendOutsideSharedHouseVDOwnershipStatusC4`) {
    if (editor.here[copy] !== ownership) editor.set(copy, ownership);
  }
};

export function registration(): Subform {
  const place = intendedPlace();
  const residencies = partners.flatMap((partner) =>
    amend(residency(partner), partner.residency, {
      category: ({ onChange = [] }) => ({ onChange: [onChange, clearsOffice].flat() }),
    }),
  );
  return {
    id: 'registration-details',
    name: 'Registration Details',
    fields: cascade(
      ['liveInStatus', 'registrationType'],
      [
        ...location(),
        ...residencies,
        intendedOwnership(OWNERSHIP, {
          when: all(isIntending, any(isWithin, isOutside)),
          needed: 'Ownership status is required',
          onChange: [resetsSubforms('details-of-intended-shared-household'), clears(...answersIn(place))],
          onAnyChange: copyOwnership,
        }),
        ...place,
        select(
          'registrarSelection',
          'Select the Registrar',
          {
            'woman-permanent-address':
              'Registrar having jurisdiction over the Place of Permanent Address of Woman in Veldoria.',
            'man-permanent-address':
              'Registrar having jurisdiction over the Place of Permanent Address of Man in Veldoria.',
          },
          {
            when: any(
              all(isIntending, isWithin, areBothResidents, is(OWNERSHIP, 'no-place')),
              all(isOutside, is('partnerResidentOfOutsideVeldoria', 'both')),
            ),
          },
        ),
      ],
    ),
  };
}
