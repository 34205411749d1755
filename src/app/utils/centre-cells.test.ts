/*
 * Checks that a list shrinks to its row of cells and moves to the middle of its parent, unless the
 * row is too long.
 */
import { expect, test } from 'vitest';
import { List, UINode } from '../../engine/ui';
import { centreCells } from './centre-cells';

// Three cells take 3 × 100 + 2 × 20 = 340, which leaves (800 - 340) / 2 = 230 on the left. Nine
// would need 1060, more than the 700 there are, so nothing changes.
test.each([
  [1, 350, 100],
  [3, 230, 340],
  [9, 50, 700],
])('%i cells of a row begin at %i and are %i wide', (count, x, width) => {
  const parent = new UINode().resize(800, 100);
  const list = new List();
  Object.assign(list, { direction: 'horizontal', spaceX: 20, left: 50, right: 50, height: 100 });
  list.createCell = () => new UINode().resize(100, 100);
  parent.addChild(list);
  list.array = Array.from({ length: count });
  centreCells(list);
  expect([list.x, list.width]).toEqual([x, width]);
});
