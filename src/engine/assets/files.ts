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
}

/** What version.json says of each file: its version and its size in bytes. */
export type Versions = Record<string, [version: string, size: number]>;

/** "Lobby/coin.png" of version "1a2b3c4d" lies at "Lobby/coin.1a2b3c4d.png", so no cache ever shows an old one. */
export function versioned(path: string, version: string): string {
  const dot = path.lastIndexOf('.');
  return `${path.slice(0, dot)}.${version}${path.slice(dot)}`;
}

/** A native app may bring 3D files made for its system; without them it shows those of the page. */
export const commonPath = (path: string) => path.replace(/^3d\/(iOS|Android)\//, '3d/Conventional/');

/** The built game sends the small files of its start in one: their texts by path. */
export const togetherFile = 'together.json';

/** Files beside the game's page. */
export class WebFiles implements FileSource {
  private versions: Versions = {};
  private together: Record<string, string> = {};

  constructor(private readonly base = '') {}

  async prepare(): Promise<void> {
    const bytes = await request(`${this.base}version.json?${Date.now()}`);
    if (bytes) this.versions = JSON.parse(new TextDecoder().decode(bytes));
    if (!this.versions[togetherFile]) return;
    const texts = await this.read(togetherFile);
    if (texts) this.together = JSON.parse(new TextDecoder().decode(texts));
  }

  async read(path: string, progress?: Progress): Promise<ArrayBuffer | null> {
    const text = this.together[path];
    if (text !== undefined) return new TextEncoder().encode(text).buffer;
    const url = this.url(path);
    const size = this.size(path);
    // a phone's line drops for a moment now and then: one more try
    return (await request(url, size, progress)) ?? request(url, size, progress);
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

/** Not `fetch`: that refuses the file addresses from which some app shells serve the game. */
function request(url: string, size = 0, progress?: Progress): Promise<ArrayBuffer | null> {
  return new Promise((resolve) => {
    const request = new XMLHttpRequest();
    request.open('GET', url);
    request.responseType = 'arraybuffer';
    request.onprogress = ({ loaded, total }) => {
      const all = size || total;
      if (all > 0) progress?.(Math.min(loaded / all, 1));
    };
    // a file address answers with status 0
    const arrived = () => request.status === 0 || (request.status >= 200 && request.status < 300);
    request.onload = () => resolve(arrived() ? (request.response as ArrayBuffer | null) : null);
    request.onerror = request.onabort = request.ontimeout = () => resolve(null);
    request.send();
  });
}
