/** The layers of which effects are made, and the colours of the elements. */
import type { Layer } from '../../src/engine/scene/emitter';

type More = Partial<Layer>;

/** From the hot middle to what is left at the end. */
export interface Hues {
  hot: string;
  main: string;
  deep: string;
  rest: string;
}

export const fire: Hues = { hot: '#fff2a0', main: '#ff9a1f', deep: '#e8321f', rest: '#5a2c48' };
export const ice: Hues = { hot: '#f2fdff', main: '#79d6ff', deep: '#2f86ea', rest: '#bfe6ff' };
export const leaf: Hues = { hot: '#eaffb0', main: '#86dd4a', deep: '#2c9a45', rest: '#2f6a4a' };
export const dark: Hues = { hot: '#f3d4ff', main: '#b060ff', deep: '#5a24b8', rest: '#34185e' };
/** Darkness that shows on violet stone. */
export const doom: Hues = { hot: '#fff0fc', main: '#f458d4', deep: '#a81fae', rest: '#3a0f4e' };
export const light: Hues = { hot: '#fffbe0', main: '#ffd23f', deep: '#ff9416', rest: '#ffe9a8' };
export const air: Hues = { hot: '#ffffff', main: '#bdeeff', deep: '#6fb4f0', rest: '#dff3ff' };
export const stone: Hues = { hot: '#fff0d8', main: '#d8c4b0', deep: '#8a7484', rest: '#6a5a78' };
/** Stone that shows on pale ground and on brown. */
export const rock: Hues = { hot: '#fff3d0', main: '#efc27e', deep: '#a8683c', rest: '#4f3030' };
export const rose: Hues = { hot: '#fff0f8', main: '#ff7fc0', deep: '#e83a90', rest: '#ffc0e0' };
export const blood: Hues = { hot: '#ffd8c8', main: '#ff4a3a', deep: '#b8142a', rest: '#5a1830' };
export const blue: Hues = { hot: '#e8f6ff', main: '#4f9dff', deep: '#2a55e0', rest: '#1f3a9a' };

/** The colour that fades to nothing. */
export const gone = (colour: string) => `${colour}00`;

/** Lies on the ground and fades. */
export const mark = (
  sprite: Layer['sprite'],
  colour: string,
  radius: number,
  life: number,
  more: More = {},
): Layer => ({
  sprite,
  count: 1,
  life,
  at: [0, 0.06, 0],
  face: 'ground',
  size: [radius * 1.6, radius * 2, radius * 2, radius * 2],
  colour: [colour, colour, colour, gone(colour)],
  ...more,
});

/** Lies on the ground, or a little above it, for as long as the effect is shown. */
export const lasting = (
  sprite: Layer['sprite'],
  colour: string,
  size: Layer['size'],
  life: number,
  more: More = {},
): Layer => mark(sprite, colour, 0, life, { size, colour, loop: true, ...more });

/** A ring that runs out over the ground. */
export const wave = (colour: string, radius: number, life: number, more: More = {}): Layer =>
  mark('ring', colour, radius, life, {
    size: [radius * 0.4, radius * 1.5, radius * 1.9, radius * 2],
    ...more,
  });

/** Light for a moment. */
export const flash = (colour: string, size: number, life = 0.22, more: More = {}): Layer => ({
  sprite: 'burst',
  count: 1,
  life,
  at: [0, 1.1, 0],
  front: 1.5,
  size: [size * 0.6, size * 1.3, size * 1.4],
  colour: [colour, colour, gone(colour)],
  turn: [0, 90],
  shine: true,
  ...more,
});

/** Flies out to all sides. */
export const spray = (
  sprite: Layer['sprite'],
  colour: Layer['colour'],
  count: number,
  reach: number,
  size: number,
  life: number,
  more: More = {},
): Layer => ({
  sprite,
  count,
  life: [life * 0.7, life],
  at: [0, 1.1, 0],
  front: 1.3,
  radius: reach * 0.3,
  speed: [(reach * 0.6) / life, reach / life],
  size: [size * 0.8, size * 1.3, size * 1.1, 0],
  colour,
  turn: [0, 360],
  ...more,
});

/** Clouds or flames that run out over the ground as a ring. */
export const roll = (
  sprite: Layer['sprite'],
  colour: Layer['colour'],
  count: number,
  radius: number,
  size: number,
  life: number,
  more: More = {},
): Layer => ({
  sprite,
  count,
  life: [life * 0.8, life],
  at: [0, 0.35, 0],
  ring: true,
  even: true,
  radius: radius * 0.35,
  speed: [(radius * 0.55) / life, (radius * 0.68) / life],
  size: [size * 0.5, size, size * 0.9, 0],
  colour,
  ...more,
});

/** Goes up or down around a body for as long as the effect is shown. */
export const around = (
  sprite: Layer['sprite'],
  colour: Layer['colour'],
  count: number,
  size: number,
  more: More = {},
): Layer => ({
  sprite,
  count,
  life: [0.7, 1],
  over: 1,
  loop: true,
  warm: true,
  at: [0, 0.2, 0],
  ring: true,
  even: true,
  radius: 1.1,
  way: [0, 1, 0],
  speed: [1.6, 2.8],
  front: 0.6,
  size: [size * 0.6, size * 1.3, size * 1.2, 0],
  colour,
  ...more,
});

/** Rises around a body only once. */
export const rising = (
  sprite: Layer['sprite'],
  colour: Layer['colour'],
  count: number,
  size: number,
  more: More = {},
): Layer => around(sprite, colour, count, size, { loop: false, warm: false, even: false, ...more });

/** Circles over a head for as long as the effect is shown. */
export const crown = (sprite: Layer['sprite'], colour: string, count: number, size: number): Layer => ({
  sprite,
  count,
  life: 1.5,
  loop: true,
  at: [0, 2.5, 0],
  ring: true,
  even: true,
  radius: 0.95,
  front: 0.5,
  orbit: 240,
  size,
  colour,
});

/** A blade's way through the air: a crescent that is swept around the body. `side` 1 goes from right to left. */
export const sweep = (colour: string, reach: number, life: number, side: 1 | -1): Layer => ({
  sprite: 'slash',
  count: 1,
  life,
  at: [0, 0.9, reach * 0.3],
  face: 'ground',
  size: [reach * 1.5, reach * 1.8, reach * 1.85],
  colour: [colour, colour, gone(colour)],
  turn: 180 + side * 55,
  spin: (-side * 110) / life,
});

/** A breath from the mouth: `long` units ahead, `degrees` wide. */
export const breath = (
  sprite: Layer['sprite'],
  colour: Layer['colour'],
  count: number,
  long: number,
  degrees: number,
  size: number,
  more: More = {},
): Layer => ({
  sprite,
  count,
  life: [0.4, 0.55],
  over: 0.6,
  at: [0, 0.9, 0.5],
  way: [0, 0, 1],
  spread: degrees,
  speed: [long * 1.5, long * 2],
  size: [size * 0.4, size * 0.9, size, size * 0.7],
  colour,
  turn: [0, 360],
  ...more,
});
