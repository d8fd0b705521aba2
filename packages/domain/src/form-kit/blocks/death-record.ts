import { chosenIn } from '../conditions.ts';
import { type Field, file, text } from '../fields.ts';
import { lookup } from '../lookup.ts';
import { deaths, numberHint } from '../registries.ts';
import { clearsDownTo, onlyWhen } from '../revise.ts';

export type DeathIds = Record<
  ('number' | 'button' | 'name' | 'spouse' | 'deathDate' | 'age' | 'gender' | 'registrationDate') | 'upload',
  string
>;

interface DeathRecord {
  /** The question how the death is proven: its first option leads to the look-up, its second one to the upload. */
  mode: Field;
  ids: DeathIds;
  /** As texts name the dead person: "Husband". */
  deceased: string;
  registry?: typeof deaths;
}

/** The death of an earlier spouse or partner: its record, fetched by its number, or an upload of the certificate. */
export function deathRecord({ mode, ids, deceased, registry = deaths }: DeathRecord): Field[] {
  const [byNumber, byUpload] = chosenIn(mode);
  const found = { colSpan: 6 } as const;
  const record = lookup({
    numbers: [
      text(ids.number, `Death Registration Certificate Number of ${deceased}`, {
        placeholder: numberHint('Death'),
        needed: 'Death registration certificate number is required',
      }),
    ],
    buttons: [{ id: ids.button, registry }],
    results: {
      singlyWidowWidoweDeceasedName: text(ids.name, 'Deceased Name', found),
      singlyWidowWidoweSpouseName: text(ids.spouse, 'Spouse Name', found),
      singlyWidowWidowerDateOfDeath: text(ids.deathDate, 'Deceased DOD', found),
      singlyWidowWidowerDeceasedAge: text(ids.age, 'Deceased Age', found),
      singlyWidowWidowerDeeasedGender: text(ids.gender, 'Gender', found),
      singlyWidowWidowerDeathRegistrationDate: text(ids.registrationDate, 'Death Registration Date', found),
    },
  });
  const upload = file(ids.upload, `Upload Death Certificate of ${deceased}`, {
    when: byUpload,
    needed: 'Death certificate is required',
  });
  return clearsDownTo([mode, ...onlyWhen(byNumber, record), upload], { [mode.id]: ids.upload });
}
