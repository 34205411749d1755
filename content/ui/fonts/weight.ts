/** How heavy a character looks, and how to make it heavier without more points. */
import { Resvg } from '@resvg/resvg-js';
import type { Path } from 'opentype.js';

type Point = [x: number, y: number];

/** For each pixel of a line, how long the run of ink is in which it lies. */
function runs(length: number, hasInk: (i: number) => boolean): number[] {
  const found: number[] = new Array(length).fill(0);
  for (let from = 0; from < length; from++) {
    let to = from;
    while (to < length && hasInk(to)) to++;
    found.fill(to - from, from, to);
    from = to;
  }
  return found;
}

/** The usual width of a character's strokes: what half of its ink has across or down. */
export function strokeOf(path: Path, em: number): number {
  const size = 300;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-em * 0.1} ${-em} ${em * 1.2} ${em * 1.2}"><path d="${path.toPathData(1)}"/></svg>`;
  const { pixels } = new Resvg(svg, {
    fitTo: { mode: 'width', value: size },
    font: { loadSystemFonts: false },
  }).render();
  const hasInk = (x: number, y: number) => pixels[(y * size + x) * 4 + 3]! > 127;
  const lines = Array.from({ length: size }, (_, i) => i);
  const across = lines.map((y) => runs(size, (x) => hasInk(x, y)));
  const down = lines.map((x) => runs(size, (y) => hasInk(x, y)));
  const widths = across.flatMap((row, y) => row.map((run, x) => Math.min(run, down[x]![y]!)));
  const inked = widths.filter((width) => width > 0).sort((a, b) => a - b);
  return ((inked[inked.length >> 1] ?? 0) * em * 1.2) / size;
}

/** The closed lines of a path. Its points are changed in place, so each tells where it stands. */
function outlines(path: Path) {
  const lines: { at: Point; move(to: Point): void }[][] = [];
  for (const command of path.commands as unknown as Record<string, number | string>[]) {
    if (command.type === 'M') lines.push([]);
    for (const end of ['1', '2', ''])
      if (`x${end}` in command)
        lines.at(-1)!.push({
          at: [command[`x${end}`] as number, command[`y${end}`] as number],
          move: ([x, y]) => Object.assign(command, { [`x${end}`]: x, [`y${end}`]: y }),
        });
  }
  return lines;
}

const isSame = (a: Point, b: Point) => a[0] === b[0] && a[1] === b[1];

/** Moves the outline outwards by `by`, or inwards if it is negative; each point along the middle of its corner. */
export function embolden(path: Path, by: number): void {
  const lines = outlines(path).map((line) => ({
    line,
    corners: line.map(({ at }) => at).filter((at, i, all) => !isSame(at, all.at(i - 1)!)),
  }));
  // Holes run the other way round, so that the outline of all ink tells which side is outside.
  const area = lines
    .flatMap(({ corners }) => corners.map((a, i) => [a, corners.at(i - 1)!] as const))
    .reduce((sum, [a, b]) => sum + b[0] * a[1] - a[0] * b[1], 0);
  const side = by * Math.sign(area);
  for (const { line, corners } of lines) {
    const moved = corners.map((at, i) => {
      const [before, after] = [corners.at(i - 1)!, corners[(i + 1) % corners.length]!];
      const [come, go] = [
        [at[0] - before[0], at[1] - before[1]],
        [after[0] - at[0], after[1] - at[1]],
      ] as const;
      const [long, far] = [Math.hypot(...come), Math.hypot(...go)];
      const [x, y] = [come[0] / long + go[0] / far, come[1] / long + go[1] / far];
      // 2 on a straight line, 0 where the line turns back: a sharp point stays where it is
      const straight = (x * x + y * y) / 2;
      return straight < 0.1 ? at : ([at[0] + (side * y) / straight, at[1] - (side * x) / straight] as Point);
    });
    for (const { at, move } of line) move(moved[corners.findIndex((corner) => isSame(corner, at))]!);
  }
}
