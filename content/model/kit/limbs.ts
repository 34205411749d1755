/** Arms, hands and legs of those who stand upright. */
import { type Paint, run, tone } from '../paint';
import type { Rig } from '../rig';
import { ball, below, both, cut, join, limb, move, type Solid, size, turn } from '../solid';
import type { Shape } from './shape';

/**
 * Outfits share these colours out differently: `boot` also colours the belt of the tunic, the
 * plate and the vest, while the robe takes `trim` for its belt and `second` for the buckle.
 */
export interface Cloth {
  main: string;
  second: string;
  trim: string;
  skin: string;
  boot: string;
}

/** Three fingers closed around a handle that runs through the origin along y. */
const closedHand: Solid = join(
  0.02,
  ball([0, 0, -0.02], [0.075, 0.085, 0.06]),
  ...[-0.052, 0, 0.052].map((y) =>
    limb(
      [0, 45, 90, 135, 180].map((degrees) => {
        const angle = (degrees * Math.PI) / 180;
        // At 90 degrees the finger passes in front of the handle, at z = 0.05. Its radius of 0.034
        // leaves 0.016 free around the axis.
        return [Math.cos(angle) * 0.05, y, Math.sin(angle) * 0.05, 0.034] as const;
      }),
      3,
    ),
  ),
);

/** `grip` is how far the handle leans forward from upright, in degrees. */
export function hands(rig: Rig, skin: string, grip: number): Shape {
  // A build with `wide` 1.44 and `fist` 1.5 gives 1.2 * 1.5 = 1.8, so `voxel` grows to 0.0216. Up
  // to a reach of 1.25 it stays at 0.015.
  const reach = Math.sqrt(rig.build.wide) * rig.build.fist;
  return {
    solid: both(move(turn(size(closedHand, reach), [grip, 0, 0]), rig.hand)),
    colour: skin,
    warm: true,
    bones: ['HandL', 'HandR'],
    triangles: 560,
    voxel: 0.015 * Math.max(1, reach * 0.8),
  };
}

export function arms({ shoulder, hand, build }: Rig, colour: Paint, thick = 0.09): Shape {
  const wide = Math.sqrt(build.wide);
  // `thick` counts only here, at the hand's end, and only up to 0.092: the robe's 0.125 gives the
  // same wrist as 0.092. A `fist` of 1.5 widens it by 1.3, not by 1.5.
  const wrist = Math.min(thick, 0.092) * wide * (1 + (build.fist - 1) * 0.6);
  return {
    solid: both(
      limb([
        [shoulder[0] - 0.04, shoulder[1], 0, 0.085 * wide],
        [hand[0] - 0.05, hand[1] + 0.07, hand[2] - 0.02, wrist],
      ]),
    ),
    colour,
    bones: ['Chest', 'ArmL', 'ArmR', 'HandL', 'HandR'],
    triangles: 380,
  };
}

export function legs({ hip, build }: Rig, cloth: Cloth): Shape[] {
  // Limbs grow with the root of `wide` but torsos with `wide` itself, so 1.44 makes legs only 1.2
  // times as thick.
  const wide = Math.sqrt(build.wide);
  const x = 0.115 * wide;
  // The toe reaches down to 0.065 - 0.085 = -0.02; the cut at 0 further down turns that into a
  // flat sole. The shaft rises to 0.16 and so hides the end of the trouser leg at 0.13.
  const boot = join(
    0.06,
    limb([
      [x + 0.01, 0.16, -0.01, 0.107 * wide],
      [x + 0.01, 0.08, 0, 0.1 * wide],
    ]),
    ball([x + 0.015, 0.065, 0.06], [0.108 * wide, 0.085, 0.16]),
  );
  return [
    {
      solid: both(
        limb([
          [x, hip - 0.02, 0, 0.1 * wide],
          [x + 0.01, 0.13, 0, 0.07 * wide],
        ]),
      ),
      colour: run(tone(cloth.second, 0.75)),
      bones: ['Hips', 'LegL', 'LegR'],
      triangles: 260,
    },
    {
      solid: both(cut(boot, below(0))),
      colour: run(cloth.boot, 0.25),
      bones: ['FootL', 'FootR'],
      triangles: 420,
    },
  ];
}

/** A tail of smoke in place of legs. */
export const wisp = ({ hip, build: { wide } }: Rig, cloth: Cloth): Shape[] => [
  {
    solid: limb([
      [0, hip + 0.1, 0, 0.15 * wide],
      [0, hip - 0.1, -0.03, 0.17 * wide],
      [0.04, hip - 0.28, -0.14, 0.1 * wide],
      [-0.03, hip - 0.42, -0.34, 0.02],
    ]),
    colour: [tone(cloth.trim, 1.2), cloth.main],
    bones: ['Hips', 'Cape1', 'Cape2'],
    triangles: 420,
    glow: 0.3,
  },
];
