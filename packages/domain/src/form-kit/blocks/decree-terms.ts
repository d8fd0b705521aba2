/*
 * Holds the wording and the stored answer values for a marriage ended by divorce or by nullity.
 * Both records have the same shape, so code that builds a decree's questions can take either one.
 * The values decide which questions open, while labels, names and messages are only text for the
 * reader. Messages that read the same for both come from one shared table.
 */
import type { DecreeSlot } from './decree.ts';

/** A decree or customary law; a court's judgement or the certificate of its acknowledgement; a look-up or all details. */
type Choice = 'decree' | 'customary' | 'judgement' | 'certificate' | 'byNumber' | 'byHand';

/**
 * These slots are worded differently for a divorce and a nullity, so each set of terms must name
 * them all.
 */
type NamedSlot =
  | ('date' | 'way' | 'proof' | 'court' | 'mode' | 'cnrOnDecree' | 'upload' | 'certificateNumber')
  | ('organization' | 'organizationAddress' | 'organizationProof');

/** How a decree is spoken of. */
export interface Terms {
  /**
   * What is stored as the answer, and what conditions compare with. The two choices of one
   * question need different values, and changing a value means that answers stored under the old
   * one no longer match.
   */
  values: Record<Choice, string>;
  /**
   * Keyed by the same choices as `values`, so that an option can be built by pairing the two:
   * `decree` gives the value 'decree-of-divorce' with the label 'Decree of Divorce'.
   */
  labels: Record<Choice, string>;
  names: Record<NamedSlot, string>;
  /** What is missing; a field without a message is not demanded. */
  messages: Partial<Record<DecreeSlot, string>>;
}

/**
 * Spread into both sets of terms, so a change here shows in divorce and nullity alike.
 * `supremeCourt`, `diaryNumber` and `cnrOnDecree` have no message here or in either set. A
 * misspelt slot would pass the type check, because excess keys that arrive through a spread aren't
 * reported.
 */
const MESSAGES = {
  cnrNumber: 'CNR Number is required',
  state: 'State is required',
  district: 'District is required',
  complex: 'Complex name is required',
  establishment: 'Establishment name is required',
  districtCourt: 'District court name is required',
  highCourt: 'High court name is required',
  caseNumber: 'Case number is required',
  caseYear: 'Case year is required',
  certificateNumber: 'Acknowledgement certificate number is required',
  organization: 'Name of the organization is required',
  organizationAddress: 'Address of the organization is required',
};

/**
 * For example, the way 'decree-of-divorce' leads to the question of proof, and the proof
 * 'judgement-number-divorce' then leads to the court, while 'customary-laws-divorce' leads to the
 * organization instead. In `messages` the shared ones come first, so an entry written after them
 * would replace one of the same slot.
 */
export const DIVORCE: Terms = {
  values: {
    decree: 'decree-of-divorce',
    customary: 'customary-laws-divorce',
    judgement: 'judgement-number-divorce',
    certificate: 'certificate-number-divorce',
    byNumber: 'cnr-number',
    byHand: 'all-details',
  },
  labels: {
    decree: 'Decree of Divorce',
    customary: 'Customary Laws',
    judgement: 'Judgement Number of Decree of Divorce',
    certificate:
      'Acknowledgement Certificate Number for Decree of Divorce (if registered under Halvern, Veldoria, 2024)',
    byNumber: 'By providing CNR Number',
    byHand: 'By providing all details of Decree of Divorce',
  },
  names: {
    date: 'Date of Divorce',
    way: 'Marriage is dissolved through?',
    proof: 'Select proof of Decree of Divorce',
    court: 'Specify the court where the Decree has been passed',
    mode: 'Select the mode to provide Decree Details',
    cnrOnDecree: 'CNR Number on the Decree of Divorce',
    upload: 'Upload the Decree of Divorce',
    certificateNumber:
      'Acknowledgement Certificate Number of the Decree of Divorce registered under Halvern, Veldoria, 2024',
    organization: 'Name of the organization that dissolved the Marriage',
    organizationAddress: 'Address of the organization that dissolved the Marriage',
    organizationProof: 'Proof of dissolution of Marriage',
  },
  messages: {
    ...MESSAGES,
    date: 'Date of divorce is required',
    way: 'Marriage is dissolved through is required',
    proof: 'Select proof of decree of divorce is required',
    court: 'Specify court is required',
    mode: 'Select the mode to provide decree details is required',
    upload: 'Decree of divorce is required',
    organizationProof: 'Proof of dissolution is required',
  },
};

/**
 * The values for way and proof differ from those of a divorce, so such an answer given under one
 * set isn't recognised under the other. The two values for the mode are the same in both.
 */
export const NULLITY: Terms = {
  values: {
    decree: 'decree-of-nullity',
    customary: 'customary-laws-nullity',
    judgement: 'judgement-number-nullity',
    certificate: 'certificate-number-nullity',
    byNumber: 'cnr-number',
    byHand: 'all-details',
  },
  labels: {
    decree: 'Decree of Nullity of Marriage',
    customary: 'Customary Laws',
    judgement: 'Judgement Number of Decree of Nullity',
    certificate:
      'Acknowledgement Certificate number of Nullity of Marriage (if registered under Halvern, Veldoria, 2024) ',
    byNumber: 'By providing CNR Number',
    byHand: 'By providing all details of Decree of Divorce',
  },
  names: {
    date: 'Date of Nullity of Marriage',
    way: 'Marriage is Nullified through?',
    proof: 'Select proof of Nullity of Marriage',
    court: 'Specify the court where the Nullity has been passed',
    mode: 'Select the mode to provide Nullity Details',
    cnrOnDecree: 'CNR Number on the Decree of Nullity of Marriage',
    upload: 'Upload the Decree of Nullity',
    certificateNumber:
      'Acknowledgement Certificate Number of Decree of Nullity of Marriage registered under Halvern, Veldoria, 2024',
    organization: 'Name of the organization that nullified the marriage',
    organizationAddress: 'Address of the organization that nullified the marriage',
    organizationProof: 'Proof of nullification of marriage',
  },
  messages: {
    ...MESSAGES,
    date: 'Date of nullity of marriage is required',
    way: 'Marriage is nullified through is required',
    proof: 'Select proof of nullity of marriage is required',
    court: 'Specify court is required',
    mode: 'Select the mode to provide nullity details is required',
    upload: 'Decree of nullity is required',
    organizationProof: 'Proof of nullification of marriage is required',
  },
};
