import { randomInt } from 'node:crypto';
import { line, paint, png, type Stroke } from './paint.ts';

/** Signs that nobody takes for another, on a grid of 5 by 7 points. */
const SIGNS = Object.entries({
  2: '01 10 30 41 42 06 46',
  3: '00 40 22 32 43 45 36 16 05',
  4: '36 30 04 44',
  7: '00 40 16',
  A: '06 04 20 44 46 44 04',
  C: '41 30 10 01 05 16 36 45',
  E: '40 00 03 33 03 06 46',
  F: '40 00 03 33 03 06',
  H: '00 06 03 43 40 46',
  K: '00 06 03 40 03 46',
  L: '00 06 46',
  M: '06 00 23 40 46',
  N: '06 00 46 40',
  P: '06 00 30 41 42 33 03',
  R: '06 00 30 41 42 33 03 23 46',
  T: '00 40 20 26',
  X: '00 46 23 40 06',
  Y: '00 23 40 23 26',
}).map(([sign, points]) => ({ sign, stroke: line(points) }));

const WIDTH = 200;
const HEIGHT = 72;
const LENGTH = 5;
const SCALE = 6;
const INK = [30, 41, 82] as const;

/** A number between the two, to a hundredth. */
const between = (low: number, high: number) => randomInt(low * 100, high * 100 + 1) / 100;

/** Tilts a sign a little and moves it to its place. */
function place(stroke: Stroke, index: number): Stroke {
  const angle = between(-0.3, 0.3);
  const x = 28 + index * 36 + between(-3, 3);
  const y = HEIGHT / 2 + between(-6, 6);
  const cos = Math.cos(angle) * SCALE;
  const sin = Math.sin(angle) * SCALE;
  return stroke.map(([px, py]) => [x + (px - 2) * cos - (py - 3) * sin, y + (px - 2) * sin + (py - 3) * cos]);
}

/** A thin wave from one side to the other. */
function wave(): Stroke {
  const y = between(15, HEIGHT - 15);
  const swing = between(5, 12);
  const phase = between(0, 6);
  const length = between(15, 30);
  return Array.from({ length: 41 }, (_, i) => [i * 5, y + swing * Math.sin(phase + (i * 5) / length)]);
}

const polyline = (thickness: number) => (stroke: Stroke) =>
  `<polyline points="${stroke.map((point) => point.map(Math.round)).join(' ')}" fill="none" stroke="rgb(${INK})" stroke-width="${thickness}"/>`;

/** An image that a person can read, as the address that an image view loads, and what stands in it. */
export function drawCaptcha() {
  const signs = Array.from({ length: LENGTH }, () => SIGNS[randomInt(SIGNS.length)]!);
  const text = signs.map(({ stroke }, index) => place(stroke, index));
  const noise = [wave(), wave(), wave()];
  const ink = paint(WIDTH, HEIGHT, text, 4);
  const thinInk = paint(WIDTH, HEIGHT, noise, 1);
  const image = png(WIDTH, HEIGHT, (pixel) => {
    const darkness = Math.max(ink[pixel]!, thinInk[pixel]! * 0.7);
    const [red, green, blue] = INK.map((part) => 255 - (255 - part) * darkness);
    return [red!, green!, blue!, 255];
  });
  return {
    answer: signs.map(({ sign }) => sign).join(''),
    png: `data:image/png;base64,${image.toString('base64')}`,
    svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${[
      ...text.map(polyline(4)),
      ...noise.map(polyline(1)),
    ].join('')}</svg>`,
  };
}
