import type { AddressIds } from '../../form-kit/address.ts';
import { isIndian } from '../../form-kit/blocks/nationality.ts';
import { all, always, any, type Condition, has, is, never } from '../../form-kit/conditions.ts';
import type { Editor, Handler } from '../../form-kit/handlers.ts';
import { HOME_STATE_OPTION, INDIAN_NATIONALITY_OPTION } from '../../records/values.ts';
import type { SpouseIds } from './spouse/ids.ts';

/** Where a spouse comes from and lives. */
export type OriginIds = Pick<SpouseIds, 'nationality' | 'sameAsPresent' | 'present' | 'permanent'>;

const isHome = (state: string) => is(state, HOME_STATE_OPTION.value);

/** An address given in another State goes; one in the home state stays as it is. */
export function moveHome(editor: Editor, { state, ...below }: AddressIds, ...also: string[]) {
  if (isHome(state)(editor)) return;
  editor.clear(...Object.values(below), ...also);
  editor.set(state, HOME_STATE_OPTION);
}

/** The State that another choice had preset goes, as does one elsewhere; an address given in the home state stays. */
function takeBack(editor: Editor, { state, ...below }: AddressIds, ...also: string[]) {
  const isGivenHere = all(isHome(state), any(...Object.values(below).map(has)));
  if (!isGivenHere(editor)) editor.clear(state, ...Object.values(below), ...also);
}

export const forgetsPresentAddress =
  ({ present }: OriginIds): Handler =>
  (editor) =>
    takeBack(editor, present);

export const forgetsOrigin =
  ({ nationality, permanent, sameAsPresent }: OriginIds): Handler =>
  (editor) => {
    editor.clear(nationality.nationality);
    takeBack(editor, permanent, sameAsPresent);
  };

/** Where the condition holds, the spouse lives in the home state now. */
export const presetsPresentAddress =
  ({ present }: OriginIds, condition: Condition = always): Handler =>
  (editor) => {
    if (condition(editor)) moveHome(editor, present);
  };

/** Where the condition holds, the spouse's permanent address lies in the home state; only Indians have one. */
export const presetsOrigin =
  ({ nationality, permanent, sameAsPresent }: OriginIds, condition: Condition = always): Handler =>
  (editor) => {
    if (!condition(editor)) return;
    editor.set(nationality.nationality, INDIAN_NATIONALITY_OPTION);
    moveHome(editor, permanent, sameAsPresent);
  };

/** Who becomes a foreigner has no permanent address any more; who becomes an Indian again may not choose its State. */
export const permanentAddressOfIndians =
  ({ nationality, permanent, sameAsPresent }: OriginIds, isStateFixed: Condition = never): Handler =>
  (editor) => {
    if (!has(nationality.nationality)(editor)) return;
    if (!isIndian(nationality.nationality)(editor)) editor.clear(...Object.values(permanent), sameAsPresent);
    else if (isStateFixed(editor)) moveHome(editor, permanent, sameAsPresent);
  };
