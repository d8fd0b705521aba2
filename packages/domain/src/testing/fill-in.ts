import type { ApiClient } from '../contract/index.ts';
import { valueAt } from '../form-model/paths.ts';
import type { AadhaarEkycResult, FormValues, ServiceConfig } from '../form-model/types.ts';
import { FormSession } from '../form-session/form-session.ts';

/** The codes in the server's lists; every other list has one place with the code "1". */
const LISTS: Record<string, string[]> = {
  getStates: ['ST34', 'ST05'],
  getArea: ['AR01', 'AR02', 'AR03'],
  getUrbanLocalBodyTypes: ['UID01', 'UID02', 'UID03'],
  getNationalities: ['97', '5'],
};

/** What presets call them. */
const NAMES: Record<string, string> = { ST34: 'Veldoria', '97': 'Indian' };

export const placesApi = {
  choices: new Proxy(
    {},
    {
      get: (_, route: string) => async () => ({
        status: 200,
        body: (LISTS[route] ?? ['1']).map((code) => ({
          id: code,
          uid: code,
          lgdCode: code,
          code,
          nameEnglish: NAMES[code] ?? code,
        })),
      }),
    },
  ),
} as ApiClient;

const ASHA: AadhaarEkycResult = { name: 'Asha', dob: '05-01-1990', gender: 'F', address: { vtc: 'Hill' }, advRef: '1' };

/**
 * Answers as a person gives them, one after the other: codes for choices, a list of entries for a list, and what an
 * identity found by e-KYC has otherwise than Asha's.
 */
export async function fillIn(session: FormSession, answers: FormValues, entry = '') {
  for (const [id, answer] of Object.entries(answers)) {
    if (answer === undefined) continue;
    const path = entry + id;
    const { type, options } = session.field(path)?.config ?? {};
    if (options) await session.choose(path, ...([answer].flat() as string[]));
    else if (type === 'aadhaar-ekyc') session.verifyAadhaar(path, '', { ...ASHA, ...(answer as object) });
    else if (type === 'action') await session.press(path);
    else if (type === 'object') {
      for (const [index, inner] of (answer as FormValues[]).entries()) {
        // Another answer may have made the entry already.
        if (valueAt(session.values, `${path}.${index}`) === undefined) session.addEntry(path);
        await fillIn(session, inner, `${path}.${index}.`);
      }
    } else session.change(path, answer);
  }
}

/** An application with these answers. */
export async function applicationFor(service: ServiceConfig, answers: FormValues, api = placesApi) {
  const session = new FormSession(service, api);
  await fillIn(session, answers);
  return session;
}
