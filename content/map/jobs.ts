import type { Job } from '../job';
import { previewJobs } from './preview';
import { props } from './things/props';

const maps: Job[] = ['Battle_1', 'Battle_3', 'Battle_5'].map((name) => ({
  name: `map/scene/${name}`,
  module: 'map/build-map.ts',
  input: { name },
}));

/** Ghosts draw one of these. */
const disguises: Job[] = Object.keys(props).map((name) => ({
  name: `map/disguise/${name}`,
  module: 'map/build-disguise.ts',
  input: { name },
}));

const places: Job = { name: 'map/places', module: 'map/build-places.ts' };

export const jobs = [...previewJobs, ...maps, places, ...disguises];
