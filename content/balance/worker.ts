/** A process that fights the battles that it is sent, and answers with their outcomes. */

import type { Contest } from '../../src/battle/rules/simulation/contest';
import { type Outcome, simulate } from '../../src/battle/rules/simulation/simulate';
import { loadGround } from '../../src/battle/view/world/map/walkable-ground';
import { loadTables } from '../../src/data/fixtures';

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

process.on('message', async ({ scene, contests }: { scene: string; contests: Contest[] }) => {
  await prepare(scene);
  for (const contest of contests) process.send!(fight(contest));
  process.disconnect();
});
