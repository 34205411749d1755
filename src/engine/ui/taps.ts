import type { UINode } from './node';

/** A place that a finger presses, or has pressed lately. */
export interface Tap {
  readonly x: number;
  readonly y: number;
  /** What the player means there: what he had seen when he began to tap. */
  readonly meant: UINode;
  /** What lies there now, and the milliseconds since it came. */
  present: UINode;
  age: number;
  /** Milliseconds since a finger was near. */
  rest: number;
  /** Milliseconds since one came down near it, second halves of double taps included. */
  calm: number;
  isHeld: boolean;
  /** Stage pixels within which the next press belongs to it. */
  reach: number;
}

/** How far a thumb strays from tap to tap, and how far it goes from one control of a fight to the next. */
export const reach = { straying: 80, fighting: 300 };
/** Milliseconds from one look at the tapped places to the next. */
const lookTime = 100;
/** Who taps again within so many milliseconds goes on with what he did. */
const rhythm = 700;
/** Milliseconds after which something new is seen: by who goes on tapping, and by who has paused. */
const seen = { tapping: 700, resting: 400 };
/** Outside of fights, who taps no faster than this looks while he taps, and means what has been there for so long. */
const steady = { calm: 560, age: 1200 };
/** There, even the fastest thumb means what it has hit for so long: else its owner would never get on. */
const longest = 6000;
/** Milliseconds after the last tap in which something new may still surprise the thumb. */
const memory = 2000;
/** Milliseconds between the two halves of a double tap. */
const doubleTap = 300;

/** Whether a node came to a place, alone or with all of its screen, where something else lay when it was tapped. */
function isNew(node: UINode, { meant, present }: Tap): boolean {
  if (present.contains(meant)) return false;
  let all = present;
  while (all.parent && !all.parent.contains(meant)) all = all.parent;
  return all.contains(node);
}

/** Whether a player who sees something new there can mean it. */
function isSeen(node: UINode, { meant, age, rest, calm, reach: wide }: Tap): boolean {
  if (rest >= rhythm) return age >= seen.resting;
  const isSteady = calm >= steady.calm && age >= steady.age;
  if (wide !== reach.fighting && (isSteady || age >= longest)) return true;
  return meant.leadsOn && node.leadsOn && age >= seen.tapping;
}

/**
 * Tells what a player means from what his thumb hits while something opens or closes beneath it. Who goes on tapping means
 * what he had seen when he began, in a fight however long he does; who pauses, or presses elsewhere, means what he sees now.
 */
export class Taps {
  private taps: Tap[] = [];
  private sinceLook = 0;

  constructor(private readonly root: UINode) {}

  /** Lets time pass. */
  advance(ms: number): void {
    if (this.taps.length === 0) return;
    for (const tap of this.taps) {
      tap.age += ms;
      tap.calm += ms;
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
    const near = this.near(x, y);
    for (const tap of near) this.look(tap);
    const surprised = near.filter((tap) => isNew(node, tap));
    const doubted = surprised.find((tap) => !isSeen(node, tap));
    const tap: Tap = {
      x,
      y,
      meant: doubted?.meant ?? node,
      present: node,
      age: near.find(({ present }) => present === node)?.age ?? 0,
      // who had paused, and only pressed too early, may press again at once
      rest: doubted && doubted.rest >= rhythm ? doubted.rest : 0,
      calm: 0,
      isHeld: true,
      reach: doubted?.reach ?? reach.straying,
    };
    for (const other of near) if (other.rest < rhythm) other.rest = 0;
    const isOver = (other: Tap) => other.meant === tap.meant || (!doubted && surprised.includes(other));
    this.taps = this.taps.filter((other) => !near.includes(other) || !isOver(other));
    this.taps.push(tap);
    return tap;
  }

  /** For a finger that doesn't tap. */
  forget(tap: Tap): void {
    this.taps = this.taps.filter((other) => other !== tap);
  }

  /** Whether a press here is the second half of a double tap whose first half has closed a window. */
  isSecondHalf(x: number, y: number): boolean {
    const halves = this.near(x, y).filter(
      ({ meant, rest }) => rest < doubleTap && !this.root.contains(meant),
    );
    for (const half of halves) half.calm = 0;
    return halves.length > 0;
  }

  private near(x: number, y: number): Tap[] {
    return this.taps.filter((tap) => Math.hypot(x - tap.x, y - tap.y) < tap.reach);
  }
}
