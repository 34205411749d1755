/** A process that fights the battles that it is sent, or walks the campaign, and answers with what comes of it. */

import type { Contest } from '../../src/battle/rules/simulation/contest';
import { type Outcome, simulate } from '../../src/battle/rules/simulation/simulate';
import { loadGround } from '../../src/battle/view/world/map/walkable-ground';
import { loadTables } from '../../src/data/fixtures';
import { type Journey, travel } from './campaign';

/** Battles in one scene, or ways through the campaign. */
export type Work = { scene: string; contests: readonly Contest[] } | { journeys: readonly Journey[] };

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
  } else {
    await prepare(work.scene);
    for (const contest of work.contests) process.send!(fight(contest));
  }
  process.disconnect();
});
