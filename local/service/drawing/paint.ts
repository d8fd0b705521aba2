/*
 * Paints strokes into a mask of ink and writes pixels as a PNG image. The mask has one value from
 * 0 to 1 for each pixel, and the PNG callback gets the same row-by-row index, so callers can look
 * up masks directly. For that, the mask and the image must have the same width and height.
 */
import { crc32, deflateSync } from 'node:zlib';

export type Point = [x: number, y: number];
export type Stroke = Point[];

/** A stroke through the points of a grid, each written as two digits: "00 40" leads from the corner to the right. */
export const line = (points: string): Stroke => points.split(' ').map((point) => [Number(point[0]), Number(point[1])]);

export const ring = (x: number, y: number, radius: number): Stroke =>
  Array.from({ length: 33 }, (_, step) => {
    const angle = (step / 16) * Math.PI;
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
  });

function distance([x, y]: Point, [ax, ay]: Point, [bx, by]: Point) {
  const dx = bx - ax;
  const dy = by - ay;
  // The share of the way from a to b at which the point lies nearest, held within the segment. For
  // a dot both differences are 0, and "|| 1" prevents a division by zero.
  const along = Math.max(0, Math.min(1, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1)));
  return Math.sqrt((x - ax - along * dx) ** 2 + (y - ay - along * dy) ** 2);
}

/** How much of each pixel the strokes cover, row by row. */
export function paint(width: number, height: number, strokes: Stroke[], thickness: number): Float32Array {
  const ink = new Float32Array(width * height);
  const reach = thickness / 2 + 0.5;
  // Limits the work to pixels that a segment can touch: from 10 to 20 with a reach of 2.5, the
  // loop runs from 7 to 23. The image's edges cut off the rest.
  const span = (from: number, to: number, end: number) =>
    [Math.max(0, Math.floor(Math.min(from, to) - reach)), Math.min(end, Math.max(from, to) + reach + 1)] as const;
  for (const stroke of strokes) {
    for (const [index, to] of stroke.entries()) {
      // The first point is joined to itself, so a stroke of a single point still leaves a dot.
      const from = stroke[Math.max(0, index - 1)]!;
      const [left, right] = span(from[0], to[0], width);
      const [top, bottom] = span(from[1], to[1], height);
      for (let y = top; y < bottom; y++) {
        for (let x = left; x < right; x++) {
          const at = y * width + x;
          // Taking the maximum keeps crossing strokes from adding up beyond 1, and drops the
          // negative values of pixels out of reach.
          ink[at] = Math.max(ink[at]!, Math.min(1, reach - distance([x, y], from, to)));
        }
      }
    }
  }
  return ink;
}

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data]);
  const length = Buffer.alloc(4);
  const check = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, check]);
}

type Colour = [red: number, green: number, blue: number, opacity: number];

export function png(width: number, height: number, colourAt: (pixel: number) => Colour): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Eight bits for each of red, green, blue and opacity.
  header.set([8, 6], 8);
  // Each row starts with a filter byte, which Buffer.alloc leaves at 0 for "no filter". At width
  // 96 a row has 385 bytes, and pixel 2 of row 1 starts at 385 + 1 + 8 = 394.
  const rowLength = 1 + width * 4;
  const pixels = Buffer.alloc(rowLength * height);
  for (let y = 0; y < height; y++) {
    // Storing into bytes drops fractions, so 146.5 is written as 146.
    for (let x = 0; x < width; x++) pixels.set(colourAt(y * width + x), y * rowLength + 1 + x * 4);
  }
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(pixels)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
