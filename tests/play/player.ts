import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, inject } from 'vitest';
import { openBrowser } from '../../scripts/browser.mjs';
import type { Engine } from '../../src/engine';
import type { ImageNode, UINode, View, ViewOf } from '../../src/engine/ui';

/** What the game shows to the page when time passes by hand. */
declare global {
  const engine: Engine;
  const stepFrames: (ms?: number, frames?: number) => void;
  const playFrames: (ms?: number, frames?: number) => Promise<void>;
}

/** `pixels` of the device stand for one of the page. */
export const phone: { width: number; height: number; pixels?: number } = { width: 375, height: 667 };

let browser: Browser;

beforeAll(async () => {
  browser = await openBrowser({ timeout: 0 }); // the journey's own limit holds
});
afterAll(() => browser?.close());

/**
 * The clock on the wall goes slowly. On a busy machine it would be minutes ahead of the game's own time, and after a reload
 * the game would greet somebody who has been away.
 */
const slowClock = (opened: number) => {
  const { now } = Date;
  Date.now = () => Math.floor(opened + (now() - opened) / 100);
};

interface Visit {
  page: Page;
  /** What went wrong in the page so far: errors, and files that are missing. */
  faults: string[];
}

/**
 * A player who opens the game for the first time. The picture is coarse, since the processor has to draw it. With
 * `step` in the query time passes only by `passTime` and what uses it. `before` may prepare the page.
 */
export async function openGame(
  query = '?scale=0.25',
  before?: (page: Page) => Promise<unknown>,
  { width, height, pixels = 1 } = phone,
): Promise<Visit> {
  const viewport = { width, height };
  const context = await browser.newContext({
    viewport,
    deviceScaleFactor: pixels,
    hasTouch: true,
    isMobile: true,
  });
  context.setDefaultTimeout(0);
  await context.addInitScript(slowClock, Date.now());
  const page = await context.newPage();
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') faults.push(message.text());
  });
  page.on('response', (response) => {
    if (response.status() >= 400) faults.push(`${response.status()} ${response.url()}`);
  });
  await before?.(page);
  await page.goto(inject('address') + query, { waitUntil: 'commit' }); // some files may never come
  return { page, faults };
}

/** Lets the game's time pass, in which no file or script is late. */
export async function passTime(page: Page, ms: number, frames = 1): Promise<void> {
  await page.waitForFunction(() => 'engine' in window, undefined, { polling: 20 });
  await page.evaluate(([ms, frames]) => playFrames(ms, frames), [ms, frames]);
}

/** Lets seconds of a battle pass without their pictures, which take most of the time. */
export async function passBattle(page: Page, seconds: number): Promise<void> {
  await page.evaluate(async (frames) => {
    const { display } = engine.host as unknown as { display: { draw?: unknown } };
    display.draw = () => {};
    for (let i = 0; i < frames; i++) await playFrames(1000 / 60, 1);
    delete display.draw;
  }, seconds * 60);
}

/** The shaders that there are. Nobody may need another one in a fight, where its making would be felt. */
export const shaders = (page: Page): Promise<[name: string, defines: string[][]][]> =>
  page.evaluate(async () => {
    const world = await engine.loadWorld();
    await world.rehearse();
    return [...world.painter!.shaders()];
  });

/**
 * Lets time pass until something is so. Fails after two minutes, of the game's time and of our own: on a busy machine files
 * take longer than the game.
 */
export async function until(page: Page, isSo: () => unknown): Promise<void> {
  const begin = performance.now();
  for (let passed = 0; !(await isSo()); passed += 300) {
    if (passed > 120_000 && performance.now() - begin > 120_000)
      throw new Error(`Still not so after two minutes: ${isSo}`);
    await passTime(page, 100, 3);
  }
}

/** A named part of a screen, as ['Lobby/LobbyView', 'buyBtn']. */
type Part<Screen extends string> = [screen: Screen, name: keyof ViewOf<Screen> & string];

export interface Place {
  x: number;
  y: number;
}

/** Where on the page a finger meets a part of a screen; nothing while it can't be pressed. */
function findPart<Screen extends string>(page: Page, part: Part<Screen>): Promise<Place | undefined> {
  return page.evaluate(([screen, name]) => {
    if (!('engine' in window)) return undefined;
    const { stage } = engine;
    const partsIn = (node: UINode): UINode[] =>
      (node as View).scenePath === screen
        ? [(node as unknown as Record<string, UINode>)[name]!]
        : node.children.flatMap(partsIn);
    for (const node of partsIn(stage)) {
      const middle = node.localToGlobal(node.width / 2, node.height / 2);
      const touched = stage.pick(middle.x, middle.y);
      if (!touched || !node.contains(touched)) continue;
      const { left, top, width } = document.querySelector('canvas')!.getBoundingClientRect();
      const size = width / stage.width;
      return { x: left + middle.x * size, y: top + middle.y * size };
    }
    return undefined;
  }, part);
}

/** Whether a part of a screen can be pressed now. */
export async function isThere<Screen extends string>(page: Page, ...part: Part<Screen>): Promise<boolean> {
  return (await findPart(page, part)) !== undefined;
}

/** Lets time pass until a part of a screen can be pressed. */
export async function waitFor<Screen extends string>(page: Page, ...part: Part<Screen>): Promise<Place> {
  let place: Place | undefined;
  await until(page, async () => {
    place = await findPart(page, part);
    return place;
  });
  return place!;
}

/** Lets the time pass in which a player looks at something new, and tells where it lies then: windows grow as they open. */
async function look(page: Page, find: () => Promise<Place>): Promise<Place> {
  await find();
  await passTime(page, 100, 8);
  return find();
}

/** Presses a part of a screen once, as soon as a player has seen it. */
export async function press<Screen extends string>(page: Page, ...part: Part<Screen>): Promise<void> {
  const { x, y } = await look(page, () => waitFor(page, ...part));
  await page.touchscreen.tap(x, y);
}

/** Where the light of a step lies, which says where to press to whoever can't read; nothing while it is not there. */
export const findLight = (page: Page, step: string): Promise<Place | undefined> =>
  page.evaluate((skin) => {
    const light = engine.stage.find('guideLight') as ImageNode | undefined;
    const size = innerWidth / engine.stage.width;
    return light?.skin === skin ? { x: light.x * size, y: light.y * size } : undefined;
  }, `Guide/${step}.png`);

/** Waits for the light of a step. */
export async function see(page: Page, step: string): Promise<Place> {
  let place: Place | undefined;
  await until(page, async () => {
    place = await findLight(page, step);
    return place;
  });
  return place!;
}

/** Presses there. */
export async function follow(page: Page, step: string): Promise<void> {
  const { x, y } = await look(page, () => see(page, step));
  await page.touchscreen.tap(x, y);
}

/** Leaves the tutorial at the step that is shown next. */
export async function skipTutorial(page: Page): Promise<void> {
  await until(page, () => page.evaluate(() => engine.stage.find('skip')?.visible));
  const { x, y } = await page.evaluate(() => {
    const skip = engine.stage.find('skip')!;
    const middle = skip.localToGlobal(skip.width / 2, skip.height / 2);
    const size = innerWidth / engine.stage.width;
    return { x: middle.x * size, y: middle.y * size };
  });
  await page.touchscreen.tap(x, y);
}

/** Begins anew with a player who has reached the level that the lobby's battles ask for. */
export async function growUp(page: Page): Promise<void> {
  await page.evaluate(() =>
    engine.host.onLeave(() => {
      const user = localStorage.getItem('user_info')!;
      localStorage.setItem('user_info', user.replace('"_level":1,', '"_level":2,'));
    }),
  );
  await page.reload();
}

/** Presses a part of a screen if that is possible now. */
export async function pressIfThere<Screen extends string>(page: Page, ...part: Part<Screen>): Promise<void> {
  const place = await findPart(page, part);
  if (place) await page.touchscreen.tap(place.x, place.y);
}

export async function drag(page: Page, from: Place, to: Place): Promise<void> {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, { steps: 8 });
  await page.mouse.up();
}
