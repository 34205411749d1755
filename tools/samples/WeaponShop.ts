/*
 * Fills the weapon shop with 60 levels, buyable ones first. Two limits derived from `reached`
 * decide whether a cell shows a price, a merge hint or a plain lock.
 */
import { samples } from '../samples';

const reached = 24;

export default samples({
  'WeaponShop/WeaponShop': (view, text) => {
    view.CurrencyView.coinTxt.text = '128.6K';
    view.CurrencyView.diamondTxt.text = '2480';
    const best = reached - 3;
    // With `best` at 21 the list runs 21 down to 1, then 22 up to 60.
    const levels = Array.from({ length: 60 }, (_, i) => (i < best ? best - i : i + 1));
    view.list.renderHandler = (cell, index) => {
      const level = levels[index]!;
      const open = level <= best;
      const gems = index < 2;
      cell.weaponName.text = text(`item_${10000 + level}_Name`);
      cell.fightNum.text = text('weaponShop_figthTxt', level * level * 31);
      cell.bg.skin = `WeaponShop/${open ? 'image_landi' : 'image_huidi'}.png`;
      cell.moneyIcon.skin = `WeaponShop/${gems ? 'image_zausnhi' : 'image_jinbi'}.png`;
      cell.weapon.skin = open ? `Texture/ItemIcon/${10000 + level}.png` : 'WeaponShop/image_wenhao.png';
      cell.weapon.scaleX = cell.weapon.scaleY = open ? 0.5 : 1;
      cell.text_Level.text = `${level}`;
      cell.BuyBtn.visible = cell.price.visible = open;
      cell.lockTxt.visible = !open;
      // Levels 22 to 24 name the level needed, 25 to 27; higher ones are just locked.
      cell.lockTxt.text =
        level <= reached ? text('weaponShopItem_mergeLvLimit', level + 3) : text('weaponShopItem_locked');
      // The first two cells cost gems, 840 and 800. Others cost coins: level 10 gives `18.38K`.
      cell.price.text = gems ? `${level * 40}` : `${(level * 1.07 ** 9).toFixed(2)}K`;
    };
    view.list.array = levels;
  },
});
