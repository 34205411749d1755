import { redrawTexts } from './text/measure';

let sharpness = 1;

/** How many pixels of the screen a stage pixel takes. */
export function getSharpness(): number {
  return sharpness;
}

export function setSharpness(scale: number): void {
  if (scale === sharpness) return;
  sharpness = scale;
  redrawTexts();
}
