import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { ImageNode } from '../../src/engine/ui';
import { drag, openGame, type Place, press, until } from './player';

/** Waits for the light of a step, which says where to press to whoever can't read. */
async function see(page: Page, step: string): Promise<Place> {
  let place: Place | undefined;
  await until(page, async () => {
    place = await page.evaluate((skin) => {
      const light = engine.stage.find('light') as ImageNode | undefined;
      const size = innerWidth / engine.stage.width;
      return light?.skin === skin ? { x: light.x * size, y: light.y * size } : undefined;
    }, `Guide/${step}.png`);
    return place;
  });
  return place!;
}

async function follow(page: Page, step: string): Promise<void> {
  const { x, y } = await see(page, step);
  await page.touchscreen.tap(x, y);
}

test.each(['zh_cn', 'en'])('who follows the lights learns to hide (%s)', async (lang) => {
  const { page, faults } = await openGame(`?step&scale=0.25&lang=${lang}`);
  await press(page, 'TextDelayShow/TextDelayShow', 'btn_close');
  await follow(page, 'StartGame');
  await press(page, 'Rebirth/StoryDialog', 'start_btn');
  await follow(page, 'MoveToHide');
  const { x, y } = await see(page, 'RotateCamera');
  await drag(page, { x, y }, { x: x + 60, y });
  await follow(page, 'Transform');
  await follow(page, 'UseObserve');
  await until(page, () => page.evaluate(() => localStorage.getItem('Guide') === '{"_guideIndex":7}'));
  expect(faults).toEqual([]);
});
