import type { Container } from './pixi';

interface Point {
  x: number;
  y: number;
}

/** From a node's own coordinates to those of its parent. */
export function toParent({ position, scale, pivot, rotation }: Container, x: number, y: number): Point {
  const across = (x - pivot.x) * scale.x;
  const down = (y - pivot.y) * scale.y;
  const cos = Math.cos(rotation);
  const sin = Math.sin(rotation);
  return { x: position.x + across * cos - down * sin, y: position.y + across * sin + down * cos };
}

export function fromParent({ position, scale, pivot, rotation }: Container, x: number, y: number): Point {
  const across = x - position.x;
  const down = y - position.y;
  const cos = Math.cos(rotation);
  const sin = Math.sin(rotation);
  return {
    x: (across * cos + down * sin) / scale.x + pivot.x,
    y: (down * cos - across * sin) / scale.y + pivot.y,
  };
}

/** Read at once and used again, since each visible node asks for it in each frame. */
const inner = { left: 0, top: 0, right: 0, bottom: 0 };

/** Where a straight node of this size stands in its parent. */
export function boxInParent(
  { position, scale, pivot }: Container,
  width: number,
  height: number,
): Readonly<typeof inner> {
  inner.left = position.x - pivot.x * scale.x;
  inner.top = position.y - pivot.y * scale.y;
  inner.right = inner.left + width * scale.x;
  inner.bottom = inner.top + height * scale.y;
  return inner;
}

/** A window of the parent in a node's coordinates; around a turned one the straight one that holds it all. */
export function windowInside(
  display: Container,
  left: number,
  top: number,
  right: number,
  bottom: number,
): Readonly<typeof inner> {
  const { position, scale, pivot, rotation } = display;
  if (rotation && left > -Infinity) return windowAroundTurned(display, left, top, right, bottom);
  const x0 = (left - position.x) / scale.x + pivot.x;
  const x1 = (right - position.x) / scale.x + pivot.x;
  const y0 = (top - position.y) / scale.y + pivot.y;
  const y1 = (bottom - position.y) / scale.y + pivot.y;
  inner.left = Math.min(x0, x1);
  inner.right = Math.max(x0, x1);
  inner.top = Math.min(y0, y1);
  inner.bottom = Math.max(y0, y1);
  return inner;
}

function windowAroundTurned(display: Container, left: number, top: number, right: number, bottom: number) {
  const corners = [left, right].flatMap((x) => [fromParent(display, x, top), fromParent(display, x, bottom)]);
  const across = corners.map(({ x }) => x);
  const down = corners.map(({ y }) => y);
  inner.left = Math.min(...across);
  inner.right = Math.max(...across);
  inner.top = Math.min(...down);
  inner.bottom = Math.max(...down);
  return inner;
}
