import { EMath } from './e-math';

/** Shows a part of a bar, from 0 to 1: its fill slides under a mask. */
export function fillBar(fill: { x: number; readonly width: number }, part: number): void {
  fill.x = fill.width * (EMath.Clamp01(part) - 1);
}
