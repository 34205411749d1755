/*
 * Fills the level reward list for a player at level 8, with a free and a video reward on each row.
 * Every row compares its level with own to decide what is reached, taken or still to collect. The
 * six rows cover a mix of these states and both reward kinds, heroes and items.
 */
import type { UINode } from '../../src/engine/ui';
import { samples } from '../samples';

const own = 8;
const levels = [
  ['陆', '106', '106'],
  ['柒', '888', '888', '10', '100'],
  ['捌', '20001', '20001', '1', '2'],
  ['玖', 'rune_2_2', '10012', '1', '1'],
  ['壹拾', '107', '107'],
  ['壹拾壹', '888', '888', '10', '100'],
] as const;

/**
 * The chosen node must also be among the others listed, or all of them end up hidden.
 */
const showOnly = (chosen: UINode, ...all: UINode[]) => {
  for (const node of all) node.visible = node === chosen;
};

export default samples({
  'LevelReward/LevelReward': (view, text) => {
    view.levelRewardList.renderHandler = (cell, index) => {
      const [numeral, freeIcon, adIcon, count, adCount] = levels[index]!;
      // Rows start at level 6, so the six entries run up to 11.
      const level = index + 6;
      const isReached = level <= own;
      const isFreeTaken = level < own;
      // Only level 6 has its video reward taken, so level 7 shows a finished free reward beside a
      // waiting video one.
      const isVideoTaken = level === 6;
      // Hero rows leave out both counts, and the hero's name is shown in their place.
      const isHero = !count;
      // The wording of the level label tells the language: digits if it starts with "Lv",
      // otherwise the Chinese numeral.
      cell.levelNode_txt.text = text('lv', 1).startsWith('Lv') ? String(level) : numeral;
      showOnly(isHero ? cell.roleItem : cell.propItem, cell.roleItem, cell.propItem, cell.chest);
      showOnly(
        isHero ? cell.ad_roleItem : cell.ad_propItem,
        cell.ad_roleItem,
        cell.ad_propItem,
        cell.ad_chest,
      );
      if (isHero) cell.roleItem.Icon.skin = cell.ad_roleItem.Icon.skin = `Texture/RoleIcon/${freeIcon}.png`;
      cell.propItem.skin = `Texture/ItemIcon/${isHero ? '888' : freeIcon}.png`;
      cell.ad_propItem.skin = `Texture/ItemIcon/${isHero ? '888' : adIcon}.png`;
      cell.num_txt.text = count ?? text(`role_${freeIcon}_Name`);
      cell.adNum_txt.text = adCount ?? text(`role_${freeIcon}_Name`);
      cell.unlock_txt.visible = cell.ad_unlock_txt.visible = isHero;
      cell.cover_img.visible = cell.ad_cover_img.visible = !isReached;
      cell.redPoint.visible = isReached && !isFreeTaken;
      cell.finish_img.visible = isFreeTaken;
      cell.ad_redPoint.visible = isReached && !isVideoTaken;
      cell.ad_finish_img.visible = isVideoTaken;
      cell.lineBgF.visible = isReached;
      // Reads the red point set above, so it must come after it; of the six rows only level 8
      // lights up.
      cell.circleLight_img.visible = cell.redPoint.visible;
      cell.circle.visible = !cell.redPoint.visible;
      cell.circle.skin = `LevelReward/lv_bg${isReached ? 3 : 4}.png`;
      cell.lockIcon.visible = cell.ad_lockIcon.visible = false;
      cell.allGet_btn.visible = level === own;
    };
    view.levelRewardList.array = [...levels];
  },
});
