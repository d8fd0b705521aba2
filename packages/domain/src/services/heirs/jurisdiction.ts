/*
 * Asks what kind of declarant this is and which sub-registrar has jurisdiction, and keeps
 * dependent answers in line with both. Changing the kind wipes what was answered under the former
 * one. Choosing a sub-registrar then fixes the State of the matching address to the home state.
 * Presetting and restoring that State share one lookup, so they agree on which field is locked.
 */
import { choices, type Subform, select, YES_NO } from '../../form-kit/fields.ts';
import { type Handler, inTurn, resetsSubforms } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { choice, isMissing, type Scope } from '../../form-kit/scope.ts';
import { HOME_STATE_OPTION, INDIAN_NATIONALITY_OPTION } from '../../records/values.ts';
import { isAbroad, isForeign, isNonResident, isResident } from './conditions.ts';

const OVER = 'Sub-Registrar having jurisdiction over the place of';
/**
 * offeredTo() slices this list by position, so the order must stay permanent address, present
 * address, estate.
 */
const SUB_REGISTRARS = choices({
  'sub-registrar-over-permanent-address-in-vd': `${OVER} Permanent Address within Veldoria.`,
  'sub-registrar-over-present-address-in-vd': `${OVER} Present Address within Veldoria.`,
  'sub-registrar-over-an-estate-in-vd': `${OVER} an Estate within Veldoria.`,
});

function offeredTo(declarant: Scope) {
  // Tested first, so it wins if both conditions hold. Of the three options, slice(2) leaves only
  // the estate.
  if (isAbroad(declarant)) return SUB_REGISTRARS.slice(2);
  // slice(1) drops the permanent address and leaves two options; the rest are offered all three.
  return isNonResident(declarant) ? SUB_REGISTRARS.slice(1) : SUB_REGISTRARS;
}

const beginAnew: Handler = (editor) => {
  for (const id of ['permanent-address-declarant', 'present-address-declarant', 'registration-details']) {
    editor.operations.resetSubform(id);
  }
  // Goes beyond the sections reset above: it also empties the sub-registrar choice, so that a
  // choice no longer on offer cannot survive a change of type.
  editor.clear(
    ...ids`
    isForeignNationalResidingVd declarantSelectSubRegistrar declarationHeading
    declarantState declarantVdDistrict declarantVdTehsil declarantVdArea declarantVdBlock declarantVdGramPanchayat
    declarantVdVillage declarantVdMunicipalArea declarantVdCantonment declarantVdPinCode declarantVdFullAddress
    declarantVdLandmark declarantPermanentVdDistrict declarantPermanentVdTehsil declarantPermanentVdArea
    declarantPermanentVdPinCode declarantPermanentVdFullAddress declarantPermanentVdLandmark declarantNationality`,
  );
  // Has to follow the clear, which empties declarantNationality. Only a resident gets it filled in
  // again.
  if (isResident(editor)) editor.set('declarantNationality', INDIAN_NATIONALITY_OPTION);
};

/** The State of the address that gives the jurisdiction. */
const STATES: Record<string, string> = {
  'sub-registrar-over-an-estate-in-vd': 'declarantPropertyWithinVDStateJurisdiction',
  'sub-registrar-over-permanent-address-in-vd': 'declarantPermanentState',
  'sub-registrar-over-present-address-in-vd': 'declarantState',
};
/**
 * With no sub-registrar chosen this gives undefined, and both handlers below then set nothing.
 */
const lockedState = ({ here }: Scope) => STATES[choice(here.declarantSelectSubRegistrar) ?? ''];

/**
 * Empties all three candidate States before filling one. Going from present to permanent address
 * thus clears declarantState and sets declarantPermanentState, so a former lock leaves no value
 * behind.
 */
const presetState: Handler = (editor) => {
  const state = lockedState(editor);
  editor.clear(
    ...ids`
    declarantUploadPropertyPapersWithinVDJurisdiction
    declarantPropertyWithinVDStateJurisdiction declarantPropertyWithinVDDistrictJurisdiction
    declarantPropertyWithinVDTehsilJurisdiction declarantPropertyWithinVDAreaJurisdiction
    declarantPropertyWithinVDBlockJurisdiction declarantState declarantPermanentState`,
  );
  if (state) editor.set(state, HOME_STATE_OPTION);
};

/** A portal may have dropped the State while its address was hidden, and nobody could choose it again. */
const restoreState: Handler = (editor) => {
  const state = lockedState(editor);
  // Fills only a missing State, so an answer already there is not overwritten.
  if (state && isMissing(editor.here[state])) editor.set(state, HOME_STATE_OPTION);
};

/**
 * The residence answer leaves the sub-registrar choice standing, so its handler ends with
 * restoreState and not presetState: the locked State is filled again if it is gone, and the estate
 * answers are kept.
 */
export const jurisdiction = (): Subform => ({
  id: 'jurisdiction-details',
  name: 'Jurisdiction Details',
  fields: [
    select(
      'typeOfDeclaration',
      'Type of Declarant',
      {
        'resident-of-veldoria': 'Resident of Veldoria',
        'indian-citizen-who-is-not-in-india':
          'Indian Citizen who is a not a resident of Veldoria but has estate within the Territory of Veldoria',
        'foreign-national-estate-in-veldoria': 'Foreign National having estate within Veldoria',
      },
      { onChange: beginAnew },
    ),
    select('isForeignNationalResidingVd', 'Whether the Foriegn National is Residing in Veldoria', YES_NO, {
      when: isForeign,
      needed: 'Please specify if the foreign national is residing in Veldoria.',
      onChange: inTurn(resetsSubforms('registration-details'), restoreState),
    }),
    select('declarantSelectSubRegistrar', 'Select Sub-Registrar', offeredTo, { onChange: presetState }),
  ],
});
