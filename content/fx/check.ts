/** Stops the build when a table names an effect that nobody has made. */
import { FXType } from '../../src/data/config/skill-codes';
import type { FxConfig } from '../../src/data/config/skills';
import { findMissing, report } from '../faults';
import type { Build } from '../job';
import { things } from '../model/things';
import { askedFor, rowsOf } from '../tables/read';
import { effects } from './effects';

const build: Build = (_, out) => {
  const shown = rowsOf<FxConfig>(out, 'FxConfig')
    .filter(({ Type }) => Type === FXType.FX)
    .map(({ ID, Path }) => [Path, `FxConfig ${ID}`]);
  const wanted = { ...Object.fromEntries(shown), ...askedFor(out, 'effect') };
  const isMade = (name: string) => name in effects || name in things;
  report(findMissing(wanted, isMade, 'content/fx/effects.ts or content/model/things'));
};
export default build;
