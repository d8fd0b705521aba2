/*
 * Builds the Android bundle, plays a whole session with it on the made-up phone against a local
 * service, and then generates the Android project. The order matters: the service has to run
 * before the build, because its addresses go into the bundle. A failure at any step ends the
 * script with an error, after the temporary folder is removed.
 */
import assert from 'node:assert/strict';
import { globSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ASHA } from '../local/service/data/people.ts';
import { publicKey } from '../local/service/keys.ts';
import { startService } from '../local/service/service.ts';
import { visit } from '../local/service/visitor.ts';
import { takePhone } from './android-phone.ts';
import { expo } from './build-app.ts';

const service = await startService();
// Expo writes EXPO_PUBLIC_ variables into the bundle while it builds, and expo() hands on
// process.env, so they must be set before the first export.
Object.assign(process.env, {
  EXPO_PUBLIC_API_BASE_URL: service.apiUrl,
  EXPO_PUBLIC_CLIENT_URL: service.url,
  EXPO_PUBLIC_CRYPTO_PUBLIC_KEY: publicKey,
});

/** Somebody signs in, opens a certificate, begins an application and logs out. */
async function useApp(bundle: string) {
  const visitor = visit(service);
  let captcha: Response;
  const phone = takePhone(async (url, init) => {
    const answer = await visitor.request(url, init);
    if (url.includes('/captcha/')) captcha = answer.clone();
    return answer;
  });
  try {
    phone.start(bundle);
    await phone.type('HVN Login ID', ASHA.user.hvnId);
    await phone.type('Password', ASHA.password);
    await phone.find('Captcha');
    // The captcha's answer is there by now, since the field was waited for. It was cloned because
    // a body can be read only once, and the app reads the other copy.
    await phone.type('Captcha', service.captchaAnswer((await captcha!.json()).problem));
    await phone.tap('Login');
    await phone.find('OTP');
    assert.ok(phone.randomValues > 0, 'The password was encrypted without the secure random source');
    await phone.type('OTP', service.lastOtp);
    await phone.tap('Verify');

    await phone.tap('Registration of Will WR-2026-200404');
    // Latin-1 turns each byte into one character, so the pattern can look into a binary file. Its
    // s flag lets the dots run over line breaks.
    const certificate = Buffer.from(await phone.until('The certificate', () => phone.opened)).toString('latin1');
    assert.match(certificate, /^%PDF-.*WR-2026-200404.*%%EOF\n?$/s);

    await phone.tap('Acknowledgement of Registered Marriage');
    // The phone loads no web pages. It only tells the address its web view was given, which the
    // visitor then requests.
    const page = await visitor.request(await phone.until('The portal', phone.webAddress));
    assert.equal(page.headers.get('location'), `/form/${service.state.applications[0]!.id}?hideAppShell=true`);

    await phone.tap('Close');
    await phone.tap('Settings');
    await phone.tap('Logout');
    // The captcha comes back with the login screen, so the store is looked at only once the logout
    // has got that far.
    await phone.find('Captcha');
    assert.deepEqual([...phone.stored], []);
    assert.deepEqual(phone.errors, []);
  } catch (failure) {
    console.error('On the screen:', phone.texts().join(' | '));
    console.error('Native functions that do nothing here:', [...phone.idle].join(' '));
    console.error('Errors of the app:', phone.errors);
    throw failure;
  }
}

const folder = mkdtempSync(join(tmpdir(), 'android-'));
try {
  console.log('\nThe Android bundle');
  expo(['export', '--platform', 'android', '--output-dir', folder]);
  console.log('The app on a made-up phone');
  // Node can't read the bytecode. What that is made from isn't minified either.
  const readable = join(folder, 'readable');
  // This lies inside the temporary folder, so it goes away with it.
  expo(['export', '--platform', 'android', '--no-bytecode', '--no-minify', '--output-dir', readable]);
  const [bundle] = globSync(`${readable}/_expo/static/js/android/*.js`);
  await useApp(readFileSync(bundle!, 'utf8'));
  console.log('The Android project');
  expo(['prebuild', '--platform', 'android', '--no-install', '--clean']);
} finally {
  rmSync(folder, { recursive: true });
}
// The app's timers would go on.
process.exit();
