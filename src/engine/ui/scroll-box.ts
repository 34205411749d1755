import { UINode } from './node';
import { Container } from './pixi';
import { Scroller } from './scroller';

/** Shows a part of its content, which the player can scroll. */
export abstract class ScrollBox extends UINode {
  protected override clips = true;
  protected isVertical = true;
  private readonly content = new Container();
  protected readonly scroller = new Scroller(
    this,
    () => (this.isVertical ? 'y' : 'x'),
    () => this.contentLength() - this.viewLength,
    () => this.shift(),
  );

  constructor() {
    super();
    this.display.addChild(this.content);
  }

  protected override get body(): Container {
    return this.content;
  }

  /** How far the content reaches along the way that it scrolls. */
  protected abstract contentLength(): number;

  protected get viewLength(): number {
    return this.isVertical ? this.height : this.width;
  }

  /** Pixels that the content has moved from its start. */
  get scrollValue(): number {
    return this.scroller.value;
  }

  set scrollValue(value: number) {
    this.scroller.value = value;
  }

  /** False keeps the player from scrolling; code still can. */
  get scrollEnabled(): boolean {
    return this.scroller.enabled;
  }

  set scrollEnabled(enabled: boolean) {
    this.scroller.enabled = enabled;
  }

  private shift(): void {
    this.shiftX = this.isVertical ? 0 : -this.scrollValue;
    this.shiftY = this.isVertical ? -this.scrollValue : 0;
    this.content.position.set(this.shiftX, this.shiftY);
  }

  protected override dispose(): void {
    this.scroller.stop();
    super.dispose();
  }
}
