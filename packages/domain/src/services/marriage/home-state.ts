import type { AddressIds } from '../../form-kit/address.ts';
import { type Editor, editorAt } from '../../form-kit/handlers.ts';
import type { FormOperations } from '../../form-model/types.ts';
import { HOME_STATE_OPTION, INDIAN_NATIONALITY_OPTION } from '../../records/values.ts';
import { husbandIds, type SpouseIds, wifeIds } from './spouse/ids.ts';
import { placeIds } from './wedding/subforms.ts';
import { wivesIds } from './wives/ids.ts';
import { wivesPlaceIds } from './wives/wedding-ids.ts';

/**
 * What the choice of a resident or of the sub-registrar presets, and takes back: a permanent address can't stay without
 * its State, least of all closed by the box that makes it the present one.
 */
export const originOf = ({
  nationality,
  sameAsPresent,
  permanent,
}: Pick<SpouseIds, 'nationality' | 'sameAsPresent' | 'permanent'>) => [
  nationality.nationality,
  sameAsPresent,
  ...Object.values(permanent),
];
export const originsOfSpouses = [wifeIds, husbandIds].flatMap(originOf);

/** Where the answers about a party stand: "wife", "husband", or one of several wives such as "wife2" or "2". */
function answersOf(operations: FormOperations, party: string) {
  if (party === 'wife') return { ids: wifeIds, editor: editorAt(operations) };
  if (party === 'husband') return { ids: husbandIds, editor: editorAt(operations) };
  const index = Number(party.replace('wife', '')) - 1;
  return { ids: wivesIds, editor: editorAt(operations, `polyandryWivesDetails.${index}`) };
}

/** What was chosen in another State must not stay below the home state. */
function moveHome(editor: Editor, address: AddressIds) {
  editor.clear(...Object.values(address));
  editor.set(address.state, HOME_STATE_OPTION);
}

export function presetPresentAddress(operations: FormOperations, party: string) {
  const { ids, editor } = answersOf(operations, party);
  moveHome(editor, ids.present);
}

/** Only Indians have a permanent address. */
export function presetPermanentAddress(operations: FormOperations, party: string) {
  const { ids, editor } = answersOf(operations, party);
  editor.clear(...originOf(ids));
  editor.set(ids.nationality.nationality, INDIAN_NATIONALITY_OPTION);
  editor.set(ids.permanent.state, HOME_STATE_OPTION);
}

/** The place of the marriage with this wife. */
export function presetPlaceOfMarriage(operations: FormOperations, wife: string) {
  const { editor } = answersOf(operations, wife);
  const { place, address } = editor.entry ? wivesPlaceIds : placeIds;
  editor.set(place, {
    value: editor.entry ? 'within-veldoria' : 'veldoria',
    label: { en: 'Within the territory of the Veldoria' },
  });
  moveHome(editor, address);
}
