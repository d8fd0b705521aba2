import { is } from '../../form-kit/conditions.ts';
import { type Field, type Subform, select } from '../../form-kit/fields.ts';
import { clears, type Handler } from '../../form-kit/handlers.ts';
import { cascade, onlyWhen } from '../../form-kit/revise.ts';
import { choice, type Scope } from '../../form-kit/scope.ts';
import { pathIn } from '../../form-model/paths.ts';
import type { FormOperations } from '../../form-model/types.ts';
import { hasOneWife, hasSeveralWives } from './conditions.ts';
import {
  originOf,
  originsOfSpouses,
  presetPermanentAddress,
  presetPlaceOfMarriage,
  presetPresentAddress,
} from './home-state.ts';
import { severalParties } from './parties.ts';
import { husbandIds, wifeIds } from './spouse/ids.ts';
import { placeIds } from './wedding/subforms.ts';
import { wivesIds } from './wives/ids.ts';
import { wivesPlaceIds } from './wives/wedding-ids.ts';

/** Presets what the chosen party, such as "place-of-present-address-of-wife" or "wife2", brings into the home state. */
const presetsFor =
  (id: string, preset: (operations: FormOperations, party: string) => void): Handler =>
  ({ here, operations }) => {
    const party = choice(here[id])?.split('-of-').pop();
    if (party) preset(operations, party);
  };

/** Clears the answers about each of several wives. */
const clearsOfWives =
  (...ids: string[]): Handler =>
  ({ form, operations }) => {
    const wives = (form.polyandryWivesDetails ?? []) as unknown[];
    const entries = [...wives.keys()].map((index) => `polyandryWivesDetails.${index}`);
    operations.resetFields(entries.flatMap((entry) => ids.map((id) => pathIn(entry, id))));
  };

/** A choice for each of several wives and the husband. */
const perParty = (place: string) => (scope: Scope) =>
  severalParties(scope).map(([value, name]) => ({
    value,
    label: { en: `Sub-Registrar having juridiction over the place of ${place} ${name}` },
  }));

const OVER_MARRIAGE = 'Sub-Registrar having jurisdiction over the place of Marriage within Veldoria.';
const OVER_PERMANENT = 'Sub-Registrar having jurisdiction over the place of Permanent Address within Veldoria.';
const OVER_PRESENT = 'Sub-Registrar having jurisdiction over the place of Present Address within Veldoria.';

/** A present address can't stay without its State. */
const presentAddresses = [wifeIds, husbandIds].flatMap(({ present }) => Object.values(present));

const isOverPlace = is('marriageSubRegistrarSelection', 'place-of-marriage-with-in-veldoria');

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
      onChange: [
        clears('marriageSpecifyWhichPartyHasPermanentAddress', 'marriageSpecifyWhichPartyHasPresentAddress'),
        clears(placeIds.place, ...Object.values(placeIds.address), ...presentAddresses),
        (editor) => {
          if (isOverPlace(editor)) presetPlaceOfMarriage(editor.operations, 'wife');
        },
      ],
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
    {
      when: is('marriageSubRegistrarSelection', 'place-of-permanent-address-with-in-veldoria'),
      onChange: [
        clears(...originsOfSpouses),
        presetsFor('marriageSpecifyWhichPartyHasPermanentAddress', presetPermanentAddress),
      ],
    },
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
    {
      when: is('marriageSubRegistrarSelection', 'place-of-present-address-with-in-veldoria'),
      onChange: [
        clears(...presentAddresses),
        presetsFor('marriageSpecifyWhichPartyHasPresentAddress', presetPresentAddress),
      ],
    },
  ),
];

const ofSeveralWives = (): Field[] => [
  select('multipleSpouseJurisdictionSelection', 'Select Sub-Registrar', {
    'place-of-marriage-within-veldoria': OVER_MARRIAGE,
    'permanent-address-within-veldoria': OVER_PERMANENT,
    'present-address-within-veldoria': OVER_PRESENT,
  }),
  select(
    'multipleSpouseJurisdictionPlaceOfMarriage',
    'Specify the Jurisdiction within Veldoria',
    (scope) => perParty('Marriage with')(scope).filter(({ value }) => value !== 'husband'),
    {
      when: is('multipleSpouseJurisdictionSelection', 'place-of-marriage-within-veldoria'),
      onChange: [
        clearsOfWives(wivesPlaceIds.place, ...Object.values(wivesPlaceIds.address)),
        presetsFor('multipleSpouseJurisdictionPlaceOfMarriage', presetPlaceOfMarriage),
      ],
    },
  ),
  select(
    'multipleSpouseJurisdictionPermanentAddress',
    'Specify the Jurisdiction within Veldoria',
    (scope) =>
      perParty('Permanent address of')(scope).map((each) => ({ ...each, value: each.value.replace('wife', '') })),
    {
      when: is('multipleSpouseJurisdictionSelection', 'permanent-address-within-veldoria'),
      onChange: [
        clears(...originOf(husbandIds)),
        clearsOfWives(...originOf(wivesIds)),
        presetsFor('multipleSpouseJurisdictionPermanentAddress', presetPermanentAddress),
      ],
    },
  ),
  select(
    'multipleSpouseJurisdictionPresentAddress',
    'Specify the Jurisdiction within Veldoria',
    perParty('Present address of'),
    {
      when: is('multipleSpouseJurisdictionSelection', 'present-address-within-veldoria'),
      onChange: [
        clears(...Object.values(husbandIds.present)),
        clearsOfWives(...Object.values(wivesIds.present)),
        presetsFor('multipleSpouseJurisdictionPresentAddress', presetPresentAddress),
      ],
    },
  ),
];

/** The office that is in charge: over the place of marriage, or over somebody's address. */
export const jurisdiction = (): Subform => {
  const fields = [
    ...onlyWhen(hasOneWife, ofOneWife()),
    ...onlyWhen(hasSeveralWives, cascade(['multipleSpouseJurisdictionSelection'], ofSeveralWives())),
  ];
  return {
    id: 'sub-registrar-jurisdiction',
    name: 'Jurisdiction of Sub-Registrar',
    fields: fields.map((field) => ({ ...field, needed: `${field.name} is required` })),
  };
};
