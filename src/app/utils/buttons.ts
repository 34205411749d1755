import type { Circle, UINode } from '../../engine/ui';
import { Time } from './time';

/** The node itself, a direct child, or else the first one below by that name: "adNormal", "adSpecial". */
export function FindAdIcon(name: string, root: UINode): UINode | undefined {
  return root.find(name);
}

interface Placed {
  x: number;
  readonly width: number;
}

/** Centres a label and an icon side by side. Their positions are their centres; with `mode` the label comes first. */
export function BtnLayOut(
  parentWidth: number,
  mode: boolean,
  label: Placed | null,
  icon: Placed | null,
  space = 10,
): void {
  const nodes = (mode ? [label, icon] : [icon, label]).filter((node) => node !== null);
  const width = nodes.reduce((sum, node) => sum + node.width, space * (nodes.length - 1));
  let left = (parentWidth - width) / 2;
  for (const node of nodes) {
    node.x = left + node.width / 2;
    left += node.width + space;
  }
}

/** Shows what is left of a cool-down as a pie over its button, which shrinks clockwise from the top. */
export function drawCd(cover: UINode, pie: Circle, cd: number, max: number): void {
  cover.visible = cd > Time.TimeDelta;
  if (!cover.visible) return;
  const { width, height } = cover;
  pie.pie(width / 2, height / 2, width / 2, -90 + 360 * (1 - cd / max), 270);
}

/** Where a coin or diamond flies from an image to its counter: x and y of both on the stage. */
export function getEffPos(img: UINode, counter: UINode): [x: number, y: number, toX: number, toY: number] {
  const from = img.localToGlobal();
  const to = counter.localToGlobal();
  return [from.x, from.y, to.x, to.y];
}
