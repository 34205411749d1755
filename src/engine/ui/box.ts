import { UINode } from './node';

/** A plain group of nodes. */
export class Box extends UINode {}

/**
 * A group that keeps inside its parent: it moves up or down, and becomes smaller where the parent is too low. Where there
 * is room it may grow.
 */
export class FittedBox extends Box {
  private most = 1;
  private beyond: readonly [above: number, below: number] = [0, 0];

  /** How far its parts stand out over its upper and its lower edge. */
  get reach(): readonly [above: number, below: number] {
    return this.beyond;
  }

  set reach(reach: readonly [above: number, below: number]) {
    this.beyond = reach;
    this.place();
  }

  /** How many times as large it becomes at most. */
  get largest(): number {
    return this.most;
  }

  set largest(scale: number) {
    this.most = scale;
    this.place();
  }

  protected override place(): void {
    const [above, below] = this.beyond;
    const room = this.parent?.height ?? Infinity;
    const scale = Math.min(this.most, room / (above + this.height + below) || 1);
    this.display.scale.set(scale);
    super.place();
    this.y = Math.max(above * scale, Math.min(this.y, room - (this.height + below) * scale));
  }
}

/** How much further apart children stand in a column that has room to spare. */
const loosest = 1.3;

/** Places its children below each other, and further columns beside the first one when it is too low for all. */
export class Columns extends Box {
  /** From one column to the next; below 0 they grow to the left. */
  stepX = 0;
  /** From child to child, at least. */
  stepY = 0;

  protected override resized(): void {
    this.arrange();
    super.resized();
  }

  protected override childChanged(child: UINode): void {
    this.arrange();
    super.childChanged(child);
  }

  private arrange(): void {
    const { children, stepX, stepY } = this;
    const columns = Math.ceil(children.length / Math.max(1, Math.floor(this.height / stepY)));
    const rows = Math.ceil(children.length / columns);
    const down = Math.min(this.height / rows, stepY * loosest);
    children.forEach((child, i) => {
      child.pos(Math.floor(i / rows) * stepX, (i % rows) * down);
    });
  }
}

/** Places its children one after the other, in their order, with a gap between. Hidden ones leave no gap. */
abstract class Row extends UINode {
  private gap = 0;

  protected abstract put(child: UINode, at: number): number;

  get space(): number {
    return this.gap;
  }

  set space(gap: number) {
    this.gap = gap;
    this.arrange();
  }

  protected override childChanged(child: UINode): void {
    this.arrange();
    super.childChanged(child);
  }

  private arrange(): void {
    let at = 0;
    for (const child of this.children) if (child.visible) at = this.put(child, at) + this.gap;
  }
}

export class HBox extends Row {
  protected put(child: UINode, at: number): number {
    const width = child.width * Math.abs(child.scaleX);
    child.x = at + child.anchorX * width;
    return at + width;
  }
}

export class VBox extends Row {
  protected put(child: UINode, at: number): number {
    const height = child.height * Math.abs(child.scaleY);
    child.y = at + child.anchorY * height;
    return at + height;
  }
}
