import { z } from 'zod';
import { ids } from '../../form-kit/ids.ts';
import { digits, type Formats, lettersAndDigits, startsWithoutSpace, tick } from '../../form-kit/schema.ts';
import { option } from '../../records/values.ts';

const mobileNumber = digits.length(10, 'Mobile Number must be of 10 digits');
const pinCode = digits.length(6, 'PIN Code must be of 6 digits');
const ward = startsWithoutSpace.max(6, 'Ward Number cannot exceed 6 characters');
const municipalWard = startsWithoutSpace.max(6, 'Municipal Ward Number cannot exceed 6 characters');

export const formats: Formats = [
  [tick('Please provide your consent by checking the box for using Aadhaar.'), ids`complainantAadhaarConsent`],
  [tick('Checkbox is required'), ids`complainantDeclarationCheckbox`],
  [
    startsWithoutSpace,
    ids`
      complainantName complainantGender complainantBirthDate complainantFullAddress
      complainantFullAddressOfCountryOrigin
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
  [ward, ids`complainantPresentVDWardNumber complainantPermanentVDWardNumber inidividualWardNumber`],
  [
    municipalWard,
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

export const demanded = ids`
  typeOfComplaint declarationOne
  individualName individualGender individualMobileNumber individualAddressDistrictVD individualAddressTehsilVD
  individualAddressAreaVD individualOneAddressFullAddressVD`;
