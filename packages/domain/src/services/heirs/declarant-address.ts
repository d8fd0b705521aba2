/*
 * Builds the present and the permanent address of the declarant from one set of rules and two maps
 * of field ids. The rules say which level shows for which State and area, what a change clears and
 * what is said of a missing answer. Each section adds the point where it differs, above all when
 * its State is locked: the choice of sub-registrar locks the State of the address that the office
 * is chosen by. The permanent address also knows the ids of the present one, for the question
 * whether the two are the same.
 */
import { type Address, type AddressIds, address } from '../../form-kit/address.ts';
import { type LevelRules, levelsFrom } from '../../form-kit/address-levels.ts';
import { permanentAddress } from '../../form-kit/blocks/permanent-address.ts';
import { all, any, has, not } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';
import {
  isAbroad,
  isForeign,
  isForeignResident,
  isOverPermanentAddress,
  isOverPresentAddress,
  isResident,
} from './conditions.ts';

/** What is said of missing places, of the declarant and of heirs. */
export const messages: Address['messages'] = {
  block: 'Please select the block.',
  gramPanchayat: 'Please select the gram panchayat.',
  village: 'Please select the village.',
  municipalArea: 'Please select the municipal area.',
  nagarPalika: 'Please select the nagar palika.',
  nagarPanchayat: 'Please select the nagar panchayat.',
  nagarNigam: 'Please select the nagar nigam.',
  cantonmentBoard: 'Please select the cantonment.',
};

/**
 * The rule is optional in LevelRules, so undefined is taken out of the type before functions are
 * declared to return it. Such a rule is given at, which turns a level and a value into a condition
 * on whichever ids the address uses; that lets one rule serve both addresses.
 */
type Shows = NonNullable<LevelRules['shows']>;
/** A body of a town, where both the area and its kind are chosen. */
export const inTown =
  (kind: string): Shows =>
  (at) =>
    all(at('area', 'AR02'), at('municipalArea', kind));
/**
 * Both the State and the area have to match. An area of 'AR01' under a State other than 'ST34'
 * therefore shows no block, gram panchayat or village.
 */
const atHome =
  (area: string): Shows =>
  (at) =>
    all(at('state', 'ST34'), at('area', area));

/**
 * Rules for both addresses. The municipal area clears all three town bodies, because just one of
 * them fits its kind: 'UID02' shows nagarPalika, 'UID01' nagarPanchayat and 'UID03' nagarNigam.
 * The bodies themselves clear nothing. State also follows the choice of sub-registrar, since that
 * decides whether it is locked. In messages the shared texts come first, so a text for the
 * declarant would win over one of the same key. With satisfies the shape is checked but levels
 * stays known as present, which the sections need to spread single levels.
 */
const usual = {
  clears: {
    state: levelsFrom('district', 'landmark', 'ward'),
    district: levelsFrom('tehsil', 'landmark', 'ward'),
    tehsil: levelsFrom('area', 'landmark', 'ward'),
    area: levelsFrom('block', 'landmark', 'ward'),
    municipalArea: ['nagarPalika', 'nagarPanchayat', 'nagarNigam'],
    nagarPalika: [],
    nagarPanchayat: [],
    nagarNigam: [],
  },
  messages: {
    ...messages,
    state: 'Select the state of the declarant.',
    district: 'Select the district of the declarant.',
    tehsil: 'Select the tehsil of the declarant.',
    area: 'Select the area of the declarant.',
    ward: 'Please select the ward number.',
    fullAddress: 'Please enter the full address of the declarant.',
  },
  levels: {
    state: { list: 'states.', alsoAfter: ['declarantSelectSubRegistrar'] },
    district: { list: 'districts.' },
    tehsil: { list: 'tehsils.' },
    block: { list: 'Block', shows: atHome('AR01') },
    gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayat', shows: atHome('AR01') },
    village: { shows: atHome('AR01') },
    municipalArea: { shows: atHome('AR02') },
    nagarPalika: { shows: inTown('UID02'), needs: ['municipalArea'] },
    nagarPanchayat: { shows: inTown('UID01'), needs: ['municipalArea'] },
    nagarNigam: { shows: inTown('UID03'), needs: ['municipalArea'] },
    ward: { colSpan: undefined, optional: true, asked: atHome('AR02') },
    cantonmentBoard: { list: 'Nagar Panchayat', needs: ['state'], shows: atHome('AR03') },
  },
} satisfies Partial<Address>;

/**
 * The ids mix Vd and VD, as in declarantVdVillage and declarantVDNagarPalika, so they can't be put
 * together from a prefix and the name of the level. The permanent address takes this map too, to
 * find the present one.
 */
export const present: AddressIds = {
  state: 'declarantState',
  district: 'declarantVdDistrict',
  tehsil: 'declarantVdTehsil',
  area: 'declarantVdArea',
  block: 'declarantVdBlock',
  gramPanchayat: 'declarantVdGramPanchayat',
  village: 'declarantVdVillage',
  municipalArea: 'declarantVdMunicipalArea',
  nagarPalika: 'declarantVDNagarPalika',
  nagarPanchayat: 'declarantVDNagaPanchayat',
  nagarNigam: 'declarantVDNagarNigam',
  ward: 'declarantVDWardNumber',
  cantonmentBoard: 'declarantVdCantonment',
  pinCode: 'declarantVdPinCode',
  fullAddress: 'declarantVdFullAddress',
  landmark: 'declarantVdLandmark',
};

/**
 * Has the same sixteen keys as the map of the present address, so each level here has its
 * counterpart there.
 */
export const permanent: AddressIds = {
  state: 'declarantPermanentState',
  district: 'declarantPermanentVdDistrict',
  tehsil: 'declarantPermanentVdTehsil',
  area: 'declarantPermanentVdArea',
  block: 'declarantPermanentVdBlock',
  gramPanchayat: 'declarantPermanentVdGramPanchayat',
  village: 'declarantPermanentVdVillage',
  municipalArea: 'declarantPermanentVdMunicipalArea',
  nagarPalika: 'declarantPermanentNagarPalika',
  nagarPanchayat: 'declarantPermanentNagaPanchayat',
  nagarNigam: 'declarantPermanentNagarNigam',
  ward: 'declarantPermanentWardNumber',
  cantonmentBoard: 'declarantPermanentVdCantonment',
  pinCode: 'declarantPermanentVdPinCode',
  fullAddress: 'declarantPermanentVdFullAddress',
  landmark: 'declarantPermanentVdLandmark',
};

/**
 * The type has to be answered first, since not(isAbroad) holds for an empty form as well. A
 * foreign national who has not yet said where they live does see this section. Levels and State
 * are spread again because a later key replaces the whole object: without that, adding disabled
 * would lose the other levels and the list of States.
 */
export const presentAddress = (): Subform => ({
  id: 'present-address-declarant',
  name: 'Present Address (Declarant)',
  when: all(has('typeOfDeclaration'), not(isAbroad)),
  fields: address({
    ids: present,
    ...usual,
    levels: { ...usual.levels, state: { ...usual.levels.state, disabled: isOverPresentAddress } },
  }),
});

/**
 * With the sub-registrar over the permanent address, that address has its State locked, so no copy
 * is offered. Otherwise a resident gets the question, and a foreign national gets it only after
 * answering 'yes' to living here.
 */
const isCopyOffered = all(
  not(isOverPermanentAddress),
  any(isForeignResident, all(has('typeOfDeclaration'), not(isForeign))),
);
/**
 * Given as both name and label of the checkbox, so the two texts stay equal.
 */
const SAME = 'Is Permanent Address same as Present Address? ';

/**
 * Shows for residents and for foreign nationals who live here; an Indian citizen elsewhere is
 * asked for the present address alone. isStateFixed and isCopyOffered both rest on
 * isOverPermanentAddress, so they have to change together. The cantonment keeps its usual rules
 * but takes another list. The question about the same address is amended afterwards because
 * permanentAddress makes that field itself.
 */
export const permanentAddressOfDeclarant = (): Subform => ({
  id: 'permanent-address-declarant',
  name: 'Permanent Address (Declarant)',
  when: any(isResident, isForeignResident),
  fields: amend(
    permanentAddress({
      ids: permanent,
      sameAsPresent: 'declarantSameAsPresentAddress',
      present,
      isStateFixed: isOverPermanentAddress,
      ...usual,
      levels: {
        ...usual.levels,
        cantonmentBoard: { ...usual.levels.cantonmentBoard, list: 'Cantonment Board' },
      },
    }),
    { declarantSameAsPresentAddress: { name: SAME, label: SAME, when: isCopyOffered } },
  ),
});
