import { type Condition, is } from '../conditions.ts';
import { amend, cascade, type Difference, file, onlyWhen, select, text } from '../fields.ts';
import { byId, idsFor } from '../ids.ts';
import { lookup } from '../lookup.ts';
import { deaths, numberHint } from '../registries.ts';
import { given, needsBy } from '../rules.ts';
import type { Block } from './block.ts';

const FOUND = ['name', 'spouse', 'deathDate', 'age', 'gender', 'registrationDate'] as const;

/** The ids of a death record's fields, as words in the order in which they stand. */
export const deathIds = idsFor([...(['mode', 'number', 'button'] as const), ...FOUND, 'upload']);
type DeathIds = ReturnType<typeof deathIds>;
type BySlot<Value> = Partial<Record<keyof DeathIds, Value>>;

interface DeathRecord {
  ids: DeathIds;
  when: Condition;
  /** The name of the question how it is proven. */
  question: string;
  /** As texts name the dead person: "Husband". */
  deceased: string;
  values: Record<'byNumber' | 'byUpload', string>;
  /** What is missing; a field without a message is not demanded. */
  messages: BySlot<string>;
  /** What differs from the usual texts and fields. */
  labels?: Partial<Record<'byNumber' | 'byUpload', string>>;
  fields?: BySlot<Difference>;
}

/** The death of an earlier spouse or partner: its record, fetched by its number, or an upload of the certificate. */
export function deathRecord({ ids, when, question, deceased, values, messages, ...own }: DeathRecord): Block {
  const byNumber = is(ids.mode, values.byNumber);
  const byUpload = is(ids.mode, values.byUpload);
  const found = { when: byNumber, colSpan: 6 } as const;
  const asked = cascade(
    [ids.mode],
    [
      select(ids.mode, question, {
        [values.byNumber]: own.labels?.byNumber ?? `By providing Death Certificate Number of ${deceased}`,
        [values.byUpload]: own.labels?.byUpload ?? `By Uploading Death Certificate of ${deceased}`,
      }),
      ...lookup({
        number: text(ids.number, `Death Registration Certificate Number of ${deceased}`, {
          placeholder: numberHint('Death'),
          when: byNumber,
        }),
        button: ids.button,
        registry: deaths,
        results: {
          singlyWidowWidoweDeceasedName: text(ids.name, 'Deceased Name', found),
          singlyWidowWidoweSpouseName: text(ids.spouse, 'Spouse Name', found),
          singlyWidowWidowerDateOfDeath: text(ids.deathDate, 'Deceased DOD', found),
          singlyWidowWidowerDeceasedAge: text(ids.age, 'Deceased Age', found),
          singlyWidowWidowerDeeasedGender: text(ids.gender, 'Gender', found),
          singlyWidowWidowerDeathRegistrationDate: text(ids.registrationDate, 'Death Registration Date', found),
        },
      }),
      file(ids.upload, `Upload Death Certificate of ${deceased}`, { when: byUpload }),
    ],
  );
  const need = needsBy(ids, messages);
  return {
    fields: onlyWhen(when, amend(asked, byId(ids, own.fields ?? {}))),
    rules: [given(when, need('mode'), given(byNumber, need('number', ...FOUND)), given(byUpload, need('upload')))],
  };
}
