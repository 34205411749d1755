/**
 * All effects by the names of their files, each with up to four layers. Their origin is the ground below whom or what
 * they show; +z is ahead. What a buff shows goes on for as long as it is needed.
 */
import type { Layer } from '../../src/engine/scene/emitter';
import {
  air,
  around,
  blood,
  blue,
  breath,
  crown,
  dark,
  doom,
  fire,
  flash,
  gone,
  type Hues,
  ice,
  lasting,
  leaf,
  light,
  mark,
  rising,
  rock,
  roll,
  rose,
  spray,
  stone,
  sweep,
  wave,
} from './layers';

/** A small blast of an element; what flies off tells which. */
const burst = (hues: Hues, sprite: Layer['sprite'], size: number, reach = 1.5): Layer[] => [
  mark('glow', hues.deep, reach * 1.4, 0.5),
  spray('puff', [hues.main, hues.deep, gone(hues.rest)], 9, reach * 0.8, 1.1, 0.5),
  spray(sprite, [hues.hot, hues.main, hues.deep], 12, reach * 1.5, size, 0.6, { fall: 5 }),
  flash(hues.main, reach * 1.7),
];

/** A ring of an element that runs out from a body. */
const nova = (hues: Hues, sprite: Layer['sprite'], size: number, radius = 4): Layer[] => [
  wave(hues.main, radius, 0.6),
  mark('glow', `${hues.deep}b0`, radius * 1.1, 0.5, { size: [1, radius * 2, radius * 2.2] }),
  roll(sprite, [hues.hot, hues.main, hues.deep], 22, radius, size, 0.6),
];

/** Blades or leaves that whirl around a body. */
const whirl = (hues: Hues, sprite: Layer['sprite'], count: number, size: number, radius: number): Layer[] => [
  mark('slash', hues.main, radius, 0.4, {
    count: 2,
    over: 0.4,
    loop: true,
    at: [0, 0.9, 0],
    size: radius * 2.6,
    turn: [0, 360],
    spin: 900,
  }),
  lasting('ring', `${hues.deep}c0`, radius * 2, 0.4),
  {
    sprite,
    count,
    life: 0.8,
    loop: true,
    at: [0, 0.9, 0],
    ring: true,
    even: true,
    radius: radius * 0.86,
    orbit: 640,
    spin: 500,
    size,
    colour: [hues.hot, hues.main, hues.hot],
  },
];

/** A blow on the ground: it breaks, and something rises from it. */
const quake = (hues: Hues, sprite: Layer['sprite'], size: number, radius = 3.5): Layer[] => [
  mark('crack', hues.rest, radius * 0.95, 0.8, { size: [radius, radius * 1.9, radius * 1.9, radius * 1.9] }),
  wave(hues.main, radius, 0.5),
  roll('puff', [stone.hot, stone.main, gone(stone.main)], 14, radius, 1.1, 0.6),
  spray(sprite, [hues.hot, hues.main, hues.deep], 14, radius * 0.7, size, 0.7, {
    way: [0, 1, 0],
    spread: 90,
    fall: 14,
  }),
];

/** A boss strikes the ground, six units around. */
const slam = (hues: Hues, sprite: Layer['sprite'], size: number): Layer[] => [
  mark('crack', hues.rest, 5.4, 0.9, { size: [5, 10.8, 10.8, 10.8] }),
  wave(hues.main, 6, 0.55),
  roll('puff', [hues.hot, hues.main, gone(hues.deep)], 20, 6, 1.9, 0.7),
  roll(sprite, [hues.hot, hues.main, hues.deep], 18, 5, size, 0.85, {
    at: [0, 0.8, 0],
    way: undefined,
    fall: 3,
  }),
];

/** A boss breathes over all that its warning has shown: nine units far, a third of a circle wide. */
const blast = (hues: Hues, sprite: Layer['sprite'], size: number): Layer[] => {
  const fan: Partial<Layer> = { even: true, life: 0.5, over: 0.55, speed: 15.5 };
  return [
    breath('puff', [hues.main, `${hues.main}e0`, `${hues.deep}c0`, gone(hues.deep)], 45, 9, 108, 2.7, fan),
    breath(sprite, [hues.hot, hues.main, hues.hot], 30, 9, 100, size, { ...fan, at: [0, 1.3, 0.5] }),
  ];
};

/** Nothing is left of a boss but what he was made of: it flies high and comes down slowly. */
const end = (hues: Hues, sprite: Layer['sprite'], size: number): Layer[] => [
  flash(hues.hot, 9, 0.35),
  mark('glow', hues.main, 5, 1.6),
  spray('puff', [hues.hot, hues.main, gone(hues.deep)], 18, 5, 2.6, 1),
  spray(sprite, [hues.hot, hues.main, hues.main, hues.deep], 46, 9, size, 2.4, {
    way: [0, 1, 0],
    spread: 75,
    fall: 5,
    spin: [-200, 200],
  }),
];

/** A thin line straight ahead. */
const cut = (colour: string, wide: number, stretch: number): Layer => ({
  sprite: 'glow',
  count: 1,
  life: 0.36,
  at: [0, 1, 2.6],
  way: [0, 0, 1],
  speed: 2,
  face: 'way',
  stretch,
  size: [wide, wide * 0.8, 0],
  colour,
});

const smoke = (colour: string, size = 1.6): Layer =>
  spray('puff', [colour, colour, gone(colour)], 12, 1, size * 0.75, 0.4, { at: [0, 0.9, 0] });

const skills: Record<string, Layer[]> = {
  // struck, or under a spell
  zhenhan: [
    flash(light.hot, 2.2, 0.2, { at: [0, 1.9, 0] }),
    wave(light.main, 1.1, 0.4, { at: [0, 2.1, 0] }),
    spray('star', [light.hot, light.main, light.deep], 7, 1.5, 0.55, 0.55, {
      at: [0, 2.1, 0],
      spin: [-300, 300],
    }),
  ],
  xuanyun: [
    crown('star', light.main, 3, 0.62),
    lasting('ring', `${light.deep}a0`, 1.7, 1, { at: [0, 2.45, 0] }),
  ],
  charmed: [
    crown('heart', rose.main, 4, 0.55),
    around('heart', [rose.hot, rose.main, gone(rose.main)], 4, 0.4),
  ],
  wudi: [
    {
      sprite: 'ring',
      count: 1,
      life: 1,
      loop: true,
      at: [0, 1.2, 0],
      size: [3.3, 3.5, 3.3],
      colour: light.main,
    },
    {
      sprite: 'glow',
      count: 1,
      life: 1,
      loop: true,
      at: [0, 1.2, 0],
      size: [3.6, 4, 3.6],
      colour: `${light.deep}90`,
      shine: true,
    },
    around('spark', light.hot, 8, 0.55, { radius: 1.3, shine: true }),
    lasting('circle', `${light.main}c0`, 3, 2, { spin: 90 }),
  ],
  jizou: [
    {
      sprite: 'glow',
      count: 10,
      life: 0.3,
      over: 0.3,
      loop: true,
      stay: true,
      at: [0, 1, -0.7],
      radius: 1,
      front: 0.6,
      way: [0, 0, -1],
      speed: 5,
      face: 'way',
      stretch: 8,
      size: 0.34,
      colour: [air.hot, gone(air.main)],
    },
    around('puff', [air.hot, air.main, gone(air.main)], 8, 0.75, {
      stay: true,
      even: false,
      at: [0, 0.3, -0.7],
      speed: 0.4,
      radius: 0.5,
      life: 0.5,
    }),
  ],
  gongjibuff: [
    around('flame', [blood.hot, blood.main, blood.deep], 13, 0.75),
    mark('ring', blood.main, 1.1, 1, { count: 2, over: 1, loop: true }),
    around('spark', [light.main, blood.main], 8, 0.5, { radius: 0.9, shine: true }),
  ],
  zhiyu: [
    around('cross', [leaf.hot, '#4fe06a', '#2cb84f'], 11, 0.55),
    around('leaf', [leaf.main, leaf.deep], 7, 0.5, { radius: 1, orbit: 120, spin: 200 }),
    lasting('glow', '#3fe06ab0', [2.4, 3, 2.4], 1),
  ],
  guard: [
    {
      sprite: 'shard',
      count: 6,
      life: 2,
      loop: true,
      at: [0, 1.2, 0],
      ring: true,
      even: true,
      radius: 1.15,
      orbit: 180,
      size: 0.85,
      colour: blue.main,
    },
    lasting('circle', blue.main, 2.8, 2, { spin: -90 }),
    around('spark', blue.hot, 6, 0.4, { radius: 1.1, shine: true }),
  ],
  slowed: [
    mark('ring', ice.deep, 1.1, 1.2, { count: 2, over: 1.2, loop: true, size: [2.4, 1] }),
    around('glow', ['#d8ecff', '#7fb0f0'], 12, 0.42, { at: [0, 1.9, 0], way: [0, -1, 0], speed: [1.2, 1.8] }),
    lasting('glow', '#4a6ab0c0', 2.6, 1),
  ],
  frozen: [
    {
      sprite: 'shard',
      count: 9,
      life: 2,
      loop: true,
      at: [0, 0.45, 0],
      ring: true,
      even: true,
      radius: 0.62,
      size: [1.25, 1.3, 1.25],
      colour: '#9fe2ffe8',
      turn: [-24, 24],
    },
    lasting('crack', ice.hot, 3, 2),
    around('spark', ice.hot, 7, 0.4, { speed: [0.3, 0.7], radius: 0.9, shine: true }),
  ],
  weak: [
    around('skull', [dark.hot, dark.main, dark.main], 8, 0.6, {
      at: [0, 2.2, 0],
      way: [0, -1, 0],
      radius: 0.9,
      orbit: 90,
    }),
    lasting('glow', `${dark.deep}c0`, [2.2, 2.8, 2.2], 1),
  ],
  ablaze: [
    lasting('glow', `${fire.deep}c0`, [3, 3.5, 3], 1),
    around('puff', [gone(fire.rest), `${fire.rest}c0`, gone(fire.rest)], 7, 1.1, {
      at: [0, 1.2, 0],
      radius: 0.4,
    }),
    around('flame', [fire.hot, fire.main, fire.deep], 16, 1.25, { radius: 0.6, life: [0.5, 0.8] }),
  ],

  // strikes
  slash_right: [
    sweep(blue.main, 2.6, 0.32, 1),
    sweep('#ffffff', 2.3, 0.28, 1),
    spray('spark', air.hot, 6, 1.4, 0.4, 0.3, { at: [0, 0.9, 1.8], shine: true }),
  ],
  slash_left: [
    sweep(blue.main, 2.6, 0.32, -1),
    sweep('#ffffff', 2.3, 0.28, -1),
    spray('spark', air.hot, 6, 1.4, 0.4, 0.3, { at: [0, 0.9, 1.8], shine: true }),
  ],
  slash_heavy: [
    sweep(light.deep, 3.2, 0.4, 1),
    sweep(light.hot, 2.8, 0.34, 1),
    mark('crack', stone.rest, 1.2, 0.45, { at: [0, 0.06, 2.6], delay: 0.1 }),
    spray('star', [light.hot, light.main], 9, 2, 0.45, 0.4, { at: [0, 0.5, 2.6], fall: 8 }),
  ],
  slash_crimson: [
    cut(blood.main, 1.3, 4),
    cut('#ffffff', 0.5, 9),
    spray('leaf', [blood.main, blood.deep], 9, 1.6, 0.4, 0.4, { at: [0, 0.9, 3.4], spin: 400 }),
  ],
  whirl_blue: whirl(blue, 'shard', 4, 0.8, 2.6),
  whirl_fire: whirl(fire, 'flame', 12, 1.1, 2.8),
  whirl_leaf: whirl(leaf, 'leaf', 12, 0.7, 2.6),
  whirl_wing: whirl(air, 'leaf', 12, 0.75, 2.8),
  quake: quake(stone, 'shard', 0.5),
  quake_fire: quake(fire, 'flame', 1),
  quake_light: [
    mark('circle', light.main, 3.4, 0.8, { spin: 60 }),
    wave(light.deep, 3.5, 0.5, { delay: 0.15 }),
    roll('shard', [light.hot, light.main, light.main], 10, 3, 2, 0.7, {
      at: [0, 1, 0],
      turn: 180,
      radius: 2.6,
      speed: 0.2,
      size: [0.6, 2, 2, 0],
    }),
    flash(light.main, 3, 0.25),
  ],

  // blasts
  huoqiu_bao_yellow: burst({ ...fire, deep: '#ff7a1f' }, 'flame', 0.85, 2),
  burst_white: [
    flash(air.main, 2, 0.18),
    spray('spark', [air.hot, air.main], 9, 1.8, 0.7, 0.38, { shine: true }),
    wave(air.main, 1.7, 0.3),
  ],
  burst_fire: burst(fire, 'flame', 0.8),
  burst_ice: burst(ice, 'shard', 0.75),
  burst_spore: burst(dark, 'ring', 0.45),
  burst_dark: burst(dark, 'skull', 0.6),
  burst_star: burst(rose, 'star', 0.6),
  burst_bolt: [
    {
      sprite: 'bolt',
      count: 2,
      life: 0.22,
      over: 0.12,
      at: [0, 3, 0],
      front: 1.5,
      way: [0, 1, 0],
      speed: 0.01,
      face: 'way',
      stretch: 2.6,
      size: [2.9, 2.4],
      colour: ['#ffffff', '#6fb4ff', gone(blue.main)],
    },
    mark('crack', blue.main, 1.6, 0.5),
    flash(blue.main, 3, 0.25),
    spray('spark', [air.hot, blue.main], 10, 2, 0.5, 0.4, { shine: true }),
  ],
  nova_ice: nova(ice, 'shard', 1),
  nova_fire: nova(fire, 'flame', 1.3),
  nova_wind: nova(air, 'puff', 0.9),
  nova_heal: nova({ ...leaf, main: '#4fe06a' }, 'cross', 0.6),
  nova_spore: nova(dark, 'puff', 1.1),
  nova_moon: nova({ hot: '#ffffff', main: '#c9c8ff', deep: '#7a78f0', rest: '#3a3a8a' }, 'star', 0.6),
  cone_wind: [
    breath('slash', [air.hot, air.hot, air.main, gone(air.main)], 16, 5, 50, 2.4, {
      face: 'ground',
      turn: [150, 210],
    }),
    breath('puff', [air.hot, air.main, gone(air.main)], 18, 5, 54, 1.4),
  ],
  cone_fire: [
    breath('puff', [fire.deep, fire.rest, gone(fire.rest)], 12, 6, 24, 1.3),
    breath('flame', [fire.hot, fire.main, fire.deep], 24, 6, 18, 1.5, { turn: [-30, 30] }),
    breath('glow', [`${fire.main}c0`, gone(fire.deep)], 6, 5, 10, 1.8, { shine: true }),
  ],

  // moves
  dash_dust: [
    spray('puff', [stone.hot, stone.main, gone(stone.main)], 10, 1.4, 0.9, 0.5, {
      at: [0, 0.3, -0.4],
      way: [0, 0.25, -1],
      spread: 60,
      over: 0.2,
      stay: true,
    }),
    {
      sprite: 'glow',
      count: 8,
      life: 0.25,
      over: 0.25,
      stay: true,
      at: [0, 1, -0.6],
      radius: 0.8,
      way: [0, 0, -1],
      speed: 6,
      face: 'way',
      stretch: 10,
      size: 0.2,
      colour: [air.hot, gone(air.main)],
    },
  ],
  blink: [smoke(dark.main), spray('star', [dark.hot, dark.main], 7, 1.5, 0.4, 0.4, { at: [0, 1, 0] })],
  charge_up: [
    {
      sprite: 'glow',
      count: 18,
      life: 0.45,
      over: 0.8,
      at: [0, 1.2, 0.4],
      radius: 1.9,
      ring: true,
      speed: -4,
      face: 'way',
      stretch: 4,
      size: [0.1, 0.3, 0.05],
      colour: [dark.main, light.hot],
    },
    flash(light.main, 1.6, 1, {
      at: [0, 1.2, 0.4],
      size: [0.2, 1.2, 2],
      colour: [dark.main, light.main, light.hot],
    }),
    mark('circle', dark.main, 1.7, 1, { spin: 180 }),
  ],
  seal: [
    mark('circle', dark.main, 5, 0.9, { spin: 50 }),
    mark('glow', `${dark.deep}c0`, 5.4, 0.9),
    roll('ring', dark.hot, 26, 5, 0.55, 0.6, { size: 0.5, speed: -2, radius: 4.8, at: [0, 0.7, 0] }),
    spray('skull', [dark.hot, dark.main, gone(dark.main)], 6, 2.6, 0.8, 0.8, { way: [0, 1, 0], spread: 90 }),
  ],
  eye: [
    mark('glow', `${blood.deep}d0`, 6, 1),
    mark('leaf', blood.hot, 3.4, 1, { turn: -45, size: [1, 7, 7, 7] }),
    mark('shard', blood.deep, 2, 1, { at: [0, 0.1, 0], size: [1, 4.2, 4.2, 4.2] }),
    wave(blood.main, 6, 0.8),
  ],
  split: [
    smoke('#ffffff', 1.9),
    spray('puff', ['#e8dcff', '#c8b4ff', gone('#c8b4ff')], 3, 2.6, 1.1, 0.5, {
      ring: true,
      even: true,
      at: [0, 1, 0],
      turn: 0,
    }),
    spray('spark', air.hot, 8, 1.9, 0.45, 0.5, { at: [0, 1, 0], shine: true }),
  ],
  disguise: [
    smoke('#f4ecff', 1.9),
    spray('star', [light.hot, light.main], 4, 1.7, 0.5, 0.4, { at: [0, 1.1, 0], spin: 200 }),
  ],
  vanish: [
    rising('spark', [air.hot, blue.main], 14, 0.6, { over: 0.15, life: 0.4, speed: [2, 4.5], shine: true }),
    wave(blue.main, 1.3, 0.45),
    {
      sprite: 'glow',
      count: 1,
      life: 0.45,
      at: [0, 1, 0],
      way: [0, 1, 0],
      speed: 2,
      size: [2.4, 1.6, 0.2],
      colour: [`${blue.main}d0`, gone(blue.main)],
    },
  ],

  // bosses
  boss_omen: [
    mark('glow', '#0a0418f0', 3, 1.5, { size: [1, 9] }),
    spray('shard', [rock.hot, rock.main], 16, 2.4, 0.5, 0.5, {
      over: 1,
      radius: 2.6,
      way: [0, 1, 0],
      spread: 30,
      fall: 9,
      spin: 300,
    }),
  ],
  boss_roar: [
    mark('ring', blood.main, 5, 0.6, { count: 3, over: 0.3, size: [1.6, 10], at: [0, 1.2, 0] }),
    mark('glow', `${blood.deep}b0`, 5, 0.7, { size: [2, 10, 11] }),
    roll('bolt', [light.hot, blood.main], 10, 4, 0.9, 0.6, { at: [0, 1.4, 0], turn: [0, 360] }),
  ],
  boss_slam: slam(rock, 'shard', 1.2),
  boss_slam_fire: slam(fire, 'flame', 2.2),
  boss_slam_ice: slam(ice, 'shard', 2.2),
  boss_slam_leaf: slam(leaf, 'leaf', 1.6),
  boss_slam_dark: slam(doom, 'skull', 1.2),
  boss_end: end(rock, 'shard', 1.1),
  boss_end_fire: end(fire, 'flame', 1.5),
  boss_end_ice: end(ice, 'shard', 1.3),
  boss_end_leaf: end(leaf, 'leaf', 1.2),
  boss_end_dark: end(doom, 'skull', 1),
  boss_breath_fire: blast(fire, 'flame', 2.4),
  boss_breath_ice: blast(ice, 'shard', 1.4),
  boss_breath_leaf: blast(leaf, 'leaf', 1.2),
  boss_breath_dark: blast(doom, 'skull', 1.2),
  boss_breath_stone: blast(rock, 'shard', 1.2),
};

/** Lies below the player's hero, so that he always finds himself. */
const me: Layer[] = [
  lasting('disc', '#5dff7a58', 2.6, 1.4),
  lasting('ring', '#f4ffe8', [2.6, 2.9, 2.6], 1.4),
];

/** Shards that tumble down like paper. Each colour comes later, as all layers fall in the same places. */
const confetti = (colour: string, delay: number): Layer => ({
  sprite: 'shard',
  count: 20,
  life: [1.7, 2.3],
  over: 2.4,
  delay,
  loop: true,
  at: [delay - 0.3, 4.2, 0],
  disc: true,
  radius: 2.6,
  way: [0, -1, 0],
  spread: 25,
  speed: [1.9, 2.6],
  size: 0.46,
  colour: [colour, colour, colour, gone(colour)],
  turn: [0, 360],
  spin: [-320, 320],
});

/** What the code shows by itself, at the place where it looks for it. */
const folder = 'Battle/Prefabs/SpecialEffects/';
const others: Record<string, Layer[]> = {
  /** Half a unit above the feet of whom was struck. */
  '21_shouji': [
    flash(light.main, 1.8, 0.18, { at: [0, 0.8, 0] }),
    spray('spark', [light.hot, light.deep], 7, 2, 0.6, 0.32, { at: [0, 0.8, 0], shine: true }),
    spray('star', [light.hot, light.main, light.deep], 5, 2, 0.4, 0.45, {
      at: [0, 0.8, 0],
      fall: 5,
      spin: 300,
    }),
  ],
  '16_FX_QX_shengji': [
    {
      sprite: 'glow',
      count: 3,
      life: 1.4,
      over: 0.2,
      at: [0, 1.8, 0],
      front: 1,
      way: [0, 1, 0],
      speed: 0.01,
      face: 'way',
      stretch: 3.4,
      size: [0.8, 2.2, 1.8, 0],
      colour: [`${light.main}90`, `${light.deep}80`, gone(light.deep)],
      shine: true,
    },
    wave(light.main, 2.4, 0.7, { count: 2, over: 0.3 }),
    rising('star', [light.hot, light.main, light.main], 14, 0.6, {
      life: [0.8, 1.1],
      speed: [2, 3.4],
      radius: 0.95,
    }),
    mark('circle', light.main, 1.8, 1.6, { spin: 120 }),
  ],
  /** Over whoever has won an arena, until the result comes. */
  confetti: [
    spray('star', [light.hot, light.main, light.deep], 16, 3, 0.5, 0.9, { fall: 4, spin: 300 }),
    confetti(light.main, 0),
    confetti(rose.main, 0.3),
    confetti(ice.main, 0.6),
  ],
  /** Shown for 10 s, but nobody wants to look at it for so long. */
  '30_FX_QX_shengjijineng': [
    mark('circle', blue.main, 1.9, 1.8, { spin: 140 }),
    rising('spark', [air.hot, blue.main], 14, 0.55, { radius: 1.1, orbit: 160, shine: true }),
    rising('leaf', ['#fff8e0', '#ffe9b0', gone('#ffe9b0')], 9, 0.6, { radius: 1.1, orbit: 200, spin: 260 }),
  ],
};

const named = (start: string, rows: Record<string, Layer[]>) =>
  Object.entries(rows).map(([name, layers]): [string, Layer[]] => [start + name, layers]);

export const effects: Readonly<Record<string, readonly Layer[]>> = Object.fromEntries([
  ...named('FX_', { ...skills, me }),
  ...named(folder, others),
]);
