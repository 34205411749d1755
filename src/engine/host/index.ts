import type { Engine } from '../index';
import type { World } from '../scene';

/** The place where the game is shown, in stage pixels: always 750 wide, as high as the screen's ratio asks. */
export interface Screen {
  width: number;
  height: number;
  /** Size of the stage on the page, in the page's own pixels. */
  clientWidth: number;
  clientHeight: number;
}

/** What differs between the browser and plain Node. */
export interface Host {
  readonly screen: Screen;
  /** The values after the address's question mark. */
  readonly query: URLSearchParams;
  /** Seconds since the first picture, which may be the page's own. They pass however busy the game is. */
  readonly shownFor: number;
  /** Calls `resized` at once and after each change of the screen. */
  onResize(resized: (screen: Screen) => void): void;
  /** Calls `left` whenever the player turns away. The game may be closed then without another word. */
  onLeave(left: () => void): void;
  /** Calls `returned` whenever the player turns back. */
  onReturn(returned: () => void): void;
  /** Starts the game once more, unless the page can't be had now, the player writes, or `mayNow` says no. */
  beginAnew(mayNow: () => boolean): Promise<void>;
  /** Lets time pass for the engine from now on. */
  run(engine: Engine): void;
  /** Fetches what `showWorld` draws with. */
  fetchPainter?(): Promise<unknown>;
  /** Draws the world below the 2D screens from now on. */
  showWorld(world: World): void | Promise<void>;
  /**
   * Shows a sign that something is coming, over the last picture, with a text or an empty one below it; `null` hides it.
   * It moves even while the game is busy.
   */
  showWaiting(text: string | null): void;
  /** Shows a text outside the game, even when the game itself is broken. */
  alert(text: string): void;
  /** Tells browsers and screen readers what the texts are written in, as `zh-tw`. */
  speak(language: string): void;
}
