/** What bosses have brought to their terraces. */
import { run, tone } from '../../model/paint';
import { ball, both, box, cut, hoop, join, lathe, limb, move, turn } from '../../model/solid';
import { flat } from './flat';
import { beam, gold, leaves, piece, red, stoneRun, type Thing, wood } from './thing';

/**
 * Corners of an uneven round shape, at equal steps of angle in degrees. `to` itself is left out:
 * 16 corners over a full circle stand 22.5 degrees apart and end at 337.5, so the first corner
 * isn't doubled. Angle 0 points along z and grows towards x, which makes the triangles of `flat`
 * face up.
 */
const disc = (radius: number, from = 0, to = 360, corners = 16): [number, number][] =>
  Array.from({ length: corners }, (_, i) => {
    const angle = ((from + ((to - from) * i) / corners) * Math.PI) / 180;
    // The unevenness comes from the corner's number alone, so the same call gives the same shape
    // again and nothing is random. It stays within 13 percent of the radius; corner 0, for
    // example, lies at 1.05 times it. Since the radius is only a factor, the rim of 0.72 and the
    // middle of 0.6 in `pool` have matching outlines, and the rim keeps the same share of width
    // all around.
    const wobble = radius * (1 + 0.08 * Math.sin(i * 1.2) + 0.05 * Math.cos(i * 2.4));
    return [Math.sin(angle) * wobble, Math.cos(angle) * wobble];
  });

/** Water, ice or lava in a hollow of the floor. */
export const pool = (rim: string, middle: string, light: string): Thing =>
  flat([
    [rim, disc(0.72)],
    [middle, disc(0.6)],
    [light, disc(0.22).map(([x, z]) => [x - 0.2, z * 0.5 + 0.22])],
  ]);

/** As high as a house. */
export const toadstool = (cap: string, spots: string): Thing => ({
  block: 0.6,
  lamp: { at: [0, 1.5, 0], colour: cap, size: 3 },
  pieces: [
    piece(
      limb([
        [0, 0, 0, 0.42],
        [0.08, 1, 0, 0.26],
        [0, 2, 0, 0.3],
      ]),
      ['#d8b8a0', '#fff3e0'],
      90,
      0.09,
    ),
    piece(
      cut(ball([0, 1.95, 0], [1.35, 0.95, 1.35]), ball([0, 1.2, 0], [1.6, 0.85, 1.6]), 0.1),
      [tone(cap, 0.75), tone(cap, 1.2)],
      230,
      0.1,
      0.3,
    ),
    piece(
      join(
        0,
        ...[0, 72, 144, 216, 288].map((angle) => {
          // The five angles are 72 degrees apart and spread the spots evenly around the cap;
          // `Math.sin` and `Math.cos` need them in radians.
          const [sin, cos] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
          // At 0.85 from the middle the cap's surface is about 2.69 high. The spot's top is at
          // 2.74, so it shows as a low bump with its lower part sunk in the cap. A change to the
          // cap's size or height has to move the spots along.
          return ball([sin * 0.85, 2.62, cos * 0.85], [0.24, 0.12, 0.24]);
        }),
        ball([0, 2.87, 0], [0.28, 0.1, 0.28]),
      ),
      spots,
      150,
      0.07,
      0.3,
    ),
  ],
});

/**
 * Glowing parts sit inside others and depend on their sizes. The fridge's light strip spans y 1.74
 * to 1.84, between doors that end at 1.73 and begin at 1.86, and lies 0.04 behind their fronts.
 * The rod's ball reaches down to 3.56, below the tip at 3.6, so the two touch, and its lamp has
 * the same middle. The halves of the torii's top beam meet at x 0 with equal height and radius,
 * which hides the joint.
 */
export const keepsakes = {
  /** Its door never closes quite, and cold creeps out. */
  fridge: {
    block: [1.1, 0.8],
    lamp: { at: [0, 1.4, 0.9], colour: '#9fe8ff', size: 4 },
    pieces: [
      piece(box([0, 1.9, 0], [1.05, 1.85, 0.7], 0.2), ['#8fb8dc', '#f4fbff'], 90, 0.12),
      piece(box([0, 2.72, 0.72], [0.92, 0.86, 0.1], 0.1), ['#c8e4f8', '#ffffff'], 50, 0.09),
      piece(box([0, 0.95, 0.72], [0.92, 0.78, 0.1], 0.1), ['#a8d0f0', '#f0faff'], 50, 0.09),
      piece(box([0, 1.79, 0.68], [0.94, 0.05, 0.1], 0.01), '#7af0ff', 24, 0.06, 1),
      piece(
        join(
          0,
          beam([0.68, 2.1, 0.92], [0.68, 2.7, 0.92], 0.07),
          beam([0.68, 0.9, 0.92], [0.68, 1.5, 0.92], 0.07),
        ),
        '#4a7fb5',
        60,
        0.05,
      ),
      piece(
        join(
          0,
          ...[-0.8, -0.3, 0.25, 0.75].map((x, i) =>
            beam([x, 3.7, 0.72], [x, 3.3 - (i % 2) * 0.25, 0.78], 0.12, 0.01),
          ),
          box([0, 3.75, 0], [1.1, 0.12, 0.76], 0.1),
        ),
        ['#bfe8ff', '#ffffff'],
        140,
        0.07,
      ),
    ],
  },
  hay: {
    block: 0.8,
    pieces: [
      piece(
        leaves(0.2, ball([0, 0.5, 0], [0.9, 0.85, 0.85]), ball([0, 1.2, 0], [0.5, 0.6, 0.5])),
        ['#c08a3a', '#ffe08a'],
        170,
        0.1,
      ),
      piece(hoop([0.5, 0.82], [0.82, 0.92], 0.04), '#a8543a', 90, 0.07),
    ],
  },
  tomatoes: {
    block: 0.5,
    pieces: [
      piece(beam([0, 0, 0], [0, 2.1, 0], 0.06), wood, 20, 0.06),
      piece(
        leaves(0.15, ball([0, 0.6, 0], [0.5, 0.5, 0.45]), ball([0, 1.3, 0], [0.42, 0.5, 0.4])),
        ['#1f5a4a', '#6fc06a'],
        150,
        0.09,
      ),
      piece(
        join(
          0,
          ...[
            [0.4, 0.7, 0.3],
            [-0.42, 0.9, 0.25],
            [0.05, 1.15, 0.44],
            [0.35, 1.5, 0.1],
            [-0.3, 1.55, 0.25],
            [0.1, 0.45, 0.5],
          ].map(([x, y, z]) => ball([x!, y!, z!], 0.17)),
        ),
        ['#c81f3a', '#ff6a5a'],
        170,
        0.05,
        0.15,
      ),
    ],
  },
  cactus: {
    block: 0.5,
    pieces: [
      piece(
        join(
          0.06,
          beam([0, 0, 0], [0, 2.4, 0], 0.34, 0.3),
          limb([
            [0.2, 1.1, 0, 0.18],
            [0.75, 1.15, 0, 0.19],
            [0.8, 1.9, 0, 0.17],
          ]),
          limb([
            [-0.2, 0.8, 0, 0.16],
            [-0.68, 0.9, 0, 0.17],
            [-0.7, 1.4, 0, 0.15],
          ]),
        ),
        ['#2f7f5a', '#8fd86a'],
        230,
        0.08,
      ),
      piece(ball([0.05, 2.75, 0.05], [0.2, 0.16, 0.2]), ['#e84a8a', '#ffb0d0'], 50, 0.06, 0.2),
    ],
  },
  /** Two posts and two beams: here begins what belongs to somebody. */
  torii: {
    block: [2.2, 0.5],
    pieces: [
      piece(
        join(
          0,
          both(beam([1.65, 0, 0], [1.5, 3.4, 0], 0.2, 0.17)),
          box([0, 2.75, 0], [1.95, 0.13, 0.13], 0.03),
        ),
        run(red, 0.4),
        150,
        0.08,
      ),
      piece(
        join(
          0,
          ...[-1, 1].map((side) =>
            limb([
              [0, 3.45, 0, 0.2],
              [side * 1.3, 3.48, 0, 0.2],
              [side * 2.5, 3.78, 0, 0.17],
            ]),
          ),
        ),
        ['#3a2440', '#6a4a70'],
        130,
        0.08,
      ),
      piece(box([0, 3.1, 0.1], [0.26, 0.26, 0.06], 0.02), gold, 24, 0.06, 0.2),
    ],
  },
  /** Thunder likes it. */
  rod: {
    block: 0.6,
    lamp: { at: [0, 3.9, 0], colour: '#ffe14d', size: 3 },
    pieces: [
      piece(
        lathe(
          [
            [0, 0],
            [0.6, 0],
            [0.5, 0.3],
            [0.2, 0.5],
            [0.12, 3.6],
            [0, 3.6],
          ],
          0.03,
        ),
        ['#4a4870', '#a8a4d8'],
        140,
        0.08,
      ),
      piece(
        join(0, ...[1.2, 1.9, 2.6].map((y) => hoop([0.1, 0.34], [y, y + 0.1], 0.03))),
        '#d88a3a',
        170,
        0.06,
      ),
      piece(ball([0, 3.9, 0], 0.34), ['#ffc81f', '#fff8c0'], 70, 0.08, 1),
    ],
  },
  /** A shell that one could sleep in. */
  shell: {
    block: 0.7,
    pieces: [
      piece(
        {
          lo: [-0.85, -0.05, -0.4],
          hi: [0.85, 1.35, 0.5],
          d(x, y, z) {
            // The angle is 0 straight up and grows to both sides, seen from a point 0.1 below the
            // origin. Between `lo` and `hi` y + 0.1 stays above zero, so the angle keeps within 90
            // degrees either way and never meets the jump of `atan2` at the bottom.
            const angle = Math.atan2(x, y + 0.1);
            // How far the shell reaches in this direction. The first factor makes ribs of 6
            // percent, about 33 degrees apart with one in the middle; the second narrows the sides
            // by up to a quarter. Straight up that gives 1.2 * 1.06 = 1.272, at 90 degrees 1.2 *
            // 0.75 = 0.9. Both factors are even in the angle, so the halves mirror each other.
            const reach = 1.2 * (1 + 0.06 * Math.cos(angle * 11)) * (1 - 0.25 * Math.abs(Math.sin(angle)));
            // Each point is measured against a flattened ball of its own reach, so the surface
            // lies where both agree, such as at y 1.272 straight up. The ribs make the value
            // change faster than the true distance, which the factor 0.7 counters.
            return ball([0, 0, 0.05], [reach, reach, 0.36]).d(x, y, z) * 0.7;
          },
        },
        ['#e87a9a', '#ffe8dc'],
        240,
        0.06,
      ),
      piece(ball([0, 0.22, 0.5], 0.19), '#ffffff', 50, 0.05, 0.4),
    ],
  },
  /** Rock that is still warm inside. */
  vent: {
    block: 0.8,
    lamp: { at: [0, 1.25, 0], colour: '#ff6a2a', size: 3.6, fire: true },
    pieces: [
      piece(
        cut(
          lathe(
            [
              [0, 0],
              [0.95, 0],
              [0.6, 0.7],
              [0.42, 1.2],
              [0, 1.2],
            ],
            0.06,
          ),
          ball([0, 1.3, 0], [0.32, 0.35, 0.32]),
          0.08,
        ),
        ['#3a2438', '#8a5a68'],
        150,
        0.09,
      ),
      piece(ball([0, 1.08, 0], [0.3, 0.07, 0.3]), ['#ff6a2a', '#ffe27a'], 40, 0.06, 1),
    ],
  },
  snowman: {
    block: 0.6,
    pieces: [
      piece(
        join(0.08, ball([0, 0.5, 0], [0.62, 0.55, 0.62]), ball([0, 1.25, 0], 0.44), ball([0, 1.85, 0], 0.32)),
        ['#a8c8f0', '#ffffff'],
        220,
        0.08,
      ),
      piece(
        join(
          0,
          both(ball([0.12, 1.93, 0.28], 0.045)),
          ball([0, 1.35, 0.43], 0.05),
          ball([0, 1.1, 0.43], 0.05),
        ),
        '#2a2040',
        70,
        0.03,
      ),
      piece(beam([0, 1.85, 0.3], [0.05, 1.82, 0.62], 0.07, 0.01), '#ff8a2a', 24, 0.04),
      piece(move(turn(hoop([0.2, 0.4], [-0.08, 0.08], 0.04), [6, 0, 0]), [0, 1.58, 0]), red, 100, 0.06),
    ],
  },
  menhir: {
    block: 0.7,
    pieces: [
      piece(turn(box([0, 1.5, 0], [0.55, 1.7, 0.42], 0.18), [0, 0, 5]), stoneRun, 80, 0.12),
      piece(
        move(
          join(
            0,
            turn(hoop([0.14, 0.21], [-0.1, 0.1]), [90, 0, 0]),
            box([0, -0.45, 0], [0.035, 0.26, 0.1], 0.01),
          ),
          [-0.15, 2.2, 0.38],
        ),
        '#5af0ff',
        130,
        0.045,
        1,
      ),
    ],
  },
} satisfies Record<string, Thing>;
