import type { Page } from 'playwright-core';

/** The average colour of each square of the stage, row by row. */
export type Look = [red: number, green: number, blue: number][];

/** Squares across the stage; the smallest button covers some of them. */
export const across = 30;

/** Draws nothing from now on, which is most of the time that a journey takes, but for what `look` asks for. */
export const closeEyes = (page: Page): Promise<void> =>
  page.evaluate(() => {
    const { display } = engine.host as unknown as { display: { draw?: unknown } };
    display.draw = () => {};
  });

/** What the player sees now. */
export const look = (page: Page): Promise<Look> =>
  page.evaluate(async (across) => {
    const { display } = engine.host as unknown as { display: { draw?: unknown } };
    const { draw } = display;
    delete display.draw; // its own method shows again
    await playFrames(0, 3); // pictures that are seen for the first time come
    stepFrames(0, 1);
    const canvas = document.querySelector('canvas')!;
    const { width, height } = canvas;
    const copy = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d')!;
    copy.drawImage(canvas, 0, 0);
    display.draw = draw;
    const { data } = copy.getImageData(0, 0, width, height);
    const size = width / across;
    const sums = Array.from({ length: across * Math.ceil(height / size) }, () => [0, 0, 0, 0]);
    for (let i = 0; i < data.length; i += 4) {
      const [x, y] = [(i / 4) % width, Math.floor(i / 4 / width)];
      const sum = sums[Math.floor(y / size) * across + Math.floor(x / size)]!;
      for (let colour = 0; colour < 3; colour++) sum[colour]! += data[i + colour]!;
      sum[3]! += 1;
    }
    return sums.map(([r, g, b, count]) => [r, g, b].map((sum) => Math.round(sum! / count!))) as Look;
  }, across);

/** How far two looks are from each other in each square, from 0 to 255. */
export const compare = (one: Look, other: Look): number[] =>
  one.map((colour, i) => Math.max(...colour.map((part, j) => Math.abs(part - (other[i]?.[j] ?? 255)))));
