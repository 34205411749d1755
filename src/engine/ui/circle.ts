import { rgb } from './image';
import { UINode } from './node';
import { PictureView, type Triangles } from './picture-view';

const stepsPerTurn = 64;

/** Drawn discs and pies. As the mask of a picture they cut it to their shape. */
export class Circle extends UINode {
  private readonly view: PictureView;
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
    this.view.drawTriangles({ points: [], indices: [] });
  }

  /** Draws a filled part of a disc, instead of what was drawn. Degrees grow clockwise from three o'clock. */
  pie(x: number, y: number, radius: number, from: number, to: number, color?: string): void {
    if (color) this.color = color;
    this.view.drawTriangles(fan(x, y, radius, from, to));
  }

  protected override get isBox(): boolean {
    return false;
  }

  protected override draw(gray: boolean): void {
    this.view.gray = gray;
  }
}

function fan(x: number, y: number, radius: number, from: number, to: number): Triangles {
  const turn = Math.max(0, Math.min(360, to - from));
  const steps = Math.ceil((turn / 360) * stepsPerTurn);
  const points = [x, y];
  const indices: number[] = [];
  for (let i = 0; i <= steps; i++) {
    const angle = ((from + (turn * i) / (steps || 1)) * Math.PI) / 180;
    points.push(x + Math.cos(angle) * radius, y + Math.sin(angle) * radius);
    if (i > 0) indices.push(0, i, i + 1);
  }
  return { points, indices };
}
