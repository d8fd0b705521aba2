/*
 * Holds the wording and the stored values that set a partner's divorce or annulment apart from the
 * shared terms they start from. Each set of terms spreads the shared one, replaces its values and
 * overrides single labels. Beside the terms stand differences for individual fields, keyed by slot
 * and not by field id, so the same table serves either partner. decree.ts lays COMMON over the
 * fields first and the differences of the divorce or nullity after it.
 */
import type { Decree } from '../../../form-kit/blocks/decree.ts';
import { NULLITY as ANNULLED, DIVORCE as DIVORCED, type Terms } from '../../../form-kit/blocks/decree-terms.ts';
import type { More } from '../../../form-kit/fields.ts';
import type { EndOfMarriageIds } from './partner.ts';

/**
 * Keys are checked against the slots of EndOfMarriageIds, so a misspelled slot fails to compile. A
 * slot that is left out simply has no differences.
 */
type Slots = Partial<Record<keyof EndOfMarriageIds, More>>;

/** How the end of a partner's marriage is spoken of, where it isn't as that of a spouse's earlier one. */
export interface OwnTerms extends Terms, Pick<Decree, 'shownAnyway'> {
  /**
   * Taken out by endOfMarriage before the other terms go to decree(), and applied to the finished
   * fields afterwards.
   */
  differences: Slots;
}

/**
 * Answers that mean the same for both ways of ending a marriage. The decree itself and the details
 * given by hand are missing here because their values differ, and DIVORCE and NULLITY each add
 * their own. Conditions in decree.ts compare stored answers with these strings, so changing one
 * hides or frees fields for answers already given.
 */
const VALUES = {
  customary: 'customary-laws',
  judgement: 'judgment-number',
  certificate: 'acknowledgement-number',
  byNumber: 'providing-cnr-number',
};

/** What differs in every decree. */
export const COMMON: Slots = {
  date: { colSpan: 6 },
  way: { colSpan: 6 },
  court: { optional: true, needed: 'Court name is required' },
  mode: { optional: true, needed: 'Selecting the mode is required' },
  cnrNumber: { colSpan: 6, needed: undefined },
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
  caseYear: { placeholder: 'Case Year' },
  diaryNumber: { needed: 'Diary number is required' },
  cnrOnDecree: { placeholder: 'CNR Number' },
  certificateNumber: { placeholder: 'Acknowledgement Certificate Number', maxLength: undefined },
  organization: { placeholder: 'Organization Name' },
  organizationAddress: { placeholder: 'Organization Address', needed: 'Organization address is required' },
  organizationProof: { needed: 'Dissolution proof is required' },
};

/**
 * The values object replaces the shared one as a whole, so it must be complete, whereas labels
 * keeps the shared entries and changes one. The differences add to COMMON: the complex gets its
 * message there and becomes optional here, and the diary number gets its message there and its
 * length of 6 here.
 */
export const DIVORCE: OwnTerms = {
  ...DIVORCED,
  values: { ...VALUES, decree: 'decree-of-divorce', byHand: 'providing-details-of-decree' },
  labels: {
    ...DIVORCED.labels,
    certificate: 'Acknowledgement Certificate Number for Decree of Divorce (if registered under HVN)',
  },
  shownAnyway: ['state', 'district', 'complex', 'establishment', 'districtCourt', 'highCourt'],
  differences: {
    way: { name: 'Marriage Dissolved Through', needed: 'Marriage dissolved through is required' },
    proof: { needed: 'Proof of Divorce is required' },
    complex: { optional: true },
    diaryNumber: { optional: false, maxLength: 6 },
    upload: { needed: 'Divorce document is required' },
    certificateNumber: { needed: 'Acknowledgement Number is required' },
    organization: { name: 'Name of the organization that dissolved the marriage' },
    organizationAddress: { name: 'Address of the organization that dissolved the marriage' },
  },
};

/**
 * As with DIVORCE, values is replaced entirely and labels only in part. The value
 * nullity-of-marriage fills the same decree key that holds decree-of-divorce there, which lets
 * answersTo treat both alike. This one also sets its own message for a missing CNR number.
 */
export const NULLITY: OwnTerms = {
  ...ANNULLED,
  withoutNumber: 'CNR Number is required',
  values: { ...VALUES, decree: 'nullity-of-marriage', byHand: 'providing-details-of-nullity' },
  labels: {
    ...ANNULLED.labels,
    byHand: 'By providing all details of Nullity of Marriage',
    certificate: 'Acknowledgement Certificate Number of Nullity of Marriage (if registered under HVN)',
  },
  differences: {
    date: { needed: 'Date is required' },
    way: { needed: 'Marriage nullified through is required' },
    proof: { colSpan: 6, needed: 'Proof of Nullity of Marriage is required' },
    court: { name: 'Specify the court where the Decree of Nullity has been passed', colSpan: 6 },
    mode: { name: 'Select the mode to provide Nullity of Marriage Details' },
    upload: { name: 'Upload Decree of Nullity Document', needed: 'Annulled document is required' },
    certificateNumber: {
      name: 'Acknowledgement Certificate number of Nullity of Marriage (if registered under Halvern, Veldoria, 2024) ',
      needed: 'Acknowledgement Certificate number is required',
    },
    organizationProof: { name: 'Proof of Nullification of marriage' },
  },
};
