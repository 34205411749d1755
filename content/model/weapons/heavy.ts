/** What bosses swing. */
import { blend, run } from '../paint';
import { ball, both, box, cut, hoop, join, limb, move, type Outline, plate, star, turn } from '../solid';
import { around, type Design, rod } from './smith';

/**
 * A straight shaft of even thickness. The grip is at the origin, so a negative `from` is what
 * reaches below the hand.
 */
const pole = (from: number, to: number, r = 0.036) =>
  limb([
    [0, from, 0, r],
    [0, to, 0, r],
  ]);

/**
 * One side only, since the axe mirrors it with both. The inner edge at 0.03 lies within the pole's
 * radius of 0.036; further out, a gap would open.
 */
const axeBlade: Outline = [
  [0.03, 0.5],
  [0.2, 0.44],
  [0.3, 0.36],
  [0.35, 0.6],
  [0.3, 0.84],
  [0.2, 0.74],
  [0.03, 0.68],
];
/**
 * Used without a mirror image. It begins at -0.04, beyond the far side of the 0.03 pole, so the
 * blade encloses the shaft.
 */
const scytheBlade: Outline = [
  [-0.04, 0.78],
  [0.2, 0.86],
  [0.42, 0.76],
  [0.56, 0.54],
  [0.36, 0.66],
  [0.16, 0.7],
  [-0.04, 0.66],
];
const cleaverBlade: Outline = [
  [0.05, 0.14],
  [0.2, 0.2],
  [0.24, 0.82],
  [0.06, 0.92],
  [-0.07, 0.8],
  [-0.05, 0.14],
];

const steel = (colour: string) => [colour, blend(colour, '#ffffff', 0.55)] as const;

/**
 * Position gives the id, from club at 11001 to anchor at 11007, so new forms belong at the end.
 */
export const heavyForms = {
  club(smith) {
    // Three rows of five spikes. The `y * 200` turns the rows by 90, 120 and 150 degrees, so that
    // spikes 72 degrees apart do not line up from row to row.
    const spikes = [0.45, 0.6, 0.75].map((y) =>
      around(5, (degrees) =>
        turn(
          limb([
            [0.1, y, 0, 0.035],
            [0.2, y + 0.02, 0, 0.006],
          ]),
          [0, degrees + y * 200, 0],
        ),
      ),
    );
    smith.add(rod('0 -.14 0 .04, 0 .3 0 .06, 0 .8 0 .13'), run('#8a5a34', 0.4), { triangles: 320 });
    smith.add(join(0, ...spikes), '#f4efe0', { triangles: 700 });
  },
  axe(smith) {
    smith.add(pole(-0.2, 0.86), run('#6b4030'), { triangles: 120 });
    smith.add(both(plate(axeBlade, 0.04, 0.012, 0.1)), steel('#b9c4d6'), { triangles: 360 });
    smith.add(ball([0, 0.59, 0], [0.07, 0.1, 0.07]), '#e8423f', { triangles: 140, glow: 0.3 });
  },
  hammer(smith) {
    smith.add(pole(-0.2, 0.62), run('#5a3a2a'), { triangles: 120 });
    smith.add(box([0, 0.7, 0], [0.26, 0.15, 0.15], 0.05), run('#8f98a8', 0.3), { triangles: 260 });
    smith.add(both(box([0.25, 0.7, 0], [0.045, 0.175, 0.175], 0.03)), '#ffcf4a', { triangles: 260 });
  },
  scythe(smith) {
    smith.add(pole(-0.3, 0.82, 0.03), run('#4a2f5a'), { triangles: 120 });
    smith.add(plate(scytheBlade, 0.03, 0.01, 0.08), steel('#c9a0ff'), { triangles: 320, glow: 0.15 });
    smith.add(ball([0, 0.76, 0], 0.07), '#7dff9a', { triangles: 120, glow: 0.6 });
  },
  trident(smith) {
    const side = rod('0 .5 0 .035, .17 .58 0 .035, .17 .84 0 .006');
    smith.add(pole(-0.35, 0.56, 0.032), run('#1f6f78', 0.3), { triangles: 120 });
    smith.add(join(0.02, both(side), rod('0 .5 0 .04, 0 .96 0 .006')), steel('#ffcf4a'), { triangles: 420 });
    smith.add(ball([0, 0.52, 0.03], 0.06), '#4fd8ff', { triangles: 120, glow: 0.6 });
  },
  cleaver(smith) {
    // An inner radius of 0 makes the hoop a solid plug. It is turned to lie along z and then moved
    // into the blade; reaching 0.1 both ways, it goes right through the 0.034 plate.
    const hole = move(turn(hoop([0, 0.035], [-0.1, 0.1]), [90, 0, 0]), [0.13, 0.74, 0]);
    smith.add(pole(-0.14, 0.12, 0.038), run('#3a2420'), { triangles: 100 });
    smith.add(cut(plate(cleaverBlade, 0.034, 0.012, 0.05), hole), steel('#dfe3ee'), { triangles: 360 });
  },
  anchor(smith) {
    // The arms start at the top and bend back down towards the hand, from 0.74 to 0.48, thinning
    // to a point.
    const arm = rod('0 .74 0 .055, .2 .68 0 .05, .3 .48 0 .014');
    smith.add(join(0.03, pole(-0.14, 0.74, 0.045), both(arm)), run('#5a6a88', 0.35), { triangles: 420 });
    smith.add(both(box([0.1, 0.16, 0], [0.1, 0.035, 0.035], 0.02)), '#8a5a34', { triangles: 160 });
    // Needs no turn, unlike the stars on bows, because heavy weapons are drawn in the x-y plane
    // themselves.
    smith.add(move(plate(star(5, 0.08, 0.04), 0.06, 0.01), [0, 0.74, 0]), '#ffe14d', {
      triangles: 140,
      glow: 0.4,
    });
  },
} satisfies Record<string, Design>;
