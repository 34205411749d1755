/*
 * Plays through the sale screen by pressing its buttons, starting from the hero window. Every test
 * opens the sale through openSale with the same stock, then reads the list, the total and the tips
 * as the player sees them. Together they cover what is on offer, what a filter picks, and what a
 * sale changes in the bag, the diamonds and the storage.
 */
import { expect, test, vi } from 'vitest';
import { EquipType } from '../../data/config/items';
import type { ItemInfo } from '../../data/records/item-info';
import { engine } from '../../engine';
import { EquipOnCmd } from '../commands/equip-cmds';
import { give, opened, openHeroWindow, press } from '../fixtures';
import { SaleMediator } from './sale-mediator';
import { SaleSystem } from './sale-system';

/**
 * Set anew by openSale; the last test checks that it is still in the bag after a sale.
 */
let worn: ItemInfo;

async function openSale(tab: 'equipment' | 'runes') {
  const game = await openHeroWindow('equipment', (app) => {
    // Equipment and runes get two kinds each, five items of each kind, so a filter has something
    // to keep and something to drop. The weapons and the worn head piece are there to be left out.
    for (const kind of [EquipType.Weapon, EquipType.Shoe, EquipType.Ring, EquipType.ATK, EquipType.HP])
      give(app, kind, 5);
    worn = give(app, EquipType.Head, 1)[0]!;
    void new EquipOnCmd(app).send(worn, 101);
  });
  const { window } = game;
  if (tab === 'runes') press(game, window.tab.children[2]!);
  press(game, tab === 'runes' ? window.saleRune_btn : window.btnSale);
  const sale = (await opened(game, SaleSystem)).getBean(SaleMediator)!.view;
  return { ...game, sale };
}

type Sale = Awaited<ReturnType<typeof openSale>>;

const shown = ({ sale }: Sale) => sale.list.array as ItemInfo[];
const priceOf = (items: readonly ItemInfo[]) => items.reduce((sum, { config }) => sum + config.Price, 0);

function choose(game: Sale, filter: 'quality' | 'level', option: number): void {
  press(game, game.sale[`btn_${filter}`]);
  // The level filter has 21 options, so the wanted one is scrolled into view before its cell is
  // pressed.
  const options = game.sale[`list_${filter}`];
  options.scrollTo(option);
  press(game, options.cellOf(option)!.btn);
}

test('neither weapons nor what is worn can be sold', async () => {
  const game = await openSale('equipment');
  const kinds = new Set(shown(game).map(({ config }) => config.EquipType));
  // Weapons are missing because of their kind, the head piece because hero 101 wears it.
  expect(kinds).toEqual(new Set([EquipType.Shoe, EquipType.Ring]));
  expect([game.sale.DiamondsNum.text, game.sale.PickedNum.text]).toEqual(['0', '×0']);
  const toast = vi.spyOn(game.app.tipsSystem, 'show');
  press(game, game.sale.BtnSell);
  expect(toast).toHaveBeenCalledExactlyOnceWith('请先勾选物品!');
});

// Quality and level options are upper limits, while a rune option means a single kind: option 6
// matches EquipType.Legs + 6, which is HP.
test.each<['equipment' | 'runes', 'quality' | 'level', number, (item: ItemInfo) => boolean]>([
  ['equipment', 'quality', 2, ({ quality }) => quality <= 2],
  ['equipment', 'level', 3, ({ level }) => level <= 3],
  ['runes', 'quality', 6, ({ config }) => config.EquipType === EquipType.HP],
])('among %s, the %s option %i shows and picks what it says', async (tab, filter, option, isMeant) => {
  const game = await openSale(tab);
  const all = shown(game);
  choose(game, filter, option);
  const meant = all.filter(isMeant);
  // Both limits matter: a filter that drops everything or nothing would otherwise pass unnoticed.
  expect(meant.length).toBeGreaterThan(0);
  expect(meant.length).toBeLessThan(all.length);
  expect(shown(game)).toEqual(meant);
  expect([game.sale.DiamondsNum.text, game.sale.PickedNum.text]).toEqual([
    String(priceOf(meant)),
    `×${meant.length}`,
  ]);
});

test('exactly what is marked goes, for exactly what was promised', async () => {
  const game = await openSale('equipment');
  const { sale, app } = game;
  const { itemData, userInfo } = app.appData;
  choose(game, 'quality', 5);
  // The filter picks all that it shows, so pressing the first cell takes that one item out again
  // and leaves the rest marked.
  const [kept, ...sold] = shown(game);
  press(game, sale.list.cells[0]!.btn);
  // Read before the sale, which sets the total back to 0.
  const promised = Number(sale.DiamondsNum.text);
  const [diamonds, owned] = [userInfo.diamond, itemData.items.length];
  press(game, sale.BtnSell);
  expect(promised).toBe(priceOf(sold));
  expect(userInfo.diamond).toBe(diamonds + promised);
  expect(itemData.items).toHaveLength(owned - sold.length);
  expect(itemData.items).toEqual(expect.arrayContaining([kept, worn]));
  expect(shown(game)).toEqual([kept]);
  expect(JSON.parse(engine.storage.get('item_info')!).items).toHaveLength(owned - sold.length);
  expect([sale.html_quality.text, sale.DiamondsNum.text]).toEqual(['选择品质', '0']);
  // Kept now, because the second sale empties the list and changes the tip. Nothing is picked
  // after the first sale, so this press marks the last item instead of unmarking it.
  const tips = [sale.tip.text];
  press(game, sale.list.cells[0]!.btn);
  press(game, sale.BtnSell);
  expect([...tips, sale.tip.text]).toEqual(['勾选要卖掉的装备', '没有可以出售的东西']);
});
