import { blend, run } from '../paint';
import { ball, join, limb, move, type Outline, plate, type Solid, turn } from '../solid';
import { BOW } from '../string';
import { type Look, Smith, shine, type Weapon } from './look';

/** What stands off the limbs, upper half, [forward, up]. One for each pair of shapes and one for each skin. */
const wings: (Outline | null)[] = [
  null,
  [
    [-0.02, 0],
    [0.13, 0.05],
    [0.1, 0.16],
    [0.12, 0.3],
    [-0.02, 0.18],
  ],
  [
    [-0.02, 0],
    [0.2, 0.08],
    [0.09, 0.12],
    [0.17, 0.24],
    [0.05, 0.24],
    [0.1, 0.38],
    [-0.03, 0.26],
  ],
  [
    [-0.02, 0],
    [0.16, -0.02],
    [0.24, 0.12],
    [0.15, 0.14],
    [0.2, 0.3],
    [0.08, 0.26],
    [0.06, 0.42],
    [-0.04, 0.28],
  ],
  [
    [-0.02, 0],
    [0.15, 0.02],
    [0.19, 0.12],
    [0.15, 0.21],
    [0.05, 0.24],
    [-0.02, 0.2],
  ],
  [
    [-0.02, 0],
    [0.24, 0.12],
    [0.06, 0.14],
    [0.2, 0.32],
    [-0.02, 0.22],
  ],
  [
    [-0.02, 0.02],
    [0.14, 0.02],
    [0.17, 0.08],
    [0.06, 0.1],
    [0.06, 0.18],
    [0.17, 0.2],
    [0.14, 0.26],
    [-0.02, 0.25],
  ],
  [
    [-0.02, 0],
    [0.18, 0.1],
    [0.1, 0.13],
    [0.24, 0.3],
    [0.1, 0.25],
    [0.12, 0.42],
    [-0.04, 0.26],
  ],
  [
    [-0.02, 0.04],
    [0.08, 0.06],
    [0.14, -0.02],
    [0.16, 0.09],
    [0.26, 0.12],
    [0.17, 0.17],
    [0.18, 0.28],
    [0.09, 0.21],
    [-0.02, 0.24],
  ],
];

/** All bows end at the same height, so that the same string fits each of them. */
export function bow(look: Look): Weapon {
  const { shape, step, body, trim, gem } = look;
  const smith = new Smith(1, ['Grip', 'LimbTop', 'LimbLow']);
  const thick = 1 + Math.min(shape, 7) * 0.05 + step * 0.03;
  const curl = 0.04 + Math.min(shape, 7) * 0.008;
  const half = (up: 1 | -1) =>
    limb(
      [
        [0, 0.04 * up, 0, 0.048 * thick],
        [0, 0.2 * up, 0.05, 0.056 * thick],
        [0, 0.38 * up, -0.03, 0.042 * thick],
        [0, BOW.tip * up, BOW.back, 0.028],
        [0, (BOW.tip + curl) * up, BOW.back + curl * 1.4, 0.012],
      ],
      4,
    );
  const handle = limb([
    [0, -0.08, 0, 0.056],
    [0, 0.08, 0, 0.056],
  ]);
  smith.add(join(0.02, half(1), half(-1)), [body, blend(body, '#ffffff', 0.3)], 520, shine(look));
  smith.add(handle, run('#6b4030'), 110);
  const wing = wings[shape > 7 ? shape - 4 : Math.floor(shape / 2)];
  if (wing) {
    const plain = plate(wing, 0.022, 0.012);
    const placed = (up: 1 | -1): Solid => move(turn(plain, [0, -90, up > 0 ? 0 : 180]), [0, 0.08 * up, 0.04]);
    smith.add(join(0, placed(1), placed(-1)), run(trim, 0.3), 300, shape > 7 ? 0.2 : 0);
  }
  if (step > 0)
    for (const y of [0.11, -0.11]) smith.add(ball([0, y, 0.055], [0.034, 0.04, 0.034]), gem, 90, 0.5);
  return { parts: smith.parts, muzzle: [0, 0, 0.1], isStrung: true };
}
