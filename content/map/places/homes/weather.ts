/** What floats through the air above a terrace. */
import type { Layer } from '../../../../src/engine/scene/emitter';
import type { Weather } from '../../plan';

type Look = Pick<Layer, 'sprite' | 'colour'> & Partial<Layer>;

const everywhere = { loop: true, warm: true, disc: true, radius: 25 } as const;

/** Snow, petals, leaves: from above the heads to the ground. */
export const falling = (look: Look): Weather => ({
  height: 7.5,
  flat: 1,
  layers: [
    {
      ...everywhere,
      count: 190,
      life: 6,
      over: 6,
      way: [0.35, -1, 0.1],
      spread: 14,
      speed: [1, 1.5],
      size: [0, 0.26, 0.26, 0.2],
      ...look,
    },
  ],
});

/** Embers, bubbles, fireflies: up from the ground. */
export const rising = (look: Look): Weather => ({
  height: 0.3,
  flat: 1,
  layers: [
    {
      ...everywhere,
      count: 110,
      life: [3, 5],
      over: 5,
      way: [0, 1, 0],
      spread: 25,
      speed: [0.4, 1.1],
      size: [0, 0.34, 0.2, 0],
      shine: true,
      ...look,
    },
  ],
});

/** Banks of fog that creep over the floor. */
export const creeping = (colour: string, strength = '50'): Weather => ({
  height: 0.5,
  flat: 0.01,
  layers: [
    {
      sprite: 'glow',
      count: 46,
      life: [12, 18],
      over: 18,
      loop: true,
      warm: true,
      radius: 24,
      speed: 0.3,
      face: 'ground',
      size: [5, 8, 6],
      colour: [`${colour}00`, `${colour}${strength}`, `${colour}00`],
      turn: [0, 360],
    },
  ],
});

/** Strikes around the terrace, never on it: there it would look like a blow. Its light reaches the floor. */
export const lightning = (colour: string): Weather => {
  const strike = { life: 0.28, loop: true, shine: true } as const;
  return {
    height: 0,
    flat: 1,
    layers: [
      {
        ...strike,
        sprite: 'bolt',
        count: 9,
        over: 5,
        ring: true,
        radius: 29,
        at: [0, 1, 0],
        size: [7, 8, 7.4],
        colour: ['#ffffff', colour, `${colour}00`],
      },
      {
        ...strike,
        sprite: 'glow',
        count: 3,
        over: 7,
        disc: true,
        radius: 12,
        at: [0, 0.1, 0],
        face: 'ground',
        size: [30, 34],
        colour: [`${colour}48`, `${colour}00`],
      },
    ],
  };
};
