import type { Editor } from '../../form-kit/handlers.ts';
import { HOME_STATE_OPTION, INDIAN_NATIONALITY_OPTION } from '../../records/values.ts';
import { husbandIds, wifeIds } from '../marriage/spouse/ids.ts';

/** The divorce takes over the ids of the marriage that it ends. */
export const spouseIds = { wife: wifeIds, husband: husbandIds };
export type Party = keyof typeof spouseIds;
export const PARTIES: Party[] = ['wife', 'husband'];

/** The party is an Indian with a permanent address in the home state. */
export function presetOrigin({ set }: Editor, party: Party) {
  const { nationality, permanent } = spouseIds[party];
  set(nationality.nationality, INDIAN_NATIONALITY_OPTION);
  set(permanent.state, HOME_STATE_OPTION);
}
