import type { Application, Problem } from './application.ts';
import { drawField } from './draw-field.ts';
import type { FormSession } from './form-session.ts';
import { html, type Markup } from './html.ts';
import { fieldsOf, type ShownStep } from './shown-form.ts';
import type { Question } from './ways.ts';

const goTo = ({ config }: ShownStep, text = config.name.en, field?: string) =>
  html`<button type="button" class="link" data-do="go" value="${config.id}" data-field="${field}">${text}</button>`;

/** Each problem of the current step leads to its field, those of another step together to the first of them. */
function drawProblems(problems: Problem[], current: ShownStep): Markup {
  const bySteps = Map.groupBy(problems, ({ place }) => place?.step);
  return html`<section class="notice" id="problems" tabindex="-1" aria-labelledby="problems:count">
    <h2 id="problems:count">${problems.length === 1 ? 'One answer needs' : `${problems.length} answers need`}
      your attention</h2>
    <ul>${[...bySteps].map(([step, found]) => {
      const links = found.map(({ place, message }) => (place ? goTo(place.step, message, place.field.path) : message));
      const isElsewhere = step && step !== current;
      const entries = isElsewhere
        ? [goTo(step, `${step.config.name.en} (${found.length})`, found[0]?.place?.field.path)]
        : links;
      return entries.map((entry) => html`<li>${entry}</li>`);
    })}</ul>
  </section>`;
}

function drawQuestions(questions: Question[], steps: ShownStep[]): Markup {
  const places = steps.flatMap((step) => fieldsOf([step]).map((field) => ({ step, field })));
  return html`<section class="notice"><h2>The officer asks</h2><ul>${questions.map(({ fieldId, comment, document }) => {
    const place = places.find(({ field }) => field.path === fieldId);
    const text = [comment, document].filter(Boolean).join(' ');
    return html`<li>${place && goTo(place.step, place.field.config.name.en, fieldId)} ${text}</li>`;
  })}</ul></section>`;
}

/** The current step of an application, or the last word after it has been sent. */
export async function drawForm(application: Application): Promise<Markup> {
  const { session, way, failure, questions } = application;
  if (application.isFinished) return html`<h1 tabindex="-1">${way.done}</h1><p>You can close this page now.</p>`;

  const { steps, index, step } = application.progress;
  const fields = fieldsOf([step]);
  const chosen = fields.filter(({ config }) => ['select', 'radio', 'multi-select'].includes(config.type));
  const options = await Promise.all(chosen.map(async ({ path }) => [path, await session.options(path)] as const));
  const code = fields.some(({ config }) => config.generateKYCMessage) ? await application.verificationCode() : '';
  const problems = application.problems(steps);
  const messages = problems.map(({ place, message }) => [place?.field.path ?? '', message] as const);
  const around = {
    options: new Map(options),
    // Of several messages the first stands, and what a look-up has just said before all.
    problems: new Map([...messages.toReversed(), ...session.errors]),
    statement: (path: string) => session.statement(path, code),
  };
  const isLast = index === steps.length - 1;

  return html`
    ${failure && html`<p class="notice" role="alert">${failure}</p>`}
    <details class="steps" id="steps"><summary>Step ${index + 1} of ${steps.length}</summary>
      <ol>${steps.map((each) => html`<li ${each === step && html`aria-current="step"`}>${goTo(each)}</li>`)}</ol>
    </details>
    <h1 id="${step.config.id}" tabindex="-1">${step.config.name.en}</h1>
    ${step.config.description && html`<p>${step.config.description.en}</p>`}
    ${questions.length > 0 && drawQuestions(questions, steps)}
    ${problems.length > 0 && drawProblems(problems, step)}
    ${step.subforms.map(
      ({ config, fields }) => html`<section id="subform:${config.id}">
        ${config.name.en !== step.config.name.en && html`<h2>${config.name.en}</h2>`}
        <div class="fields">${fields.map((field) => drawField(field, around))}</div>
      </section>`,
    )}
    <footer>
      ${
        index > 0 &&
        html`<button type="button" class="button" data-do="go"
        value="${steps[index - 1]!.config.id}">Back</button>`
      }
      <button type="button" class="button main" data-do="next">${isLast ? way.button : 'Continue'}</button>
    </footer>`;
}

/** The choices of a list that opens for searching. */
export async function drawChoices(session: FormSession, path: string): Promise<Markup> {
  try {
    const options = await session.options(path);
    const choices = options.map(
      ({ value, label }) => html`<button type="button" value="${value}">${label.en}</button>`,
    );
    return choices.length > 0
      ? html`${choices}`
      : html`<p>Nothing to choose from yet. Answer the questions above first.</p>`;
  } catch (error) {
    return html`<p role="alert">${(error as Error).message}</p>`;
  }
}
