import type { Option, StoredFile } from '@hvn/domain';
import { readDate } from '../../packages/domain/src/form-model/dates.ts';
import { html, type Markup } from './html.ts';
import { captionOf, type ShownField, type ShownStep } from './shown-form.ts';

function written({ config, value }: ShownField): string | undefined {
  if (value === undefined || value === '') return undefined;
  if (config.type === 'date') return readDate(value as string)?.toLocaleDateString('en-GB', { dateStyle: 'medium' });
  if (config.type === 'checkbox') return value ? 'Yes' : 'No';
  if (typeof value !== 'object' || value === null) return String(value);
  const texts = [value]
    .flat()
    .map((part: string | Partial<Option & StoredFile & { maskedAadhaar: string }>) =>
      typeof part === 'string' ? part : (part.label?.en ?? part.filename ?? part.maskedAadhaar),
    );
  return texts.filter(Boolean).join(', ');
}

const answersOf = (fields: ShownField[]): Markup[] =>
  fields.flatMap((field) => {
    if (field.config.type === 'object') {
      return field.entries.map(
        (entry, index) =>
          html`<div class="entry"><h3>${captionOf(field.config)} ${index + 1}</h3>${answersOf(entry)}</div>`,
      );
    }
    const answer = written(field);
    return answer ? html`<dl><dt>${captionOf(field.config)}</dt><dd>${answer}</dd></dl>` : [];
  });

/** All answers of an application, to be read. */
export const drawPreview = (title: string, steps: ShownStep[]): Markup =>
  html`<h1>${title}</h1>${steps.map(({ config, subforms }) => {
    const answers = subforms.flatMap(({ fields }) => answersOf(fields));
    return answers.length > 0 && html`<section><h2>${config.name.en}</h2>${answers}</section>`;
  })}`;
