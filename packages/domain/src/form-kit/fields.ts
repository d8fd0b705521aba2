import type { ApiClient } from '../contract/index.ts';
import type { AadhaarEkycResult, CheckboxLabel, FieldNote, FieldType, OptionKeys } from '../form-model/types.ts';
import type { Option } from '../records/values.ts';
import { all, any, type Condition } from './conditions.ts';
import { clears, type Editor, type Handler } from './handlers.ts';
import type { Loader } from './loaders.ts';
import type { Scope } from './scope.ts';

/**
 * A field as a service declares it: in terms of the answers around it. `compile.ts` turns it into what a renderer
 * reads, at the top of a form and inside list entries alike.
 */
export interface Field {
  id: string;
  name: string;
  type: FieldType;
  /** Shown only when this holds; always without it. */
  when?: Condition;
  /** Fields are marked as required unless they say otherwise. */
  optional?: boolean | Condition;
  disabled?: true | Condition;
  onChange?: Handler | Handler[];

  colSpan?: 6 | 12;
  placeholder?: string;
  maxLength?: number;
  isNameHidden?: true;
  allowClear?: true;
  label?: CheckboxLabel['en'];
  description?: string;
  fileDescription?: string;
  notes?: FieldNote[];
  durationSeconds?: number;
  multiple?: true;

  fields?: Field[];
  options?: Option[] | OptionKeys | ((scope: Scope) => Option[]);
  load?: Loader;
  /** An action's look-up and what becomes of its result. */
  lookup?: {
    fetch(scope: Scope, api: ApiClient): Promise<unknown>;
    fill(editor: Editor, result: unknown): void;
    input: string;
  };
  onEkyc?(editor: Editor, result: AadhaarEkycResult | undefined): void;
  statement?(scope: Scope, code: string): string;
}

/** Whatever a field has besides its id, name and type. */
export type More = Partial<Omit<Field, 'id' | 'type'>>;

const field =
  (type: FieldType, defaults: More = {}) =>
  (id: string, name: string, more?: More): Field => ({ id, name, type, ...defaults, ...more });

/** The hint in an empty input repeats the field's name unless it is given. */
const typed =
  (type: FieldType) =>
  (id: string, name: string, more?: More): Field => ({ id, name, type, placeholder: name, ...more });

export const text = typed('string');
export const number = typed('number');
export const date = field('date');
export const year = field('year');
export const file = field('file');
export const image = field('image', { fileDescription: 'Upload a PNG/JPEG photo' });
export const heading = field('heading', { optional: true });

/** Options as a record of value and English label. */
export const choices = (labels: Record<string, string>): Option[] =>
  Object.entries(labels).map(([value, en]) => ({ value, label: { en } }));

export const YES_NO = choices({ yes: 'Yes', no: 'No' });

type Choices = Record<string, string> | Option[] | ((scope: Scope) => Option[]);

const chosen =
  (type: FieldType) =>
  (id: string, name: string, options: Choices, more?: More): Field => ({
    id,
    name,
    type,
    options: Array.isArray(options) || typeof options === 'function' ? options : choices(options),
    ...more,
  });

export const select = chosen('select');
export const radio = chosen('radio');
export const multiSelect = chosen('multi-select');

/** A choice among records that the server lists. */
export const lookedUpSelect = (id: string, name: string, load: Loader, more?: More): Field => ({
  id,
  name,
  type: 'async-combobox',
  load,
  options: { labelKey: 'nameEnglish', valueKey: 'uid' },
  ...more,
});

export const checkbox = (id: string, name: string, label: CheckboxLabel['en'], more?: More): Field => ({
  id,
  name,
  type: 'checkbox',
  label,
  ...more,
});

/** A tick box that shows its text alone. */
export const declaration = (id: string, label: CheckboxLabel['en'], more?: More): Field =>
  checkbox(id, '', label, { isNameHidden: true, ...more });

/** A list whose entries have the given fields. */
export const entries = (id: string, name: string, fields: Field[], more?: More): Field => ({
  id,
  name,
  type: 'object',
  multiple: true,
  fields,
  ...more,
});

/** The same fields, shown only when the condition holds as well. */
export const onlyWhen = (condition: Condition, fields: Field[]): Field[] =>
  fields.map((each) => ({ ...each, when: each.when ? all(condition, each.when) : condition }));

/** The ids of the fields that hold an answer. */
export const answersIn = (fields: Field[]): string[] =>
  fields.filter(({ type }) => type !== 'action' && type !== 'heading').map(({ id }) => id);

/** The same fields; a change of one of these questions clears every answer after it. */
export const cascade = (questions: string[], fields: Field[]): Field[] =>
  fields.map((each, at) => {
    if (!questions.includes(each.id)) return each;
    return { ...each, onChange: [clears(...answersIn(fields.slice(at + 1))), each.onChange ?? []].flat() };
  });

/** The same fields, closed while the condition holds as well. */
export const disabledWhen = (condition: Condition, fields: Field[]): Field[] =>
  fields.map((each) => ({
    ...each,
    disabled: each.disabled === true || (each.disabled ? any(condition, each.disabled) : condition),
  }));

/** What differs in a finished field. */
export type Difference = More & Partial<Pick<Field, 'type'>>;
export type Differences = Record<string, Difference | ((field: Field) => Difference)>;

/** The same fields with what differs laid over them, by id; entries' fields too. A hint that repeats the name follows it. */
export const amend = (fields: Field[], differences: Differences): Field[] =>
  fields.map((each) => {
    const given = differences[each.id];
    const different = typeof given === 'function' ? given(each) : given;
    const repeatsName = each.placeholder === each.name && different?.name !== undefined;
    return {
      ...each,
      ...(each.fields && { fields: amend(each.fields, differences) }),
      ...(repeatsName && { placeholder: different.name }),
      ...different,
    };
  });
