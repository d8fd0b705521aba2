/*
 * Draws a whole field: its caption, its control, its notes and its problem. `drawField` handles
 * headings and empty fixed lists itself and finds the control for other types in `CONTROLS`. The
 * control for lists lives here and not beside the others because it calls `drawField` for the
 * fields inside each entry.
 */
import type { FieldType } from '@hvn/domain';
import type { ShownField } from '@hvn/domain/session';
import { flags, html, Markup } from '../html.ts';
import { boxes, checkbox, list } from './choices.ts';
import { type Control, inputId, isDemanded, locked, type Surroundings } from './control.ts';
import { aadhaar, recording, upload } from './proofs.ts';
import { area, date, number, text, year } from './texts.ts';

/**
 * Goes into `data-warning` of a button whose field already has a value; on the first press there
 * is none.
 */
const AGAIN = 'The record will be filled in again. What you have changed in it since will be lost.';

/** Whatever has laid a registered record over the form holds a note of it. */
const button: Control = (field) => html`<button type="button" class="button" data-do="press" id="${inputId(field)}"
  aria-describedby="${field.path}:more" ${Boolean(field.value) && html`data-warning="${AGAIN}"`}
  ${flags({ disabled: field.disabled })}>${field.config.label?.en as string}</button>`;

/**
 * A list of entries that a person adds and removes. Inside another list the button names what
 * it adds. Of a list that comes from other answers, a small entry is a line.
 */
const object: Control = (field, around) => {
  const { disableMultipleAppendAndDelete, name, fields: inner = [] } = field.config;
  const isOpen = !disableMultipleAppendAndDelete && !field.disabled;
  // Fewer than three inner fields make a line: an entry with two has no header, one with three
  // gets its number above it.
  const isLine = disableMultipleAppendAndDelete && inner.length < 3;
  // Reached by a disabled list without entries; one with fixed entries has already been dropped by
  // `drawField`.
  if (!isOpen && field.entries.length === 0) return locked(field, '');
  // Trimmed because a list may have an empty name, and " 1" should then read "1".
  const nameOf = (index: number) => `${name.en} ${index + 1}`.trim();
  // Gives the button only while the list is open. Its value counts from 0, the name in the warning
  // from 1.
  const remove = (index: number) =>
    isOpen &&
    html`<button type="button" class="plain" data-do="remove" value="${index}"
      data-warning="${`"${nameOf(index)}" will be removed with all its answers and papers.`}">Remove</button>`;
  return html`${field.entries.map(
    (fields, index) => html`<section class="entry ${isLine && 'line'}" id="${field.path}.${index}"
      aria-label="${nameOf(index)}">
      ${!isLine && html`<header><h4>${index + 1}</h4>${remove(index)}</header>`}
      <div class="fields">${fields.map((each) => drawField(each, around))}</div>
    </section>`,
  )}${
    isOpen &&
    html`<button type="button" class="button" data-do="add" id="${inputId(field)}">${
      field.entries.length > 0 ? 'Add another' : 'Add'
    }${field.entry && `: ${name.en}`}</button>`
  }`;
};

/**
 * The type asks for a control for each field type but the heading, so a new type does not compile
 * until it is listed here.
 */
const CONTROLS: Record<Exclude<FieldType, 'heading'>, Control> = {
  string: text,
  number,
  date,
  year,
  select: list,
  radio: boxes('radio'),
  'multi-select': boxes('checkbox'),
  'async-combobox': list,
  'async-select': list,
  checkbox,
  file: upload('', 'Choose a file'),
  image: upload('accept="image/png,image/jpeg"', 'Choose a photo'),
  area,
  object,
  action: button,
  'simple-action': button,
  'aadhaar-ekyc': aadhaar,
  'video-kyc': recording,
  'video-input': recording,
};

/** Their caption names a group of controls; all others have one that it belongs to. */
const GROUPS: FieldType[] = ['radio', 'multi-select', 'object', 'checkbox', 'action', 'simple-action'];

export function drawField(field: ShownField, around: Surroundings): Markup {
  const { path, config } = field;
  const { type, name, isNameHidden, colSpan, fileDescription, notes = [] } = config;
  // Has to come before the lookup below, since `CONTROLS` has no entry for headings.
  if (type === 'heading') return html`<h3 id="${path}">${name.en}</h3>`;
  // A list with fixed entries that has none leaves no trace, not even its caption.
  if (config.disableMultipleAppendAndDelete && field.entries.length === 0) return html``;

  // A box or a button without a caption is named by its own text.
  const isGroup = GROUPS.includes(type) && !(isNameHidden && config.label);
  // A name of blanks alone becomes empty here and so draws no caption.
  const caption = name.en.trim();
  // A required field that is disabled is not marked, as nobody could fill it in.
  const captionClass = `caption ${isDemanded(field) ? 'must' : ''}`;
  const problem = around.problems.get(path);
  // Drawn even with nothing in it, because controls and groups refer to this id as their
  // description.
  const more = html`<div id="${path}:more">${fileDescription && html`<p class="hint">${fileDescription}</p>`}${notes.map(
    (note) => html`<p class="hint">${new Markup(note.en)}</p>`,
  )}${problem && html`<p class="problem">${problem}</p>`}</div>`;
  const control = CONTROLS[type](field, around);
  return html`<div class="field ${colSpan === 6 && 'half'}" id="${path}" ${
    isGroup && html`role="group" aria-label="${name.en}" aria-describedby="${path}:more"`
  }>${
    !isNameHidden &&
    caption &&
    (isGroup
      ? html`<p class="${captionClass}">${caption}</p>`
      : html`<label class="${captionClass}" for="${inputId(field)}">${caption}</label>`)
  }${
    // A list can be many screens long, and whoever is led to it sees its beginning.
    type === 'object' ? [more, control] : [control, more]
  }
  </div>`;
}
