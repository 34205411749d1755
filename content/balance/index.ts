/**
 * `npm run balance -- --mode arena --dan 12 --count 1000 --hero 103 --seed 5 --json`: fights battles without a picture
 * on all cores and tells how they went. The same words give the same battles.
 */
import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import { contestsFor, scenes, type Wishes } from './lineup';
import { reportOn, summarize } from './report';
import type { Answer } from './worker';

const { values } = parseArgs({
  options: {
    mode: { type: 'string', default: 'arena' },
    dan: { type: 'string', default: '12' },
    count: { type: 'string', default: '300' },
    hero: { type: 'string' },
    sensed: { type: 'boolean', default: false },
    seed: { type: 'string', default: '1' },
    json: { type: 'boolean', default: false },
  },
});

function fightIn(scene: string, contests: Contest[]): Promise<Answer[]> {
  const answers: Answer[] = [];
  const worker = fork(fileURLToPath(new URL('./worker.ts', import.meta.url)));
  worker.on('message', (answer: Answer) => answers.push(answer));
  worker.send({ scene, contests });
  return new Promise((resolve, reject) => {
    worker.on('exit', () => {
      if (answers.length === contests.length) resolve(answers);
      else reject(new Error(`A worker ended after ${answers.length} of ${contests.length} battles`));
    });
  });
}

const mode = values.mode as Wishes['mode'];
if (!(mode in scenes)) throw new Error(`--mode is one of ${Object.keys(scenes).join(', ')}`);
const contests = contestsFor({
  mode,
  dan: Number(values.dan),
  hero: values.hero ? Number(values.hero) : undefined,
  isSensed: values.sensed,
  count: Number(values.count),
  seed: Number(values.seed),
});
const cores = Math.min(availableParallelism(), contests.length);
const shares = Array.from({ length: cores }, (_, core) => contests.filter((_, n) => n % cores === core));
const answers = (await Promise.all(shares.map((share) => fightIn(scenes[mode], share)))).flat();
const summary = summarize(answers);
console.log(values.json ? JSON.stringify(summary, null, 1) : reportOn(summary));
if (summary.errors > 0) process.exitCode = 1;
