/*
 * Compares a line laid by hand, byte for byte, with the one that resvg's filter draws. Each case
 * first fixes how many steps `withoutLine` reads, 0 meaning that it leaves the picture alone; an
 * added empty group then breaks the match and brings back the filter.
 */
import { expect, test } from 'vitest';
import { withoutLine } from './line';
import { draw, picture, sized } from './picture';
import { outlined } from './shapes';

const shape =
  '<circle cx="40" cy="50" r="24" fill="#fa3"/><path d="M50 20H84L60 80Z" fill="#38f" opacity=".6"/>';

test.each([
  ['as large as it was drawn', picture(100, 100, outlined(shape, 4)), 16],
  ['at another size', sized(150, outlined(shape, 3.6, '#e4dcff', 40)), 40],
  ['but not around each of two', picture(100, 100, outlined(shape, 4) + outlined('<circle r="30"/>', 2)), 0],
])('a line around a whole picture has the pixels that its filter gives it, %s', (_, whole, steps) => {
  expect(withoutLine(whole).line?.steps.length ?? 0).toBe(steps);
  // beside anything else, even nothing, the filter does the work
  const filtered = { ...whole, svg: `${whole.svg}<g/>` };
  expect(draw(whole, 1.5).data.equals(draw(filtered, 1.5).data)).toBe(true);
});
