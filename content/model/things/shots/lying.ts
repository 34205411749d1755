/** What lies on the ground: fields that hurt, and warnings. */
import type { Layer } from '../../../../src/engine/scene/emitter';
import { sector, square } from '../../marks';
import { edge, ground, warns } from '../danger';
import type { Model } from '../thing';
import { rising } from './lights';

/**
 * Makes a model of light alone, with no `GameObject`, since nothing solid lies there. Layers come
 * as separate arguments: `ground` gives a single one and is passed directly, while `edge` gives a
 * list and has to be spread.
 */
const lies = (...particles: Layer[]): Model => ({ children: { Light: { extras: { particles } } } });

/** Spoilt ground: its own colour, that of what floats on it and of its edge. */
const puddle = ([deep, light, rim]: readonly [string, string, string], over: Layer): Model =>
  lies(
    ground('disc', 2.1, deep, 2, { loop: true, warns: false }),
    ground('puff', 1.8, light, 2, { loop: true, spin: 30, warns: false }),
    ...edge('ring', 2.2, rim, 2),
    over,
  );

/**
 * What moves inside a field starts on a slightly smaller radius than its edge, as 2.8 within 3 for
 * `ice_field`, so keep the two in step when resizing. The arrows of `arrow_rain` start at height 3
 * and fall at 9 for 0.35 seconds, about 3.15, just enough to reach the ground. In `boss_pull` the
 * negative speed draws sparks inwards: 10 for half a second takes them from 7 to about 2 from the
 * middle, while three rings shrink 0.13 seconds apart. `charm_ring` must switch off the `disc`
 * that `rising` sets, after spreading it, to keep its stars on the rim.
 */
export const lying: Record<string, Model> = {
  arrow_rain: lies(...edge('ring', 2.5, '#ffe08ab0', 1.2), {
    sprite: 'shard',
    count: 26,
    life: 0.35,
    over: 0.7,
    loop: true,
    at: [0, 3, 0],
    radius: 2.4,
    disc: true,
    way: [0, -1, 0],
    speed: 9,
    size: 0.42,
    face: 'way',
    stretch: 3,
    colour: '#fff0b8',
  }),
  ice_field: lies(
    ...edge('circle', 3, '#9fe0ffc0', 1.5, { spin: 40 }),
    { ...rising('shard', 2.8, ['#f2fdff', '#79d6ff'], 24, 0.7), spin: 120 },
    {
      sprite: 'puff',
      count: 10,
      life: 1,
      over: 1,
      loop: true,
      warm: true,
      disc: true,
      at: [0, 0.6, 0],
      radius: 2.4,
      speed: 0.6,
      size: [0.8, 1.6, 0.8],
      colour: ['#d0f0ff00', '#d0f0ff70', '#d0f0ff00'],
    },
  ),
  fire_field: lies(
    ground('glow', 1.8, '#ff5a1fc0', 1, { loop: true, warns: false }),
    ...edge('ring', 1.8, '#ffb04a', 1),
    {
      ...rising('flame', 1.6, ['#ffe14d', '#ff7a1f', '#d8321f'], 22, 1.2),
    },
  ),
  poison_field: puddle(['#4fa83ac0', '#7ade4ac0', '#b8ff7a'], {
    ...rising('ring', 1.9, '#a8ff6a', 14, 0.5),
    speed: 0.5,
  }),
  lava_field: puddle(
    ['#d8321fd0', '#ffb02ed0', '#ffe14d'],
    rising('flame', 1.7, ['#ffe14d', '#ff7a1f', '#d8321f'], 18, 1),
  ),
  frost_field: puddle(
    ['#2f8fffd0', '#d0f4ffe0', '#ffffff'],
    rising('shard', 1.9, ['#ffffff', '#79d6ff'], 18, 0.7),
  ),
  bramble: lies(...edge('circle', 2.4, '#5a8a3ac0', 2), {
    ...rising('leaf', 2.2, ['#4f8a3a', '#8fd05a'], 26, 0.8),
    speed: 0.3,
  }),
  thunder_ring: lies(...edge('circle', 2.6, '#b08affd0', 1, { spin: 120 }), {
    sprite: 'bolt',
    count: 9,
    life: 0.18,
    over: 0.5,
    loop: true,
    at: [0, 1, 0],
    radius: 2.2,
    ring: true,
    size: 1.7,
    colour: ['#ffffff', '#b48cff'],
  }),
  charm_ring: lies(...edge('circle', 2.8, '#ffd24ad0', 1.2, { spin: -90 }), {
    ...rising('star', 2.5, '#ffe88a', 18, 0.5),
    disc: false,
    ring: true,
  }),
  boss_pull: lies(
    ...[0, 0.13, 0.26].map((delay) =>
      ground('ring', 7, '#ffffffd0', 0.55, { delay, size: [14, 3], warns: false }),
    ),
    {
      sprite: 'spark',
      count: 40,
      life: 0.5,
      over: 0.5,
      at: [0, 0.6, 0],
      radius: 7,
      ring: true,
      speed: -10,
      size: 0.5,
      face: 'way',
      stretch: 4,
      colour: ['#ffffff00', '#ffffff', '#ffffff00'],
    },
  ),
  warn_circle: warns(sector(360)),
  warn_fan: warns(sector(120)),
  warn_band: warns(square, { long: 3.25, line: 2 }),
};
