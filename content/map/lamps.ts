/** Halos, pools of light and flames of all lamps on a map. */
import type { Layer } from '../../src/engine/scene/emitter';
import type { V3 } from '../model/solid';
import { radians } from './blocks';
import type { Row } from './plan';
import type { Lamp } from './things/thing';

/** `at` is a place on the map. */
export type PlacedLamp = Lamp;

export const lampsOf = (rows: readonly Row[]): PlacedLamp[] =>
  rows.flatMap(([{ lamp }, x, z, turn = 0, size = 1, height = 0]) => {
    if (!lamp) return [];
    const at = placed(lamp.at, [x, height, z], turn, size);
    return [{ ...lamp, at, size: lamp.size * size }];
  });

/** Things are modelled with their front towards +z and turned to the camera, which stands on the other side. */
export function placed([px, py, pz]: V3, [x, y, z]: V3, turn: number, size: number): V3 {
  const angle = radians(turn + 180);
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return [x + (px * cos + pz * sin) * size, y + py * size, z + (pz * cos - px * sin) * size];
}

const places = (value: number) => Number(value.toFixed(2));

/** Neighbours must not flicker in step. */
const beats = [1.7, 2.3, 1.9, 2.9];

export const lampLayers = (lamps: readonly PlacedLamp[]): Layer[] =>
  lamps.flatMap(({ at: [x, y, z], colour, size, fire }, i): Layer[] => {
    const shine = {
      sprite: 'glow',
      count: 1,
      life: beats[i % beats.length]!,
      loop: true,
      shine: true,
    } as const;
    const flicker = (wide: number) => [1, 1.07, 0.97, 1.04, 1].map((part) => places(wide * part));
    return [
      { ...shine, at: [places(x), places(y), places(z)], size: flicker(size * 0.95), colour: `${colour}88` },
      {
        ...shine,
        at: [places(x), 0.07, places(z)],
        face: 'ground',
        size: flicker(size * 2.2),
        colour: `${colour}50`,
      },
      ...(fire ? [flames([places(x), places(y), places(z)], size / 4, colour)] : []),
    ];
  });

const flames = (at: V3, wide: number, colour: string): Layer => ({
  sprite: 'flame',
  count: 9,
  life: [0.5, 0.8],
  over: 0.8,
  loop: true,
  warm: true,
  at,
  radius: wide * 0.35,
  way: [0, 1, 0],
  speed: [1, 2],
  size: [wide * 1.3, wide, 0],
  colour: ['#fff0b0', colour, `${colour}80`],
  shine: true,
});
