/*
 * Fills the equipment suit view with five suits in different stages of collection. The outer list
 * draws a suit from its entry in counts, and each suit's cell sets up an inner list of the six
 * pieces in kinds.
 */
import { listAttributes, samples } from '../samples';

const kinds = ['10025', 'shoe_1_3', 'ring_2_2', 'head_1_2', 'clothe_1_3', 'legs_2_2'];
const counts = [6, 6, 4, 1, 0];

export default samples({
  'EquipSuit/EquipSuit': (view, text) => {
    view.tab.selectedIndex = 0;
    listAttributes(view.AttributeList, text, 6);
    view.List.renderHandler = (cell, index) => {
      const count = counts[index]!;
      // The first suit is unlocked and the second ready to unlock; the other three show the
      // btn_way button.
      const [canUnlock, isUnlocked] = [index === 1, index === 0];
      const color = isUnlocked ? '#fe8e33' : '#d1d1d1';
      cell.deco_img.skin = `EquipSuit/${isUnlocked ? 'di2' : 'di1'}.png`;
      // The second name is used when the first lookup gives an empty string.
      cell.text_name.text = `${text(`suit_${index + 1}_Name`) || text('item_650101_Name')} (${count}/6)`;
      cell.text_atrrTip.color = color;
      cell.btn_way.visible = !canUnlock && !isUnlocked;
      cell.btn_canUnlock.visible = canUnlock;
      cell.unlock.visible = isUnlocked;
      listAttributes(cell.list_Atrr, text, 2, { color });
      cell.list_equip.renderHandler = (thing, i) => {
        thing.image_bg.skin = `Texture/ItemIcon/bg${(index % 5) + 1}.png`;
        thing.image_icon.skin = `Texture/ItemIcon/${kinds[i]}.png`;
        // Pieces from count onwards are masked: with a count of 4, the fifth and sixth.
        thing.image_mask.visible = i >= count;
        thing.lv_txt.text = 'Lv 12';
      };
      cell.list_equip.array = kinds;
    };
    view.List.array = counts;
  },
});
