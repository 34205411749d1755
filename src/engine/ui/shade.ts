import { rgb } from './image';
import { UINode } from './node';
import { PictureView, type Triangles } from './picture-view';

interface Hole {
  x: number;
  y: number;
  width: number;
  height: number;
  isRound: boolean;
}

const steps = 96;
/** Farther than any stage reaches. */
const outside = 4000;

/** Darkens all but a hole, and lets touches through nowhere else. */
export class Shade extends UINode {
  private readonly view: PictureView;
  private hole: Hole | undefined;

  constructor(color = '#000000', view = new PictureView()) {
    super(view);
    this.view = view;
    this.touch = 'on';
    view.color = rgb(color);
  }

  /** A round hole about a middle. */
  cutCircle(x: number, y: number, radius: number): void {
    this.cut({ x: x - radius, y: y - radius, width: radius * 2, height: radius * 2, isRound: true });
  }

  /** A hole with its top left corner at a place. */
  cutRectangle(x: number, y: number, width: number, height: number): void {
    this.cut({ x, y, width, height, isRound: false });
  }

  /** Dark all over. */
  close(): void {
    this.cut(undefined);
  }

  private cut(hole: Hole | undefined): void {
    this.hole = hole;
    this.view.drawTriangles(ring(hole ?? { x: 0, y: 0, width: 0, height: 0, isRound: false }));
  }

  protected override hasPoint(x: number, y: number): boolean {
    if (!this.hole) return true;
    const { x: left, y: top, width, height, isRound } = this.hole;
    const across = (x - left) / width - 0.5;
    const down = (y - top) / height - 0.5;
    return isRound ? Math.hypot(across, down) > 0.5 : Math.abs(across) > 0.5 || Math.abs(down) > 0.5;
  }
}

/** A band from the hole's edge outwards. */
function ring({ x, y, width, height, isRound }: Hole): Triangles {
  const count = isRound ? steps : 4;
  const reach = isRound ? 0.5 : Math.SQRT1_2;
  const points: number[] = [];
  const indices: number[] = [];
  for (let i = 0; i < count; i++) {
    const angle = ((i + 0.5) / count) * 2 * Math.PI;
    const across = Math.cos(angle) * reach;
    const down = Math.sin(angle) * reach;
    const middleX = x + width / 2;
    const middleY = y + height / 2;
    points.push(middleX + across * width, middleY + down * height);
    points.push(middleX + across * (width + outside), middleY + down * (height + outside));
    const next = ((i + 1) % count) * 2;
    indices.push(i * 2, i * 2 + 1, next + 1, i * 2, next + 1, next);
  }
  return { points, indices };
}
