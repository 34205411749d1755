/** The lines and fills from which the kit's pictures are drawn. All return SVG text. */
import { ink, type Skin } from './colours';

let count = 0;
/** Names inside one picture must differ; pictures are put into each other, so no name is used twice at all. */
export const freshId = () => `k${count++}`;

/** A fill that runs from the first colour at the top to the last at the bottom. */
export function fade(...colours: string[]): { def: string; fill: string } {
  const id = freshId();
  const stops = colours.map((c, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${c}"/>`);
  return {
    def: `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops.join('')}</linearGradient>`,
    fill: `url(#${id})`,
  };
}

/** A round fill; stops are [place from 0 to 1, opacity]. Without `more` it is as large as the shape that it fills. */
export function halo(colour: string, stops: readonly (readonly [number, number])[], more = '') {
  const id = freshId();
  const marks = stops.map(
    ([place, opacity]) => `<stop offset="${place}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
  );
  return {
    def: `<radialGradient id="${id}" ${more}>${marks.join('')}</radialGradient>`,
    fill: `url(#${id})`,
  };
}

export const rect = (x: number, y: number, w: number, h: number, r: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${Math.max(0, Math.min(r, w / 2, h / 2))}" fill="${fill}" ${more}/>`;

export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;

/** A closed line through points, as SVG's `points`. */
export const corners = (points: readonly (readonly [number, number])[]) =>
  points.map(([x, y]) => `${x.toFixed(1)},${y.toFixed(1)}`).join(' ');

export interface SlabLook {
  r?: number;
  line?: number;
  lip?: number;
  gloss?: boolean;
}

/** A raised slab with a soft shadow below: outline, lip, body, shine. It fills the box but for 4 pixels of shadow. */
export function slab(w: number, h: number, s: Skin, look: SlabLook = {}): string {
  const { r = 26, line = 5, lip = 9, gloss = true } = look;
  const body = fade(s.top, s.low);
  const high = h - 4;
  return [
    body.def,
    rect(0, 4, w, high, r, ink, 'opacity=".28"'),
    rect(0, 0, w, high, r, ink),
    rect(line, line, w - line * 2, high - line * 2, r - line, s.lip),
    rect(line, line, w - line * 2, high - line * 2 - lip, r - line, body.fill),
    gloss &&
      rect(
        line + 7,
        line + 4,
        w - line * 2 - 14,
        Math.min(44, (high - lip) * 0.34),
        r * 0.6,
        '#fff',
        'opacity=".36"',
      ),
    rect(
      line + 1.5,
      line + 1.5,
      w - line * 2 - 3,
      high - line * 2 - lip - 3,
      r - line - 1,
      'none',
      'stroke="#fff" stroke-opacity=".45" stroke-width="2.5"',
    ),
  ]
    .filter(Boolean)
    .join('');
}

/** A line of one width around whatever is drawn, also around pictures made of pixels. Thick ones need more steps to look smooth. */
export function outlined(svg: string, width: number, colour = ink, steps = 16): string {
  const id = freshId();
  const copies = Array.from({ length: steps }, (_, i) => {
    const angle = (i * 2 * Math.PI) / steps;
    const reach = i % 2 ? width : width * 0.98;
    return `<feOffset in="shape" dx="${(Math.cos(angle) * reach).toFixed(2)}" dy="${(Math.sin(angle) * reach).toFixed(2)}" result="o${i}"/>`;
  });
  const merge = copies.map((_, i) => `<feMergeNode in="o${i}"/>`).join('');
  return `<g filter="url(#${id})">${svg}</g><filter id="${id}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB"><feFlood flood-color="${colour}"/><feComposite in2="SourceAlpha" operator="in" result="shape"/>${copies.join('')}<feMerge>${merge}<feMergeNode in="SourceGraphic"/></feMerge></filter>`;
}
