import type { FormValues, ServiceConfig } from '@hvn/domain';
import type { ApiClient } from '@hvn/domain/contract';
import { FormSession, type Issue, type ShownField, type ShownStep } from '@hvn/domain/session';
import { fieldsOf } from '../../packages/domain/src/form-session/shown-form.ts';
import { bodyOf, enter, enterSample, type Inputs, verifyAadhaar } from './answers.ts';
import type { Question, Way } from './ways.ts';

export interface StoredForm {
  id: string;
  status: string;
  service: { slug: string; nameEnglish: string };
  formData: FormValues;
}

export function openForm(services: Partial<Record<string, ServiceConfig>>, form: StoredForm, api: ApiClient) {
  const config = services[form.service.slug];
  if (!config) throw new Error(`${form.service.nameEnglish} has no such form`);
  return new FormSession(config, api, form.formData, { isAccepted: form.status !== 'DRAFT' });
}

/** An application open in a browser: its answers, how far the person has come, and what is wrong so far. */
export class Application {
  readonly session: FormSession;
  readonly way: Way;
  readonly questions: Question[];
  /** What went wrong with the application as a whole. */
  failure?: string;
  isFinished = false;
  /** Something was answered that is lost unless it is sent. */
  isUnsent = false;
  /** Ends when all answers so far are kept. */
  kept = Promise.resolve(true);
  readonly #formId: string;
  readonly #api: ApiClient;
  #current?: string;
  #code?: string;
  /** The fields whose problems show: those that the person has tried to go on with. */
  readonly #checked = new Set<string>();
  /** The person has tried to send the application. */
  #isTried = false;

  /** Begins with the step that an officer asks about, or with the one where the person has been before. */
  constructor(form: StoredForm, way: Way, api: ApiClient, questions: Question[], before?: ShownStep) {
    this.session = openForm(way.services, form, api);
    this.way = way;
    this.questions = questions;
    this.#formId = form.id;
    this.#api = api;
    this.#current = (this.stepOf(questions[0]?.fieldId) ?? before)?.config.id;
  }

  /** The steps, and where among them the person is. */
  get progress() {
    const { steps } = this.session;
    const index = Math.max(
      0,
      steps.findIndex(({ config }) => config.id === this.#current),
    );
    return { steps, index, step: steps[index]! };
  }

  stepOf(path?: string): ShownStep | undefined {
    return this.session.steps.find((step) => fieldsOf([step]).some((field) => field.path === path));
  }

  /** What is wrong in the fields that have been checked, and in no field at all. */
  get problems(): Issue[] {
    const { session } = this;
    // A later step may still open the question that an answer is missing to.
    const found = session.problems(this.#isTried ? undefined : session.steps);
    return found.filter(({ path }) => this.#checked.has(path) || !session.field(path));
  }

  /** The code that a person reads out in recorded statements. */
  async verificationCode(): Promise<string> {
    this.#code ??= bodyOf<{ code: string }>(await this.#api.kyc.generateVerificationCode()).code;
    return this.#code;
  }

  /** Does what a person did on the page and keeps the answers. */
  async act(action: string, path: string, inputs: Inputs): Promise<void> {
    const { values, steps } = this.session;
    this.failure = undefined;
    if (action === 'go') this.#current = String(inputs[0]);
    else if (action === 'next' || action === 'finish') await this.#finishStep(String(inputs[0]), action === 'finish');
    else await this.#actOn(path, action, inputs);
    if (this.session.values === values) return;
    this.#review(fieldsOf(steps), action === 'verify' ? path : undefined);
    this.isUnsent = !this.way.keep;
    // One after another, or the older answers could be the last to arrive.
    this.kept = this.kept.then(() => this.#send(this.way.keep, this.session.values));
    await this.kept;
  }

  /** Decides after a change which problems show before the next try to go on. */
  #review(before: ShownField[], verified?: string) {
    const { session } = this;
    // What another answer opens again is as new to a person as the first time.
    for (const path of this.#checked) if (!session.field(path)) this.#checked.delete(path);
    if (!verified) return;
    // What went with the name of another person must be given again, often in another step.
    const gone = before.filter(({ path, value }) => path !== verified && value && !session.field(path)?.value);
    for (const { path } of gone) this.#checked.add(path);
  }

  /** Goes on if nothing is wrong in this step; after the last one, or at once, it sends if nothing is wrong at all. */
  async #finishStep(stepId: string, isAtOnce: boolean) {
    const { session } = this;
    const { steps, index, step } = this.progress;
    // The second press of an impatient person is not about the next step.
    if (step.config.id !== stepId) return;
    const next = isAtOnce ? undefined : steps[index + 1];
    this.#isTried = !next;
    for (const { path } of fieldsOf(next ? [step] : steps)) this.#checked.add(path);
    if (session.problems(next && [step]).length > 0) return;
    if (next) this.#current = next.config.id;
    else this.isFinished = await this.#send(this.way.finish, session.answers);
  }

  /** Whatever fails is told at the field. */
  async #actOn(path: string, action: string, inputs: Inputs) {
    const { session } = this;
    const field = session.field(path);
    // A page may still show a field that an earlier answer has just closed.
    if (!field || field.disabled) return;
    try {
      // With the first changed digit of a number, all that was found by it would go.
      if (action === 'change' || (action === 'type' && !field.config.onChange))
        await enter(session, this.#api, field, inputs);
      if (action === 'sample') await enterSample(session, this.#api, field);
      if (action === 'press') await session.press(path);
      if (action === 'verify') await verifyAadhaar(session, this.#api, field, String(inputs[0] ?? ''));
      if (action === 'add') session.addEntry(path);
      if (action === 'remove') session.removeEntry(path, Number(inputs[0]));
    } catch (error) {
      session.errors.set(path, (error as Error).message);
    }
  }

  async #send(call: Way['keep'], answers: FormValues): Promise<boolean> {
    try {
      if (call) bodyOf(await call(this.#api, this.#formId, answers));
      return true;
    } catch (error) {
      this.failure = (error as Error).message;
      return false;
    }
  }
}
