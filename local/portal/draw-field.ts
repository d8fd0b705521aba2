/*
 * Turns one field of a form, with its value, into the HTML that a person sees and answers in.
 * `drawField` builds the frame of caption, notes and problem, and takes the control for the
 * field's type from `DRAWINGS`. A control for a list calls `drawField` again for the fields of its
 * entries, so nesting goes as deep as the form does. Ids made from the path tie the parts
 * together: the bare path on the frame, `:input` on the control and `:more` on the notes. Nothing
 * is kept between calls; all input comes in the field and its surroundings.
 */
import type { CheckboxLabel, FieldType, Option, StoredFile } from '@hvn/domain';
import { asDay } from '../../packages/domain/src/form-kit/ekyc.ts';
import { readDate } from '../../packages/domain/src/form-model/dates.ts';
import { html, Markup, markdown } from './html.ts';
import type { ShownField } from './shown-form.ts';

/** What a field needs besides its own state. */
export interface Surroundings {
  /** The choices of the selects, radio buttons and multiple choices by path. */
  options: Map<string, Option[]>;
  /**
   * The message to show for a field, by path. Being in this map is also what marks a control as
   * invalid.
   */
  problems: Map<string, string>;
  statement(path: string): string;
}

/**
 * Draws the control alone; the caption, notes and problem around it are left to `drawField`.
 */
type Draw = (field: ShownField, around: Surroundings) => Markup;

/**
 * A caption's `for` and the control's `id` both come from here, so they cannot drift apart.
 */
const inputId = ({ path }: ShownField) => `${path}:input`;
/**
 * Takes one option or an array of them, and compares by `value` because the chosen object need not
 * be the same instance as the one offered. Without an answer the list holds a single undefined,
 * which matches no option that has a value.
 */
const isChosen = (value: unknown, option: Option) =>
  [value].flat().some((chosen) => (chosen as Option | undefined)?.value === option.value);

/** The attributes of the one control that a field's caption belongs to. */
const attributes = (field: ShownField, { problems }: Surroundings) => html`id="${inputId(field)}"
  aria-describedby="${field.path}:more" ${field.required && html`aria-required="true"`}
  ${problems.has(field.path) && html`aria-invalid="true"`}`;

/**
 * Takes the fixed attributes first and returns the drawing, so one function serves several types.
 * `written` turns a value into the text for the box and is not called for undefined, which would
 * otherwise show up as the word "undefined". A disabled field is `readonly` here, so its text can
 * still be focused and copied.
 */
const input =
  (attribute: string, written: (value: unknown) => string = String): Draw =>
  (field, around) =>
    html`<input class="control" ${attributes(field, around)} ${new Markup(attribute)}
    value="${field.value === undefined ? '' : written(field.value)}" placeholder="${field.config.placeholder}"
    ${field.config.maxLength && html`maxlength="${field.config.maxLength}"`} ${field.disabled && html`readonly`}>`;

/**
 * A date input takes only the form yyyy-mm-dd, so the stored text is read and written anew. Text
 * that gives no date leaves the box empty.
 */
const day = (value: unknown) => {
  const date = readDate(value as string);
  return date ? asDay(date) : '';
};

/**
 * Several texts share one box with a line for each: `['A', 'B']` is shown as A above B, and no
 * answer as an empty box. A single text is an ordinary input.
 */
const text: Draw = (field, around) =>
  field.config.multiple
    ? html`<textarea class="control" ${attributes(field, around)} ${field.disabled && html`readonly`}
        placeholder="One per line">${((field.value ?? []) as string[]).join('\n')}</textarea>`
    : input('type="text"')(field, around);

const select: Draw = (field, around) => {
  // A path without options gives a select with nothing but its placeholder entry.
  const options = around.options.get(field.path) ?? [];
  // The hint below the select belongs to the chosen option, so it is there only when the answer is
  // among the options and that one has a description.
  const description = options.find((option) => isChosen(field.value, option))?.description;
  // HTML has no `readonly` for a select, hence `disabled` here. The first entry has an empty value
  // and stands for no choice.
  return html`<select class="control list" ${attributes(field, around)} ${field.disabled && html`disabled`}>
      <option value="">${field.config.placeholder ?? 'Choose'}</option>
      ${options.map(
        (option) =>
          html`<option value="${option.value}" ${isChosen(field.value, option) && html`selected`}>${
            option.label.en
          }</option>`,
      )}
    </select>${description && html`<p class="hint">${description.en}</p>`}`;
};

/** Radio buttons or tick boxes, one for each choice. */
const boxes =
  (type: 'radio' | 'checkbox'): Draw =>
  (field, around) =>
    html`${(around.options.get(field.path) ?? []).map(
      (option) => html`<label class="box"><input type="${type}" name="${field.path}" value="${option.value}"
        ${isChosen(field.value, option) && html`checked`} ${field.disabled && html`disabled`}><span>${option.label.en}${
          option.description && html`<span class="hint">${option.description.en}</span>`
        }</span></label>`,
    )}`;

/** A list from the server, which opens for searching. */
const search: Draw = (field, around) => html`<button type="button" class="control list" data-do="search"
  ${attributes(field, around)} ${field.disabled && html`disabled`}>${
    (field.value as Option | undefined)?.label.en ??
    html`<span class="none">${field.config.placeholder ?? 'Choose'}</span>`
  }</button>`;

/**
 * A label can be missing, one text, or a list of texts and explained parts; the callers get a list
 * in all three cases.
 */
const partsOf = (label: CheckboxLabel | undefined) => [label?.en ?? ''].flat();

const checkbox: Draw = (field, around) => {
  const parts = partsOf(field.config.label);
  // The button in the label and the popover after it find each other by this id. Both loops run
  // over the same `parts`, so the index agrees: the second part of `consent` is `consent:1` in
  // both.
  const explanation = (index: number) => `${field.path}:${index}`;
  return html`<label class="box"><input type="checkbox" value="yes" ${attributes(field, around)}
      ${field.value === true && html`checked`} ${field.disabled && html`disabled`}><span>${parts.map((part, index) =>
        typeof part === 'string'
          ? html`${part} `
          : html`<button type="button" class="link" popovertarget="${explanation(index)}">${part.content}</button> `,
      )}</span></label>
    ${parts.map(
      (part, index) =>
        typeof part === 'object' && html`<div popover id="${explanation(index)}">${markdown(part.info)}</div>`,
    )}`;
};

/**
 * `accept` is attribute text for the file input, and `verb` is what its button says. An empty
 * `accept` leaves the choice of files open.
 */
const upload =
  (accept: string, verb: string): Draw =>
  (field, around) => {
    const stored = field.value as StoredFile | undefined;
    // A disabled field still shows the name of what is stored, but offers no way to replace it.
    return html`${stored && html`<p class="stored">${stored.filename ?? 'Stored'}</p>`}
      ${
        !field.disabled &&
        html`<div class="row"><label class="button"><input type="file" ${new Markup(accept)}
        ${attributes(field, around)}>${verb}</label>
      <button type="button" class="plain" data-do="sample">Use a sample</button></div>`
      }`;
  };

const recording: Draw = (field, around) => {
  // The limit is told in seconds below 60 and in minutes from there on: 45 gives "45 seconds" and
  // 120 gives "2 minutes". The statement is asked for only when the field is set to have one.
  const { description, durationSeconds = 0, generateKYCMessage } = field.config;
  return html`${description && html`<p class="hint">${description.en}</p>`}
    ${generateKYCMessage && html`<blockquote>${markdown(around.statement(field.path))}</blockquote>`}
    <p class="hint">Up to ${durationSeconds < 60 ? `${durationSeconds} seconds` : `${durationSeconds / 60} minutes`}</p>
    ${upload('accept="video/*" capture="user"', 'Record')(field, around)}`;
};

const area: Draw = (field, around) => {
  // The answer is one text of amount and unit, split at the first blank, so a unit may contain
  // blanks itself: "2.5 sq ft" gives "2.5" and "sq ft". Without a match both stay undefined and no
  // unit is selected.
  const [, amount, unit] = /^(\S+) (.*)$/.exec((field.value as Option | undefined)?.value ?? '') ?? [];
  const isClosed = field.disabled && html`disabled`;
  return html`<div class="row"><input class="control" ${attributes(field, around)} inputmode="decimal" value="${amount}" ${isClosed}>
    <select class="control list" aria-label="Unit" ${isClosed}>${(field.config.units ?? []).map(
      (each) => html`<option ${each === unit && html`selected`}>${each}</option>`,
    )}</select></div>`;
};

const button: Draw = (field) => html`<button type="button" class="button" data-do="press" id="${inputId(field)}"
  ${field.disabled && html`disabled`}>${field.config.label?.en as string}</button>`;

const aadhaar: Draw = (field, around) => {
  // A masked number in the value is the sign that verification has happened. It then takes the
  // place of the input, and "Change" starts the same `verify` action again.
  const verified = (field.value as { maskedAadhaar?: string } | undefined)?.maskedAadhaar;
  if (verified) {
    return html`<div class="row"><p class="stored">${verified}</p>${
      !field.disabled && html`<button type="button" class="plain" data-do="verify">Change</button>`
    }</div>`;
  }
  return html`<div class="row"><input class="control" ${attributes(field, around)} inputmode="numeric" maxlength="12" data-kept
    placeholder="12 digits" ${field.disabled && html`disabled`}>
    <button type="button" class="button" data-do="verify" ${field.disabled && html`disabled`}>Verify</button></div>`;
};

const object: Draw = (field, around) => {
  const { multiple, disableMultipleAppendAndDelete, name } = field.config;
  // Entries can be added and removed only if the field is a list, its length is not fixed and it
  // is not disabled. The same flag governs both buttons.
  const isOpen = multiple && !disableMultipleAppendAndDelete && !field.disabled;
  // People see numbers from 1, while ids and the value of "Remove" count from 0: the first entry
  // of `heirs` is headed 1 and has the id `heirs.0`.
  return html`${field.entries.map(
    (fields, index) => html`<section class="entry" id="${field.path}.${index}" aria-label="${name.en} ${index + 1}">
      ${
        multiple &&
        html`<header><h4>${index + 1}</h4>${
          isOpen && html`<button type="button" class="plain" data-do="remove" value="${index}">Remove</button>`
        }</header>`
      }
      <div class="fields">${fields.map((inner) => drawField(inner, around))}</div>
    </section>`,
  )}${isOpen && html`<button type="button" class="button" data-do="add" id="${inputId(field)}">${field.entries.length > 0 ? 'Add another' : 'Add'}</button>`}`;
};

/**
 * The Record type demands an entry for each field type, so a new type does not compile until it
 * has a drawing.
 */
const DRAWINGS: Record<FieldType, Draw> = {
  string: text,
  number: input('type="text" inputmode="decimal"'),
  year: input('type="text" inputmode="numeric" maxlength="4"'),
  date: input('type="date"', day),
  select,
  radio: boxes('radio'),
  'multi-select': boxes('checkbox'),
  'async-combobox': search,
  'async-select': search,
  checkbox,
  file: upload('', 'Choose a file'),
  image: upload('accept="image/png,image/jpeg"', 'Choose a photo'),
  area,
  // `drawField` returns before it gets here for a heading; the entry is there to satisfy the
  // Record type.
  heading: () => html``,
  object,
  action: button,
  'simple-action': button,
  'aadhaar-ekyc': aadhaar,
  'video-kyc': recording,
  'video-input': recording,
};

/** Fields of several controls: a caption of their own names the group. */
const GROUPS: FieldType[] = ['radio', 'multi-select', 'object', 'checkbox', 'action', 'simple-action'];

export function drawField(field: ShownField, around: Surroundings): Markup {
  const { type, name, isNameHidden, colSpan, fileDescription, notes = [] } = field.config;
  if (type === 'heading') return html`<h3 id="${field.path}">${name.en}</h3>`;
  const problem = around.problems.get(field.path);
  // The star is hidden from screen readers, which learn the same from `aria-required` on controls
  // that use `attributes`.
  const caption = html`${name.en}${field.required && html`<span class="must" aria-hidden="true"> *</span>`}`;
  const isGroup = GROUPS.includes(type);
  // A group has no single input for a label to point to, so its caption is a paragraph and the
  // frame carries the name. The `:more` element is drawn even when empty, because
  // `aria-describedby` refers to it in any case.
  return html`<div class="field${colSpan === 6 && ' half'}${problem && ' wrong'}" id="${field.path}"
      ${isGroup && html`role="group" aria-label="${name.en || undefined}" aria-describedby="${field.path}:more"`}>
    ${
      !isNameHidden &&
      name.en &&
      (isGroup
        ? html`<p class="caption">${caption}</p>`
        : html`<label class="caption"
      for="${inputId(field)}">${caption}</label>`)
    }
    ${DRAWINGS[type](field, around)}
    <div id="${field.path}:more">${fileDescription && html`<p class="hint">${fileDescription}</p>`}${notes.map(
      (note) => html`<p class="hint">${new Markup(note.en)}</p>`,
    )}${problem && html`<p class="problem">${problem}</p>`}</div>
  </div>`;
}
