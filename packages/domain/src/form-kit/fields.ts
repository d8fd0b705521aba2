import type { ApiClient } from '../contract/index.ts';
import type { AadhaarEkycResult, CheckboxLabel, FieldNote, FieldType, OptionKeys } from '../form-model/types.ts';
import type { Option } from '../records/values.ts';
import type { Condition } from './conditions.ts';
import type { Editor, Handler } from './handlers.ts';
import type { Loader } from './loaders.ts';
import type { Rule } from './rules.ts';
import type { Scope } from './scope.ts';

/**
 * A field as a service declares it: in terms of the answers around it. `compile.ts` turns it into what a renderer
 * reads, at the top of a form and inside list entries alike.
 */
export interface Field {
  id: string;
  name: string;
  type: FieldType;
  /** Shown only when this holds; always without it. Whether what asks for it shows is the renderer's to see. */
  when?: Condition;
  /** Fields are marked as required unless they say otherwise. */
  optional?: boolean | Condition;
  disabled?: true | Condition;
  /** What `demands` says of a missing answer, whatever the mark says. */
  needed?: string | ((scope: Scope) => string);
  /** A list is demanded even where nobody has begun it. */
  neededUntouched?: true;
  /** Demanded while this holds: while it is shown, unless this is given. */
  neededWhen?: Condition;
  /** What else is asked of the answer, told right after it is demanded. */
  rules?: Rule[];
  /** The rules of a list's entries, if they aren't the demands of its fields. */
  asks?: Rule[];
  /** The ids of the entries' fields that people are told of first, in this order. */
  order?: string[];
  /** While this holds an e-KYC or a fetched record has told this: neither a blank nor a text's spelling is refused. */
  told?: Condition;
  onChange?: Handler;
  /** Of a birth date: the id of the age beside it. */
  age?: string;
  /** Of an Aadhaar number: what is given in the name of whoever is identified, such as a photo. Somebody else takes it away. */
  given?: string[];

  colSpan?: 6 | 12;
  /** The hint in an empty input; typed fields repeat their name unless it is given. */
  placeholder?: string;
  maxLength?: number;
  isNameHidden?: true;
  allowClear?: true;
  inputType?: 'text';
  label?: CheckboxLabel['en'];
  description?: string;
  fileDescription?: string;
  notes?: FieldNote[];
  units?: string[];
  durationSeconds?: number;
  multiple?: true;
  /** The fewest entries of a list, and what is said of fewer. */
  fewest?: [entries: number, message: string];
  /** The list's entries come and go with other answers: nobody adds or removes one. */
  disableMultipleAppendAndDelete?: true;

  fields?: Field[];
  options?: Option[] | OptionKeys | ((scope: Scope) => Option[]);
  load?: Loader;
  /** Answers of the whole form whose change fetches an entry's choices again, where its loader names none. */
  dependencies?: string[];
  /** What a button looks up, and what becomes of the result; a failure is told at these paths. */
  lookup?: {
    fetch(scope: Scope, api: ApiClient): Promise<unknown>;
    fill(editor: Editor, result: unknown): void;
    inputs(scope: Pick<Scope, 'entry'>): string[];
  };
  onPress?: Handler;
  onEkyc?(editor: Editor, result: AadhaarEkycResult | undefined): void;
  statement?(scope: Scope, code: string): string;
}

/** Whatever a field has besides its id, name and type. */
export type More = Partial<Omit<Field, 'id' | 'type'>>;

export interface Subform {
  id: string;
  name: string;
  when?: Condition;
  fields: Field[];
}

/** The fields, and all that stand inside of them. */
export const withInner = (fields: Field[]): Field[] =>
  fields.flatMap((field) => [field, ...withInner(field.fields ?? [])]);

const field =
  (type: FieldType, defaults: More = {}) =>
  (id: string, name: string, more?: More): Field => ({ id, name, type, ...defaults, ...more });

export const text = field('string');
export const number = field('number');
export const date = field('date');
export const year = field('year');
export const file = field('file');
export const image = field('image', { fileDescription: 'Upload a PNG/JPEG photo' });
export const area = field('area', { units: ['Nali', 'Sq. ft', 'Acre', 'Sq. yards', 'Sq. m', 'Hectare'] });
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
export const serverSelect = (id: string, name: string, load: Loader, more?: More): Field => ({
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

/** A button that changes answers. */
export const button = (id: string, name: string, label: string, onPress: Handler, more?: More): Field => ({
  id,
  name,
  type: 'simple-action',
  label,
  optional: true,
  onPress,
  ...more,
});

/** A recording in which a person reads out a statement. */
export const recording = (id: string, statement: Field['statement'], more?: More): Field => ({
  id,
  name: 'Self Declaration',
  type: 'video-kyc',
  description: 'Read the Declaration carefully while recording',
  statement,
  ...more,
});
