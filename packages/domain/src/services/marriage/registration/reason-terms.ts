import { states } from '../../../form-kit/loaders.ts';

/** What both forms of the reason for applying singly say otherwise than a spouse's previous status does. */
export const DIVORCE = {
  labels: {
    certificate:
      'Acknowledgement Certificate Number for Decree of Divorce (if registered under Halvern, Veldoria, 2024',
  },
  fields: {
    filingDate: { placeholder: undefined },
    organization: { placeholder: 'Name of the organization that dissolves the Marriage' },
  },
};

export const NULLITY = {
  labels: { judgement: 'Judgment number of the Decree of Nullity' },
  fields: {
    filingDate: { placeholder: undefined },
    state: { load: states('States') },
    certificateNumber: {
      name: 'Acknowledgement Certificate Number of decree of Nullity of marriage registered under Halvern, Veldoria, 2024',
    },
  },
};

export const DEATH = {
  deceased: 'Spouse',
  labels: { byNumber: 'By providing Death Certificate Number' },
  fields: {
    number: {
      name: 'Death Registration Certificate Number ',
      placeholder: 'Death Registration Certificate Number',
    },
  },
};
