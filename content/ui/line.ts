/**
 * The line around a whole picture. A filter visits every pixel for each of its steps around the shape, which takes
 * longer than all the rest of a large picture; drawn here, the line has the same pixels.
 */
import { channels } from '../model/paint';
import type { Pixels } from '../pixels';
import type { Picture } from './picture';

interface Line {
  colour: string;
  /** Where the shape is laid under itself, in stage pixels. */
  steps: (readonly [x: number, y: number])[];
}

/** One outlined drawing, at most inside a change of size, and nothing beside it. */
const whole =
  /^(?:<svg x="0" y="0" width="(?<width>[\d.]+)" height="(?<height>[\d.]+)" viewBox="0 0 (?<across>[\d.]+) (?<down>[\d.]+)"[^>]*>)?<g filter="url\(#(?<id>\w+)\)">.*<\/g><filter id="\k<id>"[^>]*>(?<filter>(?:<\/?fe[^>]*>)*)<\/filter>(?:<\/svg>)?$/s;

/** Takes the line off a picture that has one all around. */
export function withoutLine(p: Picture): { svg: string; line?: Line } {
  const { id, filter, ...size } = whole.exec(p.svg)?.groups ?? {};
  const { width = p.width, height = p.height, across = width, down = height } = size;
  if (!filter || Number(width) !== p.width || Number(height) !== p.height) return { svg: p.svg };
  const [wide, high] = [p.width / Number(across), p.height / Number(down)];
  const steps = [...filter.matchAll(/dx="(.+?)" dy="(.+?)"/g)];
  return {
    svg: p.svg.replace(`filter="url(#${id})"`, ''),
    line: {
      colour: /flood-color="(.+?)"/.exec(filter)![1]!,
      steps: steps.map(([, x, y]) => [Number(x) * wide, Number(y) * high]),
    },
  };
}

/** Lays the shape of a drawing under it, once for each step, in the line's colour. All colours are multiplied by their alpha. */
export function addLine({ data, width, height }: Pixels, { colour, steps }: Line, scale: number): void {
  const moves = steps.map((step) => step.map((way) => Math.trunc(way * scale)) as [number, number]);
  const edge = Math.max(...moves.flat().map(Math.abs));
  const row = width + edge;
  // so much empty space around the shape that no step leaves it
  const shape = new Uint8Array(row * (height + edge * 2) + edge);
  const placeOf = (x: number, y: number) => (y + edge) * row + x + edge;
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) shape[placeOf(x, y)] = data[(y * width + x) * 4 + 3]!;
  const ways = Int32Array.from(moves, ([dx, dy]) => dy * row + dx);
  const full = [...channels(colour), 255];
  const inks = Array.from({ length: 256 }, (_, alpha) => full.map((v) => Math.round((v * alpha) / 255)));
  const under = [0, 0, 0, 0];
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const place = placeOf(x, y);
      const own = shape[place]!;
      if (own === 255) continue;
      let first = ways.length; // of the steps that are seen here: one that covers all hides those before it
      for (let i = ways.length - 1, alpha = 0; i >= 0 && alpha < 255; i--) {
        alpha = shape[place - ways[i]!]!;
        if (alpha > 0) first = i;
      }
      if (first === ways.length) continue;
      under.fill(0);
      for (let i = first; i < ways.length; i++) {
        const alpha = shape[place - ways[i]!]!;
        if (alpha > 0) for (let k = 0; k < 4; k++) under[k] = over(inks[alpha]![k]!, under[k]!, alpha);
      }
      const i = (y * width + x) * 4;
      for (let k = 0; k < 4; k++) data[i + k] = over(data[i + k]!, under[k]!, own);
    }
}

/** What is seen of one value when another lies on it. */
const over = (upper: number, lower: number, alpha: number) =>
  Math.floor(upper + lower * (1 - alpha / 255) + 0.5);
