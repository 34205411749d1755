import type { List, UINode } from '../../engine/ui';

/** Makes a list just as wide as its one row of cells, in the middle of its parent. A longer one stays as it is. */
export function centreCells<Cell extends UINode>(list: List<Cell>): void {
  const count = list.array.length;
  const width = list.cellWidth * count + list.spaceX * (count - 1);
  if (count === 0 || width > list.width) return;
  Object.assign(list, { left: Number.NaN, right: Number.NaN, width, centerX: 0 });
}
