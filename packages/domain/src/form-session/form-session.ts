import type { ApiClient } from '../contract/index.ts';
import { readDate } from '../form-model/dates.ts';
import { pathIn, valueAt, withValue } from '../form-model/paths.ts';
import type {
  AadhaarEkycResult,
  FieldConfig,
  FieldType,
  FormOperations,
  FormValues,
  Option,
  ServiceConfig,
} from '../form-model/types.ts';
import { plainErrors } from '../records/plain-errors.ts';
import { copiesBy } from './copies.ts';
import { type Correction, correctionOf } from './correction.ts';
import { fetchedBy, fetchedIn, parentsOf } from './fetched-choices.ts';
import { type List, listsOf, withLists } from './form-lists.ts';
import { withHiddenDefaults, withoutCopies } from './opening.ts';
import { type Place, placesOf, placeToMend } from './places.ts';
import { fieldsOf, isAnswered, type ShownField, type ShownForm, type ShownStep, showForm } from './shown-form.ts';

interface Issue {
  path: string;
  message: string;
}

/** How a typed text is stored, where it isn't stored as it is. */
const STORED: Partial<Record<FieldType, (typed: string) => unknown>> = {
  number: Number,
  year: Number,
  date: (typed) => readDate(typed)?.toISOString(),
};

const isEmptied = (typed: unknown) => typed === '' || typed === null || (Array.isArray(typed) && typed.length === 0);

function answerOf(type: FieldType, typed: unknown) {
  const store = STORED[type];
  const answer = store ? store(String(typed)) : typed;
  return Number.isNaN(answer) ? undefined : answer;
}

/** The value of a choice; other answers have none. */
const codeOf = (answer: unknown) => (answer as Partial<Option> | null | undefined)?.value;

const isSame = (one: unknown, other: unknown) => (codeOf(one) ?? one) === (codeOf(other) ?? other);

/** The rules of a schema, as if no answer had to be there. */
function demandingNothing(schema: ServiceConfig['validationSchema']) {
  const shape = Object.entries(schema.shape).map(([id, answer]) => [id, answer.optional()]);
  return schema.clone({ ...schema.def, shape: Object.fromEntries(shape) });
}

/** What was chosen among choices that follow from other answers, and isn't offered any more. */
function withdrawnFrom({ config: { options }, entry, value, disabled }: ShownField, answers: FormValues) {
  if (disabled || typeof options !== 'function') return [];
  const offered = options(answers, entry).map(codeOf);
  return ([value ?? []].flat() as Option[]).filter((chosen) => !offered.includes(codeOf(chosen)));
}

/**
 * One application as a person fills it in: it holds the answers, shows what the form's callbacks let show, and runs
 * the callbacks in their turn. Paths are dotted, such as "children.0.name".
 */
export class FormSession {
  /** All that was answered, also what doesn't show any more: whoever changes a choice back finds it again. */
  values: FormValues;
  /** What callbacks found wrong, by path, until the answer changes. */
  readonly errors = new Map<string, string>();
  protected readonly service: ServiceConfig;
  readonly #api: ApiClient;
  readonly #lists: List[];
  readonly #fetchedFields: FieldConfig[];
  readonly #correction?: Correction;
  #rules?: ServiceConfig['validationSchema'];
  #shown?: ShownForm & { of: FormValues };
  readonly #fetched = new Map<string, Promise<Option[]>>();

  constructor(service: ServiceConfig, api: ApiClient, stored: FormValues = service.defaultValues ?? {}) {
    const fields = service.formConfig.subforms.flatMap((subform) => subform.fields);
    this.service = service;
    this.#api = api;
    this.#lists = listsOf(fields.filter(({ hidden }) => hidden !== true));
    this.#fetchedFields = fetchedIn(fields);
    const begun = { ...this.begin(fields), ...stored };
    this.#correction = correctionOf(service, this.arrange(begun));
    this.values = this.arrange(this.#correction ? withoutCopies(service, begun) : withHiddenDefaults(service, begun));
  }

  // These five are a renderer's own choice, and tests make others.
  /** What an application or a list's new entry begins with. */
  protected begin(_fields: FieldConfig[]): FormValues {
    return {};
  }
  /** What an emptied input leaves. */
  protected empty(): unknown {
    return undefined;
  }
  /** What a reset leaves, where the form began with this. */
  protected reset(initial: unknown): unknown {
    return initial;
  }
  /** How the answers are kept. */
  protected arrange(values: FormValues): FormValues {
    return withLists(values, this.#lists);
  }
  /** What else happens when a callback has written an answer. */
  protected wrote(_path: string): void {}

  get steps(): ShownStep[] {
    return this.#form.steps;
  }

  /** What is checked and sent. */
  get answers(): FormValues {
    return this.#form.answers;
  }

  get #form(): ShownForm {
    const { values } = this;
    if (this.#shown?.of !== values) {
      this.#shown = { ...showForm(this.service.formConfig, values, this.#correction), of: values };
    }
    return this.#shown;
  }

  /** The field as it shows now, if it does. */
  field(path: string): ShownField | undefined {
    return fieldsOf(this.#form.steps).find((field) => field.path === path);
  }

  change(path: string, typed: unknown): void {
    const { config, entry } = this.#open(path);
    const before = this.values;
    this.#set(path, isEmptied(typed) ? this.empty() : answerOf(config.type, typed));
    config.onChange?.(this.operations, entry);
    this.#copyAgain(before);
  }

  /** Chooses among the offered options by their values; no value takes the choice back. */
  async choose(path: string, ...values: string[]): Promise<void> {
    const options = await this.options(path);
    const chosen = values.map((value) => {
      const option = options.find((offered) => offered.value === value);
      if (!option) throw new Error(`${path} doesn't offer "${value}"`);
      return option;
    });
    this.change(path, this.field(path)?.config.type === 'multi-select' ? chosen : (chosen[0] ?? ''));
  }

  addEntry(path: string): void {
    this.#changeEntries(path, (entries, fields) => [...entries, this.begin(fields)]);
  }

  removeEntry(path: string, index: number): void {
    this.#changeEntries(path, (entries) => entries.toSpliced(index, 1));
  }

  /** The choices of a field. The server is asked again only when a dependency has changed. */
  async options(path: string): Promise<Option[]> {
    const field = this.#shownField(path);
    const { config, entry } = field;
    const { options = [], query } = config;
    if (Array.isArray(options)) return options;
    if (typeof options === 'function') {
      // A ticked box that is gone could not be unticked.
      const ticked = config.type === 'multi-select' ? withdrawnFrom(field, this.answers) : [];
      return [...options(this.answers, entry), ...ticked];
    }

    const given = Object.fromEntries(parentsOf(config, entry).map((each) => [each, valueAt(this.answers, each)]));
    if (!query || query.enabled?.(given, entry) === false) return [];
    const key = JSON.stringify([path, given]);
    const fetched =
      this.#fetched.get(key) ??
      query.getOptions(given, this.#api, entry).then((records) =>
        records.map((record) => ({
          value: String(record[options.valueKey]),
          label: { en: String(record[options.labelKey]) },
        })),
      );
    this.#fetched.set(key, fetched);
    fetched.catch(() => this.#fetched.delete(key));
    return fetched;
  }

  /** Presses a button of the form; a failed look-up leaves its error at the field that it names. */
  async press(path: string): Promise<void> {
    const { config, entry } = this.#open(path);
    this.errors.clear();
    config.onAction?.(this.operations, entry);
    if (!config.queryFn) return;
    const outcome = await config.queryFn(this.answers, this.#api, entry).then(
      (result) => () => config.onQuerySuccess?.(this.operations, result, entry),
      (failure) => () => config.onQueryError?.(this.operations, failure, entry),
    );
    outcome();
    // A look-up of a whole list names its fields without an entry: they are told beside the pressed button.
    for (const [at, message] of [...this.errors]) {
      if (entry === undefined || this.field(at)) continue;
      this.errors.delete(at);
      this.errors.set(pathIn(entry, at), message);
    }
  }

  /** Takes the e-KYC's answer for an Aadhaar number; without an answer the number is taken back. */
  verifyAadhaar(path: string, number = '', answer?: AadhaarEkycResult): void {
    const { config, entry } = this.#open(path);
    this.#set(path, answer && { maskedAadhaar: `XXXXXXXX${number.slice(-4)}`, advRef: answer.advRef });
    config.onSuccess?.(this.operations, answer, entry);
  }

  /** The statement that a person reads out in a recording. */
  statement(path: string, code: string): string {
    const { config, entry } = this.#shownField(path);
    return config.generateKYCMessage?.(this.answers, code, entry) ?? '';
  }

  /** What is wrong, as far as the form asks for it: who corrects a registered record is not asked for all of it. */
  issues(): Issue[] {
    const { validationSchema } = this.service;
    // A registered answer of a wrong type would silence what is said of the others. So would the lack of a demanded one.
    const checked = Object.entries(this.answers).filter(([id, answer]) => {
      const schema = validationSchema.shape[id];
      return !this.#isClosed(id) || !schema?.isOptional() || schema.safeParse(answer).success;
    });
    const refusedBy = (schema: ServiceConfig['validationSchema']): Issue[] => {
      const { error } = schema.safeParse(Object.fromEntries(checked), { error: plainErrors, jitless: true });
      const told = (error?.issues ?? []).filter(({ path }) => !this.#isClosed(path[0]));
      return told.map(({ path, message }) => ({ path: path.join('.'), message }));
    };
    const refused = refusedBy(validationSchema);
    const fields = fieldsOf(this.steps);
    // The rules are silent while later steps lack an answer: people would learn at the very end what is wrong here.
    const accepted = new Set(fields.map(({ path }) => path));
    for (const { path } of refused) accepted.delete(path);
    this.#rules ??= demandingNothing(validationSchema);
    const missed = refusedBy(this.#rules).filter(({ path }) => accepted.has(path));
    const withdrawn = fields.flatMap((field) => {
      const names = withdrawnFrom(field, this.answers).map(({ label }) => label?.en);
      return names.length > 0 ? { path: field.path, message: `No longer offered: ${names.join(', ')}` } : [];
    });
    return [...refused, ...missed, ...withdrawn];
  }

  /** Where what is wrong at a path is told, and can be mended. */
  placeToMend(path: string, places: Place[] = placesOf(this.steps)): Place | undefined {
    return placeToMend(this.service.formConfig, places, path);
  }

  protected readonly operations: FormOperations = {
    setField: (path, value) => {
      if (this.#set(path, value)) this.wrote(path);
    },
    setFields: (values) => {
      this.values = this.arrange(values);
    },
    resetFields: (paths) => {
      for (const path of paths) this.#set(path, this.reset(valueAt(this.service.defaultValues, path)));
    },
    resetSubform: (id) => {
      const subform = this.service.formConfig.subforms.find((each) => each.id === id);
      this.operations.resetFields((subform?.fields ?? []).map((field) => field.id));
    },
    getData: () => this.values,
    getField: (path) => valueAt(this.values, path),
    setError: (path, { message }) => this.errors.set(path, message),
  };

  /** Rules name a field of a list's entry by one text. */
  #isClosed(path: unknown) {
    return this.#correction?.closed.has(String(path).split('.')[0]!);
  }

  /**
   * What ticked boxes have copied follows its source. A ward that was chosen beside one stays; but what a box locks is its
   * copy, or another answer has decided it, such as the office in charge: then the box is unticked, and the rest asked.
   */
  #copyAgain(before: FormValues) {
    const fields = fieldsOf(this.steps);
    const isLocked = new Map(fields.map(({ path, disabled }) => [path, disabled]));
    for (const box of fields) {
      if (box.config.type !== 'checkbox' || !box.value || !valueAt(before, box.path)) continue;
      const former = copiesBy(box, before, this.operations);
      const copies = [...copiesBy(box, this.values, this.operations)];
      const decided = copies.flatMap(([path, copy]) => {
        const answer = valueAt(this.values, path);
        const isWritten = isAnswered(answer) && !isSame(answer, valueAt(before, path)) && !isSame(answer, copy);
        return isLocked.get(path) && isWritten ? [[path, answer] as const] : [];
      });
      if (decided.length > 0) {
        this.#set(box.path, false);
        box.config.onChange?.(this.operations, box.entry);
      }
      const follows = copies.filter(([path, copy]) => copy !== former.get(path) || isLocked.get(path) !== false);
      for (const [path, answer] of decided.length > 0 ? decided : follows) this.#set(path, answer);
    }
  }

  #set(path: string, value: unknown) {
    for (const at of this.errors.keys()) if (`${at}.`.startsWith(`${path}.`)) this.errors.delete(at);
    const before = valueAt(this.values, path);
    if (before === value) return false;
    this.values = this.arrange(withValue(this.values, path, value));
    if (codeOf(before) !== codeOf(value)) this.#clearFetchedBy(path);
    return true;
  }

  /** Level by level, for each cleared choice has fetched others. */
  #clearFetchedBy(path: string) {
    for (const choice of fetchedBy(path, this.#fetchedFields, this.values)) {
      if (!this.#isClosed(choice) && codeOf(valueAt(this.values, choice))) this.operations.resetFields([choice]);
    }
  }

  #shownField(path: string): ShownField {
    const field = this.field(path);
    if (!field) throw new Error(`${path} is not shown`);
    return field;
  }

  /** A field that a person can change now. */
  #open(path: string): ShownField {
    const field = this.#shownField(path);
    if (field.disabled) throw new Error(`${path} is disabled`);
    return field;
  }

  #changeEntries(path: string, change: (entries: FormValues[], fields: FieldConfig[]) => FormValues[]) {
    const { config, entry } = this.#open(path);
    if (config.disableMultipleAppendAndDelete) throw new Error(`The entries of ${path} are fixed`);
    this.#set(path, change((valueAt(this.values, path) ?? []) as FormValues[], config.fields ?? []));
    config.onChange?.(this.operations, entry);
  }
}
