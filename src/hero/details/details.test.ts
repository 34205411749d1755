import { beforeEach, expect, test, vi } from 'vitest';
import { EquipType } from '../../data/config/items';
import type { ItemInfo } from '../../data/records/item-info';
import { EquipOnCmd } from '../commands/equip-cmds';
import { RuneOnCmd } from '../commands/rune-cmds';
import { give, type HeroWindow, opened, openHeroWindow, press } from '../fixtures';
import { EquipDesMediator } from './equip-des-mediator';
import { EquipDesSystem } from './equip-des-system';
import { RuneDesMediator } from './rune-des-mediator';

let game: HeroWindow;
beforeEach(async () => {
  game = await openHeroWindow('equipment');
});

async function look(item: ItemInfo, canChange = true) {
  game.app.stage!.addSystem(new EquipDesSystem(item, canChange));
  const dialog = await opened(game, EquipDesSystem);
  return (dialog.getBean(EquipDesMediator) ?? dialog.getBean(RuneDesMediator))!.view;
}
const wearRune = (rune: ItemInfo, pos: number) => void new RuneOnCmd(game.app).send(rune, 101, pos);

test('what can be done with a thing depends on who wears it', async () => {
  const { app } = game;
  const [worn, free] = give(app, EquipType.Ring, 2);
  void new EquipOnCmd(app).send(worn!, 101);
  const [inHand] = app.appData.roleData.role.getEquipItems();
  const [other] = give(app, EquipType.Weapon, 1, ({ ID }) => ID === 10007);
  const buttons: unknown[] = [];
  for (const [item, canChange] of [
    [free, true],
    [free, false],
    [worn, true],
    [inHand, true],
    [other, true],
  ] as const) {
    const view = await look(item!, canChange);
    buttons.push([view.btnUse.visible, view.btnDown.visible, view.compare_img.visible]);
    press(game, view.btnClose);
  }
  expect(buttons).toEqual([
    [true, false, true],
    [false, false, false],
    [false, true, false],
    [false, false, false],
    [true, false, true],
  ]);
});

test('a press puts a ring on, and another one takes it off', async () => {
  const [ring] = give(game.app, EquipType.Ring, 1);
  const slot = game.app.appData.roleData.role.equipInfos[2]!;
  press(game, (await look(ring!)).btnUse);
  expect(slot.itemInfo).toBe(ring);
  press(game, (await look(ring!)).btnDown);
  expect(slot.itemInfo).toBeNull();
});

test('a piece of a suit names the others, and greys those that are missing', async () => {
  const [shoes] = give(game.app, EquipType.Shoe, 1, ({ Suit }) => Suit === 101);
  const view = (await look(shoes!)) as EquipDesMediator['view'];
  game.host.step(16);
  const colours = view.suitList.cells.map((row) => (row.childByName('text') as { color?: string }).color);
  expect(colours).toHaveLength(6);
  expect(colours.filter((colour) => colour !== '#474747')).toHaveLength(2); // the first weapon, and these
});

test.each<[string, open: number, worn: [kind: EquipType, strength: number][], place: number]>([
  ['an empty place', 1, [], 0],
  [
    'that of a weaker one of its kind',
    2,
    [
      [EquipType.ATK, 0],
      [EquipType.CRIT, 0],
    ],
    1,
  ],
  ['none, as its like is stronger', 1, [[EquipType.CRIT, 2]], -1],
  ['none beyond a closed place', 1, [[EquipType.ATK, 0]], -1],
])('a rune finds %s', async (_, open, worn, place) => {
  const { app } = game;
  app.appData.userInfo.runeSlot_StateArr = [0, 1, 2, 3, 4, 5].map((pos) => (pos < open ? 1 : 0));
  const attack = give(app, EquipType.ATK, 3);
  const critical = give(app, EquipType.CRIT, 3);
  worn.forEach(([kind, strength], pos) => {
    wearRune((kind === EquipType.ATK ? attack : critical)[strength]!, pos);
  });
  const toast = vi.spyOn(app.tipsSystem, 'show');
  const rune = critical[1]!;
  press(game, (await look(rune)).btnUse);
  expect(app.appData.roleData.role.runeInfos.findIndex(({ itemInfo }) => itemInfo === rune)).toBe(place);
  expect(toast.mock.calls).toEqual(place < 0 ? [['没有空的符文位']] : []);
});
