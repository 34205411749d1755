/** What hangs on the back. */

import { type Paint, run } from '../paint';
import type { Rig } from '../rig';
import {
  above,
  ball,
  below,
  both,
  box,
  common,
  cut,
  join,
  lathe,
  limb,
  move,
  plate,
  type Solid,
  size,
  swell,
  turn,
} from '../solid';
import { gown, sheetBones } from './bodies';
import type { Shape } from './shape';

/**
 * Each entry takes the rig, a main colour and a trim colour. Its shapes name their bones
 * themselves, because some parts swing on the cape bones while others sit firmly on the chest.
 */
export const capes = {
  cape: (r, c, trim) => {
    const w = r.build.wide;
    const low = 0.14;
    // Profile of a thin wall, spun around the upright axis; o would thicken it on both sides. With
    // o = 0 and w = 1 it spans 0.17 to 0.205 at the neck and 0.385 to 0.42 at the hem. The last
    // scaling makes it shallower from front to back.
    const wall = (o: number) =>
      size(
        lathe(
          [
            [0.17 * w - o, r.neck - 0.01],
            [0.17 * w + 0.035 + o, r.neck - 0.01],
            [0.42 * w + o, low],
            [0.42 * w - 0.035 - o, low],
          ],
          0.012,
        ),
        [1, 1, 0.86],
      );
    // The box takes away what lies in front of z = 0.02 (0.52 - 0.5), so the cape is open at the
    // front. The voxel of 0.018 is about half the thickness of the wall. The collar is a separate
    // shape because it has its own colour and follows the chest alone.
    return [
      {
        solid: cut(wall(0), box([0, 0.4, 0.52], [0.9, 0.9, 0.5], 0.02), 0.03),
        colour: run(c, 0.35),
        bones: ['Cape1', 'Cape2', 'Chest'],
        triangles: 700,
        voxel: 0.018,
      },
      {
        solid: cut(
          size(
            lathe(
              [
                [0.12 * w, r.neck - 0.03],
                [0.21 * w, r.neck - 0.05],
                [0.19 * w, r.neck + 0.025],
                [0.1 * w, r.neck + 0.03],
              ],
              0.015,
            ),
            [1, 1, 0.95],
          ),
          below(0),
        ),
        colour: trim,
        bones: ['Chest'],
        triangles: 260,
      },
    ];
  },
  /** Lies on the back of a ghost's sheet and moves with it; fur runs all around, under the chin too. */
  mantle: (r, c, trim) => {
    // Built from the very solid that the ghost wears, so the mantle keeps an even distance from
    // the sheet, waves included.
    const cloth = gown(r);
    // Swells the sheet, keeps the part within the given region and drops what is below the ground.
    // The thickness decides which piece lies on top: the fur at 0.08 to 0.09 covers the edges of
    // the cloak at 0.045. Using the sheet's own bones keeps the sheet from poking through when it
    // moves.
    const piece = (thick: number, within: Solid, colour: Paint, triangles: number): Shape => ({
      solid: common(common(swell(cloth, thick), within), above(0)),
      colour,
      bones: sheetBones,
      triangles,
    });
    // who sees it fly up looks under the cloth: there is no fur from side to side
    const under: Solid = { ...cloth, d: (x, y, z) => cloth.d(x, Math.max(y, 0.4), z) + 0.03 };
    // The upper edge shared by the cloak, the side fur and the collar.
    const top = r.neck + 0.06;
    // A slab 0.15 high that cuts a ring out of the swollen sheet. It is tilted before it is moved
    // up, so it turns about its own centre.
    const collar = move(turn(box([0, 0, 0], [2, 0.075, 2], 0.02), [14, 0, 0]), [0, top, 0]);
    // Spans y from 0.17 to top and z from -0.13 to 0.01, so it straddles the cloak's front edge at
    // -0.05.
    const side = box([0, (top + 0.17) / 2, -0.06], [2, (top - 0.17) / 2, 0.07], 0.02);
    // Spans y from 0.16 to 0.28, over the cloak's lower edge at 0.24, and ends at z = 0.01 like
    // the side fur, so the two meet at the corner.
    const hem = box([0, 0.22, -1.05], [2, 0.06, 1.06], 0.02);
    // Cutting with under removes whatever lies more than 0.03 inside the cloth, which leaves the
    // side and hem fur as a border. The cloak and the collar are left uncut.
    return [
      piece(0.045, box([0, (top + 0.24) / 2, -1.05], [2, (top - 0.24) / 2, 1], 0.02), run(c, 0.35), 500),
      piece(0.09, collar, trim, 420),
      piece(0.085, cut(side, under), trim, 260),
      piece(0.08, cut(hem, under), trim, 260),
    ];
  },
  // The ring has fixed radii and does not follow the width of the build. Both ends start behind
  // the neck inside the ring, at a radius of about 0.17 between 0.1 and 0.215, and hang to
  // different depths: 0.34 and 0.42 below the neck.
  scarf: (r, c) => [
    {
      solid: lathe(
        [
          [0.1, r.neck - 0.05],
          [0.215, r.neck - 0.05],
          [0.205, r.neck + 0.035],
          [0.1, r.neck + 0.04],
        ],
        0.025,
      ),
      colour: run(c, 0.2),
      bones: ['Chest'],
      triangles: 260,
    },
    {
      solid: join(
        0.04,
        limb([
          [0.05, r.neck - 0.03, -0.17, 0.055],
          [0.1, r.neck - 0.16, -0.34, 0.065],
          [0.16, r.neck - 0.34, -0.42, 0.05],
        ]),
        limb([
          [-0.02, r.neck - 0.03, -0.17, 0.055],
          [-0.04, r.neck - 0.2, -0.32, 0.06],
          [-0.02, r.neck - 0.42, -0.42, 0.045],
        ]),
      ),
      colour: run(c, 0.25),
      bones: ['Cape1', 'Cape2'],
      triangles: 260,
    },
  ],
  /** A fox's, as large as its owner. */
  tail: (r, c, trim) => {
    // Heights are given relative to the hip, so the tail moves up and down with the rig. The as
    // const keeps each point a tuple of four instead of a plain number array.
    const part = (points: readonly (readonly [number, number, number, number])[], colour: Paint): Shape => ({
      solid: limb(points.map(([x, y, z, thick]) => [x, r.hip + y, z, thick] as const)),
      colour,
      bones: ['Cape1', 'Cape2'],
      triangles: 360,
    });
    // The tip starts slightly before the end of the first part and is thicker there, 0.235 against
    // 0.17. It swallows that end, so the two colours meet in a clear border.
    return [
      part(
        [
          [0, -0.02, -0.12, 0.06],
          [0.08, 0, -0.38, 0.16],
          [0.22, 0.08, -0.62, 0.22],
          [0.32, 0.21, -0.73, 0.17],
        ],
        run(c, 0.2),
      ),
      part(
        [
          [0.3, 0.18, -0.71, 0.235],
          [0.39, 0.38, -0.76, 0.17],
          [0.42, 0.6, -0.7, 0.02],
        ],
        trim,
      ),
    ];
  },
  // Quiver and arrows are modelled upright around the same origin and then get the same turn and
  // move; change both or the arrows leave the quiver. They start at 0.1, below the rim at 0.16,
  // and rise to 0.32.
  quiver: (r, c, trim) => [
    {
      solid: move(
        turn(
          lathe(
            [
              [0, -0.2],
              [0.075, -0.2],
              [0.09, 0.16],
              [0, 0.16],
            ],
            0.015,
          ),
          [10, 0, -28],
        ),
        [0.06, r.neck - 0.25, -0.27],
      ),
      colour: run(c, 0.3),
      bones: ['Chest'],
      triangles: 220,
    },
    {
      solid: move(
        turn(
          join(
            0,
            ...[-0.035, 0.035, 0].map((x, i) =>
              limb([
                [x, 0.1, i * 0.02, 0.014],
                [x, 0.32, i * 0.02, 0.03],
              ]),
            ),
          ),
          [10, 0, -28],
        ),
        [0.06, r.neck - 0.25, -0.27],
      ),
      colour: trim,
      bones: ['Chest'],
      triangles: 260,
      voxel: 0.015,
    },
  ],
  /** A monk's, each as large as a fist. */
  beads: (r, c, trim) => {
    const w = r.build.wide;
    // Twelve places, 30 degrees apart, with number 0 in front on the chest and number 6 at the
    // nape.
    const bead = (i: number) => {
      const angle = (i / 12) * Math.PI * 2;
      // The string sags towards the front: about 0.14 at bead 0, 0.05 at the sides and 0 at the
      // nape. The base of the power does not drop below 0, so the fractional exponent is fine.
      const hang = 0.05 * (1 + Math.cos(angle)) ** 1.5;
      return ball(
        [Math.sin(angle) * 0.25 * w, r.neck - 0.04 - hang, 0.04 + Math.cos(angle) * 0.28 * w],
        0.075,
      );
    };
    // A blend of 0 keeps the eleven plain beads apart as balls. Bead 0 is left out of them and
    // made separately, swollen from 0.075 to 0.11, in the trim colour.
    return [
      {
        solid: join(0, ...[1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11].map(bead)),
        colour: run(c, 0.4),
        bones: ['Chest'],
        triangles: 620,
      },
      { solid: swell(bead(0), 0.035), colour: trim, bones: ['Chest'], triangles: 90, glow: 0.2 },
    ];
  },
  /** Wings of feathers, and a tail like a fan. */
  plumage: (r, c, trim) => {
    const w = r.build.wide;
    // One feather, fanned out in degrees from straight up: 90 points sideways and more points
    // down. quill(62, 1) has its tip about 0.88 outside the root and 0.35 above the neck. It also
    // sweeps backwards, from -0.2 * w to -0.36 * w.
    const quill = (fan: number, long: number): Solid => {
      const [sin, cos] = [Math.sin((fan * Math.PI) / 180), Math.cos((fan * Math.PI) / 180)];
      return limb([
        [0.12 * w, r.neck - 0.14, -0.2 * w, 0.08],
        [0.12 * w + sin * long * 0.5, r.neck - 0.1 + cos * long * 0.5, -0.3 * w, 0.12],
        [0.12 * w + sin * long, r.neck - 0.12 + cos * long, -0.36 * w, 0.02],
      ]);
    };
    // The four feathers share a root and are joined before mirroring, so each wing is one piece.
    // The second is the longest, which rounds the outline.
    return [
      {
        solid: both(join(0.03, quill(38, 0.85), quill(62, 1), quill(86, 0.95), quill(110, 0.75))),
        colour: [c, trim],
        bones: ['Cape1'],
        triangles: 900,
      },
      {
        solid: join(
          0.03,
          ...[-34, 0, 34].map((side) => {
            // About 0.28 to either side for 34 degrees, and 0 for the middle feather.
            const x = Math.sin((side * Math.PI) / 180) * 0.5;
            return limb([
              [0, r.hip + 0.05, -0.16 * w, 0.08],
              [x * 0.6, r.hip + 0.02, -0.38 * w, 0.13],
              [x, r.hip + 0.1, -0.62 * w, 0.03],
            ]);
          }),
        ),
        colour: [c, trim],
        bones: ['Cape1', 'Cape2'],
        triangles: 420,
      },
    ];
  },
  // One wing is drawn flat from its root at the origin, turned back by 28 degrees, moved to the
  // shoulder and only then mirrored. Mirroring before the turn would swing both wings the same way
  // round.
  wings: (r, c) => [
    {
      solid: both(
        move(
          turn(
            plate(
              [
                [0, 0],
                [0.25, 0.34],
                [0.62, 0.42],
                [0.56, 0.16],
                [0.6, -0.06],
                [0.42, -0.04],
                [0.38, -0.22],
                [0.2, -0.1],
                [0.02, -0.18],
              ],
              0.016,
              0.014,
            ),
            [0, 28, 0],
          ),
          [0.04, r.neck - 0.14, -0.2 * r.build.wide],
        ),
      ),
      colour: run(c, 0.4),
      bones: ['Cape1'],
      triangles: 500,
      voxel: 0.02,
    },
  ],
} satisfies Record<string, (r: Rig, c: string, trim: string) => Shape[]>;
/**
 * Taken from the keys, so a new entry extends the type by itself. That works because satisfies
 * checks the table without widening its keys to string.
 */
export type CapeName = keyof typeof capes;
