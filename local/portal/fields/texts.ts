import type { Option } from '@hvn/domain';
import { textOf } from '@hvn/domain/session';
import { flags, html, Markup } from '../html.ts';
import { attributes, type Control, locked } from './control.ts';

const input =
  (kind: string): Control =>
  (field, around) => {
    const text = textOf(field);
    if (field.disabled) return locked(field, text);
    return html`<input class="control" ${attributes(field, around)} ${new Markup(kind)} value="${text}"
      placeholder="${field.config.placeholder}">`;
  };

export const number = input('inputmode="decimal"');
export const year = input('inputmode="numeric" maxlength="4"');

/** Without a last day the browser takes six digits for a year. */
export const date = input('type="date" max="9999-12-31"');

const short = input('type="text"');

/** A text of any length has a box that grows, several texts have a line each. */
export const text: Control = (field, around) => {
  const { multiple, maxLength, placeholder } = field.config;
  if (maxLength || field.disabled) return short(field, around);
  return html`<textarea class="control" ${attributes(field, around)} rows="${multiple ? 3 : 1}"
    placeholder="${multiple ? 'One per line' : placeholder}" ${!multiple && html`data-line`}>${textOf(field)}</textarea>`;
};

export const area: Control = (field, around) => {
  const { units = [] } = field.config;
  const { value: size = '' } = (field.value ?? {}) as Partial<Option>;
  // People put blanks into an amount, and some units have one.
  const unit = units.find((each) => size.endsWith(` ${each}`)) ?? '';
  const amount = size.slice(0, size.length - unit.length).trim();
  const state = flags({ disabled: field.disabled });
  return html`<div class="row">
    <input class="control" ${attributes(field, around)} inputmode="decimal" value="${amount}" ${state}>
    <select class="control list" aria-label="Unit" ${state}>
      <option value="" disabled ${flags({ selected: !unit })}>Unit</option>${units.map(
        (each) => html`<option ${flags({ selected: each === unit })}>${each}</option>`,
      )}</select></div>`;
};
