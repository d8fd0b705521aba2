import { z } from 'zod';
import { ids } from '../../form-kit/ids.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { option } from '../../records/values.ts';

const text = z.string();

/** Addresses that stored requests may still hold although no field asks for them. */
export const formerAddresses = (): Formats => [
  [
    option,
    ids`
      applicantOpenAccessPresentState applicantOpenAccessPresentVdDistrict applicantOpenAccessPresentVdTehsil
      applicantOpenAccessPresentVdArea applicantOpenAccessPresentVdBlock applicantOpenAccessPresentVdGramPanchayat
      applicantOpenAccessPresentVdVillage applicantOpenAccessPresentVDMunicipal applicantOpenAccessPresentVDNagarPalika
      applicantOpenAccessPresentVDNagarPanchayat applicantOpenAccessPresentVDNagarNigam
      applicantOpenAccessPresentCantonmentBoard applicantOpenAccessPresentOtherDistrict
      applicantOpenAccessPresentOtherTehsil applicantOpenAccessPermanentState applicantOpenAccessPermanentVdDistrict
      applicantOpenAccessPermanentVdTehsil applicantOpenAccessPermanentVdArea applicantOpenAccessPermanentVdBlock
      applicantOpenAccessPermanentVdGramPanchayat applicantOpenAccessPermanentVdVillage
      applicantOpenAccessPermanentVDMunicipal applicantOpenAccessPermanentNagarPalika
      applicantOpenAccessPermanentNagarPanchayat applicantOpenAccessPermanentNagarNigam
      applicantOpenAccessPermanentCantonmentBoard womanRestrictedAccessPresentState
      womanRestrictedAccessPresentDistrictVD womanRestrictedAccessPresentTehsilVD womanRestrictedAccessPresentAreaVD
      womanRestrictedAccessPresentBlockVD womanRestrictedAccessPresentGramPanchayatVD
      womanRestrictedAccessPresentVillageVD womanRestrictedAccessPresentMunicipalAreaVD
      womanRestrictedAccessPresentNagarPalika womanRestrictedAccessPresentNagarPanchayat
      womanRestrictedAccessPresentNagarNigam womenRestrictedAccessPresentCantonmentBoard
      womanRestrictedAccessPermanentState womanRestrictedAccessPermanentDistrict womanRestrictedAccessPermanentTehsil
      womanRestrictedAccessPermanentArea womanRestrictedAccessPermanentBlock
      womanRestrictedAccessPermanentGramPanchayat womanRestrictedAccessPermanentVillage
      womanRestrictedAccessPermanentMunicipalArea womanRestrictedAccessPermanentNagarPalika
      womanRestrictedAccessPermanentNagarPanchayat womanRestrictedAccessPermanentNagarNigam
      womanRestrictedAccessPermanentCantonmentBoard manRestrictedAccessPresentState
      manRestrictedAccessPresentCantonmentBoard manRestrictedAccessPresentDistrictVD manRestrictedAccessPresentTehsilVD
      manRestrictedAccessPresentAreaVD manRestrictedAccessPresentBlockVD manRestrictedAccessPresentGramPanchayatVD
      manRestrictedAccessPresentVillageVD manRestrictedAccessPresentMunicipalAreaVD
      manRestrictedAccessPresentVdNagarPalika manRestrictedAccessPresentVdNagarPanchayat
      manRestrictedAccessPresentVdNagarNigam manRestrictedAccessPermanentState manRestrictedAccessPermanentDistrict
      manRestrictedAccessPermanentTehsil manRestrictedAccessPermanentArea manRestrictedAccessPermanentBlock
      manRestrictedAccessPermanentGramPanchayat manRestrictedAccessPermanentVillage
      manRestrictedAccessPermanentMunicipalArea manRestrictedAccessPermanentNagarPalika
      manRestrictedAccessPermanentNagarPanchayat manRestrictedAccessPermanentNagarNigam
      manRestrictedAccessPermanentCantonmentBoard applicantRegisteredWillPresentState
      applicantRegisteredWillPresentDistrictVD applicantRegisteredWillPresentTehsilVD
      applicantRegisteredWillPresentAreaVD applicantRegisteredWillPresentBlockVD
      applicantRegisteredWillPresentGramPanchayatVD applicantRegisteredWillPresentVillageVD
      applicantRegisteredWillPresentMunicipalAreaVD applicantRegisteredWillPresentVdNagarPalika
      applicantRegisteredWillPresentVdNagarPanchayat applicantRegisteredWillPresentVdNagarNigam
      applicantRegisteredWillPresentVdCantonmentBoard applicantRegisteredWillPermanentStateVD
      applicantRegisteredWillPermanentDistrictVD applicantRegisteredWillPermanentTehsilVD
      applicantRegisteredWillPermanentAreaVD applicantRegisteredWillPermanentBlockVD
      applicantRegisteredWillPermanentGramPanchayatVD applicantRegisteredWillPermanentVillageVD
      applicantRegisteredWillPermanentMunicipalAreaVD applicantRegisteredWillPermanentVdNagarPalika
      applicantRegisteredWillPermanentVdNagarPanchayat applicantRegisteredWillPermanentVdNagarNigam
      applicantRegisteredWillPermanentVdCantonmentBoard applicantLegalHeirPresentState
      applicantLegalHeirPresentDistrictVD applicantLegalHeirPresentTehsilVD applicantLegalHeirPresentAreaVD
      applicantLegalHeirPresentBlockVD applicantLegalHeirPresentGramPanchayatVD applicantLegalHeirPresentVillageVD
      applicantLegalHeirPresentMunicipalAreaVD applicantLegalHeirPresentVdNagarPalika
      applicantLegalHeirPresentVdNagarPanchayat applicantLegalHeirPresentVdNagarNigam
      applicantLegalHeirPresentVdCantonmentBoard applicantLegalHeirPermanentStateVD
      applicantLegalHeirPermanentDistrictVD applicantLegalHeirPermanentTehsilVD applicantLegalHeirPermanentAreaVD
      applicantLegalHeirPermanentBlockVD applicantLegalHeirPermanentGramPanchayatVD
      applicantLegalHeirPermanentVillageVD applicantLegalHeirPermanentMunicipalAreaVD
      applicantLegalHeirPermanentVdNagarPalika applicantLegalHeirPermanentVdNagarPanchayat
      applicantLegalHeirPermanentVdNagarNigam applicantLegalHeirPermanentVdCantonmentBoard`,
  ],
  [
    text,
    ids`
      applicantOpenAccessPresentVDWardNumber applicantOpenAccessPresentVDMunicipalWardNumber
      applicantOpenAccessPresentVDFullAddress applicantOpenAccessPresentVDLandmark
      applicantOpenAccessPresentOtherFullAddress applicantOpenAccessPresentOtherLandmark
      applicantOpenAccessPermanentWardNumber applicantOpenAccessPermanentMunicipalWardNumber
      applicantOpenAccessPermanentVDFullAddress applicantOpenAccessPermanentVDLandmark
      womanRestrictedAccessPresentVdWardNumber womanRestrictedAccessPresentVdMunicipalWardNumber
      womanRestrictedAccessPresentFullAddressVD womanRestrictedAccessPresentLandmarkVD
      womanRestrictedAccessPresentPinCodeVD womanRestrictedAccessPermanentWardNumber
      womanRestrictedAccessPermanentMunicipalWardNumber womanRestrictedAccessPermanentFullAddress
      womanRestrictedAccessPermanentLandmark manRestrictedAccessPresentVdWardNumber
      manRestrictedAccessPresentVdMunicipalWardNumber manRestrictedAccessPresentFullAddressVD
      manRestrictedAccessPresentLandmarkVD manRestrictedAccessPresentPinCodeVD manRestrictedAccessPermanentWardNumber
      manRestrictedAccessPermanentMunicipalWardNumber manRestrictedAccessPermanentFullAddress
      manRestrictedAccessPermanentLandmark manRestrictedAccessPermanentPinCode
      applicantRegisteredWillPresentVdWardNumber applicantRegisteredWillPresentVdMunicipalWardNumber
      applicantRegisteredWillPresentFullAddressVD applicantRegisteredWillPresentLandmarkVD
      applicantRegisteredWillPermanentVdWardNumber applicantRegisteredWillPermanentVdMunicipalWardNumber
      applicantRegisteredWillPermanentFullAddressVD applicantRegisteredWillPermanentLandmarkVD
      applicantLegalHeirPresentVdWardNumber applicantLegalHeirPresentVdMunicipalWardNumber
      applicantLegalHeirPresentFullAddressVD applicantLegalHeirPresentLandmarkVD
      applicantLegalHeirPermanentVdWardNumber applicantLegalHeirPermanentVdMunicipalWardNumber
      applicantLegalHeirPermanentFullAddressVD applicantLegalHeirPermanentLandmarkVD`,
  ],
  [
    text.length(6, 'PIN code must be 6 digits.'),
    ids`
      applicantOpenAccessPresentVDPinCode applicantOpenAccessPresentOtherPin applicantOpenAccessPermanentVDPinCode
      womanRestrictedAccessPermanentPinCode applicantRegisteredWillPresentPinCodeVD`,
  ],
  [
    z.any(),
    ids`
      applicantOpenAccessPermanentSameAsPresent womanRestrictedAccessPermanentSameAsPresent
      manRestrictedAccessPermanentSameAsPresent applicantRegisteredWillSameAsPresent applicantLegalHeirSameAsPresent`,
  ],
  [
    text.length(6),
    ids`
      applicantRegisteredWillPermanentPinCodeVD applicantLegalHeirPermanentPinCodeVD`,
  ],
  [
    text.length(6, 'PIN Code must be 6 digits.'),
    ids`
      applicantLegalHeirPresentPinCodeVD`,
  ],
];
