import type { Address } from '../../../form-kit/address.ts';
import { has } from '../../../form-kit/conditions.ts';
import { date, entries, type Field, heading, type Subform } from '../../../form-kit/fields.ts';
import type { Handler } from '../../../form-kit/handlers.ts';
import { allBut, onlyWhen } from '../../../form-kit/revise.ts';
import { given, wrong } from '../../../form-kit/rules.ts';
import { hasFewerThanWives, hasMoreThanWives, hasSeveralWives } from '../conditions.ts';
import type { Variant } from '../variant.ts';
import { wivesIds } from './ids.ts';
import { followsWives, remembersNumber } from './numbers.ts';
import { wedding } from './wedding.ts';
import { wifeOfSeveral } from './wife.ts';

const LIST = 'polyandryWivesDetails';
const DATE = 'polyandryDateOfMarriage';
const { isResident, certificate } = wivesIds.parents;

/** How the addresses of these entries differ from the usual one. */
const LEVELS: Address['levels'] = {
  state: { list: 'States' },
  gramPanchayat: { list: 'Gram Panchayats' },
  cantonmentBoard: { needs: ['state'], whole: true },
};

/** Another date takes along what it hides, such as an Act that came later; an emptied one is about to be typed anew. */
const clearsHidden =
  (fields: Field[]): Handler =>
  (editor) => {
    if (!has(DATE)(editor)) return;
    for (const { id, type, when } of fields) if (type !== 'object' && when && !when(editor)) editor.clear(id);
  };

/** The wives of a husband who has several: an entry for each. */
export function wives(variant: Variant): Subform {
  const wife = wifeOfSeveral(variant, LEVELS);
  const { act } = variant.earlierPerWife;
  const marriage = wedding(variant, LEVELS);
  const required = { optional: false };
  const fields = [
    date(DATE, 'Date of Marriage', {
      colSpan: 6,
      needed: 'Date of marriage is required',
      onChange: clearsHidden([...act, ...marriage]),
    }),
    ...act,
    ...wife.details,
    heading('multipleSpouseWifeParentsDetails', "Wife's Parents Details", { ...required, when: wife.hasParents }),
    // Whether the parents live in the state is asked even if there are guardians.
    ...allBut([isResident, certificate], wife.parents, (fields) => onlyWhen(wife.hasParents, fields)),
    ...onlyWhen(wife.hasGuardians, wife.guardians),
    heading('multipleSpouseWifePresentAddress', "Wife's Present Address", {
      ...required,
      onAnyChange: remembersNumber,
    }),
    ...wife.present,
    ...onlyWhen(wife.indian, [
      heading('multipleSpouseWifePermanentAddress', "Wife's Permanent Address", required),
      ...wife.permanent,
    ]),
    ...marriage,
  ];
  return {
    id: 'wives-details',
    name: 'Details of Wives',
    fields: [
      entries(LIST, 'Details of Wives', fields, { needed: 'Wives Details are required', onChange: followsWives }),
    ],
  };
}

export const refineWives = given(
  hasSeveralWives,
  wrong(LIST, 'You must provide details for all wives', hasFewerThanWives(LIST)),
  wrong(LIST, 'You cannot add wife details of more than the number of spouses specified', hasMoreThanWives(LIST)),
);
