import { z } from 'zod';
import { tick } from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import type { Formats } from '../../form-kit/schema.ts';
import { calculateAge } from '../../form-model/dates.ts';
import { file } from '../../records/values.ts';

const text = z.string();

const adult: [(born: string) => boolean, string] = [
  (born) => calculateAge(born).year >= 18,
  'Age should be greater than 18',
];

export const required = ids`
  typeOfDeclaration declarantSelectSubRegistrar declarantAgeProofSelection declarantGuardianType declarantUploadPhoto
  declarantNationality declarantReligion isDeclarantLegalHeir
  detailsOfLegalHeirs.selectClassOfLegalHeirs detailsOfLegalHeirs.legalHeirUploadPhoto
  detailsOfLegalHeirs.legalHeirMobileNumber detailsOfLegalHeirs.legalHeirPresentAddressStateVD
  detailsOfLegalHeirs.legalHeirPresentAddressDistrictVD detailsOfLegalHeirs.legalHeirPresentAddressTehsilVD
  detailsOfLegalHeirs.legalHeirPresentAddressFullAddressVD
  declarantWitnessOneAadhaarConsent declarantWitnessOneAadhaarNumber declarantWitnessOneName
  declarantWitnessOneContactNo declarantWitnessOneBirthDate declarantWitnessOneGender declarantWitnessOneFullAddress
  declarantWitnessTwoAadhaarConsent declarantWitnessTwoAadhaarNumber declarantWitnessTwoName
  declarantWitnessTwoContactNo declarantWitnessTwoBirthDate declarantWitnessTwoGender declarantWitnessTwoFullAddress
  declartionCheckbox`;

export const formats = (): Formats => [
  [
    tick('Please provide your consent by checking the box for using Aadhaar.'),
    ids`declarantAadhaarConsent declarantWitnessOneAadhaarConsent declarantWitnessTwoAadhaarConsent`,
  ],
  [tick('Please select the checkbox.'), ids`declartionCheckbox`],
  [z.any(), ids`declarantSameAsPresentAddress legalHeirAadhaarConsent`],
  [z.boolean(), ids`sameAsPresentAddressOfLegalHeir`],
  [
    text.refine(...adult),
    ids`
      declarantDateOfBirthAadhaar legalHeirBirthDateAadhaar declarantWitnessOneBirthDate
      declarantWitnessTwoBirthDate`,
  ],
  [z.iso.datetime().refine(...adult), ids`declarantDateOfBirth`],
  [z.iso.datetime(), ids`legalHeirBirthDate`],
  [
    z.number().min(18, 'Age must be atleast 18 years'),
    ids`declarantAge declarantAgeAadhaar declarantWitnessOneAge declarantWitnessTwoAge`,
  ],
  [
    text.length(10, 'Mobile Number must be exactly 10 digits'),
    ids`declarantAadhaarMobileNumber declarantMobileNumber declarantAlternateMobileNo legalHeirMobileNumber`,
  ],
  [
    text.length(10, 'Contact number must be 10 digits.'),
    ids`declarantWitnessOneContactNo declarantWitnessTwoContactNo`,
  ],
  [z.email(), ids`declarantEmailId legalHeirEmailId`],
  [
    text.length(6, 'PIN code must be 6 digits.'),
    ids`
      declarantPropertyWithinVDPinCodeJurisdiction declarantVdPinCode declarantPermanentVdPinCode
      legalHeirPresentAddressPinCodeVD legalHeirPermanentAddressPinCodeVD`,
  ],

  // Answers that stored declarations may still hold although no field asks for them.
  [text, ids`specifyCategory declarantOtherLandmark`],
  [file, ids`declarantResidencyBeneficiaryCard`],
];
