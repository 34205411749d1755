import { ImageNode, type UINode } from '../../../engine/ui';

interface Point {
  x: number;
  y: number;
}

/** Pixels from dot to dot. */
const interval = 30;

export function centerOf({ x, y, width, height }: UINode): Point {
  return { x: x + width / 2, y: y + height / 2 };
}

/** What can't be reached yet stands in the moonlight. */
export function shade(node: ImageNode, isLocked: boolean): void {
  node.gray = isLocked;
  node.color = isLocked ? '#9c80ff' : '';
}

/** A row of dots. The first stands on the start; the end has none. */
export function createLine(parent: UINode, start: Point, end: Point, skin: string, isLocked: boolean): void {
  const [across, down] = [end.x - start.x, end.y - start.y];
  const length = Math.hypot(across, down);
  const count = Math.floor(length / interval);
  for (let i = 0; i < count; i++) {
    const part = (i * interval) / length;
    const dot = Object.assign(new ImageNode(), { skin, touch: 'off' as const });
    shade(dot, isLocked);
    parent.addChild(dot.pos(start.x + part * across, start.y + part * down));
  }
}
