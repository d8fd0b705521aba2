/*
 * Has Expo generate the Android project anew while the module loads, reads the resulting manifest
 * as one string, and lets both tests search that string with regular expressions. So they check
 * the outcome of the whole app configuration and not a single source of it. The prebuild has to
 * come before the read, as --clean has the android folder built afresh.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { expo } from '../../scripts/build-app.ts';

expo(['prebuild', '--platform', 'android', '--no-install', '--clean']);
const manifest = readFileSync(new URL('android/app/src/main/AndroidManifest.xml', import.meta.url), 'utf8');

test('the Android app asks for what the portal’s forms need, and for nothing else', () => {
  const permissions = [...manifest.matchAll(/<uses-permission android:name="android.permission.(\w+)"(.*)\/>/g)];
  // An entry with tools:node="remove" stands in the manifest, but is dropped when manifests are
  // merged. It counts as refused.
  const granted = permissions.filter(([, , rest = '']) => !rest.includes('tools:node="remove"'));
  assert.deepEqual(granted.map(([, name]) => name).sort(), [
    'CAMERA',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'RECORD_AUDIO',
    // For files that are saved, on Android 9 and older.
    'WRITE_EXTERNAL_STORAGE',
  ]);

  // The packages that are built in ask for these by themselves.
  const refused = permissions.filter((permission) => !granted.includes(permission)).map(([, name]) => name);
  for (const name of ['READ_EXTERNAL_STORAGE', 'SYSTEM_ALERT_WINDOW']) assert.ok(refused.includes(name), name);
  assert.match(manifest, /android:allowBackup="false"/);
  assert.match(manifest, /<activity android:name=".MainActivity"[^>]* android:taskAffinity=""/);
  assert.match(manifest, /<queries>.*"android\.media\.action\.IMAGE_CAPTURE".*<\/queries>/s);
});

test('another font size, display size or language leaves the open form as it is', () => {
  // Splitting at "|" makes each name count as a whole entry. The empty fallback lets the loop fail
  // with the name of a setting when the attribute is absent.
  const [, changes = ''] = /android:configChanges="(.*?)"/.exec(manifest) ?? [];
  for (const change of ['fontScale', 'density', 'smallestScreenSize', 'locale', 'layoutDirection']) {
    assert.ok(changes.split('|').includes(change), change);
  }
});
