import type { Edges } from './coordinates';
import { leavePicture, usePicture } from './made-pictures';
import type { PictureElement } from './picture-batch';
import './picture-batch';
import { Texture, ViewContainer } from './pixi';

/** Two triangles for each rectangle; grows as larger shapes turn up. */
const rectangleIndices: number[][] = [];
function indicesOf(rectangles: number): number[] {
  const known = rectangleIndices[rectangles];
  if (known) return known;
  const indices: number[] = [];
  for (let i = 0; i < rectangles * 4; i += 4) indices.push(i, i + 1, i + 2, i, i + 2, i + 3);
  rectangleIndices[rectangles] = indices;
  return indices;
}

const white = 0xffffff;
const noIndices: readonly number[] = [];
const noNumbers = new Float32Array(0);

function boundsOf(rectangles: readonly number[]): Edges {
  const bounds = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  for (let at = 0; at < rectangles.length; at += 8) {
    bounds.left = Math.min(bounds.left, rectangles[at]!);
    bounds.top = Math.min(bounds.top, rectangles[at + 1]!);
    bounds.right = Math.max(bounds.right, rectangles[at + 2]!);
    bounds.bottom = Math.max(bounds.bottom, rectangles[at + 3]!);
  }
  return bounds;
}

/** What a window leaves of a box; at least a line on the box's rim. */
function cutBox(box: Edges, window: Edges): Edges {
  const left = Math.min(Math.max(box.left, window.left), box.right);
  const top = Math.min(Math.max(box.top, window.top), box.bottom);
  const right = Math.max(Math.min(box.right, window.right), left);
  const bottom = Math.max(Math.min(box.bottom, window.bottom), top);
  return { left, top, right, bottom };
}

function isSame(a: Edges, b: Edges): boolean {
  return a.left === b.left && a.top === b.top && a.right === b.right && a.bottom === b.bottom;
}

export interface Triangles {
  points: number[];
  indices: number[];
}

/**
 * Textured triangles: pictures, texts, number signs, pies. All of them share one batch whatever their shape, and masks
 * cut the triangles themselves, so that a screen costs few draw calls.
 */
export class PictureView extends ViewContainer {
  override readonly renderPipeId = 'picture';
  override batched = true;
  override allowChildren = true;
  element: PictureElement | undefined;
  positions = noNumbers;
  /** Places in the picture, 0 to 1 across and down. */
  parts = noNumbers;
  indices: readonly number[] = noIndices;
  private picture = Texture.EMPTY;
  private blueGreenRed = white;
  private colourless = false;
  private list: readonly number[] = noIndices;
  private edges = boundsOf(noIndices);
  private cut: Edges | undefined;

  constructor() {
    super({});
  }

  get texture(): Texture {
    return this.picture;
  }

  set texture(texture: Texture) {
    if (this.picture === texture) return;
    const old = this.picture;
    this.picture = texture;
    usePicture(texture.source);
    leavePicture(old.source);
    this.onViewUpdate();
  }

  /** Gives up its picture for good. */
  clear(): void {
    this.texture = Texture.EMPTY;
  }

  get color(): number {
    return this.blueGreenRed;
  }

  /** 0xrrggbb, multiplied into this view's own picture only. */
  set color(rgb: number) {
    this.blueGreenRed = ((rgb & 0xff) << 16) | (rgb & 0xff00) | (rgb >> 16);
    this.onViewUpdate();
  }

  get gray(): boolean {
    return this.colourless;
  }

  set gray(gray: boolean) {
    if (this.colourless === gray) return;
    this.colourless = gray;
    this.onViewUpdate();
  }

  /**
   * What to draw: rectangles of eight numbers each, left, top, right and bottom, then the same for the part of the
   * picture that fills it. Shown once `cutTo` has been called.
   */
  set rectangles(list: readonly number[]) {
    this.list = list;
    this.edges = boundsOf(list);
    this.cut = undefined;
  }

  /** Leaves only what lies in a window, or all when there is none. */
  cutTo(window?: Edges): void {
    const cut = window ? cutBox(this.edges, window) : this.edges;
    if (this.cut && isSame(cut, this.cut)) return;
    this.cut = cut;
    this.writeRectangles(cut);
    this.onViewUpdate();
  }

  private writeRectangles({ left, top, right, bottom }: Edges): void {
    const { list } = this;
    this.reserve(list.length, indicesOf(list.length / 8));
    for (let at = 0; at < list.length; at += 8) {
      const x0 = list[at]!;
      const y0 = list[at + 1]!;
      const x1 = list[at + 2]!;
      const y1 = list[at + 3]!;
      const cutX0 = Math.min(Math.max(x0, left), x1);
      const cutY0 = Math.min(Math.max(y0, top), y1);
      const cutX1 = Math.max(Math.min(x1, right), cutX0);
      const cutY1 = Math.max(Math.min(y1, bottom), cutY0);
      const u = list[at + 4]!;
      const v = list[at + 5]!;
      const perX = (list[at + 6]! - u) / (x1 - x0 || 1);
      const perY = (list[at + 7]! - v) / (y1 - y0 || 1);
      writeCorners(this.positions, at, cutX0, cutY0, cutX1, cutY1);
      writeCorners(
        this.parts,
        at,
        u + (cutX0 - x0) * perX,
        v + (cutY0 - y0) * perY,
        u + (cutX1 - x0) * perX,
        v + (cutY1 - y0) * perY,
      );
    }
  }

  /** Draws any triangles in the view's colour: x and y for each point, three indices a triangle. */
  drawTriangles({ points, indices }: Triangles): void {
    this.texture = Texture.WHITE;
    this.reserve(points.length, indices);
    this.positions.set(points);
    this.parts.fill(0.5);
    this.onViewUpdate();
  }

  private reserve(numbers: number, indices: readonly number[]): void {
    if (this.positions.length !== numbers) {
      this.positions = new Float32Array(numbers);
      this.parts = new Float32Array(numbers);
    }
    this.indices = indices;
  }

  protected override updateBounds(): void {
    const bounds = this._bounds;
    bounds.clear();
    for (let i = 0; i < this.positions.length; i += 2) {
      const x = this.positions[i]!;
      const y = this.positions[i + 1]!;
      bounds.addFrame(x, y, x, y);
    }
  }
}

function writeCorners(into: Float32Array, at: number, x0: number, y0: number, x1: number, y1: number): void {
  into[at] = into[at + 6] = x0;
  into[at + 1] = into[at + 3] = y0;
  into[at + 2] = into[at + 4] = x1;
  into[at + 5] = into[at + 7] = y1;
}
