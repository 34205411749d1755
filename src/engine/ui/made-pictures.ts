import { isInBatch } from './picture-batch';
import type { TextureSource } from './pixi';

interface Made {
  /** Nodes that show it, and its maker for as long as he draws into it. */
  users: number;
  free: () => void;
}

/** Pictures that the game makes while it runs: texts, previews. All others stay for good. */
const made = new Map<TextureSource, Made>();
/** Without users, but the last drawing holds them, and may be shown once more. */
const leaving = new Set<TextureSource>();

/** Calls `free` once the picture has lost its last user and nothing drawn can hold it. */
export function freeWhenUnused(picture: TextureSource, free: () => void): void {
  made.set(picture, { users: 0, free });
}

export function usePicture(picture: TextureSource): void {
  const entry = made.get(picture);
  if (entry) entry.users += 1;
}

export function leavePicture(picture: TextureSource): void {
  const entry = made.get(picture);
  if (!entry) return;
  entry.users -= 1;
  if (entry.users === 0 && !freePicture(picture, entry)) leaving.add(picture);
}

/** To be called after each drawing. */
export function freeLeftPictures(): void {
  if (leaving.size === 0) return;
  for (const picture of leaving) {
    const entry = made.get(picture)!;
    if (entry.users > 0 || freePicture(picture, entry)) leaving.delete(picture);
  }
}

function freePicture(picture: TextureSource, { free }: Made): boolean {
  if (isInBatch(picture)) return false;
  made.delete(picture);
  free();
  return true;
}
