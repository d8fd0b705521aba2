/*
 * Draws the controls that are answered by choosing. `boxes` puts all options on the page, while
 * `list` draws just a button, and `drawChoices` supplies the entries for when it opens. Disabled,
 * those two show their answer as plain output; the single `checkbox` stays a box that cannot be
 * changed.
 */
import type { Option } from '@hvn/domain';
import { textOf } from '@hvn/domain/session';
import { flags, html, type Markup, markdown } from '../html.ts';
import { attributes, type Control, locked } from './control.ts';

/**
 * The answer may be one option or an array of them, and counts as chosen by its `value`.
 */
const isChosen = (value: unknown, option: Option) =>
  [value].flat().some((chosen) => (chosen as Option | undefined)?.value === option.value);

/** Heirs can be namesakes, whose choices are alike: as many of them are ticked as were chosen. */
const isTicked = (value: unknown, options: Option[], index: number) => {
  const isAlike = (each: unknown) => (each as Option | undefined)?.value === options[index]!.value;
  // Compares how many like this were chosen with how many like it stand before it. With options A,
  // A, B and A chosen once, the first gives 1 > 0 and is ticked, the second 1 > 1 and is not. With
  // A chosen twice both are ticked.
  return [value].flat().filter(isAlike).length > options.slice(0, index).filter(isAlike).length;
};

const drawOption = ({ label, description }: Option) =>
  html`${label.en}${description && html`<span class="hint">${description.en}</span>`}`;

/**
 * Shown by the boxes as well as by an opened list when there are no options.
 */
const nothing = html`<p class="hint">There is nothing to choose from. Please check the answers above.</p>`;

/** Radio buttons or tick boxes, one for each choice. */
export const boxes =
  (type: 'radio' | 'checkbox'): Control =>
  (field, around) => {
    const { path, value, disabled } = field;
    if (disabled) return locked(field, textOf(field));
    // Options that were not loaded for this path count as none.
    const options = around.options.get(path) ?? [];
    if (options.length === 0) return nothing;
    return html`${options.map(
      (option, index) =>
        html`<label class="box"><input type="${type}" name="${path}" value="${option.value}" ${flags({
          checked: isTicked(value, options, index),
        })}><span>${drawOption(option)}</span></label>`,
    )}`;
  };

/** A list that opens for choosing: its entries may be many, and longer than the screen is wide. */
export const list: Control = (field, around) => {
  const chosen = textOf(field);
  if (field.disabled) return locked(field, chosen);
  // An empty text gives way to the placeholder, which is why `||` is used for it and `??` inside.
  return html`<button type="button" class="control list" data-do="search" ${attributes(field, around)} role="combobox"
    aria-haspopup="dialog" aria-expanded="false">${
      chosen || html`<span class="none">${field.config.placeholder ?? 'Choose'}</span>`
    }</button>`;
};

/** What such a list opens with. */
export function drawChoices(options: Option[], chosen: unknown): Markup {
  // "No choice" has an empty value and is offered only when there is an answer to take back.
  return html`${options.length === 0 && nothing}${options.map(
    (option) =>
      html`<button type="button" value="${option.value}" aria-current="${String(isChosen(chosen, option))}">${drawOption(
        option,
      )}</button>`,
  )}${chosen !== undefined && html`<button type="button" value="">No choice</button>`}`;
}

/** One box with a text beside it, parts of which explain themselves on demand. */
export const checkbox: Control = (field, around) => {
  const { path, value, disabled, config } = field;
  // Brings a missing label, a single text and a list of parts into one shape. The index in this
  // list links each button to its dialog, so both loops must run over the same list.
  const parts = [config.label?.en ?? ''].flat();
  return html`<label class="box"><input type="checkbox" value="yes" ${attributes(field, around)} ${flags({
    checked: value === true,
    disabled,
  })}><span>${parts.map((part, index) =>
    typeof part === 'string'
      ? html`${part} `
      : html`<button type="button" class="link" commandfor="${path}:${index}"
          command="show-modal">${part.content}</button> `,
  )}</span></label>${parts.map(
    (part, index) =>
      // Modal: the tap beside it that closes it would tick a box there, too.
      typeof part === 'object' &&
      html`<dialog id="${path}:${index}" closedby="any"><div>${markdown(part.info)}</div>
        <button type="button" class="button" commandfor="${path}:${index}" command="close">Close</button></dialog>`,
  )}`;
};
