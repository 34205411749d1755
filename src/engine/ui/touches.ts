import type { UINode } from './node';
import type { NodeEvents } from './placed-node';
import { type Tap, Taps } from './taps';

type TouchEvent = 'click' | 'down' | 'move' | 'up';
export const touchEvents = ['click', 'down', 'move', 'up', 'out'] as const satisfies (keyof NodeEvents)[];

/** Stage pixels by which the wheel wants to scroll. Who does it says so. */
export interface WheelTurn {
  x: number;
  y: number;
  used: boolean;
}

/** One finger, or the mouse, from its press to its release. Places are in stage pixels. */
export class Touch {
  x = 0;
  y = 0;
  /** The node under the finger, or the one that caught the touch. */
  target: UINode;
  /** The node that was pressed. */
  readonly pressed: UINode;
  /** The target and its parents. */
  path: readonly UINode[];
  /** The stage has moved beneath the finger since it told its place. */
  isShifted = false;
  private catcher: UINode | undefined;
  private load: UINode | undefined;
  private stopped = false;

  constructor(
    readonly id: number,
    target: UINode,
    /** Where the finger came down. */
    readonly from: Tap,
  ) {
    this.target = target;
    this.pressed = target;
    this.path = pathOf(target);
  }

  /** Keeps this event from the parents of the node that hears it. */
  stop(): void {
    this.stopped = true;
  }

  /** From now on this node gets the touch's moves and its release, wherever the finger is. No click follows. */
  catch(node: UINode): void {
    this.catcher = node;
    this.moveOver(node);
  }

  /** Moves a node along with the finger until it is lifted. */
  carry(node: UINode): void {
    this.load = node;
  }

  /** Whether the player could have seen what he pressed. If not, it does nothing. */
  get isMeant(): boolean {
    return this.from.meant === this.pressed;
  }

  get isCaught(): boolean {
    return !!this.catcher && !this.catcher.destroyed;
  }

  moveTo(x: number, y: number, below: UINode): void {
    const [across, down] = [x - this.x, y - this.y];
    this.load?.pos(this.load.x + across, this.load.y + down);
    if (this.isShifted) {
      this.from.x += across;
      this.from.y += down;
      this.isShifted = false;
    }
    this.x = x;
    this.y = y;
    if (this.catcher?.destroyed) this.catcher = undefined;
    this.moveOver(this.catcher ?? below);
  }

  private moveOver(target: UINode): void {
    if (target === this.target) return;
    const left = this.path;
    this.target = target;
    this.path = pathOf(target);
    for (const node of left) if (!this.path.includes(node)) node.emit('out', this);
  }

  /** Calls the listeners of the target, then those of its parents. */
  send(event: TouchEvent, path = this.path): void {
    this.stopped = false;
    for (const node of path) {
      node.emit(event, this);
      if (this.stopped) return;
    }
  }
}

function pathOf(target: UINode): UINode[] {
  const path: UINode[] = [];
  for (let node: UINode | null = target; node; node = node.parent) path.push(node);
  return path;
}

/** Turns fingers on the screen into events of nodes. Each finger goes its own way. */
export class Touches {
  private readonly touches = new Map<number, Touch>();
  private readonly taps: Taps;

  constructor(private readonly root: UINode) {
    this.taps = new Taps(root);
  }

  /** Lets time pass. */
  advance(ms: number): void {
    this.taps.advance(ms);
  }

  press(id: number, x: number, y: number): void {
    if (this.touches.has(id)) this.lose(id);
    const node = this.nodeAt(x, y);
    const touch = new Touch(id, node, this.taps.begin(node, x, y));
    this.touches.set(id, touch);
    touch.moveTo(x, y, touch.target);
    touch.send('down');
    if (touch.path.some(({ answersDown }) => answersDown)) touch.from.inFight = true;
    else if (touch.isCaught) this.taps.forget(touch.from); // he stops a list
  }

  move(id: number, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    const wasCaught = touch.isCaught;
    touch.moveTo(x, y, this.nodeAt(x, y));
    touch.send('move');
    if (touch.isCaught && !wasCaught) this.taps.forget(touch.from); // he scrolls
  }

  release(id: number, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    this.touches.delete(id);
    touch.from.isHeld = false;
    touch.moveTo(x, y, this.nodeAt(x, y));
    const { path, isCaught } = touch;
    const pressed = pathOf(touch.pressed);
    touch.send('up', path);
    const clicked = path.findIndex((node) => pressed.includes(node));
    if (touch.isMeant && !isCaught && !touch.isCaught && clicked >= 0)
      touch.send('click', path.slice(clicked));
  }

  /** The screen took the touch away: a call came in, or the finger slid off the glass. */
  lose(id: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    this.touches.delete(id);
    touch.from.isHeld = false;
    for (const node of touch.path) node.emit('out', touch);
  }

  loseAll(): void {
    for (const id of [...this.touches.keys()]) this.lose(id);
  }

  /** To be told when the stage has got another size or place on the screen: the fingers have stayed where they were. */
  shift(): void {
    for (const touch of this.touches.values()) touch.isShifted = true;
  }

  /** A finger that this node has caught, or that came down where it can be pressed now and was caught by nobody. */
  waitingFor(node: UINode): Touch | undefined {
    for (const touch of this.touches.values()) {
      const place = touch.isCaught ? touch.target : this.nodeAt(touch.from.x, touch.from.y);
      if (node.contains(place)) return touch;
    }
    return undefined;
  }

  /** Scrolls the innermost content under a place that can move that way, and tells whether there is any. */
  wheel(x: number, y: number, across: number, down: number): boolean {
    const path = pathOf(this.nodeAt(x, y));
    const turn: WheelTurn = { x: across, y: down, used: false };
    const offer = () => {
      for (const node of path) if (!turn.used) node.emit('wheel', turn);
    };
    offer();
    // most mice have no wheel for lists that lie on their side
    Object.assign(turn, { x: down, y: 0 });
    offer();
    return turn.used;
  }

  private nodeAt(x: number, y: number): UINode {
    return this.root.pick(x, y) ?? this.root;
  }
}
