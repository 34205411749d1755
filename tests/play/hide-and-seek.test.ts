import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { UINode, View } from '../../src/engine/ui';
import { growUp, openGame, passBattle, passTime, press, shaders, until, waitFor } from './player';

/** Presses the first house on the map that answers, and starts its game of hide-and-seek. */
async function enterHouse(page: Page): Promise<void> {
  let place: { x: number; y: number } | undefined;
  const find = () =>
    page.evaluate(() => {
      const all = (node: UINode): UINode[] => [node, ...node.children.flatMap(all)];
      const { left, top, width } = document.querySelector('canvas')!.getBoundingClientRect();
      for (const level of all(engine.stage)) {
        if ((level as View).scenePath !== 'Rebirth/LevelItem' || !level.visible) continue;
        const house = (level as UINode & { btn_dan: UINode & { gray: boolean } }).btn_dan;
        const { x, y } = house.localToGlobal(house.width / 2, house.height / 2);
        const touched = engine.stage.pick(x, y);
        const size = width / engine.stage.width;
        if (touched && house.contains(touched) && !house.gray)
          return { x: left + x * size, y: top + y * size };
      }
      return undefined;
    });
  await until(page, async () => {
    place = await find();
    return place;
  });
  await passTime(page, 100, 15);
  await page.touchscreen.tap(place!.x, place!.y);
  await press(page, 'Rebirth/StoryDialog', 'start_btn');
}

/** Whether a part of a screen is shown, below whatever lies over it. */
const isSeen = (page: Page, screen: string, name: string): Promise<boolean> =>
  page.evaluate(
    ([screen, name]) => {
      const seek = (node: UINode): UINode | undefined =>
        (node as View).scenePath === screen ? node : node.children.map(seek).find(Boolean);
      const node = (seek(engine.stage) as unknown as Record<string, UINode> | undefined)?.[name!];
      return node?.visible === true;
    },
    [screen, name],
  );

/** Declines all offers until the result is there, and goes on to the map. */
async function playToResult(page: Page): Promise<void> {
  for (let passed = 0; !(await isSeen(page, 'Ghost/GhostRslt', 'double_btn')); passed += 5) {
    expect(passed).toBeLessThan(400);
    if (await isSeen(page, 'Revive/GhostMiniRevive', 'btn_continue'))
      await press(page, 'Revive/GhostMiniRevive', 'btn_continue');
    if (await isSeen(page, 'Revive/GhostKingAddTime', 'btn_continue'))
      await press(page, 'Revive/GhostKingAddTime', 'btn_continue');
    await passBattle(page, 5);
  }
  const isWin = await isSeen(page, 'Ghost/GhostRslt', 'btn_win');
  await press(page, 'Ghost/GhostRslt', isWin ? 'btn_win' : 'btn_lose');
  await waitFor(page, 'Rebirth/Rebirth', 'btn_close');
}

const beatenLevel = (page: Page): Promise<number> =>
  page.evaluate(() => JSON.parse(localStorage.getItem('Rebirth_Data') ?? '{"BeatLevel":0}').BeatLevel);

test('a new player hides as furniture in his first battle, and the campaign goes on', async () => {
  const { page, faults } = await openGame('?step&scale=0.25');
  await press(page, 'TextDelayShow/TextDelayShow', 'btn_close');
  await passTime(page, 100, 12);
  const known = await shaders(page);
  await enterHouse(page);
  await waitFor(page, 'Battle/BattleView', 'SkillBtn_0');
  await passTime(page, 100, 30);
  const thumb = await waitFor(page, 'Battle/BattleView', 'Handler');
  await page.mouse.move(thumb.x, thumb.y);
  await page.mouse.down();
  await page.mouse.move(thumb.x, thumb.y - 50, { steps: 3 });
  await passBattle(page, 1);
  await page.mouse.up();
  await passBattle(page, 15);
  await press(page, 'Battle/BattleView', 'SkillBtn_0'); // just a chair
  await passBattle(page, 20);
  await press(page, 'Battle/BattleView', 'SkillBtn_1'); // where is he?
  await playToResult(page);
  expect(await shaders(page)).toEqual(known);
  expect(await beatenLevel(page)).toBe(1);
  expect(faults).toEqual([]);
});

test('whoever draws the ghost king hunts until dawn, and is told who was left', async () => {
  const { page, faults } = await openGame('?step&scale=0.25', (page) =>
    page.addInitScript((texts) => Object.assign(localStorage, texts), {
      Guide: '{"_guideIndex":15}',
      isFirstBattle: '3',
      sign_info: '{"_day":7}', // no gift greets him
    }),
  );
  const cup = 'GhostRandom/GhostRandom';
  await waitFor(page, 'Lobby/LobbyView', 'btn_ghost');
  await growUp(page);
  await press(page, 'Lobby/LobbyView', 'btn_ghost');
  await press(page, cup, 'btn_qian');
  await waitFor(page, cup, 'xuanwo_btn');
  // nobody is a mini three times in a row
  while (!(await isSeen(page, cup, 'image_selectGhostKing'))) {
    await press(page, cup, 'again_btn');
    await passTime(page, 100, 30);
  }
  await press(page, cup, 'xuanwo_btn');
  await press(page, 'SelectSkill/SelectSkill', 'skill_icon_0');
  await passBattle(page, 20);
  const thumb = await waitFor(page, 'Battle/BattleView', 'Handler');
  await page.mouse.move(thumb.x, thumb.y);
  await page.mouse.down();
  await page.mouse.move(thumb.x, thumb.y - 50, { steps: 3 });
  await passBattle(page, 2);
  await press(page, 'Battle/BattleView', 'SkillBtn_0');
  await page.mouse.up();
  await playToResult(page);
  expect(faults).toEqual([]);
});
