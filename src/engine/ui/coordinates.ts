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

/** The edges of a straight box: a picture's, or those of the part of a node that masks leave. */
export interface Edges {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Where a straight node of this size stands in its parent. */
export function boxInParent({ position, scale, pivot }: Container, width: number, height: number): Edges {
  const left = position.x - pivot.x * scale.x;
  const top = position.y - pivot.y * scale.y;
  return { left, top, right: left + width * scale.x, bottom: top + height * scale.y };
}

/** A window of the parent in a node's coordinates; around a turned one the straight one that holds it all. */
export function windowInside(display: Container, window: Edges): Edges {
  const { position, scale, pivot, rotation } = display;
  if (rotation) return windowAroundTurned(display, window);
  const x0 = (window.left - position.x) / scale.x + pivot.x;
  const x1 = (window.right - position.x) / scale.x + pivot.x;
  const y0 = (window.top - position.y) / scale.y + pivot.y;
  const y1 = (window.bottom - position.y) / scale.y + pivot.y;
  return {
    left: Math.min(x0, x1),
    top: Math.min(y0, y1),
    right: Math.max(x0, x1),
    bottom: Math.max(y0, y1),
  };
}

function windowAroundTurned(display: Container, { left, top, right, bottom }: Edges): Edges {
  const corners = [left, right].flatMap((x) => [fromParent(display, x, top), fromParent(display, x, bottom)]);
  const across = corners.map(({ x }) => x);
  const down = corners.map(({ y }) => y);
  return {
    left: Math.min(...across),
    top: Math.min(...down),
    right: Math.max(...across),
    bottom: Math.max(...down),
  };
}

export function moved({ left, top, right, bottom }: Edges, x: number, y: number): Edges {
  return { left: left + x, top: top + y, right: right + x, bottom: bottom + y };
}

/** What two windows have in common. */
export function overlap(a: Edges, b: Edges): Edges {
  return {
    left: Math.max(a.left, b.left),
    top: Math.max(a.top, b.top),
    right: Math.min(a.right, b.right),
    bottom: Math.min(a.bottom, b.bottom),
  };
}
