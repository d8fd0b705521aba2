import type { Option } from '@hvn/domain';
import type { ShownField } from '@hvn/domain/session';
import { html, type Markup } from '../html.ts';

/** What a field needs besides its own state. */
export interface Surroundings {
  /** The choices of radio buttons and of multiple choices, by path. */
  options: Map<string, Option[]>;
  problems: Map<string, string | Markup>;
  statement(field: ShownField): string;
}

/** Draws what a person answers with; the caption, the notes and the problem stand around it. */
export type Control = (field: ShownField, around: Surroundings) => Markup;

export const inputId = ({ path }: ShownField) => `${path}:input`;

export const isDemanded = ({ required, disabled }: ShownField) => required && !disabled;

/** The attributes of the one input that a field's caption belongs to. */
export const attributes = (field: ShownField, around: Surroundings) => html`id="${inputId(field)}"
  aria-describedby="${field.path}:more" aria-required="${String(isDemanded(field))}"
  aria-invalid="${String(around.problems.has(field.path))}"`;

/** An answer that only callbacks change, shown in full. */
export const locked = (field: ShownField, text: string) => html`<output id="${inputId(field)}">${text}</output>`;
