/** Gaps between things through which nobody gets: walkers would be caught in them. */
import type { Block } from './blocks';
import type { Spot } from './plan';

/** Half the width of what counts as small. Between walls there are rooms. */
const small = 1.7;
/** Between two that touch a third one. */
const corner = 3;
/** How far around the narrowest place a gap is filled, and how dense the rims are looked at. */
const reach = 2.2;
const step = 0.25;

/** The corners of the ground that a thing takes, running to the left. */
export function rimOf({ x, z, turn, size }: Block): Spot[] {
  const rim: Spot[] =
    typeof size === 'number'
      ? Array.from({ length: 8 }, (_, i) => [
          Math.cos((i / 4) * Math.PI) * size,
          Math.sin((i / 4) * Math.PI) * size,
        ])
      : [
          [size[0], size[1]],
          [-size[0], size[1]],
          [-size[0], -size[1]],
          [size[0], -size[1]],
        ];
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return rim.map(([a, b]) => [x + a * cos + b * sin, z - a * sin + b * cos]);
}

interface Standing {
  middle: Spot;
  half: number;
  rim: readonly Spot[];
}

/**
 * Fills between all that stand closer than a body is wide, each as the corners of a convex piece, and the corners behind which
 * a third one closes the way.
 */
export function narrowGaps(blocks: readonly Block[], width: number): Spot[][] {
  const things = blocks.map((block) => ({
    middle: [block.x, block.z] as const,
    half: typeof block.size === 'number' ? block.size : Math.hypot(...block.size),
    rim: pointsOn(rimOf(block)),
  }));
  return things.flatMap((thing) => {
    const beside = things.filter((other) => other !== thing && findGap(thing, other, width));
    return beside.flatMap((one, i) => {
      const corners = beside.slice(i + 1).flatMap((other) => {
        const place = findGap(one, other, corner);
        return place ? [fill([thing, one, other], place)] : [];
      });
      return [fill([thing, one], findGap(thing, one, width)!), ...corners];
    });
  });
}

/** The middle of the narrowest place between two things, if it is narrower than this. */
function findGap(a: Standing, b: Standing, width: number): Spot | null {
  if (Math.min(a.half, b.half) > small || gap(a.middle, b.middle) > a.half + b.half + width) return null;
  let [least, place]: [number, Spot | null] = [width, null];
  for (const from of a.rim)
    for (const to of b.rim) {
      const distance = gap(from, to);
      if (distance >= least) continue;
      least = distance;
      place = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
    }
  return place;
}

const fill = (things: readonly Standing[], place: Spot) =>
  hullOf(things.flatMap(({ rim }) => rim.filter((spot) => gap(spot, place) < reach)));

const gap = ([x, z]: Spot, [toX, toZ]: Spot) => Math.hypot(x - toX, z - toZ);

function pointsOn(rim: readonly Spot[]): Spot[] {
  return rim.flatMap((from, i) => {
    const to = rim[(i + 1) % rim.length]!;
    const count = Math.ceil(gap(from, to) / step);
    return Array.from({ length: count }, (_, n): Spot => {
      const part = n / count;
      return [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
    });
  });
}

/** The smallest convex piece around all spots. */
function hullOf(spots: readonly Spot[]): Spot[] {
  const sorted = [...spots].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (along: readonly Spot[]) => {
    const chain: Spot[] = [];
    for (const spot of along) {
      while (chain.length > 1 && !turnsLeft(chain.at(-2)!, chain.at(-1)!, spot)) chain.pop();
      chain.push(spot);
    }
    return chain.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.reverse())];
}

const turnsLeft = (a: Spot, b: Spot, c: Spot) =>
  (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]) > 1e-6;
