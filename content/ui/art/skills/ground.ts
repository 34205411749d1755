/** The round ground of a skill; its colour tells what the skill is made of. */
import { ink } from '../../colours';
import { type Picture, picture } from '../../picture';
import { circle, freshId, halo, rect } from '../../shapes';

/** In the middle, and at the edge. */
const grounds = {
  steel: ['#7f9be8', '#33479e'],
  wind: ['#3fd0bc', '#0f6f7c'],
  gold: ['#ffb43a', '#b8541a'],
  fire: ['#f2603c', '#8a1a38'],
  ice: ['#4fb4f5', '#1c4cae'],
  leaf: ['#6fc84a', '#1f6f4a'],
  bolt: ['#9b6cf5', '#4a249e'],
  rose: ['#f570ac', '#9c2470'],
  night: ['#6a55c0', '#26184f'],
  ghost: ['#8f8af0', '#413a9c'],
} as const;
export type Ground = keyof typeof grounds;

/** A skill's ground and what stands on it, drawn in a square of 100. */
export type Drawing = readonly [ground: Ground, svg: string];

export function skillIcon([ground, svg]: Drawing, size: number): Picture {
  const [light, deep] = grounds[ground];
  const id = freshId();
  const glow = halo(light, [
    [0, 1],
    [0.45, 0.85],
    [1, 0],
  ]);
  const inside = [
    glow.def,
    rect(0, 0, 100, 100, 0, deep),
    circle(50, 46, 50, glow.fill),
    `<g transform="translate(5 5) scale(.9)">${svg}</g>`,
    circle(50, 49, 41.5, 'none', 'stroke="#fff" stroke-opacity=".35" stroke-width="2.5"'),
  ].join('');
  return picture(
    size,
    size,
    `<svg width="${size}" height="${size}" viewBox="0 0 100 100"><clipPath id="${id}"><circle cx="50" cy="49" r="43.5"/></clipPath>${circle(50, 50, 49.5, ink)}<g clip-path="url(#${id})">${inside}</g></svg>`,
  );
}
