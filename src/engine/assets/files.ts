import { attempt, insist, noWayOn } from './line';
import { request } from './request';
import { listFile, togetherFile, type Versions, versioned } from './versions';

/** Called with the part that has arrived, from 0 to 1. */
export type Progress = (part: number) => void;

/** Where the game's files come from. Paths are the game's own, as "config/SkillConfig.json". */
export interface FileSource {
  /** Learns the files' versions and sizes, so that `url` and `size` can tell them. */
  prepare(): Promise<void>;
  /** The whole file; null when it can't be had. */
  read(path: string, progress?: Progress): Promise<ArrayBuffer | null>;
  /** An address for what loads by itself, as fonts do. */
  url(path: string): string;
  /** In bytes; 0 when unknown. */
  size(path: string): number;
  /**
   * Fetches a file that may be needed soon. Answers whether it is here; when it can't be had, nobody else is told. Null
   * when it has given way to a file that somebody waits for.
   */
  fetchAhead?(path: string): Promise<boolean | null>;
  /** Whether a file need not come over the line any more. */
  isHere?(path: string): boolean;
  /** The files with such paths that still have to come over the line. */
  missing?(paths: RegExp): string[];
  /** Whether the game's files have been replaced by newer ones since its start; undefined when the line is down. */
  isOutdated?(): Promise<boolean | undefined>;
}

/** A native app may bring 3D files made for its system; without them it shows those of the page. */
export const commonPath = (path: string) => path.replace(/^3d\/(iOS|Android)\//, '3d/Conventional/');

/** What the page knows of itself. */
export interface Page {
  /** The version of the list of files that belongs to it: page, scripts and files of one game always stay together. */
  release?: string;
  /** It was just asked for again, so to begin anew would bring no newer one. */
  isNewest?: boolean;
}

interface Early {
  file: Promise<ArrayBuffer | null>;
  /** What has arrived, from 0 to 1. */
  part: number;
  stop: AbortController;
}

/** Files beside the game's page. */
export class WebFiles implements FileSource {
  private versions: Versions = {};
  private together: Record<string, string> = {};
  /** What was fetched ahead waits here for its first reader. */
  private readonly ahead = new Map<string, Early>();
  private readonly known = new Set<string>();
  private readonly failed = new Set<string>();
  /** The text of this game's own list of files. */
  private ownList = '';
  /** What version.json told a page that had just been asked for again. */
  private newestAtStart: Promise<string | null> | undefined;

  constructor(
    private readonly base = '',
    private readonly waysOn = noWayOn,
    private readonly page: Page = {},
  ) {}

  async prepare(): Promise<void> {
    if (this.page.isNewest) this.newestAtStart = this.readNewest();
    const ask = async () => {
      await this.giveWay();
      await this.waysOn.askAgain();
      this.newestAtStart = undefined; // the host may have a newer page by now
      await this.giveWay();
    };
    this.ownList = await insist(() => this.readOwn(), ask);
    this.versions = JSON.parse(this.ownList);
    if (this.versions[togetherFile])
      this.together = await insist(async () => parse(await this.request(togetherFile)), ask);
  }

  async isOutdated(): Promise<boolean | undefined> {
    const newest = await this.readNewest();
    return newest === null ? undefined : newest !== this.ownList && newest !== (await this.newestAtStart);
  }

  /** Begins anew when a newer game is there, else answers null. */
  private async giveWay(): Promise<null> {
    return (await this.isOutdated()) ? this.waysOn.restart() : null;
  }

  /** The list that belongs to the page. While developing, the page names none, and the newest one counts. */
  private async readOwn(): Promise<string | null> {
    if (!this.page.release) return this.readNewest();
    this.versions = { [listFile]: [this.page.release, 0] };
    return listIn(await this.request(listFile));
  }

  private async readNewest(): Promise<string | null> {
    return listIn(await request(`${this.base}${listFile}?${Date.now()}`));
  }

  async read(path: string, progress?: Progress): Promise<ArrayBuffer | null> {
    const text = this.together[path];
    if (text !== undefined) return new TextEncoder().encode(text).buffer;
    const isThere = this.size(path) > 0;
    if (!isThere) return this.request(path, progress);
    const early = this.ahead.get(path);
    this.ahead.delete(path);
    if (!early && !this.known.has(path)) this.clearLine();
    const file = (await early?.file) ?? (await attempt(() => this.request(path, progress)));
    if (file) this.known.add(path);
    return file ?? this.giveWay();
  }

  /** What has been read before is in the browser's cache. */
  isHere(path: string): boolean {
    return this.known.has(path) || this.together[path] !== undefined;
  }

  missing(paths: RegExp): string[] {
    return Object.keys(this.versions).filter((path) => paths.test(path) && !this.isHere(path));
  }

  async fetchAhead(path: string): Promise<boolean | null> {
    if (this.isHere(path)) return true;
    const stop = new AbortController();
    const tell = (part: number) => {
      early.part = part;
    };
    const early: Early = { file: this.request(path, tell, stop.signal), part: 0, stop };
    this.ahead.set(path, early);
    const isHere = (await early.file) !== null;
    if (isHere) this.known.add(path);
    return stop.signal.aborted ? null : isHere;
  }

  /** A song would hold up a slow line for half a minute. What is half here stays, or it would never come. */
  private clearLine(): void {
    for (const [path, { part, stop }] of this.ahead) {
      if (part >= 0.5 || this.known.has(path)) continue;
      stop.abort();
      this.ahead.delete(path);
    }
  }

  /** Whatever is longer or shorter than it should be is no file of the game, but a network's own page. */
  private async request(
    path: string,
    progress?: Progress,
    signal?: AbortSignal,
  ): Promise<ArrayBuffer | null> {
    const size = this.size(path);
    // a browser lets who asks again wait for the first answer, also when that never comes
    const newAddress = this.failed.has(path) ? `?${Date.now()}` : '';
    const file = await request(this.url(path) + newAddress, size, progress, signal);
    if (signal?.aborted) return null;
    const isWhole = file !== null && (size === 0 || file.byteLength === size);
    this.failed[isWhole ? 'delete' : 'add'](path);
    return isWhole ? file : null;
  }

  url(path: string): string {
    const file = this.find(path);
    const version = this.versions[file]?.[0];
    return this.base + (version ? versioned(file, version) : file);
  }

  size(path: string): number {
    return this.versions[this.find(path)]?.[1] ?? 0;
  }

  private find(path: string): string {
    return this.versions[path] ? path : commonPath(path);
  }
}

/** The text of a list of files; null for anything else that a network may answer. */
function listIn(file: ArrayBuffer | null): string | null {
  return parse<Versions>(file) && new TextDecoder().decode(file!);
}

function parse<T>(file: ArrayBuffer | string | null): T | null {
  try {
    const text = file instanceof ArrayBuffer ? new TextDecoder().decode(file) : file;
    return text === null ? null : JSON.parse(text); // an empty file is none
  } catch {
    return null;
  }
}
