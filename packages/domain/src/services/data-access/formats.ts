import { z } from 'zod';
import { reports } from '../../contract/reports.ts';
import { ids } from '../../form-kit/ids.ts';
import { aadhaarReference, type Formats } from '../../form-kit/schema.ts';
import { option } from '../../records/values.ts';
import { formerAddresses } from './former-addresses.ts';

const text = z.string();

export const formats = (): Formats => [
  [
    z.any(),
    ids`
      womanRestrictedAccessAadhaarConsent manRestrictedAccessAadhaarConsent
      applicantSearchRegisteredWillAadhaarConsent applicantSearchLegalHeirAadhaarConsent
      certifiedCopyUploadDeathCertificateOfTestator certifiedCopyUploadDeathCertificateOfDeclarant
      commonIDeclaration commonWeDeclaration
      reportRange fromReportDate toReportDate`,
  ],
  [
    aadhaarReference,
    ids`
      womanRestrictedAccessAadhaarNumber manRestrictedAccessAadhaarNumber
      applicantSearchRegisteredWillAadhaarNumber applicantSearchLegalHeirAadhaarNumber
      applicantOpenAccessAadhaarNumber`,
  ],
  [text.min(1, 'Name is required.'), ids`manRestrictedAccessName`],
  [text.length(10, 'Mobile Number must be 10 digits.'), ids`womanRestrictedAccessMobileNumber`],
  [
    text.length(10, 'Mobile number must be 10 digits.'),
    ids`
      manRestrictedAccessMobileNumber mobileNumberOfTestator applicantSearchRegisteredWillMobileNumber
      mobileNumberOfDeclarant applicantSearchLegalHeirMobileNumber applicantOpenAccessMobileNumber`,
  ],
  [text.length(12, 'Aadhaar number must be 12 digits.'), ids`aadhaarNumberOfTestator aadhaarNumberOfDeclarant`],
  [reports.generateApplicationDistributionReport.body.shape.reportType, ids`reportType`],

  // Answers that stored requests may still hold although no field asks for them.
  [
    z.any(),
    ids`
      applicantOpenAccessAadhaarConsent selectInterval requiredDataFieldSelectHeading
      fromAgeByRange toAgeByRange manualAge lastTestamentaryDeclaration1`,
  ],
  [
    text,
    ids`
      applicantOpenAccessAadhaarName applicantOpenAccessAadhaarBirthDate applicantOpenAccessAadhaarGender
      applicantOpenAccessAadhaarAddress applicantOpenAccessEmailId manRestrictedAccessOTP`,
  ],
  [z.number(), ids`applicantOpenAccessAadhaarAge`],
  [z.array(z.any()), ids`dataFieldDistrict dataFieldArea dataFieldCategory dataFieldReligion`],
  [option, ids`ageFieldType tehsil`],
  ...formerAddresses(),
];
