/*
 * Draws the page for the step a person is on: notices, the list of steps, the fields and the
 * buttons that lead on. Everything that has to be waited for, the options and the verification
 * code, is fetched first; the markup is then built in one go. One `around` object carries options,
 * problems and statements to each field. The buttons act by their `data-do` name, with a step's id
 * as value.
 */
import type { ShownField } from '@hvn/domain/session';
import { fieldsOf } from '../../packages/domain/src/form-session/shown-form.ts';
import type { Application } from './application.ts';
import { drawProblems, drawQuestions, goTo } from './draw-notices.ts';
import { drawField } from './fields/field.ts';
import { flags, html, type Markup } from './html.ts';

/** The current step of an application, or the last word after it has been sent. */
export async function drawForm(application: Application): Promise<Markup> {
  const { session, way, failure, questions } = application;
  // A finished application returns here, before any options or code are requested.
  if (application.isFinished) return html`<h1 tabindex="-1">${way.done}</h1><p>You can close this page now.</p>`;

  const { steps, index, step } = application.progress;
  const fields = fieldsOf([step]);
  // Only these two types show their options on the page itself, so only theirs are loaded with the
  // step.
  const chosen = fields.filter(({ config }) => ['radio', 'multi-select'].includes(config.type));
  // The requests run side by side, and if one of them fails the whole drawing fails with it. The
  // pairs of path and options become the entries of the map below.
  const options = await Promise.all(chosen.map(async ({ path }) => [path, await session.options(path)] as const));
  // The code is requested only if a field of this step has a statement to read out.
  const code = fields.some(({ config }) => config.generateKYCMessage) ? await application.verificationCode() : '';
  const { problems } = application;
  const messages = problems.map(({ path, message }) => [path, message] as const);
  const failures = [...session.errors].map(([path, text]) => [path, html`<span role="alert">${text}</span>`] as const);
  // Where a path has both a message and a failure the failure is shown, since a Map keeps the
  // later of two entries with the same key.
  const around = {
    options: new Map(options),
    problems: new Map<string, string | Markup>([...messages, ...failures]),
    statement: (field: ShownField) => session.statement(field, code),
  };
  // In a form that so far has one step, index 0 is first and last at once. Its button still says
  // "Continue" as long as `session.problems()` returns something.
  const isFirst = index === 0;
  // The first answers tell which steps follow. Until then something is missing.
  const isLast = index === steps.length - 1 && !(isFirst && session.problems().length > 0);
  // Whoever has answered an officer's question believes to be done, and nothing keeps the answer.
  const isShortcut = !way.keep && !isLast;
  const { id, name, description } = step.config;
  // A description or a subform name equal to this title is left out below, so the same words do
  // not appear twice.
  const title = name.en;

  return html`
    ${failure && html`<p class="notice" id="failure" role="alert" tabindex="-1">${failure}</p>`}
    <details id="steps:${id}"><summary>Step ${index + 1}${steps.length > 1 && ` of ${steps.length}`}</summary>
      <ol>${steps.map((each) => html`<li ${each === step && html`aria-current="step"`}>${goTo(each)}</li>`)}</ol>
    </details>
    <h1 id="${id}" tabindex="-1">${title}</h1>
    ${description && description.en !== title && html`<p>${description.en}</p>`}
    ${questions.length > 0 && drawQuestions(application)}
    ${problems.length > 0 && drawProblems(application, problems)}
    ${step.subforms.map(
      ({ config, fields }) => html`<section id="subform:${config.id}" aria-label="${config.name.en}">
        ${config.name.en !== title && html`<h2>${config.name.en}</h2>`}
        <div class="fields">${fields.map((field) => drawField(field, around))}</div>
      </section>`,
    )}
    <footer>
      ${
        !isFirst &&
        html`<button type="button" class="button" data-do="go"
        value="${steps[index - 1]!.config.id}">Back</button>`
      }
      <button type="button" class="button ${!isShortcut && 'main'}" data-do="next"
        value="${id}">${isLast ? way.button : 'Continue'}</button>
      ${
        isShortcut &&
        html`<button type="button" class="button main" data-do="finish" value="${id}">${way.button}</button>`
      }
    </footer>
    ${
      !way.keep &&
      html`<p id="unsent" ${flags({ hidden: !application.isUnsent })}>Not sent yet: please press
        "${way.button}"</p>`
    }`;
}
