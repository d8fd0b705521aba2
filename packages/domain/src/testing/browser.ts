/*
 * Plays a whole application without a server: a made-up person answers the form of a service,
 * changes some answers and finishes it. The session used for this numbers each identity and upload
 * and keeps it in `known` before passing it on.
 */
import assert from 'node:assert/strict';
import { serviceConfigs } from '../catalogue.ts';
import type { AadhaarEkycResult, StoredFile } from '../form-model/types.ts';
import { FormSession } from '../form-session/form-session.ts';
import type { Ekyc, Known } from '../server/known.ts';
import { register } from './people.ts';
import { Person } from './person.ts';
import { repeatableRandom } from './random.ts';
import { registersApi } from './registers.ts';

const api = registersApi(register);

/** A browser whose server keeps what the e-KYC and the uploads have told. */
class Browser extends FormSession {
  readonly known: Known & { ekycs: Ekyc[]; uploads: StoredFile[] } = { api, ekycs: [], uploads: [] };

  override verifyAadhaar(path: string, _number: string, answer: AadhaarEkycResult) {
    const { ekycs } = this.known;
    // The first identity gets 1000, the next 1001. The session receives this instead of the number
    // typed, so that it agrees with the masked one, `XXXXXXXX1000`.
    const number = String(1000 + ekycs.length);
    const ekyc = { ...answer, advRef: `adv-${number}`, maskedAadhaar: `XXXXXXXX${number}` };
    ekycs.push(ekyc);
    super.verifyAadhaar(path, number, ekyc);
  }

  override change(path: string, typed: unknown) {
    if (!(typed as StoredFile | undefined)?.mimeType) return super.change(path, typed);
    // A file that brings its own id keeps it, because the spread comes last.
    const file = { id: `file-${this.known.uploads.length}`, ...(typed as StoredFile) };
    this.known.uploads.push(file);
    super.change(path, file);
  }
}

/** Somebody's application, with a change of mind or two. */
export async function applicationOf(slug: string, seed: number) {
  const random = repeatableRandom(seed * 7919);
  const service = serviceConfigs[slug]!;
  const session = new Browser(service, api);
  const person = new Person(session, service, random);
  // Many optional boxes copy answers.
  await person.answerAll(() => random() < 0.5);
  await person.finish();
  // Seed 6 makes two changes, seed 4 none.
  for (let changes = seed % 4; changes > 0; changes--) await person.change();
  assert.deepEqual(await person.finish(), []);
  return { session, random };
}
