/** Tells how fast battles are fought without a picture, and how much garbage a frame leaves. */
import { drawFrom } from '../../src/app/utils/random';
import { BattleLoop } from '../../src/battle/rules/match/battle-loop';
import { begin } from '../../src/battle/rules/simulation/begin';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import { players } from '../../src/battle/rules/simulation/players';
import { simulate } from '../../src/battle/rules/simulation/simulate';
import { readTables } from '../../src/data/fixtures';
import { enter } from './ground';
import { contestsFor, types, type Wishes } from './lineup';

const frames = 1200;
await readTables();

/**
 * Compares the seconds that pass within the battles with the processor time spent on them, user
 * and system together. The latter comes in microseconds, hence the division by 1e6.
 */
function secondsFor(contests: readonly Contest[]): { played: number; used: number } {
  const before = process.cpuUsage();
  const played = contests.reduce((sum, contest) => sum + simulate(contest).seconds, 0);
  const { user, system } = process.cpuUsage(before);
  return { played, used: (user + system) / 1e6 };
}

/** Bytes for each frame. Needs so much new space that nothing is cleared away meanwhile. */
function garbageOf(contests: readonly Contest[]): number {
  let bytes = 0;
  for (const contest of contests) {
    const battleData = begin(contest);
    const loop = new BattleLoop(battleData);
    const act = players[contest.player](battleData.playerInfo);
    // Read only after the battle is set up, so that its lasting objects don't count as garbage of
    // the frames.
    const before = process.memoryUsage().heapUsed;
    for (let frame = 0; frame < frames; frame++) {
      drawFrom(battleData.random, act);
      loop.step();
    }
    // A collection during the frames would shrink this difference, or even turn it negative.
    bytes += process.memoryUsage().heapUsed - before;
  }
  return bytes / contests.length / frames;
}

for (const mode of Object.keys(types) as Wishes['mode'][]) {
  await enter(types[mode]);
  const contests = contestsFor({ mode, dan: 12, count: 30, seed: 1 });
  secondsFor(contests); // makes the machine warm
  const { played, used } = secondsFor(contests);
  // Exists only when Node runs with --expose-gc; otherwise this call throws. It empties the heap
  // before the frames are measured.
  (globalThis as unknown as { gc(): void }).gc();
  // The result is dropped: these six battles warm up the frame loop, and the next twelve give the
  // figure.
  garbageOf(contests.slice(0, 6));
  const garbage = garbageOf(contests.slice(6, 18));
  console.log(
    `Battles (${mode}): ${Math.round(played / used)} times real time on one core, ${Math.round(garbage)} bytes of garbage a frame`,
  );
}
