import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';

const GRANT_READ_PERMISSION = 1;

/** Keeps the file among the app's documents, in place of an earlier one of that name, and shows it in another app. */
export function openPdf(name: string, content: ArrayBuffer) {
  const fileName = `${name.replaceAll(/[\\/]/g, '_')}.pdf`;
  // Written apart first, so that a full disk doesn't cost the earlier file.
  const file = new File(Paths.cache, fileName);
  file.writeSync(content);
  // A phone that is nearly full can write half of it without a word.
  if (file.size !== content.byteLength) throw new Error('There is no room for the certificate');
  file.moveSync(new File(Paths.document, fileName), { overwrite: true });
  startActivityAsync('android.intent.action.VIEW', {
    data: file.contentUri,
    type: 'application/pdf',
    flags: GRANT_READ_PERMISSION,
  }).catch(() => undefined);
}
