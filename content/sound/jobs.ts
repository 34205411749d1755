import type { Job } from '../job';
import { effects } from './effects';
import { music } from './music';

const bank = 'sound/instruments.sf3';

const tracks: Job[] = Object.keys(music).map((name) => ({
  name: `sound/music/${name}`,
  module: 'sound/build-music.ts',
  input: { name },
  files: [bank],
}));

/** Effects that are made in one go. */
const handful = 8;
const names = Object.keys(effects);
const handfuls = Array.from(
  { length: Math.ceil(names.length / handful) },
  (_, i): Job => ({
    name: `sound/effects/${i + 1}`,
    module: 'sound/build-effects.ts',
    input: { names: names.slice(i * handful, (i + 1) * handful) },
    files: [bank],
  }),
);

export const jobs: Job[] = [
  ...tracks,
  ...handfuls,
  { name: 'sound/lengths', module: 'sound/build-lengths.ts' },
  { name: 'sound/check', module: 'sound/check.ts', needs: ['tables'] },
];
