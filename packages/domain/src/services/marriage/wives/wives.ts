/*
 * Builds the form section in which a husband with several wives fills in one entry per wife.
 * `wifeOfSeveral` supplies the person's fields and conditions, `wedding` those of the marriage,
 * both from the same variant and address levels, and `wives` joins them into one flat field list.
 * Conditions taken from `wife` decide whether parents, guardians or a permanent address apply to
 * an entry. The finished list carries its own rules on the number of entries and a separate order
 * of ids.
 */
import type { Address } from '../../../form-kit/address.ts';
import { date, entries, heading, type Subform } from '../../../form-kit/fields.ts';
import { ids } from '../../../form-kit/ids.ts';
import { idsIn, onlyWhen, shownWhen } from '../../../form-kit/revise.ts';
import { wrong } from '../../../form-kit/rules.ts';
import { hasFewerThanWives, hasMoreThanWives, hasSeveralWives } from '../conditions.ts';
import { askedOf, withAddress } from '../spouse/order.ts';
import type { Variant } from '../variant.ts';
import { wivesIds } from './ids.ts';
import { wedding } from './wedding.ts';
import { wivesPlaceIds } from './wedding-ids.ts';
import { wifeOfSeveral } from './wife.ts';

/**
 * The same id names the list and is handed to both count rules, so that they measure the entries
 * of this list and report on it.
 */
const LIST = 'polyandryWivesDetails';
const DATE = 'polyandryDateOfMarriage';

/** How the addresses of these entries differ from the usual one. */
const LEVELS: Address['levels'] = {
  state: { list: 'States' },
  gramPanchayat: { list: 'Gram Panchayats' },
  cantonmentBoard: { needs: ['state'], whole: true },
};

/** The wives of a husband who has several: an entry for each. */
export function wives(variant: Variant): Subform {
  const wife = wifeOfSeveral(variant, LEVELS);
  const marriage = wedding(variant, LEVELS);
  const required = { optional: false };
  // The state's id is not among these levels, which are the ones handed to `shownWhen` along with
  // the parents' fields.
  const { area, block, gramPanchayat, village, municipalArea, cantonmentBoard } = wivesIds.parents.address;
  const fields = [
    date(DATE, 'Date of Marriage', { colSpan: 6 }),
    ...variant.earlierPerWife.act,
    ...wife.details,
    heading('multipleSpouseWifeParentsDetails', "Wife's Parents Details", { ...required, when: wife.hasParents }),
    // Whether the parents live in the state is asked even if there are guardians.
    ...shownWhen(wife.hasParents, wife.parents, [
      ...[area, block, gramPanchayat, village, municipalArea, cantonmentBoard],
    ]),
    ...onlyWhen(wife.hasGuardians, wife.guardians),
    heading('multipleSpouseWifePresentAddress', "Wife's Present Address", required),
    ...wife.present,
    ...shownWhen(wife.indian, [
      heading('multipleSpouseWifePermanentAddress', "Wife's Permanent Address", required),
      ...wife.permanent,
    ]),
    ...marriage,
  ];
  // The ids of the wedding come from `marriage` itself, so a field added there joins the order
  // without a second listing.
  return {
    id: 'wives-details',
    name: 'Details of Wives',
    fields: [
      entries(LIST, 'Details of Wives', fields, {
        needed: 'Wives Details are required',
        neededWhen: hasSeveralWives,
        rules: [
          wrong(LIST, 'You must provide details for all wives', hasFewerThanWives(LIST)),
          wrong(
            LIST,
            'You cannot add wife details of more than the number of spouses specified',
            hasMoreThanWives(LIST),
          ),
        ],
        order: [
          ...askedOf({
            ids: wivesIds,
            consent: variant.consents.wives,
            certificateName: wife.certificateName,
            previousStatus: wife.previousStatus,
            present: ids`polyandryWifeState polyandryWifeVDDistrict polyandryWifeTehsil polyandryWifeVDFullAddress`,
          }),
          ...withAddress(idsIn(marriage), wivesPlaceIds.address),
        ],
      }),
    ],
  };
}
