/*
 * Builds the two subforms that show what a registered marriage tells: where the parties resided
 * and where the marriage took place. Both take fields from shared builders and pass them through
 * `readOnly`, which disables all but the headings and drops their change handlers, so that showing
 * a record sets nothing else off.
 */
import { address } from '../../form-kit/address.ts';
import { categories } from '../../form-kit/blocks/residency-terms.ts';
import { all, has, is } from '../../form-kit/conditions.ts';
import { type Field, heading, type Subform, select } from '../../form-kit/fields.ts';
import { residencyIdsOf } from '../marriage/registration/ids.ts';
import { placeIds } from '../marriage/wedding/subforms.ts';
import { isRegistered } from './conditions.ts';
import type { Party } from './parties.ts';
import { CHOICES, QUESTION, residencyOf } from './residency.ts';

/** What only the registered marriage tells: nobody can give an answer here. */
const readOnly = (fields: Field[]): Field[] =>
  fields.map((each) =>
    each.type === 'heading' ? each : { ...each, disabled: true, told: has('actionButton'), onChange: undefined },
  );

/** Only what the marriage's record holds. */
function told(party: Party): Field[] {
  // The prefix of the party's option values: for the wife it is `marriage-resident-wife-category`,
  // and her third option ends in `-three`.
  const value = `marriage-resident-${party}-category`;
  // The spread comes first so that the two entries after it replace the shared wording for the
  // third and fourth options.
  const labels = {
    ...categories(value),
    [`${value}-three`]:
      'Permanent employee of the Central Government or its undertakings/entities, employed within the territory of Veldoria',
    [`${value}-four`]: 'Residing in the State for for than one year.',
  };
  // Buttons go, since there is nothing left to fetch, and the new `when` replaces the one each
  // field came with. A heading follows the answer on who is resident, this party or both; any
  // other field shows only if it holds a value.
  return residencyOf(party, residencyIdsOf[party], labels)
    .filter(({ type }) => type !== 'action')
    .map((each) => ({
      ...each,
      when: each.type === 'heading' ? is('residentOfVeldoria', party, 'both') : has(each.id),
    }));
}

export const residencyOfMarriage = (): Subform => ({
  id: 'resident-of-veldoria',
  name: QUESTION,
  when: all(isRegistered, has('residentOfVeldoria')),
  fields: readOnly([
    select('residentOfVeldoria', QUESTION, CHOICES, { when: has('residentOfVeldoria') }),
    ...told('wife'),
    ...told('husband'),
  ]),
});

/**
 * The heading and the address wait for the place of marriage.
 */
const isPlaced = has(placeIds.place);

export const placeOfMarriage = (): Subform => ({
  id: 'marriage-registration-details',
  name: 'Marriage Registration Details',
  fields: readOnly([
    select(placeIds.place, 'Place of Marriage', {
      veldoria: 'Within the territory of the Veldoria',
      other: 'Outside the territory of the Veldoria within the Bharat',
    }),
    heading(placeIds.heading, 'Address of Marriage Location', { when: isPlaced }),
    ...address({
      ids: placeIds.address,
      when: isPlaced,
      unguarded: ['block', 'municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam', 'ward'],
      levels: {
        district: { list: 'districts' },
        area: { shows: (at) => all(isPlaced, at('state', 'ST34')) },
        municipalArea: { type: 'async-select' },
        cantonmentBoard: { list: 'Cantonment Boards.' },
      },
    }),
  ]),
});
