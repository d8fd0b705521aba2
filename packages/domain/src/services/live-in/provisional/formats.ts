/*
 * Names the answers this form cannot do without and pairs checks with the ids they apply to. The
 * form config in index.ts takes both, next to the subforms that define the fields. Ids are tied to
 * fields by their spelling alone, so a field renamed in a household subform has to be renamed here
 * too. An age of 18 passes the first check, while 17 fails with its message.
 */
import { z } from 'zod';
import { digits, lettersAndDigits, startsWithoutSpace } from '../../../form-kit/formats.ts';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { file, option } from '../../../records/values.ts';
import { mobileNumber, tenDigits } from '../statement/formats.ts';

/**
 * These ids are listed without a condition. The household's address and ownership ids are left out
 * on purpose: they matter only when the certificate is updated, and only for the household inside
 * or outside the territory, so index.ts adds their demands through `asks` under those conditions.
 * Listing one here would also ask it of a couple that only requests more time.
 */
export const required = ids`
  provisionalCertificateActionRequest provisionalRegistrationNumber
  womanBirthDate womanGender updateProvisionalWomanAge womanAgeProofDocumentSelection
  manBirthDate manGender updateProvisionalManAge manMobileNumber
  womanPhoto manPhoto firstDeclarationCheckbox`;

/** What the answers may hold beyond their field's type. */
export const formats = (): Formats => [
  [z.int().min(18, 'Age must be atleast 18 years'), ids`updateProvisionalWomanAge updateProvisionalManAge`],
  [
    startsWithoutSpace,
    ids`
      provisionalVDFullAddress provisionalVDLandmark provisionalWithinVDTenantVerificationNumber
      provisionalWithinVDTenantHouseholdFullAddress provisionalWithinVDTenantStatus
      provisionalOutsideCityTown provisionalOutsideFullAddress provisionalOutsideLandmark
      provisionalOutsidePatwariChowki
      womanPermanentVDFullAddress womanVDPermanentLandmark womanOtherPermanentPatwariChowki
      manPermanentVDFullAddress manVDPermanentLandmark manOtherPermanentPatwariChowki
      womanPermanentOtherFullAddress womanOtherPermanentLandmark
      manPermanentOtherFullAddress manOtherPermanentLandmark`,
  ],
  [
    digits,
    ids`
      provisionalVDPinCode provisionalOutsidePinCode womanPermanentVDPinCode manPermanentVDPinCode
      womanPermanentOtherPinCode manPermanentOtherPinCode`,
  ],
  [
    lettersAndDigits,
    ids`
      provisionalWithinVDTenantOwnerName provisionalWithinVDTenantOwnerNumber provisionalWithinVDTenantName
      provisionalWithinVDTenantRelativeName provisionalWithinVDTenantRelationRelative
      provisionalWithinVDTenantTenancyPurpose provisionalOutsideVDTenantOwnerName`,
  ],
  [mobileNumber, ids`provisionalOutsideVDTenantOwnerMobileNumber`],
  [tenDigits, ids`manMobileNumber`],
  [z.boolean(), ids`firstDeclarationCheckbox`],

  // What the registration may have told although no field shows it.
  [
    option,
    ids`
      intendSharedHouseVDOwnershipStatus provisionalWithinVDRentedSelectDocumentProof
      womanPermanentOtherDistrict womanOtherPermanentTehsil womanOtherPermanentPoliceStationType
      womanOtherPermanentPoliceStation manPermanentOtherDistrict manOtherPermanentTehsil
      manOtherPermanentPoliceStationType manOtherPermanentPoliceStation`,
  ],
  [
    file,
    ids`
      womanResidencyUploadRentAgreement liveInUploadPermanentResidencyWomanProofOfScheme
      liveInUploadPermanentResidencyManProofOfScheme provisionalWithinVDRentedUploadSelectedDocumentProof`,
  ],
  [z.string(), ids`womanSpecifyCategory`],
];
