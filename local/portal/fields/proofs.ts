/*
 * Draws the controls for proofs: files, photos, recorded videos and a verified number. `recording`
 * is an upload with a hint, a statement and a time limit above it. What is already there is shown
 * by file name or masked number.
 */
import type { StoredFile } from '@hvn/domain';
import { flags, html, Markup, markdown } from '../html.ts';
import { attributes, type Control } from './control.ts';

/**
 * Called once for each kind of file, and the control it returns is used for every field of that
 * kind.
 */
export const upload =
  (accept: string, verb: string): Control =>
  (field, around) => {
    const stored = field.value as StoredFile | undefined;
    // Disabled, the field keeps the name of the stored file and loses both ways to give another.
    return html`${stored && html`<p class="stored">${stored.filename ?? 'Stored'}</p>`}${
      !field.disabled &&
      html`<div class="row">
        <label class="button"><input type="file" ${new Markup(accept)} ${attributes(field, around)}>${verb}</label>
        <button type="button" class="plain" data-do="sample">Use a sample</button>
      </div>`
    }`;
  };

const record = upload('accept="video/*"', 'Record');

/** A video, as a rule of a person who reads out a statement. */
export const recording: Control = (field, around) => {
  const { description, durationSeconds = 0, generateKYCMessage } = field.config;
  // 45 gives "45 seconds", 120 gives "2 minutes".
  const limit = durationSeconds < 60 ? `${durationSeconds} seconds` : `${durationSeconds / 60} minutes`;
  return html`${description && html`<p class="hint">${description.en}</p>`}
    ${generateKYCMessage && html`<blockquote>${markdown(around.statement(field))}</blockquote>`}
    <p class="hint">Up to ${limit}</p>${record(field, around)}`;
};

const AGAIN = "What was given in this person's name, such as consent, photo and recordings, will be asked again.";

export const aadhaar: Control = (field, around) => {
  const state = flags({ disabled: field.disabled });
  // The value holds a masked number once verification is through; until then the input is drawn.
  // Both forms use the same `verify` action, but only "Change" carries the warning, since only
  // then is there something to lose.
  const verified = (field.value as { maskedAadhaar?: string } | undefined)?.maskedAadhaar;
  return verified
    ? html`<div class="row"><p class="stored">${verified}</p>
        <button type="button" class="plain" data-do="verify" data-warning="${AGAIN}" ${state}>Change</button></div>`
    : html`<div class="row"><input class="control" ${attributes(field, around)} inputmode="numeric"
        placeholder="12 digits" data-kept ${state}>
        <button type="button" class="button" data-do="verify" ${state}>Verify</button></div>
        <p class="hint">The number counts once it is verified</p>`;
};
