/** What strikes a marked place, from above or from below. */
import type { Layer } from '../../../../src/engine/scene/emitter';
import { run } from '../../paint';
import type { Piece } from '../../skin';
import { ball, join, limb, move, plate, size, star, turn } from '../../solid';
import { danger, target } from '../danger';
import { type Model, motion } from '../thing';
import { blaze } from './lights';
import { crescent, crystal, piece } from './shapes';

/** A circle that warns, and what strikes there after `seconds`: it falls from above or shoots up from below. */
function strikes(
  radius: number,
  seconds: number,
  pieces: readonly Piece[],
  colour: string,
  { fromBelow = false, particles = [] as Layer[] } = {},
): Model {
  // The motion outlasts the warning by 0.3 seconds, so that what struck stays to be seen for a
  // moment.
  const length = seconds + 0.3;
  // Keys of a motion are fractions of its length, while particle delays are in seconds. For
  // `meteor`, 0.9 / 1.2 puts the hit at 0.75, the same instant as the burst and the dust.
  const hit = seconds / length;
  // From above it starts 5 back as well as 14 up, so it comes down at a slant; from below it rises
  // straight.
  const start = fromBelow ? ([0, -2.6, 0] as const) : ([0, 14, -5] as const);
  // The body is kept at a thousandth of its size until it is about to move. `meteor` grows from
  // 0.36 to 0.405 seconds, then falls until 0.9; from below, the rise takes only the last 0.08 of
  // the length before the hit. The keys must stay in rising order, so `hit` has to lie above 0.1
  // and below 0.96, which holds for `seconds` up to about 7.
  return {
    motions: [
      motion('Idle', length, {
        Body: {
          at: [
            [0, start],
            [fromBelow ? hit - 0.08 : hit * 0.45, start],
            [hit, [0, 0, 0]],
            [1, [0, 0, 0]],
          ],
          size: [
            [0, 0.001],
            [fromBelow ? hit - 0.1 : hit * 0.4, 0.001],
            [fromBelow ? hit - 0.08 : hit * 0.45, 1],
            [0.96, 1],
            [1, 0.001],
          ],
        },
      }),
    ],
    children: {
      GameObject: { extras: { animated: true }, children: { Body: { pieces, extras: { particles } } } },
      Light: {
        extras: {
          particles: [
            ...target(radius, colour, seconds),
            {
              sprite: 'burst',
              count: 1,
              life: 0.25,
              delay: seconds,
              at: [0, 0.4, 0],
              size: [radius, radius * 3],
              colour: '#fff3c0',
              shine: true,
            },
            {
              sprite: 'puff',
              count: 10,
              life: 0.4,
              delay: seconds,
              at: [0, 0.2, 0],
              ring: true,
              radius: 0.4,
              speed: radius * 2.5,
              size: [0.6, 1.2, 0.3],
              colour: ['#e8dcff', '#e8dcff00'],
            },
          ],
        },
      },
    },
  };
}

/**
 * Stood on edge and raised by its own radius, so that it doesn't reach into the ground.
 */
const moonBlade = move(turn(crescent(0.9), [0, 0, 90]), [0, 0.9, 0]);
/**
 * Rests on y = 0, so that scaling it about the origin keeps its foot on the ground.
 */
const stone = join(
  0.05,
  ball([0, 0.8, 0], [0.9, 0.8, 0.85]),
  ball([0.4, 1.2, 0.2], 0.5),
  ball([-0.4, 0.6, 0.4], 0.55),
);
/** A dark stone that glows where it is cracked. */
const ember = (big: number): Piece[] => [
  piece(size(stone, big), ['#5a2a3a', '#8a3a34'], 260),
  piece(size(ball([0, 0.85, 0], [0.8, 0.74, 0.8]), big), ['#ff4a1f', '#ffc23f'], 160, 0.9),
];
const roots = join(
  0.05,
  ...[0, 1, 2, 3, 4, 5].map((i) => {
    // Angles are in radians: 1.05 is about 60 degrees, so six roots close the circle.
    const [x, z] = [Math.sin(i * 1.05), Math.cos(i * 1.05)];
    return limb([
      [x * 0.5, 0, z * 0.5, 0.26],
      [x * 1.2, 1, z * 1.2, 0.2],
      [x * 0.9, 2, z * 0.9, 0.03],
    ]);
  }),
);
const ghostHands = join(
  0.04,
  ...[0, 1, 2, 3].map((i) => {
    // 1.57 is about a quarter turn, which sets four hands around the middle at a distance of 1.1.
    const [x, z] = [Math.sin(i * 1.57) * 1.1, Math.cos(i * 1.57) * 1.1];
    // `side` shifts the tip along x only, so the hands all spread their fingers the same way,
    // wherever they stand. Fingers begin at 1.3, inside the palm that ends at 1.4, so no gap
    // shows.
    const finger = (side: number) =>
      limb([
        [x, 1.3, z, 0.16],
        [x + side, 1.9, z, 0.07],
      ]);
    return join(
      0.05,
      limb([
        [x, 0, z, 0.16],
        [x, 1.4, z, 0.24],
      ]),
      finger(-0.22),
      finger(0),
      finger(0.22),
    );
  }),
);

/**
 * Doubled, the crystal reaches 1 below its origin, hence the lift by 1. The three smaller ones are
 * leaned and moved outwards first and turned about y last; the other order would lean them all the
 * same way.
 */
const berg = join(
  0,
  move(size(crystal, 2), [0, 1, 0]),
  ...[0, 120, 240].map((a) => turn(move(turn(size(crystal, 1.4), [0, 0, -24]), [0.5, 0.7, 0]), [0, a, 0])),
);

/** What a boss calls down or up, and the same as a giant, which takes longer and leaves less room beside it. */
const hurled = (
  name: string,
  pieces: (big: number) => Piece[],
  more: Parameters<typeof strikes>[4] = {},
) => ({
  [name]: strikes(2.5, 1.6, pieces(1), danger, more),
  [`${name}_giant`]: strikes(4.5, 2.4, pieces(2.2), danger, more),
});

/**
 * Each `hurled` adds two keys, the name and the name with `_giant`: `boss_rock` strikes a radius
 * of 2.5 after 1.6 seconds, its giant 4.5 after 2.4. Only the pieces grow, by 2.2; the particles
 * are shared unchanged, so the flames of `boss_fire` are equally wide for both.
 */
export const striking: Record<string, Model> = {
  meteor: strikes(1.8, 0.9, ember(0.6), '#ffb04a', { particles: blaze(1.5) }),
  moon_star: strikes(
    1.6,
    0.9,
    [piece(move(plate(star(5, 0.8, 0.4), 0.14, 0.06), [0, 0.8, 0]), ['#ff8fc8', '#fff0fa'], 180, 0.5)],
    '#ff6fb8',
  ),
  moon_blade: strikes(1.6, 0.9, [piece(moonBlade, ['#8f5aff', '#f0e0ff'], 220, 0.6)], '#9a6aff'),
  ...hurled('boss_rock', (big) => [piece(size(stone, big), run('#8f98a8', 0.35), 300)]),
  ...hurled('boss_fire', ember, { particles: blaze(2.6) }),
  ...hurled('boss_ice', (big) => [piece(size(berg, big), ['#6fc0ff', '#ffffff'], 260, 0.3)]),
  ...hurled('boss_leaf', (big) => [piece(size(roots, big), run('#6b4a30', 0.4), 420)], { fromBelow: true }),
  ...hurled('boss_dark', (big) => [piece(size(ghostHands, big), ['#3a1d7a', '#b08aff'], 500, 0.3)], {
    fromBelow: true,
  }),
};
