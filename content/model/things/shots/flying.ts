/** What flies towards somebody. */
import type { Layer } from '../../../../src/engine/scene/emitter';
import { run } from '../../paint';
import type { Piece } from '../../skin';
import { ball, both, box, hoop, join, limb, move, plate, size, star, turn } from '../../solid';
import { edge } from '../danger';
import { type Model, spinning } from '../thing';
import { flames, halo, smoke, sparks } from './lights';
import { arrow, crescent, crystal, eyes, forward, paper, piece, pumpkin, quill, wings } from './shapes';

/**
 * Options for `flies`; each may be left out, and an empty object gives a still, trailless shape at
 * the default size of 1.6. `haunts` is a radius in the measure of the world, not of the enlarged
 * model, so a bigger `size` doesn't widen the ring that shows it. `particles` are added to the
 * dark glow and never replace it.
 */
interface Flying {
  particles?: readonly Layer[];
  trail?: string;
  /** Seconds of a full turn, and about which axis. */
  spin?: readonly [seconds: number, axis: 'x' | 'y' | 'z'];
  /** Floats a little above the ground instead of at the height of a hand, and strikes so far around itself. */
  haunts?: number;
  /** Times its true size: what strikes must be seen on a small screen. */
  size?: number;
}
/**
 * Unit vectors for the letters that `spin` may name. A new letter has to be added both here and in
 * the type of `spin`, or the lookup in `flies` no longer compiles.
 */
const axes = { x: [1, 0, 0], y: [0, 1, 0], z: [0, 0, 1] } as const;

/** Dark behind whatever shines, so that it stands out from pale ground as well. */
const shade: Layer = {
  sprite: 'glow',
  count: 1,
  life: 0.5,
  loop: true,
  front: -0.7,
  size: 1.5,
  colour: '#1c0a3ad0',
};

/**
 * Splits a shot into two nodes side by side: `GameObject` holds the solid pieces under `Body`, and
 * `Light` holds particles and trail. The turning motion is made for `Body` alone, so rings, halos
 * and sparks beside it don't tumble along. Both nodes must therefore get the same position and
 * size, or the glow would drift away from the shape. Without `haunts`, `trail` and `particles`,
 * `Light` still carries the dark glow.
 */
const flies = (
  pieces: readonly Piece[],
  { particles = [], trail, spin, haunts, size = 1.6 }: Flying = {},
): Model => {
  // Shared by both nodes so that they can't come apart. The test is for a truthy value: `haunts:
  // 0` counts as not haunting and leaves the shot at height 0, while 1.6, as for the yarn, lifts
  // it to 0.6.
  const place = { at: [0, haunts ? 0.6 : 0, 0], size } as const;
  // The ring sits inside `Light`, which is itself enlarged by `size`, so radius and offset are
  // divided by it first. For `boss_orb`, 2 / 1.6 gives 1.25, which the node brings back to 2. The
  // offset comes out as 0.55 below the node in the same way, and since the node floats at 0.6, the
  // ring lies 0.05 above the ground at whatever size. A shot that doesn't haunt gets an empty
  // list, which spreads to nothing.
  const reach = haunts ? edge('ring', haunts / size, '#ffffffa0', 0.5, { at: [0, -0.55 / size, 0] }) : [];
  // `motions` and the `animated` mark both hang on `spin`, so a model has either both or neither.
  // The trail's width is multiplied by `size` here by hand: 0.48 at the default of 1.6, 0.33 for
  // `sword_wave` at 1.1. With no trail colour the key is left out altogether.
  return {
    motions: spin && [spinning('Body', spin[0], axes[spin[1]])],
    children: {
      GameObject: { ...place, extras: spin && { animated: true }, children: { Body: { pieces } } },
      Light: {
        ...place,
        extras: {
          particles: [...reach, shade, ...particles],
          ...(trail && { trail: { life: 0.26, width: 0.3 * size, colour: trail, shine: true } }),
        },
      },
    },
  };
};

/**
 * Keys share one namespace with the tables for lying and striking shots, where a later table wins
 * over an equal key. Shapes point along +z, the way of flight. `roll` and `hook` bypass `flies`,
 * so they get neither the dark glow nor the enlargement. The chain's six beads sit at (i + 0.5) /
 * 21, filling a length of 6 / 21, which is 1 / 3.5; stretched by 3.5 times the distance, it spans
 * just that distance. Its turn of -90 degrees lays it along -z, behind the claws. Changing the
 * number of beads or their spacing breaks this sum.
 */
export const flying: Record<string, Model> = {
  arrow: flies(arrow('#a8744a', '#ffffff', '#ffffff', 1.7), { trail: '#ffffff90' }),
  arrow_gold: flies(arrow('#ffd24a', '#fff6c8', '#ffb52e', 1.5, 0.7), {
    trail: '#ffd24ac0',
    particles: [halo('#ffc92e', 0.9)],
  }),
  arrow_claw: flies(arrow('#ff8fb3', '#ffd9e6', '#ff5d8f', 1.8, 0.2), { trail: '#ff8fb3b0' }),
  arrow_poison: flies(arrow('#5a8a3a', '#9dff5a', '#6cc24a', 1.8, 0.2), {
    trail: '#8cff5a90',
    particles: [sparks('#8cff5a', 5)],
  }),
  arrow_shadow: flies(arrow('#5a3fa8', '#d8b0ff', '#2c2750', 1.9, 0.3), {
    trail: '#8f5aff',
    particles: [halo('#7a4fff', 1.2)],
  }),
  bolt: flies([piece(ball([0, 0, 0], 0.2), ['#7a3fff', '#f0dcff'], 120, 0.5)], {
    trail: '#9a6affd0',
    particles: [halo('#9a6aff', 0.9), sparks('#d0a8ff')],
  }),
  bolt_big: flies(
    [
      piece(ball([0, 0, 0], 0.32), ['#7a3fff', '#e0c0ff'], 160, 0.8),
      piece(turn(hoop([0.44, 0.52], [-0.03, 0.03], 0.015), [24, 0, 0]), '#ffd257', 260, 0.5),
    ],
    { spin: [0.8, 'y'], trail: '#8f5affd0', particles: [halo('#8f5aff', 1.5), sparks('#d0a8ff', 12)] },
  ),
  fireball: flies([piece(ball([0, 0, 0], 0.27), ['#ff5a1f', '#ffe88a'], 140, 0.9)], {
    trail: '#ff8a2ad0',
    particles: [halo('#ff8a2a', 1.2), flames(['#ffe14d', '#ff5a1f']), smoke('#5a3a4a')],
  }),
  ice_lance: flies([piece(size(forward(crystal), 1.3), ['#7fd0ff', '#ffffff'], 120, 0.4)], {
    trail: '#a8e8ffb0',
    spin: [0.6, 'z'],
    particles: [sparks('#c9f4ff', 6)],
  }),
  spore_ball: flies(
    [
      piece(ball([0, 0, 0], 0.3), run('#9a5ad0', 0.3), 160),
      piece(
        join(0, ...[0, 72, 144, 216, 288].map((a) => turn(ball([0.25, 0.1, 0], 0.09), [0, a, a / 3]))),
        '#ffd9ff',
        200,
        0.3,
      ),
    ],
    { spin: [1, 'x'], trail: '#b07ae0b0', particles: [smoke('#b07ae0')] },
  ),
  talisman: flies(
    [
      piece(turn(paper, [90, 0, 0]), '#ffe27a', 50, 0.5),
      piece(box([0, 0.02, 0], [0.05, 0.012, 0.18], 0.01), '#e8423f', 40),
    ],
    { trail: '#ffe27aa0', particles: [halo('#ffd24a', 0.8)] },
  ),
  sword_wave: flies([piece(crescent(1), ['#5ab8ff', '#e0f8ff'], 220, 0.7)], {
    size: 1.1,
    trail: '#7ad0ff80',
    particles: [halo('#5ab8ff', 1.4)],
  }),
  shield: flies(
    [
      piece(size(ball([0, 0, 0], 0.42), [1, 0.3, 1]), run('#4f7dff', 0.3), 200),
      piece(hoop([0.36, 0.46], [-0.04, 0.04], 0.02), '#ffd257', 260),
      piece(move(turn(plate(star(5, 0.2, 0.1), 0.04, 0.01), [90, 0, 0]), [0, 0.12, 0]), '#fff0a8', 140, 0.3),
    ],
    { size: 1.4, spin: [0.35, 'y'], trail: '#9fc4ffa0' },
  ),
  feather: flies(
    [-0.7, 0, 0.7].map((x) =>
      piece(
        move(size(forward(plate(quill, 0.03, 0.02)), 1.2), [x, 0, x === 0 ? 0.2 : 0]),
        ['#38c7b4', '#ffffff'],
        100,
        0.3,
      ),
    ),
    { size: 1.15, trail: '#8ff0e0a0' },
  ),
  star: flies([piece(forward(plate(star(5, 0.42, 0.2), 0.07, 0.03)), ['#ff8fc8', '#fff0fa'], 160, 0.6)], {
    spin: [0.6, 'y'],
    trail: '#ffa8dcb0',
    particles: [sparks('#ffc8ea')],
  }),
  fox_fire: flies(
    [
      piece(ball([0, 0, 0], [0.22, 0.26, 0.2]), ['#4f9aff', '#d0f0ff'], 140, 0.8),
      eyes('#1f2a6a', 0.08, 0.19),
    ],
    { haunts: 1.5, particles: [flames(['#a8e0ff', '#3f7dff'], 0.8), halo('#5aa8ff', 1.1)] },
  ),
  phoenix: flies(
    [
      piece(
        join(0.05, ball([0, 0, 0], [0.14, 0.13, 0.26]), ball([0, 0.1, 0.26], 0.12)),
        ['#ff5a1f', '#ffc92e'],
        180,
        0.5,
      ),
      piece(turn(wings, [-90, 0, 0]), ['#ff7a2f', '#ffe14d'], 200, 0.5),
    ],
    { trail: '#ff8a2ac0', particles: [flames(['#ffe14d', '#ff4a1f'], 0.5), halo('#ff8a2a', 1.2)] },
  ),
  spirit: flies(
    [
      piece(
        join(
          0.1,
          ball([0, 0, 0], 0.24),
          limb([
            [0, 0, -0.1, 0.16],
            [0, 0.1, -0.5, 0.02],
          ]),
        ),
        ['#c9f0ff', '#ffffff'],
        180,
        0.6,
      ),
      eyes('#3a5a8a', 0.09, 0.22),
    ],
    { haunts: 1.8, particles: [halo('#d0f0ff', 1.1), sparks('#ffffff', 5)] },
  ),
  yarn: flies(
    [
      piece(ball([0, 0, 0], 0.3), run('#ff8fb3', 0.3), 160),
      piece(
        join(0, ...[0, 50, 100].map((a) => turn(hoop([0.28, 0.33], [-0.02, 0.02], 0.015), [a, a * 2, 0]))),
        '#ffd0e0',
        420,
      ),
    ],
    { haunts: 1.6, spin: [0.7, 'x'], trail: '#ff8fb390' },
  ),
  roll: {
    children: {
      Light: {
        extras: {
          particles: [
            {
              sprite: 'puff',
              count: 14,
              life: 0.5,
              over: 0.5,
              loop: true,
              stay: true,
              at: [0, 0.3, 0],
              ring: true,
              radius: 0.5,
              speed: 0.8,
              size: [0.5, 1, 0.3],
              colour: ['#e8dcffc0', '#e8dcff00'],
            },
          ],
        },
      },
    },
  },
  /** The game stretches the chain to the thrower: 3.5 times the distance. */
  hook: {
    children: {
      GameObject: {
        children: {
          Body: {
            pieces: [
              piece(
                join(
                  0.04,
                  ball([0, 0, 0], 0.2),
                  ...[0, 120, 240].map((a) =>
                    turn(
                      limb([
                        [0, 0.1, 0.1, 0.09],
                        [0, 0.36, 0.36, 0.09],
                        [0, 0.2, 0.7, 0.02],
                      ]),
                      [0, 0, a],
                    ),
                  ),
                ),
                run('#8f6ae0', 0.35),
                420,
                0.3,
              ),
            ],
          },
          Chain: {
            turn: [-90, 0, 0],
            pieces: [
              piece(
                join(
                  0,
                  ...Array.from({ length: 6 }, (_, i) => ball([0, (i + 0.5) / 21, 0], [0.05, 0.022, 0.05])),
                ),
                '#c9b0ff',
                260,
                0.3,
              ),
            ],
          },
        },
      },
    },
  },
  boss_orb: flies(
    [
      piece(
        join(0.05, ball([0, 0.05, 0], [0.42, 0.38, 0.4]), box([0, -0.28, 0.1], [0.2, 0.14, 0.2], 0.08)),
        ['#b08aff', '#f0e4ff'],
        260,
        0.4,
      ),
      piece(both(ball([0.16, 0.02, 0.36], [0.1, 0.12, 0.06])), '#2b1a4a', 100),
    ],
    { haunts: 2, particles: [flames(['#d0a8ff', '#7a3fff'], 1.3), halo('#8f5aff', 1.8)] },
  ),
  boss_pumpkin: flies(pumpkin, {
    haunts: 2,
    particles: [flames(['#ffe14d', '#ff5a1f'], 1.2), halo('#ff8a2a', 1.7)],
  }),
};
