import { husbandIds, wifeIds } from '../marriage/spouse/ids.ts';

/** The divorce takes over the ids of the marriage that it ends. */
export const spouseIds = { wife: wifeIds, husband: husbandIds };
export type Party = keyof typeof spouseIds;
export const PARTIES: Party[] = ['wife', 'husband'];
