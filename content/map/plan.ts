/** What a battle takes place on: everything that stands there, its ground, and where people and things appear. */
import type { Layer } from '../../src/engine/scene/emitter';
import type { SceneLight } from '../../src/engine/scene/sun';
import type { V3 } from '../model/solid';
import type { Flat } from './marks';
import type { Sky } from './sky';
import type { PropName } from './things/props';
import type { Thing } from './things/thing';

export type Spot = readonly [x: number, z: number];

/** Turned by degrees; at 0 its front faces the battle's camera, which looks along +z. */
export type Row = readonly [
  thing: Thing,
  x: number,
  z: number,
  turn?: number,
  size?: number,
  height?: number,
];

export interface Ground {
  /** Half the side of the square that it covers, and the distance of its corners. */
  reach: number;
  step: number;
  /** Leaves out what lies beyond the edge. */
  holds?(x: number, z: number): boolean;
  /** From 0 for grass to 1 for paving; between them the stones decide. */
  paved(x: number, z: number): number;
  /** Light without lamps. */
  light(x: number, z: number): V3;
  pictures: { grass: Painting; paving: Painting };
}

/** A ground picture that repeats without a seam. */
export type Painting =
  | { kind: 'grass'; colours: readonly [dark: string, middle: string, light: string] }
  | {
      kind: 'stones' | 'slabs' | 'planks';
      count: number;
      colours: readonly [light: string, dark: string, gap: string];
    };

export interface Room {
  /** Where the king comes through, and where in his next round. */
  at: Spot;
  again: readonly Spot[];
  props: readonly { name: PropName; at: Spot; turn: number }[];
}

/** Where the king comes through, one spot after another. */
export const roundOf = (rooms: readonly Room[]): Spot[] => [
  ...rooms.map(({ at }) => at),
  ...rooms.flatMap(({ again }) => again),
];

/** Something that the hunt's camera reacts to; `half` are half its sides. */
export interface Barrier {
  at: Spot;
  half: V3;
  turn?: number;
}

/** Mist and sparks. They drift in a ball that is pressed flat to `flat` of its height. */
export interface Weather {
  height: number;
  flat: number;
  layers: readonly Layer[];
}

export interface Plan {
  things: readonly Row[];
  /** The colour of the night, over all that does not shine. */
  night: V3;
  ground: Ground;
  /** Convex pieces of the floor that people can walk on, where nothing stands. */
  floor: readonly (readonly Spot[])[];
  fog: { colour: string; start: number; end: number };
  light?: SceneLight | undefined;
  /** Only where the camera looks as high; else the fog's colour does. */
  sky?: Sky;
  /** Painted flat on the ground. */
  marks: readonly Flat[];
  /** The circle that closes, drawn for a radius of 1. */
  safeArea: readonly Flat[];
  /** Outside of the circle, where it is dangerous: arrows that lead into it. */
  wayBack?: readonly Flat[];
  weather: readonly Weather[];
  spawns: readonly Spot[];
  /** Where the three gifts appear. */
  gifts: readonly Spot[];
  boxes?: readonly Spot[];
  /** Hide-and-seek has another camera, rooms and walls. */
  house?: {
    rooms: readonly Room[];
    /** Those that are higher than the camera. It looks over the others, which open up for the figure behind them. */
    walls: readonly Barrier[];
    /** Gates: who walks through one has the camera turn along, to its front or back. */
    corridors: readonly Barrier[];
    /** Large things that step aside when the camera shows who hides behind them. */
    hides: Readonly<Record<'ZhuZi2' | 'GuanCai', readonly Row[]>>;
  };
}
