/*
 * Lists the map build jobs: the previews first, then one job for each scene, plan and prop, and a
 * single one for the places. Keys become both job name and input, so a new entry in those tables
 * gets its job by itself.
 */
import type { Job } from '../job';
import { plans, scenes } from './places';
import { previewJobs } from './preview';
import { props } from './things/props';

const sceneJobs: Job[] = Object.keys(scenes).map((name) => ({
  name: `map/scene/${name}`,
  module: 'map/build-map.ts',
  input: { name },
}));

const floors: Job[] = Object.keys(plans).map((name) => ({
  name: `map/floor/${name}`,
  module: 'map/build-floor.ts',
  input: { name },
}));

/** Ghosts draw one of these. */
const disguises: Job[] = Object.keys(props).map((name) => ({
  name: `map/disguise/${name}`,
  module: 'map/build-disguise.ts',
  input: { name },
}));

const places: Job = { name: 'map/places', module: 'map/build-places.ts' };

export const jobs = [...previewJobs, ...sceneJobs, ...floors, places, ...disguises];
