import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expo } from './build-app.ts';

const folder = mkdtempSync(join(tmpdir(), 'android-'));
try {
  console.log('\nThe Android bundle');
  expo(['export', '--platform', 'android', '--output-dir', folder]);
  console.log('The Android project');
  expo(['prebuild', '--platform', 'android', '--no-install', '--clean']);
} finally {
  rmSync(folder, { recursive: true });
}
