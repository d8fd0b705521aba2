import { z } from 'zod';
import { ids } from '../../form-kit/ids.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { option } from '../../records/values.ts';

const text = z.string();
const pinCode = (message?: string) => text.length(6, message);
const sixDigits = pinCode('PIN code must be 6 digits.');

const searching = ids`
  DistrictVD TehsilVD AreaVD BlockVD GramPanchayatVD VillageVD MunicipalAreaVD
  VdNagarPalika VdNagarPanchayat VdNagarNigam VdWardNumber VdMunicipalWardNumber VdCantonmentBoard
  FullAddressVD LandmarkVD PinCodeVD`;
const restrictedPermanent = ids`
  SameAsPresent State District Tehsil Area Block GramPanchayat Village MunicipalArea
  NagarPalika NagarPanchayat NagarNigam WardNumber MunicipalWardNumber CantonmentBoard
  FullAddress Landmark PinCode`;

/** The beginning that the ids of an address share, the rule of its PIN code, and how its ids end. */
const ADDRESSES: [begin: string, pinCode: z.ZodType, ends: string[]][] = [
  [
    'applicantOpenAccessPresent',
    sixDigits,
    ids`
      State VdDistrict VdTehsil VdArea VdBlock VdGramPanchayat VdVillage VDMunicipal
      VDNagarPalika VDNagarPanchayat VDNagarNigam VDWardNumber VDMunicipalWardNumber CantonmentBoard
      VDFullAddress VDLandmark VDPinCode
      OtherDistrict OtherTehsil OtherFullAddress OtherLandmark OtherPin`,
  ],
  [
    'applicantOpenAccessPermanent',
    sixDigits,
    ids`
      SameAsPresent State VdDistrict VdTehsil VdArea VdBlock VdGramPanchayat VdVillage VDMunicipal
      NagarPalika NagarPanchayat NagarNigam WardNumber MunicipalWardNumber CantonmentBoard
      VDFullAddress VDLandmark VDPinCode`,
  ],
  [
    'womanRestrictedAccessPresent',
    text,
    ids`
      State DistrictVD TehsilVD AreaVD BlockVD GramPanchayatVD VillageVD MunicipalAreaVD
      NagarPalika NagarPanchayat NagarNigam VdWardNumber VdMunicipalWardNumber
      FullAddressVD LandmarkVD PinCodeVD`,
  ],
  ['womenRestrictedAccessPresent', text, ['CantonmentBoard']],
  ['womanRestrictedAccessPermanent', sixDigits, restrictedPermanent],
  [
    'manRestrictedAccessPresent',
    text,
    ['State', 'CantonmentBoard', ...searching.filter((end) => end !== 'VdCantonmentBoard')],
  ],
  ['manRestrictedAccessPermanent', text, restrictedPermanent],
  ['applicantRegisteredWillPresent', sixDigits, ['State', ...searching]],
  ['applicantRegisteredWillPermanent', pinCode(), ['StateVD', ...searching]],
  ['applicantLegalHeirPresent', pinCode('PIN Code must be 6 digits.'), ['State', ...searching]],
  ['applicantLegalHeirPermanent', pinCode(), ['StateVD', ...searching]],
];

const formatOf = (id: string, pinCode: z.ZodType) => {
  if (id.endsWith('SameAsPresent')) return z.any();
  if (/Pin(Code)?(VD)?$/.test(id)) return pinCode;
  return /(WardNumber|FullAddress|Landmark)(VD)?$/.test(id) ? text : option;
};

/** Addresses that stored requests may still hold although no field asks for them. */
export const formerAddresses: Formats = [
  ...ADDRESSES.flatMap(([begin, pinCode, ends]) =>
    ends.map((end): Formats[number] => [formatOf(begin + end, pinCode), [begin + end]]),
  ),
  [z.any(), ids`applicantRegisteredWillSameAsPresent applicantLegalHeirSameAsPresent`],
];
