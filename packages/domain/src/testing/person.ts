import type { z } from 'zod';
import { schemasIn } from '../form-kit/schema.ts';
import { valueAt, withValue } from '../form-model/paths.ts';
import type { AadhaarEkycResult, FieldConfig, FormValues, Option, ServiceConfig } from '../form-model/types.ts';
import type { FormSession } from '../form-session/form-session.ts';
import { fieldsOf, isAnswered, type ShownField } from '../form-session/shown-form.ts';
import { pick, type Random } from './random.ts';

const DIGITS = '987654321098765432109';

/** What people type, in good faith and otherwise. */
export const ANSWERS: Partial<Record<FieldConfig['type'], unknown[]>> = {
  string: [
    'Asha',
    'Asha Devi',
    DIGITS.slice(0, 10),
    ...[6, 12, 16, 21].map((length) => DIGITS.slice(0, length)),
    `${DIGITS}0`,
    'asha@example.org',
    'ABCDE1234F',
  ],
  number: [30, 7, 2020, 9876543210],
  year: [2020],
  date: ['1985-05', '1990-05', '2009-05', '2015-05', '2024-05', '2025-05', '2026-05', '2026-12'].map(
    (month) => `${month}-01T00:00:00.000Z`,
  ),
  checkbox: [true],
  file: [{ mimeType: 'application/pdf' }, { mimeType: 'image/png' }],
  image: [{ mimeType: 'image/png' }],
  area: [{ value: '5 Acre', label: { en: '5 Acre' } }],
  'video-kyc': [{ mimeType: 'video/webm' }],
  'video-input': [{ mimeType: 'video/webm' }],
};
export const CARELESS: typeof ANSWERS = {
  string: ['x', ' 12', "O'Neil", '', 'in small letters'],
  date: ['2026-12-01T00:00:00.000Z', '1950-01-01T00:00:00.000Z', ''],
  number: ['', 0],
  checkbox: [false],
  file: [{ mimeType: 'text/plain' }, ''],
  image: [{ mimeType: 'text/plain' }, ''],
};

const identity = (name: string, gender: string | undefined, dob: string | undefined): AadhaarEkycResult => ({
  ...{ name, gender, dob, advRef: '1' },
  address: { house: ' 5, Mall Road' },
});
/** Grouped by what the e-KYC knows of them: nobody can mend that by being somebody else. */
const PEOPLE = [
  [
    identity('Asha', 'F', '05-01-1990'),
    identity("Ravi O'Neil", 'M', '05-01-1985'),
    identity('Sunita', 'F', '1960'),
    identity('Chotu', 'M', '2015-01-05'),
  ],
  [identity('Mohan', 'M', undefined), identity('Rita', 'F', undefined)],
  [identity('Lata', undefined, '05-01-1990')],
  [identity('Kiran', undefined, undefined)],
];

function schemaAt(schemas: Record<string, z.ZodType>, path: string): z.ZodType | undefined {
  const [id = '', ...inner] = path.split('.').filter((key) => !/^\d+$/.test(key));
  return inner.length > 0 ? schemaAt(schemasIn(schemas[id]), inner.join('.')) : schemas[id];
}

/** Somebody who fills in a form, changes their mind on the way, and wants to send it in the end. */
export class Person {
  readonly session: FormSession;
  /** What they did, for whoever wants to follow them. */
  readonly way: string[] = [];
  /** What they answer if they are asked: it leads to a certain question. */
  aim: FormValues = {};
  readonly #random: Random;
  readonly #identities = new Map<string, AadhaarEkycResult[]>();
  /** The boxes that they have unticked for good. */
  readonly #declined = new Set<string>();
  readonly #pressed = new Set<string>();
  readonly #schemas: Record<string, z.ZodType>;

  constructor(session: FormSession, { validationSchema }: ServiceConfig, random: Random) {
    this.session = session;
    this.#random = random;
    this.#schemas = schemasIn(validationSchema);
  }

  /** Answers what is asked, page by page and up to the last of these, until nothing is left. */
  async answerAll(also: (field: ShownField) => boolean = () => false, pages = Infinity): Promise<void> {
    const tried = new Set<string>();
    for (let isDone = false; !isDone; ) {
      isDone = true;
      for (const known of fieldsOf(this.session.steps.slice(0, pages))) {
        const { path, config, required } = known;
        if (config.type === 'heading' || tried.has(path) || this.#declined.has(path)) continue;
        if (isAnswered(known.value)) continue;
        const isAimedAt = valueAt(this.aim, path) !== undefined;
        if (!required && config.type !== 'action' && !isAimedAt && !also(known)) continue;
        // An answer since may have hidden or closed it.
        const field = this.session.field(path);
        if (!field || field.disabled) continue;
        tried.add(path);
        isDone = false;
        await this.#answer(field);
      }
    }
  }

  /** Changes one of the open answers, carelessly. */
  async change(): Promise<void> {
    const open = fieldsOf(this.session.steps).filter(({ disabled, config }) => !disabled && config.type !== 'heading');
    const field = this.#pick(open);
    if (field) await this.#answer(field, CARELESS);
  }

  /** Goes from page to page. Gives back what is told on the way and can't be mended there, or on a page before. */
  async goThrough(): Promise<string[]> {
    for (let pages = 1; pages <= this.session.steps.length; pages++) {
      const left = await this.finish(pages);
      if (left.length > 0) return left;
    }
    return [];
  }

  /** Answers only what is asked and mends what is marked, on these first pages. Gives back what can't be mended. */
  async finish(pages?: number): Promise<string[]> {
    const problems = () => this.session.problems(pages ? this.session.steps.slice(0, pages) : undefined);
    for (let round = 0; round < 300; round++) {
      await this.answerAll(undefined, pages);
      const told = problems();
      if (told.length === 0) return [];
      for (const { path } of told) {
        // An answer since may have hidden or closed it.
        const field = this.session.field(path);
        if (field && !field.disabled) await this.#mend(field);
      }
    }
    return problems().map(({ path, message }) => `${path}: ${message}`);
  }

  /** What a ticked box has brought along is mended by another answer. */
  async #mend(field: ShownField): Promise<void> {
    if (field.config.type !== 'checkbox' || !field.value) return this.#answer(field);
    this.#declined.add(field.path);
    this.session.change(field.path, false);
    this.way.push(`${field.path} = false`);
  }

  async #answer({ path, config, entries }: ShownField, answers = ANSWERS): Promise<void> {
    const { session } = this;
    const { type, multiple, options } = config;
    let answer: unknown;
    if (type === 'aadhaar-ekyc') {
      const known = this.#identities.get(path) ?? this.#pick(PEOPLE);
      answer = this.#pick(answers === ANSWERS ? known : PEOPLE.flat());
      this.#identities.set(path, PEOPLE.find((group) => group.includes(answer as AadhaarEkycResult))!);
      session.verifyAadhaar(path, '', answer as AadhaarEkycResult);
    } else if (type === 'action') await this.#lookUp(path);
    else if (type === 'simple-action') await session.press(path);
    else if (type === 'object') {
      if (!multiple || config.disableMultipleAppendAndDelete) return;
      // The longer a list is, the sooner somebody takes an entry away: nobody has thirty wives.
      answer = this.#random() * 6 < entries.length ? 'one less' : 'one more';
      if (answer === 'one more') session.addEntry(path);
      else session.removeEntry(path, 0);
    } else if (options) {
      // A list can wait for an answer that another one has just taken back.
      const offered = await session.options(path).catch(() => []);
      if (offered.length === 0) return this.#beginList();
      const aim = this.#takeAim(path) as Option | undefined;
      const tapped = offered.find(({ value }) => value === aim?.value)?.value ?? this.#pick(offered).value;
      answer = tapped;
      await session.choose(path, ...(type === 'multi-select' ? this.#ticked(path, offered, tapped) : [tapped]));
    } else {
      answer = this.#typed(path, config, answers);
      session.change(path, multiple ? [answer] : answer);
    }
    this.way.push(`${path} = ${typeof answer === 'object' ? JSON.stringify(answer) : answer}`);
  }

  /** Who finds nothing to choose from looks for a list that nobody has begun, such as that of the legatees. */
  #beginList(): void {
    const isEmpty = ({ config, entries, disabled }: ShownField) =>
      config.type === 'object' && !config.disableMultipleAppendAndDelete && !disabled && entries.length === 0;
    const list = fieldsOf(this.session.steps).find(isEmpty);
    if (!list) return;
    this.session.addEntry(list.path);
    this.way.push(`${list.path} = one more`);
  }

  /** Once: whoever is sent back to an answer gives another one. */
  #takeAim(path: string): unknown {
    const aim = valueAt(this.aim, path);
    if (aim !== undefined) this.aim = withValue(this.aim, path, undefined);
    return [aim].flat()[0];
  }

  /** A tap ticks a box, or unticks it. */
  #ticked(path: string, offered: Option[], tapped: string): string[] {
    const chosen = ((valueAt(this.session.values, path) || []) as Option[]).map(({ value }) => value);
    const others = chosen.filter((value) => value !== tapped && offered.some((option) => option.value === value));
    return chosen.includes(tapped) ? others : [...others, tapped];
  }

  /** Who types with care types what the field takes. */
  #typed(path: string, { type, multiple }: FieldConfig, answers: typeof ANSWERS): unknown {
    const offered = answers[type] ?? ANSWERS[type] ?? [];
    if (answers !== ANSWERS) return this.#pick(offered);
    const schema = schemaAt(this.#schemas, path);
    const fits = (each: unknown) => schema?.safeParse(multiple ? [each] : each).success !== false;
    const aim = this.#takeAim(path);
    if (aim !== undefined && fits(aim)) return aim;
    const fitting = offered.filter(fits);
    const typed = fitting.length > 0 ? this.#pick(fitting) : '';
    // Another number finds another record.
    return typeof typed === 'string'
      ? typed.replace(/\d{3}$/, () => String(100 + Math.floor(this.#random() * 900)))
      : typed;
  }

  /**
   * Presses the button, and types the number again until it is found. What one record lacks another one may have, and
   * what no record has can be given in another way.
   */
  async #lookUp(path: string): Promise<void> {
    if (this.#pressed.has(path) && this.#random() < 0.2) {
      const fields = fieldsOf(this.session.steps);
      const above = fields.slice(
        0,
        fields.findIndex((field) => field.path === path),
      );
      const changed = this.#random() < 0.8 ? 'string' : 'select';
      const answer = above.findLast(({ disabled, config }) => !disabled && config.type === changed);
      if (answer) await this.#answer(answer);
      if (!this.session.field(path)) return;
    }
    this.#pressed.add(path);
    await this.session.press(path);
    for (let attempt = 0; this.session.errors.size > 0 && attempt < 20; attempt++) {
      for (const at of this.session.errors.keys()) {
        const field = this.session.field(at);
        if (!field || field.disabled) return;
        await this.#answer(field);
      }
      await this.session.press(path);
    }
  }

  #pick<Item>(items: readonly Item[]): Item {
    return pick(this.#random, items);
  }
}
