import { ageOfToday } from '../form-model/ages.ts';
import { pathIn, valueAt, withValue } from '../form-model/paths.ts';
import { type FormOperations, type FormValues, type ServiceConfig, WITHOUT_ANSWER } from '../form-model/types.ts';
import { parentsOf } from '../form-session/fetched-choices.ts';
import { FilledForm } from '../form-session/filled-form.ts';
import type { Issue } from '../form-session/issues.ts';
import { isSame } from '../form-session/meaning.ts';
import { fieldsOf, holds, isAnswered, type ShownField } from '../form-session/shown-form.ts';
import { Brought } from './brought.ts';
import { entriesAs } from './entries.ts';
import type { Ekyc, Known } from './known.ts';
import { alone, lookUp, outcomeOf } from './look-up.ts';
import { Refusal } from './refusal.ts';
import { type Tell, toldBy } from './telling.ts';
import { verify } from './verify.ts';

/** Most applications take eight, and none was seen to take more than twenty. */
const MOST_ROUNDS = 30;

const lengthOf = (list: unknown) => (Array.isArray(list) ? list.length : 0);

/**
 * An application that is filled in once more, from what the server knows itself. Of what was sent it takes only what
 * people give; the form, e-KYCs and registers bring the rest, as they did in the browser.
 */
export class Replay extends FilledForm {
  readonly #sent: FormValues;
  readonly #known: Known;
  readonly #brought: Brought;
  /** Why a number leads to nothing, by the button beside it. */
  readonly #failures = new Map<string, Issue>();
  /** The answers that show, with what this round has changed: one that is hidden closes no other. */
  #now: FormValues = {};
  /** The lists whose entries stand where they were sent. */
  readonly #lists = new Set<string>();
  /** The registered records that were laid over the form. */
  readonly #records = new Set<unknown>();

  constructor(service: ServiceConfig, known: Known, sent: FormValues) {
    super(service, known.accepted, { isAccepted: true });
    this.#known = known;
    this.#sent = sent;
    this.#brought = new Brought(known.accepted);
  }

  /** Gives back what was sent and isn't known here. */
  async fillIn(): Promise<Issue[]> {
    for (let round = 0; round < MOST_ROUNDS; round++) {
      const before = this.values;
      const records = this.#records.size;
      const unknown = await this.#takeGiven();
      // An early press would look up numbers that other answers are about to change.
      if (this.values === before) await this.#lookUp();
      // What a new record holds was chosen and uploaded elsewhere, and is known from now on.
      if (this.values === before && this.#records.size === records) return this.#lost().concat(unknown);
    }
    throw new Refusal(400, 'Please open this application and look through it again');
  }

  /** Every list is there as soon as it shows. */
  protected override arrange(values: FormValues): FormValues {
    return values;
  }

  protected override set(path: string, value: unknown) {
    if (valueAt(this.#now, path) !== value) this.#now = withValue(this.#now, path, value);
    return super.set(path, value);
  }

  #sentAt(path: string): unknown {
    return valueAt(this.#sent, path);
  }

  /** Writes what people gave and doesn't stand yet. Gives back what isn't known. */
  async #takeGiven(): Promise<Issue[]> {
    const { answers, values } = this;
    this.#now = answers;
    const fields = fieldsOf(this.steps);
    const given = fields
      .filter(({ config, disabled }) => !disabled && !WITHOUT_ANSWER.includes(config.type))
      .filter((field) => this.#isNew(field))
      .map((field) => ({ ...field, value: this.#sentAt(field.path) }));
    const outcomes = await Promise.all(given.map((field) => outcomeOf(this.#verify(field, answers))));
    const unknown: Issue[] = [];
    // What a record has brought hangs on the note of its button, as a place does on those around it.
    const notes = fields.filter(({ config, value }) => config.type === 'action' && isAnswered(value));
    for (const [index, field] of given.entries()) {
      const { path, config, entry } = field;
      const outcome = outcomes[index]!;
      const parents = [...parentsOf(config, entry), ...notes.map((note) => note.path)];
      if ('message' in outcome) {
        // What is offered there follows from the others.
        const isFirst = !parents.some((parent) => unknown.some((each) => each.path === parent));
        if (isFirst) unknown.push({ path, message: outcome.message });
        continue;
      }
      // Another answer of this round can have hidden or closed it, or be the one that it was chosen by.
      const isOpen = !holds(config.hidden, this.#now, entry) && !holds(config.disabled, this.#now, entry);
      const isMoved = parents.some((parent) => valueAt(this.values, parent) !== valueAt(values, parent));
      if (isOpen && !isMoved) this.#answer(field, outcome.result);
    }
    for (const field of fields) this.#growOlder(field);
    if (this.values !== values) this.copyAgain(values);
    return unknown;
  }

  /** Whoever has given a birth date again, or fetched it, has seen how old somebody is today. Others keep their ages. */
  #growOlder({ path, entry, config }: ShownField): void {
    if (!config.age) return;
    const age = pathIn(entry, config.age);
    const today = ageOfToday(valueAt(this.values, path), valueAt(this.values, age));
    if (isSame(today, this.#sentAt(age))) this.set(age, today);
  }

  #isNew({ path, config, value }: ShownField): boolean {
    const sent = this.#sentAt(path);
    // Who applies is asked about anew: a record can have brought somebody else's number.
    if (config.type === 'aadhaar-ekyc') return true;
    if (config.type !== 'object') return !isSame(sent, value);
    return !this.#lists.has(path) || lengthOf(sent) !== lengthOf(value);
  }

  async #verify(field: ShownField, answers: FormValues): Promise<unknown> {
    const { config, value } = field;
    if (config.type === 'object' || !isAnswered(value)) return value;
    const brought = config.type !== 'aadhaar-ekyc' && this.#brought.find(field, answers);
    return brought || verify(field, answers, this.#known);
  }

  #answer({ path, entry, config }: ShownField, answer: unknown): void {
    const stands = valueAt(this.values, path);
    const isNew = !isSame(answer, stands);
    if (config.type === 'aadhaar-ekyc') {
      if (isNew) this.set(path, answer);
      const number = answer as Ekyc | undefined;
      // Somebody can have had the same number verified twice, with another name or address in between.
      const results = number ? this.#known.ekycs.filter(({ advRef }) => advRef === number.advRef) : [undefined];
      this.#hear(
        results.map((result) => (form) => config.onSuccess?.(form, result, entry)),
        () => isNew,
      );
      return;
    }
    if (config.type === 'object') {
      const [sent, standing] = [answer ?? [], stands ?? []] as [FormValues[], FormValues[]];
      if (config.disableMultipleAppendAndDelete) return;
      this.#lists.add(path);
      const entries = entriesAs(sent, standing);
      if (entries.length === standing.length && entries.every((entry, index) => entry === standing[index])) return;
      this.set(path, entries);
    } else if (isNew) this.set(path, answer);
    else return;
    // A child's birth date tells the ages of all children in the list.
    config.onChange?.({ ...this.operations, getData: () => alone(this.values, entry) }, entry);
  }

  /** Presses the open buttons, also those that somebody has forgotten. */
  async #lookUp(): Promise<void> {
    const fields = fieldsOf(this.steps);
    const shown = new Set(fields.map(({ path }) => path));
    const { values } = this;
    // A record that was laid over the form is heard last: what other numbers lead to is no sign of it.
    const buttons = fields
      .filter(({ config, disabled }) => config.queryFn && !disabled)
      .sort((one, other) => Number(isAnswered(one.value)) - Number(isAnswered(other.value)));
    const outcomes = await lookUp(buttons, this.answers, this.#known.api);
    // What led to nothing when it was accepted is left alone, as on the page.
    const inVain = buttons.map(({ path }) => this.foundNothing(path));
    this.#failures.clear();
    for (const { path } of buttons) this.noteLookUp(path);
    for (const [index, { path, entry, config }] of buttons.entries()) {
      const outcome = outcomes[index]!;
      if ('message' in outcome) {
        const setError: FormOperations['setError'] = (at, { message }) => {
          // A look-up of a whole list names its fields without an entry.
          this.#failures.set(path, { path: shown.has(at) ? at : pathIn(entry, at), message });
        };
        config.onQueryError?.({ ...this.operations, setError }, outcome, entry);
        continue;
      }
      const { result } = outcome;
      // A button notes that it has laid a registered record over the form. Once is enough: people have changed it since.
      const isLaid = isAnswered(valueAt(this.values, path));
      if (isLaid && (this.#records.has(result) || this.values !== values)) continue;
      this.#hear([(form) => config.onQuerySuccess?.(form, result, entry)], (told) => {
        if (!told.has(path))
          return !inVain[index] && [...told.keys()].every((at) => !isAnswered(valueAt(this.values, at)));
        this.#records.add(result);
        this.#brought.add(Object.fromEntries(told));
        return !isLaid && isAnswered(this.#sentAt(path));
      });
    }
  }

  /**
   * Decides whether what an e-KYC or a register tells is written: if it is new, or if some of it was on the page that
   * doesn't stand. What was accepted, or changed by people since, stays as it is.
   */
  #hear(tellings: Tell[], isNew: (told: Map<string, unknown>) => boolean): void {
    const heard = tellings.map((tell) => {
      const told = toldBy(tell, this.operations);
      return { tell, told, seen: [...told].filter(([path, answer]) => isSame(answer, this.#sentAt(path))) };
    });
    const most = Math.max(...heard.map(({ seen }) => seen.length));
    const best = heard.findLast(({ seen }) => seen.length === most);
    const isMissed = best?.seen.some(([path, answer]) => !isSame(answer, valueAt(this.values, path)));
    if (best && (isNew(best.told) || isMissed)) best.tell(this.operations);
  }

  /** What was sent in the place of something that can't be looked up. */
  #lost(): Issue[] {
    return fieldsOf(this.steps).flatMap((field) => {
      const isLost = !isAnswered(field.value) && isAnswered(this.#sentAt(field.path));
      return (isLost && this.#failures.get(this.placeToMend(field.path)?.field.path ?? '')) || [];
    });
  }
}
