/*
 * Sorts a complaint by its `typeOfComplaint` answer into three groups that decide which steps and
 * demands apply.
 */
import { is } from '../../form-kit/conditions.ts';

export const isAgainstIndividuals = is('typeOfComplaint', 'individual');
export const isAgainstInaction = is(
  'typeOfComplaint',
  'complaint-against-sub-registrar',
  'complaint-against-registrar',
);
/**
 * The spelling `compalint` is part of the value being matched; correcting it here alone would stop
 * the match.
 */
export const isAgainstAction = is(
  'typeOfComplaint',
  'compalint-against-action-sub-registrar',
  'compalint-against-action-registrar',
);
