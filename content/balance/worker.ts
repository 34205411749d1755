/** A process that does one task after the other, and answers each with what comes of it. */

import type { Contest } from '../../src/battle/rules/simulation/contest';
import { type Outcome, simulate } from '../../src/battle/rules/simulation/simulate';
import { readTables } from '../../src/data/fixtures';
import { serve } from '../workers';
import { pass } from './campaign';
import { enter } from './ground';
import { type Life, live } from './month/diary';

export interface Answer {
  contest: Contest;
  /** A message in place of the outcome if the battle broke off. */
  outcome: Outcome | string;
  /** Seconds of a core that it took. */
  took: number;
}

async function fight(contest: Contest): Promise<Answer> {
  await enter(contest.type);
  const before = process.cpuUsage();
  let outcome: Outcome | string;
  try {
    outcome = simulate(contest);
  } catch (error) {
    outcome = error instanceof Error ? (error.stack ?? error.message) : String(error);
  }
  const { user, system } = process.cpuUsage(before);
  return { contest, outcome, took: (user + system) / 1e6 };
}

/** A battle, levels of the campaign, or the first weeks of a player. */
const jobs = { fight, pass, live: (life: Life) => live(life) };
export type Jobs = typeof jobs;
export interface Order {
  job: keyof Jobs;
  task: Parameters<Jobs[keyof Jobs]>[0];
}

const ready = readTables();
serve(async ({ job, task }: Order) => {
  await ready;
  return jobs[job](task as never);
});
