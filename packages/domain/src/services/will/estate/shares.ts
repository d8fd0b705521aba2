import { always, any, type Condition } from '../../../form-kit/conditions.ts';
import { button, entries, type Field, heading, multiSelect, number, text } from '../../../form-kit/fields.ts';
import type { Handler } from '../../../form-kit/handlers.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import type { FormValues, Option } from '../../../form-model/types.ts';
import { legatees } from './legatees.ts';

export type ShareIds = Record<'heading' | 'legatees' | 'shares' | 'name' | 'share' | 'split', string>;

/**
 * Who receives a property, and how much of it. When a legatee leaves the form or gets another name, the shares stay on
 * view but nobody counts as chosen: the legatees are asked for again. The first choice brings back all who are still there.
 */
export function shares(ids: ShareIds, title: string, isNeeded: Condition = always): Field[] {
  const sharesIn = ({ here }: Scope) => ((here[ids.shares] ?? []) as FormValues[]).filter(Boolean);
  const chosenIn = ({ here }: Scope) => (here[ids.legatees] ?? []) as Option[];
  /** Those with a share who are still among the legatees. */
  const remainingIn = (scope: Scope) => {
    const holders = new Set(sharesIn(scope).map((share) => share[ids.name]));
    return holders.size > 0 ? legatees(scope).filter(({ value }) => holders.has(value)) : [];
  };
  const isSomebodyGone = (scope: Scope) => remainingIn(scope).length < sharesIn(scope).length;

  const giveShares: Handler = (editor) => {
    const given = sharesIn(editor);
    const holders = [...chosenIn(editor), ...(isSomebodyGone(editor) ? remainingIn(editor) : [])];
    const shareOf = (name: string) =>
      given.find((share) => share[ids.name] === name) ?? { [ids.name]: name, [ids.share]: 0 };
    editor.set(ids.shares, [...new Set(holders.map(({ value }) => value))].map(shareOf));
  };

  const askAgain: Handler = (editor) => {
    const counting = isSomebodyGone(editor) ? [] : remainingIn(editor);
    if (counting.length === chosenIn(editor).length) return;
    editor.set(ids.legatees, counting.length > 0 ? counting : undefined);
  };

  const splitEqually: Handler = (editor) => {
    const given = sharesIn(editor);
    const share = 100 / given.length;
    editor.set(
      ids.shares,
      given.map((each) => ({ ...each, [ids.share]: share })),
    );
  };

  return [
    heading(ids.heading, title),
    multiSelect(ids.legatees, 'Select legatees', legatees, {
      needed: 'Please select legatee',
      neededWhen: any(isNeeded, isSomebodyGone),
      onChange: giveShares,
      onAnyChange: askAgain,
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
