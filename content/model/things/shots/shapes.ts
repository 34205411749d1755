/*
 * Builds the solids and ready pieces that flying and striking shots are put together from. Some
 * are bare solids or outlines, which the caller still has to colour through `piece`; others, such
 * as the arrow, come as finished pieces. Long shapes are drawn upright along y, and `forward` tips
 * them so that their top points along +z.
 */
import { run } from '../../paint';
import type { Piece } from '../../skin';
import {
  ball,
  both,
  box,
  cut,
  hoop,
  join,
  lathe,
  limb,
  move,
  type Outline,
  plate,
  type Solid,
  turn,
} from '../../solid';
import { piecesOf } from '../thing';
export const piece = piecesOf(0.025);

/** Lays what is drawn upright along the way of flight. */
export const forward = (solid: Solid): Solid => turn(solid, [90, 0, 0]);

/**
 * Lies wholly on one side of x = 0, so that turning it about y sets vanes around a shaft.
 */
const feathers: Outline = [
  [0, 0],
  [0.1, -0.06],
  [0.1, 0.14],
  [0, 0.22],
];
export const quill: Outline = [
  [0, -0.36],
  [0.1, -0.12],
  [0.12, 0.12],
  [0, 0.42],
  [-0.12, 0.12],
  [-0.1, -0.12],
];
/**
 * `thick` widens shaft and head but not the vanes. The head glows even when `glow` is 0: it gets
 * 0.3 plus half of it, so 0.7 gives 0.65.
 */
export const arrow = (shaft: string, tip: string, tail: string, thick = 1, glow = 0): Piece[] => [
  piece(
    limb([
      [0, 0, -0.5, 0.03 * thick],
      [0, 0, 0.4, 0.03 * thick],
    ]),
    shaft,
    80,
    glow,
  ),
  piece(
    limb([
      [0, 0, 0.36, 0.1 * thick],
      [0, 0, 0.66, 0.01],
    ]),
    tip,
    90,
    0.3 + glow / 2,
  ),
  piece(
    move(
      forward(join(0, ...[0, 120, 240].map((angle) => turn(plate(feathers, 0.008, 0.012), [0, angle, 0])))),
      [0, 0, -0.5],
    ),
    tail,
    140,
    glow,
  ),
];

/**
 * Cuts a slightly smaller cylinder, shifted back by half the radius, out of a flat disc. With `r`
 * = 1 the cut ends at z = 0.48, leaving a blade from there to 1 with its horns trailing.
 */
export const crescent = (r: number): Solid =>
  cut(
    lathe(
      [
        [0, -0.05],
        [r, -0.02],
        [r, 0.02],
        [0, 0.05],
      ],
      0.02,
    ),
    move(hoop([0, r * 0.98], [-1, 1]), [0, 0, -r * 0.5]),
  );
export const crystal = lathe(
  [
    [0, -0.5],
    [0.13, -0.1],
    [0.1, 0.2],
    [0, 0.7],
  ],
  0.01,
);
export const paper = box([0, 0, 0], [0.16, 0.26, 0.015], 0.01);
/**
 * Only the half at positive x is drawn; `both` supplies the other.
 */
export const wings = both(
  plate(
    [
      [0.04, 0.1],
      [0.4, 0.26],
      [0.6, 0.1],
      [0.44, 0.06],
      [0.4, -0.08],
      [0.24, -0.04],
      [0.04, -0.14],
    ],
    0.02,
    0.02,
  ),
);
export const eyes = (colour: string, wide: number, z: number): Piece =>
  piece(both(ball([wide, 0.03, z], [0.045, 0.07, 0.03])), colour, 80);
export const pumpkin: Piece[] = [
  piece(
    join(0.06, ...[-0.22, 0, 0.22].map((x) => ball([x, 0, 0], [0.24, 0.34, 0.36]))),
    run('#ff8f2a', 0.3),
    320,
  ),
  piece(
    limb([
      [0, 0.3, 0, 0.06],
      [0.05, 0.46, 0, 0.04],
    ]),
    '#5aa34a',
    60,
  ),
  piece(both(ball([0.15, 0.06, 0.34], [0.07, 0.06, 0.05])), '#fff0a0', 80, 1),
  piece(box([0, -0.12, 0.35], [0.17, 0.04, 0.04], 0.03), '#fff0a0', 60, 1),
];
