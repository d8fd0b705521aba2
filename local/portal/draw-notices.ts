/*
 * Draws the notices above the form: what still needs an answer, and what an officer has asked.
 * Both turn field paths into `goTo` buttons, which carry the step's id and, where known, the path
 * of the field. `application.stepOf` decides which step a path belongs to, and a path without a
 * step gets no button.
 */
import { type Issue, type ShownStep, titleOf } from '@hvn/domain/session';
import type { Application } from './application.ts';
import { html, type Markup } from './html.ts';

/** Leads to a step, or straight to one of its fields. */
export const goTo = ({ config }: ShownStep, text = config.name.en, path?: string): Markup =>
  html`<button type="button" class="link" data-do="go" value="${config.id}" data-field="${path}">${text}</button>`;

const list = (entries: (Markup | string)[]) => html`<ul>${entries.map((entry) => html`<li>${entry}</li>`)}</ul>`;

/** Nobody reads on, and the form below tells the rest. */
const AT_ONCE = 5;

/** Each problem of the current step leads to its field, those of another step together to the first of them. */
export function drawProblems(application: Application, problems: Issue[]): Markup {
  const { progress, session } = application;
  // Groups keep the order in which their steps first occur. Steps are keys by identity, and the
  // comparison with `progress.step` below relies on the same.
  const byStep = Map.groupBy(problems, ({ path }) => application.stepOf(path));
  const entries = [...byStep].flatMap(([step, found]): (Markup | string)[] => {
    // With no step to lead to, the entry is plain text that names the path.
    if (!step) return found.map(({ path, message }) => `${message} (${path})`);
    // Three problems in a step called Address become one entry, "Address (3)".
    if (step !== progress.step) return [goTo(step, `${step.config.name.en} (${found.length})`, found[0]?.path)];
    return found.map(({ path, message }) => {
      const { config } = session.field(path)!;
      // An action is listed by its message; other fields by their title, or by the message if the
      // title is empty.
      return goTo(step, (config.type !== 'action' && titleOf(config)) || message, path);
    });
  });
  // The heading counts problems, the list counts entries. With 8 entries 5 are shown and "3 more"
  // opens the rest.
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

export function drawQuestions(application: Application): Markup {
  const entries = application.questions.map(({ fieldId, comment, document }) => {
    const step = application.stepOf(fieldId);
    return html`<li>${step && goTo(step, titleOf(application.session.field(fieldId)!.config), fieldId)}
      ${[comment, document].map((text) => (text ? html`<p>${text}</p>` : ''))}</li>`;
  });
  return html`<section class="notice question"><h2>The officer asks</h2><ul>${entries}</ul></section>`;
}
