/*
 * Draws the round service icons as PNG images. Each slug has strokes on a small grid, which are
 * scaled to pixels and painted as one mask, while a second mask holds the disc behind them. The
 * two masks are then mixed pixel by pixel into colour and opacity.
 */
import { line, type Point, paint, png, ring, type Stroke } from './paint.ts';

/**
 * Ends on the point it began with, so the outline is closed.
 */
const PAGE = line('32 72 78 38 32');
const HOUSE = [line('25 52 85'), line('34 38 78 74')];
const TEXT = [line('44 64'), line('45 65')];
const CROSS = [line('45 67'), line('65 47')];

/** On a grid of ten by ten, in the order of the services. */
const ICONS: Record<string, Stroke[]> = {
  'application-for-registration-of-marriage': [ring(3.7, 5, 2.1), ring(6.3, 5, 2.1)],
  'acknowledgement-of-registered-marriage': [ring(5, 5, 3.4), line('35 56 73')],
  'application-for-live-in-relationship': [...HOUSE, ring(5, 5.8, 1)],
  'application-for-registration-of-divorce': [ring(2.8, 5, 1.6), ring(7.2, 5, 1.6), line('52 58')],
  'application-termination-of-live-in-relationship': [...HOUSE, ...CROSS],
  'application-for-will': [PAGE, ...TEXT, line('46 56')],
  'application-for-intestate-succession': [
    ring(5, 2.8, 1.2),
    ring(3, 7.2, 1.2),
    ring(7, 7.2, 1.2),
    line('54 55'),
    line('36 35 75 76'),
  ],
  'application-for-access-data-information': [ring(4.4, 4.4, 2.6), line('66 88')],
  'application-for-complaints': [line('22 82 86 56 38 36 26 22'), line('53 54'), line('55 55')],
  'provisional-live-in-registration': [...HOUSE, line('54 56 66')],
  'application-for-codocil-registration': [PAGE, line('45 65'), line('54 56')],
  'application-for-revocation-registration': [PAGE, ...CROSS],
  'application-for-declaration-of-last-registered': [PAGE, line('45 56 64')],
};

const SIZE = 96;
const GROUNDS = [
  [159, 58, 76],
  [38, 92, 122],
  [62, 108, 69],
  [112, 72, 140],
  [166, 95, 32],
] as const;

/** White lines on a round ground. */
export function drawIcon(slug: string): Buffer | undefined {
  // Grid units become pixels: the point 5, 5 lands on 48, 48, the centre.
  const strokes = ICONS[slug]?.map((stroke) => stroke.map(([x, y]): Point => [x * 9.6, y * 9.6]));
  if (!strokes) return undefined;
  // The colour follows the position in ICONS: the will is at index 5, and 5 % 5 gives the first
  // ground again. Inserting an entry shifts the colours after it.
  const ground = GROUNDS[Object.keys(ICONS).indexOf(slug) % GROUNDS.length]!;
  const ink = paint(SIZE, SIZE, strokes, 5);
  // A stroke of one point is painted as a dot, here as wide as the icon.
  const disc = paint(SIZE, SIZE, [[[SIZE / 2, SIZE / 2]]], SIZE);
  return png(SIZE, SIZE, (pixel) => {
    // Ink 0 leaves the ground and 1 gives white; 38 at ink 0.5 becomes 146.5. Outside the disc the
    // opacity is 0.
    const [red, green, blue] = ground.map((part) => part + (255 - part) * ink[pixel]!);
    return [red!, green!, blue!, 255 * disc[pixel]!];
  });
}
