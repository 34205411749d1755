/** Paints ground pictures that repeat without a seam. */
import sharp from 'sharp';
import { MathUtils } from '../../src/engine/core/maths';
import { channels } from '../model/paint';
import { mix } from '../model/solid';
import { chance } from './chance';
import type { Painting } from './plan';

const { smoothstep } = MathUtils;

/**
 * Width and height of the square picture in pixels. One stone takes size / count of them: with 7
 * stones a side, about 73.
 */
const size = 512;

/**
 * Grass is handed to sharp as SVG text and rasterised there. The floors come as bare RGB bytes,
 * which carry no header, so width, height and channels have to be told.
 */
export async function paintGround(painting: Painting): Promise<Buffer> {
  const picture =
    painting.kind === 'grass'
      ? sharp(Buffer.from(grass(painting.colours)))
      : sharp(paving(painting.count, painting.colours, cells[painting.kind]), {
          raw: { width: size, height: size, channels: 3 },
        });
  return picture.webp({ quality: 80 }).toBuffer();
}

/** Soft clouds of colour under many little strokes. */
function grass([dark, middle, light]: readonly [string, string, string]): string {
  const random = chance(11);
  const cloud = (id: string, colour: string) =>
    `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity=".34"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`;
  const shapes = [
    cloud('dark', dark),
    cloud('light', light),
    `<rect width="${size}" height="${size}" fill="${middle}"/>`,
  ];
  // Draws a shape again one picture width further on each side, so that what leaves on the right
  // comes back in on the left. With x = 500, y = 200 and a reach of 40, the copies at x = -12 and
  // x = 500 are kept and the other seven dropped. `reach` must be at least as far as the shape
  // extends, or a needed copy is missing and a seam shows.
  const wrapped = (x: number, y: number, reach: number, draw: (x: number, y: number) => string) => {
    for (const left of [x - size, x, x + size])
      for (const top of [y - size, y, y + size])
        if (Math.min(left, top) > -reach && Math.max(left, top) < size + reach) shapes.push(draw(left, top));
  };
  for (let i = 0; i < 46; i++) {
    const wide = (0.05 + random() * 0.09) * size;
    const fill = i % 2 ? 'dark' : 'light';
    wrapped(
      random() * size,
      random() * size,
      wide * 2,
      (x, y) => `<ellipse cx="${x}" cy="${y}" rx="${wide * 1.7}" ry="${wide * 1.3}" fill="url(#${fill})"/>`,
    );
  }
  for (let i = 0; i < 420; i++) {
    const high = (0.014 + random() * 0.02) * size;
    const lean = (random() - 0.5) * high;
    const fill = random() < 0.5 ? dark : light;
    const opacity = 0.25 + random() * 0.4;
    // Height, lean, colour and opacity are drawn before this call. Drawn inside the callback, they
    // would differ between the copies of one blade, and its two halves would not meet across the
    // border.
    wrapped(random() * size, random() * size, high * 2, (x, y) => {
      const blade = `M${x - high * 0.22} ${y} Q${x} ${y - high * 0.5} ${x + lean} ${y - high} Q${x + high * 0.2} ${y - high * 0.4} ${x + high * 0.22} ${y}Z`;
      return `<path d="${blade}" fill="${fill}" opacity="${opacity}"/>`;
    });
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">${shapes.join('')}</svg>`;
}

interface Cell {
  /**
   * Picks the tone of the stone. It goes through a Uint16Array, so it has to stay below 65536, and
   * it must be the same wherever the stone reappears across the border.
   */
  id: number;
  /** 0 at the gap between two stones, about 0.5 in the middle of one. */
  edge: number;
}
/**
 * The outer call lays out the floor once; the function it returns then runs for each of the 512 ×
 * 512 pixels.
 */
type Cells = (count: number) => (x: number, y: number) => Cell;

/** Each way to lay a floor; places and edges are counted in stones. */
const cells: Record<'stones' | 'slabs' | 'planks', Cells> = {
  stones(count) {
    const random = chance(7);
    // One point per grid square, with odd rows moved right by half a stone. The shares of random()
    // leave points some distance apart, so that no stone becomes a sliver.
    const points = Array.from({ length: count * count }, (_, i) => {
      const row = Math.floor(i / count);
      return [(i % count) + (row % 2) * 0.5 + 0.2 + random() * 0.55, row + 0.2 + random() * 0.6] as const;
    });
    // Distance on a ring of length `count`. With 7 stones, 0.2 and 6.9 are 0.3 apart, not 6.7. The
    // remainder is needed because points in odd rows can lie slightly beyond `count`.
    const apart = (a: number, b: number) => {
      const way = Math.abs(a - b) % count;
      return Math.min(way, count - way);
    };
    return (x, y) => {
      let [nearest, second, id] = [99, 99, 0];
      // Looks one column further to the left than to the right, because a point in an odd row can
      // lie up to 1.25 to the right of its column. Below a count of 4 the same point would be met
      // twice in a row and could count as its own neighbour, with an edge of 0.
      for (let row = Math.floor(y) - 1; row <= Math.floor(y) + 1; row++)
        for (let column = Math.floor(x) - 2; column <= Math.floor(x) + 1; column++) {
          const i = ((row + count) % count) * count + ((column + count) % count);
          const [across, down] = [apart(x, points[i]![0]), apart(y, points[i]![1])];
          const distance = Math.sqrt(across * across + down * down); // Math.hypot takes ten times as long
          // The old nearest moves to second place. Distances 0.9, 0.4, 0.6 end as nearest 0.4 and
          // second 0.6, an edge of 0.2; where both are equal lies the joint.
          if (distance < nearest) [nearest, second, id] = [distance, nearest, i];
          else second = Math.min(second, distance);
        }
      return { id, edge: second - nearest };
    };
  },
  /** In rows, but of different lengths. */
  slabs(count) {
    const random = chance(13);
    const perRow = Math.round(count * 0.8);
    // The lengths are scaled to add up to `count`, so each row closes on itself at the border. The
    // random start keeps the joints of neighbouring rows from lining up.
    const rows = Array.from({ length: count }, () => {
      const lengths = Array.from({ length: perRow }, () => 1 + random());
      const all = lengths.reduce((sum, length) => sum + length, 0);
      return { start: random() * count, lengths: lengths.map((length) => (length / all) * count) };
    });
    return (x, y) => {
      const row = Math.floor(y) % count;
      const { start, lengths } = rows[row]!;
      let along = (x + start) % count;
      let i = 0;
      // Takes off slab after slab until the rest lies within one: 2.6 along lengths 2 and 1.5 is
      // 0.6 into the second. Stopping at the last slab keeps rounding in the sum from running past
      // the array.
      while (i < perRow - 1 && along > lengths[i]!) along -= lengths[i++]!;
      const edge = Math.min(along, lengths[i]! - along, y % 1, 1 - (y % 1));
      return { id: row * count + i, edge: edge * 1.6 };
    };
  },
  // Two planks a row, each half the picture long, so a row repeats at the border. The remainder
  // scatters the ends: with count 8, row 1 is shifted by 5.92 and row 2 by 11.84, which is 3.84
  // after wrapping.
  planks: (count) => (x, y) => {
    const row = Math.floor(y);
    const long = count / 2;
    const shifted = (x + ((row * 37) % 11) * 0.37 * long) % count;
    const end = shifted % long;
    const edge = Math.min(y % 1, 1 - (y % 1), end, long - end);
    return { id: row * 2 + Math.floor(shifted / long), edge: edge * 2.4 };
  },
};

/** Stones of different tones, rounded and lit from the upper left. */
function paving(count: number, colours: readonly [string, string, string], lay: Cells): Buffer {
  const step = size / count;
  const cellAt = lay(count);
  const tones = Array.from({ length: count * count }, chance(3));
  const [light, dark, gap] = [channels(colours[0]), channels(colours[1]), channels(colours[2])];
  const height = new Float32Array(size * size);
  const owner = new Uint16Array(size * size);
  // Heights have to be complete before any pixel is coloured, since the slope below also reads
  // neighbours further right and down.
  for (let i = 0; i < height.length; i++) {
    const { id, edge } = cellAt((i % size) / step, Math.floor(i / size) / step);
    height[i] = smoothstep(edge, 0.04, 0.34);
    owner[i] = id;
  }
  const heightAt = (x: number, y: number) => height[((y + size) % size) * size + ((x + size) % size)]!;
  const pixels = Buffer.alloc(size * size * 3);
  for (let i = 0; i < height.length; i++) {
    const [x, y] = [i % size, Math.floor(i / size)];
    // Ground that rises towards the lower right is the upper left flank of a stone and gets
    // brighter; the opposite flank gets darker by the same rule, by at most 35 of 255.
    const slope = (heightAt(x + 3, y + 3) - heightAt(x - 3, y - 3)) * 35;
    const tone = tones[owner[i]! % tones.length]! * 0.75 + height[i]! * 0.25;
    const cover = smoothstep(height[i]!, 0.02, 0.3);
    for (let c = 0; c < 3; c++) {
      const value = mix(gap[c]!, mix(dark[c]!, light[c]!, tone), cover) + slope;
      // A Buffer keeps only the low eight bits, so without the limits a value of 260 would turn
      // into a nearly black 4.
      pixels[i * 3 + c] = Math.min(255, Math.max(0, value));
    }
  }
  return pixels;
}
