import type { Loader, Reader } from './assets';
import type { AudioPlayer } from './audio';
import { Clock } from './core/clock';
import { FrameLoop } from './core/frame-loop';
import { logicFrame, Pace } from './core/pace';
import { chance } from './core/random';
import { Timers } from './core/timers';
import { Tweens } from './core/tweens';
import type { Host } from './host';
import { Keys } from './input';
import type { World } from './scene';
import type { TextStore } from './storage';
import type { Stage } from './ui';

/** What a host brings along; all else is the same in the browser and in Node. */
export interface HostParts {
  stage: Stage;
  assets: Loader;
  audio: AudioPlayer;
  storage: TextStore;
}

/** The ground that the game stands on. Services and views reach it through `engine`. */
export class Engine implements HostParts {
  readonly clock = new Clock();
  readonly pace = new Pace();
  readonly loop = new FrameLoop();
  readonly timers = new Timers();
  readonly tweens = new Tweens();
  readonly random = chance;
  readonly keys = new Keys();
  readonly stage: Stage;
  readonly assets: Loader;
  readonly audio: AudioPlayer;
  readonly storage: TextStore;
  /** A battle runs, which is never saved. */
  isInBattle = false;
  /** Whether more goes on than idle motion, as in a fight: then the screen can't rest. */
  isLively = () => false;
  private loadedWorld: World | undefined;
  private loadingWorld: Promise<World> | undefined;

  constructor(
    readonly host: Host,
    parts: HostParts,
  ) {
    this.stage = parts.stage;
    this.assets = parts.assets;
    this.audio = parts.audio;
    this.storage = parts.storage;
  }

  /** Beginning anew would cost the player something: his battle, or all that the browser doesn't keep. */
  get isAtStake(): boolean {
    return this.isInBattle || this.storage.trouble !== null;
  }

  /** The 3D part. It is there after `loadWorld`, which the loader of 3D files also calls. */
  get world(): World {
    if (!this.loadedWorld)
      throw new Error('The 3D part has not been loaded yet: await engine.loadWorld() first');
    return this.loadedWorld;
  }

  /** Loads the 3D part on the first call, so that the first 2D picture need not wait for it. */
  loadWorld(): Promise<World> {
    this.loadingWorld ??= this.makeWorld();
    return this.loadingWorld;
  }

  /** Fetches the scripts of the 3D part while the player looks at something else. Answers whether they are here. */
  fetchWorld(): Promise<boolean> {
    return this.assets.scriptsAhead(() => Promise.all([import('./scene'), this.host.fetchPainter?.()]));
  }

  private async makeWorld(): Promise<World> {
    const world = await this.assets.scripts(async () => {
      const { World } = await import('./scene');
      return new World(this.loop, this.assets); // fails when the file came empty
    });
    await this.assets.scripts(async () => this.host.showWorld(world));
    this.loadedWorld = world;
    return world;
  }

  /** One frame of the game's logic, which stands for this many milliseconds, and a picture of it. */
  frame(ms: number): void {
    this.loop.run(ms);
  }

  /** A picture on a screen, this many milliseconds after the last one, with the frames of the logic that are due. */
  show(ms: number): void {
    this.pace.next(ms);
    this.loop.run(this.pace.passed, this.pace.frames, logicFrame);
  }
}

export let engine: Engine;

export function startEngine(host: Host, parts: HostParts): Engine {
  engine = new Engine(host, parts);
  const { loop, clock, timers, tweens } = engine;
  loop.add('logic', (ms) => clock.advance(ms));
  loop.add('logic', (ms) => timers.advance(ms));
  loop.add('contacts', (ms) => clock.showPicture(ms));
  loop.add('animate', (ms) => {
    if (!timers.isPaused) tweens.advance(ms);
  });
  readModels(engine);
  host.run(engine);
  return engine;
}

/** Lets the loader read 3D files. The first one also brings the 3D part itself. */
function readModels(engine: Engine): void {
  const { assets } = engine;
  const readWith = (read: (world: World, path: string, file: ArrayBuffer) => Promise<unknown>): Reader => {
    return async (path, progress) => {
      const [world, file] = await Promise.all([engine.loadWorld(), assets.files.read(path, progress)]);
      await assets.turn();
      return file && read(world, path, file);
    };
  };
  assets.addReader(
    'model',
    readWith((world, path, file) => world.read(path, file)),
    { keep: true },
  );
  assets.addReader(
    'motions',
    readWith((world, _, file) => world.readMotions(file)),
    { keep: true },
  );
}
