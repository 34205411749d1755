/** A process that does the work that it is sent, and answers with each thing that comes of it. */

import type { Contest } from '../../src/battle/rules/simulation/contest';
import { type Outcome, simulate } from '../../src/battle/rules/simulation/simulate';
import { loadGround } from '../../src/battle/view/world/map/walkable-ground';
import { loadTables } from '../../src/data/fixtures';
import { type Journey, travel } from './campaign';
import { type Life, live } from './month/diary';

/** Battles in one scene, ways through the campaign, or the first weeks of players. */
export type Work =
  | { scene: string; contests: readonly Contest[] }
  | { journeys: readonly Journey[] }
  | { lives: readonly Life[] };

export interface Answer {
  contest: Contest;
  /** A message in place of the outcome if the battle broke off. */
  outcome: Outcome | string;
  /** Seconds of a core that it took. */
  took: number;
}

export async function prepare(scene: string): Promise<void> {
  await loadTables();
  await loadGround(scene);
}

function fight(contest: Contest): Answer {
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

process.on('message', async (work: Work) => {
  if ('journeys' in work) {
    await loadTables();
    for (const journey of work.journeys) for await (const one of travel(journey)) process.send!(one);
  } else if ('lives' in work) {
    for (const life of work.lives) process.send!({ life, diary: await live(life) });
  } else {
    await prepare(work.scene);
    for (const contest of work.contests) process.send!(fight(contest));
  }
  process.disconnect();
});
