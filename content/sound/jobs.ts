/*
 * Lists the build jobs for sound: one for each music track, those that `inHandfuls` makes from the
 * names of the effects, and two single ones for lengths and checks.
 */
import { inHandfuls, type Job } from '../job';
import { effects } from './effects';
import { music } from './music';

/**
 * Both the track jobs and the effect jobs list this in `files`.
 */
const bank = 'sound/instruments.sf3';

const tracks: Job[] = Object.keys(music).map((name) => ({
  name: `sound/music/${name}`,
  module: 'sound/build-music.ts',
  input: { name },
  files: [bank],
}));

/**
 * Names come from the keys of `music` and `effects`, so a new entry there needs no change here.
 */
export const jobs: Job[] = [
  ...tracks,
  ...inHandfuls(Object.keys(effects), {
    name: 'sound/effects',
    module: 'sound/build-effects.ts',
    files: [bank],
  }),
  { name: 'sound/lengths', module: 'sound/build-lengths.ts' },
  { name: 'sound/check', module: 'sound/check.ts', needs: ['tables'] },
];
