import type { Song } from '../score';
import { arena } from './arena';
import { boss } from './boss';
import { defeat, victory } from './ends';
import { hide } from './hide';
import { village } from './village';

/** All tracks by the names of their files. */
export const music: Readonly<Record<string, Song>> = {
  BGM: village,
  battle: arena,
  battle_boss: boss,
  ghost_mini: hide,
  win: victory,
  fail: defeat,
};
