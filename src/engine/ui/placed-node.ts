import { Emitter } from './emitter';
import { free, type Hold, heldLength, heldStart } from './hold';
import { Container } from './pixi';
import type { Touch, WheelTurn } from './touches';

export interface NodeEvents {
  /** Pressed and released on the same node, without scrolling between. */
  click: [touch: Touch];
  down: [touch: Touch];
  move: [touch: Touch];
  up: [touch: Touch];
  /** The finger left the node, or the screen took the touch away. Reaches each node that was left, parents too. */
  out: [touch: Touch];
  /** The mouse wheel or a trackpad wants to scroll here. Reaches parents until one has done it. */
  wheel: [turn: WheelTurn];
  resize: [];
  /** The player changed a check box, a tab or a text. */
  change: [];
  /** A figure's clip has ended. */
  stopped: [];
}

const degree = Math.PI / 180;

/** Where a node is on the 2D screen, how large it is, and how it looks there. */
export abstract class PlacedNode extends Emitter<NodeEvents> {
  abstract parent: PlacedNode | null;
  abstract readonly children: readonly PlacedNode[];
  protected ownWidth: number | undefined;
  protected ownHeight: number | undefined;
  private hold: Hold | undefined;
  private anchorAcross = 0;
  private anchorDown = 0;

  constructor(readonly display: Container = new Container()) {
    super();
  }

  get x(): number {
    return this.display.position.x;
  }

  set x(x: number) {
    this.display.position.x = x;
  }

  get y(): number {
    return this.display.position.y;
  }

  set y(y: number) {
    this.display.position.y = y;
  }

  pos(x: number, y: number): this {
    this.display.position.set(x, y);
    return this;
  }

  get width(): number {
    return this.ownWidth ?? this.naturalWidth();
  }

  set width(width: number) {
    this.setSize(width, this.ownHeight);
  }

  get height(): number {
    return this.ownHeight ?? this.naturalHeight();
  }

  set height(height: number) {
    this.setSize(this.ownWidth, height);
  }

  resize(width: number, height: number): this {
    this.setSize(width, height);
    return this;
  }

  private setSize(width: number | undefined, height: number | undefined): void {
    // a length that isn't a number must not look new each time, or held nodes would call each other for ever
    if (Object.is(width, this.ownWidth) && Object.is(height, this.ownHeight)) return;
    this.ownWidth = width;
    this.ownHeight = height;
    this.resized();
  }

  /** The part of the width that lies left of the node's position: 0 to 1. */
  get anchorX(): number {
    return this.anchorAcross;
  }

  set anchorX(part: number) {
    this.anchorAcross = part;
    this.place();
  }

  get anchorY(): number {
    return this.anchorDown;
  }

  set anchorY(part: number) {
    this.anchorDown = part;
    this.place();
  }

  get scaleX(): number {
    return this.display.scale.x;
  }

  set scaleX(scale: number) {
    this.display.scale.x = scale;
    if (this.hold) this.place();
    this.parent?.childChanged(this);
  }

  get scaleY(): number {
    return this.display.scale.y;
  }

  set scaleY(scale: number) {
    this.display.scale.y = scale;
    if (this.hold) this.place();
    this.parent?.childChanged(this);
  }

  scale(both: number): this {
    this.scaleX = both;
    this.scaleY = both;
    return this;
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return this.display.rotation / degree;
  }

  set rotation(degrees: number) {
    this.display.rotation = degrees * degree;
  }

  get alpha(): number {
    return this.display.alpha;
  }

  set alpha(alpha: number) {
    this.display.alpha = alpha;
  }

  get visible(): boolean {
    return this.display.visible;
  }

  set visible(visible: boolean) {
    if (visible === this.display.visible) return;
    this.display.visible = visible;
    this.parent?.childChanged(this);
  }

  /** Distances to the parent's edges and between the two centres; NaN where nothing holds the node. */
  declare left: number;
  declare right: number;
  declare top: number;
  declare bottom: number;
  declare centerX: number;
  declare centerY: number;

  static {
    for (const edge of Object.keys(free) as (keyof Hold)[])
      Object.defineProperty(PlacedNode.prototype, edge, {
        get(this: PlacedNode) {
          return this.hold?.[edge] ?? NaN;
        },
        set(this: PlacedNode, distance: number) {
          this.hold ??= { ...free };
          this.hold[edge] = distance;
          this.place();
        },
      });
  }

  // ---- for the kinds of nodes

  /** The size of a node that was given none: as far as those children reach that don't follow it themselves. */
  protected naturalWidth(): number {
    let width = 0;
    for (const child of this.children) {
      if (!child.isHeld('left', 'right', 'centerX'))
        width = Math.max(width, child.x + (1 - child.anchorX) * child.width * child.scaleX);
    }
    return width;
  }

  protected naturalHeight(): number {
    let height = 0;
    for (const child of this.children) {
      if (!child.isHeld('top', 'bottom', 'centerY'))
        height = Math.max(height, child.y + (1 - child.anchorY) * child.height * child.scaleY);
    }
    return height;
  }

  private isHeld(start: keyof Hold, end: keyof Hold, center: keyof Hold): boolean {
    const { hold } = this;
    return !!hold && !(Number.isNaN(hold[start]) && Number.isNaN(hold[end]) && Number.isNaN(hold[center]));
  }

  protected resized(): void {
    this.place();
    for (const child of this.children) if (child.hold) child.place();
    this.parent?.childChanged(this);
    this.emit('resize');
  }

  /** A child came, went, or changed its size. */
  protected childChanged(_child: PlacedNode): void {
    if (this.ownWidth === undefined || this.ownHeight === undefined) this.resized();
  }

  /** Puts the node where its anchor and its distances to the parent's edges want it. */
  protected place(): void {
    if (this.hold && this.parent) this.followParent(this.hold, this.parent);
    if (this.anchorAcross || this.anchorDown) {
      this.display.pivot.set(this.anchorAcross * this.width, this.anchorDown * this.height);
    }
  }

  private followParent({ left, right, top, bottom, centerX, centerY }: Hold, parent: PlacedNode): void {
    const scaleX = Math.abs(this.scaleX) || 1;
    const scaleY = Math.abs(this.scaleY) || 1;
    const width = heldLength(parent, 'width', left, right) / scaleX;
    const height = heldLength(parent, 'height', top, bottom) / scaleY;
    this.setSize(width >= 0 ? width : this.ownWidth, height >= 0 ? height : this.ownHeight);
    const x = heldStart(parent, 'width', left, right, centerX, this.width * scaleX);
    const y = heldStart(parent, 'height', top, bottom, centerY, this.height * scaleY);
    if (!Number.isNaN(x)) this.x = x + this.anchorAcross * this.width * scaleX;
    if (!Number.isNaN(y)) this.y = y + this.anchorDown * this.height * scaleY;
  }
}
