/*
 * Fights simulated battles and checks how they come out: that they end, repeat exactly and stay
 * within limits of calm and lost fights. The tables are read once before the tests, and each test
 * enters the ground of its kind before it simulates, since the loaded ground is shared between
 * them.
 */
import { beforeAll, expect, test } from 'vitest';
import { BattleType, RoleType } from '../../src/battle/rules/entity/kinds';
import type { Contest } from '../../src/battle/rules/simulation/contest';
import { simulate } from '../../src/battle/rules/simulation/simulate';
import { readTables } from '../../src/data/fixtures';
import { enter } from './ground';
import { contestsFor, types } from './lineup';

beforeAll(readTables);

const dans = [1, 5, 12, 24, 40, 54];

function fightAll(contests: readonly Contest[]): string[] {
  return contests.map((contest) => {
    const { isEndless, hash } = simulate(contest);
    expect(isEndless).toBe(false);
    return hash;
  });
}

test.each([
  ['arena', 5],
  ['boss', 3],
  ['ghost', 2],
] as const)('battles of the kind "%s" end, and end alike when they begin alike', async (mode, count) => {
  await enter(types[mode]);
  // Seeds start 100 apart for each dan, so dan 24, the fourth, begins at 300 and no two dans share
  // a seed.
  const contests = dans.flatMap((dan, n) => contestsFor({ mode, dan, count, seed: 100 * n }));
  const hashes = fightAll(contests);
  // Fighting the first two again must give the same hashes, which fails once anything outside the
  // contest sways a battle.
  expect(fightAll(contests.slice(0, 2))).toEqual(hashes.slice(0, 2));
  expect(new Set(hashes).size).toBe(hashes.length);
});

test('who hides always hears or fears the king, and he never searches for long without a scent', async () => {
  await enter(types.ghost);
  const hunts = contestsFor({ mode: 'ghost', dan: 12, count: 80, seed: 1 }).filter(
    ({ player }) => player === 'good',
  );
  const calm = (side: RoleType) =>
    hunts.filter((hunt) => hunt.side === side).map((hunt) => simulate(hunt).calm!);
  expect(Math.max(...calm(RoleType.GhostMini))).toBeLessThan(15);
  expect(Math.max(...calm(RoleType.GhostKing))).toBeLessThan(40);
});

test('whoever runs at the nearest enemy wins his first fight of all', async () => {
  await enter(types.arena);
  const newcomer = {
    type: BattleType.PvP,
    dan: 1,
    hero: 101,
    worn: [10001],
    player: 'simple',
    level: 2,
  } as const;
  const seeds = Array.from({ length: 20 }, (_, n) => n + 1);
  const lost = seeds.filter((seed) => !simulate({ ...newcomer, seed }).isWon);
  // One loss in twenty seeds is tolerated.
  expect(lost.length).toBeLessThanOrEqual(1);
});
