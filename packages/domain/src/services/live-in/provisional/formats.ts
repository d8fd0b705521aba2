import { z } from 'zod';
import { digits, lettersAndDigits, startsWithoutSpace } from '../../../form-kit/formats.ts';
import { ids } from '../../../form-kit/ids.ts';
import type { Formats } from '../../../form-kit/schema.ts';
import { mobileNumber } from '../statement/formats.ts';

/** What the answers may hold beyond their field's type. */
export const formats = (): Formats => [
  [z.number().min(18, 'Age must be atleast 18 years'), ids`updateProvisionalWomanAge updateProvisionalManAge`],
  [
    startsWithoutSpace,
    ids`
      provisionalVDFullAddress provisionalVDLandmark provisionalWithinVDTenantVerificationNumber
      provisionalOutsideCityTown provisionalOutsideFullAddress provisionalOutsideLandmark
      provisionalOutsidePatwariChowki`,
  ],
  [digits, ids`provisionalVDPinCode provisionalOutsidePinCode`],
  [lettersAndDigits, ids`provisionalOutsideVDTenantOwnerName`],
  [mobileNumber, ids`provisionalOutsideVDTenantOwnerMobileNumber`],
  [z.boolean(), ids`firstDeclarationCheckbox`],
];
