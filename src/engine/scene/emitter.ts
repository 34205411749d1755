import type { Matrix4, Vector3 } from 'three';
import type { Quads, Sprite } from './quads';
import { RunningLayer } from './running-layer';

/** A number, or the least and the greatest of a range out of which each particle gets its own. */
export type Range = number | readonly [least: number, greatest: number];

/** One layer of an effect: particles of one kind. Lengths are units of the node, times seconds, angles degrees. */
export interface Layer {
  sprite: Sprite;
  /** Most particles that live at the same time. */
  count: number;
  life: Range;
  /** Seconds over which the particles are spread; 0 lets all start at once. */
  over?: number;
  delay?: number;
  /** Starts again for ever. */
  loop?: boolean;
  /** A loop that looks as if it had run for a while when it starts. */
  warm?: boolean;
  /** Where particles start: at most so far from `at`, in a ball or flat on a ring. */
  at?: readonly [number, number, number];
  radius?: number;
  ring?: boolean;
  /** Anywhere on a flat disc. */
  disc?: boolean;
  /** On a ring, or flat over the `spread`: at even distances instead of by chance. */
  even?: boolean;
  /** Degrees a second about the node's upright axis. */
  orbit?: number;
  /** Which way they go: out from the middle when left out. `spread` is how far off that way they may start. */
  way?: readonly [number, number, number];
  spread?: number;
  speed?: Range;
  /** Gain in speed downwards each second; below 0 they rise. */
  fall?: number;
  /** Over the particle's life, at even distances. */
  size: number | readonly number[];
  /** Over the particle's life: #rrggbb or #rrggbbaa. */
  colour: string | readonly string[];
  /** Marks where somebody is struck: red for those whom it endangers, in its own colour for all others. */
  warns?: boolean;
  /** Shown to nobody else than those whom it endangers. */
  onlyInDanger?: boolean;
  turn?: Range;
  /** Degrees a second. */
  spin?: Range;
  /** Adds light; otherwise it covers what lies behind. */
  shine?: boolean;
  /** To the camera when left out, flat on the ground, or stretched along its way. */
  face?: 'ground' | 'way';
  /** How many times as long as wide, for `face: 'way'`. */
  stretch?: number;
  /** So much closer to the camera, to be seen before the body that it belongs to. */
  front?: number;
  /** Stays where it began when the node moves on. */
  stay?: boolean;
}

/** The camera's axes, for particles that face it. */
export interface Facing {
  right: Vector3;
  up: Vector3;
  place: Vector3;
}

/** An effect on a node. What a particle does follows from its number and the time, so that nothing is kept for it. */
export class Emitter {
  /** The player is among those whom it strikes. */
  isDanger = false;
  /** Seconds since it began. */
  time = 0;
  private readonly layers: RunningLayer[];

  constructor(readonly rows: readonly Layer[]) {
    this.layers = rows.map((row) => new RunningLayer(row));
    this.restart();
  }

  restart(): void {
    this.time = 0;
    for (const layer of this.layers) layer.restart();
  }

  advance(seconds: number): void {
    this.time += seconds;
  }

  draw(quads: Quads, matrix: Matrix4, facing: Facing): void {
    const { layers } = this;
    for (let i = 0; i < layers.length; i++) layers[i]!.draw(quads, matrix, facing, this);
  }
}
