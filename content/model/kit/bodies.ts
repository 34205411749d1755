/** Bodies that need no clothes: ghosts under their sheet, slimes, beasts on four legs. */
import { run, tone } from '../paint';
import type { Rig } from '../rig';
import { ball, below, both, cut, hoop, join, limb, move, type Solid, size } from '../solid';
import { heads } from './heads';
import type { Cloth } from './limbs';
import { lock, type Shape } from './shape';

/** The cloth of a ghost, from the crown to the hem. */
export function bell({ headRadius: r, headCentre, build }: Rig): Solid {
  // Head and body blend into one skin. The head shape is scaled about the origin first and moved
  // afterwards, so its offset is not scaled too.
  const y = headCentre[1];
  // gown passes the same 0.47 * wide to wavy, which sizes its box from it, so change the two
  // together.
  const hem = 0.47 * build.wide;
  return join(
    0.25,
    move(size(heads.round, r), headCentre),
    limb(
      [
        [0, y - r * 0.4, 0, r * 0.84],
        [0, (y - r * 0.5 + 0.42) / 2 + 0.06, -0.01, (r * 0.86 + hem) / 2],
        [0, 0.42, -0.03, hem],
      ],
      5,
    ),
  );
}

/** Cuts a cloth at the foot in six waves that widen downwards. */
function wavy(cloth: Solid, width: number): Solid {
  // The box starts at 0.02 because the longest wave ends at 0.05. It reaches 1.3 widths out, as
  // the flare below stretches the cloth by up to about 1.2.
  return {
    lo: [-width * 1.3, 0.02, -width * 1.3],
    hi: cloth.hi,
    d(x, y, z) {
      // Angles count from +z, so wave is 1 straight ahead and falls to -1 halfway to the next of
      // the six lobes.
      const wave = Math.cos(Math.atan2(x, z) * 6);
      // The flare fades to nothing at a height of 0.65. On a lobe (wave 1) at y = 0.35 it is 1 +
      // 0.1 * 0.5 * 2 = 1.1; between lobes (wave -1) it stays 1.
      const spread = 1 + 0.1 * Math.max(0, 1 - (y - 0.05) / 0.6) * (1 + wave);
      // Dividing x and z widens the cloth. Below 0.42 the cloth is sampled as if at 0.42, so its
      // wall runs straight down instead of closing in a round end.
      const side = cloth.d(x / spread, Math.max(y, 0.42), z / spread);
      // Positive below the hemline, which lies at 0.05 on a lobe and 0.21 between two lobes.
      const hem = 0.13 - 0.08 * wave - y;
      // Runs from 0, where wall and hem are 0.05 or more apart, to 1 where they meet. Its square
      // rounds off the sharp edge.
      const seam = Math.max(0, 0.05 - Math.abs(side - hem)) / 0.05;
      // The larger value keeps what is inside the wall and above the hem. The factor 0.8 leaves
      // the surface in place, since zero stays zero, and tones down values that the waves make
      // steeper than a real distance.
      return (Math.max(side, hem) + seam * seam * 0.0125) * 0.8;
    },
  };
}

/** The sheet over a ghost. */
export const gown = (rig: Rig): Solid => wavy(bell(rig), 0.47 * rig.build.wide);

/** The face on the cloth must follow the same bones as the cloth. */
export const sheetBones = ['Head', 'Chest', 'Hips', 'LegL', 'LegR', 'Cape2'];

export function sheet(rig: Rig, cloth: Cloth): Shape[] {
  const [sx, sy] = rig.shoulder;
  const [hx, hy, hz] = rig.hand;
  // Only one arm is built, and both mirrors it. It is shifted outwards and forwards from the
  // shoulder and hand points, and the ball at its end makes a mitten.
  const arm = join(
    0.05,
    limb([
      [sx + 0.12, sy - 0.03, 0.06, 0.09],
      [hx + 0.12, hy + 0.1, hz + 0.1, 0.1],
    ]),
    ball([hx + 0.13, hy + 0.09, hz + 0.11], 0.105),
  );
  return [
    {
      solid: gown(rig),
      colour: [cloth.main, cloth.skin],
      bones: sheetBones,
      triangles: 2200,
      glow: 0.35,
    },
    {
      solid: both(arm),
      colour: run(cloth.skin, 0.1),
      bones: ['ArmL', 'ArmR', 'HandL', 'HandR'],
      triangles: 520,
      glow: 0.35,
    },
  ];
}

/** Jelly that has flowed apart on the ground. */
export function heap(rig: Rig): Solid {
  const w = rig.build.wide;
  // Seven steps of 0.9 radians come to 6.3, about one full turn, so the drips lie evenly around
  // the heap.
  const drips = [0, 1, 2, 3, 4, 5, 6].map((i) => {
    const angle = i * 0.9 + 0.3;
    return ball([Math.sin(angle) * 0.44 * w, 0.07, Math.cos(angle) * 0.42 * w], [0.14, 0.1, 0.14]);
  });
  const whole = join(
    0.16,
    ball([0, 0.26, 0], [0.42 * w, 0.34, 0.4 * w]),
    ball([0, rig.neck - 0.05, 0], [0.27 * w, 0.3, 0.26 * w]),
    ...drips,
  );
  // The lower ball and the drips dip under the ground (0.07 - 0.1 = -0.03). Cutting after the join
  // gives the whole heap one flat base.
  return cut(whole, below(0), 0.02);
}

/** The head grows out of a heap. */
export function slime(rig: Rig, cloth: Cloth): Shape[] {
  const w = rig.build.wide;
  const [hx, hy, hz] = rig.hand;
  // The arms start at 0.2 * w, inside the upper ball of the heap, so no gap opens at the shoulder.
  // The fist factor thickens their ends only.
  return [
    {
      solid: heap(rig),
      colour: [cloth.main, cloth.second],
      bones: ['Chest', 'Hips', 'LegL', 'LegR'],
      triangles: 800,
      glow: 0.2,
    },
    {
      solid: both(
        limb([
          [0.2 * w, rig.neck - 0.12, 0.06, 0.12],
          [hx + 0.04, hy + 0.06, hz + 0.08, 0.11],
          [hx + 0.07, hy - 0.02, hz + 0.16, 0.13 * rig.build.fist],
        ]),
      ),
      colour: [cloth.second, tone(cloth.second, 1.15)],
      bones: ['ArmL', 'ArmR', 'HandL', 'HandR'],
      triangles: 420,
      glow: 0.2,
    },
  ];
}

/**
 * Borrows the bones of a figure on two legs: the arm and hand bones carry the front legs, the leg
 * and foot bones the hind legs, and the two cape bones the tail.
 */
export function beast(rig: Rig, cloth: Cloth): Shape[] {
  const w = rig.build.wide;
  const { hip: back, neck, hand } = rig;
  const trunk = join(
    0.16,
    ball([0, back, 0.14], [0.29 * w, 0.27, 0.33]),
    ball([0, back, -0.3], [0.25 * w, 0.24, 0.3]),
    ball([0, neck, 0.36], [0.19 * w, 0.2, 0.2]),
  );
  // The second ball lies 0.09 further forward and makes the toes. Both reach slightly below zero,
  // so the cut gives a flat sole.
  const paw = (x: number, z: number) =>
    cut(
      join(
        0.05,
        ball([x, 0.09, z], [0.115 * w, 0.1, 0.12]),
        ball([x, 0.06, z + 0.09], [0.12 * w, 0.075, 0.12]),
      ),
      below(0),
    );
  // Each leg ends at the x and z where its paw is placed, 0.28 in front and -0.43 behind. Move a
  // leg and its paw together or they come apart.
  return [
    { solid: trunk, colour: run(cloth.skin, 0.25), bones: ['Chest', 'Hips'], triangles: 700 },
    {
      solid: cut(ball([0, back + 0.05, 0.02], [0.3 * w, 0.27, 0.26]), below(back + 0.02), 0.03),
      colour: run(cloth.main, 0.25),
      bones: ['Chest', 'Hips'],
      triangles: 360,
    },
    {
      solid: both(
        limb([
          [rig.shoulder[0], rig.shoulder[1], 0.24, 0.15],
          [hand[0], 0.12, 0.28, 0.1],
        ]),
      ),
      colour: run(cloth.skin, 0.2),
      bones: ['ArmL', 'ArmR'],
      triangles: 280,
    },
    {
      solid: both(
        limb([
          [0.17 * w, back - 0.02, -0.34, 0.17],
          [0.21 * w, 0.12, -0.43, 0.09],
        ]),
      ),
      colour: run(cloth.skin, 0.2),
      bones: ['LegL', 'LegR'],
      triangles: 280,
    },
    {
      solid: both(paw(hand[0], 0.28)),
      colour: run(cloth.boot, 0.25),
      bones: ['HandL', 'HandR'],
      triangles: 320,
    },
    {
      solid: both(paw(0.21 * w, -0.43)),
      colour: run(cloth.boot, 0.25),
      bones: ['FootL', 'FootR'],
      triangles: 320,
    },
    {
      solid: move(size(hoop([0.17, 0.235], [-0.05, 0.05], 0.02), [w, 1, 1]), [0, neck - 0.02, 0.34]),
      colour: cloth.trim,
      bones: ['Chest'],
      triangles: 260,
    },
    {
      solid: join(
        0.06,
        lock(
          [0, back + 0.06, -0.48, 0.1],
          [0, back + 0.1, -0.76, 0.14],
          [0, back + 0.34, -0.98, 0.18],
          [0, back + 0.76, -0.9, 0.02],
        ),
        // fur stands off its back
        lock([0, back + 0.16, -0.84, 0.12], [0, back + 0.3, -1.2, 0.02]),
        lock([0, back + 0.36, -0.98, 0.13], [0, back + 0.6, -1.2, 0.02]),
      ),
      colour: [tone(cloth.skin, 0.85), cloth.main],
      bones: ['Cape1', 'Cape2'],
      triangles: 420,
    },
  ];
}
