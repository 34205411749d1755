import type { Job } from '../job';
import { bosses } from './roster/bosses';
import { ghosts } from './roster/ghosts';
import { heroes } from './roster/heroes';
import { things } from './things';
import { weaponRows } from './weapons';

const figures: Job[] = [...heroes, ...bosses, ...ghosts].map((figure) => ({
  name: `model/figure/${figure.id}`,
  module: 'model/build-figure.ts',
  input: figure,
}));

const clips: Job[] = [
  'Warrior',
  'Archer',
  'Wizard',
  'Boss',
  'Boss_wisp',
  'Boss_slime',
  'Boss_beast',
  'GhostMini',
  'GhostKing',
].map((name) => ({ name: `model/clips/${name}`, module: 'model/build-clips.ts', input: { name } }));

const weapons: Job[] = weaponRows.map((row) => ({
  name: `model/weapon/${row.id}`,
  module: 'model/build-weapon.ts',
  input: row,
}));

const thingJobs: Job[] = Object.keys(things).map((name) => ({
  name: `model/thing/${name}`,
  module: 'model/build-thing.ts',
  input: { name },
}));

const models = [...heroes, ...bosses, ...ghosts].map((figure) => figure.id);
const check: Job = {
  name: 'model/check',
  module: 'model/check.ts',
  needs: ['tables', 'map/scene/*'],
  input: { models: [...models, ...weaponRows.map((row) => row.name), ...Object.keys(things)] },
};

export const jobs = [...figures, ...clips, ...weapons, ...thingJobs, check];
