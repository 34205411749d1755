/*
 * Fills the realm entry view in one of three payment variants, chosen by the query string: free,
 * ticket or ad. With new in the address it shows a first visit instead, without a best rank or
 * sweeping.
 */
import { writeInQuality } from '../../src/app/utils/write-in-quality';
import { samples } from '../samples';

const gifts = [
  ['1009', 5],
  ['10031', 5, 31],
  ['ring_1_4', 4, 20],
] as const;

export default samples({
  'MiJing/MiJing': (view, text) => {
    const { search } = location;
    // Whichever of ad and tick comes first in the address wins, so ?tick&ad gives Tick; with
    // neither it is Free.
    const pay = /ad|tick/.exec(search)?.[0] === 'ad' ? 'Ad' : search.includes('tick') ? 'Tick' : 'Free';
    const isNew = search.includes('new');
    view.roleImg.skin = 'Texture/Poster/GhostKing.png';
    view.text_title.text = text('MiJing_target');
    view.text_rank.text = text('MiJing_maxRank', 3);
    view.text_count.text = text(pay === 'Free' ? 'lobby_freeTick' : 'lobby_tick', 2);
    view.image_rankBg.visible = !isNew;
    for (const way of ['Free', 'Tick', 'Ad'] as const) {
      view[`btn_start${way}`].visible = way === pay;
      view[`btn_sweeping${way}`].visible = way === pay && !isNew;
      view[`text_start${way}`].text = text('MiJing_challenge');
      view[`text_sweeping${way}`].text = text('MiJing_sweeping');
      // With the sweeping button gone, the start button moves from 515 to 375.
      view[`btn_start${way}`].x = isNew ? 375 : 515;
    }
    view.rewardList.renderHandler = (cell, index) => {
      const [icon, quality, level] = gifts[index]!;
      cell.bg.skin = `Texture/ItemIcon/bg${quality}.png`;
      cell.icon.skin = `Texture/ItemIcon/${icon}.png`;
      // The first gift has no level, which leaves both its level and career empty.
      cell.text_lv.text = level ? text('lv', level) : '';
      writeInQuality(cell.career_txt, level ? text('Warrior') : '', quality);
    };
    view.rewardList.array = [...gifts];
  },
});
