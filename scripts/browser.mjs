import { needBrowser } from './prepare.mjs';

/**
 * Opens a browser that nobody sees. The processor draws, so that it works on machines without a graphics card.
 * @param {import('playwright-core').LaunchOptions} [options]
 */
export async function openBrowser(options) {
  const { chromium } = await import('playwright-core');
  return chromium.launch({
    executablePath: await needBrowser(),
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--no-sandbox'],
    ...options,
  });
}
