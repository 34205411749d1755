import type { UINode } from './node';

/** A place that a finger presses, or has pressed lately. */
export interface Tap {
  x: number;
  y: number;
  /** What the player means there: what he had seen when he pressed. */
  readonly meant: UINode;
  /** What lies there now, and the milliseconds since it came. */
  present: UINode;
  age: number;
  /** Milliseconds since the finger left. */
  rest: number;
  isHeld: boolean;
  /** On a pad or a button that acts at once, or right after such a press. */
  inFight: boolean;
}

/** Stage pixels that a thumb strays from tap to tap, and that it goes from one control of a fight to the next. */
const reach = { tapping: 80, fighting: 300 };
/** Milliseconds after which something new is seen: by who taps through windows, and by who fights and then pauses. */
const seen = { tapping: 400, fighting: 600 };
/** Milliseconds between two taps of a fight that are a pause. */
const pause = 300;
/** Milliseconds after a tap in which something new may still surprise the thumb. */
const memory = 2000;
/** Milliseconds from one look at the tapped places to the next. */
const lookTime = 50;

/** Whether a press here belongs to an earlier tap. */
const isNear = (tap: Tap, x: number, y: number): boolean =>
  Math.hypot(x - tap.x, y - tap.y) < (tap.inFight ? reach.fighting : reach.tapping);

/** Whether a node came to a place, alone or with all of its screen, where something else lay when it was tapped. */
function isNew(node: UINode, { meant, present }: Tap): boolean {
  if (present.contains(meant)) return false;
  let all = present;
  while (all.parent && !all.parent.contains(meant)) all = all.parent;
  return all.contains(node);
}

/** Whether the player can have seen what is new there. Whoever hammers on in a fight means the fight, however long. */
function isSeen(node: UINode, { age, rest, inFight }: Tap): boolean {
  if (!inFight) return age >= seen.tapping;
  return node.answersDown || (age >= seen.fighting && rest >= pause);
}

/** Tells what a player means from what his thumb hits while something opens or closes beneath it. */
export class Taps {
  private taps: Tap[] = [];
  private sinceLook = 0;

  constructor(private readonly root: UINode) {}

  /** Lets time pass. */
  advance(ms: number): void {
    if (this.taps.length === 0) return;
    for (const tap of this.taps) {
      tap.age += ms;
      if (!tap.isHeld) tap.rest += ms;
    }
    this.sinceLook += ms;
    if (this.sinceLook < lookTime) return;
    this.taps = this.taps.filter(({ rest }) => rest < memory);
    for (const tap of this.taps) this.look(tap);
    this.sinceLook = 0;
  }

  /** What has come since the last look may have come just after it. */
  private look(tap: Tap): void {
    const present = this.root.pick(tap.x, tap.y) ?? this.root;
    if (present !== tap.present) tap.age = this.sinceLook;
    tap.present = present;
  }

  /** Notes a press on a node. The player means it if the tap's `meant` is that node. */
  begin(node: UINode, x: number, y: number): Tap {
    // a finger that still rests there is another one, and taps nothing
    const near = this.taps.filter((tap) => !tap.isHeld && isNear(tap, x, y));
    for (const tap of near) this.look(tap);
    const doubted = near.find((tap) => isNew(node, tap) && !isSeen(node, tap));
    const before = doubted ?? near.find(({ rest }) => rest < pause);
    const tap: Tap = {
      x,
      y,
      meant: doubted?.meant ?? node,
      present: node,
      age: doubted?.age ?? 0,
      rest: 0,
      isHeld: true,
      inFight: before?.inFight ?? false,
    };
    this.taps = [...this.taps.filter((other) => !near.includes(other)), tap];
    return tap;
  }

  /** For a finger that doesn't tap. */
  forget(tap: Tap): void {
    this.taps = this.taps.filter((other) => other !== tap);
  }
}
