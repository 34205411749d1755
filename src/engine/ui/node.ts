import { boxInParent, type Edges, fromParent, moved, overlap, toParent, windowInside } from './coordinates';
import type { Touchable } from './description';
import type { Container } from './pixi';
import { PlacedNode } from './placed-node';
import { touchEvents } from './touches';

/** A place on the 2D screen. Children are placed from its top left corner and drawn over it. */
export class UINode extends PlacedNode {
  name = '';
  /** Number in its scene, by which timelines find it. */
  id = 0;
  /** Unset, a node takes touches only where something listens for them. */
  touch: Touchable | undefined;
  /** Acts when the finger comes down, not when it is lifted: for buttons that must be fast, and pads. */
  answersDown = false;
  /** What a touch here is meant for, as on a hand that points at a button. */
  standsFor: UINode | undefined;
  parent: UINode | null = null;
  /** In order of adding. */
  readonly children: UINode[] = [];
  /** Set by `destroy`. Whatever is still done to a destroyed node has no effect on the screen. */
  destroyed = false;
  /** The entry that a list's cell shows; free for use in other nodes. */
  dataSource: unknown;
  /** Without colours, all that hangs on it included. */
  gray = false;

  /** How far the children are moved inside the node, as by scrolling. */
  protected shiftX = 0;
  protected shiftY = 0;
  /** Shows and touches the children inside the node's own box only. */
  protected clips = false;
  private order = 0;
  private hasOrder = false;
  private maskNode: UINode | undefined;

  /** Higher ones are drawn over their brothers, whoever was added last. */
  get zOrder(): number {
    return this.order;
  }

  set zOrder(order: number) {
    if (order === this.order) return;
    this.order = order;
    this.parent?.sortDrawing();
  }

  // ---- family

  addChild<Child extends UINode>(child: Child): Child {
    return this.addChildAt(child, this.children.length);
  }

  /** A node that hangs elsewhere moves here. */
  addChildAt<Child extends UINode>(child: Child, index: number): Child {
    if (child.parent) child.removeSelf();
    const place = Math.min(index, this.children.length);
    this.children.splice(place, 0, child);
    child.parent = this;
    this.body.addChildAt(child.display, place);
    if (this.hasOrder || child.order) this.sortDrawing();
    child.place();
    this.childChanged(child);
    return child;
  }

  addChildren(...children: UINode[]): this {
    for (const child of children) this.addChild(child);
    return this;
  }

  /** A direct child by its name. */
  childByName(name: string): UINode | undefined {
    return this.children.find((child) => child.name === name);
  }

  /** This node, a direct child, or else the first one below by that name, depth first. */
  find(name: string): UINode | undefined {
    if (this.name === name) return this;
    const direct = this.childByName(name);
    if (direct) return direct;
    for (const child of this.children) {
      const found = child.find(name);
      if (found) return found;
    }
    return undefined;
  }

  removeSelf(): this {
    const { parent } = this;
    if (!parent) return this;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.body.removeChild(this.display);
    this.parent = null;
    if (parent.maskNode === this) parent.mask = undefined;
    parent.childChanged(this);
    return this;
  }

  /** Takes the children off without destroying them. */
  removeChildren(): this {
    for (const child of [...this.children]) child.removeSelf();
    return this;
  }

  destroyChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  destroy(): void {
    if (this.destroyed) return;
    this.removeSelf();
    this.display.removeFromParent(); // also from where it fades
    this.dispose();
  }

  /** Frees what this node and all below it hold. */
  protected dispose(): void {
    this.destroyed = true;
    this.offAll();
    for (const child of this.children) if (!child.destroyed) child.dispose();
  }

  /** True for a node itself and all that hangs below it. */
  contains(node: UINode | null): boolean {
    for (let at = node; at; at = at.parent) if (at === this) return true;
    return false;
  }

  // ---- mask

  /** A child that shows its parent only where it is itself. */
  get mask(): UINode | undefined {
    return this.maskNode;
  }

  set mask(mask: UINode | undefined) {
    if (this.maskNode) this.maskNode.display.renderable = true;
    this.maskNode = mask;
    this.display.mask = mask && !mask.isBox ? mask.display : null;
    if (mask?.isBox) mask.display.renderable = false;
  }

  /** As a mask, a box cuts the pictures themselves, which costs nothing; other shapes take drawing of their own. */
  protected get isBox(): boolean {
    return true;
  }

  /** The part that a box as mask leaves of this node. */
  keptByMask(): Edges | undefined {
    const mask = this.maskNode;
    return mask?.isBox ? boxInParent(mask.display, mask.width, mask.height) : undefined;
  }

  // ---- coordinates

  /** From this node's top left corner to the stage. */
  localToGlobal(x = 0, y = 0): { x: number; y: number } {
    const point = toParent(this.display, x, y);
    const { parent } = this;
    return parent ? parent.localToGlobal(point.x + parent.shiftX, point.y + parent.shiftY) : point;
  }

  globalToLocal(x: number, y: number): { x: number; y: number } {
    const { parent } = this;
    if (!parent) return fromParent(this.display, x, y);
    const point = parent.globalToLocal(x, y);
    return fromParent(this.display, point.x - parent.shiftX, point.y - parent.shiftY);
  }

  // ---- touches

  /** The topmost node that takes a touch here; the place is given in the parent's coordinates. */
  pick(x: number, y: number): UINode | null {
    if (!this.visible || this.touch === 'off') return null;
    const point = fromParent(this.display, x, y);
    if (this.clips && !this.hasPoint(point.x, point.y)) return null;
    if (this.maskNode && !this.maskNode.covers(point.x, point.y)) return null;
    const order = this.drawingOrder();
    for (let i = order.length - 1; i >= 0; i--) {
      const picked = order[i]!.pick(point.x - this.shiftX, point.y - this.shiftY);
      if (picked) return picked;
    }
    return this.takesTouches() && this.hasPoint(point.x, point.y) ? (this.standsFor ?? this) : null;
  }

  private covers(x: number, y: number): boolean {
    const point = fromParent(this.display, x, y);
    return this.hasPoint(point.x, point.y);
  }

  /** Whether a place, from the node's top left corner, belongs to it. */
  protected hasPoint(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }

  private takesTouches(): boolean {
    if (this.touch !== undefined) return this.touch === 'on';
    return this.standsFor !== undefined || touchEvents.some((event) => this.hears(event));
  }

  // ---- for the kinds of nodes

  /** Where the children's displays hang. */
  protected get body(): Container {
    return this.display;
  }

  /** Children in the order in which they are drawn. */
  drawingOrder(): readonly UINode[] {
    return this.hasOrder ? [...this.children].sort((a, b) => a.order - b.order) : this.children;
  }

  private sortDrawing(): void {
    this.hasOrder = this.children.some((child) => child.order !== 0);
    this.drawingOrder().forEach((child, place) => {
      this.body.setChildIndex(child.display, place);
    });
  }

  /**
   * Called before each drawing for whatever can be seen. The window is the part that masks leave, in this node's
   * coordinates; there is none where nothing is masked. `gray` comes from a parent.
   */
  refresh(gray: boolean, window?: Edges): void {
    const colourless = gray || this.gray;
    const kept = this.keptByMask();
    if (kept) window = window ? overlap(window, kept) : kept;
    if (this.clips) {
      const box = { left: 0, top: 0, right: this.width, bottom: this.height };
      window = window ? overlap(window, box) : box;
    }
    this.draw(colourless, window);
    const { children, shiftX, shiftY } = this;
    const shifted = window && (shiftX || shiftY) ? moved(window, -shiftX, -shiftY) : window;
    // by numbers, since a list's own way to walk through it leaves garbage in each frame
    for (let i = 0; i < children.length; i++) {
      const child = children[i]!;
      const { visible, renderable, scale } = child.display;
      if (!visible || !renderable || !scale.x || !scale.y || child === this.maskNode) continue;
      child.refresh(colourless, shifted && windowInside(child.display, shifted));
    }
  }

  /** Brings this node's own picture up to date. */
  protected draw(_gray: boolean, _window?: Edges): void {}
}
