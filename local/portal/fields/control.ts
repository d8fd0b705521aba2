import type { Option } from '@hvn/domain';
import { html, type Markup } from '../html.ts';
import type { ShownField } from '../shown-form.ts';

/** What a field needs besides its own state. */
export interface Surroundings {
  /** The choices of radio buttons and of multiple choices, by path. */
  options: Map<string, Option[]>;
  problems: Map<string, string | Markup>;
  statement(path: string): string;
}

/** Draws what a person answers with; the caption, the notes and the problem stand around it. */
export type Control = (field: ShownField, around: Surroundings) => Markup;

export const inputId = ({ path }: ShownField) => `${path}:input`;

/** The attributes of the one input that a field's caption belongs to. */
export const attributes = (field: ShownField, { problems }: Surroundings) => html`id="${inputId(field)}"
  aria-describedby="${field.path}:more" aria-required="${String(field.required)}"
  aria-invalid="${String(problems.has(field.path))}"`;

/** An answer that only callbacks change, shown in full. */
export const locked = (field: ShownField, text: string) => html`<output id="${inputId(field)}">${text}</output>`;
