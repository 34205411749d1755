/*
 * Fills the treasure shop and the shop for real money with fixed goods, prices and counters. Both
 * walk through the children that the built view already has and choose contents by position, so
 * the order of the children decides what stands where. Free items are the exception: `freeItem`
 * creates them and the shop adds them. Both screens end by applying `scroll`.
 */
import { writeInQuality } from '../../src/app/utils/write-in-quality';
import { createView, type ViewMap } from '../../src/engine/ui';
import { samples, type Text } from '../samples';

/** `--query scroll=600` shows what lies further down. */
const scroll = () => Number(new URLSearchParams(location.search).get('scroll') ?? 0);

/**
 * Icon, background number, visible button and price. `as const` keeps the button names literal, so
 * they can be compared with the cell's members.
 */
const offers = [
  ['clothe_2_3', 3, 'free_btn', ''],
  ['ring_1_4', 4, 'buy_btn', '100'],
  ['head_2_2', 5, 'ad_btn', ''],
  ['legs_1_3', 2, 'buy_btn', '400'],
] as const;

function fillOffer(cell: ViewMap['TreasureShop/EquipItem'], place: number, text: Text) {
  // `place` must be 0 to 3; a fifth child in the panel would make this line throw.
  const [icon, quality, way, cost] = offers[place]!;
  cell.icon.skin = `Texture/ItemIcon/${icon}.png`;
  cell.bg.skin = `Texture/ItemIcon/bg${quality}.png`;
  writeInQuality(cell.career_txt, text(place ? 'Warrior' : 'All'), 4);
  cell.text_lv.text = 'Lv 12';
  cell.price_txt.text = cost;
  // Leaves one of the three buttons visible, the one that the offer names.
  for (const name of ['free_btn', 'buy_btn', 'ad_btn'] as const) cell[name].visible = name === way;
  cell.saleOut_img.visible = place === 3;
}

/**
 * Ids count from 1, and even ones need an ad. Id 2 gets the `get` picture, icon 888, the count
 * `100` and no red dot.
 */
function freeItem(id: number) {
  const cell = createView('TreasureShop/FreeItem');
  const withAd = id % 2 === 0;
  cell.adBox.visible = cell.bonus_img.visible = withAd;
  cell.buy_btn.skin = `TreasureShop/${withAd ? 'get' : 'free'}.png`;
  cell.itemIcon.skin = `Texture/ItemIcon/${id < 3 ? 888 : 666}.png`;
  cell.itemCount_txt.text = ['10', '100', '12.8K', '256K'][id - 1]!;
  cell.redpoint.visible = !withAd;
  return cell;
}

export default samples({
  'TreasureShop/Shop': (view, text) => {
    view.currencyView.coinTxt.text = '128.6K';
    view.currencyView.diamondTxt.text = '2480';
    view.limitTime_txt.text = '00:47:12';
    view.equipPanelBox.children.forEach((cell, i) => {
      fillOffer(cell as ViewMap['TreasureShop/EquipItem'], i, text);
    });
    view.itempanelBox.children.forEach((child, i) => {
      const cell = child as ViewMap['TreasureShop/ChestItem'];
      cell.chestIcon_img.skin = `Reward/${[1001, 1002, 1010][i]}.png`;
      cell.price_txt.text = ['100', '250', '2200'][i]!;
      // The count is written for all chests but seen on the second.
      cell.count_txt.visible = i === 1;
      cell.count_txt.text = '3';
      // The view may have chests without a tip, hence the test.
      if (cell.tip) cell.tip.skin = `TreasureShop/tip${i}.png`;
      cell.buy_btn.skin = `TreasureShop/${i < 2 ? 'box_btn' : 'extraBox_btn'}.png`;
    });
    for (const id of [1, 2, 3, 4]) view.freeItemBox.addChild(freeItem(id));
    view.list.scrollValue = scroll();
  },
  'TreasureShop/IAPShop': (view, text) => {
    view.currencyView.coinTxt.text = '128.6K';
    view.currencyView.diamondTxt.text = '2480';
    view.unlock_btn.visible = false;
    view.passPrice_txt.text = `${text('PlayerExp_forever')}$4.99`;
    view.passPrice_week_txt.text = `${text('PlayerExp_week')}$1.99`;
    // Each row pairs a gift box with its two counts, in the order of the icons 888 and 20001
    // below.
    for (const [row, ...counts] of [
      [view.pass_week_gifts, '100', '1'],
      [view.pass_gifts, '120', '2'],
    ] as const)
      row.children.forEach((slot, k) => {
        const { itemIcon, num_txt } = slot as ViewMap['TreasureShop/PackItemItem'];
        itemIcon.skin = `Texture/ItemIcon/${[888, 20001][k]}.png`;
        num_txt.text = counts[k]!;
      });
    view.packPanel.children.forEach((child, i) => {
      const cell = child as ViewMap['TreasureShop/PackItem'];
      // One id leads to three things: the picture, the picture of the name and the text key. A new
      // pack needs all of them.
      const id = ['ShopPack_free', 'lumfa_tw_zplb', 'lumfa_tw_bglb'][i]!;
      cell.packIcon_img.skin = `TreasureShop/${id}.png`;
      cell.packName_img.skin = `TreasureShop/${id}_name.png`;
      cell.packName_txt.text = text(`${id}_name`);
      cell.ad_btn.visible = i === 0;
      cell.iap_btn.visible = i > 0;
      // The last pack plays the one that is sold out; its buy button stays visible.
      cell.price_txt.text = i === 2 ? text('soldOut') : '$0.99';
      // All packs hold the same three items, so the icons and counts must be kept in the same
      // order.
      cell.itemSet.children.forEach((slot, k) => {
        const { itemIcon, num_txt } = slot as ViewMap['TreasureShop/PackItemItem'];
        itemIcon.skin = `Texture/ItemIcon/${[888, 666, 20001][k]}.png`;
        num_txt.text = ['200', '128K', '5'][k]!;
      });
    });
    view.iapPanel.children.forEach((child, i) => {
      const cell = child as ViewMap['TreasureShop/GemItem'];
      cell.itemIcon.skin = `TreasureShop/gem_${i + 1}.png`;
      cell.count_txt.text = ['30', '299', '980', '1780', '3880', '8480'][i]!;
      // Six entries, like the counts above. The first has no price because position 0 shows
      // `buy_btn` instead of `iap_btn`.
      cell.price_txt.text = ['', '$0.99', '$2.99', '$4.99', '$9.99', '$19.99'][i]!;
      cell.buy_btn.visible = i === 0;
      cell.iap_btn.visible = i > 0;
      cell.bonus_img.visible = i > 1;
    });
    view.list.scrollValue = scroll();
  },
});
