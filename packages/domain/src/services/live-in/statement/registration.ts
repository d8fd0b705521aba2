/*
 * Asks where the couple lives, which partner is a resident of the home state, how residency is
 * proved, and what leads to the registrar's office. The questions hang on each other from top to
 * bottom, so a change handler on an upper one empties the lower answers and resets the subforms
 * that depended on them. Some emptied values are fixed by the form and not open to choice, and the
 * handlers write these again afterwards. That makes the order inside each `inTurn` matter: resets
 * and clears first, then whatever is written anew.
 */
import { all, any, has, is } from '../../../form-kit/conditions.ts';
import { type Field, type Subform, select } from '../../../form-kit/fields.ts';
import { clears, type Handler, inTurn, resetsSubforms } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { amend, answersIn } from '../../../form-kit/revise.ts';
import { choice } from '../../../form-kit/scope.ts';
import { HOME_STATE_OPTION, INDIAN_NATIONALITY_OPTION } from '../../../records/values.ts';
import { HOUSEHOLDS, isIntending, isOutside, isWithin } from '../conditions.ts';
import { intendedOwnership, PARTNERS } from '../household/ownership.ts';
import { man } from '../partner/man.ts';
import type { Partner } from '../partner/partner.ts';
import { residency } from '../partner/residency.ts';
import { woman } from '../partner/woman.ts';
import { chosenPlace, intendedPlace } from './intended-place.ts';

const WITHIN = 'partnerResidentOfWithinVeldoria';
const OUTSIDE = 'partnerResidentOfOutsideVeldoria';
const OWNERSHIP = 'intendSharedHouseOwnershipStatus';
/** What the registrar's office is found by. */
export const OFFICE = [OWNERSHIP, ...ids`intendedPlaceVDSelectDistrict intendedPlaceVDSubDivision registrarSelection`];

/**
 * Ids of subforms, which are spelled differently from the step keys in `index.ts`, such as
 * `sharedHouseHoldDetailsWithinVD`.
 */
const HOUSEHOLD_SUBFORMS = [
  'shared-house-hold-details-within-vd',
  'shared-house-hold-details-outside-vd',
  'details-of-intended-shared-household',
  'details-of-intended-shared-household-outside-vd',
];

const residencyOf = (partner: Partner) => answersIn(residency(partner));
/**
 * What a partner loses on no longer being the resident: State, nationality and the residency
 * answers. Religion, for one, is not among them and stays.
 */
const factsOf = (partner: Partner) => [partner.address.state, partner.nationality.nationality, ...residencyOf(partner)];

/** Residents are Indians with a permanent address in the home state; each answer takes away what hangs on another. */
const settles =
  (question: string, takenAway: Record<string, string[]>): Handler =>
  (editor) => {
    const answer = choice(editor.here[question]) ?? '';
    // "both" has no entry in either question's table, so then nothing is taken away here and both
    // partners are settled below.
    if (takenAway[answer]) editor.clear(...takenAway[answer]);
    for (const { value, address, nationality } of [woman, man]) {
      // With "woman" the man is skipped, with "both" neither is, and with "none" both are, so
      // their States and nationalities stay open to choice.
      if (answer !== value && answer !== 'both') continue;
      editor.set(address.state, HOME_STATE_OPTION);
      editor.set(nationality.nationality, INDIAN_NATIONALITY_OPTION);
    }
  };

/** The households' States are locked: whatever has emptied them writes them again. */
const settlesState: Handler = (editor) => {
  // Each State is written just when its household applies, so the form holds no State for a
  // household that the couple is not asked about.
  if (HOUSEHOLDS.sharedWithin(editor)) editor.set('sharedHouseVDState', HOME_STATE_OPTION);
  if (HOUSEHOLDS.intendedWithin(editor)) editor.set('intendedSharedHouseVDState', HOME_STATE_OPTION);
};

/** Where the couple lives, and who of them is a resident of the home state. */
export function location(): Field[] {
  const whoIsResident = 'Which of the partner(s) is the resident of Veldoria?';
  const needed = 'Partner resident of within Veldoria is required';
  // What the location questions decide further down. A new status clears `registrationType` along
  // with these; a new location clears these alone, since it must keep its own fresh answer. The
  // status question does not call `settlesState`, as answering `registrationType` again will do
  // so.
  const below = [WITHIN, OUTSIDE, ...residencyOf(woman), ...residencyOf(man), ...OFFICE];
  // For residents within the home state the permanent address subforms are reset before `settles`
  // runs. In the other order the reset would empty the State just written for the resident. The
  // question for those staying outside resets no addresses; it clears both residency categories
  // and the registrar and leaves the uploaded proofs of whoever remains the resident.
  return [
    select(
      'liveInStatus',
      'Status of live-in relationship',
      {
        'already-in-live-in-relationship': 'Partners already in a live-in relationship',
        'intending-live-in-relationship': 'Persons intending to enter into a live-in relationship',
      },
      {
        onChange: inTurn(
          resetsSubforms(...HOUSEHOLD_SUBFORMS, 'details-of-children'),
          clears('registrationType', ...below),
        ),
      },
    ),
    select(
      'registrationType',
      'Select the location of the registrants',
      {
        'within-vd': 'Persons staying within the territory of Veldoria',
        'outside-vd':
          'Resident(s) of Veldoria staying outside the territory of Veldoria but within the territory of Bharat',
      },
      { onChange: inTurn(resetsSubforms(...HOUSEHOLD_SUBFORMS), clears(...below), settlesState) },
    ),
    select(
      WITHIN,
      whoIsResident,
      { ...PARTNERS, both: 'Both', none: 'None' },
      {
        when: isWithin,
        needed,
        onChange: inTurn(
          resetsSubforms('woman-permanent-address', 'man-permanent-address'),
          settles(WITHIN, {
            woman: [...factsOf(man), ...OFFICE],
            man: [...factsOf(woman), OUTSIDE, ...OFFICE],
            none: [...factsOf(woman), ...factsOf(man), OUTSIDE, ...OFFICE],
          }),
        ),
      },
    ),
    select(
      OUTSIDE,
      whoIsResident,
      { ...PARTNERS, both: 'Both' },
      {
        when: isOutside,
        needed,
        onChange: inTurn(
          clears(man.residency.category, woman.residency.category, 'registrarSelection'),
          settles(OUTSIDE, {
            woman: [...factsOf(man), WITHIN, ...OFFICE],
            man: [...factsOf(woman), WITHIN],
          }),
        ),
      },
    ),
  ];
}

/** The intended household's ownership is told once; its subforms, and what reads stored statements, have copies. */
const copiesOwnership: Handler = (editor) => {
  for (const copy of ids`
    intendSharedHouseVDOwnershipStatus intendSharedHouseVDOwnershipStatusOutsideVd
    intendSharedHouseVDOwnershipStatusC3 intendOutsideSharedHouseVDOwnershipStatusC4`) {
    // Has to run after the intended household's subform is reset, since a copy written earlier
    // could be emptied again.
    editor.set(copy, editor.here[OWNERSHIP]);
  }
};

export function registration(): Subform {
  const residencies = [woman, man].flatMap((partner) => {
    // Skips the first answer, the residency category, so that its change handler does not wipe the
    // choice just made. This relies on `residency` listing the category first.
    const [, ...proof] = residencyOf(partner);
    return amend(residency(partner), partner.residency, { category: { onChange: clears(...proof, ...OFFICE) } });
  });
  // The registrar is asked for when both partners are residents, since either permanent address
  // could then decide. Within the home state this also takes an intending couple with no place
  // yet; outside it, "both" is enough once a status is given. With "woman" alone neither branch
  // holds and the question is not asked.
  return {
    id: 'registration-details',
    name: 'Registration Details',
    fields: [
      ...location(),
      ...residencies,
      intendedOwnership(OWNERSHIP, {
        when: all(isIntending, any(isWithin, isOutside)),
        onChange: inTurn(
          resetsSubforms('details-of-intended-shared-household'),
          copiesOwnership,
          clears(...chosenPlace),
          settlesState,
        ),
      }),
      ...intendedPlace(),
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
            all(isIntending, isWithin, is(WITHIN, 'both'), is(OWNERSHIP, 'no-place')),
            all(has('liveInStatus'), isOutside, is(OUTSIDE, 'both')),
          ),
        },
      ),
    ],
  };
}
