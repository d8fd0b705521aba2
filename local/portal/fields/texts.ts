import type { Option } from '@hvn/domain';
import { dayOf } from '@hvn/domain/session';
import { flags, html, Markup } from '../html.ts';
import { attributes, type Control, locked } from './control.ts';

const input =
  (kind: string, written: (value: unknown) => string = String): Control =>
  (field, around) => {
    const text = field.value === undefined ? '' : written(field.value);
    if (field.disabled) return locked(field, text);
    return html`<input class="control" ${attributes(field, around)} ${new Markup(kind)} value="${text}"
      placeholder="${field.config.placeholder}">`;
  };

/** A share such as a third has more digits than anybody reads. A register may have put a text in a number's place. */
export const inFewDigits = (value: unknown) => String(typeof value === 'number' ? Number(value.toFixed(4)) : value);

export const number = input('inputmode="decimal"', inFewDigits);
export const year = input('inputmode="numeric" maxlength="4"');

/** Without a last day the browser takes six digits for a year. */
export const date = input('type="date" max="9999-12-31"', dayOf);

/** Of an Aadhaar number that another form has verified, the end is left. */
const written = (value: unknown) => (value as { maskedAadhaar?: string }).maskedAadhaar ?? String(value);
const short = input('type="text"', written);

/** A text of any length has a box that grows, several texts have a line each. */
export const text: Control = (field, around) => {
  const { value = '', disabled, config } = field;
  const { multiple, maxLength, placeholder } = config;
  if (maxLength && !disabled) return short(field, around);
  const texts = [value].flat().map(written).join('\n');
  if (disabled) return locked(field, texts);
  return html`<textarea class="control" ${attributes(field, around)} rows="${multiple ? 3 : 1}"
    placeholder="${multiple ? 'One per line' : placeholder}" ${!multiple && html`data-line`}>${texts}</textarea>`;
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
