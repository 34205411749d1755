/** Puts walls around rooms and leaves the doors open. */
import type { Row, Spot } from '../../plan';
import { wall } from '../../things/made-to-measure';
import type { Thing } from '../../things/thing';
import type { Area } from './rooms';

export interface Line {
  /** Runs along x; else along z. */
  across: boolean;
  /**
   * The coordinate that stays the same: z for a line that runs across, x for the other kind.
   */
  at: number;
  /**
   * Must be less than `to`, since a line given the other way round covers no place.
   */
  from: number;
  to: number;
}

export const middleOf = ({ across, at, from, to }: Line): Spot =>
  across ? [(from + to) / 2, at] : [at, (from + to) / 2];

/** The sides of all rooms, joined where they lie on one line, without the doors. */
export function findWalls(areas: readonly Area[], openings: readonly Line[]): Line[] {
  const sides = areas.flatMap(([left, near, right, far]): Line[] => [
    { across: true, at: near, from: left, to: right },
    { across: true, at: far, from: left, to: right },
    { across: false, at: left, from: near, to: far },
    { across: false, at: right, from: near, to: far },
  ]);
  // Lines belong together only if `at` is exactly equal, so a door must have the very coordinate
  // of its wall.
  const ends = (line: Line) =>
    [...sides, ...openings]
      .filter((other) => other.across === line.across && other.at === line.at)
      .flatMap(({ from, to }) => [from, to]);
  const covers = (lines: readonly Line[], { across, at }: Line, place: number) =>
    lines.some(
      (other) => other.across === across && other.at === at && other.from < place && place < other.to,
    );
  const walls: Line[] = [];
  // Neighbouring rooms share a line, and the first side on it already brings in the ends of all
  // others, so a second pass would double the walls.
  const seen = new Set<string>();
  for (const side of sides) {
    const key = `${side.across} ${side.at}`;
    if (seen.has(key)) continue;
    seen.add(key);
    // Sides 0 to 4 and 4 to 10 with a door from 6 to 7 give the cuts 0, 4, 6, 7, 10 and the walls
    // 0 to 6 and 7 to 10.
    const cuts = [...new Set(ends(side))].sort((a, b) => a - b);
    for (let i = 0; i < cuts.length - 1; i++) {
      const [from, to] = [cuts[i]!, cuts[i + 1]!];
      const middle = (from + to) / 2;
      // No cut lies within a piece, so its middle speaks for all of it. Pieces between rooms that
      // stand apart have no side and stay empty.
      if (!covers(sides, side, middle) || covers(openings, side, middle)) continue;
      const last = walls.at(-1);
      if (last && last.across === side.across && last.at === side.at && last.to === from) last.to = to;
      else walls.push({ across: side.across, at: side.at, from, to });
    }
  }
  return walls;
}

/**
 * Walls of equal length share one thing, so that `modelOf` and `scatterOf`, which go by identity,
 * treat them as one shape.
 */
const kinds = new Map<number, Thing>();
export const wallRow = (line: Line): Row => {
  const long = line.to - line.from;
  if (!kinds.has(long)) kinds.set(long, wall(long));
  return [kinds.get(long)!, ...middleOf(line), line.across ? 0 : 90];
};
