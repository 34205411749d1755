/*
 * Fills the newcomer's equipment view. Its three cards are not a list but separate views, created
 * here, dressed from a small table and added to equip_box in that order.
 */
import { writeInQuality } from '../../src/app/utils/write-in-quality';
import { createView } from '../../src/engine/ui';
import { samples } from '../samples';

export default samples({
  'NewbieEquip/NewbieEquip': (view, text) => {
    view.desc_img.skin = 'NewbieEquip/desc_2.png';
    for (const [icon, quality, career] of [
      ['10007', 1, 'Warrior'],
      ['10011', 2, 'Archer'],
      ['head_2_2', 3, 'All'],
    ] as const) {
      const card = createView('NewbieEquip/EquipItem');
      card.itemIcon.skin = `Texture/ItemIcon/${icon}.png`;
      card.quality_bg.skin = `Texture/ItemIcon/bg${quality}.png`;
      writeInQuality(card.career_txt, text(career), quality);
      view.equip_box.addChild(card);
    }
  },
});
