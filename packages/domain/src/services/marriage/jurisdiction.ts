import { inForm, is } from '../../form-kit/conditions.ts';
import { type Field, type Subform, select } from '../../form-kit/fields.ts';
import { clears, type Handler } from '../../form-kit/handlers.ts';
import { cascade, onlyWhen } from '../../form-kit/revise.ts';
import type { Scope } from '../../form-kit/scope.ts';
import { hasOneWife, hasSeveralWives, ofThisWife } from './conditions.ts';
import { forgetsOrigin, forgetsPresentAddress, moveHome, presetsOrigin, presetsPresentAddress } from './home-state.ts';
import { severalParties } from './parties.ts';
import { ofEachWife, ofSpouses, presetsFor } from './party-presets.ts';
import { husbandIds } from './spouse/ids.ts';
import { placeIds } from './wedding/subforms.ts';
import { wivesPlaceIds } from './wives/wedding-ids.ts';

type Place = Pick<typeof placeIds, 'place' | 'address'>;

const forgetsPlace = ({ place, address }: Place) => clears(place, ...Object.values(address));

/** The marriage took place in the home state: `within` is the answer that says so. */
const presetsPlace =
  ({ place, address }: Place, within: string): Handler =>
  (editor) => {
    if (!is(place, within)(editor)) {
      editor.set(place, { value: within, label: { en: 'Within the territory of the Veldoria' } });
    }
    moveHome(editor, address);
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

const isOverPlace = is('marriageSubRegistrarSelection', 'place-of-marriage-with-in-veldoria');
const isOverPlaceOfThisWife = ofThisWife((wife) => inForm(is('multipleSpouseJurisdictionPlaceOfMarriage', wife)));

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
        ofSpouses(forgetsPresentAddress),
        (editor) => (isOverPlace(editor) ? presetsPlace(placeIds, 'veldoria') : forgetsPlace(placeIds))(editor),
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
      onChange: [ofSpouses(forgetsOrigin), presetsFor('marriageSpecifyWhichPartyHasPermanentAddress', presetsOrigin)],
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
        ofSpouses(forgetsPresentAddress),
        presetsFor('marriageSpecifyWhichPartyHasPresentAddress', presetsPresentAddress),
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
        ofEachWife(() => (editor) => {
          if (!isOverPlaceOfThisWife(editor)) forgetsPlace(wivesPlaceIds)(editor);
        }),
        presetsFor('multipleSpouseJurisdictionPlaceOfMarriage', () => presetsPlace(wivesPlaceIds, 'within-veldoria')),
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
        forgetsOrigin(husbandIds),
        ofEachWife(forgetsOrigin),
        presetsFor('multipleSpouseJurisdictionPermanentAddress', presetsOrigin),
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
        forgetsPresentAddress(husbandIds),
        ofEachWife(forgetsPresentAddress),
        presetsFor('multipleSpouseJurisdictionPresentAddress', presetsPresentAddress),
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
