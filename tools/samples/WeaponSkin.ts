/*
 * Fills the list of weapon skins and the screen for a newly won one. The list draws `states`,
 * where position 0 is the default skin, 1 the one in use and the rest are locked. For locked skins
 * the fragments decide between the button that unlocks and the one that shows the way.
 */
import { writeInQuality } from '../../src/app/utils/write-in-quality';
import { listAttributes, samples } from '../samples';

/**
 * The last three cover both locked cases: 7 of 50 and 4 of 20 are too few, 10 of 10 is enough.
 */
const states = [
  { quality: 1, fragments: 0 },
  { quality: 5, fragments: 50 },
  { quality: 5, fragments: 7 },
  { quality: 2, fragments: 10 },
  { quality: 3, fragments: 4 },
];

/** Every third skin is a sword. */
const skinOf = (index: number) => `${30001 + 3 * (index - 1)}`;

export default samples({
  'WeaponSkin/WeaponSkin': (view, text) => {
    view.tab.selectedIndex = 0;
    view.list.renderHandler = (cell, index) => {
      const { quality, fragments } = states[index]!;
      // Indexed by quality, which runs from 1 to 5 here. Entry 0 must not be used, as it would
      // divide by zero below.
      const needed = [0, 10, 10, 20, 30, 50][quality]!;
      const [isDefault, isUsed] = [index === 0, index === 1];
      const isLocked = index > 1;
      // Position 0 must not go through `skinOf`, which starts at 30001 for position 1.
      cell.text_name.text = isDefault ? text('weaponSkin_default') : text(`weaponSkin_${skinOf(index)}_Name`);
      cell.bg.skin = `WeaponSkin/${isUsed ? 'image_xuanzhongzhuangtai' : 'image_changtaikuang'}.png`;
      cell.weapon_bg.skin = `Texture/ItemIcon/bg${quality}.png`;
      cell.Icon.skin = `Texture/ItemIcon/${isDefault ? '10025' : skinOf(index)}.png`;
      writeInQuality(cell.career_txt, text('Warrior'), 5);
      cell.text_define.visible = isDefault;
      listAttributes(cell.attr_list, text, isDefault ? 0 : 2);
      for (const part of [cell.image_pre, cell.text_fragment_num, cell.image_fragment, cell.pre_bg])
        part.visible = isLocked;
      cell.text_fragment_num.text = `${fragments}/${needed}`;
      // Keeps the mask at least 1 wide, even with no fragments.
      cell.image_pre_mask.width = Math.max(1, (cell.image_pre.width * fragments) / needed);
      cell.using.visible = isUsed;
      cell.usable.visible = isDefault;
      cell.btn_way.visible = isLocked && fragments < needed;
      cell.btn_unlock.visible = isLocked && fragments >= needed;
    };
    view.list.array = states;
  },
  'WeaponSkin/NewWeaponSkin': (view, text) => {
    view.ImgWeapon.skin = 'Texture/Prize/30001.png';
    view.ImgWeapon.scale(0.64);
    view.PropName.text = text('weaponSkin_30001_Name');
    view.career_txt.text = text('Warrior');
    view.RewardNum.text = '70';
    view.rate_img.skin = 'Reward/5.png';
    listAttributes(view.list, text, 2);
  },
});
