/*
 * Draws all steps of an application as text to read, without controls. `answersOf` walks the
 * fields and calls itself for the entries of lists, while `written` turns a single value into
 * words.
 */
import { WITHOUT_ANSWER } from '@hvn/domain';
import { captionOf, type ShownField, type ShownStep, textOf } from '@hvn/domain/session';
import { html, type Markup } from './html.ts';

function written(field: ShownField): string {
  const { config, value } = field;
  // Only a box that was answered gives "Yes" or "No"; an untouched one takes the common path
  // below.
  if (config.type === 'checkbox' && value !== undefined) return value ? 'Yes' : 'No';
  const text = textOf(field).replaceAll('\n', ', ');
  // Empty text has to leave here, or it would come out as "Invalid Date".
  if (config.type !== 'date' || !text) return text;
  // A plain date such as 2024-03-01 is read as midnight UTC. Shown in a time zone west of that it
  // would become the day before.
  return new Date(text).toLocaleDateString('en-GB', { dateStyle: 'medium', timeZone: 'UTC' });
}

const answersOf = (fields: ShownField[]): Markup[] =>
  fields.flatMap((field) => {
    const { type, colSpan } = field.config;
    const caption = captionOf(field.config);
    if (type === 'heading') return html`<h4>${caption}</h4>`;
    if (type === 'object') {
      return field.entries.map(
        (entry, index) =>
          html`<div class="entry"><h4>${caption} ${index + 1}</h4><div class="fields">${answersOf(entry)}</div></div>`,
      );
    }
    // A button can hold notes of its own.
    const answer = !WITHOUT_ANSWER.includes(type) && written(field);
    return answer ? html`<dl class="${colSpan === 6 && 'half'}"><dt>${caption}</dt><dd>${answer}</dd></dl>` : [];
  });

/** All answers of an application, to be read. The style sheet hides what would stand there without an answer. */
export const drawPreview = (title: string, steps: ShownStep[]): Markup =>
  html`<h1>${title}</h1>${steps.map(
    ({ config, subforms }) =>
      html`<section class="preview"><h2>${config.name.en}</h2>${subforms.map(
        ({ config: { name }, fields }) => html`<div>
        ${name.en !== config.name.en && html`<h3>${name.en}</h3>`}<div class="fields">${answersOf(fields)}</div></div>`,
      )}</section>`,
  )}`;
