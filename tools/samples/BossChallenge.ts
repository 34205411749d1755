/*
 * Fills the boss challenge's gift list from a fixed table of icon and quality, one cell per row.
 */
import { samples } from '../samples';

const gifts = [
  ['10031', 5],
  ['ring_1_4', 4],
  ['1009', 5],
  ['20006', 3],
] as const;

export default samples({
  'BossChallenge/BossChallenge': (view, text) => {
    view.BossChallengeEquip.renderHandler = (cell, index) => {
      const [icon, quality] = gifts[index]!;
      cell.bg.skin = `Texture/ItemIcon/bg${quality}.png`;
      cell.icon.skin = `Texture/ItemIcon/${icon}.png`;
      // Only the first two gifts get a level label; the other two are blanked.
      cell.text_name.text = index < 2 ? text('lv', 31) : '';
    };
    view.BossChallengeEquip.array = [...gifts];
  },
});
