/** Takes pictures of built models, many at once. */
import { openToolPage } from '../../scripts/tool-page.mjs';
import type { Shot } from '../../tools/models';

/**
 * Every call of `take` resizes and redraws the one page opened here, so await each picture before
 * asking for the next, and call `close` at the end.
 */
export async function openStudio() {
  const { page, close } = await openToolPage('models.html', { width: 1, height: 1 });
  return {
    async take(shot: Shot): Promise<Buffer> {
      await page.setViewportSize({ width: shot.width, height: shot.height });
      await page.evaluate(`show(${JSON.stringify(shot)})`);
      return page.screenshot();
    },
    close,
  };
}
