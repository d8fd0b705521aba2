/*
 * Answers requests for certificates, icons, template notes and uploaded files. A table pairs each
 * path pattern with a function that gets the captured name and the request's context. A function
 * gives a response, undefined when it has nothing to show, or a thrown refusal.
 */
import { Refusal } from '@hvn/domain/server';
import { checkToken } from './api.ts';
import { drawIcon } from './drawing/icons.ts';
import { pdf } from './drawing/pdf.ts';
import type { Session } from './sessions.ts';
import type { State } from './state.ts';

interface Asked {
  request: Request;
  session: Session;
  state: State;
}

/**
 * Extra headers are spread last, so they can replace the content type.
 */
const fileOf = (bytes: Buffer, type: string, headers = {}) =>
  new Response(new Uint8Array(bytes), { headers: { 'content-type': type, ...headers } });

function downloadCertificate(formId: string, { request, session, state }: Asked) {
  checkToken(request, session);
  // Another person's application gives the same 404 as one that doesn't exist, and so does one
  // that isn't completed.
  const found = state.applications.find(({ id, createdBy }) => id === formId && createdBy.id === session.user?.id);
  if (!found?.completed) throw new Refusal(404, 'There is no such certificate');
  const { service, createdBy, applicationId, registrationNumber, completedAt } = found;
  const certificate = pdf('Certificate of Registration', [
    service.nameEnglish,
    `Issued to ${createdBy.name}`,
    `Application number: ${applicationId}`,
    `Registration number: ${registrationNumber}`,
    `Registered on ${String(completedAt).slice(0, 10)}`,
    'Made by the local service. Not a legal document.',
  ]);
  return fileOf(certificate, 'application/pdf');
}

function showIcon(slug: string) {
  const icon = drawIcon(slug);
  return icon && fileOf(icon, 'image/png', { 'cache-control': 'max-age=3600' });
}

const showNote = (name: string) =>
  fileOf(pdf(name.replaceAll(/[-_]/g, ' '), ['A template for people to fill in and upload.']), 'application/pdf');

/** What a person has uploaded must never run as a page of the service. */
function readUpload(bucket: string, { session, state }: Asked) {
  // The bucket alone finds the file; the file name in the path isn't compared. Without a signed-in
  // user the result is undefined.
  const file = session.user && state.uploads.get(bucket);
  return file && new Response(file, { headers: { 'content-disposition': 'attachment' } });
}

/**
 * The order matters: the upload pattern would also match "/file/uploads/services/x.png", so the
 * icons must stand before it.
 */
const PATHS: [RegExp, (name: string, asked: Asked) => Response | undefined][] = [
  [/^\/certificate\/download\/([^/]+)$/, downloadCertificate],
  [/^\/file\/uploads\/services\/([^/]+)\.png$/, showIcon],
  [/^\/file\/uploads\/shared-files\/([^/]+)\.pdf$/, showNote],
  [/^\/file\/uploads\/(\w+)\/[^/]+$/, readUpload],
];

/** Answers the plain addresses beside the contract's routes. */
export function answerDownload(path: string, asked: Asked): Response | undefined {
  // The first match decides, even if its answer is undefined. Decoding comes before matching, so
  // the patterns see plain characters.
  for (const [pattern, answer] of PATHS) {
    const [, name] = pattern.exec(decodeURIComponent(path)) ?? [];
    if (name) return answer(name, asked);
  }
  return undefined;
}
