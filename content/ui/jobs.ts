import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Job } from '../job';
import { drawingJobs } from './drawn';

const folder = fileURLToPath(new URL('./pictures', import.meta.url));

/** Atlases that show drawings of other jobs. */
const drawings: Record<string, string[]> = {
  'Texture/ItemIcon': ['ui/drawn/*'],
  'Texture/RoleIcon': ['ui/drawn/role/*'],
};

/** `pictures/Lobby.ts` makes "res/atlas/Lobby.atlas", and so on. */
const atlases = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts'))
  .sort()
  .map((file): Job => {
    const name = file.slice(0, -'.ts'.length);
    const needs = drawings[name];
    return {
      name: `ui/atlas/${name}`,
      module: `ui/pictures/${file}`,
      input: { folder: name },
      files: ['ui/fonts/GhostRound.otf'],
      ...(needs && { needs }),
    };
  });

export const jobs: Job[] = [...drawingJobs, ...atlases];
