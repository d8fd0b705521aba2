import type { Field, Subform } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { alike, moved } from '../../form-kit/revise.ts';
import { legatees as legateesOfWill } from '../former-will/legatees/legatees.ts';
import { registeringLegatee as registeringLegateeOfWill } from '../former-will/registering-legatee/registering-legatee.ts';
import { revised, typedWards } from './typed.ts';

const long = { maxLength: undefined };

export function registeringLegatee(): Subform {
  const { fields, ...subform } = revised(registeringLegateeOfWill(), {
    ...typedWards(),
    // Of those who act for an organisation only the name is asked.
    ...alike(
      ids`
        legateeAsAPartyTrustAadharBirthDate legateeAsAPartyTrustAadharAge legateeAsAPartyTrustAadharGender
        legateeAsAPartyNgoAadharBirthDate legateeAsAPartyNgoAadharAge legateeAsAPartyNgoAadharGender
        legateeAsANonProfitAbleAadharBirthDate legateeAsANonProfitAbleAadharAge legateeAsANonProfitAbleAadharGender
        legateeAsAnInstituionAadharBirthDate legateeAsAnInstituionAadharAge legateeAsAnInstituionAadharGender`,
      undefined,
    ),
    ...alike(
      ids`
        legateeAsAPartyIndividualAdharConsent legateeAsAPartyTrustAadhaarConsent legateeAsANgoAadhaarConsent
        legateeAsANonProfitAbleAdharConsent legateeAsAnInstituionAadhaarConsent`,
      { optional: true },
    ),
    ...alike(ids`legateeAsAPartyIndividualMail legateeAsAPartyTrustMail legateeAsANonProfitAbleMail`, {
      optional: false,
    }),
    ...alike(
      ids`
        legateeAsAPartyTrustMobileNo legateeAsAPartyNgoMobileNumber legateeAsAPartyNgoContactNo
        legateeAsANonProfitAbleContact legateeAsAnInstituionHeadMobile`,
      long,
    ),
    legateeAsAPartyIndividualName: { name: 'Name of the Individual' },
    legateeAsAPartyTrustAadharNumber: { ...long, name: 'Aadhaar Number of Chairperson' },
    legateeAsAPartyTrustChairpersonName: {
      name: 'Name of Chairperson of Trust',
      placeholder: 'Name of Chaiperson of Trust',
    },
    legateeAsAPartyNgoAadhaarNumber: long,
    legateeAsAPartyNgoPresidentName: { name: 'Name of the President of NGO' },
    legateeAsANonProfitAbleAdharNumber: { placeholder: 'Aadhaar Number', colSpan: undefined },
    legateeAsANonProfitAbleName: { placeholder: 'Name of the Director' },
    legateeAsAnInstituionAadhaarNumber: { placeholder: 'Aadhaar Numbe' },
  });
  return { ...subform, fields: moved(fields, 'legateeAsAPartyIndividualGender', 'legateeAsAPartyIndividualAgeProof') };
}

export function legatees(): Subform {
  const { fields, ...subform } = revised(legateesOfWill(), {
    individualAadharNumber: { name: 'Aadhaar Number of Individual', colSpan: undefined, optional: true },
    individualName: { colSpan: undefined },
    institutionRegistrationNumber: { optional: false },
    emailIdOfNgoAddress: { name: 'Registered E-Mail ID of NGO', optional: false },
  });
  const [list] = fields as [Field];
  const entry = moved(list.fields!, 'trustContactNumber', 'trustCurrentAddress');
  return { ...subform, fields: [{ ...list, fields: entry }] };
}
