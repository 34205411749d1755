/** The white pictures from which all particle effects are made; colour, size and motion come from an effect's rows. */
import { type Sprite, sprites } from '../../../src/engine/scene/quads';
import { ink } from '../colours';
import { layers, type Picture, picture, put } from '../picture';
import { circle, corners, halo } from '../shapes';

/**
 * Builds one sheet of sprites when the module loads. Every drawing is SVG text for a square of
 * 128, whose centre is this 64 in both directions; the helpers below return such text and the last
 * statement lays the drawings out in cells. The place of a sprite follows the order of the
 * engine's `sprites`, not the order in `drawings`, so entries there may be moved freely.
 */
const middle = 64;
/**
 * Stops are pairs of distance and opacity, where distance 1 is the rim at `reach`.
 */
const soft = (reach: number, stops: readonly (readonly [number, number])[]) => {
  const light = halo('#fff', stops);
  return light.def + circle(middle, middle, reach, light.fill);
};
/**
 * Angles are in radians from the right and grow clockwise, because y points down: a quarter turn
 * with reach 10 gives 64, 74.
 */
const point = (angle: number, reach: number): [number, number] => [
  middle + Math.cos(angle) * reach,
  middle + Math.sin(angle) * reach,
];

/** Thin beams around the middle, long and short in turn. */
const beams = (count: number, long: number, short: number, width: number) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i * 2 * Math.PI) / count;
    // Half the angle of a beam's foot. For 16 beams of width 1.1 it is about 0.07, while
    // neighbours stand about 0.39 apart, so gaps remain between them.
    const half = (width * Math.PI) / count / 3;
    // Odd beams are the short ones, so the count must be even; with an odd count the first and the
    // last beam would be two long neighbours.
    const beam = [point(angle - half, 9), point(angle, i % 2 ? short : long), point(angle + half, 9)];
    return `<polygon points="${corners(beam)}" fill="#fff"/>`;
  }).join('');

const path = (d: string, opacity = 1) => `<path d="${d}" fill="#fff" opacity="${opacity}"/>`;
/**
 * The stroke lies half on either side of `reach`: 55 with width 5 covers 52.5 to 57.5.
 */
const hoop = (reach: number, width: number, opacity = 1) =>
  circle(middle, middle, reach, 'none', `stroke="#fff" stroke-width="${width}" opacity="${opacity}"`);
/**
 * All corners are 50 from the centre, so the triangle stays centred when turned, and a second one
 * at 60 degrees makes a six-pointed star.
 */
const triangle = (turn: number) =>
  `<polygon points="64,14 107.3,89 20.7,89" fill="none" stroke="#fff" stroke-width="3" transform="rotate(${turn} 64 64)"/>`;

/** A crescent between two arcs, thick in its middle and pointed at both ends. */
const crescent = (depth: number, opacity: number) =>
  path(`M8 96 A66 66 0 0 1 120 50 A${depth} ${depth} 0 0 0 8 96Z`, opacity);

/** Broken ground, seen from above: crooked lines that get thinner outwards. */
const cracks =
  circle(middle, middle, 15, '#fff') +
  Array.from({ length: 7 }, (_, i) => {
    const angle = (i * 2 * Math.PI) / 7 + (i % 2) * 0.2;
    const long = i % 2 ? 48 : 62;
    // Both bends swing to the same side, by 0.12 and 0.44, which makes the line crooked instead of
    // a straight spike.
    const bend = (side: number) => point(angle + 0.28 + side * 0.16, long * 0.55);
    // The wide foot at 12 is hidden under the middle disc of radius 15.
    const line = [point(angle - 0.5, 12), bend(-1), point(angle, long), bend(1), point(angle + 0.5, 12)];
    return `<polygon points="${corners(line)}" fill="#fff"/>`;
  }).join('');

/**
 * The record type demands a drawing for every sprite name. In `slash` a larger depth gives a
 * flatter inner arc and so a thicker crescent; the three go from thick and faint to thin and
 * solid.
 */
const drawings: Record<Sprite, string> = {
  glow: soft(64, [
    [0, 1],
    [0.2, 0.78],
    [0.45, 0.34],
    [0.72, 0.09],
    [1, 0],
  ]),
  spark:
    soft(30, [
      [0, 1],
      [0.35, 0.55],
      [1, 0],
    ]) + beams(4, 62, 62, 0.5),
  burst:
    soft(56, [
      [0, 1],
      [0.35, 0.6],
      [1, 0],
    ]) + beams(16, 62, 38, 1.1),
  star: `<path d="M64 10 L79 46 L118 49 L88 75 L98 113 L64 92 L30 113 L40 75 L10 49 L49 46Z" fill="#fff" stroke="#fff" stroke-width="8" stroke-linejoin="round"/>`,
  ring: hoop(55, 5) + hoop(47, 12, 0.3) + hoop(37, 8, 0.1),
  puff: `${[
    [44, 72, 28],
    [82, 74, 30],
    [62, 46, 30],
    [64, 78, 34],
  ]
    .map(([x, y, r]) => circle(x!, y!, r!, '#fff'))
    .join(
      '',
    )}<path d="M36 88 Q64 112 96 86" fill="none" stroke="#b9b0e0" stroke-width="8" stroke-linecap="round" opacity=".55"/>`,
  slash: crescent(200, 0.3) + crescent(120, 0.5) + crescent(90, 1),
  flame:
    path('M64 6 Q96 46 98 78 Q98 118 64 120 Q30 118 30 80 Q32 60 46 46 Q50 62 58 62 Q70 40 64 6Z', 0.7) +
    path('M64 58 Q82 78 82 94 Q82 114 64 114 Q46 114 46 94 Q48 82 56 76 Q62 82 64 58Z'),
  leaf: `${path('M20 108 Q8 40 104 16 Q116 92 52 104 L28 112Z')}<path d="M26 106 Q58 70 92 32" fill="none" stroke="#8f86b0" stroke-width="5" opacity=".5"/>`,
  bolt: `<path d="M74 6 L32 70 H58 L46 122 L98 52 H68Z" fill="#fff" stroke="#fff" stroke-width="5" stroke-linejoin="round"/>`,
  circle:
    hoop(59, 4) +
    hoop(50, 2.5) +
    hoop(24, 2.5) +
    triangle(0) +
    triangle(60) +
    Array.from({ length: 6 }, (_, i) =>
      circle(...point((i * Math.PI) / 3 + Math.PI / 6, 54.5), 4.5, '#fff'),
    ).join(''),
  skull: `${path('M64 12 Q112 12 112 62 Q112 82 94 88 V108 H34 V88 Q16 82 16 62 Q16 12 64 12Z')}${circle(44, 62, 13, ink)}${circle(84, 62, 13, ink)}<path d="M64 74 l-6 12 h12z M50 96 v12 M64 96 v12 M78 96 v12" fill="${ink}" stroke="${ink}" stroke-width="3"/>`,
  heart: path('M64 114 C4 70 4 18 40 16 Q57 16 64 36 Q71 16 88 16 C124 18 124 70 64 114Z'),
  cross: `<path d="M64 22 V106 M22 64 H106" stroke="#fff" stroke-width="34" stroke-linecap="round"/>`,
  shard: `${path('M64 4 L92 46 L64 124 L36 46Z')}<path d="M64 4 L92 46 L64 124 L70 50Z" fill="#b9b0e0" opacity=".7"/>`,
  crack: cracks,
  disc: circle(middle, middle, 60, '#fff'),
};

/**
 * Must stay twice `middle`. A drawing is shrunk from 128 to 120 to leave the margin: sprite 5
 * starts at 132, 132.
 */
const cell = 128;
/** Keeps the coarser copies of the sheet, which the graphics card makes, from mixing neighbours. */
const margin = 4;
/** Four in a row, in the order that the engine knows. */
export const particles: Picture = layers(
  cell * 4,
  cell * Math.ceil(sprites.length / 4),
  ...sprites.map((name, i) =>
    put(
      picture(cell, cell, drawings[name]),
      (i % 4) * cell + margin,
      Math.floor(i / 4) * cell + margin,
      cell - margin * 2,
    ),
  ),
);
