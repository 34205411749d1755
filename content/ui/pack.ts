/** Finds a place for every box on one sheet. */
export interface Box {
  width: number;
  height: number;
}
export interface Place {
  x: number;
  y: number;
}
export interface Sheet {
  width: number;
  height: number;
  places: Place[];
}

/** The upper edge of what is already filled, from left to right. */
interface Step {
  x: number;
  width: number;
  y: number;
}

/** The lowest free place for a box, leftmost first. */
function findPlace(skyline: readonly Step[], sheetWidth: number, box: Box): Place | undefined {
  let best: Place | undefined;
  for (const { x } of skyline) {
    if (x + box.width > sheetWidth) break;
    const under = skyline.filter((step) => step.x < x + box.width && step.x + step.width > x);
    const y = Math.max(...under.map((step) => step.y));
    if (!best || y < best.y) best = { x, y };
  }
  return best;
}

function cover(skyline: readonly Step[], { x, y }: Place, box: Box): Step[] {
  const end = x + box.width;
  const left = skyline.filter((s) => s.x < x).map((s) => ({ ...s, width: Math.min(s.width, x - s.x) }));
  const right = skyline
    .filter((s) => s.x + s.width > end)
    .map((s) => ({ x: Math.max(s.x, end), width: s.x + s.width - Math.max(s.x, end), y: s.y }));
  return [...left, { x, width: box.width, y: y + box.height }, ...right];
}

function fill(boxes: readonly Box[], width: number): Sheet {
  const order = boxes.map((_, i) => i).sort((a, b) => boxes[b]!.height - boxes[a]!.height || a - b);
  const places: Place[] = [];
  let skyline: Step[] = [{ x: 0, width, y: 0 }];
  for (const i of order) {
    const place = findPlace(skyline, width, boxes[i]!)!;
    places[i] = place;
    skyline = cover(skyline, place, boxes[i]!);
  }
  return { width, height: Math.max(0, ...skyline.map((step) => step.y)), places };
}

/** Tries sheets of several widths and takes the smallest that is not much longer than wide. */
export function pack(boxes: readonly Box[]): Sheet {
  const widest = Math.max(0, ...boxes.map((box) => box.width));
  const side = Math.sqrt(boxes.reduce((sum, box) => sum + box.width * box.height, 0));
  const tries = Array.from({ length: 12 }, (_, i) =>
    fill(boxes, Math.max(widest, 2 * Math.ceil((side * (0.95 + i * 0.04)) / 2))),
  );
  const area = (sheet: Sheet) => sheet.width * sheet.height;
  return tries.reduce((best, sheet) => (area(sheet) < area(best) ? sheet : best));
}
