/*
 * Plays through the lobby's screens by tapping and dragging, and checks what the player sees and
 * what the app's data hold afterwards. The shop, the locked slots and the bin start from a board
 * given as text, the gift codes from the default lobby. The tests share the variable lobby, which
 * each case fills with a newly opened one before reading it.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { engine } from '../engine';
import { boardText } from './board/fixtures';
import { drag, type OpenLobby, openLobby } from './fixtures';
import { SettingMediator } from './settings/setting-mediator';
import { SettingSystem } from './settings/setting-system';
import { WeaponShopMediator } from './weapon-shop/weapon-shop-mediator';
import { WeaponShopSystem } from './weapon-shop/weapon-shop-system';

let lobby: OpenLobby;

describe('the weapon shop', () => {
  async function openShop(level: number) {
    lobby = await openLobby({ merge_info: boardText(level, [1]) });
    const { host, app, view } = lobby;
    host.tap(view.shopBtn);
    await host.until(() => app.stage!.getBean(WeaponShopSystem)?.isStarted());
    return app.stage!.getBean(WeaponShopSystem)!.getBean(WeaponShopMediator)!.view.list;
  }

  test.each([
    [3, ['1 coin', '2 locked', '3 locked']],
    [7, ['4 coin', '3 coin', '2 coin', '1 coin', '5 locked']],
    [8, ['5 diamond', '4 coin', '3 coin']],
    [9, ['6 diamond', '5 diamond', '4 coin']],
  ])('at merge level %i begins with %j', async (level, expected) => {
    // Weapons go on sale three levels behind the merge level: at 9 the best is 6. The best two
    // cost diamonds from level 5 on, which is why 8 shows a single diamond price and 7 none.
    const list = await openShop(level);
    const shown = list.cells.map((cell) => {
      const money = cell.moneyIcon.skin.includes('zausnhi') ? 'diamond' : 'coin';
      return `${cell.text_Level.text} ${cell.BuyBtn.visible ? money : 'locked'}`;
    });
    expect(shown.slice(0, expected.length)).toEqual(expected);
  });

  test('sells onto the board, dearer each time', async () => {
    const list = await openShop(3);
    const { host, app } = lobby;
    host.tap(list.cells[0]!.BuyBtn);
    // The price is redrawn after the purchase has gone through, so waiting for 114 also waits for
    // the board.
    await host.until(() => list.cells[0]!.price.text === '114');
    expect(app.appData.mergeData.slots[1]!.propItemInfo?.PropId).toBe(10001);
    expect(lobby.view.TotalIncome.text).toMatch(/^2/);
  });
});

describe('a gift code', () => {
  beforeEach(async () => {
    lobby = await openLobby();
    lobby.host.tap(lobby.view.btnSet);
    await lobby.host.until(() => lobby.app.stage!.getBean(SettingSystem)?.isStarted());
  });

  /** Answers whether the player is given something. */
  function redeem(code: string): boolean {
    const { host, app } = lobby;
    const stage = app.stage!;
    const { list: gifts } = app.appData.owedRewards;
    // The number is kept because gifts is the live list, which grows when a reward is owed.
    const before = gifts.length;
    const { view } = stage.getBean(SettingSystem)!.getBean(SettingMediator)!;
    view.Input_code.text = code;
    host.tap(view.btn_exchange);
    for (const reward of stage.opening) stage.removeBean(reward);
    host.step(50, 24);
    return gifts.length > before;
  }

  test('works once on a device, and leaves the others alone', () => {
    // The second try fails because the code then stands in the storage; qe529 has its own key
    // there.
    expect(['qe314', 'qe314', 'qe529'].map(redeem)).toEqual([true, false, true]);
    expect(engine.storage.get('qe314')).toBe('1');
  });

  // Codes must match to the letter: neither case nor spaces are forgiven.
  test.each(['', 'QE314', ' qe314', 'nonsense'])('"%s" is none', (code) => {
    expect(redeem(code)).toBe(false);
  });
});

describe('a locked slot', () => {
  const locks = { 4: 20007, 5: 20007, 8: 20005 };
  test.each([
    ['opens at its level', 4, [4], [4]],
    ['waits for its level', 2, [4], []],
    ['waits for the slot before it', 4, [5], []],
    ['opens after the one before it', 4, [4, 5], [4, 5]],
    ['opens for a video', 8, [8], [8]],
  ])('%s', async (_, level, pressed, opened) => {
    lobby = await openLobby({ merge_info: boardText(level, [1], locks) });
    const { host, app, view } = lobby;
    // Pressed in the given order, which matters for 4 and 5: slot 5 opens only after slot 4.
    for (const index of pressed) host.tap(view[`Slot_${index}` as 'Slot_4']);
    const isLocked = (index: number) => app.appData.mergeData.slots[index]!.propItemInfo?.isLock === true;
    expect(pressed.filter((index) => !isLocked(index))).toEqual(opened);
  });
});

test('a weapon that is dropped on the bin is sold, and elsewhere stays', async () => {
  lobby = await openLobby({ merge_info: boardText(5, [2, 3], { 4: 20007 }) });
  const { view, app } = lobby;
  const weapons = () =>
    app.appData.mergeData.slots.slice(0, 2).map(({ propItemInfo }) => propItemInfo?.PropId);
  // None of these takes the weapon: slot 1 holds one of another level, slot 4 is locked, and the
  // role's picture is no slot.
  for (const target of [view.Slot_1, view.Slot_4, view.roleImg]) drag(lobby, view.Slot_0, target);
  expect(weapons()).toEqual([10002, 10003]);
  const coins = Number(app.appData.userInfo.coin);
  drag(lobby, view.Slot_0, view.deleteBtn);
  expect(weapons()).toEqual([undefined, 10003]);
  expect(Number(app.appData.userInfo.coin)).toBe(coins + 100);
});
