import { all, is, never } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/fields.ts';
import { neededWhen, onlyWhen } from '../../../form-kit/revise.ts';
import { place } from '../address.ts';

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
const isHome = { stateUid: 'ST34' };

/** Where in the home state a couple without a household and without residents wants to stay; nothing demands it. */
export const intendedPlace = (): Field[] =>
  neededWhen(
    never,
    onlyWhen(
      all(is('intendSharedHouseOwnershipStatus', 'no-place'), is('partnerResidentOfWithinVeldoria', 'none')),
      place({
        ids,
        levels: {
          district: { by: undefined, fixed: isHome },
          tehsil: { name: 'Sub-Division', list: 'Sub-Division' },
          area: { shows: undefined },
          cantonmentBoard: { by: { districtUid: 'district' }, fixed: isHome, needs: [] },
          stationType: { below: 'district' },
          patwariChowki: { shows: (at) => at('stationType', 'patwari-chowki') },
        },
      }),
    ),
  );
