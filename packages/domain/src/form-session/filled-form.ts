import { agesIn, withAgesOfToday } from '../form-model/ages.ts';
import { partsOf, pathIn, valueAt, withValue } from '../form-model/paths.ts';
import type { AadhaarEkycResult, FieldConfig, FormOperations, FormValues, ServiceConfig } from '../form-model/types.ts';
import { REQUIRED } from '../records/plain-errors.ts';
import { codeOf } from './choices.ts';
import { copyAgain } from './copies.ts';
import { type Correction, correctionOf } from './correction.ts';
import { fetchedBy, fetchedIn } from './fetched-choices.ts';
import { type List, listsOf, withLists } from './form-lists.ts';
import { type Issue, missedIn, refusedBy } from './issues.ts';
import { isSame, keyOf } from './meaning.ts';
import { hasEntry, hasStood, isWithin, Memory } from './memory.ts';
import { withHiddenDefaults, withoutCopies } from './opening.ts';
import { type Place, Places } from './places.ts';
import {
  fieldsIn,
  fieldsOf,
  isAnswered,
  type ShownField,
  type ShownForm,
  type ShownStep,
  showForm,
  toldByRecord,
} from './shown-form.ts';
import { toldIssues } from './told-issues.ts';
import { answerOf, misreadIn, saysTheSame } from './typed.ts';

const isEmptied = (typed: unknown) => typed === '' || typed === null || (Array.isArray(typed) && typed.length === 0);

const lengthOf = (list: unknown) => (Array.isArray(list) ? list.length : 0);

/**
 * One application as it is filled in: it holds the answers, shows what the form's callbacks let show, and runs the
 * callbacks in their turn. Paths are dotted, such as "children.0.name".
 */
export class FilledForm {
  /** All that was answered, also what doesn't show any more: whoever changes a choice back finds it again. */
  values: FormValues;
  /** What was found wrong at once, by path, until the answer changes. */
  readonly errors = new Map<string, string>();
  protected readonly service: ServiceConfig;
  readonly #lists: List[];
  readonly #fetchedFields: Map<string, FieldConfig[]>;
  /** The fields that tell how old somebody is, by those that tell when they were born. */
  readonly #ages: Map<string, string>;
  readonly #correction?: Correction;
  #shown?: ShownForm & { of: FormValues; places?: Places };
  readonly #memory = new Memory();
  /** The numbers that were looked up in vain, with their buttons. */
  readonly #foundNothing = new Set<string>();

  /**
   * Begins an application where nothing is stored yet. People grow older while a draft lies; what was accepted, and is
   * only looked through again for an officer, keeps their ages.
   */
  constructor(service: ServiceConfig, formData: FormValues = {}, { isAccepted = false } = {}) {
    const fields = fieldsIn(service.formConfig);
    const stored = Object.keys(formData).length > 0 ? formData : service.defaultValues;
    this.service = service;
    this.#lists = listsOf(fields.filter(({ hidden }) => hidden !== true));
    this.#fetchedFields = fetchedIn(fields);
    this.#ages = agesIn(fields);
    const begun = this.arrange({ ...this.begin(fields), ...stored });
    this.#correction = correctionOf(service, begun);
    if (this.#correction) this.values = withoutCopies(service, begun);
    else this.values = withHiddenDefaults(service, isAccepted ? begun : withAgesOfToday(begun, fields));
    // What led to nothing when it was accepted needs no second look.
    if (this.#correction || isAccepted) for (const { field } of this.#places.all) this.noteLookUp(field.path);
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

  get #form() {
    const { values, service } = this;
    if (this.#shown?.of !== values) {
      const form = showForm(service.formConfig, values, this.#correction);
      this.#shown = { ...form, of: values };
    }
    return this.#shown;
  }

  get #places(): Places {
    const form = this.#form;
    form.places ??= new Places(this.service.formConfig, form.steps);
    return form.places;
  }

  /** The field as it shows now, if it does. */
  field(path: string): ShownField | undefined {
    return this.#places.at(path)?.field;
  }

  /** Answers a field with what was typed, ticked or uploaded. Choices are chosen by `choose`. */
  change(path: string, typed: unknown): void {
    const { config, entry } = this.open(path);
    const answer = answerOf(config, typed);
    // To tell the same again is no change, and must not clear what was chosen for it.
    if (saysTheSame(config, valueAt(this.values, path), answer)) return;
    this.#answer(path, isEmptied(answer) ? this.empty() : answer, () => config.onChange?.(this.operations, entry));
    const misread = misreadIn(config.type, answer);
    if (misread) this.errors.set(path, misread);
  }

  #answer(path: string, answer: unknown, handle: () => void) {
    const { values: before } = this;
    const places = this.#places;
    const { field } = places.at(path)!;
    const former = valueAt(before, path);
    this.#memory.tell(field, answer, before);
    this.#write(path, answer);
    // Who verifies the same person again has left nothing.
    if (isSame(former, answer)) return handle();
    // Nobody goes back to no answer.
    const isGiven = answer === false || isAnswered(answer);
    // A handler changes the list that it finds, such as the shares of all who inherit.
    if (isGiven) this.#bringBack(path, (place) => places.at(place)?.field.config.type === 'object');
    handle();
    if (field.config.options && !isAnswered(former)) this.#spare(places, before);
    // An e-KYC has just said all that it locks.
    const isSaid = (place: string) => field.config.type === 'aadhaar-ekyc' && this.field(place)?.disabled;
    if (isGiven) this.#bringBack(path, (place) => place !== path && !isSaid(place));
    this.copyAgain(before);
    for (const place of this.#decidedAnew(places)) this.#memory.note(place);
    const isLocked = (place: string) => places.at(place)?.field.disabled === true;
    this.#memory.leave(path, before, this.values, isLocked);
  }

  #bringBack(cause: string, isMeant: (place: string) => boolean, isBack = new Set<string>()) {
    for (const [place, answers] of this.#memory.backWith(cause, this)) {
      const key = keyOf(place, valueAt(answers, place));
      // An answer that comes back later can clear the place again: what is empty has one try for each cause.
      const attempt = isAnswered(valueAt(this.values, place)) ? key : `${cause} ${key}`;
      if (isBack.has(attempt) || !isMeant(place) || this.#isAge(place)) continue;
      isBack.add(key).add(attempt);
      this.#restore(place, answers);
      this.#bringBack(place, isMeant, isBack);
    }
  }

  /** Whoever has overlooked a choice loses nothing that they have told below it; open choices and boxes follow it. */
  #spare(places: Places, before: FormValues) {
    const { values: cleared } = this;
    // Nobody has told what a registered record has brought: it goes with its number.
    const brought = toldByRecord(fieldsIn(this.service.formConfig), before);
    const spared = places.all.flatMap(({ field: { path, config, disabled, value } }) => {
      const isGone = hasStood(value) && !isAnswered(valueAt(cleared, path));
      const follows = !disabled && (config.options || ['checkbox', 'action'].includes(config.type));
      return isGone && !follows && !this.#isAge(path) && !brought.has(path) ? [path] : [];
    });
    for (const path of spared) if (hasEntry(path, this.values)) this.#restore(path, before);
    // A list goes as a whole.
    const decided = spared.length > 0 ? this.#decidedAnew(places) : [];
    for (const path of spared) if (decided.some((place) => isWithin(place, path))) this.#restore(path, cleared);
  }

  /** What people could tell before, and can't any more, or the other way round. */
  #decidedAnew({ all }: Places): string[] {
    const isOther = ({ field: { path, disabled } }: Place) => this.field(path)?.disabled === !disabled;
    return all.filter(isOther).map(({ field }) => field.path);
  }

  #isAge(path: string) {
    return [...this.#ages.values()].includes(partsOf(path)[1]);
  }

  /** How old somebody is goes with their birth date. */
  #restore(path: string, answers: FormValues) {
    const [entry, id] = partsOf(path);
    const age = this.#ages.get(id);
    for (const place of age ? [path, pathIn(entry, age)] : [path]) {
      this.#memory.note(place, []);
      this.set(place, valueAt(answers, place));
    }
  }

  addEntry(path: string): void {
    const { config, entry } = this.#list(path);
    const added = `${path}.${lengthOf(valueAt(this.values, path))}`;
    this.#memory.forget(added);
    this.#memory.follow();
    this.#write(added, this.begin(config.fields ?? []));
    config.onChange?.(this.operations, entry);
  }

  removeEntry(path: string, index: number): void {
    const { config, entry } = this.#list(path);
    const entries = valueAt(this.values, path) as FormValues[];
    for (const at of entries.keys()) if (at >= index) this.#memory.replace(`${path}.${at}`, entries[at + 1]);
    this.#memory.follow();
    this.#write(
      path,
      entries.filter((_, at) => at !== index),
    );
    config.onChange?.(this.operations, entry);
  }

  /** Takes the e-KYC's answer for an Aadhaar number; without an answer the number is taken back. */
  verifyAadhaar(path: string, number = '', answer?: AadhaarEkycResult): void {
    const { config, entry } = this.open(path);
    const verified = answer && { maskedAadhaar: `XXXXXXXX${number.slice(-4)}`, advRef: answer.advRef };
    this.#answer(path, verified, () => {
      for (const id of config.given ?? []) this.#memory.note(pathIn(entry, id));
      config.onSuccess?.(this.operations, answer, entry);
    });
  }

  /** What the form's schema refuses, each where it says so. */
  issues(): Issue[] {
    return refusedBy(this.service, this.answers, fieldsOf(this.#form.steps), this.#correction);
  }

  /** What is wrong in some steps, as far as it shows, or in the whole application: that must be asked before it is sent. */
  problems(steps?: ShownStep[]): Issue[] {
    const { answers } = this;
    const places = this.#places;
    const missed = places.all.flatMap(({ field }) => {
      const numbers = places.toLookUp(field.path);
      const isForgotten = numbers !== undefined && !this.#foundNothing.has(numbers);
      return (isForgotten ? { path: field.path, message: REQUIRED } : missedIn(field, answers)) ?? [];
    });
    return toldIssues(places, [...this.issues(), ...missed], steps);
  }

  /** Notes that a button was pressed: numbers that lead to nothing hold nobody up. */
  protected noteLookUp(button: string): void {
    const numbers = this.#places.toLookUp(button);
    if (numbers !== undefined) this.#foundNothing.add(numbers);
  }

  /** Whether a button's numbers were looked up in vain. */
  protected foundNothing(button: string): boolean {
    return this.#foundNothing.has(this.#places.toLookUp(button) ?? '');
  }

  /** Where what is wrong at a path is told, and can be mended. */
  placeToMend(path: string): Place | undefined {
    return this.#places.toMend(path);
  }

  protected readonly operations: FormOperations = {
    setField: (path, value) => {
      if (this.#write(path, value)) this.wrote(path);
    },
    setFields: (values) => {
      for (const id of Object.keys({ ...this.values, ...values }))
        if (values[id] !== this.values[id]) this.#memory.note(id);
      this.values = this.arrange(values);
    },
    resetFields: (paths) => {
      for (const path of paths) this.#write(path, this.reset(valueAt(this.service.defaultValues, path)));
    },
    resetSubform: (id) => {
      const subform = this.service.formConfig.subforms.find((each) => each.id === id);
      this.operations.resetFields((subform?.fields ?? []).map((field) => field.id));
    },
    getData: () => this.values,
    getField: (path) => valueAt(this.values, path),
    setError: (path, { message }) => this.errors.set(path, message),
  };

  /** Lets a button act: what it writes hangs on the numbers that it looks up. */
  protected follow({ path, entry }: ShownField, act: (operations: FormOperations) => void) {
    const numbers = this.#places.askedBy(path);
    for (const at of [path, ...numbers]) this.errors.delete(at);
    this.#memory.follow(...numbers);
    act({
      ...this.operations,
      // A look-up of a whole list names its fields without an entry: they are told beside the pressed button.
      setError: (at, { message }) => this.errors.set(this.field(at) ? at : pathIn(entry, at), message),
    });
  }

  /** To be called after a change with the answers before it. */
  protected copyAgain(before: FormValues) {
    copyAgain(before, this.#form.steps, this.operations, (path, answer) => this.set(path, answer));
  }

  #write(path: string, value: unknown) {
    this.#memory.note(path);
    return this.set(path, value);
  }

  protected set(path: string, value: unknown) {
    for (const at of this.errors.keys()) if (isWithin(at, path)) this.errors.delete(at);
    const before = valueAt(this.values, path);
    if (before === value) return false;
    this.values = this.arrange(withValue(this.values, path, value));
    if (codeOf(before) !== codeOf(value)) this.#clearFetchedBy(path);
    return true;
  }

  #fetchedBy(path: string): string[] {
    return fetchedBy(path, this.#fetchedFields.get(partsOf(path)[1]) ?? [], this.values);
  }

  /** Level by level, for each cleared choice has fetched others. */
  #clearFetchedBy(path: string) {
    for (const choice of this.#fetchedBy(path)) {
      this.#memory.note(choice, [path]);
      this.errors.delete(choice);
      if (!this.#correction?.isClosed(choice) && codeOf(valueAt(this.values, choice)))
        this.operations.resetFields([choice]);
    }
  }

  /** A field that a person can change now. */
  protected open(path: string): ShownField {
    const field = this.field(path);
    if (!field) throw new Error(`${path} is not shown`);
    if (field.disabled) throw new Error(`${path} is disabled`);
    return field;
  }

  /** A list to which a person can add entries now. */
  #list(path: string): ShownField {
    const field = this.open(path);
    if (field.config.disableMultipleAppendAndDelete) throw new Error(`The entries of ${path} are fixed`);
    return field;
  }
}
