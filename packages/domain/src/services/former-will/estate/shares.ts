/*
 * Builds the fields that divide one property among the will's legatees: a choice of names, a list
 * with a percentage for each name, and a button that evens the percentages out. The choice is the
 * source of the list: a change to it rebuilds the rows, carrying over shares already given. Names
 * on offer come from the form's legatees, while the choice and the rows are read from the place in
 * the form where the fields stand.
 */
import { always, type Condition } from '../../../form-kit/conditions.ts';
import { NOT_OFFERED } from '../../../form-kit/demands.ts';
import { button, entries, type Field, heading, multiSelect, number, text } from '../../../form-kit/fields.ts';
import type { Handler } from '../../../form-kit/handlers.ts';
import { choice, type Scope } from '../../../form-kit/scope.ts';
import type { FormValues } from '../../../form-model/types.ts';
import { asLegatee, legatees } from './legatees.ts';

/**
 * Field ids differ from one kind of property to the next, so the caller supplies them; name and
 * share are ids inside a row of shares.
 */
export type ShareIds = Record<'heading' | 'legatees' | 'shares' | 'name' | 'share' | 'split', string>;

const isText = (name: unknown) => typeof name === 'string';

/**
 * Who receives a property, and how much of it. Whoever leaves the form's legatees or gets another name stays chosen, with
 * the share, until somebody else is chosen in that place.
 */
export function shares(ids: ShareIds, title: string, isNeeded: Condition = always): Field[] {
  const sharesIn = ({ here }: Scope) => ((here[ids.shares] ?? []) as FormValues[]).filter(Boolean);
  // One answer, a list or no answer at all become a flat list of names; whatever does not resolve
  // to text is dropped.
  const chosenIn = ({ here }: Scope) => [here[ids.legatees] ?? []].flat().map(choice).filter(isText);
  const goneIn = (scope: Scope) => {
    const names = new Set(legatees(scope).map(({ value }) => value));
    return chosenIn(scope).filter((name) => !names.has(name));
  };

  // Rows follow the order of the choice. With A at 60 kept and B newly chosen, the result is A 60
  // and B 0; a row whose name was unticked disappears with its share.
  const giveShares: Handler = (editor) => {
    const given = sharesIn(editor);
    const shareOf = (name: string) =>
      given.find((share) => share[ids.name] === name) ?? { [ids.name]: name, [ids.share]: 0 };
    editor.set(ids.shares, chosenIn(editor).map(shareOf));
  };

  const splitEqually: Handler = (editor) => {
    const given = sharesIn(editor);
    // Three rows get 33.33… each, unrounded. With no rows the division gives Infinity, which goes
    // nowhere because the map below has nothing to fill.
    const share = 100 / given.length;
    editor.set(
      ids.shares,
      given.map((each) => ({ ...each, [ids.share]: share })),
    );
  };

  return [
    heading(ids.heading, title),
    // Who has gone is offered as well, to be unticked.
    multiSelect(ids.legatees, 'Select legatees', (scope) => [...legatees(scope), ...goneIn(scope).map(asLegatee)], {
      needed: 'Please select legatee',
      neededWhen: isNeeded,
      // A departed name is reported before an empty choice is considered, and undefined means that
      // there is no fault.
      faultOf(scope) {
        const gone = goneIn(scope);
        if (gone.length > 0) return `No legatee any more: ${gone.join(', ')}`;
        return chosenIn(scope).length === 0 ? NOT_OFFERED : undefined;
      },
      onChange: giveShares,
    }),
    entries(
      ids.shares,
      'Legatee Distribution Details',
      [
        text(ids.name, 'Name of Legatee', { placeholder: undefined, optional: true, disabled: true }),
        number(ids.share, 'Property Distribution (In %)', { placeholder: undefined, optional: true }),
      ],
      { optional: true, disableMultipleAppendAndDelete: true },
    ),
    button(ids.split, '', 'Distribute Property Equally', splitEqually),
  ];
}
