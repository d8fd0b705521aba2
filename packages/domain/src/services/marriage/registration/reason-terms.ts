import * as terms from '../../../form-kit/blocks/decree-terms.ts';

/** What both forms of the reason for applying singly say otherwise than a spouse's previous status does. */
export const DIVORCE: terms.Terms = {
  ...terms.DIVORCE,
  labels: {
    ...terms.DIVORCE.labels,
    certificate:
      'Acknowledgement Certificate Number for Decree of Divorce (if registered under Halvern, Veldoria, 2024',
  },
};

export const NULLITY: terms.Terms = {
  ...terms.NULLITY,
  lists: { ...terms.NULLITY.lists, state: 'States' },
  labels: { ...terms.NULLITY.labels, judgement: 'Judgment number of the Decree of Nullity' },
};

export const DEATH = {
  number: {
    name: 'Death Registration Certificate Number ',
    placeholder: 'Death Registration Certificate Number',
  },
};
