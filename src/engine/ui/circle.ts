import { rgb } from './image';
import { UINode } from './node';
import { PictureView, type Triangles } from './picture-view';

/** Triangles of every pie, however narrow: so it can change in each frame without being built anew. */
const steps = 64;
const indices = Array.from({ length: steps }, (_, i) => [0, i + 1, i + 2]).flat();
const nothing: Triangles = { points: [], indices: [] };

/** Drawn discs and pies. As the mask of a picture they cut it to their shape. */
export class Circle extends UINode {
  private readonly view: PictureView;
  private readonly shape: Triangles = { points: new Array<number>((steps + 2) * 2).fill(0), indices };
  private disc = 0;
  private tint = '';

  constructor(view = new PictureView()) {
    super(view);
    this.view = view;
  }

  get radius(): number {
    return this.disc;
  }

  /** A full disc with its middle in the middle of the node. */
  set radius(radius: number) {
    this.disc = radius;
    this.resize(radius * 2, radius * 2);
    this.pie(radius, radius, radius, 0, 360);
  }

  get color(): string {
    return this.tint;
  }

  set color(color: string) {
    this.tint = color;
    this.view.color = rgb(color);
  }

  clear(): void {
    this.view.drawTriangles(nothing);
  }

  /** Draws a filled part of a disc, instead of what was drawn. Degrees grow clockwise from three o'clock. */
  pie(x: number, y: number, radius: number, from: number, to: number, color?: string): void {
    if (color) this.color = color;
    const { points } = this.shape;
    const turn = Math.max(0, Math.min(360, to - from));
    points[0] = x;
    points[1] = y;
    for (let i = 0; i <= steps; i++) {
      const angle = ((from + (turn * i) / steps) * Math.PI) / 180;
      points[i * 2 + 2] = x + Math.cos(angle) * radius;
      points[i * 2 + 3] = y + Math.sin(angle) * radius;
    }
    this.view.drawTriangles(this.shape);
  }

  protected override get isBox(): boolean {
    return false;
  }

  protected override draw(gray: boolean): void {
    this.view.gray = gray;
  }
}
