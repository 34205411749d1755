/** Tells of the newest game. The built page names the list of its own game, which lies beside this one. */
export const listFile = 'version.json';

/** What it says of each file: its version and its size in bytes. */
export type Versions = Record<string, [version: string, size: number]>;

/** "Lobby/coin.png" of version "1a2b3c4d" lies at "Lobby/coin.1a2b3c4d.png", so no cache ever shows an old one. */
export function versioned(path: string, version: string): string {
  const dot = path.lastIndexOf('.');
  return `${path.slice(0, dot)}.${version}${path.slice(dot)}`;
}

/** The built game sends the small files of its start in one: their texts by path. */
export const togetherFile = 'together.json';
