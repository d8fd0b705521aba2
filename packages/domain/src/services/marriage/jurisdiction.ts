/*
 * Builds the subform that asks which Sub-Registrar is in charge, with one set of questions for one
 * wife and another for several. The first answer picks the basis, and a follow-up narrows it to a
 * party, except for the only wife's place of marriage, which is preset at once. Change handlers
 * clear what an earlier choice left and then write the home state into the answers concerned. With
 * one wife these stand at the top of the form; with several, each wife's stand in
 * polyandryWivesDetails, counted from zero.
 */
import { is } from '../../form-kit/conditions.ts';
import { type Field, type Subform, select } from '../../form-kit/fields.ts';
import { clears, type Handler, inTurn } from '../../form-kit/handlers.ts';
import { onlyWhen } from '../../form-kit/revise.ts';
import { choice, type Scope } from '../../form-kit/scope.ts';
import { pathIn } from '../../form-model/paths.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { hasOneWife, hasSeveralWives } from './conditions.ts';
import { severalParties } from './parties.ts';
import { originIds, presetsOrigin, presetsPresentState } from './presets.ts';

/** A choice for each of several wives and the husband. */
const perParty = (place: string) => (scope: Scope) =>
  severalParties(scope).map(([value, name]) => ({
    value,
    label: { en: `Sub-Registrar having juridiction over the place of ${place} ${name}` },
  }));

/**
 * The labels are shared by both sets of questions, but the answer values are not: one wife has
 * "place-of-marriage-with-in-veldoria", several have "place-of-marriage-within-veldoria".
 */
const OVER_MARRIAGE = 'Sub-Registrar having jurisdiction over the place of Marriage within Veldoria.';
const OVER_PERMANENT = 'Sub-Registrar having jurisdiction over the place of Permanent Address within Veldoria.';
const OVER_PRESENT = 'Sub-Registrar having jurisdiction over the place of Present Address within Veldoria.';

/**
 * These three conditions match the one-wife question and its "with-in" spelling; the questions for
 * several wives spell out their own conditions.
 */
const isOverPlace = is('marriageSubRegistrarSelection', 'place-of-marriage-with-in-veldoria');
const isOverPermanentAddress = is('marriageSubRegistrarSelection', 'place-of-permanent-address-with-in-veldoria');
const isOverPresentAddress = is('marriageSubRegistrarSelection', 'place-of-present-address-with-in-veldoria');

/**
 * The value differs by caller under the same label: "veldoria" for the only wife,
 * "within-veldoria" for an entry in the list of wives.
 */
const within = (value: string) => ({ value, label: { en: 'Within the territory of the Veldoria' } });

/** The party that a choice such as "place-of-permanent-address-of-wife" names. */
export const partyIn = (answer: unknown) => choice(answer)?.split('-').pop();

/**
 * Has to run after the clearing in the same onChange, which empties both of these fields; the
 * other way round the preset would be lost.
 */
const presetsPlace: Handler = (editor) => {
  if (!isOverPlace(editor)) return;
  editor.set('placeOfMarriage', within('veldoria'));
  editor.set('marriagePlaceVD', HOME_STATE_OPTION);
};

/** The address is given anew. */
const presetsPermanentAddress: Handler = (editor) => {
  // "place-of-permanent-address-of-wife" gives "wife", which is both the prefix of the subform's
  // id below and the party that presetsOrigin expects.
  const party = partyIn(editor.here.marriageSpecifyWhichPartyHasPermanentAddress);
  if (!party || !isOverPermanentAddress(editor)) return;
  // The reset comes first, so that it can't take away the State that presetsOrigin sets next.
  editor.operations.resetSubform(`${party}-permanent-address`);
  presetsOrigin(editor.operations, party);
};

/**
 * No check for a missing party is needed here, because presetsPresentState returns at once without
 * one.
 */
const presetsPresentAddress: Handler = (editor) => {
  const party = partyIn(editor.here.marriageSpecifyWhichPartyHasPresentAddress);
  if (isOverPresentAddress(editor)) presetsPresentState(editor.operations, party);
};

const ofOneWife = (): Field[] => [
  select(
    'marriageSubRegistrarSelection',
    'Select Sub-Registrar',
    {
      'place-of-marriage-with-in-veldoria': OVER_MARRIAGE,
      'place-of-permanent-address-with-in-veldoria': OVER_PERMANENT,
      'place-of-present-address-with-in-veldoria': OVER_PRESENT,
    },
    {
      onChange: inTurn(
        clears(
          ...['marriageSpecifyWhichPartyHasPermanentAddress', 'marriageSpecifyWhichPartyHasPresentAddress'],
          ...['placeOfMarriage', 'marriagePlaceVD', 'wifeState', 'husbandState'],
        ),
        presetsPlace,
      ),
    },
  ),
  select(
    'marriageSpecifyWhichPartyHasPermanentAddress',
    'Specify the Jurisdiction within Veldoria',
    {
      'place-of-permanent-address-of-wife':
        ' Sub-Registrar having jurisdiction over the place of Permanent address of Wife.',
      'place-of-permanent-address-of-husband':
        'Sub-Registrar having jurisdiction over the place of Permanent address of Husband.',
    },
    { when: isOverPermanentAddress, onChange: inTurn(clears(...originIds), presetsPermanentAddress) },
  ),
  select(
    'marriageSpecifyWhichPartyHasPresentAddress',
    'Specify the Jurisdiction within Veldoria',
    {
      'place-of-present-address-of-wife':
        ' Sub-Registrar having jurisdiction over the place of present address of Wife.',
      'place-of-present-address-of-husband':
        'Sub-Registrar having jurisdiction over the place of present address of Husband.',
    },
    { when: isOverPresentAddress, onChange: inTurn(clears('wifeState', 'husbandState'), presetsPresentAddress) },
  ),
];

/** Clears these answers of each of several wives. */
const clearsOfWives =
  (...ids: string[]): Handler =>
  ({ form, operations }) => {
    // Without a list of wives there is nothing to clear. With two entries the loop runs for 0 and
    // 1, and the given ids are reset under polyandryWivesDetails.0 and then
    // polyandryWivesDetails.1.
    const wives = (form.polyandryWivesDetails ?? []) as unknown[];
    for (const at of wives.keys()) operations.resetFields(ids.map((id) => pathIn(`polyandryWivesDetails.${at}`, id)));
  };

const presetsPlaceOfWife: Handler = ({ here, operations }) => {
  // The husband is filtered out of this question's choices, so what remains after the replacement
  // is a number as text: "wife2" gives "2".
  const wife = choice(here.multipleSpouseJurisdictionPlaceOfMarriage)?.replace('wife', '');
  if (!wife) return;
  // Wives are numbered from 1 and entries from 0, so "2" leads to polyandryWivesDetails.1.
  const entry = `polyandryWivesDetails.${Number(wife) - 1}`;
  operations.setField(`${entry}.polyandryPlaceOfMarriage`, within('within-veldoria'));
  operations.setField(`${entry}.polyandryMarriagePlaceVD`, HOME_STATE_OPTION);
};

/**
 * The follow-ups store the party in two forms: the permanent address question drops "wife" and
 * keeps "2" or "husband", while the other two keep "wife2". The presets for addresses accept both
 * forms, since removing "wife" from "2" changes nothing. Each follow-up first clears the fields it
 * may preset, for the husband where he can be chosen and for every wife, so that a change from
 * wife 1 to wife 2 leaves no preset with wife 1.
 */
const ofSeveralWives = (): Field[] => [
  select(
    'multipleSpouseJurisdictionSelection',
    'Select Sub-Registrar',
    {
      'place-of-marriage-within-veldoria': OVER_MARRIAGE,
      'permanent-address-within-veldoria': OVER_PERMANENT,
      'present-address-within-veldoria': OVER_PRESENT,
    },
    {
      onChange: clears(
        ...['multipleSpouseJurisdictionPlaceOfMarriage', 'multipleSpouseJurisdictionPermanentAddress'],
        'multipleSpouseJurisdictionPresentAddress',
      ),
    },
  ),
  select(
    'multipleSpouseJurisdictionPlaceOfMarriage',
    'Specify the Jurisdiction within Veldoria',
    (scope) => perParty('Marriage with')(scope).filter(({ value }) => value !== 'husband'),
    {
      when: is('multipleSpouseJurisdictionSelection', 'place-of-marriage-within-veldoria'),
      onChange: inTurn(clearsOfWives('polyandryPlaceOfMarriage', 'polyandryMarriagePlaceVD'), presetsPlaceOfWife),
    },
  ),
  select(
    'multipleSpouseJurisdictionPermanentAddress',
    'Specify the Jurisdiction within Veldoria',
    (scope) =>
      perParty('Permanent address of')(scope).map((each) => ({ ...each, value: each.value.replace('wife', '') })),
    {
      when: is('multipleSpouseJurisdictionSelection', 'permanent-address-within-veldoria'),
      onChange: inTurn(
        clears('husbandNationality', 'husbandPermanentState'),
        clearsOfWives('polyandryWifeNationality', 'polyandryWifePermanentState'),
        ({ here, operations }) => presetsOrigin(operations, choice(here.multipleSpouseJurisdictionPermanentAddress)),
      ),
    },
  ),
  select(
    'multipleSpouseJurisdictionPresentAddress',
    'Specify the Jurisdiction within Veldoria',
    perParty('Present address of'),
    {
      when: is('multipleSpouseJurisdictionSelection', 'present-address-within-veldoria'),
      onChange: inTurn(clears('husbandState'), clearsOfWives('polyandryWifeState'), ({ here, operations }) =>
        presetsPresentState(operations, choice(here.multipleSpouseJurisdictionPresentAddress)),
      ),
    },
  ),
];

/** The office that is in charge: over the place of marriage, or over somebody's address. */
export const jurisdiction = (): Subform => {
  // Both sets are in the list together, each under its own condition, so the number of wives
  // decides which one is asked.
  const fields = [...onlyWhen(hasOneWife, ofOneWife()), ...onlyWhen(hasSeveralWives, ofSeveralWives())];
  // Comes last in the spread and so replaces any message that a field brought along; the first
  // question gets "Select Sub-Registrar is required".
  return {
    id: 'sub-registrar-jurisdiction',
    name: 'Jurisdiction of Sub-Registrar',
    fields: fields.map((field) => ({ ...field, needed: `${field.name} is required` })),
  };
};
