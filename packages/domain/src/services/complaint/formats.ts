/*
 * Says what shape an answer must have and which answers must be there before anything else is
 * judged. Formats are grouped, each pairing one check with the ids it covers, and they apply
 * whatever the kind of complaint. Conditional demands are left to the rules built from the fields.
 */
import { z } from 'zod';
import { digits, lettersAndDigits, mobileNumber, startsWithoutSpace, tick } from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { option } from '../../records/values.ts';

/**
 * Shared by the current pin code fields and the one kept for stored complaints; '2480011' has
 * seven digits and is refused.
 */
const pinCode = digits.length(6, 'PIN Code must be of 6 digits');

/**
 * While one of these is missing, other missing answers go unreported: without `declarationOne`, an
 * absent `detailedDescription` raises nothing. The dotted ids mean fields inside the entries of
 * `individualDetails`; the list itself is not named.
 */
export const required = ids`
  typeOfComplaint declarationOne
  individualDetails.individualName individualDetails.individualGender individualDetails.individualMobileNumber
  individualDetails.individualAddressDistrictVD individualDetails.individualAddressTehsilVD
  individualDetails.individualAddressAreaVD individualDetails.individualOneAddressFullAddressVD`;

/**
 * Fields inside entries appear here by their bare id, such as `individualName`, unlike in
 * `required`. The two ward groups share the limit of six characters and differ only in message. An
 * id left out, such as `inactionDetailedDescriptionOfComplaint`, gets no format from this list.
 */
export const formats = (): Formats => [
  [tick('Please provide your consent by checking the box for using Aadhaar.'), ids`complainantAadhaarConsent`],
  [tick('Checkbox is required'), ids`complainantDeclarationCheckbox`],
  [
    startsWithoutSpace,
    ids`
      complainantName complainantGender complainantBirthDate complainantFullAddress complainantFullAddressOfCountryOrigin
      complainentNonResidentFullAddress complainentNonResidentLandmark
      complainantPresentAddressFullAddressVD complainantPresentAddressLandmarkVD
      complainantPermanentAddressFullAddressVD complainantPermanentAddressLandmarkVD
      individualOneAddressFullAddressVD individualOneAddressLandmarkVD
      inactionApplicationId actionApplicationId`,
  ],
  [
    lettersAndDigits,
    ids`
      complainantFatherOrHusbandName complainantSpecifyReligion complainentOtherRelationshipWithParties
      individualName individualOneStatusOfPerson actionDetailedDescriptionOfComplaint`,
  ],
  [mobileNumber, ids`complainentMobileNumber individualMobileNumber`],
  [z.email(), ids`complainentEmailId`],
  [
    pinCode,
    ids`
      complainentNonResidentPinCode complainantPresentAddressPinCodeVD complainantPermanentAddressPinCodeVD
      individualOneAddressPinCodeVD`,
  ],
  [
    startsWithoutSpace.max(6, 'Ward Number cannot exceed 6 characters'),
    ids`complainantPresentVDWardNumber complainantPermanentVDWardNumber inidividualWardNumber`,
  ],
  [
    startsWithoutSpace.max(6, 'Municipal Ward Number cannot exceed 6 characters'),
    ids`
      complainantPresentVDMunicipalWardNumber complainantPermanentAddressVDMunicipalWardNumber
      inidividualMunicipalWardNumber`,
  ],

  // Answers that stored complaints may still hold although no field asks for them.
  [option, ids`complainantPresentAddressDistrictOther complainantPresentAddressTehsilOther`],
  [pinCode, ids`complainantPresentAddressPinCodeOther`],
  [startsWithoutSpace, ids`complainantPresentAddressFullAddressOther complainantPresentAddressLandmarkOther`],
  [z.any(), ids`sameAsPresentAddressOfComplainant`],
];
