import { ImageNode } from './image';
import { Label } from './label';
import { keepMoving, rest } from './moving';
import { PictureView } from './picture-view';
import { Container } from './pixi';

/** How a pressed button gives way: a spring that swings a little when it is let go. */
const squeezed = 0.92;
const stiffness = 0.0009;
const damping = 0.03;
const longestStep = 16;

/** A picture, often with a caption, that answers clicks. */
export class Button extends ImageNode {
  /** What a click does. There is only one; a new one takes the old one's place. */
  clickHandler: (() => void) | null = null;
  private caption: Label | undefined;
  private stretch = 1;
  private speed = 0;
  private goal = 1;
  private isOff = false;

  constructor() {
    const face = new PictureView();
    const frame = new Container();
    frame.addChild(face);
    super(face, frame);
    this.touch = 'on';
    this.on('down', this, ({ isMeant }) => {
      if (!isMeant) return;
      this.press(squeezed);
      if (this.answersDown) this.act();
    });
    this.on('up', this, () => this.press(1));
    this.on('out', this, () => this.press(1));
    this.on('click', this, () => {
      if (!this.answersDown) this.act();
    });
  }

  private act(): void {
    if (!this.isOff) this.clickHandler?.();
  }

  protected override get body(): Container {
    return this.view;
  }

  /** The caption, made when it is first asked for. */
  get label(): Label {
    if (!this.caption) {
      this.caption = new Label();
      this.caption.align = 'center';
      this.caption.valign = 'middle';
      this.addChild(this.caption);
      Object.assign(this.caption, { left: 0, right: 0, top: 0, bottom: 0 });
    }
    return this.caption;
  }

  get text(): string {
    return this.caption?.text ?? '';
  }

  set text(text: string) {
    this.label.text = text;
  }

  /** A disabled button is gray and does nothing, but still keeps touches from what lies beneath. */
  get disabled(): boolean {
    return this.isOff;
  }

  set disabled(disabled: boolean) {
    this.isOff = disabled;
    this.gray = disabled;
  }

  private press(goal: number): void {
    if (this.isOff && goal !== 1) return;
    this.goal = goal;
    keepMoving(this);
  }

  advance(ms: number): void {
    for (let left = ms; left > 0; left -= longestStep) {
      const step = Math.min(left, longestStep);
      this.speed += ((this.goal - this.stretch) * stiffness - this.speed * damping) * step;
      this.stretch += this.speed * step;
    }
    if (Math.abs(this.stretch - this.goal) < 0.001 && Math.abs(this.speed) < 0.0001) {
      this.stretch = this.goal;
      this.speed = 0;
      rest(this);
    }
    this.view.scale.set(this.stretch);
  }

  protected override resized(): void {
    const { width, height } = this;
    this.view.pivot.set(width / 2, height / 2);
    this.view.position.set(width / 2, height / 2);
    super.resized();
  }

  protected override dispose(): void {
    rest(this);
    this.clickHandler = null;
    super.dispose();
  }
}
