/** Milliseconds. Rules count in frames, some turn by degrees in each: so all screens get equally long ones. */
export const logicFrame = 1000 / 60;

/** A machine that needs more for each picture shows a slower game, or its logic would never catch up. */
const mostFrames = 5;

/** A screen reports its pictures up to a millisecond early or late. */
const inaccuracy = 1;
const rounding = 1e-6;

/** Cuts the time between two pictures into frames of the game's logic: none or one on fast screens, else several. */
export class Pace {
  /** Milliseconds that the picture stands for. */
  passed = 0;
  /** Frames of the logic that are due before it. */
  frames = 0;
  /** How much of the next one has passed by then, from 0 to 1. */
  part = 0;

  next(ms: number): void {
    // taken for exact, a steady screen shows as many frames in each picture
    const halves = (Math.round((ms / logicFrame) * 2) / 2) * logicFrame;
    this.passed = Math.min(Math.abs(ms - halves) < inaccuracy ? halves : ms, mostFrames * logicFrame);
    const due = this.part + this.passed / logicFrame;
    this.frames = Math.floor(due + rounding);
    this.part = Math.max(0, due - this.frames);
  }
}
