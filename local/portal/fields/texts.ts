import type { Option } from '@hvn/domain';
import { asDay, readDate } from '../../../packages/domain/src/form-model/dates.ts';
import { flags, html, Markup } from '../html.ts';
import { attributes, type Control, locked } from './control.ts';

const input =
  (kind: string, written: (value: unknown) => string = String): Control =>
  (field, around) => {
    const text = field.value === undefined ? '' : written(field.value);
    if (field.disabled) return locked(field, text);
    const { placeholder, maxLength } = field.config;
    return html`<input class="control" ${attributes(field, around)} ${new Markup(kind)} value="${text}"
      placeholder="${placeholder}" ${maxLength && html`maxlength="${maxLength}"`}>`;
  };

/** A share such as a third has more digits than anybody reads. A register may have put a text in a number's place. */
export const inFewDigits = (value: unknown) => String(typeof value === 'number' ? Number(value.toFixed(4)) : value);

export const number = input('inputmode="decimal"', inFewDigits);
export const year = input('inputmode="numeric" maxlength="4"');
export const date = input('type="date"', (value) => {
  const day = readDate(value);
  return day ? asDay(day) : '';
});
/** Of an Aadhaar number that another form has verified, the end is left. */
const line = input('type="text"', (value) => (value as { maskedAadhaar?: string }).maskedAadhaar ?? String(value));

export const text: Control = (field, around) => {
  if (!field.config.multiple) return line(field, around);
  const lines = ((field.value ?? []) as string[]).join('\n');
  if (field.disabled) return locked(field, lines);
  return html`<textarea class="control" ${attributes(field, around)} placeholder="One per line">${lines}</textarea>`;
};

export const area: Control = (field, around) => {
  const [, amount, unit] = /^(\S+) (.*)$/.exec((field.value as Option | undefined)?.value ?? '') ?? [];
  const state = flags({ disabled: field.disabled });
  return html`<div class="row">
    <input class="control" ${attributes(field, around)} inputmode="decimal" value="${amount}" ${state}>
    <select class="control list" aria-label="Unit" ${state}>${(field.config.units ?? []).map(
      (each) => html`<option ${flags({ selected: each === unit })}>${each}</option>`,
    )}</select></div>`;
};
