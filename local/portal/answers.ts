import type { AadhaarEkycResult, FieldConfig, FieldType } from '@hvn/domain';
import { type ApiClient, contract } from '@hvn/domain/contract';
import { withValue } from '../../packages/domain/src/form-model/paths.ts';
import type { FormSession } from '../../packages/domain/src/form-session/form-session.ts';
import type { ShownField } from '../../packages/domain/src/form-session/shown-form.ts';
import { dayOf } from './fields/texts.ts';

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

/** Phone keyboards add blanks, and people put them between digits. */
const withoutBlanks = (typed: string) => (/^[\d\s]+$/.test(typed) ? typed.replace(/\s/g, '') : typed.trim());

const NUMBERS: FieldType[] = ['number', 'year'];

function textOf({ type, multiple, maxLength }: FieldConfig, typed: string) {
  if (NUMBERS.includes(type) || (maxLength && !multiple)) return withoutBlanks(typed);
  const lines = typed.trim().split(/\s*\n\s*/);
  return multiple ? lines.filter(Boolean) : lines.join(' ');
}

/** A date that is typed anew is often the same in the end, and must not clear what was chosen for it. */
function enterDate(session: FormSession, path: string, day: string) {
  session.errors.delete(path);
  if (day === dayOf(session.field(path)?.value)) return;
  const isShort = day.startsWith('0');
  session.change(path, isShort ? '' : day);
  if (isShort) throw new Error('The year needs four digits');
}

export const NO_NUMBER = 'Please enter a number without signs or words';

export const isNoNumber = ({ config, value, disabled }: ShownField) =>
  !disabled && NUMBERS.includes(config.type) && typeof value === 'string' && Number.isNaN(Number(value));

/** What is no number stays as it was typed: it can be mended, and nobody goes on without it. */
function enterText(session: FormSession, field: ShownField, typed: string) {
  const value = textOf(field.config, typed);
  session.change(field.path, value);
  if (!isNoNumber({ ...field, value })) return;
  session.values = withValue(session.values, field.path, value);
  throw new Error(NO_NUMBER);
}

/** Answers a field with what its inputs hold. */
export async function enter(session: FormSession, api: ApiClient, field: ShownField, inputs: Inputs) {
  const { path, config } = field;
  const [first = '', unit] = inputs;
  if (first instanceof File) session.change(path, await upload(api, first));
  else if (config.type === 'checkbox') session.change(path, inputs.length > 0);
  else if (config.type === 'area') {
    const size = `${first} ${unit}`;
    session.change(path, first && unit && { value: size, label: { en: size } });
  } else if (config.type === 'date') enterDate(session, path, first);
  else if (config.options) await session.choose(path, ...(inputs.filter(Boolean) as string[]));
  else enterText(session, field, first);
}

const SAMPLES: Partial<Record<string, [name: string, mimeType: string]>> = {
  file: ['sample.pdf', 'application/pdf'],
  image: ['sample.png', 'image/png'],
};

/** Stores a small file, for trying out a form without papers and a camera at hand. */
export function enterSample(session: FormSession, api: ApiClient, field: ShownField) {
  const [name, type] = SAMPLES[field.config.type] ?? ['sample.webm', 'video/webm'];
  return enter(session, api, field, [new File(['Sample'], name, { type })]);
}

/** Asks the e-KYC about an Aadhaar number; an empty one takes the verified number back. */
export async function verifyAadhaar(session: FormSession, api: ApiClient, { path }: ShownField, number: string) {
  const aadharNumber = withoutBlanks(number);
  if (aadharNumber === '') return session.verifyAadhaar(path);
  const request = { type: 'AADHAR', aadharNumber, contest: true } as const;
  // The service tells programs, too, and begins with the place in the request.
  const { error } = contract.aadhar.requestVerification.body.safeParse(request);
  if (error) throw new Error(error.issues[0]!.message);
  bodyOf(await api.aadhar.requestVerification({ body: request }));
  session.verifyAadhaar(
    path,
    aadharNumber,
    bodyOf<AadhaarEkycResult>(await api.aadhar.ekyc({ body: { otp: '000000' } })),
  );
}
