import { expect, test } from 'vitest';
import { openGame, phone } from './player';

test('a phone that gives room to its keyboard leaves the stage as it is; a turned one does not', async () => {
  const { page } = await openGame('?step&scale=0.25');
  const stage = page.locator('canvas');
  await stage.waitFor();
  const before = await stage.boundingBox();
  await page.evaluate(() => {
    const field = document.createElement('input');
    document.body.append(field);
    field.focus();
  });
  await page.setViewportSize({ width: phone.width, height: 330 });
  await page.waitForFunction(() => innerHeight === 330);
  expect(await stage.boundingBox()).toEqual(before);
  await page.setViewportSize({ width: phone.height, height: phone.width });
  await expect.poll(() => stage.boundingBox()).toMatchObject({ height: phone.width });
  await page.setViewportSize({ width: phone.width, height: 330 }); // back, and the keyboard is still there
  await expect.poll(() => stage.boundingBox()).toMatchObject({ height: 330 });
  await page.setViewportSize(phone);
  await expect.poll(() => stage.boundingBox(), { message: 'the keyboard is gone' }).toEqual(before);
});
