import type { FrameLoop } from '../core/frame-loop';
import { leaveOutCovered } from './cover';
import { Dialogs } from './dialogs';
import { advanceAll, restAll } from './moving';
import { UINode } from './node';
import { previewsInSight } from './pictures';
import { forgetScripts, runScripts } from './script';
import { stageWidth, usualHeight } from './stage-size';
import { fontArrived } from './text/measure';
import { Touches } from './touches';

/** The root of all 2D nodes: always 750 wide, as high as the screen's ratio asks. */
export class Stage extends UINode {
  /** Fingers and the mouse are reported here, in stage pixels. */
  readonly touches = new Touches(this);
  /** May be moved into another layer. */
  readonly dialogs = new Dialogs();
  /** Whether a screen hides the world. */
  coversWorld = false;
  private fonts = 0;

  constructor(height = usualHeight) {
    super();
    this.resize(stageWidth, height);
    this.addChild(this.dialogs);
  }

  /** Joins the frame. */
  run(loop: FrameLoop): void {
    restAll();
    forgetScripts();
    // comes after all late updates of the world, so that what follows a 3D thing isn't a frame behind
    loop.add('animate', this.advance, this);
    loop.add('draw', this.prepare, this);
  }

  /** Lets time pass for scripts, timelines and whatever else moves by itself. */
  advance(ms: number): void {
    this.touches.advance(ms);
    runScripts(this, ms);
    advanceAll(ms);
  }

  /** Brings all that can be seen up to date; to be called before the display is drawn. */
  prepare(): void {
    const fonts = typeof document === 'undefined' ? 0 : document.fonts.size;
    if (fonts !== this.fonts) fontArrived();
    this.fonts = fonts;
    previewsInSight.clear();
    this.coversWorld = leaveOutCovered(this);
    this.refresh(false);
  }
}
