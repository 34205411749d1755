// `npm test`: installs what is missing, then runs every check there is. Ends on a line that counts them all.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { buildContent, installPackages, needBrowser } from './prepare.mjs';
import { run, tool } from './run.mjs';

const reports = resolve('.cache/tests');
const total = { passed: 0, failed: 0 };

/** @typedef {{ ok: boolean, output: string, passed?: number, failed?: number }} Result */

/** @param {string} name @param {() => Promise<Result>} work */
async function check(name, work) {
  const start = performance.now();
  const { ok, output, passed = 0, failed = 0 } = await work();
  // a check that counts nothing by itself counts as one test
  total.passed += passed || Number(ok);
  total.failed += failed || Number(!ok);
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`${ok ? '✓' : '✗'} ${name}${passed ? ` (${passed})` : ''} ${seconds} s`);
  if (!ok) console.log(`\n${output.trim()}\n`);
  return ok;
}

/** @param {string} name @param {string[]} args */
async function vitest(name, args) {
  const report = `${reports}/${name}.json`;
  rmSync(report, { force: true });
  const reporters = ['--reporter=dot', '--reporter=json', `--outputFile.json=${report}`];
  const result = await tool('vitest/vitest.mjs', ['run', ...reporters, ...args]);
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
    return { ...result, passed: numPassedTests, failed: numFailedTests };
  } catch {
    return result;
  }
}

await installPackages();
await needBrowser();
mkdirSync(reports, { recursive: true });

/** Through the game as it ships, while the other checks go on. */
async function buildAndPlay() {
  const isBuilt = await check('build', () => tool('vite/bin/vite.js', ['build', '--logLevel=warn']));
  if (isBuilt) await check('journeys', () => vitest('journeys', ['--config=tests/play/vitest.config.ts']));
}

await check('content', buildContent);
await Promise.all([
  buildAndPlay(),
  check('types', () => tool('typescript/bin/tsc', ['--noEmit', '-p', '.'])),
  check('style', () => tool('@biomejs/biome/bin/biome', ['check', '--diagnostic-level=error', '.'])),
  check('imports', () => run(process.execPath, ['scripts/imports.mjs'])),
  check('logic', () => vitest('logic', [])),
]);

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed > 0 ? 1 : 0;
