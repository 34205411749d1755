import type { BaseApp } from '../app/base-app';
import type { UINode } from '../engine/ui';

/** What a step leaves free of the dark, and open to touches. */
export enum Shape {
  /** All of the screen; only the targets complete the step. */
  Open = -1,
  /** All of the screen; any press completes the step. */
  AnyPress = 0,
  Circle = 1,
  Rectangle = 2,
}

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where something stands, in stage pixels from the middle of what the step points at. */
interface Offset {
  x: number;
  y: number;
}

/** A step of the tutorial: what it points at, how it looks, and what completes it. */
export interface GuideInfo {
  shape: Shape;
  /** The part of a screen that comes next, as soon as it is there. */
  digTarget(): UINode | undefined;
  /** What completes the step, where that is not the part that it points at. */
  targets?(): readonly UINode[];
  /** What must happen to a target; a click if unset. */
  event?: 'click' | 'down' | 'move';
  /** The hole, where it is not as large as the target. */
  dig?(target: Area): Area;
  /** Size of the picture that breathes around the hole; 0 for none. */
  lightBreathScale?: number;
  /** That picture is a frame, which takes the target's size. */
  isFramed?: boolean;
  /** A hand that points; it can slide to the right again and again. */
  finger?: Offset & { name?: 'c1' | 'c2'; way?: number; time?: number };
  dialog: Offset & { size: number };
  /** The battle waits for the player. */
  isPause?: boolean;
  /** Answers no when the player has no need for the step, or no way to complete it: then it is passed over. */
  isDue?(app: BaseApp): boolean;
  /** Puts in its place what the step speaks of. Answers no when it isn't there: then the step before comes once more. */
  prepare?(app: BaseApp): boolean;
  /** Milliseconds after which the next step points by itself. Others wait for their screen. */
  next?: number;
}
