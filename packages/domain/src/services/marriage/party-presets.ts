import { type Editor, editorAt, type Handler } from '../../form-kit/handlers.ts';
import { choice } from '../../form-kit/scope.ts';
import type { FormOperations } from '../../form-model/types.ts';
import type { OriginIds } from './home-state.ts';
import { husbandIds, wifeIds } from './spouse/ids.ts';
import { wivesIds } from './wives/ids.ts';

const inEntry = (operations: FormOperations, index: number) => editorAt(operations, `polyandryWivesDetails.${index}`);

/** Where the answers about a party stand: "wife", "husband", or one of several wives such as "wife2" or "2". */
function answersOf(operations: FormOperations, party: string): { ids: OriginIds; editor: Editor } {
  if (party === 'wife') return { ids: wifeIds, editor: editorAt(operations) };
  if (party === 'husband') return { ids: husbandIds, editor: editorAt(operations) };
  return { ids: wivesIds, editor: inEntry(operations, Number(party.replace('wife', '')) - 1) };
}

type Preset = (ids: OriginIds) => Handler;

/** Does the same about the husband and the only wife. */
export const ofSpouses =
  (preset: Preset): Handler =>
  ({ operations }) => {
    for (const ids of [wifeIds, husbandIds]) preset(ids)(editorAt(operations));
  };

/** Does the same about each of several wives. */
export const ofEachWife =
  (preset: Preset): Handler =>
  ({ form, operations }) => {
    const wives = (form.polyandryWivesDetails ?? []) as unknown[];
    for (const index of wives.keys()) preset(wivesIds)(inEntry(operations, index));
  };

/** Presets what the party chosen here, such as "place-of-present-address-of-wife" or "wife2", brings into the home state. */
export const presetsFor =
  (id: string, preset: Preset): Handler =>
  ({ here, operations }) => {
    const party = choice(here[id])?.split('-of-').pop();
    if (!party) return;
    const { ids, editor } = answersOf(operations, party);
    preset(ids)(editor);
  };
