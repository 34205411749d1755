import { UINode } from './node';

/** A plain group of nodes. */
export class Box extends UINode {}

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
