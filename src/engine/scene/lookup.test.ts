/*
 * Runs both searches over one small tree where "Weapon" occurs at two depths, so that their order
 * shows.
 */
import { expect, test } from 'vitest';
import { childByPath, findChild } from './lookup';

const node = (name: string, ...children: ReturnType<typeof tree>[]) => ({ name, children });
function tree(): { name: string; children: ReturnType<typeof tree>[] } {
  return node('root', node('a', node('Weapon', node('deep'))), node('b', node('x')), node('Weapon'));
}

// The root's own "Weapon" wins over the one inside "a", which a depth-first search would meet
// first.
test.each([
  ['root', (root: ReturnType<typeof tree>) => root],
  ['Weapon', (root: ReturnType<typeof tree>) => root.children[2]],
  ['deep', (root: ReturnType<typeof tree>) => root.children[0]!.children[0]!.children[0]],
  ['nobody', () => undefined],
])('"%s" is found level by level', (name, expected) => {
  const root = tree();
  expect(findChild(root, name)).toBe(expected(root));
});

test('a path names each step', () => {
  const root = tree();
  expect(childByPath(root, 'a/Weapon/deep')?.name).toBe('deep');
  // Each step looks at direct children only, and "b" holds just "x".
  expect(childByPath(root, 'b/Weapon')).toBeUndefined();
});
