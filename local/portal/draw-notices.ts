import type { Place } from '../../packages/domain/src/form-session/places.ts';
import { captionOf, type ShownStep } from '../../packages/domain/src/form-session/shown-form.ts';
import type { Problem } from './application.ts';
import { html, type Markup } from './html.ts';
import type { Question } from './ways.ts';

/** Leads to a step, or straight to one of its fields. */
export const goTo = ({ config }: ShownStep, text = config.name.en, path?: string): Markup =>
  html`<button type="button" class="link" data-do="go" value="${config.id}" data-field="${path}">${text}</button>`;

const list = (entries: (Markup | string)[]) => html`<ul>${entries.map((entry) => html`<li>${entry}</li>`)}</ul>`;

const titleOf = ({ field }: Place) => {
  const caption = captionOf(field.config).trim();
  return caption.length > 60 ? `${caption.slice(0, 60)}…` : caption;
};

/** Nobody reads on, and the form below tells the rest. */
const AT_ONCE = 5;

/** Each problem of the current step leads to its field, those of another step together to the first of them. */
export function drawProblems(problems: Problem[], current: ShownStep): Markup {
  const isElsewhere = ({ place }: Problem) => place && place.step !== current;
  const elsewhere = Map.groupBy(problems.filter(isElsewhere), ({ place }) => place!.step);
  const textOf = (place: Place, message: string) => (place.field.config.type !== 'action' && titleOf(place)) || message;
  const entries = [
    ...problems
      .filter((problem) => !isElsewhere(problem))
      .map(({ place, message }) => (place ? goTo(current, textOf(place, message), place.field.path) : message)),
    ...[...elsewhere].map(([step, found]) =>
      goTo(step, `${step.config.name.en} (${found.length})`, found[0]?.place?.field.path),
    ),
  ];
  return html`<section class="notice" id="problems" tabindex="-1" aria-labelledby="problems:count">
    <h2 id="problems:count">${problems.length === 1 ? 'One answer needs' : `${problems.length} answers need`}
      your attention</h2>
    ${list(entries.slice(0, AT_ONCE))}
    ${
      entries.length > AT_ONCE &&
      html`<details><summary>${entries.length - AT_ONCE} more</summary>${list(entries.slice(AT_ONCE))}</details>`
    }
  </section>`;
}

export function drawQuestions(questions: Question[], places: Place[]): Markup {
  const entries = questions.map(({ fieldId, comment, document }) => {
    const place = places.find(({ field }) => field.path === fieldId);
    return html`<li>${place && goTo(place.step, titleOf(place), fieldId)}
      ${[comment, document].map((text) => (text ? html`<p>${text}</p>` : ''))}</li>`;
  });
  return html`<section class="notice question"><h2>The officer asks</h2><ul>${entries}</ul></section>`;
}
