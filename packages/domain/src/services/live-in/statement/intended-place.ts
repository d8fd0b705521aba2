/*
 * Asks for a place in the home state from a couple that intends to live together, has no household
 * yet and counts no resident among the partners. The shared address builder `place` makes the
 * fields from the ids, and the overrides given to it adapt single levels. The list of chosen
 * answers is exported so that a change of ownership can empty them.
 */
import { levelsFrom } from '../../../form-kit/address-levels.ts';
import { all, is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/fields.ts';
import { onlyWhen } from '../../../form-kit/revise.ts';
import { levelsBelow, place } from '../address.ts';

const ids = {
  district: 'intendedPlaceVDSelectDistrict',
  tehsil: 'intendedPlaceVDSubDivision',
  area: 'intendedPlaceVDArea',
  block: 'intendedPlaceVDBlock',
  gramPanchayat: 'intendedPlaceVDGramPanchayat',
  village: 'intendedPlaceVDVillage',
  municipalArea: 'intendedPlaceVDMunicipalArea',
  nagarPalika: 'intendedPlaceVDNagarPalika',
  nagarPanchayat: 'intendedPlaceVDNagarPanchayat',
  nagarNigam: 'intendedPlaceVDNagarNigam',
  wardNumber: 'intendedPlaceVDWardNumber',
  municipalWardNumber: 'intendedPlaceVDMunicipalWardNumber',
  ward: 'intendedPlaceVDWard',
  cantonmentBoard: 'intendedPlaceVDCantonmentBoard',
  stationType: 'intendedPlaceVDPoliceStationType',
  policeStation: 'intendedPlaceVDPoliceStation',
  patwariChowki: 'intendedPlaceVDPatwariChowki',
};
/**
 * The two ward numbers are split off, so 15 of the 17 ids remain, and a handler that clears
 * `chosenPlace` does not name those two.
 */
const { wardNumber, municipalWardNumber, ...chosen } = ids;
export const chosenPlace = Object.values(chosen);

/**
 * No State is asked for among these ids, so the district and the cantonment board get theirs from
 * here. The board depends on the chosen district as well.
 */
const isHome = { stateUid: 'ST34' };

/** Where in the home state a couple without a household and without residents wants to stay. */
export const intendedPlace = (): Field[] =>
  onlyWhen(
    all(is('intendSharedHouseOwnershipStatus', 'no-place'), is('partnerResidentOfWithinVeldoria', 'none')),
    place({
      ids,
      clears: {
        district: [...levelsBelow('tehsil'), 'cantonmentBoard'],
        tehsil: levelsFrom('area', 'cantonmentBoard', 'wardNumber', 'municipalWardNumber'),
      },
      levels: {
        district: { by: undefined, fixed: isHome },
        tehsil: { name: 'Sub-Division', list: 'Sub-Division' },
        area: { shows: undefined },
        ward: { shows: (at) => all(at('area', 'AR02'), at('municipalArea')) },
        cantonmentBoard: { by: { districtUid: 'district' }, fixed: isHome },
        patwariChowki: { shows: (at) => at('stationType', 'patwari-chowki') },
      },
    }),
  );
