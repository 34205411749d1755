import type { UINode } from '../../engine/ui';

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
