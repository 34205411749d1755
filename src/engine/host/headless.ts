import './node-globals';
import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { commonPath, type FileSource, Loader, readFonts, readPictures } from '../assets';
import { AudioPlayer } from '../audio';
import { logicFrame } from '../core/pace';
import { type Engine, startEngine } from '../index';
import { TextStore } from '../storage';
import { Stage, stageWidth, type UINode, usualHeight } from '../ui';
import type { Host, Screen } from '.';
import { TimeByHand } from './by-hand';

const builtContent = fileURLToPath(new URL('../../../public/', import.meta.url));

export interface HeadlessOptions {
  height?: number;
  /** What would stand after the address's question mark. */
  query?: string;
  /** Makes the game's chance repeatable. */
  seed?: number;
  /** Folder of the game's files. */
  files?: string;
}

/** The game in plain Node: nothing is drawn, and time passes only by hand. */
export class Headless implements Host {
  readonly screen: Screen;
  readonly query: URLSearchParams;
  /** What the game showed in the system's own message box. */
  readonly alerts: string[] = [];
  /** What stands below the sign that something is coming; `null` while there is none. */
  waitingText: string | null = null;
  engine!: Engine;
  /** How often the game asked to be started once more. */
  restarts = 0;
  /** What the game's texts are written in. */
  language = '';
  private readonly leavers: (() => void)[] = [];
  private readonly returners: (() => void)[] = [];
  private time!: TimeByHand;

  constructor({ height = usualHeight, query = '' }: HeadlessOptions = {}) {
    this.screen = { width: stageWidth, height, clientWidth: stageWidth, clientHeight: height };
    this.query = new URLSearchParams(query);
  }

  // ---- what the engine asks of its host

  get shownFor(): number {
    return this.engine.clock.now / 1000;
  }

  onResize(resized: (screen: Screen) => void): void {
    resized(this.screen);
  }

  onLeave(left: () => void): void {
    this.leavers.push(left);
  }

  onReturn(returned: () => void): void {
    this.returners.push(returned);
  }

  async beginAnew(mayNow: () => boolean): Promise<void> {
    if (mayNow()) this.restarts += 1;
  }

  run(engine: Engine): void {
    this.engine = engine;
    this.time = new TimeByHand(engine, () => new Promise(setImmediate));
  }

  showWorld(): void {}

  showWaiting(text: string | null): void {
    this.waitingText = text;
  }

  alert(text: string): void {
    this.alerts.push(text);
  }

  speak(language: string): void {
    this.language = language;
  }

  // ---- what a test does

  /** Whether the game shows that something is coming. */
  get isWaiting(): boolean {
    return this.waitingText !== null;
  }

  /** Frames of the logic, of any length: see `TimeByHand`. */
  step(ms?: number, frames?: number): void {
    this.time.step(ms, frames);
  }

  /** The same, but what a frame adds has begun when the next one comes. */
  play(ms?: number, frames?: number): Promise<void> {
    return this.time.play(ms, frames);
  }

  /** Lets frames pass until something is so, files and promises included. Fails after `ms` of the game's time. */
  async until(isSo: () => unknown, ms = 20_000): Promise<void> {
    for (let passed = 0; !isSo(); passed += logicFrame) {
      if (passed > ms) throw new Error(`Still not so after ${ms} ms: ${isSo}`);
      await this.time.settle(isSo);
      this.step();
    }
  }

  /** The player turns to something else. */
  leave(): void {
    for (const left of this.leavers) left();
  }

  return(): void {
    for (const returned of this.returners) returned();
  }

  press(x: number, y: number, finger = 1): void {
    this.engine.stage.touches.press(finger, x, y);
  }

  move(x: number, y: number, finger = 1): void {
    this.engine.stage.touches.move(finger, x, y);
  }

  release(x: number, y: number, finger = 1): void {
    this.engine.stage.touches.release(finger, x, y);
  }

  /** Presses the middle of a node, or a place. Fails when a player could not press the node there. */
  tap(node: UINode): void;
  tap(x: number, y: number): void;
  tap(target: UINode | number, y = 0): void {
    const place = typeof target === 'number' ? { x: target, y } : this.findMiddle(target);
    this.press(place.x, place.y);
    this.release(place.x, place.y);
  }

  private findMiddle(node: UINode): { x: number; y: number } {
    const { stage } = this.engine;
    stage.prepare();
    const place = node.localToGlobal(node.width / 2, node.height / 2);
    const touched = stage.pick(place.x, place.y);
    if (touched && node.contains(touched)) return place;
    const nameOf = (each: UINode) => each.name || each.constructor.name;
    const hindrance = touched ? `lies under "${nameOf(touched)}"` : 'is hidden, or outside the screen';
    throw new Error(`"${nameOf(node)}" can't be pressed: it ${hindrance}`);
  }
}

export class DiskFiles implements FileSource {
  constructor(private readonly folder: string) {}

  async prepare(): Promise<void> {}

  async read(path: string): Promise<ArrayBuffer | null> {
    const file = await this.open(path).catch(() => this.open(commonPath(path)).catch(() => null));
    return file && new Uint8Array(file).buffer;
  }

  private open(path: string): Promise<Buffer> {
    return readFile(this.folder + path);
  }

  url(path: string): string {
    return this.folder + path;
  }

  size(): number {
    return 0;
  }
}

/** Starts the engine without a page. Whatever runs on it runs as in the browser, buttons and battles included. */
export async function startHeadless(options: HeadlessOptions = {}): Promise<Headless> {
  const host = new Headless(options);
  const assets = new Loader(new DiskFiles(options.files ?? builtContent));
  readPictures(assets);
  readFonts(assets);
  await assets.prepare();
  const stage = new Stage(host.screen.height);
  const audio = new AudioPlayer(assets);
  startEngine(host, { stage, assets, audio, storage: new TextStore() });
  if (options.seed !== undefined) host.engine.random.seed(options.seed);
  stage.run(host.engine.loop);
  return host;
}
