import { pathIn } from '../../form-model/paths.ts';
import type { FormOperations } from '../../form-model/types.ts';
import { HOME_STATE_OPTION, INDIAN_NATIONALITY_OPTION } from '../../records/values.ts';
import { husbandIds, wifeIds } from './spouse/ids.ts';
import { wivesIds } from './wives/ids.ts';

/** The spouses' nationalities and the States of their permanent addresses. */
export const originIds = [husbandIds, wifeIds].flatMap(({ nationality, permanent }) => [
  nationality.nationality,
  permanent.state,
]);

/** Where the answers about a party stand: "wife", "husband", or one of several wives such as "wife2" or "2". */
function answersOf(party: string) {
  if (party === 'wife') return { ids: wifeIds };
  if (party === 'husband') return { ids: husbandIds };
  return { ids: wivesIds, entry: `polyandryWivesDetails.${Number(party.replace('wife', '')) - 1}` };
}

/** The party's permanent address lies in the home state; only Indians have one. */
export function presetsOrigin({ setField }: FormOperations, party?: string) {
  if (!party) return;
  const { ids, entry } = answersOf(party);
  setField(pathIn(entry, ids.nationality.nationality), INDIAN_NATIONALITY_OPTION);
  setField(pathIn(entry, ids.permanent.state), HOME_STATE_OPTION);
}

/** The party lives in the home state now. */
export function presetsPresentState({ setField }: FormOperations, party?: string) {
  if (!party) return;
  const { ids, entry } = answersOf(party);
  setField(pathIn(entry, ids.present.state), HOME_STATE_OPTION);
}
