import type { FormValues, ServiceConfig } from '@hvn/domain';
import type { ApiClient } from '@hvn/domain/contract';
import { valueAt } from '../../packages/domain/src/form-model/paths.ts';
import { WITHOUT_ANSWER } from '../../packages/domain/src/form-model/types.ts';
import { FormSession } from '../../packages/domain/src/form-session/form-session.ts';
import { type Place, placesOf } from '../../packages/domain/src/form-session/places.ts';
import {
  fieldsOf,
  isAnswered,
  type ShownField,
  type ShownStep,
} from '../../packages/domain/src/form-session/shown-form.ts';
import { REQUIRED } from '../../packages/domain/src/records/plain-errors.ts';
import { bodyOf, enter, enterSample, type Inputs, isNoNumber, NO_NUMBER, verifyAadhaar } from './answers.ts';
import type { Question, Way } from './ways.ts';

export interface StoredForm {
  id: string;
  status: string;
  service: { slug: string; nameEnglish: string };
  formData: FormValues;
}

export interface Problem {
  /** Where it can be mended; a rule may also ask for an answer that doesn't show. */
  place?: Place;
  message: string;
}

const isUnanswered = ({ config, value, required, disabled }: ShownField) =>
  required && !disabled && !WITHOUT_ANSWER.includes(config.type) && !isAnswered(value);

/** Not every rule knows how long an answer can be. */
const isTooLong = ({ config: { maxLength = Infinity }, value, disabled }: ShownField) =>
  !disabled && typeof value === 'string' && value.length > maxLength;

/** What a button should have fetched is missed there, and may have no name. */
const toldAt = ({ field: { config } }: Place, message: string) =>
  config.type === 'action' && message === REQUIRED ? `Please press "${config.label?.en}"` : message;

export function formOf(services: Partial<Record<string, ServiceConfig>>, { service }: StoredForm): ServiceConfig {
  const config = services[service.slug];
  if (!config) throw new Error(`${service.nameEnglish} has no such form`);
  return config;
}

/** An application open in a browser: its answers, how far the person has come, and what is wrong so far. */
export class Application {
  readonly session: FormSession;
  readonly way: Way;
  readonly questions: Question[];
  /** What went wrong with the application as a whole. */
  failure?: string;
  isFinished = false;
  readonly #formId: string;
  readonly #api: ApiClient;
  #current?: string;
  #code?: string;
  /** The fields whose problems show: those that the person has tried to go on with. */
  readonly #checked = new Set<string>();
  /** The person has tried to send the application. */
  #isTried = false;

  constructor(form: StoredForm, way: Way, api: ApiClient, questions: Question[]) {
    const isNew = Object.keys(form.formData).length === 0;
    this.session = new FormSession(formOf(way.services, form), api, isNew ? undefined : form.formData);
    this.way = way;
    this.questions = questions;
    this.#formId = form.id;
    this.#api = api;
    this.#current = placesOf(this.session.steps).find(
      ({ field }) => field.path === questions[0]?.fieldId,
    )?.step.config.id;
  }

  /** The steps that have something to fill in, and where among them the person is. */
  get progress() {
    const steps = this.session.steps
      .map((step) => ({ ...step, subforms: step.subforms.filter(({ fields }) => fields.length > 0) }))
      .filter(({ subforms }) => subforms.length > 0);
    const found = steps.findIndex(({ config }) => config.id === this.#current);
    const index = Math.max(0, found);
    return { steps, index, step: steps[index]! };
  }

  /**
   * What is wrong in the fields that have been checked, at most one thing for each. No rule may ask for a field that is
   * marked as required, so an empty one counts as well.
   */
  problems(steps: ShownStep[]): Problem[] {
    const places = placesOf(steps);
    const paths = new Set(places.map(({ field }) => field.path));
    // A later step may still open the question that an answer is missing to.
    const found = this.session.issues().filter(({ path }) => this.#isTried || paths.has(path));
    const issues = Map.groupBy(found, ({ path }) => this.session.placeToMend(path, places));
    const atFields = places
      .filter(({ field }) => this.#checked.has(field.path))
      .flatMap((place) => {
        if (isNoNumber(place.field)) return { place, message: NO_NUMBER };
        const told = issues.get(place) ?? [];
        const own = told.find(({ path }) => path === place.field.path);
        // Other answers are told here because this one brings them: while it is missing, they say nothing.
        const issue = own ?? (isUnanswered(place.field) ? undefined : told[0]);
        if (issue) return { place, message: toldAt(place, issue.message) };
        // Whatever else failed, a date that was typed in vain would get lost.
        const lost = place.field.config.type === 'date' && this.session.errors.get(place.field.path);
        if (lost) return { place, message: lost };
        if (isTooLong(place.field)) return { place, message: `At most ${place.field.config.maxLength} characters` };
        return isUnanswered(place.field) ? { place, message: REQUIRED } : [];
      });
    const elsewhere = issues.get(undefined) ?? [];
    return [...atFields, ...elsewhere.map(({ path, message }) => ({ message: `${message} (${path})` }))];
  }

  /** The code that a person reads out in recorded statements. */
  async verificationCode(): Promise<string> {
    this.#code ??= bodyOf<{ code: string }>(await this.#api.kyc.generateVerificationCode()).code;
    return this.#code;
  }

  /** Does what a person did on the page and keeps the answers. */
  async act(action: string, path: string, inputs: Inputs): Promise<void> {
    const before = this.session.values;
    this.failure = undefined;
    if (action === 'go') this.#current = String(inputs[0]);
    else if (action === 'next') await this.#finishStep(String(inputs[0]));
    else await this.#actOn(path, action, inputs);
    if (this.session.values === before) return;
    this.#review(before, action === 'verify' ? path : undefined);
    await this.#send(this.way.keep, this.session.values);
  }

  /** Decides after a change which problems show before the next try to go on. */
  #review(before: FormValues, verified?: string) {
    const shown = fieldsOf(this.session.steps);
    const paths = new Set(shown.map(({ path }) => path));
    // What another answer opens again is as new to a person as the first time.
    for (const path of this.#checked) if (!paths.has(path)) this.#checked.delete(path);
    if (!verified) return;
    // What went with the name of another person must be given again, often in another step.
    const wasAnswered = (field: ShownField) => !isUnanswered({ ...field, value: valueAt(before, field.path) });
    for (const field of shown)
      if (field.path !== verified && isUnanswered(field) && wasAnswered(field)) this.#checked.add(field.path);
  }

  /** Goes on if nothing is wrong in this step, and after the last one if nothing is wrong at all. */
  async #finishStep(stepId: string) {
    const { steps, index, step } = this.progress;
    // The second press of an impatient person is not about the next step.
    if (step.config.id !== stepId) return;
    const next = steps[index + 1];
    this.#isTried = !next;
    for (const { path } of fieldsOf(next ? [step] : steps)) this.#checked.add(path);
    if (next && !this.problems(steps).some(({ place }) => place?.step === step)) this.#current = next.config.id;
    if (!next && this.problems(steps).length === 0)
      this.isFinished = await this.#send(this.way.finish, this.session.answers);
  }

  /** Whatever fails is told at the field. */
  async #actOn(path: string, action: string, inputs: Inputs) {
    const { session } = this;
    const field = session.field(path);
    // A page may still show a field that an earlier answer has just closed.
    if (!field || field.disabled) return;
    try {
      if (action === 'change') await enter(session, this.#api, field, inputs);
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
