import { Directory, Paths } from 'expo-file-system';

/**
 * The web view lays photos and videos that are taken for a form into the app's folder on the shared storage, which
 * older phones show to other apps, and leaves them there.
 */
export function deleteTakenPhotos() {
  const appName = Paths.document.parentDirectory.name;
  const folder = new Directory('file:///sdcard/Android/data', appName, 'files');
  try {
    if (folder.exists) folder.delete();
  } catch {
    // They are tried again at the next start.
  }
}
