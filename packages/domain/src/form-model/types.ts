import type { z } from 'zod';
import type { ApiClient } from '../contract/index.ts';
import type { Option } from '../records/values.ts';

export type { Option, StoredFile } from '../records/values.ts';

/** All values of a form, keyed by field id; a repeating object holds a list of such records. */
export type FormValues = Record<string, unknown>;

/** The dotted path of the innermost entry that a field stands in, such as "individualDetails.0". */
export type EntryPath = string;

/** Texts by language; only English is given in the catalogue. */
export interface Label {
  en: string;
}

/** A part of a checkbox's text with a longer text that is shown on demand. */
export interface InfoSegment {
  type: 'info';
  content: string;
  info: string;
}

export interface CheckboxLabel {
  en: string | (string | InfoSegment)[];
}

export type FieldType =
  | 'string'
  | 'number'
  | 'date'
  | 'year'
  | 'select'
  | 'radio'
  | 'multi-select'
  | 'async-combobox'
  | 'async-select'
  | 'checkbox'
  | 'file'
  | 'image'
  | 'area'
  | 'heading'
  | 'object'
  | 'action'
  | 'simple-action'
  | 'aadhaar-ekyc'
  | 'video-kyc'
  | 'video-input';

/** What only shows or runs something. */
export const WITHOUT_ANSWER: FieldType[] = ['heading', 'action', 'simple-action'];

/** What a renderer hands to the callbacks that change the form. Every path is dotted, from the form's top. */
export interface FormOperations {
  setField(path: string, value: unknown): void;
  /** Replaces all values of the form. */
  setFields(values: FormValues): void;
  /** Brings back what the form starts with. */
  resetFields(paths: string[]): void;
  resetSubform(id: string): void;
  /** The current values, every earlier change of the same callback included. */
  getData(): FormValues;
  getField(path: string): unknown;
  /** Shows what is wrong at a field, until its answer changes. */
  setError(path: string, error: { message: string }): void;
}

/** Names the properties of a fetched record that become an option's label and value. */
export interface OptionKeys {
  labelKey: string;
  valueKey: string;
}

/** A field's dependencies by their dotted paths. */
export type DependencyValues = Record<string, unknown>;

export interface FieldQuery {
  /** Fetches the records to choose from; again when a dependency has changed. */
  getOptions(values: DependencyValues, api: ApiClient, entry?: EntryPath): Promise<Record<string, unknown>[]>;
  /** Whether there is anything to fetch yet. */
  enabled?(values: DependencyValues, entry?: EntryPath): boolean;
}

export interface FieldNote {
  id: string;
  en: string;
  type: 'html';
}

export interface AadhaarEkycResult {
  name: string;
  dob?: string;
  gender?: string;
  address: Partial<Record<string, string>>;
  advRef: string;
  imagePath?: string;
}

/** A callback gets all values of the form, and the entry that its field stands in. */
type Rule = boolean | ((values: FormValues, entry?: EntryPath) => boolean);

export interface FieldConfig {
  id: string;
  name: Label;
  type: FieldType;
  hidden?: Rule;
  /** The mark that people see. The schema lets some marked fields be empty, and demands some without a mark. */
  required?: Rule;
  disabled?: Rule;
  /** The width in twelfths of a row. */
  colSpan?: 6 | 12;
  placeholder?: string;
  maxLength?: number;
  /** Of a birth date: the id of the age beside it, which grows while a draft lies. */
  age?: string;
  /** Of an Aadhaar number: the ids of what is given in the name of whoever is identified, such as a photo. */
  given?: string[];
  /** A list: of entries, or of texts. */
  multiple?: true;
  /** The entries come and go with other answers: nobody adds or removes one. */
  disableMultipleAppendAndDelete?: true;
  isNameHidden?: true;
  allowClear?: true;
  inputType?: 'text';
  label?: CheckboxLabel;
  description?: Label;
  fileDescription?: string;
  notes?: FieldNote[];
  units?: string[];
  /** The longest recording. */
  durationSeconds?: number;
  fields?: FieldConfig[];
  options?: Option[] | OptionKeys | ((values: FormValues, entry?: EntryPath) => Option[]);
  query?: FieldQuery;
  dependencies?: (string | ((entry: EntryPath) => string))[];
  /** A person has changed the answer, which is stored by now. */
  onChange?(operations: FormOperations, entry?: EntryPath): void;
  /** The button of a look-up was pressed. */
  queryFn?(values: FormValues, api: ApiClient, entry?: EntryPath): Promise<unknown>;
  onQuerySuccess?(operations: FormOperations, result: unknown, entry?: EntryPath): void;
  onQueryError?(operations: FormOperations, failure: { message: string }, entry?: EntryPath): void;
  /** The button of a simple action was pressed. */
  onAction?(operations: FormOperations, entry?: EntryPath): void;
  /** The e-KYC has answered; nothing when the number is taken back. */
  onSuccess?(operations: FormOperations, result: AadhaarEkycResult | undefined, entry?: EntryPath): void;
  /** What a person reads out in the recording, as Markdown. */
  generateKYCMessage?(values: FormValues, code: string, entry?: EntryPath): string;
}

export interface SubformConfig {
  id: string;
  name: Label;
  fields: FieldConfig[];
  hidden?(values: FormValues): boolean;
}

export interface StepConfig {
  id: string;
  name: Label;
  description?: Label;
  /** Ids of the subforms shown in this step, in order. */
  subforms: string[];
  hidden?(values: FormValues): boolean;
}

export interface FormConfig {
  subforms: SubformConfig[];
  steps: StepConfig[];
}

export interface ServiceConfig {
  validationSchema: z.ZodObject;
  formConfig: FormConfig;
  defaultValues?: FormValues;
}
