import { keepMoving, rest } from './moving';
import type { UINode } from './node';
import type { Touch, WheelTurn } from './touches';

/** A finger that moves less than this, 1.5 mm on a phone, still means a click. */
const slack = 20;
/** Pixels per millisecond: what is slower stands, and what is faster can't be aimed at. */
const slowest = 0.02;
const fast = 0.1;
const glideTime = 325;
const returnTime = 70;
/** How much of the finger's way a list follows beyond its end. */
const softness = 0.4;
/** A mouse wheel moves in steps of at least this, which need a glide; a trackpad glides by itself. */
const wheelStep = 40;

/** Lets a finger drag and flick a node's content. It glides on, and comes back softly from beyond its ends. */
export class Scroller {
  enabled = true;
  private place = 0;
  private speed = 0;
  private touch: Touch | undefined;
  private last = 0;
  /** The finger's way since the last frame. */
  private way = 0;
  private dragging = false;

  /** `length` tells how far the content can move; `moved` is called whenever it has. */
  constructor(
    private readonly node: UINode,
    private readonly side: () => 'x' | 'y',
    private readonly length: () => number,
    private readonly moved: () => void,
  ) {
    node.on('down', this, this.begin);
    node.on('move', this, this.drag);
    node.on('up', this, this.end);
    node.on('out', this, this.end);
    node.on('wheel', this, this.roll);
  }

  get value(): number {
    return this.place;
  }

  /** Jumps there, or as near as the content reaches. */
  set value(value: number) {
    this.stop();
    this.moveTo(Math.max(0, Math.min(value, this.length())));
  }

  /** To be called when the content's length has changed. */
  settle(): void {
    if (!this.dragging && this.place > this.length()) this.value = this.place;
  }

  stop(): void {
    this.speed = 0;
    rest(this);
  }

  advance(ms: number): void {
    if (ms === 0) return; // a picture between two others has no speed
    if (this.dragging) {
      this.speed += (this.way / ms - this.speed) * 0.5;
      this.way = 0;
    } else this.glide(ms);
  }

  private glide(ms: number): void {
    const end = this.nearest;
    if (end !== this.place) {
      this.speed *= Math.exp(-ms / returnTime);
      const next = end + (this.place + this.speed * ms - end) * Math.exp(-ms / returnTime);
      this.moveTo(Math.abs(next - end) < 0.5 ? end : next);
    } else {
      this.moveTo(this.place + this.speed * ms);
      this.speed *= Math.exp(-ms / glideTime);
    }
    if (this.place === this.nearest && Math.abs(this.speed) < slowest) this.stop();
  }

  /** Where the content is at rest: here, or at the end beyond which it was pulled. */
  private get nearest(): number {
    return Math.max(0, Math.min(this.place, this.length()));
  }

  private moveTo(place: number): void {
    if (place === this.place) return;
    this.place = place;
    this.moved();
  }

  private roll(turn: WheelTurn): void {
    const way = turn[this.side()];
    const canMove = way < 0 ? this.place > 0 : way > 0 && this.place < this.length();
    if (!this.enabled || this.dragging || !canMove) return;
    turn.used = true;
    if (Math.abs(way) < wheelStep) {
      this.value = this.place + way;
      return;
    }
    this.speed += way / glideTime;
    keepMoving(this);
  }

  private begin(touch: Touch): void {
    if (!this.enabled || this.dragging) return;
    const isMoving = Math.abs(this.speed) > fast || Math.abs(this.place - this.nearest) > slack;
    this.speed = 0;
    this.touch = touch;
    this.last = touch[this.side()];
    if (isMoving) this.hold(touch);
  }

  /** From now on the finger moves the content, and presses nothing. */
  private hold(touch: Touch): void {
    this.dragging = true;
    this.last = touch[this.side()];
    this.way = 0;
    touch.catch(this.node);
    keepMoving(this);
  }

  private drag(touch: Touch): void {
    if (touch !== this.touch) return;
    const at = touch[this.side()];
    if (!this.dragging) {
      // a list inside this one may have taken the touch
      if (touch.isCaught || this.length() <= 0 || Math.abs(at - this.last) < slack) return;
      this.hold(touch);
      return;
    }
    this.follow(this.last - at);
    this.last = at;
  }

  private follow(way: number): void {
    this.way += way;
    this.moveTo(this.place + way * (this.place === this.nearest ? 1 : softness));
  }

  private end(touch: Touch): void {
    if (touch !== this.touch) return;
    this.touch = undefined;
    this.dragging = false;
  }
}
