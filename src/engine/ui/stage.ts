import type { FrameLoop } from '../core/frame-loop';
import { advanceAll } from './moving';
import { UINode } from './node';
import { Touches } from './touches';

export const stageWidth = 750;

/** The root of all 2D nodes: always 750 wide, as high as the screen's ratio asks. */
export class Stage extends UINode {
  /** Fingers and the mouse are reported here, in stage pixels. */
  readonly touches = new Touches(this);

  constructor(height = 1334) {
    super();
    this.resize(stageWidth, height);
  }

  /** Joins the frame. */
  run(loop: FrameLoop): void {
    loop.add('animate', advanceAll);
    loop.add('draw', () => this.prepare());
  }

  /** Brings all that can be seen up to date; to be called before the display is drawn. */
  prepare(): void {
    this.refresh(false, -Infinity, -Infinity, Infinity, Infinity);
  }
}
