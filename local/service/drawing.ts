/*
 * Turns strokes into PNG images without a drawing library. Strokes are lists of points, and the
 * coverage of a single pixel follows from its distance to the nearest segment. The PNG writer asks
 * a callback for the colour at each point, and that is where coverage can be used.
 */
import { crc32, deflateSync } from 'node:zlib';

type Point = [x: number, y: number];
export type Stroke = Point[];

/** A stroke through the points of a grid, each written as two digits: "00 40" leads from the corner to the right. */
export const line = (points: string): Stroke => points.split(' ').map((point) => [Number(point[0]), Number(point[1])]);

/**
 * The 33 points make 32 segments; the last falls on the first and closes the circle.
 */
export const ring = (x: number, y: number, radius: number): Stroke =>
  Array.from({ length: 33 }, (_, step) => {
    const angle = (step / 16) * Math.PI;
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
  });

function distance([x, y]: Point, [ax, ay]: Point, [bx, by]: Point) {
  const [dx, dy] = [bx - ax, by - ay];
  // Clamping to 0..1 keeps the nearest point within the segment. When both ends coincide, "|| 1"
  // avoids dividing by zero.
  const along = Math.max(0, Math.min(1, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1)));
  return Math.hypot(x - ax - along * dx, y - ay - along * dy);
}

/** How much of a pixel the strokes cover. */
export function coverage(strokes: Stroke[], pixel: Point, thickness: number) {
  let nearest = Number.POSITIVE_INFINITY;
  for (const stroke of strokes) {
    for (let i = 1; i < stroke.length; i++) nearest = Math.min(nearest, distance(pixel, stroke[i - 1]!, stroke[i]!));
  }
  // The half pixel softens the edge: at thickness 4, a distance of 1.5 gives 1, 2 gives 0.5 and
  // 2.5 gives 0. Without segments the distance stays infinite and the result is 0.
  return Math.max(0, Math.min(1, thickness / 2 + 0.5 - nearest));
}

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  // The length counts the data alone, whereas the checksum covers the type as well.
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, check]);
}

type Colour = [red: number, green: number, blue: number, opacity: number];

export function png(width: number, height: number, colourAt: (pixel: Point) => Colour): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Eight bits for each of red, green, blue and opacity.
  header.set([8, 6], 8);
  const rows = Array.from({ length: height }, (_, y) => [
    0,
    ...Array.from({ length: width }, (_, x) => colourAt([x, y])).flat(),
  ]);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.from(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
