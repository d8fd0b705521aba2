import type { FieldNote, InfoSegment } from '../form-model/types.ts';

/** The server's address. Without the setting, as in a browser, the links stay on the server that shows them. */
const SERVER = globalThis.process?.env?.HVN_SERVER_URL ?? '';

/** A link to one of the service's documents. */
export const download = (title: string, file: string, target = ' target="_blank"'): FieldNote => ({
  id: 'selfDeclaration',
  en: `<a href="${SERVER}/server/file/uploads/shared-files/${file}"${target}><u>Download - ${title}</u></a>`,
  type: 'html',
});

/** A part of a box's text that opens the words of the Code. */
export const excerpt =
  (info: string) =>
  (content: string): InfoSegment => ({ type: 'info', content, info });
