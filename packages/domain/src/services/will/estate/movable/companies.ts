/*
 * Describes shares in partnership firms and in companies as categories of movable property, for
 * `listOf` to turn into lists. A firm's details are typed by hand, while a company's can be
 * fetched from a register by its two numbers. The register's answer passes through `derive`, which
 * makes a number of the telephone number, and fills the fields filed under the same names in
 * `results`. In both categories the liability question and the type of loan are made mandatory
 * again, after the common settings have made them optional.
 */
import { choices, file, number, select, text } from '../../../../form-kit/fields.ts';
import { lookup, type Registry } from '../../../../form-kit/lookup.ts';
import { amend } from '../../../../form-kit/revise.ts';
import { lenders } from '../liability.ts';
import type { Category } from './category.ts';

/**
 * There is no `otherDetails`, so `listOf` adds no text field after the liabilities; the optional
 * one stands among the firm's own questions. The undefined message is deliberate data, not a gap:
 * without that key, the common text for the loan's details would stay in place. Spreading
 * `lenders` and then repeating 'private-person' replaces that label only, and the option keeps its
 * third place.
 */
export const partnershipFirms = (): Category => ({
  value: 'share-in-partnership',
  label: 'Shares in Partnership Firm',
  list: 'partnershipFirm',
  name: 'Partnership Firm',
  fields: [
    text('partnershipfirmRegistrationNumber', 'Registration Number of the Partnership Firm', {
      placeholder: 'Registration Number',
    }),
    text('partnershipfirmName', 'Name of the Partnership Firm', { colSpan: 6, placeholder: 'Name of the Firm' }),
    text('partnershipfirmSharesOwned', 'Shares owned by the Testator', { colSpan: 6, placeholder: 'Shares Owned' }),
    text('partnershipfirmRegisteredAddress', 'Registered Address of the Partnership Firm', {
      placeholder: 'Registered Address',
    }),
    text('partnershipfirmContactNumber', 'Official Contact No. of the Partnership Firm', {
      maxLength: 10,
      placeholder: 'Official Contact No.',
    }),
    file(
      'partnershipfirmUploadPartnershipDeed',
      'Upload Copy of Partnership deed mentioning the Detail of the Testator',
    ),
    text('partnershipfirmOtherDetails', 'Other Details', { optional: true }),
  ],
  shares: {
    heading: 'partnershipFirmPropertyHeadingLegatee',
    legatees: 'partnershipFirmPropertyLegateeSelection',
    shares: 'partnershipFirmPropertyDistributionForLegatee',
    name: 'partnershipFirmPropertyLegateeName',
    share: 'partnershipFirmPropertyDistribution',
    split: 'partnershipFirmPropertydistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for PartnerShip Firm Property',
  messages: {
    partnershipFirm: 'Please provide the details of partnership firm',
    partnershipfirmRegistrationNumber: 'Please provide the partnership firm registration number',
    partnershipfirmName: 'Please provide the partnership firm name',
    partnershipfirmSharesOwned: 'Please provide the partnership firm shares owned',
    partnershipfirmRegisteredAddress: 'Please provide the partnership firm registered address',
    partnershipfirmContactNumber: 'Please provide the partnership firm contact number',
    partnershipfirmUploadPartnershipDeed: 'Please upload the partnership deed',
    partnershipfirmLoanSpecifyDetails: undefined,
  },
  differences: {
    partnershipfirmAccountAnyLiability: { optional: false },
    partnershipfirmTypeOfLoan: {
      optional: false,
      options: choices({ ...lenders, 'private-person': 'Private Person' }),
    },
    partnershipfirmLoanSpecifyDetails: { placeholder: 'Specify Details (if any)' },
  },
});

/** The register of companies, which writes telephone numbers as it likes. */
const companies = (failure: Registry['failure']): Registry => ({
  empty: 'DIN and CIN Number are required',
  failure,
  // The numbers come by position, so this order must be that of `numbers` in `companyShares`: DIN
  // first, then CIN. A number that is undefined is sent as an empty string.
  find: (api, [din = '', cin = '']) => api.mca.getDINDetailInfo({ query: { din, cin } }),
  // Keeps the digits alone and reads them as a number: '022-5550 1234' becomes '02255501234' and
  // then 2255501234, ten digits, because a leading zero is lost. An answer that is absent or has
  // no digits gives 0, which becomes undefined, so that no zero is put down as a telephone number.
  derive: ({ companyContactNumber: written }) => ({
    companyContactNumber: Number(String(written ?? '').replace(/\D/g, '')) || undefined,
  }),
});

/** One press can look up the companies of all shares in the form, instead of one. */
const eachCompany = {
  registry: companies(({ entry }) => `Failed to fetch Company details  at index ${entry?.split('.').at(-1)}`),
  list: 'movableEstate.shareInCompany',
};

/**
 * With `allAtOnce` the button also gets the path of the whole list, and a failure names the entry
 * by the last part of its path: 'movableEstate.shareInCompany.2' is told as index 2. Without it
 * the button has no list and the message is fixed. The keys of `results` must match the names in
 * the register's answer and in `derive`, or a field would not be filled. The contact number's
 * `disabled` is reset after `lookup` has built the field. `estateFormats` refers to the ids of the
 * button, the contact number and the mail, so they must change together.
 */
export const companyShares = (allAtOnce?: true): Category => ({
  value: 'share-in-company',
  label: 'Shares in a Company',
  list: 'shareInCompany',
  name: 'Share in Company',
  fields: [
    ...amend(
      lookup({
        numbers: [
          text('companySharesDINNumber', 'DIN Number of the Company', { placeholder: 'DIN Number' }),
          text('companySharesCINNumber', 'CIN Number of the Company', { placeholder: 'CIN Number' }),
        ],
        buttons: [
          {
            id: 'companyShareDinActionButton',
            ...(allAtOnce ? eachCompany : { registry: companies('Failed to fetch Company details') }),
          },
        ],
        results: {
          companyName: text('companySharesNameOfCompany', 'Name of the Company', { placeholder: 'Name of Company' }),
          companyContactNumber: number('companySharesContactNumber', 'Corporate Contact No.', {
            colSpan: 6,
            maxLength: 10,
            placeholder: 'Contact No.',
          }),
          companyEmail: text('companySharesMailId', 'Corporate Mail Id', { colSpan: 6, placeholder: 'Mail Id' }),
          companyCurrentAddress: text('companySharesRegisteredAddressOfComapny', 'Registered Address'),
        },
      }),
      { companySharesContactNumber: { disabled: undefined } },
    ),
    select('companySharesTypeOfCompany', 'Type of the Company', {
      plc: 'Private Limited Company',
      llc: 'Limited Liability Company',
      lc: 'Limited Company',
    }),
    text('companySharesRegistrationNumberOfCompany', 'Registration No. of Company', {
      colSpan: 6,
      placeholder: 'Registration No.',
    }),
    number('companySharesOwned', 'Shares Owned by the Testator', { colSpan: 6, placeholder: 'Shares Owned' }),
    file(
      'companySharesUploadShareCertificate',
      'Upload Copy of Share Certificate mentioning the Details of the Testator',
    ),
    text('partnershipfirmOtherDetails', 'Other Details', { optional: true }),
  ],
  shares: {
    heading: 'companySharePropertyHeadingLegatee',
    legatees: 'companySharePropertyLegateeSelection',
    shares: 'companySharePropertyDistributionForLegatee',
    name: 'companySharePropertyLegateeName',
    share: 'companySharePropertyDistribution',
    split: 'companySharePropertydistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Company Share in Property',
  messages: {
    shareInCompany: 'Please provide the company details',
    companySharesDINNumber: 'Please provide the company shares DIN number',
    companySharesCINNumber: 'Please provide the company shares CIN number',
    companySharesNameOfCompany: 'Please provide the company shares name',
    companySharesContactNumber: 'Please provide the company shares contact number',
    companySharesMailId: 'Please provide the company shares mail id',
    companySharesRegisteredAddressOfComapny: 'Please provide the company shares registered address',
    companySharesTypeOfCompany: 'Please provide the company shares type',
    companySharesRegistrationNumberOfCompany: 'Please provide the company shares registration number',
    companySharesOwned: 'Please provide the company shares owned',
    companySharesUploadShareCertificate: 'Please upload the share certificate',
    partnershipfirmLoanSpecifyDetails: undefined,
    partnershipfirmUploadLoanStatement: 'Please upload loan account statement',
  },
  differences: {
    partnershipfirmAccountAnyLiability: { optional: false },
    partnershipfirmTypeOfLoan: { optional: false },
  },
});
