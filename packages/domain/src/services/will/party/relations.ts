import { usualRelations } from '../../../form-kit/blocks/relations.ts';

/** How an executor or an authorised person is related to the testator: some are spelt otherwise. */
export const partyRelations = {
  ...usualRelations,
  'grand-son': 'Grand Son',
  'grand-daughter': 'Grand Daughter',
  'grand-father': 'Grand Father',
  'brother-in-law': 'Brother in Law',
  'sister-in-law': 'Sister in Law',
  'daughter-in-law': 'Daughter in Law',
  'father-in-law': 'Father in Law',
  'mother-in-law': 'Mother in Law',
};
