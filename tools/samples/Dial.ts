/*
 * Fills the prize wheel and its jackpot list from one table of six prizes. Both go through fill,
 * which dresses a single reward cell by its zero-based place; the jackpot then adds the name and
 * the selection mark.
 */
import type { ViewMap } from '../../src/engine/ui';
import { samples } from '../samples';

const prizes = [
  ['888', 4, '200', 'item_888_Name'],
  ['666', 2, '128K', 'item_666_Name'],
  ['20006', 4, '', 'item_20006_Name'],
  ['clothe_1_2', 2, '', 'item_650101_Name'],
  ['rune_2_2', 3, '5', 'item_1051_Name'],
  ['20001', 4, '2', 'item_20001_Name'],
] as const;

function fill(cell: ViewMap['Dial/RewardItem'], place: number) {
  // Places wrap round after six, so the 18 jackpot cells repeat the table three times.
  const [icon, quality, count] = prizes[place % 6]!;
  cell.btn.visible = false;
  cell.icon.skin = `Texture/ItemIcon/${icon}.png`;
  cell.bg.skin = `Texture/ItemIcon/bg${quality}.png`;
  cell.text_count.text = count;
  // The place is compared unwrapped, so cell 3 is marked as got while cell 9, with the same prize,
  // is not.
  cell.haveGot.visible = cell.image_mask.visible = place === 3;
}

export default samples({
  'Dial/Dial': (view, text) => {
    // The reward widgets count from 1, the prize table from 0.
    for (const place of [1, 2, 3, 4, 5, 6] as const) fill(view[`reward_${place}`], place - 1);
    view.arrows.rotation = 62;
    view.timeCD_txt.text = '00:09:59';
    view.btn_select.visible = false;
    view.btn_free.visible = false;
    view.btn_ad.visible = false;
    view.text_tickCount.text = text('Dial_residue', 12);
  },
  'Dial/Jackpot': (view, text) => {
    view.tab.selectedIndex = 0;
    for (const tier of [1, 2, 3] as const) view[`selectText_${tier}`].text = text('dial_setFull', tier, tier);
    view.list.renderHandler = (cell, index) => {
      fill(cell, index);
      cell.text_name.text = text(prizes[index % 6]![3]);
      cell.selected.visible = index === 1;
    };
    // The 18 entries are all undefined; the handler works from the index alone.
    view.list.array = Array.from({ length: 18 });
  },
});
