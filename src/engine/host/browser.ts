import { Loader, type Page, readFonts, readPictures, scriptsLost, type WaysOn, WebFiles } from '../assets';
import { AudioPlayer, keepAudible } from '../audio';
import { type Engine, startEngine } from '../index';
import { listenToKeys, listenToTouches } from '../input';
import type { World } from '../scene';
import { keepStored, TextStore } from '../storage';
import { Stage } from '../ui';
import type { Host, Screen } from '.';
import { AwakeScreen } from './awake-screen';
import { beginWhenBlack, beginWhenFree, beginWhenOutdated, beginWhenThere, isWriting } from './begin-anew';
import { bringPainter, Display } from './display';
import { giveFramesByHand, runFrames } from './frame-source';
import { Resolution } from './resolution';
import { fitScreen } from './screen';

/** Device pixels to a stage pixel beyond which nobody sees a difference, but the machine gets warm. */
const sharpest = 1.5;

/**
 * Shows the game in a page. The address may say `scale` (device pixels to a stage pixel) and `step` (frames only by
 * hand), so that tests are fast and their pictures always the same.
 */
class BrowserHost implements Host {
  readonly query = new URLSearchParams(location.search);
  readonly display = new Display();
  screen: Screen;
  /** Screens and texts have its finest scale; the world may get coarser. */
  private readonly resolution: Resolution;
  private readonly listeners: ((screen: Screen) => void)[] = [];
  private page = { width: 0, height: 0 };

  constructor(private readonly lowest?: number) {
    this.screen = this.measure();
    this.resolution = new Resolution(this.sharpness);
  }

  private measure(): Screen {
    return fitScreen(innerWidth, innerHeight, this.lowest);
  }

  async open(): Promise<void> {
    const { width, height } = this.screen;
    await this.display.open(width, height, this.sharpness);
    document.body.append(this.display.canvas);
    this.fit();
    const follow = () => {
      if (!isKeyboardOpen(this.page)) this.fit();
    };
    addEventListener('resize', () => {
      follow();
      // some phones tell of their turn before they know the new size
      setTimeout(follow, 500);
    });
  }

  /** Device pixels to a stage pixel. */
  private get sharpness(): number {
    return Number(this.query.get('scale')) || sharpnessOf(this.screen);
  }

  get shownFor(): number {
    const [picture] = performance.getEntriesByName('first-contentful-paint');
    return (performance.now() - (picture?.startTime ?? 0)) / 1000;
  }

  onResize(resized: (screen: Screen) => void): void {
    this.listeners.push(resized);
    resized(this.screen);
  }

  onLeave(left: () => void): void {
    addEventListener('pagehide', left);
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) left();
    });
  }

  onReturn(returned: () => void): void {
    document.addEventListener('visibilitychange', () => {
      if (!document.hidden) returned();
    });
  }

  readonly beginAnew = beginWhenThere;

  run(engine: Engine): void {
    if (this.query.has('step')) giveFramesByHand(engine);
    else {
      const mayRest = () => !engine.isLively();
      const awake = new AwakeScreen();
      runFrames(mayRest, (ms, { isResting, interval }) => {
        awake.keep(engine.isLively());
        if (this.display.isLost()) return; // nobody could see what happens
        // whatever is on its way takes time, too
        const isDrawing = this.display.showsWorld && !isResting && engine.assets.pending === 0;
        if (isDrawing && !this.query.has('scale') && this.resolution.measure(ms, interval)) this.resize();
        engine.show(ms);
      });
    }
  }

  readonly fetchPainter = bringPainter;

  async showWorld(world: World): Promise<void> {
    await this.display.showWorld(world);
    this.resize();
  }

  showWaiting(text: string | null): void {
    const sign = document.getElementById('waiting')!;
    if (text !== null) sign.querySelector('p')!.textContent = text; // it keeps its words while it fades
    sign.toggleAttribute('hidden', text === null);
  }

  alert(text: string): void {
    window.alert(text);
  }

  speak(language: string): void {
    document.documentElement.lang = language;
  }

  private fit(): void {
    this.page = { width: innerWidth, height: innerHeight };
    this.screen = this.measure();
    this.resolution.full = this.sharpness;
    const { clientWidth, clientHeight } = this.screen;
    Object.assign(this.display.canvas.style, {
      position: 'absolute',
      left: `${(innerWidth - clientWidth) / 2}px`,
      top: `${(innerHeight - clientHeight) / 2}px`,
      width: `${clientWidth}px`,
      height: `${clientHeight}px`,
      touchAction: 'none',
    });
    this.resize();
    for (const resized of this.listeners) resized(this.screen);
  }

  private resize(): void {
    this.display.resize(this.screen.width, this.screen.height, this.resolution);
  }
}

/** Some phones take the keyboard's room from the page. The stage stays as it is, with the keyboard over its foot. */
function isKeyboardOpen({ width, height }: { width: number; height: number }): boolean {
  const isLower = innerWidth === width && innerHeight < height;
  return isWriting() && isLower && matchMedia('(pointer: coarse)').matches;
}

function sharpnessOf({ width, clientWidth }: Screen): number {
  return Math.min(sharpest, (clientWidth * devicePixelRatio) / width);
}

declare global {
  /** The page's own question, which needs nothing else: see `src/page`. */
  function askPlayer(
    about: 'line' | 'picture' | 'unsaved' | 'browser',
    settled?: Promise<unknown>,
  ): Promise<void>;
  /** Makes the browser ask anew for scripts that came broken. */
  function renewScripts(): Promise<void>;
}

const waysOn: WaysOn = {
  askAgain: (awaited) => askPlayer('line', awaited),
  restart: beginWhenFree,
  scriptsLost,
  renewScripts: () => renewScripts(),
};

function describePage(): Page {
  const [navigation] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return { release: document.documentElement.dataset.release, isNewest: navigation?.type === 'reload' };
}

/** Starts the engine in the page. Screens may need a stage that is never lower than `lowest`. */
export async function startInBrowser(lowest?: number): Promise<Engine> {
  const host = new BrowserHost(lowest);
  await host.open();
  beginWhenBlack(host.display);
  const assets = new Loader(new WebFiles('', waysOn, describePage()), waysOn);
  readPictures(assets);
  readFonts(assets);
  const audio = new AudioPlayer(assets, () => new AudioContext());
  keepAudible(audio);
  const stage = new Stage(host.screen.height);
  const storage = new TextStore(() => localStorage);
  beginWhenOutdated(storage);
  keepStored();
  const engine = startEngine(host, { stage, assets, audio, storage });
  listenToTouches(host.display.canvas, stage);
  listenToKeys(engine.keys);
  host.onResize(({ width, height }) => stage.resize(width, height));
  stage.run(engine.loop);
  engine.loop.add('draw', () => host.display.draw(stage));
  host.onResize(() => engine.show(0)); // a new size empties the picture, and the next one may be far
  return engine;
}
