import { nextTask } from '../core/next-task';
import type { FileSource, Progress } from './files';
import { bringAhead, bringScripts } from './later-scripts';
import { noWayOn, wait } from './line';

/** Milliseconds between two looks at whether the line is free. */
const pause = 100;
/** Milliseconds of making things ready after which pictures and touches come in between. */
const longestShift = 8;

/**
 * Turns a file into what the game uses: a picture, a model, a font. The parts of the engine that own these things
 * register their readers. Whatever a reader throws counts as a missing file.
 */
export type Reader = (path: string, progress: Progress) => Promise<unknown>;

export interface AssetRequest {
  path: string;
  /** Name of a reader: atlas, image, sound, font, model, text, bytes, json. */
  kind: string;
}

/** The pictures of a folder, as "Texture/ItemIcon". */
export const atlas = (folder: string): AssetRequest => ({ kind: 'atlas', path: `res/atlas/${folder}.atlas` });

interface Load {
  done: Promise<unknown>;
  part: number;
  watchers: Set<() => void>;
}

export class Loader {
  private readonly readers = new Map<string, Reader>();
  private readonly kept = new Set<string>();
  private readonly loads = new Map<string, Load>();
  /** Loads that are on their way. */
  pending = 0;
  /** Ends with the last file that was asked for ahead. */
  private ahead = Promise.resolve();
  /** Ends when the last piece of work that waits may begin. */
  private turns = Promise.resolve();
  /** When the present task of such pieces began. */
  private shift = 0;
  private atlases: Record<string, string> = {};

  constructor(
    readonly files: FileSource,
    private readonly waysOn = noWayOn,
  ) {
    this.addReader('bytes', (path, progress) => this.files.read(path, progress));
    this.addReader('text', async (path, progress) => {
      const bytes = await this.files.read(path, progress);
      return bytes && new TextDecoder().decode(bytes);
    });
    this.addReader('json', async (path, progress) => {
      const bytes = await this.files.read(path, progress);
      return bytes && JSON.parse(new TextDecoder().decode(bytes));
    });
  }

  /** With `keep`, what was read is kept until it is released; else each new request reads the file again. */
  addReader(kind: string, reader: Reader, { keep = false } = {}): void {
    this.readers.set(kind, reader);
    if (keep) this.kept.add(kind);
  }

  /** Reads version.json and fileconfig.json. Comes before all other loads. */
  async prepare(): Promise<void> {
    await this.files.prepare();
    this.atlases = (await this.json<Record<string, string>>('fileconfig.json')) ?? {};
  }

  /** The atlas that holds a picture; nothing when the picture has a file of its own. */
  atlasOf(picture: string): string | undefined {
    return this.atlases[picture];
  }

  /** Null when the file is missing or damaged. Requests for a file that is on its way share one load. */
  async get<T>(kind: string, path: string, progress?: Progress): Promise<T | null> {
    const load = this.start(kind, path);
    if (!progress) return (await load.done) as T | null;
    const watch = () => progress(load.part);
    load.watchers.add(watch);
    const result = await load.done;
    load.watchers.delete(watch);
    return result as T | null;
  }

  text(path: string): Promise<string | null> {
    return this.get('text', path);
  }

  bytes(path: string, progress?: Progress): Promise<ArrayBuffer | null> {
    return this.get('bytes', path, progress);
  }

  json<T>(path: string): Promise<T | null> {
    return this.get('json', path);
  }

  /** Loads a batch and always completes, also when files are missing. The larger a file, the more it counts in `progress`. */
  async load(batch: readonly AssetRequest[], progress?: Progress): Promise<void> {
    const sizes = batch.map(({ path }) => this.sizeOf(path));
    const usual = sizes.reduce((sum, size) => sum + size, 0) / (sizes.filter(Boolean).length || 1) || 1;
    const weights = sizes.map((size) => size || usual);
    const all = weights.reduce((sum, weight) => sum + weight, 0);
    const parts = batch.map(() => 0);
    let told = 0;
    const tell = () => {
      const part = parts.reduce((sum, each, i) => sum + each * weights[i]!, 0) / all;
      if (part <= told) return;
      told = Math.min(part, 1);
      progress?.(told);
    };
    const report = (i: number, part: number) => {
      parts[i] = part;
      tell();
    };
    await Promise.all(
      batch.map(async ({ kind, path }, i) => {
        await this.get(kind, path, (part) => report(i, part));
        report(i, 1);
      }),
    );
    if (told < 1) progress?.(1);
  }

  /**
   * Fetches files that may be needed soon, one after the other and only while nothing else is on its way; batches wait
   * for each other, and those that nobody wants any more when their turn comes are left out. Nobody is told of what can't
   * be had: whoever needs it asks again. Those of the kind "bytes" are not read yet.
   */
  async fetchAhead(batch: readonly AssetRequest[], isWanted = () => true): Promise<void> {
    const isHere = (file: string) => this.files.isHere?.(file);
    const missing = batch.filter(({ path }) => !this.filesOf(path).every(isHere));
    if (!missing.length) return;
    this.ahead = this.ahead.then(async () => {
      for (const request of missing) await this.fetchOne(request, isWanted);
    });
    await this.ahead;
  }

  private async fetchOne({ kind, path }: AssetRequest, isWanted: () => boolean): Promise<void> {
    let arrivals: unknown[];
    do {
      while (this.pending > 0) await wait(pause);
      if (!isWanted()) return;
      arrivals = await Promise.all(this.filesOf(path).map((file) => this.files.fetchAhead?.(file)));
    } while (arrivals.includes(null));
    if (kind !== 'bytes' && arrivals.every(Boolean)) await this.get(kind, path);
  }

  /**
   * Whoever makes something ready waits for his turn before each piece of his work, however small. A task holds as many
   * pieces as it has time for; then pictures and touches come in between. In Node, where nobody looks, nobody waits.
   */
  turn(): Promise<void> {
    if (typeof document === 'undefined') return this.turns;
    this.turns = this.turns.then(async () => {
      if (performance.now() - this.shift < longestShift) return;
      this.pending += 1;
      await nextTask();
      this.pending -= 1;
      this.shift = performance.now();
    });
    return this.turns;
  }

  /** Fetches scripts that may be needed soon. Answers whether they are here. */
  scriptsAhead(bring: () => Promise<unknown>): Promise<boolean> {
    return this.count(bringAhead(bring, this.waysOn));
  }

  /**
   * Brings scripts that are not needed at first: `await assets.scripts(() => import('./later'))`. Some browsers ask only
   * once for a script; then, and when a new game has come out, it begins anew. Fails only when that has to wait.
   */
  scripts<T>(bring: () => Promise<T>): Promise<T> {
    return this.count(bringScripts(bring, this.waysOn, async () => this.files.isOutdated?.()));
  }

  private async count<T>(load: Promise<T>): Promise<T> {
    this.pending += 1;
    try {
      return await load;
    } finally {
      this.pending -= 1;
    }
  }

  /** Gives up what was kept of a file. Its owner frees the thing itself. */
  release(kind: string, path: string): void {
    this.loads.delete(`${kind} ${path}`);
  }

  /** An atlas comes with its image. */
  private filesOf(path: string): string[] {
    return path.endsWith('.atlas') ? [path, path.replace(/atlas$/, 'webp')] : [path];
  }

  /** In bytes. */
  private sizeOf(path: string): number {
    return this.filesOf(path).reduce((sum, file) => sum + this.files.size(file), 0);
  }

  private start(kind: string, path: string): Load {
    const key = `${kind} ${path}`;
    const known = this.loads.get(key);
    if (known) return known;
    const load: Load = { done: Promise.resolve(), part: 0, watchers: new Set() };
    this.loads.set(key, load);
    this.pending += 1;
    load.done = this.read(kind, path, (part) => {
      load.part = part;
      for (const watch of load.watchers) watch();
    }).then((result) => {
      this.pending -= 1;
      // a missing file may be there the next time
      const isKept = result !== null && this.kept.has(kind);
      if (!isKept && this.loads.get(key) === load) this.loads.delete(key);
      return result;
    });
    return load;
  }

  private async read(kind: string, path: string, progress: Progress): Promise<unknown> {
    try {
      const reader = this.readers.get(kind);
      if (!reader) throw new Error(`nothing reads files of the kind "${kind}"`);
      const result = (await reader(path, progress)) ?? null;
      if (result === null) console.warn(`${path} is missing`);
      return result;
    } catch (error) {
      console.warn(`${path} could not be read: ${error instanceof Error ? error.message : error}`);
      return null;
    }
  }
}
