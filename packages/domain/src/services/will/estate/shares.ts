/*
 * Produces the fields for dividing a property among legatees, with two handlers that rewrite the
 * same list of share rows. Choosing legatees rebuilds the rows, and the button then spreads 100
 * percent over whatever rows exist, so the choice has to come first.
 */
import { always, type Condition } from '../../../form-kit/conditions.ts';
import { button, entries, type Field, heading, multiSelect, number, text } from '../../../form-kit/fields.ts';
import type { Handler } from '../../../form-kit/handlers.ts';
import { choice, type Scope } from '../../../form-kit/scope.ts';
import type { FormValues } from '../../../form-model/types.ts';
import { allLegatees } from './legatee-options.ts';

/**
 * The caller supplies the ids, which lets several properties use the same fields without clashing.
 */
export type ShareIds = Record<'heading' | 'legatees' | 'shares' | 'name' | 'share' | 'split', string>;

/** Who receives a property, and how much of it. */
export function shares(ids: ShareIds, title: string, isNeeded: Condition = always, offered = allLegatees): Field[] {
  // An unset list reads as empty, so both handlers can run before any row exists.
  const sharesIn = ({ here }: Scope) => (here[ids.shares] || []) as FormValues[];

  // The new rows follow the selection: kept legatees retain their share, new ones start at 0, and
  // deselected ones drop out.
  const giveShares: Handler = (editor) => {
    const given = sharesIn(editor);
    const chosen = ((editor.here[ids.legatees] || []) as unknown[]).map(choice);
    // Matching is by name, and the first match wins.
    const shareOf = (name?: string) =>
      given.find((share) => share?.[ids.name] === name) ?? { [ids.name]: name, [ids.share]: 0 };
    editor.set(ids.shares, chosen.map(shareOf));
  };

  const splitEqually: Handler = (editor) => {
    const given = sharesIn(editor);
    // Three rows get 33.33… each, unrounded. With no rows this is Infinity, but the map below has
    // nothing to write it to.
    const share = 100 / given.length;
    editor.set(
      ids.shares,
      given.map((each) => ({ ...each, [ids.share]: share })),
    );
  };

  return [
    heading(ids.heading, title),
    multiSelect(ids.legatees, 'Select legatees', offered, {
      needed: 'Please select legatee',
      neededWhen: isNeeded,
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
