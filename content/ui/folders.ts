import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { content } from '../store';

/** The names of all atlases: `pictures/Lobby.ts` makes "res/atlas/Lobby.atlas", and so on. */
export const folders = readdirSync(join(content, 'ui/pictures'), { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts'))
  .map((file) => file.slice(0, -'.ts'.length))
  .sort();
