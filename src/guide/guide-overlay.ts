import { GetLangStr } from '../app/language';
import { EMath } from '../app/utils/e-math';
import { engine } from '../engine';
import { Box, ImageNode, Shade, stageWidth, UINode } from '../engine/ui';
import { type Area, type GuideInfo, Shape } from './guide-info';
import { Sign } from './sign';

/** Milliseconds in which the picture around the hole fades, and in which the hand grows. */
const breathTime = 1500;
const beatTime = 1000;
const handSize = 1.4;
/** From a hole to the edge of the frame around it. */
const glow = 12;
/** Where the hand is still whole. */
const farRight = stageWidth - 76;
/** From a text to the screen's edge. */
const margin = 20;
/** How far from the stage's edges the button is seen that ends the tutorial. */
const skipPlace = { right: 12, top: 82 };
/** How much farther it can be pressed on each side, for a thumb. */
const skipRoom = 22;

const middle = { anchorX: 0.5, anchorY: 0.5 };

/** A step of the tutorial as the player sees it: darkness with a hole, a hand, and a few words. */
export class GuideOverlay extends Box {
  private readonly shade = Object.assign(new Shade(), { alpha: 0.7 });
  private readonly light = Object.assign(new ImageNode(), { ...middle, name: 'guideLight', touch: 'off' });
  /** The hand slides from here. */
  private readonly start = Object.assign(new UINode(), { touch: 'through' });
  private readonly hand = Object.assign(new ImageNode(), middle);
  private readonly words = Object.assign(
    new Sign({ width: stageWidth - margin * 4, color: '#ffffff', stroke: 3, wrap: true }),
    { ...middle, touch: 'off' },
  );
  private readonly skip = Object.assign(new Box(), { name: 'skip' });

  /** `name` is that of the step. */
  constructor(
    name: string,
    private readonly info: GuideInfo,
    skip: () => void,
  ) {
    super();
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0, touch: 'through' });
    this.start.addChild(this.hand);
    this.skip.on('click', this, skip);
    this.addChildren(this.shade, this.light, this.start, this.words, this.skip);
    this.showLight(name);
    this.showHand();
    this.words.write(GetLangStr(`Guide_${name}`), info.dialog.size);
    this.shade.visible = this.skip.visible = info.shape > Shape.AnyPress;
    this.showSkip();
  }

  private showLight(name: string): void {
    const { light, info } = this;
    const { lightBreathScale = 1 } = info;
    light.visible = lightBreathScale > 0;
    light.skin = `Guide/${name}.png`;
    light.scale(lightBreathScale);
    engine.tweens.to(light, { alpha: 0 }, breathTime, { repeat: Infinity, yoyo: true });
  }

  private showHand(): void {
    const { hand, start, info } = this;
    start.visible = info.finger !== undefined;
    if (!info.finger) return;
    const { name = 'c1', way, time = 0 } = info.finger;
    hand.skin = `Guide/${name}.png`;
    hand.scale(handSize);
    const grown = handSize * 1.2;
    const grow = { scaleX: grown, scaleY: grown };
    engine.tweens.to(hand, grow, beatTime, { repeat: Infinity, yoyo: true });
    if (way) engine.tweens.to(hand, { x: way }, time, { repeat: Infinity });
  }

  private showSkip(): void {
    const { skip } = this;
    const text = new Sign({ color: '#b9b5b5' });
    text.write(GetLangStr('Guide_Skip'), 24);
    skip.addChild(text).pos(skipRoom, skipRoom);
    skip.resize(text.width + skipRoom * 2, text.height + skipRoom * 2);
    skip.pos(stageWidth - skipPlace.right + skipRoom - skip.width, skipPlace.top - skipRoom);
  }

  /** Who presses the hand means what it points at, unless there are several things. */
  lead(targets: readonly UINode[]): void {
    this.hand.standsFor = targets.length === 1 ? targets[0] : undefined;
  }

  /** Puts everything where the target is now. */
  aim(target: Area): void {
    const { info } = this;
    const area = info.dig?.(target) ?? target;
    const [x, y] = [area.x + area.width / 2, area.y + area.height / 2];
    if (info.shape === Shape.Circle) this.shade.cutCircle(x, y, area.width / 2);
    if (info.shape === Shape.Rectangle) this.shade.cutRectangle(area.x, area.y, area.width, area.height);
    this.light.pos(x, y);
    if (info.isFramed) this.light.resize(area.width + glow * 2, area.height + glow * 2);
    if (info.finger) this.start.pos(Math.min(x + info.finger.x, farRight), y + info.finger.y);
    this.placeWords(x, y);
  }

  /** The words never leave the screen; without room below the target they stand above it. */
  private placeWords(x: number, y: number): void {
    const { words, info } = this;
    const { dialog } = info;
    const half = words.width / 2 + margin;
    const hasRoom = y + dialog.y + words.height / 2 <= engine.stage.height;
    words.pos(
      EMath.clamp(x + dialog.x, half, stageWidth - half),
      hasRoom ? y + dialog.y : y - Math.abs(dialog.y),
    );
  }

  protected override dispose(): void {
    for (const node of [this.light, this.hand]) engine.tweens.clear(node);
    super.dispose();
  }
}
