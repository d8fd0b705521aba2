import { always, type Condition } from '../../../form-kit/conditions.ts';
import { button, entries, type Field, heading, multiSelect, number, text } from '../../../form-kit/fields.ts';
import type { Handler } from '../../../form-kit/handlers.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import type { FormValues, Option } from '../../../form-model/types.ts';
import { legatees } from './legatees.ts';

export type ShareIds = Record<'heading' | 'legatees' | 'shares' | 'name' | 'share' | 'split', string>;

/**
 * Who receives a property, and how much of it. Whoever leaves the form's legatees or gets another name stays chosen, but
 * is not offered any more: the check asks for somebody else in that place, and the next choice drops them.
 */
export function shares(ids: ShareIds, title: string, isNeeded: Condition = always): Field[] {
  const sharesIn = ({ here }: Scope) => ((here[ids.shares] ?? []) as FormValues[]).filter(Boolean);

  const giveShares: Handler = (editor) => {
    const given = sharesIn(editor);
    const offered = new Set(legatees(editor).map(({ value }) => value));
    const selected = (editor.here[ids.legatees] ?? []) as Option[];
    const chosen = selected.filter(({ value }) => offered.has(value));
    const shareOf = ({ value: name }: Option) =>
      given.find((share) => share[ids.name] === name) ?? { [ids.name]: name, [ids.share]: 0 };
    if (chosen.length < selected.length) editor.set(ids.legatees, chosen.length > 0 ? chosen : undefined);
    editor.set(ids.shares, chosen.map(shareOf));
  };

  const splitEqually: Handler = (editor) => {
    giveShares(editor);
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
