import type { CheckboxLabel, FieldType } from '../form-model/types.ts';
import type { Option } from '../records/values.ts';
import type { Field, More } from './field.ts';
import type { Handler } from './handlers.ts';
import type { Loader } from './loaders.ts';
import type { Scope } from './scope.ts';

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
