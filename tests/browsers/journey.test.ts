import type { Page } from 'playwright-core';
import { beforeAll, expect, inject, test } from 'vitest';
import type { Label, UINode } from '../../src/engine/ui';
import { follow, openGame, passBattle, passTime, press, see, skipTutorial, waitFor } from '../play/player';
import { type BrowserName, openOther } from './webdriver';

type Widths = Record<string, number>;

/** The widths of all texts on the stage, in its pixels. */
const measure = (page: Page): Promise<Widths> =>
  page.evaluate(() => {
    const labelsIn = (node: UINode): Label[] => [
      ...('textWidth' in node ? [node as Label] : []),
      ...node.children.flatMap(labelsIn),
    ];
    return Object.fromEntries(labelsIn(engine.stage).map(({ text, textWidth }) => [text, textWidth]));
  });

/** Hears the story out, goes over the map into the first night, closes the game there, and opens it again in the lobby. */
async function play(page: Page): Promise<Widths> {
  await waitFor(page, 'TextDelayShow/TextDelayShow', 'btn_close');
  const story = await measure(page);
  await press(page, 'TextDelayShow/TextDelayShow', 'btn_close');
  await see(page, 'StartGame');
  const map = await measure(page);
  await follow(page, 'StartGame');
  await press(page, 'Rebirth/StoryDialog', 'start_btn');
  await skipTutorial(page);
  await passBattle(page, 10);
  await passTime(page, 100, 3);
  const night = await measure(page);
  await page.reload();
  await press(page, 'Sign/Sign', 'btnClose');
  await waitFor(page, 'Lobby/LobbyView', 'buyBtn');
  return { ...story, ...map, ...night, ...(await measure(page)) };
}

const query = '?step&scale=0.25&lang=en';
let usual: Widths;

beforeAll(async () => {
  const { page } = await openGame(query);
  usual = await play(page);
});

test.concurrent.each<BrowserName>(['webkit', 'firefox'])(
  'the game plays in %s, with texts as wide as usual',
  async (name) => {
    const other = await openOther(name);
    try {
      await other.goto(inject('address') + query);
      const widths = await play(other as unknown as Page);
      const both = Object.keys(usual).filter((text) => widths[text]);
      expect(both.length).toBeGreaterThan(30);
      const odd = both.filter((text) => Math.abs(widths[text]! / usual[text]! - 1) > 0.02);
      expect(odd.map((text) => [text, usual[text], widths[text]])).toEqual([]);
    } finally {
      other.close();
    }
  },
);
