import type { ApiClient } from '../contract/index.ts';
import type { AadhaarEkycResult, CheckboxLabel, FieldNote, FieldType, OptionKeys } from '../form-model/types.ts';
import type { Option } from '../records/values.ts';
import type { Condition } from './conditions.ts';
import type { Editor, Handler } from './handlers.ts';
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
  /** What is said when the field shows without an answer; without it, none is demanded, whatever the mark says. */
  needed?: string | ((scope: Scope) => string);
  /** Demanded only while this holds as well. */
  neededWhen?: Condition;
  disabled?: true | Condition;
  onChange?: Handler | Handler[];
  /** Runs after every change of the form: keeps answers that follow from others in step with them. */
  follows?: Handler;
  /** The fields beside it that this one fills in. What it could not tell is not demanded where nobody can type it. */
  fills?: string[];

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
  /** The list's entries come and go with other answers: nobody adds or removes one. */
  disableMultipleAppendAndDelete?: true;

  fields?: Field[];
  options?: Option[] | OptionKeys | ((scope: Scope) => Option[]);
  load?: Loader;
  /** What a button looks up, and what becomes of the result; a failure is told at these fields. */
  lookup?: {
    fetch(scope: Scope, api: ApiClient): Promise<unknown>;
    fill(editor: Editor, result: unknown): void;
    inputs: string[];
  };
  onPress?: Handler;
  onEkyc?(editor: Editor, result: AadhaarEkycResult | undefined): void;
  statement?(scope: Scope, code: string): string;
}

/** Whatever a field has besides its id, name and type. */
export type More = Partial<Omit<Field, 'id' | 'type'>>;
