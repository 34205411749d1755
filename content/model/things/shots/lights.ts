/** Layers of particles that shots have in common. */
import type { Layer } from '../../../../src/engine/scene/emitter';
/**
 * Appends its own alpha, so `colour` must be six hex digits without one. It swells by a fifth and
 * returns to its first size, so the loop closes without a jump.
 */
export const halo = (colour: string, wide: number): Layer => ({
  sprite: 'glow',
  count: 1,
  life: 0.5,
  loop: true,
  size: [wide, wide * 1.2, wide],
  colour: `${colour}a0`,
  shine: true,
});
/**
 * Takes `colour` as it is, so it may carry an alpha. Sparks shrink to nothing instead of fading.
 */
export const sparks = (colour: string, count = 8): Layer => ({
  sprite: 'spark',
  count,
  life: 0.5,
  over: 0.5,
  loop: true,
  stay: true,
  radius: 0.2,
  speed: 0.6,
  size: [0.35, 0],
  colour,
  shine: true,
});
/**
 * Needs six hex digits as well: the same tint is used twice, with alpha `c0` and then `00`, to
 * fade out.
 */
export const smoke = (colour: string): Layer => ({
  sprite: 'puff',
  count: 8,
  life: 0.5,
  over: 0.5,
  loop: true,
  stay: true,
  radius: 0.1,
  speed: 0.3,
  size: [0.5, 0.8, 0.2],
  colour: [`${colour}c0`, `${colour}00`],
});
export const flames = (colours: readonly string[], wide = 0.7): Layer => ({
  sprite: 'flame',
  count: 8,
  life: 0.5,
  over: 0.5,
  loop: true,
  warm: true,
  radius: 0.16,
  way: [0, 1, 0],
  speed: 1.2,
  size: [wide, wide * 0.8, 0],
  colour: colours,
});
/** Rises from a circle on the ground. */
export const rising = (
  sprite: Layer['sprite'],
  radius: number,
  colour: Layer['colour'],
  count: number,
  wide: number,
): Layer => ({
  sprite,
  count,
  life: [0.6, 1],
  over: 1,
  loop: true,
  warm: true,
  disc: true,
  at: [0, 0.2, 0],
  radius,
  way: [0, 1, 0],
  speed: [0.6, 1.4],
  size: [wide * 0.5, wide, 0],
  colour,
});
/**
 * Everything scales with `wide`: 1.5 gives a radius of 0.525, a height of 0.45 and a halo of 2.7.
 * The overrides must follow the spread, or the values from `flames` would win.
 */
export const blaze = (wide: number): Layer[] => [
  {
    ...flames(['#ffe14d', '#ff8a1f', '#e8321f'], wide),
    count: 12,
    radius: wide * 0.35,
    at: [0, wide * 0.3, 0],
    speed: wide,
  },
  halo('#ff8a2a', wide * 1.8),
];
