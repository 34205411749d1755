/*
 * Plays the hero window from outside: the tests press its cards, arrows, tabs and buttons, and
 * compare what it shows with the role data, the storage and the reports. Special starting
 * conditions are made in the callback given to openHeroWindow; the last test instead opens the
 * window by a jump from another stage.
 */
import { expect, test } from 'vitest';
import type { BaseApp } from '../../app/base-app';
import { RebirthStage } from '../../battle/mode/campaign';
import { UIRoleSystem } from '../../battle/view/preview/ui-role-system';
import { EquipType } from '../../data/config/items';
import { JumpType } from '../../data/config/jump-type';
import { RoleStatus } from '../../data/records/role-info';
import { engine } from '../../engine';
import type { UINode, ViewOf } from '../../engine/ui';
import { openShops } from '../../shop/fixtures';
import { EquipOnCmd } from '../commands/equip-cmds';
import { give, type HeroWindow, opened, openHeroWindow, press } from '../fixtures';
import { RoleAndEquipMediator } from './role-and-equip-mediator';
import { RoleAndEquipSystem } from './role-and-equip-system';

type Card = ViewOf<'RoleAndEquip/RoleItem'>;

/**
 * A card with a hidden badge gives '-', so a text left over in its label does not count.
 */
const texts = (group: UINode) =>
  (group.children as Card[]).map((card) => (card.state_bg.visible ? card.State.text : '-'));
/**
 * Makes a callback for openHeroWindow that marks these heroes as owned.
 */
const own =
  (...ids: number[]) =>
  ({ appData }: BaseApp) => {
    for (const id of ids) appData.roleData.GetRoleById(id)!.status = RoleStatus.Owned;
  };
/**
 * Gives a list and not a single id, so a second hero left in use would show up in the comparison.
 */
const used = ({ app }: HeroWindow) =>
  app.appData.roleData.roles.filter(({ status }) => status === RoleStatus.InUse).map(({ roleId }) => roleId);

test('those who can be had stand above those who are locked', async () => {
  const { window } = await openHeroWindow('heroes');
  expect(texts(window.unlocked)).toEqual(['使用中', '-', '-']);
  expect(texts(window.locked)).toEqual(Array(15).fill('未解锁'));
  // Fits rows of three cards at 180 each: 3 cards take one row, 15 take five.
  expect([window.unlocked.height, window.locked.height]).toEqual([180, 900]);
});

test('a press sends an owned hero into battle, and only shows a locked one', async () => {
  const game = await openHeroWindow('heroes');
  const { window, app, reports } = game;
  const { roleData } = app.appData;
  press(game, window.unlocked.children[1]!);
  expect(used(game)).toEqual([102]);
  expect(texts(window.unlocked)).toEqual(['-', '使用中', '-']);
  expect(JSON.parse(engine.storage.get('role_info')!).roleId).toBe(102);
  // Looking at a locked hero moves selectRoleId to 105, while roleId, the hero who fights, stays
  // at 102.
  press(game, window.locked.children[1]!);
  expect([roleData.roleId, roleData.selectRoleId]).toEqual([102, 105]);
  expect(window.Text_lockDesc.text).toBe('等级达到3级解锁');
  expect(window.BtnWay.visible).toBe(true);
  // A tab choice sets the selection back to the hero in use.
  press(game, window.tab.children[1]!);
  expect(roleData.selectRoleId).toBe(102);
  // Getting hero 105 for a video reports 19105 in a later test; choosing an owned hero or looking
  // at a locked one must send no such code.
  expect(reports.filter((code) => code.startsWith('19'))).toEqual([]);
});

test('the arrows go from one owned hero to the next, and end with the last', async () => {
  const game = await openHeroWindow('heroes', own(107));
  const { BtnLeft, BtnRight } = game.window;
  expect(BtnLeft.visible).toBe(false);
  // Notes who is in use after each press, in order. From 103 the arrow goes straight to 107, past
  // locked heroes such as 105.
  const way = [BtnRight, BtnRight, BtnRight].map((arrow) => {
    press(game, arrow);
    return used(game);
  });
  expect(way).toEqual([[102], [103], [107]]);
  expect(BtnRight.visible).toBe(false);
  press(game, BtnLeft);
  expect(used(game)).toEqual([103]);
});

test('a hero whom a level would give can be had for a video, which uses up the gift', async () => {
  const game = await openHeroWindow('heroes', ({ appData }) => {
    appData.roleData.GetRoleById(105)!.status = RoleStatus.Obtainable;
    appData.userInfo.level = 4;
  });
  const { window, app, reports } = game;
  // Card 3 follows the three owned heroes. The press does no more than look at an obtainable one,
  // so 101 stays in use until the video.
  press(game, window.unlocked.children[3]!);
  expect(used(game)).toEqual([101]);
  press(game, window.BtnAd);
  expect(used(game)).toEqual([105]);
  // Index 2 is the first reward that is marked: the gift that held this hero counts as taken.
  expect(app.appData.levelRewardData.list.map(({ state }) => state).indexOf(true)).toBe(2);
  expect(reports).toEqual(expect.arrayContaining(['7104', '19105']));
  expect(window.BtnAd.visible).toBe(false);
});

test('the hero can be turned, and looks ahead again when the window is closed', async () => {
  const { host, window, app } = await openHeroWindow('heroes');
  // Fetched while the window is open, since the angle is read again after it has closed.
  const hero = app.stage!.getBean(UIRoleSystem)!.systemData;
  // The host presses at global points, so the point inside the touch area is converted first.
  const { x, y } = window.roleUI_touchArea.localToGlobal(200, 100);
  host.press(x, y);
  host.move(x + 90, y);
  host.release(x + 90, y);
  // Lets frames pass so that the turn can arrive before the angle is compared.
  host.step(50, 20);
  expect(hero.localEulerAngles.y).toBeCloseTo(90);
  host.tap(window.btnClose);
  host.step(16, 5);
  expect(hero.localEulerAngles.y).toBe(15);
});

test('the panel shows four attributes, and all of them when it is opened', async () => {
  const game = await openHeroWindow('equipment', (app) => {
    // The shoes add attributes, so that the opened panel has more than four to show.
    const [shoes] = give(app, EquipType.Shoe, 1, ({ Quality }) => Quality === 5);
    void new EquipOnCmd(app).send(shoes!, 101);
  });
  const { window, host } = game;
  const look = () => [
    window.AttributeList.array.length,
    window.AttributeList.height,
    window.equipAttributePanel_img.height,
    window.blockMask.visible,
  ];
  expect(look()).toEqual([4, 100, 140, false]);
  press(game, window.BtnAttribute1);
  expect(look()).toEqual([7, 200, 240, true]);
  // The tap meets blockMask, which covers the window while the panel is open and whose handler
  // closes it.
  host.tap(20, 400); // anywhere else
  expect(look()).toEqual([4, 100, 140, false]);
});

test('over the campaign map the window brings its own hero, and takes him away again', async () => {
  const { app, host } = await openShops();
  app.runWithStage(new RebirthStage());
  await host.until(() => app.stage?.isStarted());
  // This stage has no preview yet, so the one found later must have come with the window.
  expect(app.stage!.getBean(UIRoleSystem)).toBeNull();
  app.jumpSystem.JumpByJumpType(JumpType.RoleInfo);
  const system = await opened({ app, host }, RoleAndEquipSystem);
  expect(app.stage!.getBean(UIRoleSystem)!.systemData.roleRes).toBe('Warrior_1');
  press({ host }, system.getBean(RoleAndEquipMediator)!.view.btnClose);
  // Closing goes on after the press, so the test waits until the preview is gone.
  await host.until(() => !app.stage!.getBean(UIRoleSystem));
});
