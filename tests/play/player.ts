import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll, inject } from 'vitest';

export const phone = { width: 375, height: 667 };

let browser: Browser;

beforeAll(async () => {
  browser = await chromium.launch({
    executablePath: process.env.BROWSER_PATH ?? '/usr/bin/chromium',
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--no-sandbox'],
  });
});
afterAll(() => browser?.close());

export interface Visit {
  page: Page;
  /** What went wrong in the page so far: errors, and files that are missing. */
  faults: string[];
}

/** A player who opens the game for the first time. The picture is coarse, since the processor has to draw it. */
export async function openGame({ query = '?scale=0.25', screen = phone } = {}): Promise<Visit> {
  const context = await browser.newContext({ viewport: screen, hasTouch: true, isMobile: true });
  const page = await context.newPage();
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') faults.push(message.text());
  });
  page.on('response', (response) => {
    if (response.status() >= 400) faults.push(`${response.status()} ${response.url()}`);
  });
  await page.goto(inject('address') + query);
  return { page, faults };
}
