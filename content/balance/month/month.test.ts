/*
 * Holds `monthOf` to exact figures on a diary written by hand, and then holds the game's balance
 * to its goals on diaries that `live` plays through. `evening` fills in whatever a case leaves
 * out, and `month` turns visits and days into a summary. The long runs depend on the tables, so a
 * changed table can break them.
 */
import { expect, test } from 'vitest';
import { weaponLevels } from '../../tables/battle/wardrobe';
import { type Evening, live } from './diary';
import { monthOf } from './month';

const evening = (day: number, more: Partial<Evening> = {}): Evening => ({
  day,
  weapon: 10,
  power: 10_000,
  heroes: 3,
  skins: 0,
  pieces: 0,
  uselessPieces: 0,
  suits: 0,
  level: 1,
  dan: 1,
  earned: {} as Evening['earned'],
  chests: 0,
  emptyRewards: 0,
  ...more,
});

test('a day is felt that brings something whole, or three percent more power', () => {
  // Day 3 falls short of 10,000 * 1.03 = 10,300, but day 4 passes 10,299 * 1.03 = 10,607.97. So
  // days 2, 4 and 5 are felt in the first week, which ends with day 8, and day 9 opens the second.
  const diary = [
    evening(1),
    evening(2, { weapon: 20 }),
    evening(3, { weapon: 20, power: 10_299 }),
    evening(4, { weapon: 20, power: 10_608 }),
    evening(5, { weapon: 20, power: 10_608, skins: 1 }),
    evening(9, { weapon: 20, power: 10_608, skins: 1, suits: 1 }),
  ];
  const life = { visits: [10, 10], videos: false, days: 6, seed: 1 };
  expect(monthOf({ life, diary })).toEqual({
    minutes: 20,
    videos: false,
    weaponDays: [1, 2, null, null, null, null],
    feltDays: [3, 1, 0, 0],
    uselessPieces: [null, null, null],
  });
});

const month = async (visits: number[], days: number) => {
  const life = { visits, videos: false, days, seed: 1 };
  return monthOf({ life, diary: await live(life) });
};

test('twenty minutes a day bring something that is felt on six days of each week, and the expected weapons', async () => {
  const { weaponDays, feltDays } = await month([10, 10], 30);
  // The four weeks run from day 2 to day 29, so 30 days fill them.
  expect(Math.min(...feltDays)).toBeGreaterThanOrEqual(6);
  for (const [n, [day]] of weaponLevels.slice(1).entries())
    expect(Math.abs(weaponDays[n]! - day), `weapon ${10 * (n + 1)} on day ${weaponDays[n]}`).toBeLessThan(3);
});

test('the last weapon keeps an hour a day busy for nine days, and a quarter of an hour for five weeks at most', async () => {
  expect((await month([20, 20, 20], 8)).weaponDays.at(-1)).toBeNull();
  expect((await month([7.5, 7.5], 35)).weaponDays.at(-1)).not.toBeNull();
});
