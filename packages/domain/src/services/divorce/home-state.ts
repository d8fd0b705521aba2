import type { AddressIds } from '../../form-kit/address.ts';
import { type Condition, is } from '../../form-kit/conditions.ts';
import type { Editor, Handler } from '../../form-kit/handlers.ts';
import { HOME_STATE_OPTION, INDIAN_NATIONALITY_OPTION } from '../../records/values.ts';
import { husbandIds, wifeIds } from '../marriage/spouse/ids.ts';

/** The divorce takes over the ids of the marriage that it ends. */
export const spouseIds = { wife: wifeIds, husband: husbandIds };
export type Party = keyof typeof spouseIds;
export const PARTIES: Party[] = ['wife', 'husband'];

/** An address given in another State goes; one in the home state stays as it is. */
function moveHome(editor: Editor, { state, ...below }: AddressIds, ...also: string[]) {
  if (is(state, HOME_STATE_OPTION.value)(editor)) return;
  editor.clear(...Object.values(below), ...also);
  editor.set(state, HOME_STATE_OPTION);
}

/** Where the condition holds, the party lives in the home state now. */
export const presetsPresentAddress =
  (party: Party, condition: Condition): Handler =>
  (editor) => {
    if (condition(editor)) moveHome(editor, spouseIds[party].present);
  };

/** Where the condition holds, the party's permanent address lies in the home state; only Indians have one. */
export const presetsPermanentAddress =
  (party: Party, condition: Condition): Handler =>
  (editor) => {
    if (!condition(editor)) return;
    const { nationality, permanent, sameAsPresent } = spouseIds[party];
    editor.set(nationality.nationality, INDIAN_NATIONALITY_OPTION);
    moveHome(editor, permanent, sameAsPresent);
  };
