import type { RecordClass } from '../../app/serializer';
import { isPlain, rowIn } from './other-versions';

/**
 * For the parts of a stored list, by their places, what the list's copy has of the same thing: those that have most in
 * common belong together. A part that is as it was needs none.
 */
export function findTwins(parts: unknown[], others: unknown[], type: RecordClass): Map<number, unknown> {
  const rowOf = (part: unknown) => (isPlain(part) ? rowIn(type, part) : undefined);
  const changed = parts.map((part) => JSON.stringify(part));
  const free = others.flatMap((other, i) => {
    const same = changed.indexOf(JSON.stringify(other));
    if (same < 0) return [{ other, i, row: rowOf(other) }];
    changed[same] = '';
    return [];
  });
  const pairs = changed.flatMap((text, place) => {
    if (!text) return [];
    const part = parts[place];
    const row = rowOf(part);
    const possible = free.filter((one) => (row ?? one.row) === (one.row ?? row));
    return possible.flatMap(({ other, i }) => {
      const same = countSame(part, other);
      if (same === 0 && isPlain(part)) return [];
      return { place, other, likeness: same + (place === i ? 0.5 : 0) };
    });
  });
  const twins = new Map<number, unknown>();
  const taken = new Set<unknown>();
  for (const { place, other } of pairs.sort((one, next) => next.likeness - one.likeness)) {
    if (twins.has(place) || taken.has(other)) continue;
    twins.set(place, other);
    taken.add(other);
  }
  return twins;
}

/** How many fields are the same. */
function countSame(part: unknown, other: unknown): number {
  if (!isPlain(part) || !isPlain(other)) return 0;
  return Object.keys(other).filter((name) => JSON.stringify(other[name]) === JSON.stringify(part[name]))
    .length;
}
