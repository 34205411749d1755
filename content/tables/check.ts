import { report } from '../faults';
import './battle/index';
import './economy/index';
import { checkEffects } from './battle/effects';
import { needs } from './battle/needs';
import { findIdleAds } from './economy/ads';
import { findEmptyCodes, findLostHeroes, findOddLengths } from './economy/gifts';
import { findForgotten } from './forgotten';
import { check } from './table';

interface Input {
  /** All sources of the tables, by their paths from this folder. */
  files: string[];
  /** What `findAdKeys` found. */
  ads: string[];
}

/** Stops the build when a table names what does not exist. The tables are written all the same, for the other checks. */
export default function build({ files, ads }: Input): void {
  const declared = Object.entries(needs).map(([kind, names]) => [kind, new Set(Object.keys(names))]);
  report([
    ...check(Object.fromEntries(declared)),
    ...checkEffects(),
    ...findForgotten(files),
    ...findIdleAds(ads),
    ...findEmptyCodes(),
    ...findLostHeroes(),
    ...findOddLengths(),
  ]);
}
