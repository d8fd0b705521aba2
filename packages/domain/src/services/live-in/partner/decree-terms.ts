import type { More } from '../../../form-kit/field.ts';
import type { decreeIds } from './ids.ts';

type Slots = Partial<Record<keyof ReturnType<typeof decreeIds>, More>>;

/** How the end of a marriage is spoken of. */
export interface Terms {
  values: Record<'decree' | 'byHand', string>;
  labels: Record<'decree' | 'byHand' | 'judgement' | 'certificate', string>;
  fields: Slots;
}

/** What is asked of every decree. */
export const COMMON: Slots = {
  date: { colSpan: 6 },
  way: { colSpan: 6 },
  court: { optional: true, needed: 'Court name is required' },
  mode: { optional: true, needed: 'Selecting the mode is required' },
  cnrNumber: { colSpan: 6 },
  courtAddress: { placeholder: 'Court address' },
  filingDate: { placeholder: 'Date of filing' },
  caseType: { placeholder: 'Case type' },
  caseStatus: { placeholder: 'Case status' },
  objection: { placeholder: 'Objection status' },
  state: { name: 'State where the Decree passed' },
  district: { name: 'District where the Decree passed' },
  complex: { needed: 'Complex is required' },
  establishment: { optional: true, needed: 'Establishment is required' },
  supremeCourt: { name: 'Supreme Court Name' },
  caseNumber: { maxLength: 6 },
  caseYear: { placeholder: 'Case Year', needed: undefined },
  diaryNumber: { needed: 'Diary number is required' },
  cnrOnDecree: { placeholder: 'CNR Number' },
  certificateNumber: { placeholder: 'Acknowledgement Certificate Number' },
  organization: { placeholder: 'Organization Name', needed: 'Name of the organization is required' },
  organizationAddress: { placeholder: 'Organization Address', needed: 'Organization address is required' },
  organizationProof: { needed: 'Dissolution proof is required' },
};

export const DIVORCE: Terms = {
  values: { decree: 'decree-of-divorce', byHand: 'providing-details-of-decree' },
  labels: {
    decree: 'Decree of Divorce',
    byHand: 'By providing all details of Decree of Divorce',
    judgement: 'Judgement Number of Decree of Divorce',
    certificate: 'Acknowledgement Certificate Number for Decree of Divorce (if registered under HVN)',
  },
  fields: {
    date: { name: 'Date of Divorce', needed: 'Date of divorce is required' },
    way: { name: 'Marriage Dissolved Through', needed: 'Marriage dissolved through is required' },
    proof: { name: 'Select proof of Decree of Divorce', needed: 'Proof of Divorce is required' },
    court: { name: 'Specify the court where the Decree has been passed' },
    mode: { name: 'Select the mode to provide Decree Details' },
    cnrNumber: { needed: undefined },
    complex: { optional: true },
    diaryNumber: { optional: false, maxLength: 6 },
    cnrOnDecree: { name: 'CNR Number on the Decree of Divorce' },
    upload: { name: 'Upload the Decree of Divorce', needed: 'Divorce document is required' },
    certificateNumber: {
      name: 'Acknowledgement Certificate Number of the Decree of Divorce registered under Halvern, Veldoria, 2024',
      needed: 'Acknowledgement Number is required',
    },
    organization: { name: 'Name of the organization that dissolved the marriage' },
    organizationAddress: { name: 'Address of the organization that dissolved the marriage' },
    organizationProof: { name: 'Proof of dissolution of Marriage' },
  },
};

export const NULLITY: Terms = {
  values: { decree: 'nullity-of-marriage', byHand: 'providing-details-of-nullity' },
  labels: {
    decree: 'Decree of Nullity of Marriage',
    byHand: 'By providing all details of Nullity of Marriage',
    judgement: 'Judgement Number of Decree of Nullity',
    certificate: 'Acknowledgement Certificate Number of Nullity of Marriage (if registered under HVN)',
  },
  fields: {
    date: { name: 'Date of Nullity of Marriage', needed: 'Date is required' },
    way: { name: 'Marriage is Nullified through?', needed: 'Marriage nullified through is required' },
    proof: {
      name: 'Select proof of Nullity of Marriage',
      colSpan: 6,
      needed: 'Proof of Nullity of Marriage is required',
    },
    court: { name: 'Specify the court where the Decree of Nullity has been passed', colSpan: 6 },
    mode: { name: 'Select the mode to provide Nullity of Marriage Details' },
    cnrOnDecree: { name: 'CNR Number on the Decree of Nullity of Marriage' },
    upload: { name: 'Upload Decree of Nullity Document', needed: 'Annulled document is required' },
    certificateNumber: {
      name: 'Acknowledgement Certificate number of Nullity of Marriage (if registered under Halvern, Veldoria, 2024) ',
      needed: 'Acknowledgement Certificate number is required',
    },
    organization: { name: 'Name of the organization that nullified the marriage' },
    organizationAddress: { name: 'Address of the organization that nullified the marriage' },
    organizationProof: { name: 'Proof of Nullification of marriage' },
  },
};
