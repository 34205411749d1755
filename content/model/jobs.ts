/*
 * Turns the tables of figures, motions, weapons and things into jobs, each naming a module and the
 * input for its build. Figures and weapons pass their whole row, clips and things just a name that
 * the module looks up again. The check gets the names of all models.
 */
import type { Job } from '../job';
import { motions } from './motion';
import { figures } from './roster';
import { things } from './things';
import { weaponRows } from './weapons';

const figureJobs: Job[] = figures.map((figure) => ({
  name: `model/figure/${figure.id}`,
  module: 'model/build-figure.ts',
  input: figure,
}));

const clips: Job[] = Object.keys(motions).map((name) => ({
  name: `model/clips/${name}`,
  module: 'model/build-clips.ts',
  input: { name },
}));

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

/**
 * Takes no input, as the module goes through all figures itself.
 */
const muzzles: Job = { name: 'model/muzzles', module: 'model/build-muzzles.ts' };

/**
 * Waits for tables and map scenes because it reads both from the output.
 */
const check: Job = {
  name: 'model/check',
  module: 'model/check.ts',
  needs: ['tables', 'map/scene/*'],
  input: {
    models: [...figures.map(({ id }) => id), ...weaponRows.map(({ name }) => name), ...Object.keys(things)],
  },
};

export const jobs = [...figureJobs, ...clips, ...weapons, ...thingJobs, muzzles, check];
