/*
 * Describes bank accounts as one category of movable estate: its fields, the ids for sharing it
 * among legatees, and its messages. The code holds no logic of its own beyond conditions; it
 * returns a plain description for whoever assembles the categories. Two answers steer the fields.
 * The type of account opens a text for naming another type, and the location opens one of three
 * groups of details, for a bank, a post office or another institution. The document upload follows
 * the location too, but does not care which one was chosen.
 */
import { has, is } from '../../../../form-kit/conditions.ts';
import { file, select, text } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import { onlyWhen } from '../../../../form-kit/revise.ts';
import type { Category } from './category.ts';

/**
 * A function rather than a constant, so that callers get fresh field objects. The location
 * 'post-office', for example, shows the six post office fields and hides those of the bank and of
 * the other institution, while the upload appears for any location. A change of the account type
 * clears bankAccountSpecifyOther, so that a name typed for 'other' does not linger once that field
 * is hidden. The messages are keyed by field id, with bankAccount standing for the list itself, so
 * renaming a field means renaming its message. The Other Details of the three locations are
 * optional and have no message.
 */
export const bankAccounts = (): Category => ({
  value: 'bank-account',
  label: 'Banks Accounts',
  list: 'bankAccount',
  name: 'Bank Account',
  fields: [
    select(
      'bankAccountTypeCategory',
      'Type of Bank Account',
      {
        'savings-a/c': 'Savings A/c',
        'current-a/c': 'Current A/c',
        nri: 'NRI (Non-Resident Indian) Account',
        'fixed-deposit': 'Fixed Deposit',
        gpf: 'GPF',
        ppf: 'PPF',
        'sukanya-samridhi-yojana': 'Sukanya Samridhi Yojana',
        nsc: 'NSC',
        kvp: 'KVP',
        rd: 'RD',
        other: 'Other',
      },
      { onChange: clears('bankAccountSpecifyOther') },
    ),
    text('bankAccountSpecifyOther', 'Specify the type of Account', {
      when: is('bankAccountTypeCategory', 'other'),
      colSpan: 6,
      placeholder: 'Specify the type',
    }),
    select('bankAccountTypeStatus', 'Type of Account', {
      'individual-account': 'Individual Account',
      'joint-account': 'Joint Account',
    }),
    select('bankAccountLocation', 'Select where the account is', {
      bank: 'Bank',
      'post-office': 'Post office',
      other: 'Other Institution',
    }),
    ...onlyWhen(is('bankAccountLocation', 'bank'), [
      text('bankAccountNumber', 'Account Number'),
      text('bankAccountIfscCode', 'IFSC Code', { colSpan: 6 }),
      text('bankAccountName', 'Name of the Bank', { placeholder: 'Bank Name' }),
      text('bankAccountBranchName', 'Name of the Bank Branch', { placeholder: 'Bank Branch Name' }),
      text('bankAccountOtherDetails', 'Other Details', { optional: true }),
    ]),
    ...onlyWhen(is('bankAccountLocation', 'post-office'), [
      text('postOfficeAccountNumber', 'Account No.'),
      text('postOfficerBranchCode', 'Branch Code'),
      text('postOfficerIfscCode', 'IFSC Code'),
      text('postOfficerName', 'Name of the Post office', { placeholder: 'Post Office Name' }),
      text('postOfficeBranchName', 'Name of Post Officer Branch', { placeholder: 'Post Office Branch' }),
      text('postOfficeOtherDetail', 'Other Details', { optional: true }),
    ]),
    ...onlyWhen(is('bankAccountLocation', 'other'), [
      text('otherBankAccountBranchCode', 'Branch Code'),
      text('otherBankAccountNumber', 'Account No.'),
      text('otherBankAccountName', 'Name of Other Institution'),
      text('otherBankAccountBranchName', 'Branch of Other Institution', { placeholder: 'Branch' }),
      text('otherBankAccountOtherDetails', 'Other Details', { optional: true }),
    ]),
    file('bankAccountUploadDocument', 'Upload the Copy of Statememt (Last 6 months)', {
      when: has('bankAccountLocation'),
    }),
  ],
  shares: {
    heading: 'bankAccountPropertyHeadingLegatee',
    legatees: 'bankAccountPropertyLegateeSelection',
    shares: 'bankAccountPropertyDistributionForLegatee',
    name: 'bankAccountPropertyLegateeName',
    share: 'bankAccountPropertyDistribution',
    split: 'bankAccountPropertydistributionEqually',
  },
  legatees: 'Selection of Legatee for Bank Account',
  otherDetails: ['partnershipfirmOtherDetails', 'Other Details', 'Other Detials'],
  messages: {
    bankAccount: 'Please provide the bank account details',
    bankAccountTypeCategory: 'Please select the type of bank account',
    bankAccountSpecifyOther: 'Please specify the type of bank account',
    bankAccountTypeStatus: 'Please select the status of bank account',
    bankAccountLocation: 'Please provide the location of bank account',
    bankAccountNumber: 'Please provide the bank account number',
    bankAccountIfscCode: 'Please provide the bank account IFSC code',
    bankAccountName: 'Please provide the bank account name',
    bankAccountBranchName: 'Please provide the bank account branch name',
    postOfficeAccountNumber: 'Please provide the post office account number',
    postOfficerBranchCode: 'Please provide the post office branch code',
    postOfficerIfscCode: 'Please provide the post office IFSC code',
    postOfficerName: 'Please provide the post office name',
    postOfficeBranchName: 'Please provide the post office branch name',
    otherBankAccountBranchCode: 'Please provide the other bank account branch code',
    otherBankAccountNumber: 'Please provide the other bank account number',
    otherBankAccountName: 'Please provide the other bank account name',
    otherBankAccountBranchName: 'Please provide the other bank account branch name',
    bankAccountUploadDocument: 'Please upload the bank account document',
    partnershipfirmLoanSpecifyDetails: undefined,
    partnershipfirmUploadLoanStatement: 'Please upload loan account statement',
  },
});
