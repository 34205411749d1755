import { UINode } from './node';
import { Container } from './pixi';
import { Scroller } from './scroller';

/** A box that shows a part of its content and can be scrolled up and down. */
export class Panel extends UINode {
  private readonly content = new Container();
  private readonly scroller = new Scroller(
    this,
    () => 'y',
    () => this.naturalHeight() - this.height,
    () => this.shift(),
  );
  protected override clips = true;

  constructor() {
    super();
    this.display.addChild(this.content);
  }

  protected override get body(): Container {
    return this.content;
  }

  /** Pixels from the top of the content to the top of the panel. */
  get scrollValue(): number {
    return this.scroller.value;
  }

  set scrollValue(value: number) {
    this.scroller.value = value;
  }

  get scrollEnabled(): boolean {
    return this.scroller.enabled;
  }

  set scrollEnabled(enabled: boolean) {
    this.scroller.enabled = enabled;
  }

  private shift(): void {
    this.shiftY = -this.scroller.value;
    this.content.position.y = this.shiftY;
  }

  protected override childChanged(child: UINode): void {
    super.childChanged(child);
    this.scroller.settle();
  }

  protected override dispose(): void {
    this.scroller.stop();
    super.dispose();
  }
}
