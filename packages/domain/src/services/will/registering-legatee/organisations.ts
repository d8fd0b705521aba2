import { identityIds } from '../../../form-kit/ekyc.ts';
import type { Field } from '../../../form-kit/field.ts';
import { text } from '../../../form-kit/fields.ts';
import { lookup } from '../../../form-kit/lookup.ts';
import { organisations } from '../party/registers.ts';
import { head } from './head.ts';

export const trust = (): Field[] => [
  ...head({
    ids: identityIds`
      legateeAsAPartyTrustAadharNumber legateeAsAPartyTrustChairpersonName legateeAsAPartyTrustAadharBirthDate
      legateeAsAPartyTrustAadharAge legateeAsAPartyTrustAadharGender legateeAsAPartyTrustAadharAddress`,
    consent: [
      'legateeAsAPartyTrustAadhaarConsent',
      'Consent of Trust Chairperson for Using Aadhaar',
      'Please check Consent of Trust for Using Aadhaar',
    ],
    number: 'Aadhaar Number',
    name: 'Name',
    needed: 'Chairperson Name is required',
  }),
  text('legateeAsAPartyTrustMobileNo', 'Mobile Number of Chairperson of Trust', {
    placeholder: 'Mobile Number',
    colSpan: 6,
    maxLength: 10,
    needed: 'Mobile Number is required',
  }),
  text('legateeAsAPartyTrustRelation', 'Registration no. of the trust', {
    placeholder: 'Registration Number',
    colSpan: 6,
    needed: 'Please Specify the relationship with the Testator',
  }),
  text('legateeAsAPartyTrustName', 'Name of Trust', { needed: 'Name of Trust is required' }),
  text('legateeAsAPartyTrustContactNumber', 'Official Contact Number of Trust', {
    colSpan: 6,
    needed: 'Contact Number is required',
  }),
  text('legateeAsAPartyTrustMail', 'E-mail ID of Trust', { colSpan: 6, optional: true }),
  text('legateeAsAPartyTrustAddress', 'Official Address of Trust', { needed: 'Address is required' }),
];

export const ngo = (): Field[] => [
  ...head({
    ids: identityIds`
      legateeAsAPartyNgoAadhaarNumber legateeAsAPartyNgoPresidentName legateeAsAPartyNgoAadharBirthDate
      legateeAsAPartyNgoAadharAge legateeAsAPartyNgoAadharGender legateeAsAPartyNgoAadharAddress`,
    consent: [
      'legateeAsANgoAadhaarConsent',
      'Consent of President of NGO for using Aadhaar',
      'Please check Consent of NGO for Using Aadhaar',
    ],
    number: 'Aadhaar Number of President of NGO',
    name: 'Name',
    needed: 'President Name is required',
  }),
  text('legateeAsAPartyNgoMobileNumber', 'Mobile Number (Linked with Aadhaar) of President of NGO', {
    placeholder: 'Mobile Number',
    colSpan: 6,
    maxLength: 10,
    needed: 'Mobile Number is required',
  }),
  text('legateeAsAPartyNgoMail', 'E-mail ID of NGO', { colSpan: 6, optional: true }),
  ...lookup({
    numbers: [
      text('legateeAsAPartyNgoUniqueId', 'Unique Id of NGO as per DARPAN', {
        placeholder: 'Unique Id of NGO',
        colSpan: 6,
        needed: 'Unique ID is required',
      }),
      text('legateeAsAPartyNgoPanNumber', 'Registered PAN Number of NGO as per DARPAN', {
        placeholder: 'PAN Number',
        colSpan: 6,
        maxLength: 10,
        needed: 'PAN Number is required',
      }),
    ],
    buttons: [{ id: 'legateeTenantActionButton', registry: organisations() }],
    results: {
      nameOfNGO: text('legateeAsAPartyNgoName', 'Name of the NGO', {
        placeholder: 'Name of the NGO as per DARPAN',
        colSpan: 6,
        needed: 'Name of Ngo is required',
      }),
      presidentNameOfNGO: text('legateeAsAPartyNgoPresidentNameAsPerDarpan', 'Name of the president of NGO ', {
        placeholder: 'Name of the NGO president as per DARPAN',
        colSpan: 6,
        needed: 'President Name as per Darpan is required',
      }),
      id: text('legateeAsApartyNgoRegistrationNumber', 'Registration No. of NGO', {
        colSpan: 6,
        needed: 'Registration Number is required',
      }),
      currentContactNumberOfNGO: text('legateeAsAPartyNgoContactNo', 'Contact Number of NGO', {
        placeholder: 'Contact No. of NGO',
        colSpan: 6,
        maxLength: 10,
        needed: 'Contact Number is required',
      }),
      currentAddressOfNGO: text('legateeAsAPartyNgoAddress', 'Registered Address of NGO', {
        needed: 'Address is required',
      }),
    },
  }),
];

export const company = (): Field[] => [
  ...head({
    ids: identityIds`
      legateeAsANonProfitAbleAdharNumber legateeAsANonProfitAbleName legateeAsANonProfitAbleAadharBirthDate
      legateeAsANonProfitAbleAadharAge legateeAsANonProfitAbleAadharGender legateeAsANonProfitAbleAadharAddress`,
    consent: [
      'legateeAsANonProfitAbleAdharConsent',
      'Consent of Director for Using Aadhaar',
      'Please check Consent of Non Profitable Company for Using Aadhaar',
    ],
    number: 'Aadhaar Number of Director of Company',
    name: 'Name of the Director of Company',
    needed: 'Name of Director(s) is required',
  }),
  text('legateeAsANonProfitAbleContact', 'Mobile Number (Linked with Aadhaar) of Director of Company', {
    placeholder: 'Mobile Number',
    colSpan: 6,
    maxLength: 10,
    needed: 'Contact Number is required',
  }),
  text('legateeAsANonProfitAbleCompanyRegistrationNo', 'Registration No. of Company', {
    placeholder: 'Registration No.',
    colSpan: 6,
    needed: 'Company Registration Number is required',
  }),
  text('legateeAsANonProfitAbleCompanyName', 'Name of the Company', {
    placeholder: 'Company Name',
    colSpan: 6,
    needed: 'Company Name is required',
  }),
  text('legateeAsANonProfitAbleContactNo', 'Official Contact Number of Company', {
    placeholder: 'Official Contact Number',
    colSpan: 6,
    needed: 'Contact Number is required',
  }),
  text('legateeAsANonProfitAbleMail', 'E-mail ID of Company', {
    placeholder: 'E-mail ID',
    colSpan: 6,
    optional: true,
  }),
  text('legateeAsANonProfitAbleAddress', 'Official Address of Company', {
    placeholder: 'Official Address',
    needed: 'Offical address of company is required',
  }),
];

export const institution = (): Field[] => [
  ...head({
    ids: identityIds`
      legateeAsAnInstituionAadhaarNumber legateeAsAnInstituionHeadName legateeAsAnInstituionAadharBirthDate
      legateeAsAnInstituionAadharAge legateeAsAnInstituionAadharGender legateeAsAnInstituionAadharAddress`,
    consent: [
      'legateeAsAnInstituionAadhaarConsent',
      'Consent of Head of Institution/Body for Using Aadhaar',
      'Please check Consent of Institution for Using Aadhaar',
    ],
    number: 'Aadhaar Number of Head of Institution/Body',
    name: 'Name of the Head of Institution/Body',
    needed: 'Name of the Head is required',
  }),
  text('legateeAsAnInstituionName', 'Name of Institution/Body', {
    placeholder: 'Name of Instituion/Body',
    colSpan: 6,
    needed: 'Name of Institution is required',
  }),
  text('legateeAsAnInstituionHeadMobile', 'Official contact number of Head of Institution/Body', {
    placeholder: 'Contact Number',
    colSpan: 6,
    maxLength: 10,
    needed: 'Mobile Number is required',
  }),
  text('legateeAsAnInstituionRegistrationNo', 'Registration No. of Institution/Body (if available)', {
    placeholder: 'Registration No.',
    colSpan: 6,
    optional: true,
  }),
  text('legateeAsAnInstituionAddress', 'Official Address of Institution/Body', {
    needed: 'Official Address of institution/body is required',
  }),
];
