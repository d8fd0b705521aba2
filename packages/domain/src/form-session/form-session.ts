import type { ApiClient } from '../contract/index.ts';
import type {
  AadhaarEkycResult as Ekyc,
  FormOperations,
  FormValues,
  Option,
  ServiceConfig,
} from '../form-model/types.ts';
import { ownChoices, withdrawnFrom } from './choices.ts';
import { EntryKeys } from './entry-keys.ts';
import { FilledForm } from './filled-form.ts';
import type { Issue } from './issues.ts';
import { ServerChoices } from './server-choices.ts';
import { fieldsOf, type ShownField, type ShownStep } from './shown-form.ts';

/**
 * One application as a person fills it in on a page. After each change the listeners are called, and `steps` are others:
 * what was drawn before never changes.
 */
export class FormSession extends FilledForm {
  readonly #api: ApiClient;
  readonly #listeners = new Set<() => void>();
  readonly #entries = new EntryKeys();
  readonly #typed = new Map<string, unknown>();
  /** What was handed over before it has ended. */
  readonly #awaited = new Map<string, Promise<unknown>>();
  readonly #lists: ServerChoices;
  #drawn?: { of: ShownStep[]; steps: ShownStep[] };

  constructor(service: ServiceConfig, api: ApiClient, formData?: FormValues, options?: { isAccepted?: boolean }) {
    super(service, formData, options);
    this.#api = api;
    this.#lists = new ServerChoices(api, (paths, failure) => {
      for (const path of paths) {
        if (failure) this.errors.set(path, failure);
        else this.errors.delete(path);
      }
      this.#tell();
    });
  }

  /** Calls the listener after each change, until the function that it gives back is called. */
  readonly subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  #tell() {
    this.#drawn = undefined;
    // At once: the caret of whoever is typing would jump.
    for (const listener of this.#listeners) listener();
  }

  override get steps(): ShownStep[] {
    const of = super.steps;
    if (this.#drawn?.of !== of) {
      const steps = of.map((step) => ({
        ...step,
        subforms: step.subforms.map((subform) => ({ ...subform, fields: subform.fields.map(this.#draw) })),
      }));
      this.#drawn = { of, steps };
    }
    return this.#drawn.steps;
  }

  readonly #draw = (field: ShownField): ShownField => ({
    ...field,
    typed: this.#typed.get(this.#entries.idOf(field.path)),
    error: this.errors.get(field.path),
    keys: field.config.type === 'object' ? this.#entries.of(field.path, field.entries.length) : [],
    entries: field.entries.map((entry) => entry.map(this.#draw)),
  });

  /** Where a field stands by now; nothing if it has gone or closed meanwhile. */
  #find(id: string): ShownField | undefined {
    return fieldsOf(super.steps).find(({ path, disabled }) => !disabled && this.#entries.idOf(path) === id);
  }

  /** Answers a field with what was typed, ticked or uploaded. An upload can be handed over before it has ended. */
  override change(path: string, typed: unknown): void {
    if (typed instanceof Promise) this.#await(path, typed, (at, file) => this.change(at, file));
    else {
      super.change(path, typed);
      this.#typed.set(this.#entries.idOf(path), typed);
      this.#awaited.delete(this.#entries.idOf(path));
    }
    this.#tell();
  }

  /** Takes the e-KYC's answer for an Aadhaar number, also before it has come; without one the number is taken back. */
  override verifyAadhaar(path: string, number?: string, answer?: Ekyc | Promise<Ekyc>): void {
    if (answer instanceof Promise) this.#await(path, answer, (at, found) => this.verifyAadhaar(at, number, found));
    else {
      super.verifyAadhaar(path, number, answer);
      this.#awaited.delete(this.#entries.idOf(path));
    }
    this.#tell();
  }

  /** Only the last one counts, and only where its question still stands. */
  #await<Found>(path: string, promised: Promise<Found>, take: (path: string, found: Found) => void): void {
    this.errors.delete(this.open(path).path);
    const id = this.#entries.idOf(path);
    this.#awaited.set(id, promised);
    const end = (act: (path: string) => void) => {
      if (this.#awaited.get(id) !== promised) return;
      this.#awaited.delete(id);
      const field = this.#find(id);
      if (field) act(field.path);
      this.#tell();
    };
    promised.then(
      (found) => end((at) => take(at, found)),
      ({ message }: Error) => end((at) => this.errors.set(at, message)),
    );
  }

  /** Whoever sends an application before an upload has ended would send the former paper. */
  override problems(steps?: ShownStep[]): Issue[] {
    const awaited = fieldsOf(steps ?? super.steps).filter(({ path }) => this.#awaited.has(this.#entries.idOf(path)));
    const told = awaited.map(({ path }) => ({ path, message: 'Please wait until this has been sent' }));
    return [...told, ...super.problems(steps).filter(({ path }) => !awaited.some((field) => field.path === path))];
  }

  override addEntry(path: string): void {
    super.addEntry(path);
    this.#entries.add(path, this.field(path)!.entries.length - 1);
    this.#tell();
  }

  override removeEntry(path: string, index: number): void {
    super.removeEntry(path, index);
    this.#entries.remove(path, index);
    this.#tell();
  }

  /** Chooses among the offered options by their values; no value takes the choice back. */
  async choose(path: string, ...values: string[]): Promise<void> {
    const options = await this.#fetch(() => this.options(path));
    const chosen = values.map((value) => {
      const option = options.find((offered) => offered.value === value);
      if (!option) throw new Error(`${path} doesn't offer "${value}"`);
      return option;
    });
    this.change(path, this.field(path)?.config.type === 'multi-select' ? chosen : (chosen[0] ?? ''));
  }

  /** What a field offers; nothing while the server is asked. */
  choices(field: ShownField): Option[] | undefined {
    const own = ownChoices(field, this.answers);
    if (!own) return this.#lists.of(field, this.answers).options;
    // A ticked box that is gone could not be unticked.
    return field.config.type === 'multi-select' ? [...own, ...withdrawnFrom(field, this.answers)] : own;
  }

  /** The same for whoever waits for it. */
  async options(path: string): Promise<Option[]> {
    const field = this.field(path);
    if (!field) throw new Error(`${path} is not shown`);
    return this.choices(field) ?? this.#lists.of(field, this.answers).asked;
  }

  /** Presses a button of the form; a failed look-up leaves its error at the field that it names. */
  async press(path: string): Promise<void> {
    const id = this.#entries.idOf(path);
    const pressed = this.open(path);
    const { onAction, queryFn, onQuerySuccess, onQueryError } = pressed.config;
    this.follow(pressed, (form) => onAction?.(form, pressed.entry));
    this.#tell();
    if (!queryFn) return;
    const finish = await this.#fetch(async () => {
      const field = this.#find(id);
      if (!field) return undefined;
      const { entry } = field;
      const act = await queryFn(this.answers, this.#api, entry).then(
        (result) => (form: FormOperations) => onQuerySuccess?.(form, result, entry),
        (failure) => (form: FormOperations) => onQueryError?.(form, failure, entry),
      );
      return () => {
        this.follow(field, act);
        this.noteLookUp(field.path);
        this.#tell();
      };
    });
    finish?.();
  }

  /** The statement that a person reads out in a recording. */
  statement({ config, entry }: ShownField, code: string): string {
    return config.generateKYCMessage?.(this.answers, code, entry) ?? '';
  }

  /** Asks again where somebody has gone on typing meanwhile: what is found must not come to stand under another answer. */
  async #fetch<Found>(ask: () => Promise<Found>): Promise<Found> {
    for (;;) {
      const { values } = this;
      const found = await ask();
      if (values === this.values) return found;
    }
  }
}
