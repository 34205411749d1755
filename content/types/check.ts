/** Stops the build when a source says what its type doesn't know, as a misspelt instrument: the other jobs don't look. */
import { tool } from '../../scripts/run.mjs';
import { report } from '../faults';
import type { Build } from '../job';

/** Nobody minds what is left over for a moment while he writes. */
const unused = ['Locals', 'Parameters'].flatMap((kind) => [`--noUnused${kind}`, 'false']);

const build: Build = async () => {
  // the other jobs need the cores, too
  const args = ['--noEmit', '--singleThreaded', '-p', '.', ...unused];
  const { ok, output } = await tool('typescript/bin/tsc', args);
  report(ok ? [] : [output.trim().replace(/\((\d+),\d+\): error TS\d+/g, ':$1')]);
};
export default build;
