import { z } from 'zod';
import { ids } from '../../form-kit/ids.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { option } from '../../records/values.ts';

const text = z.string();
const pinCode = (message?: string) => text.length(6, message);
const sixDigits = pinCode('PIN code must be 6 digits.');

/** Each address with the rule of its PIN code. */
const ADDRESSES: [pinCode: z.ZodType, ids: string[]][] = [
  [
    sixDigits,
    ids`
      applicantOpenAccessPresentState applicantOpenAccessPresentVdDistrict applicantOpenAccessPresentVdTehsil
      applicantOpenAccessPresentVdArea applicantOpenAccessPresentVdBlock applicantOpenAccessPresentVdGramPanchayat
      applicantOpenAccessPresentVdVillage applicantOpenAccessPresentVDMunicipal
      applicantOpenAccessPresentVDNagarPalika applicantOpenAccessPresentVDNagarPanchayat
      applicantOpenAccessPresentVDNagarNigam applicantOpenAccessPresentVDWardNumber
      applicantOpenAccessPresentVDMunicipalWardNumber applicantOpenAccessPresentCantonmentBoard
      applicantOpenAccessPresentVDFullAddress applicantOpenAccessPresentVDLandmark applicantOpenAccessPresentVDPinCode
      applicantOpenAccessPresentOtherDistrict applicantOpenAccessPresentOtherTehsil
      applicantOpenAccessPresentOtherFullAddress applicantOpenAccessPresentOtherLandmark
      applicantOpenAccessPresentOtherPin`,
  ],
  [
    sixDigits,
    ids`
      applicantOpenAccessPermanentSameAsPresent applicantOpenAccessPermanentState
      applicantOpenAccessPermanentVdDistrict applicantOpenAccessPermanentVdTehsil applicantOpenAccessPermanentVdArea
      applicantOpenAccessPermanentVdBlock applicantOpenAccessPermanentVdGramPanchayat
      applicantOpenAccessPermanentVdVillage applicantOpenAccessPermanentVDMunicipal
      applicantOpenAccessPermanentNagarPalika applicantOpenAccessPermanentNagarPanchayat
      applicantOpenAccessPermanentNagarNigam applicantOpenAccessPermanentWardNumber
      applicantOpenAccessPermanentMunicipalWardNumber applicantOpenAccessPermanentCantonmentBoard
      applicantOpenAccessPermanentVDFullAddress applicantOpenAccessPermanentVDLandmark
      applicantOpenAccessPermanentVDPinCode`,
  ],
  [
    text,
    ids`
      womanRestrictedAccessPresentState womanRestrictedAccessPresentDistrictVD womanRestrictedAccessPresentTehsilVD
      womanRestrictedAccessPresentAreaVD womanRestrictedAccessPresentBlockVD
      womanRestrictedAccessPresentGramPanchayatVD womanRestrictedAccessPresentVillageVD
      womanRestrictedAccessPresentMunicipalAreaVD womanRestrictedAccessPresentNagarPalika
      womanRestrictedAccessPresentNagarPanchayat womanRestrictedAccessPresentNagarNigam
      womanRestrictedAccessPresentVdWardNumber womanRestrictedAccessPresentVdMunicipalWardNumber
      womanRestrictedAccessPresentFullAddressVD womanRestrictedAccessPresentLandmarkVD
      womanRestrictedAccessPresentPinCodeVD womenRestrictedAccessPresentCantonmentBoard`,
  ],
  [
    sixDigits,
    ids`
      womanRestrictedAccessPermanentSameAsPresent womanRestrictedAccessPermanentState
      womanRestrictedAccessPermanentDistrict womanRestrictedAccessPermanentTehsil womanRestrictedAccessPermanentArea
      womanRestrictedAccessPermanentBlock womanRestrictedAccessPermanentGramPanchayat
      womanRestrictedAccessPermanentVillage womanRestrictedAccessPermanentMunicipalArea
      womanRestrictedAccessPermanentNagarPalika womanRestrictedAccessPermanentNagarPanchayat
      womanRestrictedAccessPermanentNagarNigam womanRestrictedAccessPermanentWardNumber
      womanRestrictedAccessPermanentMunicipalWardNumber womanRestrictedAccessPermanentCantonmentBoard
      womanRestrictedAccessPermanentFullAddress womanRestrictedAccessPermanentLandmark
      womanRestrictedAccessPermanentPinCode`,
  ],
  [
    text,
    ids`
      manRestrictedAccessPresentState manRestrictedAccessPresentCantonmentBoard manRestrictedAccessPresentDistrictVD
      manRestrictedAccessPresentTehsilVD manRestrictedAccessPresentAreaVD manRestrictedAccessPresentBlockVD
      manRestrictedAccessPresentGramPanchayatVD manRestrictedAccessPresentVillageVD
      manRestrictedAccessPresentMunicipalAreaVD manRestrictedAccessPresentVdNagarPalika
      manRestrictedAccessPresentVdNagarPanchayat manRestrictedAccessPresentVdNagarNigam
      manRestrictedAccessPresentVdWardNumber manRestrictedAccessPresentVdMunicipalWardNumber
      manRestrictedAccessPresentFullAddressVD manRestrictedAccessPresentLandmarkVD manRestrictedAccessPresentPinCodeVD`,
  ],
  [
    text,
    ids`
      manRestrictedAccessPermanentSameAsPresent manRestrictedAccessPermanentState manRestrictedAccessPermanentDistrict
      manRestrictedAccessPermanentTehsil manRestrictedAccessPermanentArea manRestrictedAccessPermanentBlock
      manRestrictedAccessPermanentGramPanchayat manRestrictedAccessPermanentVillage
      manRestrictedAccessPermanentMunicipalArea manRestrictedAccessPermanentNagarPalika
      manRestrictedAccessPermanentNagarPanchayat manRestrictedAccessPermanentNagarNigam
      manRestrictedAccessPermanentWardNumber manRestrictedAccessPermanentMunicipalWardNumber
      manRestrictedAccessPermanentCantonmentBoard manRestrictedAccessPermanentFullAddress
      manRestrictedAccessPermanentLandmark manRestrictedAccessPermanentPinCode`,
  ],
  [
    sixDigits,
    ids`
      applicantRegisteredWillPresentState applicantRegisteredWillPresentDistrictVD
      applicantRegisteredWillPresentTehsilVD applicantRegisteredWillPresentAreaVD
      applicantRegisteredWillPresentBlockVD applicantRegisteredWillPresentGramPanchayatVD
      applicantRegisteredWillPresentVillageVD applicantRegisteredWillPresentMunicipalAreaVD
      applicantRegisteredWillPresentVdNagarPalika applicantRegisteredWillPresentVdNagarPanchayat
      applicantRegisteredWillPresentVdNagarNigam applicantRegisteredWillPresentVdWardNumber
      applicantRegisteredWillPresentVdMunicipalWardNumber applicantRegisteredWillPresentVdCantonmentBoard
      applicantRegisteredWillPresentFullAddressVD applicantRegisteredWillPresentLandmarkVD
      applicantRegisteredWillPresentPinCodeVD`,
  ],
  [
    pinCode(),
    ids`
      applicantRegisteredWillPermanentStateVD applicantRegisteredWillPermanentDistrictVD
      applicantRegisteredWillPermanentTehsilVD applicantRegisteredWillPermanentAreaVD
      applicantRegisteredWillPermanentBlockVD applicantRegisteredWillPermanentGramPanchayatVD
      applicantRegisteredWillPermanentVillageVD applicantRegisteredWillPermanentMunicipalAreaVD
      applicantRegisteredWillPermanentVdNagarPalika applicantRegisteredWillPermanentVdNagarPanchayat
      applicantRegisteredWillPermanentVdNagarNigam applicantRegisteredWillPermanentVdWardNumber
      applicantRegisteredWillPermanentVdMunicipalWardNumber applicantRegisteredWillPermanentVdCantonmentBoard
      applicantRegisteredWillPermanentFullAddressVD applicantRegisteredWillPermanentLandmarkVD
      applicantRegisteredWillPermanentPinCodeVD`,
  ],
  [
    pinCode('PIN Code must be 6 digits.'),
    ids`
      applicantLegalHeirPresentState applicantLegalHeirPresentDistrictVD applicantLegalHeirPresentTehsilVD
      applicantLegalHeirPresentAreaVD applicantLegalHeirPresentBlockVD applicantLegalHeirPresentGramPanchayatVD
      applicantLegalHeirPresentVillageVD applicantLegalHeirPresentMunicipalAreaVD
      applicantLegalHeirPresentVdNagarPalika applicantLegalHeirPresentVdNagarPanchayat
      applicantLegalHeirPresentVdNagarNigam applicantLegalHeirPresentVdWardNumber
      applicantLegalHeirPresentVdMunicipalWardNumber applicantLegalHeirPresentVdCantonmentBoard
      applicantLegalHeirPresentFullAddressVD applicantLegalHeirPresentLandmarkVD applicantLegalHeirPresentPinCodeVD`,
  ],
  [
    pinCode(),
    ids`
      applicantLegalHeirPermanentStateVD applicantLegalHeirPermanentDistrictVD applicantLegalHeirPermanentTehsilVD
      applicantLegalHeirPermanentAreaVD applicantLegalHeirPermanentBlockVD applicantLegalHeirPermanentGramPanchayatVD
      applicantLegalHeirPermanentVillageVD applicantLegalHeirPermanentMunicipalAreaVD
      applicantLegalHeirPermanentVdNagarPalika applicantLegalHeirPermanentVdNagarPanchayat
      applicantLegalHeirPermanentVdNagarNigam applicantLegalHeirPermanentVdWardNumber
      applicantLegalHeirPermanentVdMunicipalWardNumber applicantLegalHeirPermanentVdCantonmentBoard
      applicantLegalHeirPermanentFullAddressVD applicantLegalHeirPermanentLandmarkVD
      applicantLegalHeirPermanentPinCodeVD`,
  ],
];

const formatOf = (id: string, pinCode: z.ZodType) => {
  if (id.endsWith('SameAsPresent')) return z.any();
  if (/Pin(Code)?(VD)?$/.test(id)) return pinCode;
  return /(WardNumber|FullAddress|Landmark)(VD)?$/.test(id) ? text : option;
};

/** Addresses that stored requests may still hold although no field asks for them. */
export const formerAddresses = (): Formats => [
  ...ADDRESSES.flatMap(([pinCode, ids]) => ids.map((id): Formats[number] => [formatOf(id, pinCode), [id]])),
  [z.any(), ids`applicantRegisteredWillSameAsPresent applicantLegalHeirSameAsPresent`],
];
