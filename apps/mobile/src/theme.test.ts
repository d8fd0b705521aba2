/*
 * Reads theme.css as text and works out contrast by arithmetic, with nothing rendered: 4.5 to 1
 * for text on its ground, 3 to 1 for the edge of an input. It also wants a single name in
 * --font-sans. Colours are found by what follows "--color-", so a pair whose colour is missing or
 * not written as six hex digits throws instead of passing.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';

const css = readFileSync(new URL('theme.css', import.meta.url), 'utf8');
const colours = Object.fromEntries([...css.matchAll(/--color-([\w-]+): (#\w{6});/g)].map(([, ...pair]) => pair));

const channels = (name: string) => [1, 3, 5].map((at) => Number.parseInt(colours[name]!.slice(at, at + 2), 16) / 255);

function luminance(rgb: number[]) {
  const [red = 0, green = 0, blue = 0] = rgb.map((part) =>
    part <= 0.04 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** A ground such as "success/10" is a tint over the background. */
function ground(name: string) {
  const [colour = '', percent = '100'] = name.split('/');
  const share = Number(percent) / 100;
  const paper = channels('background');
  // With "success/10" the share is 0.1, so each channel is a tenth of the colour and nine tenths
  // of the background. A name without a percentage has share 1, and the background drops out.
  return channels(colour).map((part, index) => part * share + paper[index]! * (1 - share));
}

function contrast(text: string, on: string) {
  // Sorting puts the darker one first, so the ratio is at least 1 whichever of text and ground is
  // lighter.
  const [dark = 0, light = 0] = [luminance(channels(text)), luminance(ground(on))].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

test('every text can be read on the ground where it stands', () => {
  const grounds: Record<string, string[]> = {
    foreground: ['background', 'muted'],
    primary: ['background', 'muted'],
    'muted-foreground': ['background', 'muted'],
    destructive: ['background', 'destructive/10'],
    success: ['background', 'success/10'],
    'primary-foreground': ['primary'],
    'secondary-foreground': ['secondary'],
    'destructive-foreground': ['destructive'],
    'accent-foreground': ['accent'],
    'orange-600': ['orange-600/10'],
    'yellow-700': ['warning/40'],
    'amber-700': ['amber-400/50'],
    'indigo-500': ['indigo-50'],
  };
  for (const [text, places] of Object.entries(grounds)) {
    for (const place of places) {
      assert.ok(contrast(text, place) >= 4.5, `${text} on ${place}: ${contrast(text, place).toFixed(2)}`);
    }
  }
});

test('the edge of an input can be seen', () => assert.ok(contrast('input', 'background') >= 3));

test('Android gets the name of one font: it does not know lists of them', () => {
  const [theme = ''] = /@theme {[^}]+}/.exec(css) ?? [];
  assert.match(theme, /--font-sans: [^,]+;/);
});
