/*
 * Fills four reward views: a prize list, a new weapon, an upgraded merge and a video box. The
 * first two have two stages, switched by ?clip in the address: with it they show the opening or
 * merging stage, without it the outcome. The data is written in both cases and only visibility
 * differs.
 */
import { writeInQuality } from '../../src/app/utils/write-in-quality';
import { samples } from '../samples';

/**
 * The fourth value tells the kind: lv for gear with a level, hero for a role, empty for plain
 * items.
 */
const prizes = [
  ['666', 2, '128.6K', ''],
  ['888', 4, '200', ''],
  ['clothe_2_3', 3, '', 'lv'],
  ['20001', 4, '3', ''],
  ['109', 4, '', 'hero'],
  ['rune_3_3', 3, '2', ''],
  ['ring_1_4', 5, '', 'lv'],
] as const;

export default samples({
  'Reward/RewardUI': (view) => {
    // the chest gives way to its contents once it is open
    const isOpening = new URLSearchParams(location.search).has('clip');
    view.aniBox.visible = isOpening;
    view.rewardList.visible = view.AdBtnGroup.visible = !isOpening;
    view.continue_btn.visible = false;
    view.rewardList.renderHandler = (cell, index) => {
      const [icon, quality, count, kind] = prizes[index]!;
      // Hero icons lie in another folder than item icons.
      cell.itemIcon.skin = `Texture/${kind === 'hero' ? 'RoleIcon' : 'ItemIcon'}/${icon}.png`;
      cell.quality_bg.skin = `Texture/ItemIcon/bg${quality}.png`;
      cell.num_txt.text = count;
      writeInQuality(cell.career_txt, kind === 'lv' ? 'All' : '', quality);
      cell.lv_txt.text = kind === 'lv' ? 'Lv 12' : '';
      cell.image_quality.visible = kind === 'hero';
      cell.image_quality.skin = `Reward/quality_${quality}.png`;
      // Pieces are recognised by an icon name starting with rune.
      cell.frag_img.visible = icon.startsWith('rune');
      cell.lock_img.visible = false;
    };
    view.rewardList.array = [...prizes];
  },
  'Reward/NewWeaponReward': (view, text) => {
    view.ImgWeapon.skin = 'Texture/Prize/10025.png';
    view.ImgWeapon.scale(0.64);
    const isMerging = new URLSearchParams(location.search).has('clip');
    // The two source items show while merging; the weapon and its result take their place
    // afterwards.
    view.equip_1.visible = view.equip_2.visible = isMerging;
    view.ImgWeapon.visible = view.result.visible = !isMerging;
    view.PropName.text = text('item_10025_Name');
    view.career_txt.text = text('Warrior');
    view.zhandouli_num.text = '1280';
    view.RewardNum.text = '40';
    view.rate_img.skin = 'Reward/5.png';
    view.list.renderHandler = (cell, index) => {
      // Object.assign sets text without the child's type having to declare it. The child must
      // exist, as the exclamation mark has no effect at run time and assigning to null throws.
      Object.assign(cell.childByName('text')!, { text: ['攻击 +128', '暴击 +8%', '生命 +640'][index] });
      // The middle attribute shows no gain.
      Object.assign(cell.childByName('gain')!, { text: index === 1 ? '' : '(+24)' });
    };
    view.list.array = [1, 2, 3];
  },
  'Reward/CompoundUpGrade': (view, text) => {
    // The first slot gets item 10007, the other two both get 10009.
    for (const [place, id] of [
      [1, '10007'],
      [2, '10009'],
      [3, '10009'],
    ] as const) {
      view[`ImgWeapon_${place}`].skin = `Texture/ItemIcon/${id}.png`;
      view[`weaponName_${place}`].text = text(`item_${id}_Name`);
    }
    view.DecText.text = text('comp_doubleGet', 9);
  },
  'Reward/VideoBoxView': (view, text) => {
    view.weaponBg.skin = 'Texture/ItemIcon/bg3.png';
    view.ImgWeapon.skin = 'Texture/ItemIcon/10031.png';
    view.weaponName.text = text('item_10031_Name');
    view.DecText.text = text('ad_getRightNow', 31);
  },
});
