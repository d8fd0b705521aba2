/*
 * Describes three financial holdings as separate categories of movable asset: demat accounts,
 * bonds and cryptocurrency. They share one shape, with questions first, then the ids for dividing
 * the holding among legatees, then messages keyed by id. They share no state, and each call builds
 * a new object. Just the demat account has a question that depends on another answer; the other
 * two ask a fixed set.
 */
import { is } from '../../../../form-kit/conditions.ts';
import { file, select, text } from '../../../../form-kit/fields.ts';
import type { Category } from './category.ts';

/**
 * The options under dematSecuritiesHeld merely record what the account contains. Picking 'bonds'
 * there doesn't lead to the separate bonds category, whose fields have their own ids. Picking
 * 'other' makes the condition on dematSpecifyOtherSecurity true, so that text field has to keep
 * naming this select and this key. The prefixes vary within the object: the list is dematAc, most
 * questions start with demat, and the share ids start with dematAccount, so ids can't be built
 * from one common prefix.
 */
export const dematAccounts = (): Category => ({
  value: 'demat',
  label: 'Demat A/C',
  list: 'dematAc',
  name: 'Demat A/c',
  fields: [
    text('dematAccountNumber', 'Demat Acc. Number', { placeholder: 'Demat Acc. No.' }),
    text('dematBrokerageFirm', 'Name of Brokerage Firm/Depository Participant', {
      placeholder: 'Name of Brokerage Firm/Dep. Participant',
    }),
    select('dematSecuritiesHeld', 'Type of Securities Held', {
      shares: 'Shares',
      'mutual-fund-units': 'Mutual Fund',
      bonds: 'Bonds',
      'government-securities': 'Government Securities',
      'exchange-traded-funds': 'Exchange-Traded Funds (ETFs)',
      other: 'Other',
    }),
    text('dematSpecifyOtherSecurity', 'Specify the type of Securities Held', {
      when: is('dematSecuritiesHeld', 'other'),
      placeholder: 'Specify the type',
    }),
    text('dematSharesCompanyName', 'Name of the Company of which shares are held', { placeholder: 'Name of Company' }),
    text('dematSharesQuantity', 'Quantity/Units'),
    file('dematDocument', 'Upload Copy of Demat A/c Statement (Last 6 months)', { optional: true }),
    text('dematAccountOtherDetails', 'Other Details', { optional: true }),
  ],
  shares: {
    heading: 'dematAccountHeadingLegatee',
    legatees: 'dematAccountLegateeSelection',
    shares: 'dematAccountDistributionForLegatee',
    name: 'dematAccountLegateeName',
    share: 'dematAccountDistribution',
    split: 'dematAccountdistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Demat A/c',
  otherDetails: ['dematDetailsOtherDetails', 'Other details (if any)', 'Other Details'],
  messages: {
    dematAc: 'Please provide the demat account details',
    dematAccountNumber: 'Please provide the demat account number',
    dematBrokerageFirm: 'Please provide the brokerage firm',
    dematSecuritiesHeld: 'Please provide the securities held',
    dematSpecifyOtherSecurity: 'Please specify the securities held',
    dematSharesCompanyName: 'Please provide the company name',
    dematSharesQuantity: 'Please provide the quantity of shares',
    partnershipfirmTypeOfLoan: 'Please provide the account loan details',
  },
});

/**
 * The word 'bonds' does double duty here: as value it is the option key in the category select,
 * and as list it is the id of the entries, which is also why messages has a key 'bonds'. Changing
 * one of them doesn't change the other. The type of bond is free text, so no extra field for an
 * unlisted type is needed. The certificate upload is not optional, unlike the statement uploads of
 * the two neighbouring categories.
 */
export const bonds = (): Category => ({
  value: 'bonds',
  label: 'Bonds',
  list: 'bonds',
  name: 'Bonds',
  fields: [
    text('bondsSpecifyDetails', 'Specify the type of Bond', { placeholder: 'Specify the type' }),
    text('bondsNameOfCompany', 'Name of the company', { placeholder: 'Name of the Company' }),
    text('bondsAccountNumber', 'Certificate/Account Number'),
    text('bondsQuantity', 'Quantity'),
    file('bondsDocument', 'Upload Copy of Certificate of Bond'),
    text('bondsOtherDetails', 'Other Details ', { optional: true, placeholder: 'Other Details' }),
  ],
  shares: {
    heading: 'bondsHeadingLegatee',
    legatees: 'bondsLegateeSelection',
    shares: 'bondsDistributionForLegatee',
    name: 'bondsLegateeName',
    share: 'bondsDistribution',
    split: 'bondsdistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Bonds Holding',
  otherDetails: ['bondsDetailsOtherDetails', 'Other details (if any)', 'Other Details'],
  messages: {
    bonds: 'Please provide the bonds details',
    bondsSpecifyDetails: 'Please select the type of bond',
    bondsNameOfCompany: 'Please provide the company name',
    bondsAccountNumber: 'Please provide the account number',
    bondsQuantity: 'Please provide the quantity of bonds',
    bondsDocument: 'Please upload the bond document',
    partnershipfirmTypeOfLoan: 'Please provide the account loan details',
  },
});

/**
 * Field ids start with crypto while the share ids start with cryptocurrencyHolding, and the split
 * id has a lowercase d in cryptocurrencyHoldingdistributionEqually; copy them exactly, since they
 * are plain strings that the compiler can't check against each other. The entry in differences is
 * keyed by partnershipfirmLoanSpecifyDetails, an id that isn't declared among the fields here, and
 * carries a placeholder for it.
 */
export const cryptocurrencies = (): Category => ({
  value: 'cryptocurrency',
  label: 'Cryptocurrency holdings',
  list: 'cryptocurrencyHoldings',
  name: 'Cryptocurrency holdings',
  fields: [
    text('cryptoName', 'Name of cryptocurrency'),
    text('cryptoAccountNumber', 'Account Number/Wallet Address'),
    text('cryptoExchangeName', 'Name of Exchange/Platform'),
    text('cryptoQuantity', 'Quantity/Units'),
    file('cryptoDocument', 'Upload Copy of Cryptocurrency Account Statement (Last 6 months)', { optional: true }),
    text('cryptoOtherDetails', 'Other Details ', { optional: true, placeholder: 'Other Details' }),
  ],
  shares: {
    heading: 'cryptocurrencyHoldingHeadingLegatee',
    legatees: 'cryptocurrencyHoldingLegateeSelection',
    shares: 'cryptocurrencyHoldingDistributionForLegatee',
    name: 'cryptocurrencyHoldingLegateeName',
    share: 'cryptocurrencyHoldingDistribution',
    split: 'cryptocurrencyHoldingdistributionEqually',
  },
  sharesTitle: 'Selection of Legatee for Crypto Holding',
  otherDetails: ['cryptoDetailsOtherDetails', 'Other details (if any)', 'Other Details (if any)'],
  messages: {
    cryptocurrencyHoldings: 'Please provide the cryptocurrency details',
    cryptoName: 'Please provide the cryptocurrency name',
    cryptoAccountNumber: 'Please provide the account number',
    cryptoQuantity: 'Please provide the quantity of cryptocurrency',
    partnershipfirmTypeOfLoan: 'Please provide the account loan details',
  },
  differences: { partnershipfirmLoanSpecifyDetails: { placeholder: 'Specify Details (if any)' } },
});
