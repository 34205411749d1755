/** Walls, gates and houses of a haunted village. */
import { run, tone } from '../../model/paint';
import { ball, both, box, cut, hoop, join, lathe, limb, move, type Solid, turn } from '../../model/solid';
import {
  beam,
  gold,
  lantern,
  piece,
  plaster,
  red,
  ridges,
  roof,
  stone,
  stoneRun,
  type Thing,
  tile,
  wood,
} from './thing';

/** Rows of round tiles on both sides of a wall's top. */
const tiledRidge: Solid = {
  lo: [-2.02, 1.55, -0.52],
  hi: [2.02, 2.2, 0.52],
  // Gives a signed value that is negative inside the tiles, zero on their surface and positive
  // outside. The solid is the overlap of four conditions: below the top, above an underside that
  // follows the same wave, within the length and within the depth. A point on the ridge line shows
  // it: at x 0, y 2.1, z 0 the top is 2.155, the four terms are -0.055, -0.185, -2.02 and -0.5,
  // and the largest, -0.055, becomes -0.0385 after scaling.
  d(x, y, z) {
    // Height of the tiles over a point of the floor. The absolute value of z makes two mirrored
    // slopes that fall by 0.34 from the ridge to the eaves at z 0.5. The cosine repeats every 0.5
    // units of x, so each wave is one row of tiles, 0.055 up and down. Exactly eight waves fit the
    // wall's 4 units and a crest falls on both ends, so walls set 4 units apart carry the pattern
    // on without a break; another wave length has to divide 4 as well.
    const top = 2.1 - Math.abs(z) * 0.68 + 0.055 * Math.cos(x * Math.PI * 4);
    // Taking the largest term intersects the limits, and 0.24 is the upright thickness of the tile
    // layer. The factor 0.7 makes up for the slopes: the wave rises by up to 0.055 * 4 * pi = 0.69
    // per unit of x and the roof by 0.68 per unit of z, so the raw value can change by about 1.39
    // per unit of way and would overstate the distance to the surface. Times 0.7 that is about
    // 0.98, just under one. A steeper slope or higher waves need a smaller factor.
    return Math.max(y - top, top - 0.24 - y, Math.abs(x) - 2.02, Math.abs(z) - 0.5) * 0.7;
  },
};

/**
 * Boxes take a middle and half sizes, so several foot slabs, such as the wall's 0.25 - 0.27, end
 * 0.02 under the floor and leave no gap. A roof and its ridges share their first four numbers and
 * must change together; the bell's ridges just sit 0.04 higher. The well's water has radius 0.62
 * in a hollow of 0.6, so its rim is hidden in the stone. The stall's strips lie 0.54 apart, twice
 * their half width, and are tilted before they are lifted, because a tilt after the lift would
 * also swing them sideways.
 */
export const buildings = {
  wall: {
    block: [2, 0.35],
    pieces: [
      piece(box([0, 0.25, 0], [2.02, 0.27, 0.3], 0.05), run(stone, 0.2), 30, 0.12),
      piece(box([0, 1.05, 0], [2, 0.65, 0.2], 0.03), [tone(plaster, 0.72), plaster], 24, 0.12),
      piece(tiledRidge, run(tile, 0.4), 320, 0.07),
      piece(beam([-2, 2.1, 0], [2, 2.1, 0], 0.12), tone(tile, 0.7), 36, 0.07),
    ],
  },
  pillar: {
    block: 0.4,
    pieces: [
      piece(box([0, 0.2, 0], [0.4, 0.22, 0.4], 0.06), stoneRun, 36, 0.08),
      piece(box([0, 1.3, 0], [0.28, 1.1, 0.28], 0.05), stoneRun, 36, 0.08),
      piece(
        join(0.06, box([0, 2.48, 0], [0.44, 0.12, 0.44], 0.06), ball([0, 2.68, 0], [0.24, 0.2, 0.24])),
        run(tile, 0.4),
        90,
        0.07,
      ),
    ],
  },
  /** Low, for the side of a map where a wall would hide whoever stands behind it. */
  rail: {
    block: [2, 0.3],
    pieces: [
      piece(box([0, 0.12, 0], [2.02, 0.14, 0.28], 0.05), run(stone, 0.2), 30, 0.1),
      piece(
        join(
          0.03,
          ...[-1.5, -0.5, 0.5, 1.5].map((x) =>
            limb([
              [x, 0.2, 0, 0.12],
              [x, 0.45, 0, 0.19],
              [x, 0.72, 0, 0.1],
            ]),
          ),
        ),
        stoneRun,
        120,
        0.07,
      ),
      piece(box([0, 0.82, 0], [2, 0.1, 0.2], 0.06), tone(stone, 1.15), 30, 0.08),
    ],
  },
  gate: {
    block: [2.4, 0.5],
    lamp: { at: [0, 2.35, 0.3], colour: '#ff9a4a', size: 3 },
    pieces: [
      piece(both(beam([1.9, 0, 0], [1.9, 3.6, 0], 0.24, 0.2)), run(red, 0.3), 130, 0.09),
      piece(both(box([1.9, 0.2, 0], [0.38, 0.2, 0.38], 0.1)), stoneRun, 70, 0.09),
      piece(
        join(0, box([0, 3.05, 0], [2.5, 0.16, 0.16], 0.04), box([0, 3.6, 0], [2.2, 0.12, 0.13], 0.04)),
        run(red, 0.2),
        70,
        0.09,
      ),
      piece(box([0, 3.3, 0.16], [0.62, 0.26, 0.06], 0.03), gold, 36, 0.06, 0.3),
      piece(move(roof(2.9, 0.9, 0.75, 0.5), [0, 3.75, 0]), run(tile, 0.45), 620, 0.08),
      piece(move(ridges(2.9, 0.9, 0.75, 0.5, 0.11), [0, 3.75, 0]), gold, 220, 0.06),
      ...lantern([0, 2.35, 0], '#ff5a2f', 0.34),
    ],
  },
  shrine: {
    block: [3.2, 2.6],
    lamp: { at: [0, 1.3, 2.5], colour: '#ffb85a', size: 5 },
    pieces: [
      piece(box([0, 0.25, 0.1], [3.2, 0.27, 2.5], 0.06), run(stone, 0.2), 40, 0.16),
      piece(box([0, 1.6, 0], [2.5, 1.2, 1.7], 0.05), [tone(plaster, 0.7), plaster], 30, 0.16),
      piece(
        join(
          0,
          ...[-2.55, -0.95, 0.95, 2.55].map((x) => beam([x, 0.4, 1.85], [x, 2.7, 1.85], 0.16)),
          box([0, 2.72, 1.85], [2.8, 0.14, 0.16], 0.03),
        ),
        run(red, 0.3),
        240,
        0.1,
      ),
      piece(box([0, 1.4, 1.72], [0.75, 0.95, 0.05], 0.03), ['#ff9a3d', '#ffe9a0'], 30, 0.08, 0.85),
      piece(
        join(
          0,
          box([0, 1.4, 1.78], [0.05, 0.95, 0.03], 0.01),
          ...[0.9, 1.4, 1.9].map((y) => box([0, y, 1.78], [0.75, 0.045, 0.03], 0.01)),
          both(box([0.78, 1.4, 1.78], [0.07, 1, 0.05], 0.01)),
        ),
        run(wood),
        130,
        0.06,
      ),
      piece(both(box([1.75, 1.6, 1.72], [0.42, 0.42, 0.04], 0.02)), ['#ff9a3d', '#ffe9a0'], 50, 0.07, 0.8),
      piece(move(roof(3.6, 2.9, 1.5, 0.7), [0, 2.85, 0]), run(tile, 0.5), 1300, 0.11),
      piece(move(ridges(3.6, 2.9, 1.5, 0.7, 0.15), [0, 2.85, 0]), gold, 320, 0.08),
    ],
  },
  well: {
    block: 1,
    lamp: { at: [0, 0.8, 0], colour: '#6affc8', size: 2.6 },
    pieces: [
      piece(
        cut(
          lathe(
            [
              [0, 0],
              [0.88, 0],
              [0.85, 0.75],
              [0, 0.75],
            ],
            0.05,
          ),
          hoop([0, 0.6], [0.35, 1]),
        ),
        stoneRun,
        240,
        0.08,
      ),
      piece(hoop([0, 0.62], [0.5, 0.56]), '#7affd0', 36, 0.07, 1),
      piece(
        join(0, both(box([0.8, 1.2, 0], [0.07, 0.8, 0.07], 0.02)), beam([-0.8, 1.6, 0], [0.8, 1.6, 0], 0.06)),
        run(wood, 0.3),
        100,
        0.06,
      ),
      piece(move(roof(1.15, 0.75, 0.5, 0.2), [0, 1.95, 0]), run(tile, 0.4), 280, 0.07),
      piece(move(ridges(1.15, 0.75, 0.5, 0.2, 0.07), [0, 1.95, 0]), gold, 130, 0.05),
    ],
  },
  /** A market stall, closed for the night. */
  stall: {
    block: [1.3, 0.8],
    lamp: { at: [-0.9, 1.35, 0.75], colour: '#ff9a4a', size: 2 },
    pieces: [
      piece(
        join(
          0,
          box([0, 0.45, 0.1], [1.2, 0.4, 0.5], 0.04),
          ...[-1.15, 1.15].flatMap((x) => [-0.6, 0.6].map((z) => beam([x, 0, z], [x, 1.8, z], 0.06))),
        ),
        run(wood, 0.35),
        220,
        0.06,
      ),
      ...[0, 1, 2, 3, 4]
        .map((i) =>
          piece(
            turn(box([-1.08 + i * 0.54, 0, 0], [0.27, 0.05, 0.95], 0.03), [16, 0, 0]),
            i % 2 ? '#f3e6ff' : '#c7364a',
            28,
            0.06,
          ),
        )
        .map((strip) => ({ ...strip, solid: move(strip.solid, [0, 1.95, 0]) })),
      piece(
        join(0, ball([-0.6, 0.95, 0.15], 0.18), ball([-0.2, 0.93, 0.1], 0.16), ball([0.15, 0.95, 0.2], 0.18)),
        run('#ff8f2a', 0.3),
        110,
        0.05,
      ),
      piece(ball([0.7, 1, 0.1], [0.17, 0.22, 0.17]), run('#3f8f9f', 0.4), 50, 0.05),
      ...lantern([-0.9, 1.35, 0.75], '#ff5a2f', 0.18),
    ],
  },
  bell: {
    block: [1.2, 0.7],
    pieces: [
      piece(box([0, 0.1, 0], [1.3, 0.12, 0.8], 0.04), stoneRun, 30, 0.1),
      piece(
        join(0, both(beam([1, 0.1, 0], [0.85, 2.2, 0], 0.11)), box([0, 2.15, 0], [1.25, 0.1, 0.12], 0.04)),
        run(red, 0.3),
        130,
        0.07,
      ),
      piece(
        lathe(
          [
            [0, 0.75],
            [0.52, 0.75],
            [0.42, 1.2],
            [0.36, 1.6],
            [0.2, 1.8],
            [0, 1.82],
          ],
          0.03,
        ),
        run('#8fae6a', 0.45),
        200,
        0.06,
      ),
      piece(move(roof(1.5, 0.8, 0.5, 0.25, 0), [0, 2.3, 0]), run(tile, 0.45), 200, 0.07),
      piece(move(ridges(1.5, 0.8, 0.5, 0.25, 0.07), [0, 2.34, 0]), gold, 130, 0.05),
    ],
  },
  arch: {
    block: [1.9, 0.4],
    pieces: [
      piece(
        cut(
          join(
            0.05,
            box([-1.5, 1.3, 0], [0.4, 1.35, 0.35], 0.08),
            box([1.5, 0.75, 0], [0.4, 0.8, 0.35], 0.08),
            limb([
              [-1.5, 2.5, 0, 0.33],
              [-1, 3, 0, 0.31],
              [-0.2, 3.2, 0, 0.28],
            ]),
          ),
          ball([1.7, 1.75, 0.2], 0.45),
          0.1,
        ),
        [tone(stone, 0.65), tone(stone, 1.1)],
        260,
        0.09,
      ),
      piece(
        join(0.05, box([0.5, 0.15, 0.5], [0.4, 0.22, 0.3], 0.1), ball([-0.5, 0.1, 0.5], 0.26)),
        stoneRun,
        80,
        0.08,
      ),
    ],
  },
} satisfies Record<string, Thing>;
