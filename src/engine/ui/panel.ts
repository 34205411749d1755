import type { UINode } from './node';
import { ScrollBox } from './scroll-box';

/** A box that shows a part of its content and can be scrolled up and down. */
export class Panel extends ScrollBox {
  protected contentLength(): number {
    return this.naturalHeight();
  }

  protected override resized(): void {
    super.resized();
    this.scroller.settle();
  }

  protected override childChanged(child: UINode): void {
    super.childChanged(child);
    this.scroller.settle();
  }
}
