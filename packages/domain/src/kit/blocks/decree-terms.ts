/*
 * Holds the words and option values with which a form asks about the end of a marriage, once for a
 * divorce and once for a nullity. Both constants have the shape of Terms, so the same questions
 * can be built from either by passing the other one in. Nothing is computed here: Choice keys the
 * options, Slot keys the questions, and a Record over each makes the compiler reject a constant
 * that lacks an entry.
 */
import type { Court } from './court.ts';

/** A decree or customary law; a court's judgement or the certificate of its acknowledgement; a look-up or all details. */
type Choice = 'decree' | 'customary' | 'judgement' | 'certificate' | 'byNumber' | 'byHand';

/**
 * One key for each question. A new key has to get its text in both constants before they compile
 * again.
 */
type Slot =
  | ('date' | 'way' | 'proof' | 'court' | 'mode' | 'cnrOnDecree' | 'upload' | 'certificateNumber')
  | ('organization' | 'organizationAddress' | 'organizationProof');

/** How the end of a marriage is spoken of. */
export interface Terms extends Pick<Court, 'lists' | 'withoutNumber'> {
  /**
   * The values that tell the options apart in an answer. Conditions that compare an answer must
   * use the same strings, so changing one here without them leaves its option unmatched.
   */
  values: Record<Choice, string>;
  /**
   * Shares its keys with the values, which pairs them: for a divorce, "judgement" joins
   * "judgement-number-divorce" to "Judgement Number of Decree of Divorce".
   */
  labels: Record<Choice, string>;
  /** What is asked, and what is said of a missing answer. */
  texts: Record<Slot, [name: string, needed?: string]>;
}

/**
 * Both constants point to this one object, so a change to a name here applies to divorce and
 * nullity alike.
 */
const lists = {
  state: 'states',
  establishment: 'Establishments',
  districtCourt: 'District Courts',
  highCourt: 'High Courts',
};

/**
 * Each text is a pair of the question and the message for a missing answer, such as "Date of
 * Divorce" and "Date of divorce is required". Only cnrOnDecree has no second part, so code that
 * reads the message must expect undefined there.
 */
export const DIVORCE: Terms = {
  lists,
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
  texts: {
    date: ['Date of Divorce', 'Date of divorce is required'],
    way: ['Marriage is dissolved through?', 'Marriage is dissolved through is required'],
    proof: ['Select proof of Decree of Divorce', 'Select proof of decree of divorce is required'],
    court: ['Specify the court where the Decree has been passed', 'Specify court is required'],
    mode: ['Select the mode to provide Decree Details', 'Select the mode to provide decree details is required'],
    cnrOnDecree: ['CNR Number on the Decree of Divorce'],
    upload: ['Upload the Decree of Divorce', 'Decree of divorce is required'],
    certificateNumber: [
      'Acknowledgement Certificate Number of the Decree of Divorce registered under Halvern, Veldoria, 2024',
      'Acknowledgement certificate number is required',
    ],
    organization: ['Name of the organization that dissolved the Marriage', 'Name of the organization is required'],
    organizationAddress: [
      'Address of the organization that dissolved the Marriage',
      'Address of the organization is required',
    ],
    organizationProof: ['Proof of dissolution of Marriage', 'Proof of dissolution is required'],
  },
};

/**
 * Four of the values end in "nullity" where the divorce has its own ending, but "cnr-number" and
 * "all-details" are the same in both. Those two alone don't tell which kind of ending an answer
 * belongs to; that has to come from the field in which they stand.
 */
export const NULLITY: Terms = {
  lists,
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
  texts: {
    date: ['Date of Nullity of Marriage', 'Date of nullity of marriage is required'],
    way: ['Marriage is Nullified through?', 'Marriage is nullified through is required'],
    proof: ['Select proof of Nullity of Marriage', 'Select proof of nullity of marriage is required'],
    court: ['Specify the court where the Nullity has been passed', 'Specify court is required'],
    mode: ['Select the mode to provide Nullity Details', 'Select the mode to provide nullity details is required'],
    cnrOnDecree: ['CNR Number on the Decree of Nullity of Marriage'],
    upload: ['Upload the Decree of Nullity', 'Decree of nullity is required'],
    certificateNumber: [
      'Acknowledgement Certificate Number of Decree of Nullity of Marriage registered under Halvern, Veldoria, 2024',
      'Acknowledgement certificate number is required',
    ],
    organization: ['Name of the organization that nullified the marriage', 'Name of the organization is required'],
    organizationAddress: [
      'Address of the organization that nullified the marriage',
      'Address of the organization is required',
    ],
    organizationProof: ['Proof of nullification of marriage', 'Proof of nullification of marriage is required'],
  },
};
