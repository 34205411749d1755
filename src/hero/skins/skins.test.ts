import { beforeEach, expect, test, vi } from 'vitest';
import { WeaponType } from '../../data/config/items';
import { AddItemCmd } from '../../data/records/add-item-cmd';
import { CreateItem } from '../../data/records/create-item';
import type { OpenLobby } from '../../lobby/fixtures';
import { openShops } from '../../shop/fixtures';
import { opened, press } from '../fixtures';
import { NewWeaponSkinMediator } from './new-weapon-skin-mediator';
import { WeaponSkinMediator } from './weapon-skin-mediator';
import { WeaponSkinSystem } from './weapon-skin-system';

let lobby: OpenLobby;
let view: WeaponSkinMediator['view'];

/** The first skin for swords costs 50 pieces, the second one 10. */
beforeEach(async () => {
  lobby = await openShops();
  for (const [piece, count] of [
    [3001, 50],
    [3004, 4],
  ] as const)
    void new AddItemCmd(lobby.app).send(CreateItem(piece, count));
  press(lobby, lobby.view.weaponSkin);
  ({ view } = (await opened(lobby, WeaponSkinSystem)).getBean(WeaponSkinMediator)!);
});

const marks = () => view.list.cells.slice(0, 3).map(({ using }) => using.visible);

test('the list begins with the own look of the weapon in use, and says how many pieces are missing', () => {
  const { app } = lobby;
  const [own, full, short] = view.list.cells;
  expect([own!.text_name.text, own!.using.visible]).toEqual(['原本的样子', true]);
  expect([full!.text_fragment_num.text, full!.btn_unlock.visible, full!.btn_way.visible]).toEqual([
    '50/50',
    true,
    false,
  ]);
  expect([short!.text_fragment_num.text, short!.btn_unlock.visible, short!.btn_way.visible]).toEqual([
    '4/10',
    false,
    true,
  ]);
  expect(short!.image_pre_mask.width / short!.image_pre.width).toBeCloseTo(0.4);
  const toast = vi.spyOn(app.tipsSystem, 'show');
  press(lobby, view.tab.children[WeaponType.Wand - 1]!);
  expect(view.list.array).toHaveLength(5);
  press(lobby, view.list.cells[0]!.weapon_bg.parent!);
  expect(toast).toHaveBeenCalledExactlyOnceWith('要先装备法杖哦');
});

test.each([
  ['once', 'btnContinue'],
  ['several times for a video', 'btnDouble'],
] as const)('a new skin brings its diamonds %s, and can be put on and off', async (_, answer) => {
  const { app, host } = lobby;
  const { userInfo, itemData, weaponSkinData } = app.appData;
  const before = userInfo.diamond;
  press(lobby, view.list.cells[1]!.btn_unlock);
  await host.until(() => app.stage!.getBean(WeaponSkinSystem)!.getBean(NewWeaponSkinMediator)?.isStarted());
  const popUp = app.stage!.getBean(WeaponSkinSystem)!.getBean(NewWeaponSkinMediator)!.view;
  host.step(50, 30);
  const rate = answer === 'btnDouble' ? Number(/\d/.exec(popUp.rate_img.skin)![0]) : 1;
  press(lobby, popUp[answer]);
  expect(userInfo.diamond - before).toBe(70 * rate);
  expect(itemData.GetItemByConfigId(3001)!.count).toBe(0);
  press(lobby, view.list.cells[1]!.bg);
  expect(marks()).toEqual([false, true, false]);
  expect(view.list.cells.slice(0, 3).map(({ usable }) => usable.visible)).toEqual([true, false, false]);
  expect(weaponSkinData.GetUsedSkinByType(WeaponType.Sword)!.ID).toBe(30001);
  press(lobby, view.list.cells[0]!.bg);
  expect(marks()).toEqual([true, false, false]);
  expect(weaponSkinData.GetUsedSkinByType(WeaponType.Sword)).toBeNull();
});

test('an unlocked look for another kind of weapon says what to equip', () => {
  void new AddItemCmd(lobby.app).send(CreateItem(3003, 50));
  press(lobby, view.tab.children[WeaponType.Wand - 1]!);
  const tip = () => {
    const { text, visible } = view.list.cells[0]!.text_tip;
    return visible && text;
  };
  expect(tip()).toBe(false);
  press(lobby, view.list.cells[0]!.btn_unlock);
  expect(tip()).toBe('要先装备法杖哦');
});
