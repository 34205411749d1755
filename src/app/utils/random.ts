import type { Vector3 } from '../../engine/core/maths';
import { chance, type RandomSource } from '../../engine/core/random';

let own: RandomSource | null = null;

/** All that is drawn during `work` comes from this source: a battle has one of its own, so that its seed decides its course. */
export function drawFrom<T>(source: RandomSource, work: () => T): T {
  const before = own;
  own = source;
  try {
    return work();
  } finally {
    own = before;
  }
}

export function GetRandomNumber(min: number, max: number): number {
  return min + (own ?? chance).next() * (max - min);
}

/** A whole number from `min` up to, but not including, `max`. */
export function GetRandomInt(min: number, max: number): number {
  return GetRandomNumber(min, max) | 0;
}

export function GetRandomInList<T>(list: readonly T[]): T | undefined {
  return list[GetRandomInt(0, list.length)];
}

/** So many elements from different places of the list, in random order. */
export function GetRandomItemInList<T>(list: readonly T[], count: number): T[] {
  if (list.length < count) throw new Error('数组长度不够');
  return randomList([...list]).slice(0, count);
}

/** So many elements from different places of the list, or all if it has no more. Each is as likely as the others. */
export function drawSome<T>(list: readonly T[], count: number): T[] {
  const left = [...list];
  return Array.from(
    { length: Math.min(count, list.length) },
    () => left.splice(GetRandomInt(0, left.length), 1)[0]!,
  );
}

export function GetRandomIndexList(count: number): number[] {
  return randomList(Array.from({ length: count }, (_, index) => index));
}

/** Shuffles the list itself. Each place swaps with any other, so some orders come a little more often. */
export function randomList<T>(list: T[]): T[] {
  for (let i = 0; i < list.length; i++) {
    const other = GetRandomInt(0, list.length);
    [list[i], list[other]] = [list[other]!, list[i]!];
  }
  return list;
}

/** Draws an item by its weight. The first one is a little more likely than its weight says. */
export function GetItemByWeight<T extends { Weight: number }>(items: readonly T[]): T | undefined {
  return draw(items, (item) => item.Weight);
}

/** Draws a number that is its own weight. */
export function GetValueByWeight(items: readonly number[]): number | undefined {
  return draw(items, (item) => item);
}

function draw<T>(items: readonly T[], weightOf: (item: T) => number): T | undefined {
  const total = items.reduce((sum, item) => sum + weightOf(item), 0);
  if (total <= 0) return items[0];
  let rest = GetRandomInt(0, total + 1);
  return items.find((item) => {
    rest -= weightOf(item);
    return rest <= 0;
  });
}

/** A new point on the ground, `range` away from `pos`. */
export function GetRandomPointByRadin(pos: Vector3, range: number): Vector3 {
  return placeAround(pos, range, pos.clone());
}

/** Puts `out` on the ground around `pos`, from `min` to less than `max` away. */
export function GetRandomPointInRange(pos: Vector3, min: number, max: number, out: Vector3): void {
  placeAround(pos, min + GetRandomInt(0, max - min), out);
}

function placeAround(pos: Vector3, distance: number, out: Vector3): Vector3 {
  const angle = GetRandomNumber(0, 2 * Math.PI);
  return out.set(pos.x + distance * Math.cos(angle), 0, pos.z + distance * Math.sin(angle));
}

/** A random id, as `9f1c0a52-4b7e-4d02-a3c1-0e5f7b6a9d84`. */
export function guid(): string {
  return idOf(() => GetRandomInt(0, 16));
}

/** An id of the usual form from sixteenths: the 4 is fixed, and the digit after the third dash is 8, 9, a or b. */
export function idOf(nextDigit: () => number): string {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = nextDigit();
    return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
  });
}
