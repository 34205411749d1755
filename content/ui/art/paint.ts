/** Small helpers for drawn things. All draw inside a square of 100. */
import { ink } from '../colours';
import { fade } from '../shapes';

export interface Tones {
  light: string;
  main: string;
  dark: string;
  trim: string;
  gem: string;
}

/** A closed shape that runs from light to full colour. */
export function form(path: string, from: string, to: string, more = ''): string {
  const body = fade(from, to);
  return `${body.def}<path d="${path}" fill="${body.fill}" ${more}/>`;
}
export const flat = (path: string, fill: string, opacity = 1) =>
  `<path d="${path}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;
export const stroke = (path: string, colour: string, width: number, opacity = 1) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;
/** The thin dark line between two parts of one thing. */
export const seam = (path: string, width = 3) => stroke(path, ink, width, 0.75);
export const shine = (path: string, width = 4, opacity = 0.75) => stroke(path, '#ffffff', width, opacity);

export const jewel = (x: number, y: number, r: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${r + 2.5}" fill="${ink}"/><circle cx="${x}" cy="${y}" r="${r}" fill="${colour}"/><circle cx="${x - r * 0.3}" cy="${y - r * 0.35}" r="${r * 0.34}" fill="#fff" opacity=".9"/>`;

/** Draws the right half again on the left. */
export const mirrored = (svg: string) => `${svg}<g transform="matrix(-1 0 0 1 100 0)">${svg}</g>`;
