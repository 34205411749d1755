/**
 * What tells on the ground where a blow will come. A pale line and a red one keep it apart from any floor; red fills it
 * up, and it flashes just before the blow.
 */
import type { Layer } from '../../../src/engine/scene/emitter';
import { area, border, type sector } from '../marks';
import { merge } from '../skin';
import { type Model, motion } from './thing';

/** What endangers the player is always red. */
export const danger = '#ff2d20';
const pale = '#fff4d2';
/** Seconds. */
const flash = 0.14;

/** Lies on the ground and shows how far something reaches. */
export const ground = (
  sprite: Layer['sprite'],
  radius: number,
  colour: string,
  life: number,
  more: Partial<Layer> = {},
): Layer => ({
  sprite,
  count: 1,
  life,
  at: [0, 0.05, 0],
  face: 'ground',
  size: radius * 2,
  colour,
  warns: true,
  ...more,
});

/** The pale line lies under the red one and shows outside of it: so many times as large as the sprite. */
const pastEdge = { ring: 1.08, circle: 1.13 };

/** How far it reaches. Those whom it endangers see a red edge, and a pale line that keeps it apart from any floor. */
export const edge = (
  sprite: keyof typeof pastEdge,
  radius: number,
  colour: string,
  life: number,
  more: Partial<Layer> = {},
): readonly Layer[] => [
  ground('ring', radius * pastEdge[sprite], pale, life, {
    ...more,
    loop: true,
    warns: false,
    onlyInDanger: true,
  }),
  ground(sprite, radius, colour, life, { ...more, loop: true }),
];

/** A circle on which something lands after some seconds. */
export const target = (radius: number, colour: string, seconds: number): Layer[] => [
  ground('ring', radius * 1.08, pale, seconds, { warns: false }),
  ground('disc', radius, `${colour}b0`, seconds, { size: [0, radius * 2] }),
  ground('ring', radius, colour, seconds),
  ground('disc', radius, '#ffffffc0', flash, { delay: seconds - flash, warns: false }),
];

interface Stretch {
  /** How many times as long as wide the game makes the shape. */
  long?: number;
  /** Times the width of its lines. */
  line?: number;
}

/** A shape that fills within two seconds, or as many as the game gives it. */
export function warns(shape: ReturnType<typeof sector>, { long = 1, line = 1 }: Stretch = {}): Model {
  const full = 1 - flash / 2;
  const wide = long > 1 ? 1 : 0.02;
  return {
    motions: [
      motion('Idle', 2, {
        Fill: {
          size: [
            [0, [wide, 1, 0.02]],
            [full, [1, 1, 1]],
            [1, [1, 1, 1]],
          ],
        },
        Flash: {
          size: [
            [0, 0.001],
            [full - 0.01, 0.001],
            [full, 1],
            [1, 1],
          ],
        },
      }),
    ],
    children: {
      Rim: {
        mark: merge([
          area(shape, danger, 0.34),
          border(shape, pale, [0, 0.02 * line], long),
          border(shape, danger, [0.02 * line, 0.07 * line], long),
        ]),
      },
      GameObject: {
        extras: { animated: true },
        children: {
          Fill: { mark: area(shape, danger, 0.75, 0.035) },
          // half of the screen may lie under it, so it only grows pale
          Flash: { mark: area(shape, '#ffffff', 0.4, 0.05) },
        },
      },
    },
  };
}
