import type { AadhaarEkycResult, FieldType } from '@hvn/domain';
import { type ApiClient, contract } from '@hvn/domain/contract';
import type { FormSession, ShownField } from '@hvn/domain/session';

/** What stands in a field's inputs: ticked values, typed texts or a chosen file. */
export type Inputs = (string | File)[];

/** The body of a successful answer; any other answer fails with the server's own words. */
export function bodyOf<Body>({ status, body }: { status: number; body: unknown }): Body {
  if (status >= 300)
    throw new Error((body as { error?: string } | undefined)?.error ?? `The service answered ${status}`);
  return body as Body;
}

async function upload(api: ApiClient, file: File) {
  const body = new FormData();
  body.set('file', file);
  return bodyOf(await api.file.uploadFile({ body }));
}

/** Answers a field with what its inputs hold. */
export async function enter(session: FormSession, api: ApiClient, { path, config }: ShownField, inputs: Inputs) {
  const [first = '', unit] = inputs;
  if (first instanceof File) session.change(path, await upload(api, first));
  else if (config.type === 'checkbox') session.change(path, inputs.length > 0);
  else if (config.options) await session.choose(path, ...(inputs.filter(Boolean) as string[]));
  else session.change(path, config.type === 'area' ? first && unit && `${first} ${unit}` : first);
}

const SAMPLES: Partial<Record<FieldType, [name: string, mimeType: string]>> = {
  file: ['sample.pdf', 'application/pdf'],
  image: ['sample.png', 'image/png'],
};

/** Stores a small file, for trying out a form without papers and a camera at hand. */
export function enterSample(session: FormSession, api: ApiClient, field: ShownField) {
  const [name, type] = SAMPLES[field.config.type] ?? ['sample.webm', 'video/webm'];
  return enter(session, api, field, [new File(['Sample'], name, { type })]);
}

/** Asks the e-KYC about an Aadhaar number; an empty one takes the verified number back. */
export async function verifyAadhaar(session: FormSession, api: ApiClient, { path }: ShownField, typed: string) {
  const aadharNumber = typed.replace(/\s/g, '');
  if (aadharNumber === '') return session.verifyAadhaar(path);
  const request = { type: 'AADHAR', aadharNumber, contest: true } as const;
  // The service tells programs, too, and begins with the place in the request.
  const { error } = contract.aadhar.requestVerification.body.safeParse(request);
  if (error) throw new Error(error.issues[0]!.message);
  bodyOf(await api.aadhar.requestVerification({ body: request }));
  const answer = bodyOf<AadhaarEkycResult>(await api.aadhar.ekyc({ body: { otp: '000000' } }));
  session.verifyAadhaar(path, aadharNumber, answer);
}
