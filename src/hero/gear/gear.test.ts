/*
 * Opens the hero window on a bag filled by each test's own callback, then taps keys and steps the
 * clock by hand. The checks read what the player would see, such as marks, labels and list
 * contents, next to the records behind them. Each test opens its own window, so no state passes
 * from one to the next.
 */
import { expect, test } from 'vitest';
import type { BaseApp } from '../../app/base-app';
import { EquipType } from '../../data/config/items';
import type { ItemInfo } from '../../data/records/item-info';
import { EquipOnCmd } from '../commands/equip-cmds';
import { RuneOnCmd } from '../commands/rune-cmds';
import { give, type HeroWindow, openHeroWindow, press } from '../fixtures';

/**
 * Read again at each call, since the tab assigns a new array to the list whenever it refreshes.
 */
const listed = ({ window }: HeroWindow) => window.equipList.array as ItemInfo[];
const hero = ({ app }: HeroWindow) => app.appData.roleData.role;

test('something better is marked in three places, and one press wears it', async () => {
  const game = await openHeroWindow('equipment', (app) => {
    const [worn] = give(app, EquipType.Shoe, 3);
    void new EquipOnCmd(app).send(worn!, 101);
  });
  const { window, host } = game;
  // The second key lists the second kind of equipment, which is the kind that equip_2 holds.
  host.tap(window.TabEquip.children[1]!);
  host.step(50, 12);
  // One array joins red2, the slot's mark and one mark per cell, so the four expected values also
  // fix the number of cells at two.
  const marks = () => [
    window.red2.visible,
    window.equip_2.red.visible,
    ...window.equipList.cells.map(({ red }) => red.visible),
  ];
  expect(marks()).toEqual([true, true, true, true]);
  // The list runs from the strongest down, so its first entry is what the slot should wear. It is
  // taken before the press, because wearing it refreshes the list.
  const [best] = listed(game);
  host.tap(window.equip_2.btn);
  host.step(16);
  expect(hero(game).equipInfos[1]!.itemInfo).toBe(best);
  expect(marks()).toEqual([false, false, false, false]);
});

test('the power runs from the old number to the new one, and changes wait for each other', async () => {
  const game = await openHeroWindow('equipment', (app) => {
    for (const kind of [EquipType.Shoe, EquipType.Ring]) give(app, kind, 1);
  });
  const { window, host } = game;
  const start = hero(game).fight;
  // Both taps come before any frame is stepped, so the second change arrives while the first has
  // not yet been shown.
  for (const slot of [window.equip_2, window.equip_3]) host.tap(slot.btn);
  // The records already hold the new items here; only the number on the screen lags behind.
  const between = start + hero(game).equipInfos[1]!.itemInfo!.fight;
  const end = between + hero(game).equipInfos[2]!.itemInfo!.fight;
  // The waits add up: the samples fall at 0, 400, 1000, 1500, 1900, 2500 and 3000 ms, in steps of
  // 100 ms. A hidden number counts as 0, which is why the first and last samples must be 0.
  const shown = [0, 400, 600, 500, 400, 600, 500].map((ms) => {
    if (ms) host.step(100, ms / 100);
    return window.PowerTips.visible ? Number(window.PowerTxt.text) : 0;
  });
  expect(shown[0]).toBe(0);
  expect(shown[1]).toBeGreaterThan(start);
  expect(shown[1]).toBeLessThan(between);
  expect(shown[2]).toBe(between);
  expect(shown[4]).toBeLessThan(end);
  expect(shown[5]).toBe(end);
  expect(shown[6]).toBe(0);
});

test('a hero is offered weapons of his career only, the strongest first', async () => {
  const game = await openHeroWindow('equipment', (app) => {
    give(app, EquipType.Weapon, 9);
  });
  const careers = new Set(listed(game).map(({ config }) => config.WeaponType));
  expect(careers.size).toBe(1);
  const powers = listed(game).map(({ fight }) => fight);
  // The copy matters: sort works in place and would otherwise reorder the very array that is being
  // checked.
  expect(powers).toEqual([...powers].sort((a, b) => b - a));
});

test.each([
  [1, ['open', 'locked', 'locked', 'locked', 'locked', 'locked']],
  [10, ['open', 'video', 'video', 'locked', 'locked', 'locked']],
  [25, ['open', 'video', 'video', 'video', 'video', 'video']],
])('at level %i the places for runes are %j', async (level, expected) => {
  // Places open at 0, 5, 10, 15, 20 and 25, five levels for each position. Level 10 therefore
  // reaches the second and third places, and level 25 reaches them all.
  const { window } = await openHeroWindow('equipment', ({ appData }) => {
    appData.userInfo.level = level;
  });
  const places = [window.rune1, window.rune2, window.rune3, window.rune4, window.rune5, window.rune6];
  const states = places.map(({ lock_txt, ad_btn }) =>
    lock_txt.visible ? 'locked' : ad_btn.visible ? 'video' : 'open',
  );
  expect(states).toEqual(expected);
  // The fourth place has position 3, so its text names level 3 * 5 = 15. The text is set in every
  // state, even where the label is hidden.
  expect(places[3]!.lock_txt.text).toBe('15级解锁');
});

test('a place for runes is opened for good, and takes the strongest rune of any kind', async () => {
  let runes: ItemInfo[] = [];
  const game = await openHeroWindow('equipment', (app) => {
    app.appData.userInfo.level = 10;
    runes = [...give(app, EquipType.ATK, 1), ...give(app, EquipType.HP, 3)];
  });
  const { window, app, reports } = game;
  press(game, window.tab.children[2]!);
  // The third place can be opened at level 10 but is not open yet, so it offers no rune although
  // the bag has some.
  expect([window.rune1.red.visible, window.rune3.red.visible]).toEqual([true, false]);
  press(game, window.rune3.btn);
  expect(app.appData.userInfo.runeSlot_StateArr).toEqual([1, 0, 1, 0, 0, 0]);
  // The code is the base 971001 plus position 2.
  expect(reports).toContain('971003');
  // The same button now has another handler: the first press opened the place, this one wears a
  // rune.
  press(game, window.rune3.btn);
  const strongest = runes.reduce((best, rune) => (rune.fight > best.fight ? rune : best));
  expect(hero(game).runeInfos[2]!.itemInfo).toBe(strongest);
});

test('a worn rune makes way for a stronger one of its own kind only', async () => {
  const wear = (app: BaseApp, rune: ItemInfo) => void new RuneOnCmd(app).send(rune, 101, 0);
  const game = await openHeroWindow('equipment', (app) => {
    const [attack] = give(app, EquipType.ATK, 1);
    give(app, EquipType.HP, 4);
    wear(app, attack!);
  });
  // The four runes of the other kind do not count while an attack rune is worn.
  expect(game.window.rune1.red.visible).toBe(false);
  give(game.app, EquipType.ATK, 2);
  expect(game.window.rune1.red.visible).toBe(true);
});

test('an empty list tells where such things come from', async () => {
  const { window, host, app } = await openHeroWindow('equipment', () => {});
  host.tap(window.TabEquip.children[1]!);
  expect([window.equipList.array.length, window.equipListNone.visible]).toEqual([0, true]);
  give(app, EquipType.Shoe, 1);
  app.appData.itemData.commit();
  host.step(50, 2);
  expect([window.equipList.array.length, window.equipListNone.visible]).toEqual([1, false]);
});
