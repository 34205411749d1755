/*
 * Tests the random, calendar and button helpers against a headless engine. Exact results of a draw
 * come from replacing the engine's random numbers with evenly spread ones, and repeatable ones
 * from seeding. The engine is shared by all tests here, so a test that depends on certain numbers
 * has to set them up itself.
 */
import { beforeAll, describe, expect, test, vi } from 'vitest';
import { engine } from '../../engine';
import { Vector3 } from '../../engine/core/maths';
import { RandomSource } from '../../engine/core/random';
import { type Headless, startHeadless } from '../../engine/host/headless';
import { Circle, UINode } from '../../engine/ui';
import { BtnLayOut, drawCd } from './buttons';
import { clockFormat, HasDay, SameDay } from './calendar';
import {
  drawFrom,
  drawSome,
  GetItemByWeight,
  GetRandomIndexList,
  GetRandomInt,
  GetRandomItemInList,
  GetRandomPointByRadin,
  GetRandomPointInRange,
  GetValueByWeight,
  guid,
} from './random';

let host: Headless;
// One start serves the whole file, so the state of the random source carries over from test to
// test.
beforeAll(async () => {
  host = await startHeadless();
});

/** The results over all equally likely draws of a whole number below `count`. */
function overAllDraws<T>(count: number, draw: () => T): T[] {
  // This reaches the helpers only outside of `drawFrom`, which would put another source in its
  // place.
  const next = vi.spyOn(engine.random, 'next');
  const drawn = Array.from({ length: count }, (_, i) => {
    // The middle of each of `count` equal slices: with 4 draws, 0.125, 0.375, 0.625 and 0.875
    // become the whole numbers 0 to 3.
    next.mockReturnValue((i + 0.5) / count);
    return draw();
  });
  next.mockRestore();
  return drawn;
}

describe('a weighted draw', () => {
  const items = (...weights: number[]) => weights.map((Weight, id) => ({ id, Weight }));

  // The draw is a whole number from 0 to the total, both included, and the weights are taken off
  // until nothing is left. With 1, 1, 1 both 0 and 1 end at the first item, 2 at the second and 3
  // at the third. A draw of 0 also ends at a first item without weight.
  test.each([
    ['favours the first item a little', [1, 1, 1], 4, [0, 0, 1, 2]],
    ['can give a first item without weight', [0, 5], 6, [0, 1, 1, 1, 1, 1]],
    ['gives the first item when none has weight', [0, 0], 1, [0]],
  ])('%s', (_, weights, draws, expected) => {
    expect(overAllDraws(draws, () => GetItemByWeight(items(...weights))?.id)).toEqual(expected);
  });

  test('of plain numbers gives the number', () => {
    // The total is 40, so there are 41 draws: 0 to 10 end at the first 10, and 11 to 20 at the
    // second, which makes 21.
    const drawn = overAllDraws(41, () => GetValueByWeight([10, 10, 20]));
    expect(drawn.filter((value) => value === 10)).toHaveLength(21);
  });

  test('of nothing gives nothing', () => {
    expect(GetItemByWeight([])).toBeUndefined();
  });
});

test.each([
  [0, 1, [0, 0, 0]],
  [3, 6, [3, 4, 5]],
])('whole numbers from %i stay below %i', (min, max, expected) => {
  expect(overAllDraws(3, () => GetRandomInt(min, max))).toEqual(expected);
});

test('picks come from different places, and never more than there are', () => {
  const list = ['a', 'b', 'c', 'd'];
  // Drawing as many as there are must give each element once; sorting takes the random order out
  // of the comparison.
  expect(GetRandomItemInList(list, 4).sort()).toEqual(list);
  expect(GetRandomIndexList(4).sort()).toEqual([0, 1, 2, 3]);
  expect(() => GetRandomItemInList(list, 5)).toThrow('数组长度不够');
});

test('of thirteen things, three at a time, each is drawn as often as the others', () => {
  engine.random.seed(1);
  const counts = new Array<number>(13).fill(0);
  // The keys are the places 0 to 12. Each should be drawn about 10,000 * 3 / 13 = 2308 times, and
  // the seed keeps the counts the same in every run.
  for (let i = 0; i < 10_000; i++) for (const thing of drawSome([...counts.keys()], 3)) counts[thing]! += 1;
  expect(counts.filter((count) => count > 2100 && count < 2500)).toHaveLength(13);
  expect(drawSome(['a', 'b'], 3).sort()).toEqual(['a', 'b']);
});

test('random points lie on the ground, at the right distance', () => {
  const centre = new Vector3(5, 3, -2);
  // Points are put at height 0 whatever the height of the centre, so distances are measured from
  // the spot below it.
  const ground = new Vector3(5, 0, -2);
  const point = new Vector3();
  expect(GetRandomPointByRadin(centre, 4).distanceTo(ground)).toBeCloseTo(4);
  expect(centre.y).toBe(3);
  for (let i = 0; i < 20; i++) {
    GetRandomPointInRange(centre, 2, 6, point);
    // The distance is 2 plus a whole number below 4, hence 2 to 5 and never 6. Rounding removes
    // the small errors of sine and cosine.
    expect([2, 3, 4, 5]).toContain(Math.round(point.distanceTo(ground) * 1e6) / 1e6);
  }
});

test('a battle draws from its own source, and takes nothing from the common one', () => {
  const draws = () => [1, 2, 3].map(() => GetRandomInt(0, 1000));
  const inBattle = () => drawFrom(new RandomSource(7), draws);
  engine.random.seed(5);
  const outside = draws();
  // The same seed again: had the battles below drawn from the common source, the last `draws`
  // would differ from `outside`.
  engine.random.seed(5);
  expect(inBattle()).toEqual(inBattle());
  expect(draws()).toEqual(outside);
});

test('an id has the usual form', () => {
  expect(guid()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(guid()).not.toBe(guid());
});

test.each([
  ['2024-03-01T10:00', '2024-03-08T10:00', false],
  ['2024-03-01T00:00', '2024-03-01T23:59', true],
  ['2024-03-31T23:59', '2024-04-01T00:00', false],
  ['2024-03-01T10:00', '2023-03-01T10:00', false],
])('%s and %s on the same day: %s', (one, other, expected) => {
  expect(SameDay(new Date(one), new Date(other))).toBe(expected);
});

// Days are counted by the calendar, not by 24 hours: from 23:00 to 01:00 is one day. When days
// begin at 5, 01:00 still belongs to the day before. March to June have 31 + 30 + 31 + 30 = 122
// days.
test.each([
  ['2024-03-01T10:00', '2024-03-02T10:00', 0, 1],
  ['2024-03-01T10:00', '2024-03-03T10:00', 0, 2],
  ['2024-03-01T23:00', '2024-03-02T01:00', 0, 1],
  ['2024-03-01T01:00', '2024-03-01T23:00', 0, 0],
  ['2024-03-01T01:00', '2024-03-01T23:00', 5, 1],
  ['2024-03-01T10:00', '2024-07-01T00:30', 0, 122],
])('from %s to %s, days beginning at %i, are %i days', (one, other, hour, days) => {
  // Los Angeles changes to summer time between March and July, so its longest row is an hour
  // short, which must not cost a day.
  for (const zone of ['UTC', 'Asia/Shanghai', 'America/Los_Angeles']) {
    vi.stubEnv('TZ', zone);
    // A date text without a zone is read as local time, so the dates are made here, after the zone
    // is set.
    expect(HasDay(new Date(one), new Date(other), hour), zone).toBe(days);
    expect(HasDay(new Date(other), new Date(one), hour), zone).toBe(days);
  }
  vi.unstubAllEnvs();
});

// Without hours, whole hours are dropped: 3725 seconds are 1:02:05 and show as 02:05. A negative
// time shows as zero, and 59.7 is rounded up to a full minute.
test.each([
  [59, false, '00:59'],
  [3725, false, '02:05'],
  [3600, true, '01:00:00'],
  [3723, true, '01:02:03'],
  [-5, false, '00:00'],
  [360000, true, '100:00:00'],
  [59.7, false, '01:00'],
])('%d seconds, with hours %s, are %s', (time, isShowH, text) => {
  expect(clockFormat(time, isShowH)).toBe(text);
});

// Taken as middles, the places leave a gap of 10: 60 + 10 + 30 = 100 pixels, from 50 to 150 in a
// width of 200. The flag decides which of the two comes first.
test('a label and an icon stand side by side in the middle', () => {
  const label = { x: 0, width: 60 };
  const icon = { x: 0, width: 30 };
  BtnLayOut(200, true, label, icon);
  expect([label.x, icon.x]).toEqual([80, 135]);
  BtnLayOut(200, false, label, icon);
  expect([icon.x, label.x]).toEqual([65, 120]);
  BtnLayOut(200, true, null, icon);
  expect(icon.x).toBe(100);
});

// The end of the pie stays at 270 while its start moves on with the time that has passed: 270 -
// 360 * 10 / 10 = -90, and 270 - 360 * 5 / 10 = 90. The last row expects no pie at all and a
// hidden grey.
test.each([
  ['is whole at first', 10, [[50, 50, 50, -90, 270]]],
  ['has lost its right half after half the time', 5, [[50, 50, 50, 90, 270]]],
  ['is gone a frame before the end', 0.016, []],
])('the grey over a skill button %s', (_, cd, pies) => {
  host.step(20);
  const grey = new UINode().resize(100, 100);
  const mask = new Circle();
  const pie = vi.spyOn(mask, 'pie');
  drawCd(grey, mask, cd, 10);
  expect(pie.mock.calls).toEqual(pies);
  expect(grey.visible).toBe(pies.length > 0);
});
