import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { mean } from '../../content/balance/figures';
import { type Evening, live } from '../../content/balance/month/diary';
import { sources } from '../../content/balance/month/player';
import { CareerType } from '../data/config/career-type';
import { loadTables, startWith } from '../data/fixtures';
import { AddSuitEquipCmd } from '../data/records/add-suit-equip-cmd';
import { takeReward } from '../data/records/claim-reward';
import { GetNewbieEquipCmd } from './newbie/get-newbie-equip-cmd';

/** 40 minutes a day, without any video. */
const steady = { visits: [40 / 3, 40 / 3, 40 / 3], videos: false, seed: 1 };

/** Diamonds of a usual day: in the first week, and later. */
function promised(): Record<string, number[]> {
  const text = readFileSync(new URL('../../content/tables/BALANCE.md', import.meta.url), 'utf8');
  const rows = text.matchAll(/^\| ([a-z ]+?) +\| (\d+) +\| (\d+) +\|/gm);
  return Object.fromEntries(
    Array.from(rows, ([, name, first, later]) => [name, [Number(first), Number(later)]]),
  );
}

/** The evenings of so many players. */
async function liveAll(count: number, days: number): Promise<Evening[][]> {
  const diaries: Evening[][] = [];
  for (let seed = 1; seed <= count; seed++) diaries.push(await live({ ...steady, seed, days }));
  return diaries;
}

test('sixty days bring on average the diamonds that the balance promises, and no reward is empty', async () => {
  // luck weighs more in a single week
  const [weeks, lives] = [await liveAll(12, 7), await liveAll(2, 60)];
  const diamonds = promised();
  for (const source of sources) {
    const found = [
      mean(weeks.map((diary) => diary[6]!.earned[source] / 7)),
      mean(lives.map((diary) => (diary[59]!.earned[source] - diary[6]!.earned[source]) / 53)),
    ];
    found.forEach((average, i) => {
      const expected = diamonds[source]![i]!;
      const difference = Math.abs(average - expected);
      expect(difference, `${source}: ${average}, not ${expected}`).toBeLessThan(15 + expected * 0.2);
    });
  }
  for (const diary of lives) {
    expect(diary[59]!.chests / 60).toBeCloseTo(3.5, 0);
    expect(diary[59]!.emptyRewards).toBe(0);
  }
});

/** The weapon of a suit comes from the merge board. */
const boardOfTheWeek = [10007, 10008, 10009];

test('the gifts of the first week complete a suit for every career', async () => {
  await loadTables();
  const app = await startWith();
  for (const id of boardOfTheWeek) void new AddSuitEquipCmd(app).send(id);
  for (let day = 0; day < 7; day++) takeReward(app, await new GetNewbieEquipCmd(app).send());
  const { equipSuitData } = app.appData;
  const full = [CareerType.Warrior, CareerType.Archer, CareerType.Wizard].map((career) =>
    equipSuitData.GetSuitsByCareer(career).some((suit) => suit.IsFull()),
  );
  expect(full).toEqual([true, true, true]);
});
